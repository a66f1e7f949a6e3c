using System.Numerics;

namespace com.world.path;

/// <summary>
/// The free tiles at one distance around a place, column by column. Distances are cut to whole numbers, so around a place
/// between tiles the ring is lopsided.
/// </summary>
internal readonly ref struct Ring(Grid? grid, Vector2 middle, int distance)
{
    public Enumerator GetEnumerator() => new(grid, middle, distance);

    public ref struct Enumerator(Grid? grid, Vector2 middle, int distance)
    {
        private readonly int _firstY = (int)(middle.Y - distance);
        private int _x = (int)(middle.X - distance), _y = (int)(middle.Y - distance) - 1;

        public readonly Node Current => new(_x, _y);

        public bool MoveNext()
        {
            if (grid == null) return false;
            while (_x <= middle.X + distance)
            {
                while (++_y <= middle.Y + distance)
                    if (grid.IsFree(_x, _y) && (Reaches(_x - middle.X) || Reaches(_y - middle.Y))) return true;
                _x++;
                _y = _firstY - 1;
            }
            return false;
        }

        private readonly bool Reaches(float way) => Math.Abs((int)way) == distance;
    }
}
