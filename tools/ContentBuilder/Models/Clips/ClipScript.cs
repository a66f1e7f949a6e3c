using System.Numerics;
using Lanternvale.Engine;

namespace Lanternvale.ContentBuilder.Models.Clips;

/// <summary>What a key sets: a bone's turn in degrees, its shift, or the shift of a foot on the ground.</summary>
public enum Channel { Turn, Move, Step }

/// <summary>Feet that walk by themselves: they stay where they touch the ground while the body goes on at the given speed.</summary>
public readonly record struct Gait(float Speed, float Duty, float Lift, float Toe);

/// <summary>A clip as it was written down.</summary>
public sealed class ClipScript(string name, Line line)
{
    public string Name { get; } = name;
    public Line Line { get; } = line;
    public float Length { get; set; } = 1;
    public WrapMode Wrap { get; set; } = WrapMode.Once;
    public Gait? Gait { get; set; }

    /// <summary>The legs are posed like all else, and the feet do not look for the ground.</summary>
    public bool Loose { get; set; }

    public Dictionary<(int Bone, Channel Channel), Curve> Curves { get; } = [];

    public void Set(int bone, Channel channel, float time, Vector3 value)
    {
        if (!Curves.TryGetValue((bone, channel), out var curve)) Curves[(bone, channel)] = curve = new();
        curve.Set(time, value);
    }

    public Vector3 At(int bone, Channel channel, float time) =>
        Curves.TryGetValue((bone, channel), out var curve) ? curve.At(time) : Vector3.Zero;
}
