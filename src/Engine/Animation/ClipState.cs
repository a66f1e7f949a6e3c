using System.Numerics;

namespace Lanternvale.Engine;

/// <summary>One clip on one model: how fast it plays there, how far it is, and which bones it moves.</summary>
public sealed class ClipState
{
    private readonly SceneObject _model;
    private Transform?[]? _bones;

    internal ClipState(Clip clip, SceneObject model)
    {
        Clip = clip;
        _model = model;
    }

    public Clip Clip { get; }
    public string Name => Clip.Name;
    public float Length => Clip.Length;
    public bool Loops => Clip.Wrap == WrapMode.Loop;

    /// <summary>1 is the clip's own speed; below 0 it runs backwards.</summary>
    public float Speed { get; set; } = 1;

    /// <summary>Seconds from the clip's beginning.</summary>
    public float Time { get; set; }

    /// <summary>Puts the bones where the clip has them at <see cref="Time"/>.</summary>
    internal void Pose()
    {
        _bones ??= Array.ConvertAll(Clip.Tracks, track => _model.Find(track.Path)?.Transform);
        for (var i = 0; i < _bones.Length; i++)
            if (_bones[i] is { Object.IsDestroyed: false } bone) Pose(bone, Clip.Tracks[i], Time);
    }

    private static void Pose(Transform bone, BoneTrack track, float time)
    {
        var times = track.Times;
        var next = 0;
        while (next < times.Length && times[next] <= time) next++;
        if (next == 0 || next == times.Length)
        {
            var only = next == 0 ? 0 : next - 1;
            bone.LocalRotation = track.Turns[only];
            bone.LocalPosition = track.Places[only];
            return;
        }
        var part = (time - times[next - 1]) / (times[next] - times[next - 1]);
        bone.LocalRotation = Quaternion.Lerp(track.Turns[next - 1], track.Turns[next], part);
        bone.LocalPosition = Vector3.Lerp(track.Places[next - 1], track.Places[next], part);
    }
}
