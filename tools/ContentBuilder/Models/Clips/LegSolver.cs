/*
 * Solves a leg of two bones by the law of cosines. The constructor reads the bone offsets and the
 * foot's rest place once. Each Solve then finds the knee and turns thigh and shin along the two
 * sides of the triangle. It overwrites the leg's three entries in the caller's array, each
 * relative to the bone above it.
 */
using System.Numerics;
using Lanternvale.Engine;

namespace Lanternvale.ContentBuilder.Models.Clips;

/// <summary>Bends a thigh and a shin so that the foot stands where it should.</summary>
public sealed class LegSolver(Rig rig, Leg leg, Matrix4x4[] rest)
{
    private readonly Vector3 _foot = rest[leg.Foot].Translation;
    private readonly Vector3 _thigh = rig.Bones[leg.Shin].Place, _shin = rig.Bones[leg.Foot].Place;

    /// <param name="hip">The place and turn of the bone that carries the leg.</param>
    /// <param name="turns">Receives the turns of thigh, shin and foot.</param>
    public void Solve(Matrix4x4 hip, Vector3 step, Quaternion footTurn, Quaternion[] turns)
    {
        var from = Vector3.Transform(rig.Bones[leg.Thigh].Place, hip);
        var hipTurn = Quaternion.CreateFromRotationMatrix(hip);
        float upper = _thigh.Length(), lower = _shin.Length();
        var way = _foot + step - from;
        // Held inside what the two bones can span, so that the triangle exists and the leg stays
        // slightly bent: two bones of 0.5 allow 0.001 to 0.999.
        var reach = Math.Clamp(way.Length(), MathF.Abs(upper - lower) + 0.001f, (upper + lower) * 0.999f);
        way = Vector3.Normalize(way);

        var ahead = Vector3.Transform(new(0, 0, leg.Knee), Quaternion.Slerp(hipTurn, Quaternion.Identity, 0.5f));
        // Without its share along the way, this is square to it, so the knee keeps its distance
        // from the hip.
        ahead = Vector3.Normalize(ahead - way * Vector3.Dot(ahead, way));
        // With both bones 0.5 and a reach of 0.8 the cosine is 0.8 and the sine 0.6: the knee lies
        // 0.4 along the way and 0.3 ahead.
        var cosine = (upper * upper + reach * reach - lower * lower) / (2 * upper * reach);
        var knee = from + (way * cosine + ahead * MathF.Sqrt(MathF.Max(0, 1 - cosine * cosine))) * upper;
        var foot = from + way * reach;

        var thigh = Facing(knee - from, ahead) * Quaternion.Conjugate(Facing(_thigh, new(0, 0, leg.Knee)));
        var shin = Facing(foot - knee, ahead) * Quaternion.Conjugate(Facing(_shin, new(0, 0, leg.Knee)));
        turns[leg.Thigh] = Quaternion.Conjugate(hipTurn) * thigh;
        turns[leg.Shin] = Quaternion.Conjugate(thigh) * shin;
        turns[leg.Foot] = Quaternion.Conjugate(shin) * footTurn;
    }

    private static Quaternion Facing(Vector3 along, Vector3 ahead) => Angles.LookAlong(along, ahead);
}
