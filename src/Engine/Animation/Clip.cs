using System.Numerics;

namespace Lanternvale.Engine;

public enum WrapMode { Once, Loop, HoldLast }

/// <summary>The poses of one bone over a clip: a turn and a place at each key time, in seconds, ascending. The path leads from the animated object to the bone.</summary>
public sealed record BoneTrack(string Path, float[] Times, Quaternion[] Turns, Vector3[] Places);

/// <summary>Something that happens at a moment of a clip: a method of the model's components is called by name with nothing, a number or a text.</summary>
public sealed record ClipEvent(float Time, string Method, int Number = 0, string? Text = null);

/// <summary>An animation of a model's bones. All actors of one model share it, with its events.</summary>
public sealed class Clip(string name, float length, WrapMode wrap, BoneTrack[] tracks) : Asset
{
    private readonly List<ClipEvent> _events = [];

    public override string Name { get; set; } = name;
    public float Length { get; } = length;
    public WrapMode Wrap { get; } = wrap;
    public BoneTrack[] Tracks { get; } = tracks;

    /// <summary>In order of time.</summary>
    public IReadOnlyList<ClipEvent> Events => _events;

    public void AddEvent(ClipEvent added)
    {
        var at = _events.FindIndex(other => other.Time > added.Time);
        _events.Insert(at < 0 ? _events.Count : at, added);
    }
}
