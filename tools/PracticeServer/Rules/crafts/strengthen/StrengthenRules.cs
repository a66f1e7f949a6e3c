using com.game.module.Strengthen;

namespace Lanternvale.PracticeServer.Rules;

public sealed record Strengthened(byte Place) : Deed;

/// <summary>A failure costs the materials, and makes the next try likelier.</summary>
public static class StrengthenRules
{
    private const int Consolation = 5;

    [Paced]
    public static object On(Hero hero, Request_14_1 request)
    {
        hero.NeedGate(UIGuideConst.UI_GUIDE_EQUIP);
        var (place, piece) = hero.Wearing(request.pos);
        var before = place.stren;
        Need(CanRise(), WorkshopRules.AtTheTop);
        var tries = 0;
        do
        {
            hero.Pay(Cost());
            var chance = Next().success;
            var hasRisen = hero.Chance.Hits(chance + 100 * place.strenRate + hero.Buffs.BonusTo(chance, BuffConst.BUFF_TYPE_STREN));
            (place.stren, place.strenRate) = hasRisen ? ((ushort)(place.stren + 1), (byte)0) : (place.stren, (byte)(place.strenRate + Consolation));
            hero.Did(new Strengthened(place.pos));
        } while (++tries < request.n && CanRise() && hero.Has(Cost()));
        return hero.Changed(place, new SmeltStrenMsg_14_1 { pos = place.pos, result = place.stren > before, stren = place.stren, strenRate = place.strenRate });

        SysStrenthVo Next() => Row<SysStrenthVo>(place.stren + 1);
        bool CanRise() => place.stren < Math.Min(piece.max_stren, EndOfGrade(place)) && FindRow<SysStrenthVo>(place.stren + 1) != null;

        List<PGoodsSimple> Cost() =>
        [
            Gold(Numbers(Next().silver)[place.pos - 1]),
            .. hero.Buffs.Rows().Any(static buff => buff.type == BuffConst.BUFF_TYPE_STRENSTONE)
                ? []
                : Shelves.Cost(hero, (uint)Next().use_id, Numbers(Next().solid)[place.pos - 1], request.isAutoBuy),
        ];
    }

    public static object On(Hero hero, Request_14_6 request)
    {
        var place = hero.Wearing(request.pos).Place;
        Need(place.stren >= EndOfGrade(place), No.NotNow);
        Need(hero.Level > place.stren, No.Level);
        hero.Pay(Items(Row<SysStrenthVo>(EndOfGrade(place)).goods_tu));
        place.grade++;
        return hero.Changed(place, new SmeltStrenUpgradeMsg_14_6 { pos = place.pos });
    }

    public static void On(Hero hero, Attributes sum)
    {
        foreach (var (place, piece) in hero.Dressed)
        foreach (var raised in piece.stren_type)
            sum.Add((PropertyConst)raised, FindRow<SysStrenthVo>(place.stren)?.increment[place.pos - 1] ?? 0);
    }

    private static int EndOfGrade(PEquipPos place) => (place.grade + 1) * StrengthenMode.LevelsOfAGrade;
}
