using System.Numerics;

namespace Lanternvale.ContentBuilder.Models.Shapes;

/// <summary>A corner with its place in the part's colour run: 0 is the first colour, 1 the second.</summary>
public record struct Corner(Vector3 At, float Shade);

/// <summary>A surface of three- and four-sided faces.</summary>
public sealed class Solid
{
    public List<Corner> Corners { get; } = [];
    public List<int[]> Faces { get; } = [];

    public int Add(Vector3 at, float shade)
    {
        Corners.Add(new(at, shade));
        return Corners.Count - 1;
    }

    public int[] AddRing(IEnumerable<Vector3> ring, float shade) => AddRing(ring, _ => shade);

    public int[] AddRing(IEnumerable<Vector3> ring, Func<Vector3, float> shade) => [.. ring.Select(at => Add(at, shade(at)))];

    public void Bridge(int[] from, int[] to)
    {
        for (var i = 0; i < from.Length; i++)
        {
            var next = (i + 1) % from.Length;
            Faces.Add([from[i], from[next], to[next], to[i]]);
        }
    }

    /// <summary>Closes a ring with a point; <paramref name="before"/> tells that the point lies before the ring.</summary>
    public void Close(int[] ring, int tip, bool before)
    {
        for (var i = 0; i < ring.Length; i++)
        {
            var next = (i + 1) % ring.Length;
            Faces.Add(before ? [tip, ring[next], ring[i]] : [ring[i], ring[next], tip]);
        }
    }

    public void Move(Func<Vector3, Vector3> to)
    {
        for (var i = 0; i < Corners.Count; i++) Corners[i] = Corners[i] with { At = to(Corners[i].At) };
    }

    /// <summary>Makes every face look outwards: the cross product of its first two edges leads out of the solid.</summary>
    public void FaceOutwards()
    {
        var volume = 0f;
        var middle = Corners.Aggregate(Vector3.Zero, (sum, corner) => sum + corner.At) / Corners.Count;
        foreach (var face in Faces)
            for (var i = 2; i < face.Length; i++)
                volume += Vector3.Dot(Corners[face[0]].At - middle, Vector3.Cross(Corners[face[i - 1]].At - middle, Corners[face[i]].At - middle));
        if (volume >= 0) return;
        foreach (var face in Faces) Array.Reverse(face);
    }
}
