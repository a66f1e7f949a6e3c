/*
 * Holds the tables that turn the characters of a map into ground and things. A ground sign leads
 * straight to its GroundKind, while a thing sign leads through ThingSigns to a word, and the word
 * through Things to the method that builds it on a Spot. The words stand between so that a map can
 * bind more signs to the same builders.
 */
using Lanternvale.ContentBuilder.Maps.Painting;
using Lanternvale.ContentBuilder.Maps.Things;

namespace Lanternvale.ContentBuilder.Maps;

/// <summary>What puts up one kind of thing. Large ones take all the cells of a block of the same sign.</summary>
internal sealed record ThingKind(Action<Spot> Build, bool Large = false);

/// <summary>What the signs on a map mean. A map may give further signs a meaning by the words here.</summary>
internal static class Signs
{
    /// <summary>Below a bridge there is water.</summary>
    public const char Bridge = '=';

    /// <summary>
    /// No sign here is also in ThingSigns, so a character means either ground or a thing; keep it
    /// so when adding one. A sign that is entered twice does not throw: the later entry silently
    /// wins.
    /// </summary>
    public static readonly IReadOnlyDictionary<char, GroundKind> Ground = new Dictionary<char, GroundKind>
    {
        ['.'] = GroundKind.Grass, [','] = GroundKind.Meadow, [':'] = GroundKind.Earth, ['_'] = GroundKind.Cobbles,
        ['~'] = GroundKind.Water, ['s'] = GroundKind.Sand, ['-'] = GroundKind.Slabs, ['"'] = GroundKind.Moss, ['c'] = GroundKind.Carpet,
        [' '] = GroundKind.Dark,
    };

    /// <summary>
    /// Words are compared exactly, so "Tree" is not found. Large must fit the builder, as it
    /// decides whether a block of equal signs becomes one thing or one for each cell.
    /// </summary>
    public static readonly IReadOnlyDictionary<string, ThingKind> Things = new Dictionary<string, ThingKind>(StringComparer.Ordinal)
    {
        ["tree"] = new(Plants.Tree), ["pine"] = new(Plants.Pine), ["wood"] = new(Plants.Wood),
        ["firs"] = new(Plants.FarPines), ["bush"] = new(Plants.Bush), ["flowers"] = new(Plants.Flowers),
        ["reeds"] = new(Plants.Reeds), ["mushrooms"] = new(Plants.Mushrooms),
        ["house"] = new(House.Build, Large: true), ["hut"] = new(House.Hut), ["lantern"] = new(Town.Lantern), ["well"] = new(Town.Well, Large: true),
        ["stall"] = new(Town.Stall, Large: true), ["barrel"] = new(Town.Barrel), ["crates"] = new(Town.Crates), ["fence"] = new(Town.Fence, Large: true),
        ["bridge"] = new(Town.Bridge, Large: true), ["bench"] = new(Town.Bench), ["signpost"] = new(Town.Signpost), ["hay"] = new(Town.Hay),
        ["brazier"] = new(Town.Brazier),
        ["rock"] = new(Stones.Rock), ["mountain"] = new(Stones.Mountain), ["wall"] = new(Stones.Wall, Large: true),
        ["pillar"] = new(Stones.Pillar), ["turnips"] = new(Stones.Turnips),
        ["candles"] = new(Stones.Candles), ["grave"] = new(Stones.Grave), ["shelf"] = new(Stones.Shelf, Large: true), ["arch"] = new(Stones.Arch, Large: true),
    };

    /// <summary>
    /// Each word must be a key of Things. For example '=' gives "bridge", which gives Town.Bridge
    /// as a large thing. Case matters in signs too. Words such as "house" have no sign here, so a
    /// map has to name one for them.
    /// </summary>
    public static readonly IReadOnlyDictionary<char, string> ThingSigns = new Dictionary<char, string>
    {
        ['T'] = "tree", ['P'] = "pine", ['b'] = "bush", ['f'] = "flowers", ['r'] = "reeds", ['m'] = "mushrooms",
        ['i'] = "lantern", [Bridge] = "bridge", ['+'] = "fence", ['o'] = "rock", ['#'] = "wall", ['u'] = "barrel", ['x'] = "crates",
    };
}
