using com.game.module.CrossBoss;
using com.game.module.WildBoss;

namespace Lanternvale.PracticeServer.Rules;

/// <summary>The bosses that all players share, in the field, at home, evil or abroad: one that is felled stays away until its next hour.</summary>
public static class LairRules
{
    public const int Room = 8, DoormansFee = 100;

    public static readonly Refusal Crowded = new(5800);

    private const uint FelledRumour = 1, AwayRumour = 11;
    private const double Falling = 3, Showing = 3;
    private const string EvilKills = "bosses.evil";

    public sealed class Followed { public List<ushort> Bosses = []; }

    private sealed class Watch { public Alarm? Alarm; }

    public static void On(World world, Started _)
    {
        foreach (var (id, time) in world.Record<Lairs.Annals>().BackAt.ToList())
            if (FindRow<SysWildBossVo>(id) is { } boss) Await(world, boss, Math.Min(time, NextHour(world.Clock, boss))); // the device's clock may have been ahead
    }

    public static void On(Hero hero, NewVeteran _) => hero.Give(Item(BossWays.CrossTicket, 5), Item(GoodsConst.HellBossTicket, 3));

    /// <summary>Who signs in again where it was has paid already.</summary>
    public static void On(Hero hero, Journey journey)
    {
        if (Lairs.At(journey.Map) is not { group: not BossGroup.Vip } boss || hero.Map == journey.Map) return;
        Need(Crowd(hero.World, journey.Map).Count() < Room, Crowded);
        if (boss.group == BossGroup.CrossServer) Lairs.PayTickets(hero, BossWays.CrossTicket, boss.hard, BossWays.CrossTicketPrice);
        else if (boss.group == BossGroup.Home && BossHomeMode.MayPay(hero.Vip, boss.type)) hero.Pay(Diamonds(DoormansFee));
        else if (boss.group == BossGroup.Home) Need(hero.Vip >= boss.type + BossWays.VipAboveLayer, No.Vip);
    }

    public static void On(Hero hero, Arrived _)
    {
        if (hero.Place is not { } place || Lairs.At(place.Map) is not { group: not BossGroup.Vip } boss) return;
        Wake(place, boss);
        if (Lairs.IsDead(hero.World, boss)) hero.Send(Away(hero, boss));
        string? told = null;
        hero.Note<Watch>().Alarm?.Cancel();
        hero.Note<Watch>().Alarm = hero.Every(1, () =>
        {
            var target = Lairs.IsDead(hero.World, boss) ? $"nobody until {HourOfReturn(hero, boss)}" : Living(place, boss)?.Foe?.Name ?? "nobody";
            if (target != told) hero.Send(new FieldBossTargetMsg_58_6 { name = told = target });
        });
    }

    public static void On(Hero hero, Departed _) => hero.Note<Watch>().Alarm?.Cancel();

    public static void On(Hero hero, Slain slain)
    {
        if (Lairs.At(hero.Place?.Map ?? 0) is not { } boss || boss.monster != slain.Beast.Kind) return;
        if (boss.group != BossGroup.Vip)
        {
            Bury(hero.World, boss);
            hero.World.Tell(ChatRules.Rumour(FelledRumour, [hero.Id, hero.Name], [boss.monster]));
        }
        if (boss.group is BossGroup.Evil or BossGroup.CrossServer) EndTheHunt(hero, hero.Place!, boss);
        if (boss.group == BossGroup.Evil)
        {
            if (hero.Daily(EvilKills, BossHomeMode.RewardsADay) is not { Left: > 0 } rewards) return;
            rewards.Use();
            hero.Did(new TookPart(UIGuideConst.UI_GUIDE_RAND_EVEL));
        }
        else if (boss.group == BossGroup.Field) hero.Did(new TookPart(UIGuideConst.UI_GUIDE_WILDBOSS));
        var loot = Lairs.Loot(hero, boss, slain.Beast);
        if (boss.group is BossGroup.Evil or BossGroup.Vip) hero.After(Falling, () => hero.ShowReward(loot)); // at the others the client sums it up by itself
    }

    public static object On(Hero hero, Request_58_1 request) => new FieldBossInfoMsg_58_1
    {
        info =
        [
            .. Lairs.In(BossGroup.Field).Where(boss => boss.map == request.mapid).Select(boss => new PFieldBoss
            {
                id = (byte)boss.id, mapId = request.mapid, state = StateOf(hero, boss), curNum = (byte)Crowd(hero.World, request.mapid).Count(), maxNum = Room,
                curGuildNum = (byte)Crowd(hero.World, request.mapid).Count(other => other.Portrait().guildId is not 0 and var guild && guild == hero.Portrait().guildId),
                maxGuildNum = Room,
            }),
        ],
    };

    public static object On(Hero hero, Request_58_4 _) =>
        new FieldBossStatusMsg_58_4 { list = [.. Lairs.In(BossGroup.Field).Select(boss => new PKeyValue { key = boss.unikey, val = StateOf(hero, boss) })] };

    public static object On(Hero hero, Request_58_7 _) => new FieldBossFollowListMsg_58_7 { list = hero.Record<Followed>().Bosses };

    public static object On(Hero hero, Request_58_8 request)
    {
        var followed = hero.Record<Followed>().Bosses;
        followed.Remove(request.id);
        if (request.type == WildBossMode.Follow) followed.Add(request.id);
        return new FieldBossFollowMsg_58_8 { id = request.id, type = request.type };
    }

