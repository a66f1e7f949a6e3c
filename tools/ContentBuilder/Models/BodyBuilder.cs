/*
 * Makes one skinned mesh from the parts of a model. Build shapes each part, and Add appends its
 * corners and triangles to lists shared by all parts, numbering bones as they first appear.
 * Darkening, scaling and the bind poses follow once all parts are in. The lists are never emptied,
 * so each mesh needs its own builder.
 */
using System.Numerics;
using Lanternvale.ContentBuilder.Models.Shapes;
using Lanternvale.Engine;

namespace Lanternvale.ContentBuilder.Models;

/// <summary>Joins the parts of a model into one mesh.</summary>
public sealed class BodyBuilder(Rig rig, Palette palette)
{
    private readonly Matrix4x4[] _rest = rig.RestPlaces();
    private readonly List<BodyVertex> _vertices = [];
    private readonly List<ushort> _indices = [];

    /// <summary>The bones that hold some corner, in the order of the mesh's bind poses.</summary>
    public List<int> BonesUsed { get; } = [];

    public BodyMesh Build(string name, IReadOnlyList<Part> parts, float scale)
    {
        foreach (var part in parts)
        {
            if (!palette.Has(part.Color))
                throw part.Line.Error($"'{part.Name}' has the colour '{part.Color}', which is not set; set are {string.Join(", ", palette.Names)}");
            var under = part.Onto == "" ? null : parts.FirstOrDefault(other => other.Name == part.Onto && other.Shape == "ball")
                ?? throw part.Line.Error($"'{part.Name}' lies onto the ball '{part.Onto}', which is not there");
            Add(part, ShapeMaker.Make(part, under, _rest));
            // The solid is made anew because mirroring moves its corners in place.
            if (part.Mirror) AddMirrored(part, ShapeMaker.Make(part, under, _rest));
        }
        var vertices = _vertices.ToArray();
        var indices = _indices.ToArray();
        // Darkening sees all parts together in the rig's own measure, so the scaling has to come
        // after it.
        Occlusion.Darken(vertices, indices);
        for (var i = 0; i < vertices.Length; i++) vertices[i].Position *= scale;
        return new(name, vertices, indices, [.. BonesUsed.Select(bone => Inverse(_rest[bone], scale))]);
    }

    private void AddMirrored(Part part, Solid solid)
    {
        solid.Move(at => at with { X = -at.X });
        // Mirroring reverses the order in which a face's corners run, so the faces must be turned
        // outwards again.
        solid.FaceOutwards();
        Add(part with { Bones = [.. part.Bones.Select(rig.MirrorOf)] }, solid);
    }

    private void Add(Part part, Solid solid)
    {
        var skin = new Skin(rig, _rest, part, solid);
        // Corners are shared only within a part, as the corner numbers start afresh with each
        // solid.
        var known = new Dictionary<(int, Vector3), ushort>();
        var normals = new Normals(solid, part.Crease);
        for (var f = 0; f < solid.Faces.Count; f++)
        {
            var face = solid.Faces[f];
            var corners = new ushort[face.Length];
            for (var i = 0; i < face.Length; i++) corners[i] = Vertex(face[i], normals.At(f, face[i]));
            // Splits a face into a fan around its first corner: 0 1 2 3 becomes 0 1 2 and 0 2 3.
            for (var i = 2; i < corners.Length; i++) _indices.AddRange([corners[0], corners[i - 1], corners[i]]);
        }

        ushort Vertex(int corner, Vector3 normal)
        {
            // Faces share a vertex when their normals agree to about 1/64; at a crease the same
            // corner gets one vertex for each normal.
            var key = (corner, Vector3.Round(normal * 64));
            if (known.TryGetValue(key, out var found)) return found;
            var (at, shade) = solid.Corners[corner];
            var hold = skin.At(at);
            _vertices.Add(new(at, normal, palette.UvOf(part.Color, shade), uint.MaxValue,
                BoneNumber(hold.First), BoneNumber(hold.Second), (byte)(hold.Share * 255 + 0.5f), (byte)(Math.Clamp(part.Glow, 0, 1) * 255)));
            // An index has 16 bits, so a vertex beyond the 65536th throws instead of wrapping
            // round to a wrong one.
            return known[key] = checked((ushort)(_vertices.Count - 1));
        }
    }

    /// <summary>
    /// The number is the bone's position in BonesUsed, which also orders the bind poses; a bone
    /// beyond the 256th throws.
    /// </summary>
    private byte BoneNumber(int bone)
    {
        var number = BonesUsed.IndexOf(bone);
        if (number >= 0) return (byte)number;
        BonesUsed.Add(bone);
        return checked((byte)(BonesUsed.Count - 1));
    }

    private static Matrix4x4 Inverse(Matrix4x4 place, float scale)
    {
        // Only the shift is scaled, to match the scaled corners; the matrix is a copy, so the rest
        // places stay as they are.
        place.Translation *= scale;
        return Matrix4x4.Invert(place, out var inverse) ? inverse : throw new InvalidOperationException("a bone without a place");
    }
}
