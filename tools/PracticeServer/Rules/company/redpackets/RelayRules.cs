using com.game.module.RedPackets;
using static com.game.module.RedPackets.RedPacketReplayControl;

namespace Lanternvale.PracticeServer.Rules;

/// <summary>The ingots of the relay, and the way into its rooms.</summary>
public static class RelayRules
{
    public const uint Ingots = 900035;
    public const int DailyExchange = 5000;

    public static readonly Refusal Full = new(9101), Playing = new(9102), NoHost = new(9103), NotReady = new(9104), ChangedEnough = new(9105);

    public static void On(Hero hero, Left _) => RelayRoom.Of(hero)?.Remove(hero);

    /// <summary>Whom the host has put out while the link was lost.</summary>
    private sealed class Ousted { public bool IsUntold; }

    /// <summary>A game may have ended while the link was lost, or the host has given the seat to somebody else. After a minute it is given up.</summary>
    public static void On(Hero hero, Entered _)
    {
        var room = RelayRoom.Of(hero);
        if (room == null) hero.Send(new ChainQuitMsg_91_12 { rid = hero.Id, name = hero.Name });
        else if (!room.IsPlaying) hero.Send(room.Describe());
        if (hero.Note<Ousted>().IsUntold) hero.Send(new ChainKickMsg_91_15 { rid = hero.Id });
        hero.Note<Ousted>().IsUntold = false;
    }

    public static object On(Hero hero, Request_91_1 request)
    {
        var got = request.useNum;
        if (request.type == (byte)ExchangeType.Diam2Ingot)
        {
            Need(got <= Rest(hero).Left, ChangedEnough);
            Rest(hero).Use((int)got, pay: () => hero.Trade(Diamonds(got), Item(Ingots, got)));
        }
        else
        {
            Need(RelayRoom.Of(hero) == null, No.NotNow);
            hero.Trade(Item(Ingots, got), Diamonds(got = (uint)((long)got * RedPacketReplayMode.PercentBack / 100)));
        }
        return new ChainExchangeMsg_91_1 { type = request.type, gotNum = got };
    }

    public static object On(Hero hero, Request_91_3 _) => new ChainRoomListMsg_91_3
    {
        list = RelayRoom.In(hero.World).ConvertAll(static room => new PChainRoom { id = room.Id, num = (byte)room.Seats.Count, maxNum = RelayRoom.Size }),
    };

    public static object On(Hero hero, Request_91_4 request)
    {
        Need(hero.Count(Ingots) >= RedPacketReplayMode.INGOT_LIMIT_MIN, No.Goods);
        Need(RelayRoom.Of(hero) == null, No.NotNow);
        var room = (JoinType)request.joinType switch
        {
            JoinType.Normal => RelayRoom.In(hero.World).Find(room => room.Id == request.roomId) ?? throw No.SuchThing,
            JoinType.Fast when RelayRoom.In(hero.World).Find(static room => room is { IsPlaying: false, Seats.Count: < RelayRoom.Size }) is { } free => free,
            _ => RelayRoom.Open(hero.World),
        };
        Need(!room.IsPlaying, Playing);
        Need(room.Seats.Count < RelayRoom.Size, Full);
        return room.Seat(hero);
    }

    public static object On(Hero hero, Request_91_5 _)
    {
        var room = Room(hero);
        room.AwaitGuest();
        return hero.TellOthers(hero.Audience(ChatRules.ToWorld), hero.Sign(new ChainInviteMsg_91_5 { roomId = room.Id }));
    }

    public static object On(Hero hero, Request_91_6 request) => Room(hero).Mark(hero, request.opt == (byte)OprReady.Ready);

    public static object On(Hero hero, Request_91_8 _)
    {
        Room(hero).Give(hero);
        return new ChainSendRedPacketMsg_91_8();
    }

    public static object On(Hero hero, Request_91_11 _) => new ChainGrabPacketMsg_91_11 { silver = Room(hero).Grab(hero) };

    public static object On(Hero hero, Request_91_12 _)
    {
        RelayRoom.Of(hero)?.Remove(hero);
        return new ChainQuitMsg_91_12 { rid = hero.Id, name = hero.Name };
    }

    public static object On(Hero hero, Request_91_15 request)
    {
        var room = Hosted(hero);
        var guest = room.Seats.Find(other => other.Id == request.rid && other != hero) ?? throw No.SuchPerson;
        room.Remove(guest);
        guest.Note<Ousted>().IsUntold = guest is { IsInvented: false, Session: null };
        return hero.TellOthers([guest], new ChainKickMsg_91_15 { rid = guest.Id });
    }

    public static object On(Hero hero, Request_91_16 _)
    {
        Need(Hosted(hero).TryStart(), NotReady);
        return new ChainStartMsg_91_16();
    }

    private static RelayRoom Room(Hero hero) => RelayRoom.Of(hero) ?? throw No.NotNow;

    private static RelayRoom Hosted(Hero hero) => Room(hero) is var room && room.Seats[0] != hero ? throw NoHost : room.IsPlaying ? throw Playing : room;

    private static Allowance Rest(Hero hero) => hero.Daily("relay", DailyExchange);

    [State(IsToldAtEntering = true)]
    public static ChainSilverInfoMsg_91_2 Purse(Hero hero) => new() { num = (uint)hero.Count(Ingots) };

    [State(IsToldAtEntering = true)]
    public static ChainDailyRestCanExchangeMsg_91_18 ToExchange(Hero hero) => new() { rest = (uint)Rest(hero).Left };
}
