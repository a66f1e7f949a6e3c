using com.game.module.Ranks;

namespace Lanternvale.PracticeServer.Rules;

/// <summary>Times is how many of the kind were given.</summary>
public sealed record GaveFlowers(Hero To, byte Kind) : Deed;

/// <summary>Flowers and eggs, the charm that they bring, and who has given what. The cast answers a gift in kind.</summary>
public static class FlowerRules
{
    public const byte Daisy = 1, Rose = 2, Armful = 3, Egg = 4;
    public const int AnswerSeconds = 4;
    public const uint Prize = 100002;
    private const byte GivenPage = 4, EggPage = 5;
    private const string FlowersGiven = "flowers.given", FlowersGot = "flowers.got", EggsCaught = "flowers.eggs";
    private const int PerPage = 10, Remembered = 60;

    /// <summary>The lists hold the newest first.</summary>
    public sealed class Vase
    {
        public uint Flowers, Charm;
        public bool HasNews;
        public List<PFlowerLog> Received = [], Given = [], Unread = [];
    }

    private sealed class Gossip
    {
        public List<PFlowerGlobal> Gifts = [];
    }

    /// <summary>The effects whose prize the hero has not caught yet.</summary>
    private sealed class Petals : HashSet<uint>;

    public static void On(Hero hero, NewInvented _)
    {
        hero.Record<Vase>().Charm = hero.Level * 7u;
        hero.Record<Vase>().Flowers = hero.Level / 2u;
    }

    public static void On(Hero hero, NewVeteran _)
    {
        hero.Give(Item(ItemOf(Daisy), 10), Item(ItemOf(Armful), 2));
        foreach (var (index, other) in hero.World.Cast.Near(hero, 18).Index())
            Note(other, hero, index < 12 ? Daisy : (byte)(Rose + index % 3), (uint)(1 + index % 3), hero.Clock.Now - (uint)(18 - index) * 5000);
        Note(hero, hero.World.Cast["Odette"], Rose, 1, hero.Clock.Now - 900);
    }

    public static void On(Hero hero, PRoleAttr sheet) => sheet.charm = hero.Record<Vase>().Charm;

    /// <summary>Each step of charm that is reached adds its own bonus.</summary>
    public static void On(Hero hero, Attributes sum) =>
        sum.Add(Rows<SysFlowerTargetVo>().Where(step => hero.Record<Vase>().Charm >= step.charm).Select(static step => Numbers(step.att)));

    public static void On(Hero hero, RankValue asked)
    {
        if (hero.IsInvented) return;
        asked.Value = asked.Type switch
        {
            RankMode.FLOWER_SEND => hero.TallyOf(FlowersGiven).ThisWeek,
            RankMode.FLOWER_RECEIVE => hero.TallyOf(FlowersGot).ThisWeek,
            RankMode.ROTTENEGGS => hero.TallyOf(EggsCaught).ThisWeek,
            _ => asked.Value,
        };
    }

    public static object On(Hero hero, Request_52_3 request)
    {
        var to = hero.World.Find(request.roleId) ?? throw No.SuchPerson;
        var kind = Row<SysFlower>(request.type);
        Need(to != hero && request.num is > 0 and <= ushort.MaxValue, No.SuchThing);
        hero.Pay(request.useGoods ? Item(kind.flower_id, request.num) : Diamonds((long)kind.cost * request.num));
        Deliver(hero, to, request.type, request.num, request.words);
        hero.Whisper(to, request.words);
        if (to.IsInvented) hero.After(AnswerSeconds, () => Deliver(to, hero, request.type == Egg ? Egg : Daisy, 3, ""));
        return new FlowerPresentMsg_52_3();
    }

    public static object On(Hero hero, Request_52_4 request)
    {
        var other = hero.World.Find(request.roleId) ?? throw No.SuchPerson;
        var vase = other.Record<Vase>();
        return new FlowerRoleFlowerInfoMsg_52_4
        {
            roleId = other.Id, job = other.Job, sex = other.Sex, lvl = other.Level, name = other.Name, flower = vase.Flowers, charm = vase.Charm,
        };
    }

    public static object On(Hero hero, Request_52_6 request)
    {
        var unread = hero.Record<Vase>().Unread;
        var gift = unread.FindLast(gift => gift.type == Egg == (request.type == 2)) ?? throw No.SuchThing;
        unread.Remove(gift);
        return new FlowerReadMsg_52_6 { presentTime = gift.presentTime, type = gift.type, times = (ushort)gift.num, sender = gift.player };
    }

    public static object On(Hero hero, Request_52_7 _) => new FlowerSelfHistoryMsg_52_7
    {
        list = hero.Record<Vase>().Received
            .ConvertAll(static gift => new PFlowerRecv { presentTime = gift.presentTime, type = gift.type, num = gift.num, sender = gift.player }),
    };

