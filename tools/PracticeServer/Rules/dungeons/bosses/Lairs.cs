using System.Numerics;
using com.game.module.WildBoss;

namespace Lanternvale.PracticeServer.Rules;

/// <summary>What all kinds of boss share: where one stands, who is dead, what it leaves, and the log of that.</summary>
public static class Lairs
{
    private const int LongestLog = 30, Finds = 2, Scraps = 3;

    public sealed class Annals
    {
        /// <summary>The dead, by boss id.</summary>
        public Dictionary<uint, uint> BackAt = [];

        /// <summary>By group, the newest first.</summary>
        public Dictionary<int, List<PVipBossLog>> Kills = [];
    }

    public static IEnumerable<SysWildBossVo> In(int group) => Rows<SysWildBossVo>().Where(boss => boss.group == group);

    public static SysWildBossVo? At(uint map) => Rows<SysWildBossVo>().FirstOrDefault(boss => boss.map == map);

    /// <summary>Every boss waits in the middle of its map.</summary>
    public static Vector2 Middle(uint map) => GameContent.Map(map) is { } ground ? new(ground.tileCol / 2, ground.tileRow / 2) : default;

    public static bool IsDead(World world, SysWildBossVo boss) => world.Record<Annals>().BackAt.ContainsKey(boss.unikey);

    /// <summary>Tickets, and diamonds for those that are missing.</summary>
    public static void PayTickets(Hero hero, uint ticket, int needed, uint price)
    {
        var held = (int)Math.Min(hero.Count(ticket), needed);
        hero.Pay(Item(ticket, held), Diamonds(Row<SysPriceVo>(price).diam[0] * (needed - held)));
    }

    /// <summary>Some of what the boss's tab shows, and scraps of the cards that are found at its place.</summary>
    public static List<PGoodsSimple> Loot(Hero hero, SysWildBossVo boss, Beast beast)
    {
        uint[] found = [.. Enumerable.Range(0, Finds).Select(_ => hero.Chance.Pick(hero.ForJob(boss.show_reward2 is [] ? boss.show_reward : boss.show_reward2)))];
        var scraps = Rows<SysBossCard>().Where(card => card.id == boss.monster || card.guild[0][0] == boss.map).Select(static card => Item(card.fragment, Scraps));
        var loot = hero.Give([.. found.Select(static goods => Item(goods)), .. scraps]);
        hero.Send(new MapSelfDropMsg_4_21 { id = beast.Id, monId = beast.Kind, x = beast.Tile.X, y = beast.Tile.Y, goods = loot });
        Log(hero, boss, found[0], hero.Clock.Now);
        return loot;
    }

    /// <summary>The cast has been busy before the first player came.</summary>
    public static object On(Hero hero, Request_8_66 request)
    {
        var kills = hero.World.Record<Annals>().Kills;
        if (!kills.ContainsKey(request.type))
            foreach (var (i, (boss, other)) in In(request.type).Zip(hero.World.Cast.Near(hero, 4)).Index())
                Log(other, boss, other.ForJob(boss.show_reward)[i], hero.Clock.Now - (uint)(5 - i) * 2711);
        var log = kills.GetValueOrDefault(request.type, []);
        return new DungeonVipBossLogMsg_8_66
        {
            type = request.type, latestTimestamp = log.FirstOrDefault()?.mTime ?? 0, logList = log.FindAll(kill => kill.mTime > request.lastTimestamp),
        };
    }

    private static void Log(Hero hero, SysWildBossVo boss, uint goods, uint time)
    {
        var kills = hero.World.Record<Annals>().Kills;
        var kill = new PVipBossLog { mTime = time, roleName = hero.Name, mapId = (uint)boss.map, goodsId = goods };
        kills[boss.group] = [kill, .. kills.GetValueOrDefault(boss.group, []).Take(LongestLog - 1)];
    }
}
