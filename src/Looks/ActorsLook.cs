/*
 * Sets a crowded evening scene from a table and checks that its figures move. Show lays light,
 * ground and props first, then makes one panel for the name plates, and only then walks through
 * Roles, since each plate needs both its actor and that panel. The actors land in _actors in the
 * order of the table, and Try, which needs Show to have run, picks its victim by that order.
 */
using System.Collections;
using System.Numerics;
using Lanternvale.Engine;
using Lanternvale.Engine.UI;
using Lanternvale.Looks.Scenery;

namespace Lanternvale.Looks;

/// <summary>An evening at the edge of the meadow: the town looks on while three heroes see to everybody else.</summary>
public sealed class ActorsLook : Look
{
    private static readonly Color Hero = Color.Bytes(150, 226, 255), Friend = Color.Bytes(255, 250, 236), Foe = Color.Bytes(255, 196, 176);

    private sealed record Role(string Model, string Name, string Title, Color Color, float X, float Z, float Yaw, string Clip, string Weapon = "");

    /// <summary>
    /// The last row is the one that Try fells, so whichever model stands there needs a "die" clip.
    /// Only rows that name a weapon, here the three heroes, are armed.
    /// </summary>
    private static readonly Role[] Roles =
    [
        new("Npc/200001", "Tansy Wick", "Mayor", Friend, -4.9f, 4.6f, 160, "idel"),
        new("Npc/200002", "Posy Plum", "Weddings", Friend, -3.5f, 5.1f, 170, "victory"),
        new("Npc/200004", "Old Moss", "", Friend, -0.7f, 5.2f, 185, "sit"),
        new("Npc/200003", "Orla Flint", "Drill Yard", Friend, 0.8f, 4.8f, 190, "idel"),
        new("Npc/200005", "Wandering Wilma", "", Friend, 2.4f, 5.2f, 200, "rest1"),
        new("Monster/500001", "Pipkin", "", Friend, -5.9f, 3.1f, 140, "idel"),
        new("Monster/400001", "Mossback", "", Friend, 4.4f, 4.5f, 225, "idel"),

        new("Role/100002", "Ember", "Wickwitch", Hero, -2.5f, 1.5f, 235, "skill1", "20001"),
        new("Role/100001", "Bran", "Lanternguard", Hero, 0.3f, 0.9f, 110, "attack1", "10001"),
        new("Role/100003", "Sly", "Duskrunner", Hero, 3.2f, 1.9f, 100, "attack3", "30001"),

        new("Monster/300008", "The Unlit King", "", Foe, 2.3f, -0.1f, 300, "attack2"),
        new("Monster/300006", "Gloam Wolf", "", Foe, 5.2f, 1.5f, 280, "attack1"),
        new("Monster/300001", "Lamp Moth", "", Foe, -4.6f, 0.5f, 50, "idel"),
        new("Monster/300007", "Candle Imp", "", Foe, -3.6f, -1.0f, 30, "run"),
        new("Monster/300003", "Dribble", "", Foe, -1.5f, -1.3f, 20, "run"),
        new("Monster/300002", "Grumblecap", "", Foe, 0.2f, -2.3f, 10, "run"),
        new("Monster/300005", "Hollow Scarecrow", "", Foe, 4.6f, -1.6f, 320, "idel"),
        new("Monster/300004", "Bramble Boar", "", Foe, -5.7f, -2.2f, 60, "run"),
        new("Monster/300009", "Barrel Mimic", "", Foe, 2.4f, -3.3f, 340, "attack1"),
        new("Monster/300010", "Cellar Rat", "", Foe, -2.4f, -3.5f, 30, "idel"),
    ];

    private readonly List<SceneObject> _actors = [];

    public override void Show()
    {
        Stage.Light(size: 4.6f, middle: new(0, 0.5f, 0.9f));
        Meadow.Lay(28, 6.4f);
        Cast.Enter("Model/Prop/crate.assetbundle", new(6.2f, 0, 3.4f), 200);
        // Each post and its glow share one spot on the ground, so changing a pair moves both.
        foreach (var (x, z) in new[] { (-2.1f, 4.9f), (6.9f, 0.4f), (-6.9f, -0.6f) })
        {
            Cast.Enter("Model/Prop/lamp_post.assetbundle", new(x, 0, z), 180);
            Evening.Glow(new(x, 0, z));
        }
        Evening.Fireflies(width: 18);

        var plates = new SceneObject("plates", UIRoot.Create().Object).Add<Panel>();
        foreach (var role in Roles)
        {
            var actor = Cast.Enter(Cast.AddressOf(role.Model), new(role.X, 0, role.Z), role.Yaw, role.Clip);
            Cast.AddPlate(actor, plates, role.Name, role.Color, role.Title);
            if (role.Weapon != "") Cast.Arm(actor, role.Weapon);
            _actors.Add(actor);
        }

        // These places are written out and do not follow the table: 20022 lies where Bran stands
        // (0.3, 0.9) and 20004 where Sly does (3.2, 1.9), so moving either row means moving its
        // effect too.
        Cast.Effect("Skill/30002", new(-4.1f, 0, -0.2f), every: 1.6f);
        Cast.Effect("Main/20022", new(0.3f, 0, 0.9f));
        Cast.Effect("Skill/30004", new(-3.2f, 0, 0.9f));
        Cast.Effect("Main/20004", new(3.2f, 0, 1.9f), every: 2.6f);
    }

    /// <summary>All move at first, and a fallen one stays down.</summary>
    public override IEnumerable Try(Visitor visitor)
    {
        // An actor without a ClipAnimation throws here instead of failing the check.
        visitor.Expect(_actors.TrueForAll(actor => actor.Get<ClipAnimation>()!.IsPlaying));
        var fallen = _actors[^1].Get<ClipAnimation>()!;
        fallen.Play("die");
        // Sixty frames pass before the second look, so a clip that gives way to another within
        // that time is caught.
        for (var frame = 0; frame < 60; frame++) yield return null;
        visitor.Expect(fallen.IsPlayingClip("die"));
    }
}
