using com.game.module.Festival;

namespace Lanternvale.PracticeServer.Rules;

/// <summary>The festival's days and its board of points. Both begin anew each week.</summary>
public static class FestivalRules
{
    public const uint Basket = 400090;
    private const uint Board = 1, BuyingTheBasket = 1;
    private const int Days = 5, Gate = 344;

    private static readonly uint[] Tiers = [20, 50, 80, 110, 150];

    private static uint LoginActivity => Row<SysHoliday>((int)FestivalTab.Login).type_id;

    public static uint WeekEnd(this WorldClock clock) => clock.Midnight + (uint)(7 - ((int)clock.Date.DayOfWeek + 6) % 7) * WorldClock.Day;

    public static PLoginActivity LoginDays(Hero hero)
    {
        if (hero.Daily("festival.visit", 1) is { Left: > 0 } today) today.Use();
        return new()
        {
            id = LoginActivity, title = "Feast Days", desc = "", startTime = hero.Clock.WeekEnd() - 7 * WorldClock.Day - 1, endTime = hero.Clock.WeekEnd(),
            status = [.. Enumerable.Range(1, Days).Select(day => new PLoginActivityState
            {
                day = (byte)day, state = GiftRules.StateOf(hero.TallyOf("festival.visit").ThisWeek >= day, DayClaim(hero, day).Left == 0),
                reward = Present(day),
            })],
        };
    }

    public static object? On(Hero hero, Request_29_44 request)
    {
        if (request.id != LoginActivity) return null;
        var day = LoginDays(hero).status.Find(one => one.day == request.day) ?? throw No.SuchThing;
        GiftRules.Check(day.state);
        DayClaim(hero, day.day).Use();
        hero.Give(day.reward);
        return new GiftGetLoginActivityMsg_29_44 { id = request.id, day = request.day };
    }

    [State]
    public static GiftHolidayTaskMsg_29_100 Tasks(Hero hero) => new()
    {
        list = [new()
        {
            id = Board, time = hero.Clock.Until(hero.Clock.WeekEnd()), point = Points(hero),
            taskList = [.. Rows<SysHolidayTask>().Select(task => new PKeyValue { key = task.id, val = (uint)Progress(hero, task).Used })],
            list = [.. Tiers.Select((need, tier) => new PHolidayTaskReward
            {
                index = (byte)tier, needPoint = need, state = (byte)TierClaim(hero, tier).Used,
                list = Prize(tier).ConvertAll(static one => new PKeyValue { key = one.id, val = one.count }),
            })],
        }],
    };

    public static object On(Hero hero, Request_29_101 request)
    {
        Need(request.id == Board && request.index < Tiers.Length, No.SuchThing);
        GiftRules.Check(GiftRules.StateOf(Points(hero) >= Tiers[request.index], TierClaim(hero, request.index).Left == 0));
        TierClaim(hero, request.index).Use();
        hero.Present(Prize(request.index));
        return new GiftHolidayTaskRewardMsg_29_101 { id = Board, index = request.index };
    }

    public static void On(Hero hero, TookPart part) =>
        Count(hero, (uint)part.Guide, part.Guide == UIGuideConst.UI_JUQINGFUBEN && DungeonsAreDoubled(hero.Clock) ? 2 * part.Times : part.Times);

    public static void On(Hero hero, BoughtInMall bought)
    {
        if (bought.Item == Basket) Count(hero, BuyingTheBasket, bought.Times);
    }

    /// <summary>What was earned and not taken comes by post.</summary>
    public static void On(Hero hero, NewWeek _)
    {
        var cheer = Rows<SysHolidayTask>().Where(task => LastWeek($"task.{task.id}") >= task.num).Sum(static task => task.add);
        List<PGoodsSimple> left =
        [
            .. Enumerable.Range(1, Days).Where(day => LastWeek("visit") >= day && LastWeek($"day.{day}") == 0).SelectMany(Present),
            .. Enumerable.Range(0, Tiers.Length).Where(tier => cheer >= Tiers[tier] && LastWeek($"tier.{tier}") == 0).SelectMany(Prize),
        ];
        if (left is not [] && hero.Level >= Row<SysGuideLimitVo>(Gate).lvl) hero.Mail("The Feast of Lanterns", "Your last feast still held these for you.", left);

        long LastWeek(string count) => hero.TallyOf($"festival.{count}").LastWeek;
    }

    public static void On(Hero hero, NewVeteran _) => Count(hero, UIGuideConst.UI_JUQINGFUBEN, 6);

    private static Allowance DayClaim(Hero hero, int day) => hero.Weekly($"festival.day.{day}", 1);

    private static Allowance TierClaim(Hero hero, int tier) => hero.Weekly($"festival.tier.{tier}", 1);

    private static Allowance Progress(Hero hero, SysHolidayTask task) => hero.Weekly($"festival.task.{task.id}", task.num);

    private static uint Points(Hero hero) => (uint)Rows<SysHolidayTask>().Where(task => Progress(hero, task).Left == 0).Sum(static task => task.add);

    private static List<PGoodsSimple> Present(int day) =>
        [Item(ExchangeRules.Lantern, 1 + day), Item(400000 + day / 2), Item(GoodsConst.RANDOM_TREASUREMAP), BoundDiamonds(5 * day)];

    private static List<PGoodsSimple> Prize(int tier) => [Item(ExchangeRules.Lantern, 2 + tier), Item(tier < 3 ? 100002 : 100003, 2 + tier), Gold(10_000 * (tier + 1))];

    private static bool DungeonsAreDoubled(WorldClock clock) =>
        Row<SysHoliday>((int)FestivalTab.DoubleDungeons).time.Select(static at => new DateTime(at[0], at[1], at[2], at[3], at[4], at[5])).ToList() is [var start, var end]
        && start < clock.Date && clock.Date < end;

    private static void Count(Hero hero, uint feature, long times)
    {
        if (Rows<SysHolidayTask>().FirstOrDefault(task => task.type == feature) is not { } task
            || Progress(hero, task) is not { Left: > 0 } progress || times < 1) return;
        progress.Use((int)Math.Min(times, progress.Left));
    }
}