    public static object On(Hero hero, Request_52_8 _) => new FlowerGlobalHistoryMsg_52_8 { list = hero.World.Record<Gossip>().Gifts };

    public static object On(Hero hero, Request_52_10 request)
    {
        Need(request.goodsId == Prize && hero.Note<Petals>().Remove(request.effectId), No.Over);
        hero.Give(Item(Prize));
        return new FlowerCatchFlowerMsg_52_10 { goodsId = Prize };
    }

    public static object On(Hero hero, Request_52_11 request)
    {
        var vase = hero.Record<Vase>();
        var log = request.type == GivenPage ? vase.Given : vase.Received.FindAll(gift => gift.type == (request.type == EggPage ? Egg : request.type));
        var (page, pages) = log.Page(request.page, PerPage);
        vase.HasNews = false;
        return new FlowerFlowerLogMsg_52_11 { type = request.type, page = request.page, totalPage = pages, list = page };
    }

    public static void Deliver(Hero from, Hero to, byte kind, uint count, string words)
    {
        to.Record<Vase>().Unread.Insert(0, Note(from, to, kind, count, from.Clock.Now));
        if (to.IsInvented) to.Record<Vase>().Unread.Clear();
        if (kind != Egg && from.IsFriendOf(to)) from.GrowCloser(to, Row<SysFlower>(kind).give * count);
        to.Record<Vase>().HasNews = true;
        if (kind == Egg) to.Send(new FlowerRecvEggMsg_52_14 { num = count });
        if (kind == Armful) RainPetals(from, to, count, words);
        if (kind != Egg) from.TallyOf(FlowersGiven).Add(count);
        to.TallyOf(kind == Egg ? EggsCaught : FlowersGot).Add(count);
        from.Did(new GaveFlowers(to, kind) { Times = count });
    }

    private static uint ItemOf(byte kind) => Row<SysFlower>(kind).flower_id;

    private static void RainPetals(Hero from, Hero to, uint count, string words)
    {
        var effect = new FlowerEffectMsg_52_9
        {
            effectId = (uint)from.World.NewId(), type = Armful, num = count, sendId = from.Id, sendName = from.Name, recvId = to.Id, recvName = to.Name, words = words,
            bigFlower = 1, awardGoods = [Item(Prize)],
        };
        foreach (var hero in from.World.Online) hero.Note<Petals>().Add(effect.effectId);
        from.World.Tell(effect);
    }

    /// <returns>The receiver's entry.</returns>
    private static PFlowerLog Note(Hero from, Hero to, byte kind, uint count, uint time)
    {
        var row = Row<SysFlower>(kind);
        var giver = from.Record<Vase>();
        var receiver = to.Record<Vase>();
        giver.Charm += row.give * count;
        receiver.Charm = (uint)Math.Max(0, receiver.Charm + row.receive * count);
        if (kind != Egg) receiver.Flowers += count;
        Keep(from.World.Record<Gossip>().Gifts, new() { presentTime = time, type = kind, num = count, sender = Describe(from), receiver = Describe(to) });
        Keep(giver.Given, new() { presentTime = time, type = kind, num = count, player = Describe(to) });
        return Keep(receiver.Received, new() { presentTime = time, type = kind, num = count, player = Describe(from) });
    }

    private static T Keep<T>(List<T> log, T entry)
    {
        log.Insert(0, entry);
        if (log.Count > Remembered) log.RemoveAt(Remembered);
        return entry;
    }

    private static PFlowerRole Describe(Hero hero) => new() { roleId = hero.Id, job = hero.Job, sex = hero.Sex, lvl = hero.Level, name = hero.Name };

    [State(IsToldAtEntering = true)]
    public static FlowerRecvCountMsg_52_1 Count(Hero hero) => new() { count = hero.Record<Vase>().Flowers };

    [State(IsToldAtEntering = true)]
    public static FlowerCharmMsg_52_2 Charm(Hero hero) => new() { charm = hero.Record<Vase>().Charm };

    [State(IsToldAtEntering = true)]
    public static FlowerRecvLogUnreadMsg_52_13 News(Hero hero) => new() { state = (byte)(hero.Record<Vase>().HasNews ? 1 : 0) };

    [State(IsToldAtEntering = true)]
    public static FlowerRecvMsgNumMsg_52_5 Unread(Hero hero) =>
        hero.Record<Vase>().Unread.ToLookup(static gift => gift.type == Egg) is var gifts
            ? new() { num = (ushort)gifts[false].Count(), eggNum = (ushort)gifts[true].Count() }
            : new();
}
