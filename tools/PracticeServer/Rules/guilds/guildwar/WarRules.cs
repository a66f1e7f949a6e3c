namespace Lanternvale.PracticeServer.Rules;

/// <summary>The numbers are those of the state message.</summary>
public enum WarStage : byte { Melee = 1, Break, Promotion, LastTurn, Over }

/// <summary>The guild war: its stages by the clock, and the melee's points and goals.</summary>
public static partial class WarRules
{
    public static readonly Timetable Hours = new(hour: 21, minutes: 105);
    public static readonly Refusal EmptyHanded = new(5501), GoalNotReached = new(5502);
    public const int MatchSeconds = 3;

    private const int Best = 8;

    private static readonly Stages Stages = new(Hours, 30 / 105.0, 35 / 105.0, 85 / 105.0, 1);

    /// <summary>A guild's part in the present war, or the last.</summary>
    public sealed class Campaign
    {
        public Dictionary<ulong, uint> Points = [], Kills = [], FieldPoints = [];
        public Dictionary<ulong, List<ushort>> Claimed = [];

        /// <summary>What the totems of its field have lost, by guild.</summary>
        public Dictionary<uint, uint> Dents = [];
        public bool IsSettled;
    }

    private sealed class Queue
    {
        public Alarm? Match;
    }

    public static (WarStage Stage, uint Ends) StageIn(World world) => Stages.In(world) is (> 0 and var stage, var ends) ? ((WarStage)stage, ends) : (WarStage.Over, 0);

    public static void On(World world, Started _)
    {
        Hours.Keep(world, () => Guild.In(world).ForEach(Muster), () => Guild.In(world).ForEach(Settle));
        Stages.Keep(world, _ => ShowStage(world));
    }

    public static void On(Hero hero, Entered _) => ShowStage(hero);

    public static void On(Hero hero, Deed deed)
    {
        if (deed is JoinedGuild or LeftGuild) ShowStage(hero);
    }

    /// <summary>Who leaves takes along what he has earned for himself.</summary>
    public static void On(Hero hero, LeftGuild left) => MailGoals(hero, left.Guild.Record<Campaign>());

    public static object On(Hero hero, Request_55_4 _)
    {
        NeedWar(hero, WarStage.Melee, WarStage.Melee);
        hero.Note<Queue>().Match?.Cancel();
        hero.Note<Queue>().Match = hero.After(Math.Min(MatchSeconds, hero.Clock.Until(StageIn(hero.World).Ends)), () =>
        {
            if (hero.Guild() is { } guild && StageIn(hero.World) is (WarStage.Melee, var ends))
                hero.SendTo(new Scrum(hero, guild) { Seconds = (int)hero.Clock.Until(ends) });
            else hero.Send(new GuildWarCancelMatchMsg_55_5());
        });
        return new GuildWarStartMatchMsg_55_4();
    }

    public static object On(Hero hero, Request_55_5 _)
    {
        hero.Note<Queue>().Match?.Cancel();
        return new GuildWarCancelMatchMsg_55_5();
    }

    public static object On(Hero hero, Request_55_6 request)
    {
        var all = Ranking(hero.World).ConvertAll(static line => new PGuildWarScoreRank
        {
            rank = (byte)line.Place, guildId = line.Who.Id, name = line.Who.Name, score = line.Figure, kill = line.Figure / Scrum.PointsAKill,
        });
        var (own, (page, pages)) = (all.Find(line => line.guildId == hero.Guild()?.Id) ?? new(), all.Leaf(request.page));
        return new GuildWarScoreRankMsg_55_6 { guildPos = own.rank, guildScore = own.score, guildKill = own.kill, page = request.page, sum = pages, info = page };
    }

    public static object On(Hero hero, Request_55_7 _) => hero.Guild()?.Record<Campaign>() is { } campaign
        ? new GuildWarSelfInfoMsg_55_7 { score = campaign.Points.GetValueOrDefault(hero.Id), rewardState = campaign.Claimed.GetValueOrDefault(hero.Id) ?? [] }
        : new();

