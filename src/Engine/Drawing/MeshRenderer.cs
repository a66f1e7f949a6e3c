/*
 * Draws a mesh with one matrix, its object's, for the whole body; Painter first asks Reach and
 * IsSolid to choose whether and when Draw is called.
 */
using System.Numerics;

namespace Lanternvale.Engine;

/// <summary>Draws a mesh at its object's place.</summary>
public class MeshRenderer : Renderer, IPainted
{
    [Stored] public BodyMesh? Mesh { get; set; }

    public Material Material { get; set; } = new() { Blend = Blend.Solid };

    [Stored] public Texture? Texture { get => Material.Texture; set => Material.Texture = value; }
    [Stored] public Color Tint { get => Material.Tint; set => Material.Tint = value; }
    [Stored] public Blend Blend { get => Material.Blend; set => Material.Blend = value; }

    protected internal override bool IsSolid => Material.Blend == Blend.Solid && Material.Tint.A >= 1;

    protected override void Draw(IGraphics graphics, Camera camera)
    {
        if (!Mesh.Exists || Material.Tint.A <= 0) return;
        graphics.DrawBody(Mesh.OnDevice(graphics), [Transform.World], Material);
    }

    public override (Vector3 Center, float Radius) Reach
    {
        get
        {
            // Radius 0 makes Painter skip its sight test.
            if (!Mesh.Exists) return default;
            var scale = Vector3.Abs(Transform.WorldScale);
            // The largest axis keeps the ball around the mesh under uneven scale: radius 2 at
            // scale (1, -3, 2) gives 6.
            return (Transform.Point(Mesh.Center), Mesh.Radius * MathF.Max(scale.X, MathF.Max(scale.Y, scale.Z)));
        }
    }
}
