/*
 * Reads clip files into scripts whose curves hold the keys of each bone. Read can be called for
 * several files, since poses and clips are kept between calls; a clip line opens a clip, and the
 * key lines below it go to that clip. A pose, or a clip named after "=", must have been read
 * before it is used. Finish comes last and completes the curves.
 */
using System.Numerics;
using Lanternvale.Engine;

namespace Lanternvale.ContentBuilder.Models.Clips;

/// <summary>
/// Reads clips. The keys stand below their clip, at percents of its length, and set only what they name:
/// <code>
/// pose NAME  BONE nod [aside lean]  move BONE x y z  step FOOT x y z ...
/// clip NAME seconds [loop|hold] [loose] [gait speed [duty share] [lift height] [toe degrees]]
///   PERCENT  [POSE ...] [mirror PERCENT] BONE nod [aside lean] ...
/// clip NAME = OTHER
/// </code>
/// </summary>
public sealed class ClipFile(Rig rig)
{
    /// <summary>
    /// Poses are kept as lines and read anew at each use, so a wrong bone in a pose shows only when
    /// a key names that pose.
    /// </summary>
    private readonly Dictionary<string, Line> _poses = new(StringComparer.Ordinal);
    private readonly Dictionary<string, ClipScript> _clips = new(StringComparer.Ordinal);
    private ClipScript? _open;

    /// <summary>A clip that is read again replaces the earlier one.</summary>
    public void Read(IEnumerable<Line> lines)
    {
        foreach (var shared in lines)
        {
            var line = shared.Restart();
            if (line.Take("pose")) _poses[line.Word("the name of the pose")] = line;
            else if (line.Take("clip")) ReadClip(line);
            else if (_open != null && line.NextIsNumber) ReadKey(_open, line);
            else throw line.Error($"a line begins with pose, clip or a percent, not '{line.Next}'");
        }
        // A percent at the top of the next file is thus an error and not a key of this file's last
        // clip.
        _open = null;
    }

    /// <summary>Call once when all files are read.</summary>
    public IReadOnlyDictionary<string, ClipScript> Finish()
    {
        // A clip with a second name stands here twice as the same object, and its curves must be
        // finished only once.
        foreach (var clip in _clips.Values.Distinct())
            foreach (var curve in clip.Curves.Values) curve.Finish(clip.Wrap);
        return _clips;
    }

    private void ReadClip(Line line)
    {
        var name = line.Word("the name of the clip");
        if (line.Take("="))
        {
            // Both names share one script. If the other clip is read again later, this name keeps
            // the earlier script.
            _clips[name] = line.Choose("clip", _clips);
            line.End();
            return;
        }
        _clips[name] = _open = new(name, line) { Length = line.Positive("the length in seconds") };
        while (line.More)
        {
            if (line.Take("loop")) _open.Wrap = WrapMode.Loop;
            else if (line.Take("hold")) _open.Wrap = WrapMode.HoldLast;
            else if (line.Take("loose")) _open.Loose = true;
            else if (line.Take("gait")) _open.Gait = ReadGait(line);
            else line.End();
        }
    }

    private static Gait ReadGait(Line line)
    {
        // What the line leaves out stays at these values: half the time on the ground, a lift of
        // 0.1 and a toe turn of 30 degrees.
        var gait = new Gait(line.Float("the speed"), 0.5f, 0.1f, 30);
        while (line.More)
        {
            if (line.Take("duty")) gait = gait with { Duty = line.Float("the share of time on the ground") };
            else if (line.Take("lift")) gait = gait with { Lift = line.Float("the height of a step") };
            else if (line.Take("toe")) gait = gait with { Toe = line.Float("the turn of the foot") };
            else break;
        }
        return gait;
    }

    private void ReadKey(ClipScript clip, Line line)
    {
        // Curves run from 0 to 1, so 25 percent is stored as 0.25 whatever the clip's length.
        var time = line.Float("the percent") / 100;
        if (time is < 0 or > 1) throw line.Error("a key stands between 0 and 100 percent");
        ReadPose(clip, line, time);
    }

    private void ReadPose(ClipScript clip, Line line, float time)
    {
        while (line.More)
        {
            // Poses are looked up first, so a pose named like a bone or like "move" hides it.
            if (_poses.TryGetValue(line.Next, out var pose))
            {
                line.Word("the pose");
                // The stored line starts again at its first word, so "pose" and the name are
                // passed over before its settings are read, which may name further poses.
                var words = pose.Restart();
                words.Word("pose");
                words.Word("its name");
                ReadPose(clip, words, time);
            }
            else if (line.Take("mirror")) Mirror(clip, line, line.Float("the percent to mirror") / 100, time);
            else if (line.Take("move")) clip.Set(rig.Find(line), Channel.Move, time, line.Vector("the shift"));
            else if (line.Take("step")) clip.Set(rig.Find(line), Channel.Step, time, line.Vector("the shift"));
            else clip.Set(rig.Find(line, "bone or pose"), Channel.Turn, time, ReadTurn(line));
        }
    }

    private static Vector3 ReadTurn(Line line)
    {
        var nod = line.Float("the turn");
        // A single number is a nod alone; if a second follows, the third is required.
        return line.NextIsNumber ? new(nod, line.Float("the turn"), line.Float("the turn")) : new(nod, 0, 0);
    }

    private void Mirror(ClipScript clip, Line line, float from, float to)
    {
        // The list is a copy because Set can add curves to the dictionary during the loop. Only
        // keys read so far are found, so the mirrored percent must be written earlier.
        var found = clip.Curves.Where(pair => pair.Value.KeyAt(from) != null).ToList();
        if (found.Count == 0) throw line.Error($"there is no key at {from * 100:0} percent to mirror");
        foreach (var ((bone, channel), curve) in found)
        {
            var value = curve.KeyAt(from)!.Value;
            // The key goes to the bone on the other side. Mirroring along X keeps the nod and
            // turns the other two angles round, so (10, 5, -3) becomes (10, -5, 3), while a shift
            // changes only its X.
            clip.Set(rig.MirrorOf(bone), channel, to, channel == Channel.Turn ? new(value.X, -value.Y, -value.Z) : value with { X = -value.X });
        }
    }
}
