using com.world.bases;
using Lanternvale.Engine;

namespace Lanternvale.ContentBuilder.Effects;

/// <summary>
/// Reads an effect text:
/// <code>
/// main|skill|ui|weapon|mount|movie ID        where the game finds it; "at PATH" for any other place
/// length SECONDS [loop]                      how long the effect plays
/// emitter NAME OPTION ...                    particles
/// sprite NAME OPTION ...                     one picture
/// model NAME MODEL OPTION ...                a body from content/models
/// group NAME                                 holds others, which stand "in" it
/// </code>
/// All take: at x y z, turn x y z, up (particles rise, pictures lie), turning DEGREES a second, hidden, in PARENT; and, drawn anew
/// at each showing: rolled DEGREES DEGREES, zoomed LEAST MOST, scattered WIDTH HEIGHT.
/// A sprite's picture moves by "frames COLUMNS ROWS PER-SECOND" or "scrolling X Y" a frame. An emitter begins "after SECONDS".
/// </summary>
public sealed class EffectReader(Func<string, Line, SceneObject> model)
{
    private static readonly Dictionary<string, string> Folders = new(StringComparer.Ordinal)
    {
        ["main"] = "Effect/Main/", ["skill"] = "Effect/Skill/", ["ui"] = "Effect/UI/", ["weapon"] = "Effect/Weapon/",
        ["mount"] = "Effect/Zuoqi/", ["movie"] = "Effect/Story/Movie/", ["at"] = "",
    };

    private readonly List<(SceneObject Object, float Degrees)> _turning = [];
    private SceneObject _root = null!;

    /// <summary>The bundles that the effect is stored under.</summary>
    public static IEnumerable<string> Addresses(IEnumerable<Line> lines) =>
        from line in lines
        where Folders.ContainsKey(line.Next)
        let words = line.Restart()
        select Folders[words.Word("the kind")] + words.Word("the number") + ".assetbundle";

    public SceneObject Read(string name, IEnumerable<Line> lines)
    {
        _root = SceneObject.CreateTemplate(name);
        var (length, wrap) = (1f, WrapMode.Once);
        foreach (var shared in lines)
        {
            var line = shared.Restart();
            var word = line.Word("the first word");
            if (word == "length")
            {
                length = line.Positive("the length");
                wrap = line.Take("loop") ? WrapMode.Loop : WrapMode.Once;
            }
            else if (Folders.ContainsKey(word)) line.Word("the number");
            else ReadObject(word, line);
            line.End();
        }
        var animation = _root.Add<ClipAnimation>();
        animation.Clips = [new("play", length, wrap, [.. _turning.Select(turning => Turn(turning.Object, turning.Degrees, length))])];
        animation.Automatic = "play";
        _root.Add<Upright>();
        return _root;
    }

    private void ReadObject(string kind, Line line)
    {
        var name = line.Word("the name");
        var created = kind switch
        {
            "emitter" or "sprite" or "group" => SceneObject.CreateTemplate(name),
            "model" => model(line.Word("the model"), line),
            _ => throw line.Error($"a line of an effect does not begin with '{kind}'"),
        };
        created.Name = name;
        created.Get<BoxCollider>()?.Destroy(); // nobody taps an effect
        created.SetParent(_root);
        Action readOption = kind switch
        {
            "emitter" => Reading(created.Add<ParticleEmitter>(), EffectOptions.Emitter, line),
            "sprite" => Reading(EffectOptions.NewSprite(created), EffectOptions.Sprite, line),
            "model" => Reading(created, EffectOptions.Model, line),
            _ => line.End,
        };
        while (line.More)
            if (!ReadPlace(created, line)) readOption();
    }

    private static Action Reading<T>(T target, Dictionary<string, Action<T, Line>> options, Line line) =>
        () => line.Choose("option", options)(target, line);

    private bool ReadPlace(SceneObject created, Line line)
    {
        if (line.Take("at")) created.Transform.LocalPosition = line.Vector("the place");
        else if (line.Take("turn")) created.Transform.LocalEuler = line.Vector("the turn");
        else if (line.Take("up")) created.Transform.LocalEuler = new(created.Get<WorldSprite>() != null ? 90 : -90, 0, 0);
        else if (line.Take("turning")) _turning.Add((created, line.Float("degrees a second")));
        else if (line.Take("rolled")) Vary(created, v => (v.RandomRotate, v.RotateZMin, v.RotateZMax) = (true, line.Float("the least roll"), line.Float("the most")));
        else if (line.Take("zoomed")) Vary(created, v => (v.ZoomMin, v.ZoomMax) = (line.Positive("the least size"), line.Positive("the most")));
        else if (line.Take("scattered")) Vary(created, v => Scatter(v, line.Float("the width") / 2, line.Float("the height") / 2));
        else if (line.Take("hidden")) created.SetActive(false);
        else if (line.Take("in")) created.SetParent(_root.Find(line.Word("the parent")) ?? throw line.Error("no such parent stands above this line"));
        else return false;
        return true;
    }

    private static void Vary(SceneObject varied, Action<EffectRandom> set) =>
        set(varied.Get<EffectRandom>() ?? (EffectRandom)varied.Add(new EffectRandom { RandomRotate = false }));

    private static void Scatter(EffectRandom varied, float x, float y)
    {
        varied.RandomPos = true;
        varied.MinX = -x;
        varied.MaxX = x;
        varied.MinY = -y;
        varied.MaxY = y;
    }

    /// <summary>About the object's own z axis, in steps small enough to keep the way round.</summary>
    private BoneTrack Turn(SceneObject turning, float degreesPerSecond, float length)
    {
        var path = turning.Name;
        for (var above = turning.Parent; above != null && above != _root; above = above.Parent) path = above.Name + "/" + path;
        var steps = Math.Max(1, (int)MathF.Ceiling(MathF.Abs(degreesPerSecond) * length / 90));
        var (turn, place) = (turning.Transform.LocalRotation, turning.Transform.LocalPosition);
        float[] times = [.. Enumerable.Range(0, steps + 1).Select(i => length * i / steps)];
        return new(path, times, [.. times.Select(time => turn * Angles.FromEuler(new(0, 0, degreesPerSecond * time)))], [.. times.Select(_ => place)]);
    }
}
