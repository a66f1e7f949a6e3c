using System.Numerics;

namespace Lanternvale.Engine;

/// <summary>Draws a body that follows its bones: scene objects in the order of the mesh's bind poses.</summary>
public sealed class SkinnedMesh : MeshRenderer
{
    /// <summary>How far limbs may reach beyond the body at rest before it is taken for out of sight too early.</summary>
    private const float Reaching = 1.6f;
    private static readonly Matrix4x4[] Pose = new Matrix4x4[256];

    public List<SceneObject> Bones = [];

    protected override void Draw(IGraphics graphics, Camera camera)
    {
        if (!Mesh.Exists || Material.Tint.A <= 0) return;
        var count = Math.Min(Bones.Count, Mesh.BindPoses.Length);
        for (var i = 0; i < count; i++) Pose[i] = Mesh.BindPoses[i] * Bones[i].Transform.World;
        graphics.DrawBody(Mesh.OnDevice(graphics), Pose.AsSpan(0, count), Material);
    }

    public override (Vector3 Center, float Radius) Reach => base.Reach with { Radius = base.Reach.Radius * Reaching };
}
