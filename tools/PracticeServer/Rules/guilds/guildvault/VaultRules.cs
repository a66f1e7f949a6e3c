using com.game.module.GuildVault;
using com.game.module.Guild;

namespace Lanternvale.PracticeServer.Rules;

/// <summary>The race to the vault. It begins soon after a guild has signed up, against a rival that gets on at a steady pace.</summary>
public static class VaultRules
{
    public static readonly Refusal SignedUp = new(12601), TooFew = new(12602), DoorShut = new(12603);
    public const int StartsAfter = 10, Lasts = 3600, Entries = 12;

    private const byte Resting = 0, SigningUp = 1, Racing = 2;
    private const int Keepers = 10, RivalsPace = 330;

    public sealed class Race
    {
        /// <summary>0 while the guild has not signed up.</summary>
        public uint Begins;
        public int Day = -1;
        public string Rival = "";
        public bool IsFirstThrough;
        public List<Wounded> Chain = [];
        public Dictionary<ulong, uint> Entered = [];
    }

    public static object On(Hero hero, Request_126_1 _) => Describe(hero);

    public static object On(Hero hero, Request_126_2 _)
    {
        hero.NeedGate(UIGuideConst.UI_TREASURE);
        var guild = hero.NeedGuild(GuildPosition.VicePresident);
        if (Obstacle(guild) is { } refusal) throw refusal;
        SignUp(guild);
        return new GuildVaultSignMsg_126_2();
    }

    /// <summary>The window asks for it as it opens. Where no player manages the guild, it signs up when a member comes to look.</summary>
    public static object On(Hero hero, Request_126_3 _)
    {
        var guild = hero.Guild();
        if (guild is { Managers: [] } && Obstacle(guild) == null) SignUp(guild);
        var lines = guild != null ? Ranking(guild) : [];
        var own = lines.Find(line => line.Who.Id == hero.Id);
        return new GuildVaultRankMsg_126_3
        {
            pos = (byte)own.Place, hurt = own.Figure,
            list = lines.ConvertAll(line => new PGuildVaultRank { pos = (byte)line.Place, name = line.Who.Describe(hero.World).name, hurt = line.Figure }),
        };
    }

    public static void On(Hero hero, Deed deed)
    {
        if (deed is JoinedGuild or LeftGuild) hero.Send(Describe(hero));
    }

    public static void On(Hero hero, Journey journey)
    {
        if (Rows<SysGuildVaultVo>().FirstOrDefault(row => row.map == journey.Map) is not { } door) return;
        var guild = hero.NeedGuild();
        var race = RaceOf(guild);
        Need(IsOn(race, hero.Clock), No.NotNow);
        Need(door.unlock.All(before => HasFallen(race, before)) && (door.id < Keepers || race.IsFirstThrough), DoorShut);
        Need(!HasFallen(race, door.id), No.Over);
        journey.Charge(() =>
        {
            Need(race.Entered.GetValueOrDefault(hero.Id) < Entries, No.TimesLeft);
            race.Entered.Add(hero, 1);
        });
        journey.To = new Door(hero, guild, door);
    }

    private static Refusal? Obstacle(Guild guild) =>
        RaceOf(guild).Begins != 0 ? SignedUp : !MaySignUp(guild) ? No.TimesLeft : guild.FullMembers < GuildTreasureMode.FewestMembers ? TooFew : null;

    private static void SignUp(Guild guild)
    {
        var (world, race) = (guild.World, guild.Record<Race>());
        race.Begins = world.Clock.Now + StartsAfter;
        race.Day = world.Clock.Today;
        race.IsFirstThrough = false;
        race.Entered = [];
        race.Rival = world.Chance.Pick(Guild.In(world).FindAll(other => other != guild)).Name;
        race.Chain = [.. Enumerable.Range(0, Keepers).Select(static _ => new Wounded())];
        world.Clock.After(StartsAfter, () => ShowAll(guild));
        ShowAll(guild);
    }

    private static bool IsOn(Race race, WorldClock clock) => race.Begins != 0 && race.Begins <= clock.Now;

    /// <summary>Once a day; veterans as often as they like.</summary>
    private static bool MaySignUp(Guild guild) => guild.World.IsForVeterans || guild.Record<Race>().Day != guild.World.Clock.Today;

    private static ulong HealthOf(int keeper) => Row<SysMonsterVo>(Row<SysGuildVaultVo>(keeper).monster).hp;

    private static bool HasFallen(Race race, int keeper) => race.Chain[keeper - 1].Lost >= HealthOf(keeper);

