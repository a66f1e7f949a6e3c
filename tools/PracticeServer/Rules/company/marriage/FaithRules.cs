using com.game.module.marry;
using com.game.vo;

namespace Lanternvale.PracticeServer.Rules;

/// <summary>Candles raise a hero's faith; a couple's two levels together raise what it grants.</summary>
public static class FaithRules
{
    public const uint PointsAGift = 10;

    /// <summary>No window opens over the newly-weds.</summary>
    private const double SceneOfTheCouple = 12;

    public static readonly Refusal Complete = new(6119);

    public sealed class Faith { public uint Points; }

    [State]
    public static LoveFaithInfoMsg_77_30 Together(Hero hero) =>
        new() { myLvl = LevelOf(hero), loveLvl = LevelOf(hero.Partner()), myFaith = hero.Record<Faith>().Points };

    [Paced]
    public static object On(Hero hero, Request_77_31 _)
    {
        var partner = hero.NeedPartner();
        var bond = hero.Record<Bond>();
        var faith = hero.Record<Faith>();
        var next = FindRow<SysLoveBelief>(bond.FaithLevel + 1) ?? throw Complete;
        hero.Pay(Items(Row<SysLoveBelief>(Math.Max(1, (int)bond.FaithLevel)).goods));
        faith.Points += PointsAGift;
        if (faith.Points >= next.believe)
        {
            bond.FaithLevel = (ushort)next.lvl;
            faith.Points = 0;
            Couples.Announce(hero);
        }
        return new LoveDonateMsg_77_31 { myLvl = bond.FaithLevel, loveLvl = LevelOf(partner), myFaith = faith.Points };
    }

    public static void On(Hero hero, Attributes sum)
    {
        if (FindRow<SysLoveBelief>(LevelOf(hero)) is not { } level) return;
        var together = LevelOf(hero) + LevelOf(hero.Partner());
        var bonus = Rows<SysLoveBeliefLvl>().LastOrDefault(tier => tier.lvl <= together)?.lvl_add ?? 0;
        foreach (var gain in level.add) sum.Add((PropertyConst)gain[0], gain[1] + gain[1] * bonus / 10000);
    }

    /// <summary>Those of the cast bring some faith along.</summary>
    public static void On(Hero hero, Coupled coupled)
    {
        if (hero.IsInvented && LevelOf(hero) == 0) hero.Record<Bond>().FaithLevel = 3;
        if (!hero.IsInvented && coupled.State == LoveState.Married && hero.Once("faith.candles") is { Left: > 0 } present)
        {
            present.Use();
            var candles = hero.Give(Item(MarryMode.Candle, 12));
            hero.After(SceneOfTheCouple, () => hero.ShowReward(candles));
        }
    }

    public static void On(World _, Shelves shelves) => shelves.Sell(MarryMode.Candle, 10);

    private static ushort LevelOf(Hero? hero) => hero?.Record<Bond>().FaithLevel ?? 0;
}
