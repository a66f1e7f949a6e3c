using System.Numerics;
using Lanternvale.Engine;
using Lanternvale.Engine.UI;
using Lanternvale.Looks.Scenery;

namespace Lanternvale.Looks;

/// <summary>A party in a clearing at dusk: twenty actors, each at something else.</summary>
public sealed class ActorsLook : Look
{
    private static readonly Color Friend = Color.Bytes(255, 250, 236), Foe = Color.Bytes(255, 150, 120);

    private sealed record Part(string Model, string Name, string Clip, string Title = "", string Weapon = "", string Effect = "", float Yaw = 180);

    private static readonly Part[][] Rows =
    [
        [
            new("Npc/200001", "Tansy Wick", "idel", "Mayor"), new("Npc/200002", "Posy Plum", "rest1"), new("Npc/200003", "Orla Flint", "victory", "Captain"),
            new("Npc/200004", "Old Moss", "idel"), new("Npc/200005", "Wandering Wilma", "rest2"),
        ],
        [
            new("Role/100001", "Bertram", "attack1", "Lanternguard", "10001", "Skill/30001", 160), new("Role/100012", "Ottilie", "skill2", "Wickwitch", "20001", "Skill/30003", 190),
            new("Role/100003", "Sparrow", "attack2", "Duskrunner", "30001", "", 200), new("Role/100011", "Corporal Fig", "run", "", "10001", "Main/20008", 150),
            new("Monster/500001", "Pipkin", "idel", "", "", "Main/20022"),
        ],
        [
            new("Monster/300001", "Lamp Moth", "idel"), new("Monster/300002", "Grumblecap", "attack1", Yaw: 200), new("Monster/300003", "Dribble", "run"),
            new("Monster/300007", "Candle Imp", "attack2", Yaw: 150), new("Monster/300005", "Hollow Scarecrow", "idel", Effect: "Skill/30008"),
        ],
        [
            new("Monster/300006", "Gloam Wolf", "run", Yaw: 140), new("Monster/300010", "Cellar Rat", "idel", Yaw: 215), new("Monster/300009", "Barrel Mimic", "attack1"),
            new("Monster/300004", "Bramble Boar", "run", Yaw: 220), new("Monster/400001", "Mossback", "idel", Yaw: 205),
        ],
    ];

    public override void Show()
    {
        Stage.Light(size: 4.7f);
        Meadow.Lay(26, 5.6f);
        var plates = new SceneObject("plates", UIRoot.Create().Object).Add<Panel>();
        for (var row = 0; row < Rows.Length; row++)
            for (var i = 0; i < Rows[row].Length; i++)
                Place(Rows[row][i], new(i * 2.6f - 5.2f, 0, 4.2f - row * 3), plates);
    }

    private static void Place(Part part, Vector3 at, Panel plates)
    {
        var actor = Cast.Enter(Cast.AddressOf(part.Model), at, part.Yaw, part.Clip);
        Cast.AddPlate(actor, plates, part.Name, part.Model.StartsWith("Monster/3") ? Foe : Friend, part.Title);
        if (part.Weapon != "") Cast.Arm(actor, part.Weapon);
        if (part.Effect != "") Cast.Effect(part.Effect, at, every: 1.3f);
    }
}
