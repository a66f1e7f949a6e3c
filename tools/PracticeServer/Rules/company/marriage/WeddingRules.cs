using com.game.module.marry;
using static com.game.module.marry.MarryMode;

namespace Lanternvale.PracticeServer.Rules;

/// <summary>The requests of a <see cref="Wedding"/>.</summary>
public static class WeddingRules
{
    private const uint FirstBlessing = 4503;

    public static object On(Hero hero, Request_61_9 _) => Wedding.In(hero.World)?.BlessingsFor(hero) ?? new();

    public static object On(Hero hero, Request_61_10 request)
    {
        var wedding = Wedding.For(hero);
        Need(request.type is >= 1 and <= 3 && !wedding.IsOf(hero), No.SuchThing);
        Need(!wedding.BlessingsFor(hero).isPray, Wedding.Blessed);
        var price = Row<SysPriceVo>(FirstBlessing + request.type - 1);
        hero.Pay(price.gold is [var gold, ..] ? Gold(gold) : Diamonds(price.diam[0]));
        wedding.Bless(hero, request.type);
        hero.Send(wedding.BlessingsFor(hero));
        return new MarryPrayMsg_61_10 { type = request.type, list = hero.Give(Item(MarryMode.Candle, request.type * request.type), Exp(500 * request.type)) };
    }

    public static object On(Hero hero, Request_61_13 _) => Wedding.In(hero.World) is { } wedding
        ? new MarryInviteLimitInfoMsg_61_13 { inviteNum = wedding.InvitedBy(hero), inviteLimit = wedding.ChairsOf(hero) } : new MarryInviteLimitInfoMsg_61_13();

    public static object On(Hero hero, Request_61_14 _)
    {
        Wedding.Of(hero).HireChair(hero);
        return new MarryIncInviteLimitMsg_61_14 { inviteLimit = Wedding.Of(hero).ChairsOf(hero) };
    }

    public static object On(Hero hero, Request_61_15 request)
    {
        Wedding.Of(hero).Invite(hero, hero.World.Find(request.roleId) ?? throw No.SuchPerson);
        return new MarryInvitePlayerMsg_61_15 { roleId = request.roleId };
    }

    public static object On(Hero hero, Request_61_17 _) => Own(hero)?.GuestsFor(hero) ?? new();

    public static object On(Hero hero, Request_61_18 _) => new MarryApplyListMsg_61_18 { list = Own(hero)?.Blessings ?? [] };

    public static object On(Hero hero, Request_61_31 _)
    {
        Wedding.Of(hero).Ready(hero);
        return new MarryStartWeddingRitualMsg_61_31();
    }

    public static object On(Hero hero, Request_61_32 request) => Wedding.Around(hero).LetOff(hero, request.type);

    public static object On(Hero hero, Request_61_36 _)
    {
        Wedding.Around(hero).Sprinkle(hero);
        return new MarrySprinkleCandyMsg_61_36();
    }

    public static object On(Hero hero, Request_61_41 _)
    {
        Wedding.Of(hero).AskAlong(hero);
        return new MarryInviteCruiseMsg_61_41();
    }

    public static object On(Hero hero, Request_61_43 request)
    {
        Wedding.Of(hero).AnswerAlong(hero, request.isAgree);
        return new MarryAnswerCruiseMsg_61_43();
    }

    public static object On(Hero hero, Request_61_45 _)
    {
        Wedding.Around(hero).ThrowSweets(hero);
        return new MarryThrowCruiseCandyMsg_61_45();
    }

    public static object On(Hero hero, Request_61_46 request)
    {
        Wedding.Around(hero).ThrowFlowers(hero, request.num, request.words);
        return new MarryThrowBallMsg_61_46();
    }

    public static object? On(Hero hero, Request_8_7 _) =>
        hero.Map == WeddingMap && Wedding.In(hero.World) is { } wedding ? new DungeonResumeMsg_8_7 { remainTime = (ushort)wedding.SecondsLeft } : null;

    public static void On(Hero hero, Journey journey)
    {
        if (journey.Map != WeddingMap) return;
        Need(Wedding.For(hero).IsOpen, No.NotBegun);
        Need(Wedding.For(hero).Admits(hero), Wedding.NotInvited);
    }

    /// <summary>It may have ended while the link was lost.</summary>
    public static void On(Hero hero, Listening _)
    {
        if (Wedding.In(hero.World) is { } wedding) wedding.Tell(hero);
        else hero.Send(new MarryWeddingStateMsg_61_29 { state = WeddingState_End });
    }

    public static void On(Hero hero, Slept nap) => nap.MustWait |= Own(hero) != null;

    public static void On(Hero hero, Arrived arrived)
    {
        if (arrived.Place.Map == WeddingMap) Wedding.In(hero.World)?.Receive(hero);
    }

    public static void On(Hero hero, Departed departed)
    {
        if (departed.Place.Map == WeddingMap) Wedding.In(hero.World)?.Dismiss(hero);
    }

    private static Wedding? Own(Hero hero) => Wedding.In(hero.World) is { } wedding && wedding.IsOf(hero) ? wedding : null;
}
