using com.game.module.Refine;

namespace Lanternvale.PracticeServer.Rules;

public sealed record Refined(byte Place) : Deed;

/// <summary>Where a step has a protection, a failure without it puts out a star.</summary>
public static class RefineRules
{
    private const int Consolation = 250;

    /// <summary>By place, in hundredths of a percent.</summary>
    public sealed class Luck { public Dictionary<byte, uint> Added = []; }

    public static object On(Hero hero, Request_14_35 _) =>
        new SmeltRefineAddRateMsg_14_35 { list = [.. hero.Record<Luck>().Added.Select(static luck => new PKeyValue { key = luck.Key, val = luck.Value })] };

    public static object On(Hero hero, Request_14_3 request)
    {
        hero.NeedGate(UIGuideConst.UI_GUIDE_REFINE);
        var (place, luck) = (hero.Wearing(request.pos).Place, hero.Record<Luck>().Added);
        var step = FindRow<SysPurify>(place.refine + 1) ?? throw WorkshopRules.AtTheTop;
        Need(!AwaitsGrade(place), No.NotNow);
        var isProtected = request.useBlessStone && step.goods_hold.Length > 0;
        hero.Pay([Gold(step.gold), .. step.goods_re.SelectMany(item => Shelves.Cost(hero, item[0], item[1], request.isAutoBuy)),
            .. isProtected ? Items([step.goods_hold]) : []]);

        var bonus = hero.Buffs.BonusTo(step.chance, BuffConst.BUFF_TYPE_REFINE, place.refine);
        var hasLit = hero.Chance.Hits(step.chance + (int)luck.GetValueOrDefault(place.pos) + bonus);
        luck[place.pos] = hasLit ? 0 : luck.GetValueOrDefault(place.pos) + Consolation;
        if (hasLit) place.refine++;
        else if (!isProtected && step.goods_hold.Length > 0) place.refine--;
        hero.Did(new Refined(place.pos));
        return hero.Changed(place, new SmeltRefineMsg_14_3 { pos = place.pos, refineStar = place.refine, state = (byte)(hasLit ? 1 : 0), addRate = luck[place.pos] });
    }

    public static object On(Hero hero, Request_14_46 request)
    {
        var place = hero.Wearing(request.pos).Place;
        Need(AwaitsGrade(place), No.NotNow);
        Need(hero.Level >= (FindRow<SysPurify>(place.refine + 1) ?? throw WorkshopRules.AtTheTop).level, No.Level);
        hero.Pay(Items(Row<SysPurify>(place.refine).goods_tu));
        place.refineGrade++;
        return hero.Changed(place, new SmeltUpgradeRefineMsg_14_46 { pos = place.pos, refineGrade = place.refineGrade });
    }

    public static void On(Hero hero, Attributes sum)
    {
        foreach (var (place, piece) in hero.Dressed)
        foreach (var raised in piece.stren_type)
            sum.Add((PropertyConst)raised, FindRow<SysPurify>(place.refine)?.effect[place.pos - 1] ?? 0);
    }

    private static bool AwaitsGrade(PEquipPos place) => place.refine >= (place.refineGrade + 1) * RefineMode.StarsOfAGrade;
}
