using com.game.module.Hotfix;

namespace com.world.path;

/// <summary>
/// One search for a way from tile to tile, towards the goal first: steps cost 10, or 14 over a corner, and what lies ahead is
/// guessed as 10 a column and row, which may be too much. So the way is quickly found but not always the shortest, and every
/// client finds the same one. Its room is used again by the next search.
/// </summary>
[NoSlots]
internal sealed class PathSearch
{
    private const int COST_STRAIGHT = 10, COST_DIAGONAL = 14;

    /// <summary>A tile that the search has reached; its number is its place in the list.</summary>
    private struct Opened
    {
        public int X, Y, Father, Cost, Score, HeapPlace;
    }

    private Grid _grid = null!;
    private Node _goal;
    private Opened[] _opened = new Opened[1024];
    private int _openedCount;

    /// <summary>The numbers of the tiles still to look at, from place 1: the lowest score first.</summary>
    private int[] _heap = new int[1024];
    private int _heapCount;

    /// <summary>By tile: in which search it was reached last, doubled, and one more once it is done with. And its number there.</summary>
    private int[] _marks = [], _numbers = [];
    private int _search;

    public void Enter(Grid grid)
    {
        _grid = grid;
        _marks = new int[grid.tileCol * grid.tileRow];
        _numbers = new int[_marks.Length];
        _search = 0;
    }

    /// <summary>Fills the list with the tiles from the start to the goal, both included; false when there is no way.</summary>
    public bool Find(Node start, Node goal, List<Node> way)
    {
        way.Clear();
        _goal = goal;
        _openedCount = _heapCount = 0;
        _search += 2;
        Open(start.x, start.y, father: 0, cost: 0, score: 0);
        while (_heapCount > 0)
        {
            var current = TakeBest();
            ref var tile = ref _opened[current];
            if (tile.X == goal.x && tile.Y == goal.y)
            {
                CollectWay(current, way);
                return true;
            }
            LookAround(current, tile.X, tile.Y, tile.Cost);
        }
        return false;
    }

    /// <summary>A corner may be cut past one closed tile, not between two.</summary>
    private void LookAround(int from, int x, int y, int cost)
    {
        bool up = _grid.IsFree(x, y + 1), down = _grid.IsFree(x, y - 1), right = _grid.IsFree(x + 1, y), left = _grid.IsFree(x - 1, y);
        if (up) Reach(from, x, y + 1, cost + COST_STRAIGHT);
        if (down) Reach(from, x, y - 1, cost + COST_STRAIGHT);
        if (right) Reach(from, x + 1, y, cost + COST_STRAIGHT);
        if (left) Reach(from, x - 1, y, cost + COST_STRAIGHT);
        if ((up || right) && _grid.IsFree(x + 1, y + 1)) Reach(from, x + 1, y + 1, cost + COST_DIAGONAL);
        if ((down || right) && _grid.IsFree(x + 1, y - 1)) Reach(from, x + 1, y - 1, cost + COST_DIAGONAL);
        if ((down || left) && _grid.IsFree(x - 1, y - 1)) Reach(from, x - 1, y - 1, cost + COST_DIAGONAL);
        if ((up || left) && _grid.IsFree(x - 1, y + 1)) Reach(from, x - 1, y + 1, cost + COST_DIAGONAL);
    }

    private void Reach(int from, int x, int y, int cost)
    {
        var tile = x * _grid.tileRow + y;
        var mark = _marks[tile];
        if (mark == _search + 1) return;
        var score = (Math.Abs(_goal.x - x) + Math.Abs(_goal.y - y)) * COST_STRAIGHT + cost;
        if (mark != _search)
        {
            Open(x, y, from, cost, score);
            return;
        }
        ref var known = ref _opened[_numbers[tile]];
        if (cost >= known.Cost) return;
        known.Cost = cost;
        known.Score = score;
        known.Father = from;
        Rise(known.HeapPlace);
    }

    private void Open(int x, int y, int father, int cost, int score)
    {
        if (_openedCount == _opened.Length) Array.Resize(ref _opened, _openedCount * 2);
        if (_heapCount + 1 == _heap.Length) Array.Resize(ref _heap, _heap.Length * 2);
        var tile = x * _grid.tileRow + y;
        _marks[tile] = _search;
        _numbers[tile] = _openedCount;
        _opened[_openedCount] = new() { X = x, Y = y, Father = father, Cost = cost, Score = score };
        _heap[++_heapCount] = _openedCount++;
        Rise(_heapCount);
    }

    private int TakeBest()
    {
        var best = _heap[1];
        _marks[_opened[best].X * _grid.tileRow + _opened[best].Y] = _search + 1;
        _heap[1] = _heap[_heapCount--];
        if (_heapCount > 0) Sink();
        return best;
    }

    /// <summary>Moves an entry up until the one above is as good.</summary>
    private void Rise(int place)
    {
        var moving = _heap[place];
        var score = _opened[moving].Score;
        for (; place > 1 && score < _opened[_heap[place / 2]].Score; place /= 2) Put(_heap[place / 2], place);
        Put(moving, place);
    }

    /// <summary>Moves the first entry down until none below is better; of two equal ones the left one comes up.</summary>
    private void Sink()
    {
        var moving = _heap[1];
        var score = _opened[moving].Score;
        var place = 1;
        while (true)
        {
            var (next, lowest) = (place, score);
            for (var below = place * 2; below <= place * 2 + 1 && below <= _heapCount; below++)
                if (_opened[_heap[below]].Score < lowest)
                {
                    next = below;
                    lowest = _opened[_heap[below]].Score;
                }
            if (next == place) break;
            Put(_heap[next], place);
            place = next;
        }
        Put(moving, place);
    }

    private void Put(int number, int place)
    {
        _heap[place] = number;
        _opened[number].HeapPlace = place;
    }

    private void CollectWay(int last, List<Node> way)
    {
        var at = last;
        while (true)
        {
            way.Add(new(_opened[at].X, _opened[at].Y));
            if (at == 0) break;
            at = _opened[at].Father;
        }
        way.Reverse();
    }
}
