/*
 * Lays twenty effects out in a grid on a meadow and puts a plate with its address under each one,
 * so that a broken effect can be named at sight.
 */
using System.Numerics;
using Lanternvale.Engine;
using Lanternvale.Engine.UI;
using Lanternvale.Looks.Scenery;

namespace Lanternvale.Looks;

/// <summary>The effects of the world side by side, each beginning again when it ends.</summary>
public sealed class EffectsLook : Look
{
    private const int InRow = 5;

    private static readonly string[] Effects =
    [
        "Main/20004", "Main/20057", "Main/20001", "Main/1000", "Main/20077",
        "Skill/20008", "Skill/30001", "Skill/30002", "Skill/30003", "Skill/30004",
        "Skill/30005", "Skill/30006", "Skill/30007", "Skill/30008", "Weapon/40001",
        "Main/20002", "Main/20008", "Main/20022", "Main/20031", "Main/20067",
    ];

    public override void Show()
    {
        Stage.Light(size: 4.6f);
        Meadow.Lay(26, 5.6f);
        var names = new SceneObject("names", UIRoot.Create().Object).Add<Panel>();
        for (var i = 0; i < Effects.Length; i++)
        {
            // Five columns run from -5.4 to 5.4, and the rows go from z 4.4 down in steps of 3:
            // effect 7 stands at x 0, z 1.4. Another InRow needs another offset to stay centred.
            var place = new Vector3(i % InRow * 2.7f - 5.4f, 0, 4.4f - i / InRow * 3f);
            Cast.Effect(Effects[i], place, every: Effects[i] is "Main/20057" ? 0 : 1.4f);
            Cast.AddPlate(new SceneObject(Effects[i]) { Transform = { Position = place - new Vector3(0, 2.2f, 0.6f) } }, names, Effects[i], Color.White);
        }
    }
}