    public static object On(Hero hero, Request_127_1 request) => new BossHomeInfoMsg_127_1
    {
        layer = request.layer, bossInfo = [.. Lairs.In(BossGroup.Home).Select(boss => new PBossHome { bossId = (uint)boss.monster, state = StateOf(hero, boss) })],
    };

    public static object On(Hero hero, Request_92_1 _) => new CrossBossInfoMsg_92_1
    {
        list =
        [
            .. Lairs.In(BossGroup.CrossServer).Select(boss => new PCrossBoss
            {
                id = boss.unikey, state = Lairs.IsDead(hero.World, boss) ? CrossServerBossMode.Dead : (byte)1, refreshTime = BackAt(hero, boss),
            }),
        ],
    };

    public static object On(Hero hero, Request_114_1 _)
    {
        var own = Lairs.In(BossGroup.Evil).Where(boss => boss.type == 1 || Row<SysMonsterVo>((uint)boss.monster).lvl <= hero.Level).Max(static boss => boss.type);
        return new RandEvilInfoMsg_114_1 { times = (byte)hero.Daily(EvilKills).Used, list = Layer(own), preList = Layer(own + 1) };

        List<PRandEvil> Layer(int layer) =>
        [
            .. Lairs.In(BossGroup.Evil).Where(boss => boss.type == layer).Select(boss => new PRandEvil
            {
                mapid = (uint)boss.map, name = Row<SysMapVo>((uint)boss.map).name, rebornTime = Math.Max(BackAt(hero, boss), hero.Clock.Now) - hero.Clock.Now,
            }),
        ];
    }

    private static uint BackAt(Hero hero, SysWildBossVo boss) => hero.World.Record<Lairs.Annals>().BackAt.GetValueOrDefault(boss.unikey);

    private static string HourOfReturn(Hero hero, SysWildBossVo boss) => $"{TimeSpan.FromSeconds(BackAt(hero, boss) - hero.Clock.Midnight):hh\\:mm}";

    private static ChatRumorMsg_10_7 Away(Hero hero, SysWildBossVo boss) => ChatRules.Rumour(AwayRumour, [boss.monster], [HourOfReturn(hero, boss)]);

    /// <summary>Once the loot has been seen, whoever stands there is told that it is over. In the field and at home the main screen says so.</summary>
    private static void EndTheHunt(Hero hero, Place place, SysWildBossVo boss) => hero.World.Clock.After(Falling + Showing, () =>
    {
        if (Lairs.IsDead(hero.World, boss)) place.Tell(Away(hero, boss));
    });

    private static byte StateOf(Hero hero, SysWildBossVo boss) => (byte)(Lairs.IsDead(hero.World, boss) ? WildBossMode.Dead : 1);

    private static IEnumerable<Hero> Crowd(World world, uint map) => world.Places[map].Visitors.Concat(world.Places[map].Folk.Select(static one => one.Hero));

    private static IEnumerable<Hero> Followers(World world, SysWildBossVo boss) => world.Online.Where(hero => hero.Record<Followed>().Bosses.Contains((ushort)boss.id));

    private static Beast? Living(Place place, SysWildBossVo boss) => place.Beasts.Find(beast => beast.IsAlive && beast.Kind == boss.monster);

    private static void Wake(Place place, SysWildBossVo boss)
    {
        if (Lairs.IsDead(place.World, boss) || Living(place, boss) != null) return;
        place.Beasts.RemoveAll(beast => beast.Kind == boss.monster);
        place.Spawn((uint)boss.monster, Lairs.Middle(place.Map));
    }

    private static void Bury(World world, SysWildBossVo boss)
    {
        Await(world, boss, NextHour(world.Clock, boss));
        foreach (var hero in Followers(world, boss)) hero.Send(new FieldBossShowIconMsg_58_5());
        foreach (var hero in world.Online)
            if (ListOf(hero, boss.group) is { } list) hero.Send(list);
    }

    /// <summary>For who has it open: the way to some of them costs something. The client asks anew by itself only at the hours of their return.</summary>
    private static object? ListOf(Hero hero, int group) => group switch
    {
        BossGroup.Field => On(hero, new Request_58_4()),
        BossGroup.Home => On(hero, new Request_127_1()),
        BossGroup.CrossServer => On(hero, new Request_92_1()),
        _ => null,
    };

    private static uint NextHour(WorldClock clock, SysWildBossVo boss) => (uint)(clock.Midnight + BossSchedule.Next(boss.time, (int)(clock.Now - clock.Midnight)));

    private static void Await(World world, SysWildBossVo boss, uint back)
    {
        world.Record<Lairs.Annals>().BackAt[boss.unikey] = back;
        world.Clock.After(back - world.Clock.Seconds, () => Return(world, boss));
    }

    private static void Return(World world, SysWildBossVo boss)
    {
        world.Record<Lairs.Annals>().BackAt.Remove(boss.unikey);
        Wake(world.Places[(uint)boss.map], boss);
        foreach (var hero in Followers(world, boss))
        {
            hero.Send(new FieldBossBornNotifyMsg_58_9 { list = [(ushort)boss.id] });
            hero.Send(new FieldBossShowIconMsg_58_5 { show = true });
        }
    }
}