    /// <summary>How many keepers the rival has beaten, and what share of the next.</summary>
    private static double RivalsWay(Race race, WorldClock clock) => (double)(clock.Now - race.Begins) / RivalsPace;

    /// <summary>One whose time is up is paid out first.</summary>
    private static Race RaceOf(Guild guild)
    {
        var race = guild.Record<Race>();
        guild.World.Clock.Shorten(ref race.Begins, StartsAfter);
        if (race.Begins == 0 || guild.World.Clock.Now < race.Begins + Lasts) return race;
        race.Begins = 0;
        foreach (var (place, member, _) in Ranking(guild))
            if (FindRow<SysGuildVaultRankVo>(place) is { } prize)
                guild.World.Find(member.Id)?.GuildMail("The race to the vault", $"You were number {place} among our strongest.", Items(prize.reward));
        return race;
    }

    private static List<(int Place, Member Who, uint Figure)> Ranking(Guild guild) =>
        Standings.Of(guild.Members, member => (uint)guild.Record<Race>().Chain.Sum(keeper => keeper.By.GetValueOrDefault(member.Id)));

    private static void ShowAll(Guild guild)
    {
        foreach (var hero in guild.Heroes.Where(static hero => !hero.IsInvented)) hero.Send(Describe(hero));
    }

    private static GuildVaultInfoMsg_126_1 Describe(Hero hero)
    {
        if (hero.Guild() is not { } guild) return new();
        var (race, clock) = (RaceOf(guild), hero.Clock);
        if (race.Begins == 0) return MaySignUp(guild) ? new() { state = SigningUp, time = clock.Until(clock.Midnight + WorldClock.Day) } : new() { state = Resting };
        if (!IsOn(race, clock)) return new() { state = Resting, time = clock.Until(race.Begins) };
        var rival = Math.Min(RivalsWay(race, clock), race.IsFirstThrough ? Keepers - 1 : Keepers);
        var isRivalThrough = !race.IsFirstThrough && rival >= Keepers - 1;
        ulong Theirs(int keeper) => (ulong)(HealthOf(keeper) * Math.Clamp(rival - keeper + 1, 0, 1));
        ulong Ours(int keeper) => race.Chain[keeper - 1].Lost;
        ulong OfTheLast() => race.IsFirstThrough ? Ours(Keepers) : Theirs(Keepers);
        return new()
        {
            state = Racing, time = clock.Until(race.Begins + Lasts), count = (byte)(Entries - race.Entered.GetValueOrDefault(hero.Id)),
            myBox = Vault(guild.Name, race.IsFirstThrough, Ours), youBox = Vault(race.Rival, isRivalThrough, Theirs),
        };

        // The last keeper is one for both.
        PGuildVault Vault(string name, bool isThrough, Func<int, ulong> lost) => new()
        {
            name = name, isBoss = (byte)(isThrough ? 1 : 0),
            list = [.. Rows<SysGuildVaultVo>().Select(row => new PGuildVaultBoss
            {
                no = row.id, lvl = (ushort)Row<SysMonsterVo>(row.monster).lvl, hpFull = HealthOf(row.id),
                hp = HealthOf(row.id) - (row.id == Keepers ? OfTheLast() : lost(row.id)),
            })],
        };
    }

    private sealed class Door(Hero fighter, Guild guild, SysGuildVaultVo row) : LastingFight(fighter, row.map, row.monster, guild.Record<Race>().Chain[row.id - 1])
    {
        private const int Lingers = 4;

        protected override void OnFelled()
        {
            var race = guild.Record<Race>();
            race.IsFirstThrough |= RivalsWay(race, World.Clock) < Keepers - 1 && Enumerable.Range(1, Keepers - 1).All(keeper => HasFallen(race, keeper));
            guild.Fund += row.guild_gold;
            var keeper = Row<SysMonsterVo>(row.monster).name;
            var (title, words) = row.id < Keepers
                ? ("A door of the vault is open", $"{keeper} has fallen. Here is your share.")
                : ("The vault is ours", $"{keeper} has fallen, and {race.Rival} came too late. The fund has grown by {row.guild_gold}, and this is your share.");
            foreach (var member in guild.Heroes.Where(static member => !member.IsInvented)) member.GuildMail(title, words, Items(row.reward_public));
        }

        protected override void OnWon(Hero hero, DungeonRewardMsg_8_5 award)
        {
            hero.Present(Items(row.reward));
            Linger(hero, Lingers);
        }

        protected override void OnLost(Hero hero) => hero.SendBack();

        protected override void OnLeft(Hero hero) => ShowAll(guild);
    }
}
