using System.Numerics;
using Lanternvale.ContentBuilder.Models.Shapes;

namespace Lanternvale.ContentBuilder.Models;

/// <summary>Which two bones pull a corner, and the first one's share.</summary>
public readonly record struct Hold(int First, int Second, float Share)
{
    public Hold(int only) : this(only, only, 1) { }
}

/// <summary>Ties the corners of a part to its bones.</summary>
public sealed class Skin(Rig rig, Matrix4x4[] rest, Part part, Solid solid)
{
    private readonly float _reach = MathF.Max(1e-4f, solid.Corners.Max(c => MathF.Abs(c.At.X)));

    public Hold At(Vector3 corner) =>
        part.Bones.Length > 1 ? AlongBones(corner) : part.Pull.Share > 0 ? Pulled(corner) : new(part.Bones[0]);

    /// <summary>Corners behind a joint follow the bone before it, those beyond it the next one; around it both share.</summary>
    private Hold AlongBones(Vector3 corner)
    {
        var bones = part.Bones;
        for (var i = 1; i < bones.Length; i++)
        {
            var (before, joint) = (rest[bones[i - 1]].Translation, rest[bones[i]].Translation);
            var after = i + 1 < bones.Length ? rest[bones[i + 1]].Translation : joint + (joint - before);
            var length = MathF.Max(1e-4f, Vector3.Distance(before, joint));
            var beyond = Vector3.Dot(corner - joint, Vector3.Normalize(after - before));
            var share = Smooth(0.5f - beyond / (2 * length * MathF.Max(0.01f, part.Soft)) * 0.9f);
            if (share >= 1) return new(bones[i - 1]);
            if (share > 0) return new(bones[i - 1], bones[i], share);
        }
        return new(bones[^1]);
    }

    /// <summary>The hem of a coat goes with the leg on its side, the middle and the top stay.</summary>
    private Hold Pulled(Vector3 corner)
    {
        var side = rig.Find(part.Pull.Bone + (corner.X > 0 ? ".r" : ".l"));
        if (side < 0) throw part.Line.Error($"the rig has no bones '{part.Pull.Bone}.r' and '{part.Pull.Bone}.l' to pull '{part.Name}'");
        var top = rest[part.Bones[0]].Translation.Y;
        var down = Math.Clamp((top - corner.Y) / top, 0, 1); // the ground is at 0
        var aside = Smooth(MathF.Abs(corner.X) / _reach * 2);
        return new(part.Bones[0], side, 1 - part.Pull.Share * down * (0.35f + 0.65f * aside));
    }

    private static float Smooth(float x)
    {
        x = Math.Clamp(x, 0, 1);
        return x * x * (3 - 2 * x);
    }
}
