using System.Numerics;
using Lanternvale.Engine;

namespace Lanternvale.Looks;

/// <summary>Actors on lit ground.</summary>
public sealed class ActorsLook : Look
{
    public override void Show()
    {
        var camera = new SceneObject("camera") { Tag = "MainCamera" }.Add<Camera>();
        (camera.Size, camera.Clear, camera.ClearColor) = (4, ClearKind.ColorAndDepth, Color.Bytes(40, 60, 80));
        camera.Transform.Position = new(0, 12, -12);
        camera.Transform.LookAt(new(0, 0.8f, 0));
        for (var i = 0; i < 5; i++) Box(new(i * 2 - 4, 0.5f, 0), i * 20);
    }

    private static void Box(Vector3 at, float yaw)
    {
        var box = new SceneObject("box").Add<MeshRenderer>();
        box.Transform.Position = at;
        box.Transform.LocalEuler = new(0, yaw, 0);
        box.Mesh = Cube();
        box.Blend = Blend.Solid;
    }

    private static BodyMesh Cube()
    {
        var vertices = new List<BodyVertex>();
        var indices = new List<ushort>();
        for (var side = 0; side < 6; side++)
        {
            var n = new Vector3(side % 3 == 0 ? 1 : 0, side % 3 == 1 ? 1 : 0, side % 3 == 2 ? 1 : 0) * (side < 3 ? 1 : -1);
            var u = new Vector3(n.Y, n.Z, n.X);
            var v = Vector3.Cross(n, u);
            var first = (ushort)vertices.Count;
            foreach (var (a, b) in new[] { (-1, -1), (1, -1), (1, 1), (-1, 1) })
                vertices.Add(new((n + u * a + v * b) / 2, n, default, new Color(1, 0.5f + side * 0.1f, 0.4f).Pack(), 0, 0, 255, 0));
            foreach (var corner in new[] { 0, 1, 2, 0, 2, 3 }) indices.Add((ushort)(first + corner));
        }
        return new("cube", [.. vertices], [.. indices], []);
    }
}
