namespace Lanternvale.PracticeServer.Rules;

/// <summary>The guilds' own map: the beast, the robbers who come for the kettle, and the mine task.</summary>
public static class HearthRules
{
    public const uint
        Hearth = MapTypeConst.Guild_MAP,
        Hideout = MapTypeConst.Guild_Robber_MAP,
        RobberNpc = 100139,
        FirstRobber = 900_301,
        Seam = 40135;
    public const int FightsEach = 3, PointsASeam = 40;
    public static readonly Timetable Robbers = new(hour: 19, minutes: 30), Mine = new(hour: 12, minutes: 30);

    private const uint Robber = 971001, Henchman = 971002, MineTiers = 1000007, Wicks = 1;
    private const int MineGuide = 188;
    private const ushort TellsScore = 1;
    private static readonly (ushort X, ushort Y)[] Lurks = [(35, 22), (44, 23)];

    /// <summary>Of the present rounds.</summary>
    public sealed class Doings
    {
        public Dictionary<uint, byte> Fights = [];
        public uint Score;
        public HashSet<ulong> Miners = [];
    }

    private sealed class Errand
    {
        public uint Robber;

        /// <summary>The robber against whom the hero has just called the guild.</summary>
        public uint Called;

        /// <summary>The spot at the hearth from which the hero has set out; none for who comes from elsewhere.</summary>
        public Spot? Start;

        public Spot? WayHome;
    }

    public static void On(World world, Started _)
    {
        Robbers.Keep(world, () => Turn(world, ShowRobbers, static guild => guild.Record<Doings>().Fights.Clear()), () => Turn(world, ShowRobbers));
        Mine.Keep(world, () => Turn(world, ShowMine), () => Turn(world, ShowMine, PayMiners));
    }

    public static void On(Hero hero, Deed deed)
    {
        if (deed is JoinedGuild or LeftGuild) ShowAll(hero);
        if (deed is LeftGuild && hero.Map == Hearth) hero.SendBack();
    }

    public static void On(Hero hero, Entered _)
    {
        if (hero.Guild() != null) ShowAll(hero);
    }

    /// <summary>Who has fallen to the robbers wakes up in town, and sets out anew from there.</summary>
    public static void On(Hero hero, Arrived arrival)
    {
        var errand = hero.Note<Errand>();
        if (arrival.Place.Map == Hearth)
        {
            hero.WayBack = errand.WayHome ?? (hero.WayBack is { Map: Hearth } ? null : hero.WayBack);
            ShowAll(hero);
        }
        if (arrival.Place is not RobberFight) errand.WayHome = null;
    }

    /// <summary>The request for the hideout names the robber.</summary>
    public static void On(Hero hero, Request_4_1 request) => hero.Note<Errand>().Robber = request.npc;

    public static void On(Hero hero, Journey journey)
    {
        if (journey.Map == Hearth) hero.NeedGuild();
        if (journey.Map != Hideout) return;
        journey.To = FightToHelpIn(hero) ?? Begin(hero);
        hero.Note<Errand>().Called = 0;
        hero.Note<Errand>().Start = hero.Map == Hearth ? new(Hearth, hero.X, hero.Y) : null;
        hero.Did(new TookPart(UIGuideConst.UI_GUILD_ROBBER));
    }

    public static object On(Hero hero, Request_31_56 request) =>
        new GuildRobberMapInfoMsg_31_56 { npc = request.npc, num = hero.Guild()?.Record<Doings>().Fights.GetValueOrDefault(request.npc) ?? 0, maxNum = FightsEach };

    public static object On(Hero hero, Request_31_58 request)
    {
        NeedRobber(hero, request.npcId);
        hero.Note<Errand>().Called = request.npcId;
        return hero.TellOthers(hero.Audience(ChatRules.ToGuild), hero.Sign(new GuildRobberInvitationMsg_31_58 { npcId = request.npcId }));
    }

    /// <summary>The beast grows with the guild.</summary>
    public static object On(Hero hero, Request_31_63 _) => new GuildAnimalMsg_31_63 { lvl = hero.Guild()?.Level ?? 0 };

    public static void On(Hero hero, Gathered gathered)
    {
        if (gathered.Row != Seam || !Mine.In(hero.World).IsOpen || hero.Guild() is not { } guild) return;
        var doings = guild.Record<Doings>();
        if (doings.Miners.Add(hero.Id)) hero.Did(new TookPart(MineGuide));
        gathered.Shares.Add(Item(Wicks, PointsASeam));
        guild.Tell(new GuildMineScoreMsg_31_62 { score = doings.Score += PointsASeam });
    }

