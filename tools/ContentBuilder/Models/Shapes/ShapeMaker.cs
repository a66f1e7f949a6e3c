using System.Numerics;
using Lanternvale.Engine;

namespace Lanternvale.ContentBuilder.Models.Shapes;

/// <summary>Makes the solid of a part and puts it into the body's space.</summary>
public static class ShapeMaker
{
    public static readonly IReadOnlySet<string> Names = new HashSet<string>(StringComparer.Ordinal) { "ball", "box", "dot", "lathe", "slab", "tube" };

    /// <param name="under">The ball that the part is laid onto, if any.</param>
    public static Solid Make(Part part, Part? under, Matrix4x4[] rest)
    {
        var first = rest[part.Bones[0]];
        var solid = part.Shape switch
        {
            "ball" => Round.Ball(part),
            "lathe" => Round.Lathe(part),
            "box" => Box.Make(part),
            "dot" => Dot.Make(part),
            "slab" => Slab.Make(part),
            _ => Tube.Make(part, PathOf(part, rest), part.Bones.Length > 1 ? part.Soft : 0),
        };
        var place = Matrix4x4.CreateScale(part.Size) * Matrix4x4.CreateFromQuaternion(Angles.FromEuler(part.Turn))
            * Matrix4x4.CreateTranslation(part.At) * first;
        solid.Move(at => Vector3.Transform(at, place));
        if (under != null) Dot.Wrap(solid, under, rest[under.Bones[0]]);
        solid.FaceOutwards();
        return solid;
    }

    /// <summary>The path as written; a limb without one runs along its bones.</summary>
    private static Vector3[] PathOf(Part part, Matrix4x4[] rest)
    {
        if (part.Path.Length > 0) return part.Path;
        if (part.Bones.Length < 2) throw part.Line.Error($"the tube '{part.Name}' needs a path, or several bones to run along");
        Matrix4x4.Invert(rest[part.Bones[0]], out var toFirst);
        return [.. part.Bones.Select(bone => Vector3.Transform(rest[bone].Translation, toFirst))];
    }
}
