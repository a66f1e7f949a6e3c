using static com.game.module.Ranks.RankMode;

namespace Lanternvale.PracticeServer.Rules;

/// <summary>
/// Asks what a hero is ranked by. The feature of that rank type answers: <c>On(Hero hero, RankValue asked)</c> sets <see cref="Value"/>,
/// for a track its stage. 0 keeps the hero off the ranking.
/// </summary>
public sealed record RankValue(int Type)
{
    public long? Value { get; set; }

    /// <summary>For elves, the one that is shown.</summary>
    public uint Shown { get; set; }
}

/// <summary>The rankings of everybody in the world, worked out whenever one is asked for.</summary>
public static class RankRules
{
    private const int PageSize = 10, LevelsAStage = 16, EaseOnStair = 4;

    public static object On(Hero hero, Request_20_1 request)
    {
        var ranking = Ranking(hero.World, request.type % Slots);
        var pages = Math.Max(1, (ranking.Count + PageSize - 1) / PageSize);
        Need(request.page >= 1 && request.page <= pages, No.SuchThing);
        return new RankInfoMsg_20_1
        {
            type = request.type, isNormal = request.isNormal, page = request.page, pageSum = (byte)pages, pos = EntryOf(hero, ranking)?.pos ?? 0,
            info = [.. ranking.Skip((request.page - 1) * PageSize).Take(PageSize)],
        };
    }

    public static List<(Hero Hero, PRoleAttr Sheet)> Sheets(World world) => [.. world.Everybody.Select(static hero => (hero, hero.Sheet()))];

    /// <param name="among">For those who need several rankings at once.</param>
    public static List<PRank> Ranking(World world, int type, List<(Hero Hero, PRoleAttr Sheet)>? among = null)
    {
        var sheets = among ?? Sheets(world);
        var entries = type switch
        {
            GUILD => sheets.Select(static one => one.Sheet).Where(static sheet => sheet.guildName != "").GroupBy(static sheet => sheet.guildName).Select(Guild),
            LOVER => from one in sheets from other in sheets where one.Sheet.loveId == other.Sheet.id && one.Sheet.id < other.Sheet.id
                select new PRank { role = [Describe(one.Sheet), Describe(other.Sheet)], data = [one.Sheet.loveIntimate] },
            _ => from one in sheets let ranked = ValueOf(one.Hero, type) where ranked.Value > 0
                select new PRank { role = [Describe(one.Sheet)], data = [(ulong)ranked.Value!, ranked.Shown] },
        };
        var ranking = entries.OrderByDescending(static entry => (entry.data[0], entry.role[0].fightpoint)).ToList();
        foreach (var (index, entry) in ranking.Index()) entry.pos = (ushort)(index + 1);
        return ranking;
    }

    /// <summary>The hero's own entry, or that of the hero's guild.</summary>
    public static PRank? EntryOf(Hero hero, List<PRank> ranking)
    {
        var guild = hero.Sheet().guildName;
        return ranking.Find(entry => entry.guildName != "" ? entry.guildName == guild : entry.role.Exists(role => role.userid == hero.Id));
    }

    public static RankValue ValueOf(Hero hero, int type)
    {
        var asked = hero.Raise(new RankValue(type));
        asked.Value ??= type switch
        {
            LEVEL => hero.Level,
            FIGHT => (long)hero.Attributes.Power,
            CHARM => hero.Sheet().charm,
            COPY when !hero.IsInvented => hero.Record<Grades>().ByMap.Values.Sum(static stars => (long)stars),
            _ => hero.IsInvented ? Supposed(hero, asked) : 0,
        };
        return asked;
    }

    /// <summary>Where no feature knows better, one of the cast has come as far as befits the level, and up the stair only where it is easy: the top
    /// is for players.</summary>
    private static long Supposed(Hero hero, RankValue asked)
    {
        var stage = 1 + hero.Level / LevelsAStage;
        if (asked.Type == SPRITES) asked.Shown = Rows<SysElfVo>().Take(stage).Last().unikey;
        return asked.Type switch
        {
            BATTLE => Rows<SysThroughVo>().LastOrDefault(floor => (ulong)floor.rec_ability * EaseOnStair <= hero.Power)?.unikey ?? 0,
            PET => Math.Min(stage, Rows<SysTrumpAdvance>().Count()),
            COPY => hero.Level / 2,
            SPRITES => hero.Level * 35,
            >= FLOWER_SEND and <= ROTTENEGGS => hero.Level * asked.Type % 97,
            _ => 0,
        };
    }

    private static PRank Guild(IGrouping<string, PRoleAttr> members)
    {
        var leader = members.MinBy(static sheet => sheet.guildPosition == 0 ? byte.MaxValue : sheet.guildPosition)!;
        return new()
        {
            guildId = leader.guildId, guildName = members.Key, role = [Describe(leader)],
            data = [(ulong)members.Sum(static sheet => (long)sheet.attr.fightPoint)],
        };
    }

    private static PRankRole Describe(PRoleAttr sheet) => new()
    {
        userid = sheet.id, name = sheet.name, job = sheet.job, lvl = sheet.level, sex = sheet.sex, fightpoint = sheet.attr.fightPoint, vip = sheet.vip,
        medal = sheet.medal, weapon = sheet.weapon, fashion = sheet.fashion, wing = sheet.wing, weaponStar = (byte)sheet.weaponStar,
    };
}
