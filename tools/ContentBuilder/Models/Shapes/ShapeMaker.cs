using System.Numerics;
using Lanternvale.Engine;

namespace Lanternvale.ContentBuilder.Models.Shapes;

/// <summary>Makes the solid of a part and puts it into the body's space.</summary>
public static class ShapeMaker
{
    public static readonly IReadOnlySet<string> Names = new HashSet<string>(StringComparer.Ordinal) { "ball", "box", "lathe", "tube", "slab" };

    public static Solid Make(Part part, Matrix4x4[] rest)
    {
        var first = rest[part.Bones[0]];
        var solid = part.Shape switch
        {
            "ball" => Round.Ball(part),
            "lathe" => Round.Lathe(part),
            "box" => Box.Make(part),
            "slab" => Slab.Make(part),
            _ => Tube.Make(part, PathOf(part, rest), part.Bones.Length > 1 ? part.Soft : 0),
        };
        var place = Matrix4x4.CreateScale(part.Size) * Matrix4x4.CreateFromQuaternion(Angles.FromEuler(part.Turn))
            * Matrix4x4.CreateTranslation(part.At) * first;
        solid.Move(at => Vector3.Transform(at, place));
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
