using System.Numerics;
using Lanternvale.Engine;

namespace Lanternvale.ContentBuilder.Models;

/// <summary>
/// Reads a skeleton. A deeper line is a child of the bone above it:
/// <code>
/// bone key "Name in the game" at x y z [turn x y z]     keys ending in .r are repeated on the left as .l
/// leg thigh.r shin.r foot.r [phase 0.5] [knee back]
/// </code>
/// </summary>
public static class RigFile
{
    public static Rig Read(IReadOnlyList<Line> lines)
    {
        var rig = new Rig();
        var above = new Stack<(int Depth, string Key)>();
        var left = new List<Bone>();
        foreach (var line in lines)
        {
            if (line.Take("leg")) { ReadLeg(rig, line); continue; }
            if (!line.Take("bone")) throw line.Error($"a rig has lines that begin with bone or leg, not '{line.Next}'");
            while (above.Count > 0 && above.Peek().Depth >= line.Depth) above.Pop();
            var key = line.Word("the key");
            AddBone(rig, line, key, above.Count > 0 ? above.Peek().Key : null);
            above.Push((line.Depth, key));
        }
        return rig;
    }

    private static void AddBone(Rig rig, Line line, string key, string? parent)
    {
        var name = line.Word("the name");
        var place = line.Take("at") ? line.Vector("the place") : Vector3.Zero;
        var turn = line.Take("turn") ? line.Vector("the turn") : Vector3.Zero;
        line.End();
        if (rig.Find(key) >= 0) throw line.Error($"the bone '{key}' is there twice");
        rig.Bones.Add(new(key, name, parent == null ? -1 : rig.Find(parent), place, Angles.FromEuler(turn)));
        if (!key.EndsWith(".r", StringComparison.Ordinal)) return;

        var otherParent = parent == null ? -1 : rig.Find(Rig.Mirrored(parent));
        var otherName = name.Replace(" R ", " L ").Replace("_r", "_l");
        rig.Bones.Add(new(Rig.Mirrored(key), otherName, otherParent, place with { X = -place.X }, Angles.FromEuler(new(turn.X, -turn.Y, -turn.Z))));
    }

    private static void ReadLeg(Rig rig, Line line)
    {
        var thigh = rig.Find(line);
        var shin = rig.Find(line);
        var foot = rig.Find(line);
        var phase = line.Take("phase") ? line.Float("the phase") : 0;
        var knee = line.Take("knee") && line.Word("the side of the knee") == "back" ? -1 : 1;
        line.End();
        rig.Legs.Add(new(thigh, shin, foot, phase, knee));
        if (rig.MirrorOf(thigh) is var other && other != thigh)
            rig.Legs.Add(new(other, rig.MirrorOf(shin), rig.MirrorOf(foot), (phase + 0.5f) % 1, knee));
    }
}
