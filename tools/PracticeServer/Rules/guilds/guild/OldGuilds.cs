using com.game.module.Guild;
using static com.game.module.Guild.GuildPosition;

namespace Lanternvale.PracticeServer.Rules;

/// <summary>The guilds that the valley has before any player comes: those of the cast, and twenty more of extras.</summary>
public static class OldGuilds
{
    public const uint KettleClub = 4;
    private const ulong FirstExtra = 800_001;

    private static readonly (string Name, string Notice)[] Plaques =
    [
        (Cast.NightReaders, "We meet after dark. Bring a book, or at least a bookmark."),
        (Cast.ThirdStep, "Mind them. That is all we ask."),
        (Cast.Netters, "Catch, admire, release. Nets are provided."),
        (Cast.KettleClub, "Whoever empties the kettle fills the kettle. Robbers are seen to after supper."),
        ("Risers", "The morning meeting is at four in the afternoon."), ("Ladles", "Stir left. We have had words about this."),
        ("Socks", ""), ("Turnips", "Roots first."), ("Wicks", "A little off the top, every night."),
        ("Hatless", "Have you seen ours?"), ("Bait", "Do not bring sandwiches to the rock."), ("Owls", "Who?"),
        ("Seconds", "All are welcome who are hungry again."), ("Rats", ""), ("Hush", "..."), ("Ringers", "On the hour, roughly."),
        ("Puddles", "No puddle too deep."), ("Buttons", "None of us match."), ("Stubs", "Still burning."),
        ("Hedges", "Mostly hedges."), ("Detour", "We will get there."), ("Crumbs", "Leave no biscuit behind."),
        ("Bricks", "For cold feet of every kind."), ("Fog", "One, so far."),
    ];

    private static readonly string[] Heads = ["Ada", "Bo", "Co", "Del", "El", "Fi", "Gre", "Ho", "I", "Jo", "Ki", "La", "Mi", "Ne", "O", "Pru", "Qui"];
    private static readonly string[] Tails = ["bel", "brin", "dan", "der", "la", "len", "mo", "na", "ric", "sy", "tha", "vin", "wen"];

    internal static List<Guild> Make(World world)
    {
        var extras = 0;
        List<Guild> all = [.. Plaques.Select((plaque, i) => Found((uint)i + 1, plaque.Name, plaque.Notice)), Found(GuildMode.SchoolId, "School", "All are welcome.")];
        all[^1].LetsAllIn = true;
        var kettle = all[(int)KettleClub - 1];
        kettle.Level = 2;
        kettle.Fund = 36_000;
        kettle.Activity = 1_240;
        kettle.LowestLevel = GuildConst.MIN_AUTO_CHANGE_LEVEL;
        kettle.Applicants = [.. Enumerable.Range(0, 4).Select(_ => Extra(Trainee))];
        return all;

        Guild Found(uint id, string name, string notice)
        {
            var guild = new Guild
            {
                World = world, Id = id, Name = name, Notice = notice, Level = (byte)(1 + id * 7 % 4), Fund = 9_000,
                LowestLevel = (byte)(id % 6 == 0 ? 60 : 15),
            };
            guild.Members = [.. Cast.Personas.Index().Where(one => one.Item.Guild == name).Select(static one => new Member
            {
                Id = Cast.FirstId + (ulong)one.Index, Name = one.Item.Name,
                Post = one.Item.Leads ? President : one.Item.Level switch { >= 145 => VicePresident, >= 120 => EliteMember, >= 48 => NormalMember, _ => Trainee },
            })];
            if (guild.Count(President) == 0) guild.Members.Insert(0, Extra(President));
            for (var i = 0; i < (id == KettleClub ? 10 : 2 + id % 5); i++) guild.Members.Add(Extra(i == 0 ? EliteMember : i % 4 == 3 ? Trainee : NormalMember));
            guild.Founder = guild.President.Name;
            foreach (var member in guild.Members.OrderBy(static member => member.Post))
                guild.Write(member == guild.President ? Guild.Entry.Founded : Guild.Entry.Joined, member.Name);
            foreach (var (i, line) in guild.Log.Index()) line.time -= (uint)((i + 1) * (7 * WorldClock.Hour + 13 * WorldClock.Minute));
            return guild;
        }

        Member Extra(GuildPosition post) => new()
        {
            Id = FirstExtra + (ulong)++extras, Name = Heads[extras % Heads.Length] + Tails[extras % Tails.Length], Post = post,
            Job = (byte)(1 + extras % 3), Vip = (byte)(extras * 5 % 7), Level = (ushort)(50 + extras * 37 % 90), Devotion = (uint)(extras * 613 % 4000),
            AwaySince = extras % 3 == 0 ? 0 : world.Clock.Now - (uint)(extras * extras % 97 * 40 * WorldClock.Minute + 600),
        };
    }
}
