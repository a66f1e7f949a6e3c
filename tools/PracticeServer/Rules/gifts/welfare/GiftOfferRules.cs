using static Lanternvale.PracticeServer.Rules.GiftRules;

namespace Lanternvale.PracticeServer.Rules;

/// <summary>Notices, the hundred gift, and the rewards for rating the game, binding the account and letting the download finish.</summary>
public static class GiftOfferRules
{
    public const uint HundredPrice = 100;
    public const string RatingPage = "https://lanternvale.example/rate";

    private const int HundredGate = 311, HundredLasts = 3 * WorldClock.Day;
    private const byte Clothes = 5;

    private static readonly List<PGoodsSimple> ForRating = [BoundDiamonds(50), Gold(20000), Item(400042, 3)];

    public sealed class Offers
    {
        public uint HundredEnds;
        public bool HasHundred;
        public byte Rating;
    }

    public static void On(Hero hero, NewHero _) => hero.Record<Offers>().HundredEnds = hero.Clock.Now + HundredLasts;

    /// <summary>The device's clock may have been ahead when it began. One that is behind for a single visit begins no day, and ends nothing.</summary>
    public static void On(Hero hero, NewDay _) => hero.Clock.Shorten(ref hero.Record<Offers>().HundredEnds, HundredLasts);

    public static void On(Hero hero, Entered _) => hero.Send(new GiftSpiltDownloadRewardMsg_29_62 { rewardState = Places(hero, Download).Count > 0 });

    public static object On(Hero hero, Request_29_20 _) => new GiftIsTestModeMsg_29_20 { status = false };

    public static object On(Hero hero, Request_29_40 request) => new GiftActivityNoticeMsg_29_40
    {
        type = request.type,
        info = [request.type == 1
            ? new()
            {
                order = 1, tag = "News", title = "The Lamps Are Lit",
                content = "The gates of the vale are open, and the kettle is on.\n\nSign the book every day, stay for a while, and look in here whenever "
                    + "you have grown: there is usually a parcel with your name on it.\n\nMind the moths.",
            }
            : new()
            {
                order = 1, title = "Lantern Days",
                content = "Five lanterns hang at the gate this week.\n\nLight one on each day that you come by, and the lamplighters will make it worth "
                    + "your while. You will find them under Rewards.",
            }],
    };

    public static object On(Hero hero, Request_29_46 _)
    {
        Claim(hero, Binding, place: 1, reached: 1);
        return new GiftSdkBindRewardMsg_29_46 { rewardState = Taken };
    }

    /// <summary>A refusal must not say that the gift is still to be had.</summary>
    public static object On(Hero hero, Request_29_62 _)
    {
        var isFirst = Places(hero, Download).Count == 0;
        if (isFirst) Claim(hero, Download, place: 1, reached: 1);
        return new GiftSpiltDownloadRewardMsg_29_62 { code = isFirst ? default : Claimed.Code, rewardState = true };
    }

    public static object On(Hero hero, Request_29_52 _) =>
        new GiftFiveStarInfoMsg_29_52 { url = RatingPage, state = hero.Record<Offers>().Rating, reward = ForRating };

    /// <summary>The first click goes to the store, the second one claims.</summary>
    public static object On(Hero hero, Request_29_53 _)
    {
        var offers = hero.Record<Offers>();
        if (offers.Rating == Due) hero.Present(ForRating);
        return new GiftFiveStarClickMsg_29_53 { state = offers.Rating = offers.Rating == Locked ? Due : Taken };
    }

    [State]
    public static GiftHundredInfoMsg_29_72 Parcel(Hero hero) => new() { list = Hundred(hero) is { } offer ? [offer] : [] };

    public static object On(Hero hero, Request_29_73 request)
    {
        var offer = Hundred(hero) ?? throw No.Over;
        hero.Trade([Diamonds(offer.price)], offer.reward);
        hero.Record<Offers>().HasHundred = true;
        return new GiftBuyHundredMsg_29_73 { id = request.id };
    }

    private static PHundredGift? Hundred(Hero hero) =>
        hero.Record<Offers>() is { HasHundred: false } offers && hero.Clock.Now < offers.HundredEnds && hero.Level >= Row<SysGuideLimitVo>(HundredGate).lvl
            ? new()
            {
                id = 1, endTime = offers.HundredEnds, price = HundredPrice, modelType = Clothes, model = [1001, 1002, 1003],
                reward = [Item(430002), BoundDiamonds(100), Gold(100000), Item(100163), Item(100002, 10), Item(410002)],
                words1 = $"{HundredPrice} diamonds", words2 = "Six good things in one parcel, once and never again.", words3 = "Sunday Best, and more",
            }
            : null;
}
