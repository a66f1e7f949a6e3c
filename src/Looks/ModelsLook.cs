/*
 * Lights a stage, lays a meadow and has Cast place each listed model on it, turned by 180 degrees
 * and kept at one clip.
 */
using Lanternvale.Engine;
using Lanternvale.Looks.Scenery;

namespace Lanternvale.Looks;

/// <summary>Every body of the game standing in rows, for whoever makes new ones.</summary>
public sealed class ModelsLook : Look
{
    private const int InRow = 8;

    private static readonly string[] Models =
    [
        "Role/100001", "Role/100002", "Role/100003", "Role/100011", "Role/100012", "Role/100013", "Monster/500001", "Monster/400001",
        "Npc/200001", "Npc/200002", "Npc/200003", "Npc/200004", "Npc/200005", "Monster/300001", "Monster/300002", "Monster/300003",
        "Monster/300004", "Monster/300005", "Monster/300006", "Monster/300007", "Monster/300009", "Monster/300010", "Monster/300008",
    ];

    public override void Show()
    {
        Stage.Light(size: 4.2f);
        Meadow.Lay(26, 5.6f);
        // Eight stand in a row, from x = -5.25 to 5.25. Index 9 is column 1 of row 1, so it stands
        // at x = -3.75, z = -0.6.
        for (var i = 0; i < Models.Length; i++)
            Cast.Enter(Cast.AddressOf(Models[i]), new(i % InRow * 1.5f - 5.25f, 0, 2.6f - i / InRow * 3.2f), 180, "idel");
    }
}
