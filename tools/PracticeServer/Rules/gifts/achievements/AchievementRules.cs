namespace Lanternvale.PracticeServer.Rules;

/// <summary>Achievements follow what a hero is and has done. Claimed ones give points and attributes; the points open titles and are never spent.</summary>
public static class AchievementRules
{
    private const string DaysHere = "achievements.days";
    private static readonly Refusal NotReached = new(3701), TooFewPoints = new(3702);

    public sealed class Honours
    {
        public List<uint> Claimed = [];
        public byte Title;
    }

    /// <summary>Each group's count, as the client last heard it.</summary>
    private sealed class Told
    {
        public Dictionary<(byte, byte), uint> Counts = [];
        public bool IsDue;
    }

    public static object On(Hero hero, Request_37_1 _) => List(hero);

    public static object On(Hero hero, Request_37_2 request)
    {
        Claim(hero, [request.id]);
        return new AchieveGetRewardMsg_37_2 { id = request.id };
    }

    public static object On(Hero hero, Request_37_4 request)
    {
        Claim(hero, request.list);
        return new AchieveBatchGetRewardMsg_37_4 { list = request.list };
    }

    /// <summary>The title comes before the reply, at which the client looks for the next one.</summary>
    public static object On(Hero hero, Request_37_11 _)
    {
        var honours = hero.Record<Honours>();
        Need(Points(hero) >= Row<SysAchievementTitleVo>(honours.Title + 1).achievement, TooFewPoints);
        var risen = new AchieveUpdateTitleMsg_37_12 { roleId = hero.Id, lvl = ++honours.Title };
        hero.Send(risen);
        hero.Place?.Tell(risen, except: hero);
        return new AchieveUpgradeTitleMsg_37_11();
    }

    public static void On(Hero hero, Entered _)
    {
        CountDay(hero);
        hero.Note<Told>().IsDue = false;
        hero.Send(List(hero));
    }

    public static void On(Hero hero, NewDay _)
    {
        if (hero.Session == null) return;
        CountDay(hero);
        ReviewSoon(hero);
    }

    public static void On(Hero hero, Deed _) => ReviewSoon(hero);

    public static void On(Hero hero, NewVeteran _) => hero.Record<Honours>().Claimed = [11101, 11102, 11103, 11201];

    public static void On(Hero hero, PRoleAttr sheet) => sheet.achieveLvl = hero.Record<Honours>().Title;

    public static void On(Hero hero, Attributes sum)
    {
        var honours = hero.Record<Honours>();
        sum.Add(honours.Claimed.Select(static id => Row<SysAchievementVo>(id).attr));
        sum.Add(FindRow<SysAchievementTitleVo>(honours.Title)?.att ?? []);
    }

    internal static bool HasReached(Hero hero, uint id) => Row<SysAchievementVo>(id) is var row && CountOf(hero, row.type, row.subtype) >= row.condition;

    /// <summary>What each group counts.</summary>
    private static long CountOf(Hero hero, int type, int subtype) => (type, subtype) switch
    {
        (1, 1) => hero.Level,
        (1, 2) => (long)hero.Attributes.Power,
        (1, 3) => hero.Done<Strengthened>().Ever,
        (2, 1) => hero.TallyOf(DaysHere).Ever,
        (2, 2) => hero.Done<Enlivened>().Ever,
        (2, 3) => hero.Done<RoundDone>().Ever,
        (3, 1) => hero.Done<Befriended>().Ever,
        (3, 2) => hero.Done<GemSet>().Ever,
        (3, 3) => hero.Done<BoughtInMall>().Ever,
        (3, 4) => hero.Done<Fallen>().Ever,
        (4, 1) => hero.Done<Slain>().Ever,
        (4, 2) => hero.Done<Cleared>().Ever,
        _ => 0,
    };

    [State(IsToldAtEntering = true)]
    public static AchievePointMsg_37_10 Purse(Hero hero) => new() { point = Points(hero) };

    internal static uint Points(Hero hero) => (uint)hero.Record<Honours>().Claimed.Sum(static id => Row<SysAchievementVo>(id).reward);

    private static void CountDay(Hero hero)
    {
        if (hero.Daily(DaysHere, 1) is { Left: > 0 } today) today.Use();
    }

    private static void Claim(Hero hero, List<ushort> ids)
    {
        var claimed = hero.Record<Honours>().Claimed;
        foreach (var row in ids.Select(static id => Row<SysAchievementVo>(id)))
        {
            Need(!claimed.Contains(row.unikey), No.AlreadyYours);
            Need(CountOf(hero, row.type, row.subtype) >= row.condition, NotReached);
        }
        claimed.AddRange(ids.Distinct().Select(static id => (uint)id));
        ReviewSoon(hero);
    }

    /// <summary>Many deeds of one moment are looked at together.</summary>
    private static void ReviewSoon(Hero hero)
    {
        var told = hero.Note<Told>();
        if (hero.Session == null || told.IsDue || told.Counts.Count == 0) return;
        told.IsDue = true;
        hero.After(0, () =>
        {
            told.IsDue = false;
            foreach (var group in Groups(hero).Where(group => told.Counts[(group.type, group.subtype)] != group.n))
            {
                told.Counts[(group.type, group.subtype)] = group.n;
                hero.Send(new AchieveUpdateMsg_37_3 { type = group.type, subtype = group.subtype, n = group.n, doList = group.doList });
            }
        });
    }

    private static AchieveAchieveMsg_37_1 List(Hero hero)
    {
        var groups = Groups(hero);
        hero.Note<Told>().Counts = groups.ToDictionary(static group => (group.type, group.subtype), static group => group.n);
        return new() { list = groups };
    }

    private static List<PAchieve> Groups(Hero hero) =>
    [
        .. from row in Rows<SysAchievementVo>()
        group row by (row.type, row.subtype) into rows
        let count = CountOf(hero, rows.Key.type, rows.Key.subtype)
        let done = rows.Select(static row => row.unikey).Intersect(hero.Record<Honours>().Claimed).ToList()
        select new PAchieve
        {
            type = (byte)rows.Key.type, subtype = (byte)rows.Key.subtype, n = (uint)Math.Min(count, uint.MaxValue), doneList = done,
            doList = [.. rows.Where(row => count >= row.condition).Select(static row => row.unikey).Except(done)],
        },
    ];
}
