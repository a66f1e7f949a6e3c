namespace Lanternvale.PracticeServer.Rules;

/// <summary>Each stage of the spirit wears imprints, one of a kind. Spare ones lie in a bag of their own until they are resolved.</summary>
public static partial class ImprintRules
{
    public static readonly Refusal Locked = new(13001), KindWorn = new(13002), NoEssence = new(13003), NoChips = new(13004), Highest = new(13005);

    private const byte Bag = GoodsConst.REPOS_IMPRIT;

    /// <summary>Essence and chips are no purses: each has a message of its own.</summary>
    public sealed class Imprints
    {
        public uint Essence, Chips, NextFree;
        public Dictionary<byte, List<PImprint>> Worn = [];

        public List<PImprint> On(uint stage) => Worn.TryGetValue((byte)stage, out var worn) ? worn : Worn[(byte)stage] = [];
    }

    public static void On(Hero hero, Entered _) => Gain(hero);

    public static object On(Hero hero, Request_130_3 request)
    {
        var stacks = request.list.Distinct().Select(id => Spare(hero, id)).ToList();
        var essence = stacks.Sum(static goods => Numbers(Row<SysItemVo>(goods.goodsId).value)[0] * (long)goods.count);
        stacks.ForEach(hero.Goods.Remove);
        Gain(hero, essence);
        return new ImprintResolveMsg_130_3 { rewardEssence = (uint)essence };
    }

    public static object On(Hero hero, Request_130_4 request)
    {
        var worn = WornBy(hero, request.fsLvl).Find(one => one.pos == request.pos) ?? throw No.SuchThing;
        var costs = Row<SysImprinting>(worn.goodsId).exp;
        Need(worn.lvl <= costs.Length, Highest);
        var cost = costs[worn.lvl - 1];
        Need(hero.Record<Imprints>().Essence >= cost, NoEssence);
        worn.lvl++;
        Gain(hero, essence: -cost);
        return new ImprintUpgradeMsg_130_4 { fsLvl = request.fsLvl, pos = worn.pos, lvl = worn.lvl };
    }

    public static object On(Hero hero, Request_130_5 request)
    {
        var offer = Row<SysImprintingExchange>(request.goodsId);
        Need(hero.Record<Imprints>().Chips >= offer.material, NoChips);
        Stow(hero, offer.id);
        Gain(hero, chips: -offer.material);
        return new ImprintExchangeMsg_130_5 { goodsId = offer.id };
    }

    /// <summary>What was in the slot goes back to the bag, and keeps its level.</summary>
    public static object On(Hero hero, Request_130_6 request)
    {
        var (worn, goods) = (WornBy(hero, request.fsLvl), Spare(hero, request.id));
        Need(Rows<SysImprintingOpen>().Any(slot => slot.pos == request.pos && slot.lvl <= SpiritTrack.One.Of(hero).Stage), Locked);
        Need(!worn.Exists(one => one.goodsId == goods.goodsId), KindWorn);
        if (worn.Find(one => one.pos == request.pos) is { } before)
        {
            Stow(hero, before.goodsId, before.lvl);
            worn.Remove(before);
        }
        hero.Goods.Use(goods);
        worn.Add(new() { pos = request.pos, goodsId = goods.goodsId, lvl = goods.imprintLvl });
        return new ImprintPutonMsg_130_6 { fsLvl = request.fsLvl, pos = request.pos, id = request.id, imprint = worn };
    }

    public static object On(Hero hero, Request_130_10 request) => new ImprintOnListMsg_130_10
    {
        list = HasReached(hero, request.fsLvl) ? [new() { fsLvl = request.fsLvl, list = WornBy(hero, request.fsLvl) }] : [],
    };

    public static void On(Hero hero, Attributes sum)
    {
        foreach (var worn in hero.Record<Imprints>().Worn.Values.SelectMany(static stage => stage))
            if (Row<SysImprinting>(worn.goodsId).grow is [var growth, ..]) sum.Add((PropertyConst)growth[0], growth[worn.lvl]);
    }

    public static void On(Hero hero, NewVeteran _)
    {
        var record = hero.Record<Imprints>();
        var kinds = Rows<SysImprinting>().Select(static kind => kind.id).ToList();
        record.Essence = 300;
        record.Chips = 120;
        record.On(1).AddRange(kinds.Take(3).Select(static (kind, i) => new PImprint { pos = (byte)(i + 1), goodsId = kind, lvl = (ushort)(3 - i) }));
        foreach (var kind in kinds.Concat(kinds.Take(4))) Stow(hero, kind);
        hero.Give(Item(GoodsConst.IMPRESS_TICKET, 12));
    }

    /// <summary>Changes the two counts, and tells them.</summary>
    public static void Gain(Hero hero, long essence = 0, long chips = 0)
    {
        var record = hero.Record<Imprints>();
        record.Essence = (uint)(record.Essence + essence);
        record.Chips = (uint)(record.Chips + chips);
        hero.Send(new ImprintEssenceMsg_130_1 { val = record.Essence });
        hero.Send(new ImprintChipMsg_130_2 { val = record.Chips });
    }

    internal static void Stow(Hero hero, uint kind, ushort level = 1, int count = 1)
    {
        if (hero.Goods[Bag].Find(goods => goods.goodsId == kind && goods.imprintLvl == level) is { } stack) stack.count += (ushort)count;
        else hero.Goods.Put(hero.Goods.Make(kind, count, bound: true), Bag).imprintLvl = level;
    }

    private static PGoods Spare(Hero hero, uint id) => hero.Goods[Bag].Find(goods => goods.id == id) ?? throw No.Goods;

    private static bool HasReached(Hero hero, uint stage) => stage >= 1 && stage <= SpiritTrack.One.Of(hero).Stage;

    private static List<PImprint> WornBy(Hero hero, uint stage) => HasReached(hero, stage) ? hero.Record<Imprints>().On(stage) : throw Track.TooEarly;
}
