using System.Numerics;

namespace Lanternvale.ContentBuilder.Models.Shapes;

/// <summary>Normals that are smooth over gentle bends and stay apart at edges sharper than the crease.</summary>
public sealed class Normals
{
    private readonly Vector3[] _faces;
    private readonly List<int>[] _around;
    private readonly float _crease;

    public Normals(Solid solid, float creaseDegrees)
    {
        _crease = MathF.Cos(creaseDegrees * MathF.PI / 180);
        _faces = [.. solid.Faces.Select(face => FaceNormal(solid, face))];
        _around = [.. solid.Corners.Select(_ => new List<int>())];
        for (var f = 0; f < _faces.Length; f++)
            foreach (var corner in solid.Faces[f]) _around[corner].Add(f);
    }

    public Vector3 At(int face, int corner)
    {
        var own = Unit(_faces[face]);
        var sum = Vector3.Zero;
        foreach (var other in _around[corner])
            if (other == face || Vector3.Dot(own, Unit(_faces[other])) > _crease) sum += _faces[other];
        return Unit(sum);
    }

    /// <summary>As long as the face is large, so that large faces weigh more.</summary>
    private static Vector3 FaceNormal(Solid solid, int[] face)
    {
        var sum = Vector3.Zero;
        for (var i = 2; i < face.Length; i++)
            sum += Vector3.Cross(solid.Corners[face[i - 1]].At - solid.Corners[face[0]].At, solid.Corners[face[i]].At - solid.Corners[face[0]].At);
        return sum;
    }

    private static Vector3 Unit(Vector3 v) => v.LengthSquared() < 1e-16f ? Vector3.UnitY : Vector3.Normalize(v);
}
