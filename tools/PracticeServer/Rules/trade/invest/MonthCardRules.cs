using com.game.module.Invest;

namespace Lanternvale.PracticeServer.Rules;

/// <summary>The two cards, whose gifts are daily goals, and the elf that is sold beside them.</summary>
public static class MonthCardRules
{
    private const int Days = 30, MoonCard = 17, EvergreenCard = 18;

    public sealed class Card
    {
        /// <summary>The first day on which it no longer holds.</summary>
        public int Ends;

        /// <summary>The day of the last purchase, and the days that have begun before it: the device's clock was ahead then, or has been behind since.</summary>
        public int Bought, Turned;

        /// <summary>The days that were left, and the gifts that had ever been collected, when this day began.</summary>
        public int Left;
        public long Collected;
    }

    public static int DaysLeft(Hero hero) => Math.Max(0, hero.Record<Card>().Ends - Today(hero));

    public static void Renew(Hero hero)
    {
        var (card, today) = (hero.Record<Card>(), Today(hero));
        if (card.Left == 0) // it may run all the same, by an earlier game
        {
            card.Left = DaysLeft(hero);
            card.Collected = DailyGoalRules.EarlierClaims(hero, MoonCard);
        }
        card.Ends = today + DaysLeft(hero) + Days;
        card.Bought = today;
        card.Turned = 0;
        card.Left += Days; // those before today may still be owed: an order can come in while its hero is away
    }

    /// <summary>The gifts of the days that are over have been paid for, and come by mail when nobody has collected them.</summary>
    public static void On(Hero hero, NewDay passed)
    {
        var (card, goal, collected) = (hero.Record<Card>(), Row<SysDailyGoalVo>(MoonCard), DailyGoalRules.EarlierClaims(hero, MoonCard));
        if (hero.Clock.Today < card.Bought) card.Turned++;
        if (card.Left == 0) // whoever was saved before these were counted may have a card all the same, and that day's gift already
        {
            card.Left = Math.Max(0, card.Ends - Today(hero) + passed.DaysPassed - 1);
            card.Collected = collected;
        }
        var missed = card.Left - DaysLeft(hero) - (collected - card.Collected);
        if (missed > 0) hero.MailUnclaimed(goal.name, Items(goal.item_reward).Times(missed));
        card.Left = DaysLeft(hero);
        card.Collected = collected;
    }

    public static void On(Hero hero, DueGoals due)
    {
        if (DaysLeft(hero) > 0) due.Ids.Add(MoonCard);
        if (hero.Vip >= InvestPlanMode.VipOfUnlimitedCard) due.Ids.Add(EvergreenCard);
    }

    public static object On(Hero hero, Request_29_114 request)
    {
        var offer = Row<SysRechargeBuyVo>(request.id);
        Need(!hero.Elves().Exists(elf => elf.elfId == offer.reward[0]), No.AlreadyYours);
        hero.Pay(Items(offer.price[..1]));
        hero.Did(new Obtained(Obtained.Elf, offer.reward[0]));
        hero.Send(new GoodsTreasurePopUpMsg_5_28 { type = Obtained.Elf, id = offer.reward[0] });
        return new GiftRechargeBuyBuyMsg_29_114();
    }

    private static int Today(Hero hero) => Math.Max(hero.Clock.Today, hero.Record<Card>().Bought + hero.Record<Card>().Turned);
}
