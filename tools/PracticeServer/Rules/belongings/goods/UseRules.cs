using com.game.consts;

namespace Lanternvale.PracticeServer.Rules;

/// <summary>An item has made something the hero's for good; the feature that keeps such things takes it from here.</summary>
/// <param name="Kind">As the showcase numbers them.</param>
public sealed record Obtained(byte Kind, uint Id) : Deed
{
    public const byte
        Pet = 1,
        Mount = 2,
        Wardrobe = 5,
        Elf = 7,
        Relic = 8;
}

/// <summary>Using what no feature claims for itself: boxes, purses, books, draughts, cards and tokens.</summary>
public static class UseRules
{
    public static readonly Refusal OfNoUse = new(504), Spoilt = new(505);

    private const int
        Box = 1,
        Potion = 2,
        Treasure = 5,
        Consumable = 6,
        MountToken = 9,
        ElfToken = 13,
        Sundry = 18;
    private const int
        ByChance = 2,
        ByCalling = 5,
        ByChoice = 9,
        RelicSpark = 91,
        WordsKey = 70,
        Draught = 400100;

    public sealed class Cards
    {
        public byte Name;

        /// <summary>Where heroes who were saved long ago have the decoration of their words.</summary>
        public byte Bubble;
    }

    [Late]
    public static object On(Hero hero, Request_5_3 request)
    {
        var goods = hero.Goods.Carried(request.id);
        return new GoodsUseMsg_5_3 { id = goods.id, rewardGoods = Use(hero, goods, 1), restCount = goods.count };
    }

    [Late]
    public static object On(Hero hero, Request_5_4 request)
    {
        var goods = hero.Goods.Carried(request.id);
        return new GoodsBatchUseMsg_5_4 { id = goods.id, rewardGoods = Use(hero, goods, request.count), restCount = goods.count };
    }

    public static object On(Hero hero, Request_5_26 request) => new GoodsShowWishGiftGoodsMsg_5_26 { list = Choices(Row<SysItemVo>(request.goodsId)) };

    public static object On(Hero hero, Request_5_25 request)
    {
        var gift = hero.Goods.Carried(request.id);
        var chosen = Choices(Row<SysItemVo>(gift.goodsId)).Find(choice => choice.id == request.goodsId) ?? throw No.SuchThing;
        hero.ShowReward(Open(hero, gift, 1, [chosen]));
        return new GoodsOpenAsOneWishGiftMsg_5_25();
    }

    /// <summary>An egg does not wait to be used: the client holds back its list of rewards until the pet has been shown.</summary>
    public static void On(Hero hero, Gained gain)
    {
        if (FindRow<SysItemVo>(gain.Id) is not { type: Treasure, subtype: GoodsConst.TYPE_TRUMP_TRUMP } egg) return;
        hero.After(0.2, () =>
        {
            if (hero.Count(egg.id) == 0) return;
            hero.Pay(Item(egg.id));
            Obtain(hero, Obtained.Pet, egg);
        });
    }

    public static void On(Hero hero, Came _) => hero.After(WorldClock.Minute, () =>
    {
        var soon = hero.Goods.InBag.Where(goods => goods.expire > hero.Clock.Now && goods.expire < hero.Clock.Now + WorldClock.Day);
        if (soon.Select(static goods => goods.goodsId).ToList() is { Count: > 0 } kinds) hero.Send(new GoodsExpireUseTipsMsg_5_35 { goodsId = kinds });
    });

    /// <summary>What has gone off can be neither used nor sold: it would keep its cell for good.</summary>
    public static void On(Hero hero, NewDay _)
    {
        foreach (var location in (ReadOnlySpan<byte>)[GoodsConst.REPOS_BAG, GoodsConst.REPOS_STORE])
            hero.Goods[location].RemoveAll(goods => goods.expire != 0 && goods.expire < hero.Clock.Now);
    }

    public static void On(Hero hero, PRoleAttr sheet)
    {
        var (cards, voice) = (hero.Record<Cards>(), hero.Record<ChatRules.Voice>());
        if (cards.Bubble != 0)
        {
            voice.Decoration = cards.Bubble;
            cards.Bubble = 0;
        }
        sheet.nameBeautify = cards.Name;
        sheet.chatBeautify = voice.Decoration;
    }

    /// <summary>The client does not take it from the role sheet.</summary>
    [State(IsToldAtEntering = true)]
    public static RoleAttrUpdateMsg_3_64 Words(Hero hero) =>
        new() { changeList = [new() { key = WordsKey, value = [hero.Record<ChatRules.Voice>().Decoration] }] };

    /// <summary>The experience that a monster is worth to a hero who may have drunk a draught for it.</summary>
    public static long WithDraught(Hero hero, long worth) =>
        worth + hero.Buffs.Rows().Where(static buff => buff.id == Draught).Sum(buff => worth * buff.valueArray[0] / 10_000);

