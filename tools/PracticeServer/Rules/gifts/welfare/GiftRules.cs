namespace Lanternvale.PracticeServer.Rules;

/// <summary>Gifts for days of signing in, minutes online, levels and power.</summary>
public static class GiftRules
{
    public const int
        Week = 1000001,
        Levels = 1000003,
        Minutes = 1000004,
        Power = 1000005,
        Binding = 1000006,
        Friends = 1000010,
        Download = 1000048;
    public const byte Locked = 0, Due = 1, Taken = 2;

    private const uint ShowsTitle = 9;

    public static readonly Refusal Claimed = new(2901), NotEarned = new(2902);

    public sealed class Gifts
    {
        public uint Days, LastReward;
        public int LastDay;

        /// <summary>Seconds online today, before <see cref="Since"/>.</summary>
        public uint Online, Since;

        /// <summary>The places of the claimed gifts of each group, from 1.</summary>
        public Dictionary<int, List<byte>> Places = [];
    }

    public static byte StateOf(bool isReached, bool isClaimed) => isClaimed ? Taken : isReached ? Due : Locked;

    public static List<SysGiftVo> Group(int id) => [.. Rows<SysGiftVo>().Where(row => row.id == id)];

    public static List<byte> Places(Hero hero, int group) =>
        hero.Record<Gifts>().Places is var all && all.TryGetValue(group, out var places) ? places : all[group] = [];

    public static void Check(byte state) => Need(state == Due, state == Taken ? Claimed : NotEarned);

    /// <param name="reached">What is held against the gift's threshold.</param>
    public static void Claim(Hero hero, int group, long place, long reached)
    {
        var gift = Group(group).ElementAtOrDefault((int)place - 1) ?? throw No.SuchThing;
        Check(StateOf(reached >= gift.type, Places(hero, group).Contains((byte)place)));
        hero.Give(Items(hero.ForJob(gift.goods)));
        Places(hero, group).Add((byte)place);
    }

    public static void On(Hero hero, NewVeteran _)
    {
        var gifts = hero.Record<Gifts>();
        gifts.Days = 3;
        gifts.LastDay = hero.Clock.Today;
        gifts.Online = 20 * WorldClock.Minute;
        Places(hero, Week).AddRange([1, 2]);
    }

    public static void On(Hero hero, Came _)
    {
        hero.Record<Gifts>().Since = hero.Clock.Now;
        hero.Every(WorldClock.Minute, () => CountTime(hero)); // a game may end all at once
    }

    public static void On(Hero hero, Entered _)
    {
        Arrive(hero);
        hero.Send(Days(hero));
    }

    public static void On(Hero hero, Left _) => CountTime(hero);

    public static void On(Hero hero, NewDay _)
    {
        if (hero.Session != null) Arrive(hero);
    }

    [State]
    public static GiftLoginGiftStatusMsg_29_0 Days(Hero hero) =>
        new() { day = (byte)Math.Min(hero.Record<Gifts>().Days, 7), status = Places(hero, Week) };

    [State(IsToldAtEntering = true)]
    public static GiftLoginSumDaysInfoMsg_29_54 AllDays(Hero hero) => new() { sum = hero.Record<Gifts>().Days, lastRewardId = hero.Record<Gifts>().LastReward };

    public static object On(Hero hero, Request_29_1 request)
    {
        Claim(hero, Week, request.day, hero.Record<Gifts>().Days);
        if (Group(Week)[request.day - 1] is { mode_type: ShowsTitle } gift) TitleRules.Grant(hero, hero.ForJob(gift.model));
        return new GiftGetLoginGiftMsg_29_1 { day = request.day };
    }

    public static object On(Hero hero, Request_29_55 _)
    {
        var gifts = hero.Record<Gifts>();
        var next = Rows<SysLoginGiftVo>().FirstOrDefault(row => row.id > gifts.LastReward) ?? throw Claimed;
        Need(gifts.Days >= next.id, NotEarned);
        hero.Give(Items([hero.ForJob(next.reward)]));
        return new GiftGetSumDaysRewardMsg_29_55 { lastRewardId = gifts.LastReward = next.id };
    }

    [State]
    public static GiftOnlineGiftMsg_29_5 TimeGifts(Hero hero)
    {
        var seconds = SecondsOnline(hero);
        var thresholds = Group(Minutes).ConvertAll(static row => row.type * WorldClock.Minute);
        var next = thresholds.Find(threshold => threshold > seconds);
        return new()
        {
            remainTime = next == 0 ? (ushort)0 : (ushort)hero.Clock.Until(hero.Clock.Now + next - seconds),
            type = (byte)thresholds.Count(threshold => threshold <= seconds), list = Places(hero, Minutes),
        };
    }

    public static object On(Hero hero, Request_29_6 request)
    {
        Claim(hero, Minutes, request.type, SecondsOnline(hero) / WorldClock.Minute);
        return new GiftGetOnlineGiftMsg_29_6 { type = request.type };
    }

    [State]
    public static GiftLevelGiftMsg_29_7 LevelGifts(Hero hero) => new() { typeList = Places(hero, Levels) };

    public static object On(Hero hero, Request_29_8 request)
    {
        Claim(hero, Levels, request.type, hero.Level);
        return new GiftGetLevelGiftMsg_29_8 { type = request.type };
    }

    [State]
    public static GiftFightpointGiftMsg_29_41 PowerGifts(Hero hero) =>
        new() { list = Places(hero, Power).ConvertAll(static place => (uint)place) };

    public static object On(Hero hero, Request_29_42 request)
    {
        Claim(hero, Power, request.type, (long)hero.Power);
        return new GiftGetFightpointGiftMsg_29_42 { type = request.type };
    }

    private static uint SecondsOnline(Hero hero) => hero.Record<Gifts>() is var gifts ? gifts.Online + hero.Clock.Now - gifts.Since : 0;

    private static void CountTime(Hero hero)
    {
        var gifts = hero.Record<Gifts>();
        gifts.Online = SecondsOnline(hero);
        gifts.Since = hero.Clock.Now;
    }

    private static void Arrive(Hero hero)
    {
        var gifts = hero.Record<Gifts>();
        if (gifts.LastDay != hero.Clock.Today)
        {
            gifts.LastDay = hero.Clock.Today;
            gifts.Days++;
            gifts.Online = 0;
            gifts.Since = hero.Clock.Now;
            Places(hero, Minutes).Clear();
        }
    }
}
