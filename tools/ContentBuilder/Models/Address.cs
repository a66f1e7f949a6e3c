/*
 * Turns a kind and a number, as written on a line, into the path of a model's bundle and, for some
 * kinds, the folder of its looks. TryRead picks the maker from a table by the kind, and the maker
 * puts the number into its paths.
 */
namespace Lanternvale.ContentBuilder.Models;

/// <summary>The bundle of a model, and the folder of its looks when its kind has any.</summary>
public sealed record Address(string Bundle, string? Looks = null)
{
    public const string Ending = ".assetbundle";

    private static readonly Dictionary<string, Func<string, Address>> Kinds = new(StringComparer.Ordinal)
    {
        ["role"] = id => Of("Model/Role", id),
        ["monster"] = id => Of("Model/Monster", id),
        ["wing"] = id => Of("Model/wing", id),
        ["holy"] = id => new($"Model/holy/{id}/Model/{id}", $"Model/wing/{id}/FBX/Materials"),
        ["npc"] = id => new($"Model/Npc/{id}/Model/NPC_{id}"),
        ["goods"] = id => new($"Model/Goods/{id}/Model/BIP"),
        ["weapon"] = id => new($"Model/Weapon/{id}"),
        ["at"] = path => new(path),
    };

    public static bool TryRead(Line line, out Address address)
    {
        address = null!;
        // Nothing is taken from the line for an unknown kind, so the caller can still read that
        // word.
        if (!Kinds.TryGetValue(line.Next, out var make)) return false;
        line.Word("the kind");
        address = make(line.Word("the number"));
        // The ending is added here for all kinds: "weapon 12" gives Model/Weapon/12.assetbundle.
        address = address with { Bundle = address.Bundle + Ending };
        return true;
    }

    private static Address Of(string folder, string id) => new($"{folder}/{id}/Model/{id}", $"{folder}/{id}/FBX/Materials");
}
