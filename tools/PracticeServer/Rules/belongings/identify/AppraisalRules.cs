using com.game.module.Identify;

namespace Lanternvale.PracticeServer.Rules;

public sealed record Appraised : Deed;

/// <summary>A first roll is applied at once; later ones wait until one is kept.</summary>
public static class AppraisalRules
{
    private const int Lines = 3, FirstGate = 127, AgainGate = 176, ByAppraisal = 2;

    public sealed class Proposals { public Dictionary<uint, List<PEquipAppraiseArray>> ByPiece = []; }

    public static void On(Hero hero, NewVeteran _) => hero.Give(Item(IdentifyMode.Lens, 3), Item(IdentifyMode.SecondOpinion, 12));

    public static object On(Hero hero, Request_14_20 request)
    {
        var piece = hero.Goods.Find(request.equipId) ?? throw No.Goods;
        var row = Row<SysEquipVo>(piece.goodsId);
        var pool = Numbers(row.appraise).Select(static type => (byte)type).ToList();
        var isFirst = piece.equip[0].appraiseAttr.Count == 0;
        hero.NeedGate(isFirst ? FirstGate : AgainGate);
        Need(pool.Count > 0 && (isFirst ? row.color > 3 && request.time == 1 : row.goods_price > 3 && request.time is 1 or 5), No.NotNow);
        hero.Pay([Gold(Row<SysPriceVo>(isFirst ? PriceConst.EQUIP_IDENTIFY : PriceConst.EQUIP_IDENTIFY_MORE).gold[0] * request.time),
            .. Shelves.Cost(hero, isFirst ? IdentifyMode.Lens : IdentifyMode.SecondOpinion, request.time, request.isAutoBuy)]);
        List<PEquipAppraiseArray> rolls = [.. Enumerable.Range(0, request.time).Select(_ => Roll(hero, pool, row.grade))];
        if (isFirst) piece.equip[0].appraiseAttr = rolls[0].list;
        else hero.Record<Proposals>().ByPiece[piece.id] = rolls;
        hero.Did(new Appraised { Times = request.time });
        return new SmeltAppraiseMsg_14_20 { equipId = piece.id, repos = request.repos, appraiseAttr = rolls };
    }

    public static object On(Hero hero, Request_14_33 _) =>
        new SmeltAppraiseInfoMsg_14_33 { list = [.. hero.Record<Proposals>().ByPiece
            .Select(static piece => new PEquipAppraiseList { id = piece.Key, attr = piece.Value })] };

    public static object On(Hero hero, Request_14_34 request)
    {
        var piece = hero.Goods.Find(request.id) ?? throw No.Goods;
        var waiting = hero.Record<Proposals>().ByPiece;
        piece.equip[0].appraiseAttr = waiting.GetValueOrDefault(piece.id)?.ElementAtOrDefault(request.index - 1)?.list ?? throw No.SuchThing;
        waiting.Remove(piece.id);
        return new SmeltAppraiseSaveMsg_14_34 { id = piece.id };
    }

    /// <summary>The hero's power with each candidate tried on.</summary>
    public static object? On(Hero hero, Request_5_36 request)
    {
        if (request.smeltYpe != ByAppraisal || hero.Goods.Find(request.id) is not { equip: [var equip] }
            || !hero.Record<Proposals>().ByPiece.TryGetValue(request.id, out var candidates)) return null;
        var own = equip.appraiseAttr;
        var reply = new GoodsCalcSmeltFightMsg_5_36 { repos = request.repos, smeltYpe = request.smeltYpe, id = request.id };
        foreach (var candidate in candidates)
        {
            equip.appraiseAttr = candidate.list;
            reply.list.Add(hero.Power);
        }
        equip.appraiseAttr = own;
        return reply;
    }

    public static void On(Hero hero, Attributes sum)
    {
        foreach (var attr in hero.Goods.Worn.Where(static worn => worn.durability > 0)
            .SelectMany(static worn => worn.equip).SelectMany(static equip => equip.appraiseAttr))
            if (attr.isPerc) sum.AddShare((PropertyConst)attr.type, (int)attr.val);
            else sum.Add((PropertyConst)attr.type, (int)attr.val);
    }

    /// <summary>Unbinding takes a lens too.</summary>
    public static object On(Hero hero, Request_14_50 request)
    {
        var piece = hero.Goods.Carried(request.id);
        Need(piece is { bind: 1, equip.Count: > 0 }, No.NotNow);
        hero.Pay(Item(IdentifyMode.Lens));
        piece.bind = 0;
        return new SmeltUnbindMsg_14_50();
    }

    private static PEquipAppraiseArray Roll(Hero hero, List<byte> pool, int grade)
    {
        var roll = new PEquipAppraiseArray();
        while (roll.list.Count < Math.Min(Lines, pool.Distinct().Count()))
        {
            var type = hero.Chance.Pick(pool.FindAll(type => !roll.list.Exists(attr => attr.type == type)));
            var color = hero.Chance.Pick<int>([2, 2, 3, 3, 3, 4, 4, 5]);
            roll.list.Add(new() { type = type, color = (byte)color, val = (uint)(color * grade * ((PropertyConst)type == PropertyConst.hp ? 60 : 4)) });
        }
        return roll;
    }
}