    public static object On(Hero hero, Request_55_10 request)
    {
        var campaign = hero.NeedGuild().Record<Campaign>();
        var claimed = campaign.Claimed.GetValueOrDefault(hero.Id) ?? [];
        var goals = request.id.Distinct().ToList();
        Need(goals.TrueForAll(goal => goal <= campaign.Points.GetValueOrDefault(hero.Id)), GoalNotReached);
        Need(!goals.Exists(claimed.Contains), No.AlreadyYours);
        hero.Present([.. goals.SelectMany(static goal => Items(Row<SysGuildGoalReward>(goal).reward))]);
        return new GuildWarGetRewardMsg_55_10 { id = campaign.Claimed[hero.Id] = [.. claimed, .. goals] };
    }

    /// <summary>Between two wars the figures are still those of the last. Those who met about the totems come first, in the places that were paid.</summary>
    public static object On(Hero hero, Request_55_14 _)
    {
        var field = hero.Guild() is { } own && own.Record<Campaign>().IsSettled ? Totems(own).ConvertAll(static totem => totem.guildId) : [];
        return new GuildWarRankMsg_55_14
        {
            info =
            [
                .. FinalRanking(hero.World).OrderBy(guild => field.Contains(guild.Id) ? field.IndexOf(guild.Id) : field.Count).Take(Best)
                    .Select(static (guild, i) => new PGuildWarRank { pos = (byte)(i + 1), guildId = guild.Id, name = guild.Name }),
            ],
        };
    }

    public static void On(Hero hero, Journey journey)
    {
        if (journey.Map != MapTypeConst.GUILDPROMOTION) return;
        var guild = NeedWar(hero, WarStage.Promotion, WarStage.LastTurn);
        Need(!guild.Record<Campaign>().IsSettled, No.Over);
        journey.To = new TotemField(hero, guild);
    }

    /// <summary>The melee's points of a guild: the players' own, and some for all the others.</summary>
    internal static uint PointsOf(Guild guild) =>
        (uint)guild.Members.Where(member => !member.IsPlayer(guild.World)).Sum(static member => Standings.MadeUp(member.Id, 10)) * Scrum.PointsAKill
        + (uint)guild.Record<Campaign>().Points.Values.Sum(static points => points);

    internal static List<(int Place, Guild Who, uint Figure)> Ranking(World world) => Standings.Of(Guild.In(world), PointsOf);

    private static IEnumerable<Guild> FinalRanking(World world) =>
        Standings.Of(Guild.In(world), static guild => PointsOf(guild) + (uint)guild.Record<Campaign>().FieldPoints.Values.Sum(static points => points))
            .Select(static line => line.Who);

    private static Guild NeedWar(Hero hero, WarStage from, WarStage to)
    {
        hero.NeedGate(UIGuideConst.UI_GUIDE_GUILD_BATTLE);
        var (guild, stage) = (hero.NeedGuild(), StageIn(hero.World).Stage);
        Need(stage >= from && stage <= to, No.NotNow);
        return guild;
    }

    private static void Muster(Guild guild)
    {
        Settle(guild);
        var campaign = guild.Record<Campaign>();
        foreach (var hero in guild.Heroes) MailGoals(hero, campaign);
        campaign.Points = [];
        campaign.Kills = [];
        campaign.FieldPoints = [];
        campaign.Claimed = [];
        campaign.Dents = [];
        campaign.IsSettled = false;
    }

    /// <summary>Those that were reached and not claimed.</summary>
    private static void MailGoals(Hero hero, Campaign campaign)
    {
        var (points, claimed) = (campaign.Points.GetValueOrDefault(hero.Id), campaign.Claimed.GetValueOrDefault(hero.Id) ?? []);
        var left = Rows<SysGuildGoalReward>().Where(goal => goal.unikey <= points && !claimed.Contains((ushort)goal.unikey)).ToList();
        if (left is []) return;
        hero.GuildMail("Your goals in the guild war", LedgerRules.LeftBehind, left.SelectMany(static goal => Items(goal.reward)));
        campaign.Claimed[hero.Id] = [.. claimed, .. left.Select(static goal => (ushort)goal.unikey)];
    }

    private static void ShowStage(World world)
    {
        if (world.Clock.IsSkippingDays) return;
        foreach (var hero in world.Online) ShowStage(hero);
    }

    private static void ShowStage(Hero hero)
    {
        var (stage, ends) = StageIn(hero.World);
        if (stage is WarStage.Promotion or WarStage.LastTurn) ends = Hours.In(hero.World).Closes;
        hero.Send(new GuildWarStateMsg_55_1 { state = (byte)stage, round = 1, time = (ushort)hero.Clock.Until(ends), canJoin = hero.Guild() != null });
    }
}