    /// <summary>Whoever follows a call comes into the caller's fight.</summary>
    private static RobberFight? FightToHelpIn(Hero hero) => hero.NeedGuild().Heroes.Select(static mate => (mate.Destination ?? mate.Place) as RobberFight)
        .FirstOrDefault(fight => fight is { Result: null, Called: not 0 } && fight.Called == hero.Note<Errand>().Robber);

    private static RobberFight Begin(Hero hero)
    {
        var errand = hero.Note<Errand>();
        var fights = NeedRobber(hero, errand.Robber);
        fights[errand.Robber] = (byte)(fights.GetValueOrDefault(errand.Robber) + 1);
        return new(hero.World, errand.Called);
    }

    private static Dictionary<uint, byte> NeedRobber(Hero hero, uint robber)
    {
        var fights = hero.NeedGuild().Record<Doings>().Fights;
        Need(Robbers.In(hero.World).IsOpen, No.NotNow);
        Need(robber - FirstRobber < Lurks.Length, No.SuchThing);
        Need(fights.GetValueOrDefault(robber) < FightsEach, No.TimesLeft);
        return fights;
    }

    private static void Turn(World world, Action<Hero> show, Action<Guild>? settle = null)
    {
        if (settle != null) Guild.In(world).ForEach(settle);
        foreach (var hero in world.Online.Where(static hero => hero.Guild() != null)) show(hero);
    }

    private static void ShowAll(Hero hero)
    {
        ShowRobbers(hero);
        ShowMine(hero);
    }

    private static void ShowRobbers(Hero hero)
    {
        var areOut = hero.Guild() != null && Robbers.In(hero.World).IsOpen;
        hero.Send(new GuildRobberStateMsg_31_57 { state = (byte)(areOut ? 1 : 0) });
        if (hero.Place?.Map != Hearth) return;
        var robbers = Lurks.Select(static (spot, i) => new PMapNpc { id = FirstRobber + (uint)i, npcId = RobberNpc, x = spot.X, y = spot.Y }).ToList();
        hero.Send(areOut ? new MapNpcEnterMsg_4_36 { npcs = robbers } : new MapNpcLeaveMsg_4_37 { ids = robbers.ConvertAll(static robber => robber.id) });
    }

    private static void ShowMine(Hero hero)
    {
        var (round, guild) = (Mine.In(hero.World), hero.Guild());
        hero.Send(round.IsOpen && guild != null ? new GuildMineStateMsg_31_61 { state = 1, restTime = hero.Clock.Until(round.Closes) } : new());
        hero.Send(new GuildMineScoreMsg_31_62 { score = guild?.Record<Doings>().Score ?? 0 });
    }

    private static void PayMiners(Guild guild)
    {
        var doings = guild.Record<Doings>();
        var tier = Rows<SysGiftVo>().Last(row => row.id == MineTiers && row.type <= doings.Score);
        foreach (var miner in guild.Heroes.Where(hero => doings.Miners.Contains(hero.Id)))
        {
            var share = Items(miner.ForJob(tier.goods));
            if (miner.CanAnswer) miner.ShowReward(miner.Give(share), TellsScore);
            else miner.GuildMail("The mine is shut", $"The guild has dug {doings.Score} wicks. This is your share.", share);
        }
        doings.Score = 0;
        doings.Miners = [];
    }

    /// <summary>For who has set out at the hearth, the way out leads back to that spot, and only from there home.</summary>
    private sealed class RobberFight : Instance
    {
        public RobberFight(World world, uint called) : base(world, Hideout)
        {
            Called = called;
            Waves = [new(new Pack(Robber), new Pack(Henchman, 2))];
        }

        /// <summary>The robber against whom the guild has been called; 0 for who fights alone.</summary>
        public uint Called { get; }

        protected override void OnEntered(Hero hero)
        {
            var errand = hero.Note<Errand>();
            if (errand.Start != null && hero.WayBack != errand.Start)
            {
                errand.WayHome = hero.WayBack;
                hero.WayBack = errand.Start;
            }
        }

        protected override void OnWon(Hero hero, DungeonRewardMsg_8_5 award) => hero.Send(new GuildRobberRewardMsg_31_55
        {
            list = hero.Give(Gold(3000), Item(DevotionRules.Devotion, 30)), extraReward = hero.Chance.Hits(3000) ? hero.Give(Item(100002)) : [],
        });
    }
}
