using Lanternvale.Engine;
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
        for (var i = 0; i < Effects.Length; i++)
            Cast.Effect(Effects[i], new(i % InRow * 2.8f - 5.6f, 0, 4.2f - i / InRow * 3.2f), every: Effects[i] is "Main/20057" ? 0 : 2.2f);
    }
}
