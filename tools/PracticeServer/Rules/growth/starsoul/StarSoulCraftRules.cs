using com.game.module.StarSoul;
using static com.game.consts.PropertyConst;

namespace Lanternvale.PracticeServer.Rules;

/// <summary>Refining, enchanting and carving. The last two also work on a soul that is set.</summary>
public static class StarSoulCraftRules
{
    public static readonly Refusal FineEnough = new(1453);

    private const int Colours = 6;

    /// <summary>What a soul may wake, with the amount for each colour.</summary>
    private static readonly (PropertyConst Attribute, uint Amount, bool IsShare)[] Gifts =
        [(hp, 15, false), (mp, 6, false), (def_p, 2, false), (def_m, 2, false), (att_max, 1, false), (hp, 5, true), (def_p, 5, true)];

    public static PEquipAppraise Roll(Hero hero)
    {
        var gift = hero.Chance.Pick(Gifts);
        var colour = 1 + Math.Min(hero.Chance.Next(Colours), hero.Chance.Next(Colours));
        return new() { type = (byte)gift.Attribute, isPerc = gift.IsShare, val = gift.Amount * (uint)colour, color = (byte)colour };
    }

    public static void Raise(Hero hero, PStarSoul soul)
    {
        soul.smeltLvl = (byte)(soul.smeltLvl + 1);
        soul.proAdd = 0;
        soul.smeltAttr.Add(Roll(hero));
    }

    [Paced]
    public static object On(Hero hero, Request_14_51 request)
    {
        hero.NeedGate(UIGuideConst.UI_SOUL_REFINE);
        var goods = StarSoulRules.Loose(hero, request.id);
        var (soul, stars) = (goods.starSoul[0], StarSoulRules.StarsOf(goods.goodsId));
        var step = Rows<SysStarSoulRefineVo>().FirstOrDefault(row => row.id == stars && row.lvl == soul.smeltLvl && row.gold != 0) ?? throw WorkshopRules.AtTheTop;
        Pay(hero, step.goods_re, step.gold, request.isAutoBuy);
        var hasRisen = hero.Chance.Hits(step.pro + soul.proAdd);
        if (hasRisen) Raise(hero, soul);
        else soul.proAdd += (uint)step.pro_add;
        return new SmeltStarSoulSmeltMsg_14_51 { id = goods.id, state = hasRisen ? (byte)1 : (byte)0, addRate = soul.proAdd };
    }

    /// <summary>The plainest attribute gives way. A colour that is named keeps those that have reached it.</summary>
    [Paced]
    public static object On(Hero hero, Request_14_57 request) => WorkOn(hero, UIGuideConst.UI_SOUL_FUMO, request.id, request.pos, (soul, stars) =>
    {
        var row = Row<SysStarSoulChangeVo>(stars);
        var plainest = soul.smeltAttr.Index().MinBy(static found => found.Item.color);
        Need(request.color == 0 || plainest.Item.color < request.color, FineEnough);
        Pay(hero, row.goods_re, row.gold, request.isAutoBuy);
        if (!hero.Chance.Hits(row.pro + soul.proAdd)) return new SmeltStarSoulEnchantMsg_14_57 { id = request.id, addRate = soul.proAdd += row.pro_add };
        soul.smeltAttr[plainest.Index] = Roll(hero);
        soul.proAdd = 0;
        return new SmeltStarSoulEnchantMsg_14_57 { id = request.id, replacePos = (byte)(plainest.Index + 1), newAttr = [soul.smeltAttr[plainest.Index]] };
    });

    [Paced]
    public static object On(Hero hero, Request_14_58 request) => WorkOn(hero, UIGuideConst.UI_SOUL_CARVE, request.id, request.pos, (soul, stars) =>
    {
        Need(FindRow<SysStarCarveVo>(soul.carveColor + 1) != null, WorkshopRules.AtTheTop);
        Pay(hero, Row<SysStarCarveVo>(1).cost.ElementAtOrDefault(stars - SoulStarMode.LeastStars) ?? throw No.NotNow, 0, request.isAutoBuy);
        var drawn = (byte)hero.Chance.Pick([.. Rows<SysStarCarveVo>()], static row => row.probability).id;
        return new SmeltStarSoulCarveMsg_14_58 { id = request.id, carveColor = drawn > soul.carveColor ? soul.carveColor = drawn : (byte)0 };
    });

    private static void Pay(Hero hero, uint[] material, uint gold, bool buysMissing) =>
        hero.Pay([Gold(gold), .. Shelves.Cost(hero, material[0], material[1], buysMissing)]);

    /// <param name="at">The place in which the soul is set; 0 for a loose one.</param>
    private static object WorkOn(Hero hero, int gate, uint id, byte at, Func<PStarSoul, int, object> work)
    {
        hero.NeedGate(gate);
        if (at == 0)
        {
            var loose = StarSoulRules.Loose(hero, id);
            return Checked(loose.starSoul[0], loose.goodsId);
        }
        var place = hero.Wearing(at).Place;
        var set = place.equipStarSoul.Find(soul => soul.id == id) ?? throw No.Goods;
        PStarSoul worked = new() { smeltLvl = set.smeltLvl, smeltAttr = set.smeltAttr, proAdd = set.proAdd, carveColor = set.carveColor };
        var reply = Checked(worked, set.goodsId);
        set.proAdd = worked.proAdd;
        set.carveColor = worked.carveColor;
        return hero.Changed(place, reply);

        object Checked(PStarSoul soul, uint kind) => soul.smeltLvl >= SoulStarMode.FUMO_OPEN_LEVEL ? work(soul, StarSoulRules.StarsOf(kind)) : throw No.NotNow;
    }
}
