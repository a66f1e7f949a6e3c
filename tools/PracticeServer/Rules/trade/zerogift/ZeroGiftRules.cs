using com.game.module.ZeroGift;

namespace Lanternvale.PracticeServer.Rules;

/// <summary>Three offers of a hero's first week. The first is earned by a level; each pays an instalment a day from the day after it is claimed.</summary>
public static class ZeroGiftRules
{
    public const int FreeFromLevel = 30;
    private const ushort SentByMail = 501;
    private const int OfferDays = 7, Instalments = 8;
    private const byte Due = 1, Claimed = 2;

    private sealed record Offer(ushort Id, uint Price, PGoodsSimple Instalment, params PGoodsSimple[] Reward);

    private static readonly Offer[] Offers =
    [
        new(ZeroGiftMode.FreeGift, 0, BoundDiamonds(20), Item(430002, bound: true), Item(100002, 5), Item(100127, 10), Gold(20_000)),
        new(20001, 888, BoundDiamonds(111), Item(430001, bound: true), Item(100003, 5), Item(100020, 3), Gold(50_000)),
        new(20002, 1888, Diamonds(236), Item(430004, bound: true), Item(100095, 5), Item(100016, 5), Gold(100_000)),
    ];

    public sealed class Gifts
    {
        public List<ushort> Owned = [];

        /// <summary>The day on which each was claimed.</summary>
        public Dictionary<ushort, int> Since = [];
    }

    public static void On(Hero hero, NewVeteran _)
    {
        hero.Record<Gifts>().Owned = [ZeroGiftMode.FreeGift];
        hero.Record<Gifts>().Since = new() { [ZeroGiftMode.FreeGift] = hero.Clock.Today - 2 };
    }

    /// <summary>The device's clock may have been ahead when they were claimed.</summary>
    public static void On(Hero hero, Came _)
    {
        var since = hero.Record<Gifts>().Since;
        foreach (var id in since.Keys.ToList()) since[id] = Math.Min(since[id], hero.Clock.Today);
    }

    public static void On(Hero hero, Entered _) => Announce(hero);

    public static void On(Hero hero, NewDay _) => Announce(hero);

    public static void On(Hero hero, LevelGained _)
    {
        if (hero.Level >= FreeFromLevel && TimeLeft(hero) > 0 && !hero.Record<Gifts>().Owned.Contains(ZeroGiftMode.FreeGift))
            hero.Record<Gifts>().Owned.Add(ZeroGiftMode.FreeGift);
    }

    [State]
    public static GiftZeroInfoMsg_29_105 Standing(Hero hero) => new()
    {
        giftInfo = [.. Offers.Select(offer => new PZeroGift
        {
            id = offer.Id, zeroReward = [.. offer.Reward], returnReward = new[] { offer.Instalment }.Times(Instalments),
            remianTime = TimeLeft(hero), state = StateOf(hero, offer.Id),
        })],
    };

    public static object On(Hero hero, Request_29_106 request) =>
        new GiftZeroRewardInfoMsg_29_106 { id = request.id, returnInfo = InstalmentsOf(hero, OfferOf(request.id)) };

    public static object On(Hero hero, Request_29_107 request)
    {
        var offer = OfferOf(request.id);
        Need(offer.Id != ZeroGiftMode.FreeGift, No.Level);
        Need(StateOf(hero, offer.Id) == 0, No.AlreadyYours);
        Need(TimeLeft(hero) > 0, No.Over);
        hero.Pay(Diamonds(offer.Price));
        hero.Record<Gifts>().Owned.Add(offer.Id);
        return new GiftZeroBuyMsg_29_107 { id = offer.Id };
    }

    public static object On(Hero hero, Request_29_108 request)
    {
        var offer = OfferOf(request.id);
        Check(StateOf(hero, offer.Id));
        var hasRoom = hero.Goods.HasRoom(offer.Reward);
        hero.Record<Gifts>().Since[offer.Id] = hero.Clock.Today;
        hero.Give(offer.Reward);
        return new GiftZeroGetActiveRewardMsg_29_108 { id = offer.Id, code = hasRoom ? default : SentByMail };
    }

    public static object On(Hero hero, Request_29_109 request)
    {
        var offer = OfferOf(request.id);
        var instalment = InstalmentsOf(hero, offer).Find(one => one.day == request.day) ?? throw No.SuchThing;
        Check(instalment.state);
        Once(hero, offer, instalment.day).Use();
        hero.Give(offer.Instalment);
        return new GiftZeroGetReturnRewardMsg_29_109 { id = offer.Id, day = instalment.day };
    }

    private static void Announce(Hero hero) => hero.Send(new GiftZeroIconMsg_29_104 { isShow = TimeLeft(hero) > 0 });

    private static void Check(byte state) => Need(state == Due, state == Claimed ? No.AlreadyYours : No.NotNow);

    private static Offer OfferOf(uint id) => Array.Find(Offers, offer => offer.Id == id) ?? throw No.SuchThing;

    private static uint TimeLeft(Hero hero) => hero.Clock.Until(hero.Registered + OfferDays * WorldClock.Day);

    private static byte StateOf(Hero hero, ushort id) => hero.Record<Gifts>().Since.ContainsKey(id) ? Claimed : hero.Record<Gifts>().Owned.Contains(id) ? Due : default;

    private static Allowance Once(Hero hero, Offer offer, int day) => hero.Once($"zero gift.{offer.Id}.{day}");

    private static List<PZeroReturn> InstalmentsOf(Hero hero, Offer offer)
    {
        var daysPassed = hero.Clock.Today - hero.Record<Gifts>().Since.GetValueOrDefault(offer.Id, hero.Clock.Today);
        return [.. Enumerable.Range(1, Instalments).Select(day => new PZeroReturn
        {
            day = (byte)day, goodsId = offer.Instalment.id, num = offer.Instalment.count,
            state = day > daysPassed ? default : Once(hero, offer, day).Left > 0 ? Due : Claimed,
        })];
    }
}
