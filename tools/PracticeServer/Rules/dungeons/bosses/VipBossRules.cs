using com.game.module.WildBoss;

namespace Lanternvale.PracticeServer.Rules;

/// <summary>A boss for a VIP alone, a few times a day and for tickets.</summary>
public static class VipBossRules
{
    private const byte VisitsADay = 3;

    [State]
    public static DungeonVipBossInfoMsg_8_65 VisitsLeft(Hero hero) =>
        new() { remainTimes = hero.Vip < HellBossMode.LeastVip ? (byte)0 : (byte)Visits(hero).Left, totalTimes = VisitsADay };

    public static void On(Hero hero, Journey journey)
    {
        if (Lairs.At(journey.Map) is not { group: BossGroup.Vip } boss) return;
        Need(hero.Vip >= HellBossMode.LeastVip, No.Vip);
        journey.Charge(() => Visits(hero).Use(pay: () => Lairs.PayTickets(hero, GoodsConst.HellBossTicket, boss.hard, HellBossMode.TicketPrice)));
        journey.To = new Audience(hero.World, journey.Map) { WaitsToBeAsked = false, Waves = [new(new Pack((uint)boss.monster, At: Lairs.Middle(journey.Map)))] };
    }

    private static Allowance Visits(Hero hero) => hero.Daily("bosses.vip", VisitsADay);

    /// <summary>What the boss has left lies on the ground, so there is no award, only a little time to gather it.</summary>
    private sealed class Audience(World world, uint map) : Instance(world, map)
    {
        private const int SecondsToGather = 15;

        protected override void OnWon(Hero hero, DungeonRewardMsg_8_5 award) => Linger(hero, SecondsToGather);
    }
}
