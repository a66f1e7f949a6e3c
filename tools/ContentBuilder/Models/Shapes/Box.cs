/*
 * Builds a box centred on the origin as a Solid with 24 corners and 26 faces: 6 sides, 12 strips
 * along the cut edges and 8 corner triangles. Make first fills a table of corners, then joins its
 * entries through Face, which settles the winding of each face by itself. The faces must agree
 * among themselves, because Solid.FaceOutwards later turns either all of them over or none.
 */
using System.Numerics;

namespace Lanternvale.ContentBuilder.Models.Shapes;

/// <summary>A box of edge 1 whose edges are cut off: three corners at each corner, one for each face that meets there.</summary>
public static class Box
{
    public static Solid Make(Part part)
    {
        var solid = new Solid();
        // A Round of 0.2 gives 0.4. The lower bound keeps the strips from shrinking to no width.
        var inner = 0.5f - Math.Clamp(part.Round, 0.01f, 0.49f) / 2;
        // Indexed by the side in x, y and z, then by the axis whose face the corner lies on: i =
        // 13 is x 1, y 0, z 1, axis 1.
        var corners = new int[2, 2, 2, 3];
        for (var i = 0; i < 24; i++)
        {
            var x = i & 1;
            var y = i >> 1 & 1;
            var z = i >> 2 & 1;
            var axis = i >> 3;
            var at = new Vector3(Reach(x, axis == 0), Reach(y, axis == 1), Reach(z, axis == 2));
            // The width runs from 1 at the bottom (y -0.5) to the full taper at the top (y 0.5).
            var wide = 1 + (part.Taper.X - 1) * (at.Y + 0.5f);
            var deep = 1 + (part.Taper.Y - 1) * (at.Y + 0.5f);
            corners[x, y, z, axis] = solid.Add(new(at.X * wide, at.Y, at.Z * deep), 0.5f - at.Y);
        }

        for (var side = 0; side < 2; side++)
        {
            Face(corners[side, 0, 0, 0], corners[side, 1, 0, 0], corners[side, 1, 1, 0], corners[side, 0, 1, 0]);
            Face(corners[0, side, 0, 1], corners[0, side, 1, 1], corners[1, side, 1, 1], corners[1, side, 0, 1]);
            Face(corners[0, 0, side, 2], corners[1, 0, side, 2], corners[1, 1, side, 2], corners[0, 1, side, 2]);
        }
        for (var i = 0; i < 4; i++)
        {
            var (a, b) = (i & 1, i >> 1);
            Face(corners[a, b, 0, 0], corners[a, b, 0, 1], corners[a, b, 1, 1], corners[a, b, 1, 0]);
            Face(corners[0, a, b, 1], corners[0, a, b, 2], corners[1, a, b, 2], corners[1, a, b, 1]);
            Face(corners[a, 0, b, 2], corners[a, 0, b, 0], corners[a, 1, b, 0], corners[a, 1, b, 2]);
        }
        for (var i = 0; i < 8; i++)
        {
            var x = i & 1;
            var y = i >> 1 & 1;
            var z = i >> 2 & 1;
            Face(corners[x, y, z, 0], corners[x, y, z, 1], corners[x, y, z, 2]);
        }
        return solid;

        float Reach(int side, bool full) => (side * 2 - 1) * (full ? 0.5f : inner);

        void Face(params int[] face)
        {
            Vector3 a = solid.Corners[face[0]].At, b = solid.Corners[face[1]].At, c = solid.Corners[face[2]].At;
            // The origin lies inside the box, so a normal that points against the face's own
            // position points inwards.
            if (Vector3.Dot(Vector3.Cross(b - a, c - a), a + b + c) < 0) Array.Reverse(face);
            solid.Faces.Add(face);
        }
    }
}
