using System.Numerics;

namespace Lanternvale.ContentBuilder.Models;

/// <summary>A model as it was written down, with all that it took from the ones it is based on.</summary>
public sealed class ModelScript
{
    public required string Name { get; init; }
    public required Line Line { get; init; }
    public Rig Rig { get; set; } = new();

    /// <summary>The files of clips, later ones replacing clips of the same name.</summary>
    public List<(string Name, Line Line)> Clips { get; init; } = [];

    /// <summary>Every clip is there a second time under its name with this ending.</summary>
    public string Again { get; set; } = "";
    public string Automatic { get; set; } = "";
    public Palette Colors { get; set; } = new();
    public List<Part> Parts { get; init; } = [];
    public float Scale { get; set; } = 1;
    public (Vector3 Center, Vector3 Size)? Box { get; set; }

    /// <summary>Effects that hang on bones, such as a flame in a lantern; a hidden one comes with its bone switched off.</summary>
    public List<(string File, int Bone, Vector3 At, bool Hidden)> Effects { get; init; } = [];

    /// <summary>Where the model is stored; a model that only others are based on has no place.</summary>
    public List<Address> Addresses { get; } = [];
    public List<(string Print, Palette Colors)> Looks { get; } = [];

    /// <summary>The texts that the model was read from.</summary>
    public List<string> Files { get; init; } = [];

    /// <summary>Each look has a bundle in the folder of the model's kind.</summary>
    public IEnumerable<(string Address, string Print, Palette Colors)> LookAddresses =>
        from address in Addresses
        where address.Looks != null
        from look in Looks
        select ($"{address.Looks}/{look.Print}{Address.Ending}", look.Print, look.Colors);

    /// <summary>A new model that starts with everything but the addresses and looks.</summary>
    public ModelScript Derive(string name, Line line) => new()
    {
        Name = name, Line = line, Rig = Rig.Copy(), Clips = [.. Clips], Again = Again, Automatic = Automatic, Colors = Colors.Copy(),
        Parts = [.. Parts], Scale = Scale, Box = Box, Effects = [.. Effects], Files = [.. Files],
    };
}
