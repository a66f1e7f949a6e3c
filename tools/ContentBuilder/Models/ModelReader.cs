using Lanternvale.ContentBuilder.Models.Shapes;
using Lanternvale.Engine;

namespace Lanternvale.ContentBuilder.Models;

/// <summary>
/// Reads a model text:
/// <code>
/// based on MODEL             everything of it, to be changed below
/// rig NAME                   clips NAME ...          again _2
/// role|monster|npc|weapon|wing|goods ID              where the game finds it
/// color NAME rrggbb [rrggbb]                         one colour, or a run from top to bottom
/// ball|box|tube|lathe|slab NAME on BONE ...          a part; a known name replaces that part
/// change PART ...            drop PART ...           effect NAME on BONE [at x y z] [hidden]
/// look PRINT [COLOR rrggbb [rrggbb]] ...             the same body in other colours
/// scale 1.2                  touch x y z  w h d      play CLIP
/// </code>
/// </summary>
public sealed class ModelReader(ModelLibrary library)
{
    public ModelScript Read(string name, IReadOnlyList<Line> lines)
    {
        if (lines.Count == 0) throw new ContentException(name + ".model", 0, "the model is empty");
        var model = Start(name, lines[0]);
        foreach (var shared in lines.OrderBy(line => line.Next == "look")) // looks start from the finished colours
        {
            var line = shared.Restart();
            ReadLine(model, line);
            line.End();
        }
        return model;
    }

    private ModelScript Start(string name, Line first)
    {
        var line = first.Restart();
        if (!line.Take("based")) return new() { Name = name, Line = first };
        line.Take("on");
        return library.Model(line.Word("the model"), line).Derive(name, first);
    }

    private void ReadLine(ModelScript model, Line line)
    {
        if (Address.TryRead(line, out var address)) { model.Addresses.Add(address); return; }
        var word = line.Word("the first word");
        if (ShapeMaker.Names.Contains(word))
        {
            if (model.Rig.Bones.Count == 0) throw line.Error("the rig comes before the first part");
            AddPart(model, PartReader.Read(word, line, model.Rig));
            return;
        }
        switch (word)
        {
            case "based": line.Take("on"); line.Word("the model"); break; // taken up at the start
            case "rig": model.Rig = library.Rig(line.Word("the rig"), line); break;
            case "bone": MoveBone(model.Rig, line); break;
            case "clips": while (line.More) model.Clips.Add((line.Word("the clips"), line)); break;
            case "again": model.Again = line.Word("the ending"); break;
            case "play": model.Automatic = line.Word("the clip"); break;
            case "scale": model.Scale = line.Positive("the scale"); break;
            case "touch": model.Box = (line.Vector("the centre"), line.Vector("the size")); break;
            case "color": ReadColor(model.Colors, line); break;
            case "look": ReadLook(model, line); break;
            case "change": Change(model, line); break;
            case "drop": while (line.More) model.Parts.RemoveAt(FindPart(model, line)); break;
            case "effect": ReadEffect(model, line); break;
            default: throw line.Error($"a line of a model does not begin with '{word}'");
        }
    }

    private static void AddPart(ModelScript model, Part part)
    {
        var known = model.Parts.FindIndex(other => other.Name == part.Name);
        if (known >= 0) model.Parts[known] = part;
        else model.Parts.Add(part);
    }

    private static int FindPart(ModelScript model, Line line)
    {
        var name = line.Word("the part");
        var found = model.Parts.FindIndex(part => part.Name == name);
        return found >= 0 ? found : throw line.Error($"there is no part '{name}'; there are {string.Join(", ", model.Parts.Select(part => part.Name))}");
    }

    private static void Change(ModelScript model, Line line)
    {
        var at = FindPart(model, line);
        var part = model.Parts[at] with { };
        PartReader.ReadOptions(part, line, model.Rig);
        model.Parts[at] = part;
    }

    /// <summary>Other proportions on the same skeleton; both sides move alike.</summary>
    private static void MoveBone(Rig rig, Line line)
    {
        var bone = rig.Find(line);
        line.Take("at");
        var place = line.Vector("the place");
        rig.Bones[bone] = rig.Bones[bone] with { Place = place };
        if (rig.MirrorOf(bone) is var other && other != bone) rig.Bones[other] = rig.Bones[other] with { Place = place with { X = -place.X } };
    }

    private static void ReadColor(Palette colors, Line line)
    {
        var name = line.Word("the colour's name");
        var from = line.Color("the colour");
        colors.Set(name, from, line.NextIsColor ? line.Color("the second colour") : from);
    }

    private static void ReadLook(ModelScript model, Line line)
    {
        var print = line.Word("the number of the look");
        var colors = model.Colors.Copy();
        while (line.More)
        {
            if (!colors.Has(line.Next)) throw line.Error($"there is no colour '{line.Next}'; there are {string.Join(", ", colors.Names)}");
            ReadColor(colors, line);
        }
        model.Looks.Add((print, colors));
    }

    private void ReadEffect(ModelScript model, Line line)
    {
        var file = library.EffectFile(line.Word("the effect"), line);
        if (!line.Take("on")) throw line.Error("an effect hangs on a bone: effect NAME on BONE");
        model.Files.Add(file);
        model.Effects.Add((file, model.Rig.Find(line), line.Take("at") ? line.Vector("the place") : default, line.Take("hidden")));
    }
}
