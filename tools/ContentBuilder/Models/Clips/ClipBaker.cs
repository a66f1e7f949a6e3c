/*
 * Samples written clips at even steps and turns the samples into tracks. Each pose starts from the
 * rig's resting turns and places, adds the clip's curves, and then has its legs solved so that the
 * feet follow their steps. All clips are sampled before the first track is made, because the bones
 * that move in any of them decide the tracks of all. Poses are worked out in the rig's own
 * measure, and Track scales the places at the end.
 */
using System.Numerics;
using Lanternvale.Engine;

namespace Lanternvale.ContentBuilder.Models.Clips;

/// <summary>Turns written clips into bone tracks for one rig.</summary>
public sealed class ClipBaker(Rig rig, float scale)
{
    private const float SamplesPerSecond = 60;
    private readonly Matrix4x4[] _rest = rig.RestPlaces();

    private sealed record Baked(ClipScript Script, float[] Times, Quaternion[][] Turns, Vector3[][] Places);

    /// <summary>Every bone that moves in one clip has a track in all, so that no pose stays behind when the clip changes.</summary>
    public List<Clip> Bake(IReadOnlyDictionary<string, ClipScript> clips)
    {
        var baked = clips.ToDictionary(pair => pair.Key, pair => Bake(pair.Value));
        var moving = Enumerable.Range(0, rig.Bones.Count).Where(bone => baked.Values.Any(clip => Moves(clip, bone))).ToList();
        // Sorting by name keeps the order of the clips independent of the dictionary.
        return [.. baked.OrderBy(pair => pair.Key, StringComparer.Ordinal).Select(pair =>
            new Clip(pair.Key, pair.Value.Script.Length, pair.Value.Script.Wrap, [.. moving.Select(bone => Track(pair.Value, bone))]))];
    }

    private bool Moves(Baked clip, int bone) =>
        clip.Turns.Any(turns => !TrackReducer.Same(turns[bone], rig.Bones[bone].Turn))
        || clip.Places.Any(places => !TrackReducer.Same(places[bone], rig.Bones[bone].Place));

    private BoneTrack Track(Baked clip, int bone) =>
        TrackReducer.Reduce(rig.PathOf(bone), clip.Times, [.. clip.Turns.Select(t => t[bone])], [.. clip.Places.Select(p => p[bone] * scale)]);

    private Baked Bake(ClipScript clip)
    {
        // Both ends are sampled: 0.5 seconds give 31 samples, 1/60 apart. There are at least two,
        // since the steps are divided by count - 1.
        var count = Math.Max(2, (int)MathF.Ceiling(clip.Length * SamplesPerSecond) + 1);
        var times = Enumerable.Range(0, count).Select(i => clip.Length * i / (count - 1)).ToArray();
        var (turns, places) = (new Quaternion[count][], new Vector3[count][]);
        // Pose takes a share of the clip from 0 to 1, while the track times are in seconds.
        for (var i = 0; i < count; i++) (turns[i], places[i]) = Pose(clip, (float)i / (count - 1));
        return new(clip, times, turns, places);
    }

    private (Quaternion[] Turns, Vector3[] Places) Pose(ClipScript clip, float time)
    {
        var turns = new Quaternion[rig.Bones.Count];
        var places = new Vector3[rig.Bones.Count];
        var world = new Matrix4x4[rig.Bones.Count];
        for (var i = 0; i < turns.Length; i++)
        {
            var bone = rig.Bones[i];
            turns[i] = bone.Turn * Angles.FromEuler(clip.At(i, Channel.Turn, time));
            places[i] = bone.Place + clip.At(i, Channel.Move, time);
            world[i] = Matrix4x4.CreateFromQuaternion(turns[i]) * Matrix4x4.CreateTranslation(places[i]);
            // The parent's matrix must be finished already, so the rig has to list parents before
            // their children.
            if (bone.Parent >= 0) world[i] *= world[bone.Parent];
        }
        if (clip.Loose) return (turns, places);
        foreach (var leg in rig.Legs)
        {
            // The legs walk the same cycle, each shifted by its phase: at time 0.75 a leg with
            // phase 0.5 stands at 0.25.
            var (step, pitch) = clip.Gait is { } gait ? Stride(gait, clip.Length, (time + leg.Phase) % 1) : default;
            var sole = clip.At(leg.Foot, Channel.Turn, time) + new Vector3(pitch, 0, 0);
            // The solver's outcome reaches the caller through the turns array, and so replaces the
            // turns set above.
            new LegSolver(rig, leg, _rest).Solve(world[rig.Bones[leg.Thigh].Parent], step + clip.At(leg.Foot, Channel.Step, time), Angles.FromEuler(sole), turns);
        }
        return (turns, places);
    }

    /// <summary>On the ground the foot goes back exactly as fast as the body goes ahead; then it swings forward.</summary>
    private (Vector3 Step, float Pitch) Stride(Gait gait, float length, float phase)
    {
        // The way the body goes while the foot is down, in the rig's measure: speed 2, scale 1,
        // duty 0.5 and length 1 give 1, which the foot covers from 0.5 to -0.5 in half a second.
        var stride = gait.Speed / scale * gait.Duty * length;
        if (phase < gait.Duty)
        {
            var share = phase / gait.Duty;
            // The heel begins to rise after 60 percent of the time on the ground and reaches 0.6
            // of the toe angle at its end, just where the swing takes over.
            return (new(0, 0, stride * (0.5f - share)), gait.Toe * 0.6f * MathF.Max(0, share - 0.6f) / 0.4f);
        }
        var swing = (phase - gait.Duty) / (1 - gait.Duty);
        // Eases in and out, taking the foot from half a stride behind to half a stride ahead.
        var forward = swing * swing * (3 - 2 * swing);
        return (new(0, gait.Lift * MathF.Sin(MathF.PI * swing), stride * (forward - 0.5f)),
            gait.Toe * (0.6f * (1 - swing) + MathF.Sin(MathF.PI * MathF.Min(1, swing * 1.6f))) * (1 - swing));
    }
}
