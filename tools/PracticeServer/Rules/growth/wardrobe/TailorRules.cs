using com.game.module.Wardrobe;
using static com.game.module.Wardrobe.LookRules;

namespace Lanternvale.PracticeServer.Rules;

/// <summary>Improving a look: stars, enchantments and infusions.</summary>
public static class TailorRules
{
    public const uint Thread = 100826, Dew = 100827;

    /// <summary>The first calling's; the others follow.</summary>
    public const uint HarvestOutfit = 1010, DuskWings = 3011;

    private const uint ExperiencePerTry = 10, DoubleChance = 1500, FullRate = 10000, TokenOffset = 430000;

    public static readonly Refusal Perfect = new(7204), NoTries = new(7205), Unenchanted = new(7206), WrongMaterials = new(7207);

    private static readonly List<PWardrobePourCost> Infusions =
    [
        new() { type = 1, num = 20000, min = 10, max = 50 }, new() { type = 2, num = 10, min = 30, max = 150 },
        new() { type = 3, num = 20, min = 50, max = 300 }, new() { type = InfusedByItem, goodsId = Dew, num = 2, min = 50, max = 300 },
    ];

    public static uint TokenOf(uint look) => TokenOffset + look;

    public static void On(World _, Shelves shelves)
    {
        shelves.Sell(Thread, 3);
        shelves.Sell(EnchantingDust, 2);
        shelves.Sell(Dew, 10);
        foreach (var look in Rows<SysWardrobeVo>().Where(static look => look.piece == TokenOf(look.id)))
            shelves.Sell(look.piece, look.renew * 2, Shelves.Finery, look.job);
    }

    public static void On(Hero hero, NewVeteran _)
    {
        var cut = (uint)hero.Job - 1;
        var outfit = hero.GiveLook(HarvestOutfit + cut);
        outfit.strenLvl = 3;
        outfit.strenExp = 20;
        foreach (var (index, range) in Row<SysWardrobeVo>(outfit.id).enchant.Take(Enchantments).Index())
            outfit.enchantAttr.Add(new() { type = (byte)range[0], val = (range[1] + range[2]) / 2, color = (byte)(2 + index % 3) });
        hero.GiveLook(DuskWings + cut).expire = 0;
        hero.Give(Item(Thread, 40), Item(EnchantingDust, 12), Item(Dew, 6));
    }

    public static object On(Hero hero, Request_72_5 request)
    {
        hero.NeedGate(UIGuideConst.UI_CLOSET_QIANGHUA);
        var look = Fresh(hero, request.id);
        Need(request.times > 0, NoTries);
        var reply = new WardrobeStrenMsg_72_5 { id = look.id };
        var next = CostOf(look) ?? throw Perfect;
        do
        {
            hero.Pay(Price(next));
            var isDouble = hero.Chance.Hits(DoubleChance);
            if (isDouble) reply.isDouble = 1;
            Grow(look, next, ExperiencePerTry * (isDouble ? 2u : 1));
            if (CostOf(look) is not { } following) break;
            next = following;
        }
        while (++reply.times < request.times && (request.isAutoBuy || hero.Count(next.Item) >= next.Count) && hero.Has(Price(next)));
        reply.strenLvl = look.strenLvl;
        reply.strenExp = look.strenExp;
        reply.expire = look.expire;
        return reply;

        List<PGoodsSimple> Price(StarCost cost) => [Gold(cost.Gold), .. Shelves.Cost(hero, cost.Item, cost.Count, request.isAutoBuy)];
    }

    public static object On(Hero hero, Request_72_6 request)
    {
        hero.NeedGate(UIGuideConst.UI_CLOSET_FUMO);
        var look = Fresh(hero, request.id);
        var need = MaterialsFor(request.lockPos.Count);
        Need(request.lockPos.Count < Enchantments && request.lockPos.All(place => place >= 1 && place <= look.enchantAttr.Count), No.SuchThing);
        if (request.goodsCost is []) hero.Pay(Diamonds(need * Row<SysPriceVo>(DustPrice).diam[0]));
        else
        {
            Need(request.goodsCost.Sum(static one => one.val) == need && request.goodsCost.All(static one => IsMaterial(one.key)), WrongMaterials);
            hero.Pay([Gold(EnchantingGold), .. request.goodsCost.Select(static one => Item(one.key, one.val))]);
        }
        look.enchantAttr = [.. Enumerable.Range(0, Enchantments).Select(i => request.lockPos.Contains((byte)(i + 1)) ? look.enchantAttr[i] : Roll(hero, look))];
        return new WardrobeEnchantMsg_72_6 { id = look.id, enchantAttr = look.enchantAttr };
    }

    public static object On(Hero hero, Request_72_7 request)
    {
        hero.NeedGate(ClosetMode.InfuseGate);
        var look = Fresh(hero, request.id);
        var way = Infusions.Find(way => way.type == request.type) ?? throw No.SuchThing;
        Need(look.enchantAttr.Count > 0, Unenchanted);
        List<ushort> gains =
            [.. look.enchantAttr.Select((_, i) => (ushort)Math.Min(Between(hero, way.min, way.max), FullRate - look.pourList.ElementAtOrDefault(i)))];
        Need(gains.Exists(static gain => gain > 0), Perfect);
        hero.Pay(way.type switch { 1 => Gold(way.num), 2 => BoundDiamonds(way.num), 3 => Diamonds(way.num), _ => Item(way.goodsId, way.num) });
        look.Pour(gains);
        return new WardrobePourMsg_72_7 { id = look.id, pourList = gains };
    }

    public static object On(Hero hero, Request_72_8 _) => new WardrobePourCostMsg_72_8 { list = Infusions };

    private static PWardrobe Fresh(Hero hero, uint id)
    {
        var look = hero.NeedLook(id);
        Need(Row<SysWardrobeVo>(id).IsClothing, No.SuchThing);
        Need(!hero.HasFaded(look), WardrobeRules.Faded);
        return look;
    }

    private static StarCost? CostOf(PWardrobe look) =>
        look.strenLvl < Row<SysWardrobeVo>(look.id).str.Length ? Row<SysWardrobeStr>(look.strenLvl).CostFor((ClosetDataType)look.type) : null;

    private static void Grow(PWardrobe look, StarCost step, uint experience)
    {
        look.strenExp += experience;
        if (look.strenExp < step.Experience) return;
        look.strenExp -= step.Experience;
        if (++look.strenLvl >= LastingStar) look.expire = 0;
    }

    private static bool IsMaterial(uint item) => item == EnchantingDust || FindRow<SysItemVo>(item) is { type: 20, subtype: 3 };

    private static uint Between(Hero hero, uint least, uint most) => least + (uint)hero.Chance.Next((int)(most - least + 1));

    /// <summary>The nearer to the top of its range, the finer its colour.</summary>
    private static PWardrobeEnchant Roll(Hero hero, PWardrobe look)
    {
        var range = hero.Chance.Pick(Row<SysWardrobeVo>(look.id).enchant);
        var value = Between(hero, range[1], range[2]);
        return new() { type = (byte)range[0], val = value, color = (byte)(2 + 3 * (value - range[1]) / (range[2] - range[1])) };
    }
}
