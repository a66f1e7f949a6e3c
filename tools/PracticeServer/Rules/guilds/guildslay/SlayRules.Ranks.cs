namespace Lanternvale.PracticeServer.Rules;

// The two rankings, and the pay at midnight.
public static partial class SlayRules
{
    private const uint ByShare = 2, MostOfAnExtra = 9_000;

    public static object On(Hero hero, Request_98_3 _)
    {
        if (hero.Guild() is not { } guild) return new GuildSlayMyRankInfoMsg_98_3();
        var ours = Hunts(hero.World).Find(line => line.Who == guild);
        var own = Hunters(guild).Find(line => line.Who.Id == hero.Id);
        return new GuildSlayMyRankInfoMsg_98_3
        {
            rank = (ushort)ours.Place, damage = ours.Figure, badge = (byte)BandOf(hero.World, ours.Place).id,
            personalRank = (ushort)own.Place, personalDamage = own.Figure,
        };
    }

    public static object On(Hero hero, Request_98_9 request)
    {
        var (page, pages) = Hunts(hero.World).Leaf(request.page);
        return new GuildSlayRankMsg_98_9
        {
            page = request.page, pageSum = pages,
            list = page.ConvertAll(line => new PGuildSlayRank
            {
                pos = (ushort)line.Place, serverId = 1, name = line.Who.Name, damage = line.Figure, badge = (byte)BandOf(hero.World, line.Place).id,
            }),
        };
    }

    public static object On(Hero hero, Request_98_12 request)
    {
        var (page, pages) = (hero.Guild() is { } guild ? Hunters(guild) : []).Leaf(request.page);
        return new GuildSlayPersonalRankMsg_98_12
        {
            page = request.page, pageSum = pages,
            list = page.ConvertAll(line => new PGuildSlayPersonalRank
            {
                rank = (ushort)line.Place, id = line.Who.Id, name = line.Who.Describe(hero.World).name, guildPos = (byte)line.Who.Post, damage = line.Figure,
            }),
        };
    }

    /// <summary>The prize for one's own harm comes along, unless it has been claimed.</summary>
    public static void On(World world, NewDay passed)
    {
        if (Guild.In(world).TrueForAll(static guild => guild.Record<Hunt>().Harm.Count == 0)) return;
        foreach (var (place, guild, _) in Hunts(world))
        {
            var (band, harm, pay) = (BandOf(world, place), guild.Record<Hunt>().Harm, PayOf(guild));
            foreach (var hunter in guild.Heroes.Where(hero => harm.ContainsKey(hero.Id)))
            {
                var isOwed = harm[hunter.Id] >= pay.hurt && hunter.Record<Hunter>().PaidFor != world.Clock.Today - passed.DaysPassed;
                hunter.GuildMail("The last hunt", $"The guild came in place {place}: {band.name}.", [.. Items(band.goods), .. isOwed ? Items(pay.goods) : []]);
            }
            harm.Clear();
        }
    }

    private static uint HarmOf(Guild guild, Member member) =>
        member.IsPlayer(guild.World) ? guild.Record<Hunt>().Harm.GetValueOrDefault(member.Id) : Standings.MadeUp(member.Id, MostOfAnExtra);

    private static uint HarmOf(Guild guild) => (uint)guild.Members.Sum(member => HarmOf(guild, member));

    private static List<(int Place, Guild Who, uint Figure)> Hunts(World world) => Standings.Of(Guild.In(world), HarmOf);

    private static List<(int Place, Member Who, uint Figure)> Hunters(Guild guild) => Standings.Of(guild.Members, member => HarmOf(guild, member));

    private static SysGuildSlayRankRewardVo BandOf(World world, int place) =>
        Rows<SysGuildSlayRankRewardVo>()
            .FirstOrDefault(band => place > 0 && place <= (band.rank[0] == ByShare ? band.rank[1] * Guild.In(world).Count / 100 : band.rank[1]))
        ?? Rows<SysGuildSlayRankRewardVo>().Last();
}
