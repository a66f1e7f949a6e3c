using System.Numerics;
using Lanternvale.Engine;
using Lanternvale.Engine.UI;
using Lanternvale.Looks.Scenery;

namespace Lanternvale.Looks;

/// <summary>A party in a clearing at dusk: twenty actors, each at something else.</summary>
public sealed class ActorsLook : Look
{
    private static readonly Color Friend = Color.Bytes(255, 250, 236), Foe = Color.Bytes(255, 150, 120);

    public override void Show()
    {
        Stage.Light(size: 4.2f);
        Meadow.Lay(26, 5.6f);
        var plates = new SceneObject("plates", UIRoot.Create().Object).Add<Panel>();
        string[] clips = ["idel", "run", "attack1", "attack2", "skill1", "victory", "sit", "hit"];
        for (var i = 0; i < 20; i++)
        {
            var at = new Vector3(i % 5 * 2.2f - 4.4f, 0, i / 5 * -2.3f + 3.4f);
            var actor = Cast.Enter("Model/Role/100001/Model/100001.assetbundle", at, 180 + i * 13 % 60 - 30, clips[i % clips.Length]);
            Cast.AddPlate(actor, plates, clips[i % clips.Length], i % 3 == 0 ? Foe : Friend, i % 4 == 0 ? "Lamplighter" : "");
        }
    }
}