    /// <summary>Another one would change nothing: a relic, a look that never fades, or the ink that the hero's name or words have already.</summary>
    internal static bool HasForGood(this Hero hero, uint item) => FindRow<SysItemVo>(item) switch
    {
        { type: Box, subtype: 1 } box => Items(box.value) is [var wrapped] && hero.HasForGood(wrapped.id),
        { type: Sundry, subtype: RelicSpark } spark => hero.HoldsRelic(Numbers(spark.other)[0]),
        { type: Sundry, subtype: 8 } token => hero.Looks().Exists(look => look.id == LookOf(hero, token) && look.expire == 0),
        { type: Sundry, subtype: 10 } ink => hero.Record<Cards>().Name == byte.Parse(ink.other),
        { type: Sundry, subtype: 30 } ink => hero.Record<ChatRules.Voice>().Decoration == byte.Parse(ink.other),
        _ => false,
    };

    /// <summary>Takes some of a stack and what opening them costs, and gives their content.</summary>
    internal static List<PGoodsSimple> Open(Hero hero, PGoods goods, int count, List<PGoodsSimple> content)
    {
        var row = Row<SysItemVo>(goods.goodsId);
        Need(count > 0 && count <= goods.count, No.Goods);
        Need(hero.Level >= row.lvl, No.Level);
        Need(goods.expire == 0 || goods.expire >= hero.Clock.Now, Spoilt);
        var reward = content.GroupBy(static part => part.id, static part => (long)part.count)
            .Select(counts => Item(counts.Key, counts.Sum(), goods.bind != 0)).ToList();
        Need(hero.Goods.HasRoom(reward, leaving: count == goods.count ? goods : null), No.Room);
        hero.Pay(Items(row.need_goods).Times(count));
        hero.Goods.Use(goods, count);
        return hero.Give(reward);
    }

    private static List<PGoodsSimple> Use(Hero hero, PGoods goods, int count)
    {
        var row = FindRow<SysItemVo>(goods.goodsId);
        Need(row is { can_use: true }, OfNoUse);
        var effect = EffectOf(hero, row);
        var given = Open(hero, goods, count, effect != null ? [] : [.. Enumerable.Range(0, count).SelectMany(_ => ContentOf(hero, row))]);
        for (var i = 0; i < count; i++) effect?.Invoke();
        return given;
    }

    private static List<PGoodsSimple> ContentOf(Hero hero, SysItemVo row) => (row.type, row.subtype) switch
    {
        (Box, ByChance) => [hero.Chance.Pick(Items(row.value))],
        (Box, ByCalling) => [.. Numbers(hero.ForJob(row.show.Split("],["))).Select(static id => Item(id))],
        (Box, 1) => Items(row.value),
        (Consumable, 2) => [Gold(Numbers(row.value)[0])],
        (Consumable, 4) => [Diamonds(Numbers(row.value)[0])],
        (Consumable, 19) => [Exp(Numbers(row.value)[0])],
        _ => throw OfNoUse,
    };

    private static Action? EffectOf(Hero hero, SysItemVo row) => (row.type, row.subtype, Numbers(row.value)) switch
    {
        (Potion, _, _) when row.unikey == GoodsConst.ANGER_MEDICINE && !SummonRules.IsResting(hero) => throw OfNoUse,
        (Potion, 1, [_, _, var share, ..]) => () => PotionRules.Restore(hero, share, isShare: true),
        (Consumable, 10, [var buff, var level]) => () => hero.GiveBuff(buff, level),
        (Sundry, _, _) when hero.HasForGood(row.unikey) => throw No.AlreadyYours,
        (Sundry, 10, _) => () => hero.Show(MapTypeConst.NAME_COLOR_CHANGE, hero.Record<Cards>().Name = byte.Parse(row.other)),
        (Sundry, 30, _) => () => hero.Record<ChatRules.Voice>().Decoration = byte.Parse(row.other),
        (Sundry, _, _) when row.unikey == GoodsConst.FIREWORKS => () => LightFirework(hero),
        (Sundry, RelicSpark, _) => () => Obtain(hero, Obtained.Relic, row),
        (Sundry, 8, _) => () => Obtain(hero, Obtained.Wardrobe, row),
        (Treasure, GoodsConst.TYPE_TRUMP_TRUMP, _) => () => Obtain(hero, Obtained.Pet, row),
        (MountToken, 2, _) => () => Obtain(hero, Obtained.Mount, row),
        (ElfToken, 1, _) => () => Obtain(hero, Obtained.Elf, row),
        _ => null,
    };

    /// <summary>The fuse leaves the time to close the bag.</summary>
    private static void LightFirework(Hero hero) => hero.After(3, () => hero.Place?.Tell(new MarryThrowBallEffectMsg_61_49()));

    private static void Obtain(Hero hero, byte kind, SysItemVo token)
    {
        var id = kind == Obtained.Wardrobe ? LookOf(hero, token) : Numbers(token.other)[0];
        hero.Did(new Obtained(kind, id));
        hero.Send(new GoodsTreasurePopUpMsg_5_28 { type = kind, id = id });
    }

    /// <summary>The callings' cuts follow each other.</summary>
    private static uint LookOf(Hero hero, SysItemVo token)
    {
        var id = Numbers(token.other)[0];
        return FindRow<SysWardrobeVo>(id) is { job: not 0 } cut ? id + hero.Job - cut.job : id;
    }

    private static List<PGoodsSimple> Choices(SysItemVo gift) => gift is { type: Box, subtype: ByChoice } ? Items(gift.value) : throw OfNoUse;
}
