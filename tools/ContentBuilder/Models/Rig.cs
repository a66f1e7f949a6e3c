using System.Numerics;
using Lanternvale.Engine;

namespace Lanternvale.ContentBuilder.Models;

/// <summary>A bone: a short key for the content texts, the name that the game looks for, and its rest place under its parent.</summary>
public sealed record Bone(string Key, string Name, int Parent, Vector3 Place, Quaternion Turn);

/// <summary>Two bones and a foot whose sole is kept on the ground. The phase says when in a stride it steps.</summary>
public sealed record Leg(int Thigh, int Shin, int Foot, float Phase, float Knee);

/// <summary>
/// A skeleton, parents before children. At rest the bones are not turned, so a pose turns about the body's own axes:
/// x nods, y looks aside, z leans.
/// </summary>
public sealed class Rig
{
    public List<Bone> Bones { get; } = [];
    public List<Leg> Legs { get; } = [];

    public int Find(string key) => Bones.FindIndex(bone => bone.Key == key);

    public int Find(Line line, string what = "bone")
    {
        var key = line.Word(what);
        var found = Find(key);
        return found >= 0 ? found : throw line.Error($"the rig has no bone '{key}'; it has {string.Join(", ", Bones.Select(bone => bone.Key))}");
    }

    public static string Mirrored(string key) =>
        key.EndsWith(".r", StringComparison.Ordinal) ? key[..^2] + ".l" : key.EndsWith(".l", StringComparison.Ordinal) ? key[..^2] + ".r" : key;

    /// <summary>The bone of the other side, or the same one when it is in the middle.</summary>
    public int MirrorOf(int bone) => Find(Mirrored(Bones[bone].Key));

    /// <summary>Where each bone lies at rest, in the body's space.</summary>
    public Matrix4x4[] RestPlaces()
    {
        var places = new Matrix4x4[Bones.Count];
        for (var i = 0; i < places.Length; i++)
        {
            var bone = Bones[i];
            places[i] = Matrix4x4.CreateFromQuaternion(bone.Turn) * Matrix4x4.CreateTranslation(bone.Place);
            if (bone.Parent >= 0) places[i] *= places[bone.Parent];
        }
        return places;
    }

    public string PathOf(int bone)
    {
        var parent = Bones[bone].Parent;
        return parent < 0 ? Bones[bone].Name : PathOf(parent) + "/" + Bones[bone].Name;
    }

    public Rig Copy()
    {
        var copy = new Rig();
        copy.Bones.AddRange(Bones);
        copy.Legs.AddRange(Legs);
        return copy;
    }
}
