namespace Lanternvale.PracticeServer.Rules;

/// <summary>Plans that are bought once and pay at certain levels.</summary>
public static class InvestmentRules
{
    private const int ForMoney = 1, VeteransPlan = 2;
    private const byte Due = 1, Claimed = 2;

    public sealed class Plans
    {
        public List<int> Groups = [], ClaimedSteps = [];
    }

    public static void On(Hero hero, NewVeteran _) => hero.Record<Plans>().Groups.Add(VeteransPlan);

    public static object On(Hero hero, Request_29_11 _) => new GiftInvestmentPlanInfoMsg_29_11 { info = Steps(hero) };

    public static object On(Hero hero, Request_29_12 request)
    {
        var plan = Row<SysInvestmentVo>(request.id);
        Need(plan.price is [[not ForMoney, _, _]], No.SuchThing);
        Need(hero.Vip >= plan.vip_limit, No.Vip);
        Need(!hero.Record<Plans>().Groups.Contains(plan.group), No.AlreadyYours);
        hero.Pay(Diamonds(plan.price[0][2]));
        Join(hero, plan);
        return new GiftBuyInvestmentPlanMsg_29_12();
    }

    public static void On(Hero hero, Purchase purchase)
    {
        foreach (var plan in Rows<SysInvestmentVo>())
            if (plan.price is [[ForMoney, _, var price]] && !hero.Record<Plans>().Groups.Contains(plan.group) && purchase.Take(price)) Join(hero, plan);
    }

    public static object On(Hero hero, Request_29_13 request)
    {
        var step = Steps(hero).Find(step => step.id == request.id) ?? throw No.SuchThing;
        Need(step.state == Due, step.state == Claimed ? No.AlreadyYours : No.Level);
        hero.Record<Plans>().ClaimedSteps.Add(step.id);
        hero.Give(Items(Row<SysInvestmentVo>(step.id).goods));
        return new GiftGetInvestmentPlanRewardMsg_29_13 { id = step.id };
    }

    public static void On(Hero hero, LevelGained _) => TellOpenSteps(hero);

    private static void Join(Hero hero, SysInvestmentVo plan)
    {
        hero.Record<Plans>().Groups.Add(plan.group);
        TellOpenSteps(hero);
    }

    private static void TellOpenSteps(Hero hero)
    {
        if (Steps(hero).FindAll(static step => step.state != Claimed) is [_, ..] open) hero.Send(new GiftInvestmentPlanInfoMsg_29_11 { isUpdate = true, info = open });
    }

    private static List<PInvestment> Steps(Hero hero)
    {
        var plans = hero.Record<Plans>();
        return [.. Rows<SysInvestmentVo>().Where(step => plans.Groups.Contains(step.group)).Select(step => new PInvestment
        {
            id = (ushort)step.id, n = hero.Level, state = plans.ClaimedSteps.Contains(step.id) ? Claimed : hero.Level >= Numbers(step.need)[0] ? Due : default,
        })];
    }
}
