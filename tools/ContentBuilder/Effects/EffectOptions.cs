/*
 * Ties the option words of an effect text to actions that set a property of an emitter, a sprite
 * or a model's body. EffectReader picks the table by the kind of the line, and Line.Choose takes
 * the option word, so an action starts at its first argument. It must take exactly its own
 * arguments, because the next word left is read as a new option. EffectReader tries its place
 * words, such as "at" and "in", first, so an option with one of those names would not be reached
 * here.
 */
using com.world.bases;
using Lanternvale.Engine;

namespace Lanternvale.ContentBuilder.Effects;

/// <summary>What the words of an effect's line set.</summary>
internal static class EffectOptions
{
    /// <summary>
    /// Options apply in the order written, which matters where two set the same property: "rate 5
    /// burst 20" ends with Rate 0, but "burst 20 rate 5" keeps both.
    /// </summary>
    public static readonly Dictionary<string, Action<ParticleEmitter, Line>> Emitter = new(StringComparer.Ordinal)
    {
        ["rate"] = (emitter, line) => emitter.Rate = line.Float("rate"),
        ["burst"] = (emitter, line) => (emitter.Burst, emitter.Rate) = ((int)line.Float("burst"), 0),
        ["life"] = (emitter, line) => emitter.Lifetime = line.Float("life"),
        ["size"] = ReadSize,
        ["speed"] = (emitter, line) => emitter.StartSpeed = line.Float("speed"),
        ["spread"] = (emitter, line) => emitter.Spread = line.Float("spread"),
        ["radius"] = (emitter, line) => emitter.Radius = line.Float("radius"),
        ["pull"] = (emitter, line) => emitter.Pull = line.Vector("pull"),
        ["spin"] = (emitter, line) => emitter.Spin = line.Float("spin"),
        ["variety"] = (emitter, line) => emitter.Variety = line.Float("variety"),
        ["lasts"] = (emitter, line) => emitter.Duration = line.Float("lasts"),
        ["after"] = (emitter, line) => emitter.Delay = line.Positive("the delay"),
        ["once"] = (emitter, _) => emitter.Loop = false,
        ["flat"] = (emitter, _) => emitter.Flat = true,
        ["follows"] = (emitter, _) => emitter.StaysBehind = false,
        ["soft"] = (emitter, _) => emitter.Blend = Blend.Normal,
        ["color"] = ReadColors,
        ["picture"] = (emitter, line) => emitter.Texture = ReadPicture(line),
    };

    /// <summary>
    /// Arguments and initializers run from left to right, so their order here is the order of the
    /// words: "frames 4 2 12" means 4 columns, 2 rows and 12 frames a second.
    /// </summary>
    public static readonly Dictionary<string, Action<WorldSprite, Line>> Sprite = new(StringComparer.Ordinal)
    {
        ["size"] = (sprite, line) => sprite.Size = new(line.Float("the width"), line.Float("the height")),
        ["color"] = (sprite, line) => sprite.Color = line.Color("the colour"),
        ["glowing"] = (sprite, _) => sprite.Blend = Blend.Add,
        ["frames"] = (sprite, line) => sprite.Object.Add(
            new UVAnimCtrl { countX = (int)line.Positive("the columns"), countY = (int)line.Positive("the rows"), scrollSpeed = line.Positive("frames a second") }),
        ["scrolling"] = (sprite, line) => sprite.Object.Add(new UVAnimCtrl { isOffset = true, countX = 1, countY = 1, ox = line.Float("x"), oy = line.Float("y") }),
        ["facing"] = (sprite, _) => sprite.FacesCamera = true,
        ["picture"] = (sprite, line) => sprite.Texture = ReadPicture(line),
    };

    public static readonly Dictionary<string, Action<SceneObject, Line>> Model = new(StringComparer.Ordinal)
    {
        ["scale"] = (body, line) => body.Transform.LocalScale = line.Size("the scale"),
        ["plays"] = (body, line) => SetClip(body, line),
    };

    /// <summary>
    /// Gives a sprite its defaults before the options are read, so a line without "picture" or
    /// "size" still shows a disc of 1 by 1.
    /// </summary>
    public static WorldSprite NewSprite(SceneObject on)
    {
        var sprite = on.Add<WorldSprite>();
        sprite.Texture = Pictures.Draw("disc");
        sprite.Size = System.Numerics.Vector2.One;
        return sprite;
    }

    private static void SetClip(SceneObject body, Line line)
    {
        // The clip is looked up by its exact name, so a misspelt one stops the build at this line.
        var clip = line.Word("the clip");
        if (body.Get<ClipAnimation>() is not { } animation || !animation.Clips.Exists(known => known.Name == clip)) throw line.Error($"the model has no clip '{clip}'");
        animation.Automatic = clip;
    }

    private static void ReadSize(ParticleEmitter emitter, Line line)
    {
        emitter.StartSize = line.Positive("size");
        // The end size is stored as a share of the start size: "size 2 to 0.5" gives 0.25.
        // Positive has already ruled out a division by zero.
        if (line.Take("to")) emitter.SizeAtEnd = line.Float("the size at the end") / emitter.StartSize;
    }

    /// <summary>With one colour, particles keep it and fade away.</summary>
    private static void ReadColors(ParticleEmitter emitter, Line line)
    {
        emitter.Color = line.Color("the colour");
        emitter.ColorAtEnd = line.NextIsColor ? line.Color("the colour at the end") : emitter.Color.WithAlpha(0);
    }

    private static Texture ReadPicture(Line line)
    {
        // Choose moves past the word and returns the drawing rule, not the name, so the name must
        // be kept first.
        var name = line.Next;
        line.Choose("picture", Pictures.Known);
        return Pictures.Draw(name);
    }
}
