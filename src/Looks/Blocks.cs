/*
 * Builds each box from a unit cube around the origin that LocalScale stretches, with the colour
 * baked into its vertices.
 */
using System.Numerics;
using Lanternvale.Engine;

namespace Lanternvale.Looks;

/// <summary>Coloured boxes to build simple scenes from.</summary>
public static class Blocks
{
    /// <summary>
    /// The position is the middle of the box, so one standing on the ground needs half its height
    /// as Y.
    /// </summary>
    public static SceneObject Add(string name, Vector3 at, Vector3 size, Color color)
    {
        var block = new SceneObject(name);
        block.Transform.Position = at;
        block.Transform.LocalScale = size;
        var renderer = block.Add<MeshRenderer>();
        renderer.Mesh = Cube(color);
        renderer.Blend = Blend.Solid;
        return block;
    }

    private static BodyMesh Cube(Color color)
    {
        Vector3[] sides = [Vector3.UnitX, -Vector3.UnitX, Vector3.UnitY, -Vector3.UnitY, Vector3.UnitZ, -Vector3.UnitZ];
        var vertices = new List<BodyVertex>();
        var indices = new List<ushort>();
        foreach (var side in sides)
        {
            // Shifting the components gives a direction at right angles to the side; across × up
            // is then side again, so all six faces wind the same way.
            var across = new Vector3(side.Y, side.Z, side.X);
            var up = Vector3.Cross(side, across);
            var first = vertices.Count;
            foreach (var (a, b) in new[] { (-1, -1), (1, -1), (1, 1), (-1, 1) })
                vertices.Add(new((side + across * a + up * b) / 2, side, default, color.Pack(), 0, 0, 255, 0));
            foreach (var corner in new[] { 0, 1, 2, 0, 2, 3 }) indices.Add((ushort)(first + corner));
        }
        return new("block", [.. vertices], [.. indices], []);
    }
}
