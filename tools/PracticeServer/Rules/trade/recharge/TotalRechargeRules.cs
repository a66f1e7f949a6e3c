namespace Lanternvale.PracticeServer.Rules;

/// <summary>The tiers for all that is topped up in a season.</summary>
public static class TotalRechargeRules
{
    private const int ShowsTitle = 9;
    private const byte Due = 1;

    [State]
    public static GiftRechargeInfoMsg_29_85 Tiers(Hero hero) => new()
    {
        value = hero.Ledger.Paid(), time = hero.Clock.Until(hero.SeasonEnd),
        list = [.. Rows<SysRechargeVo>().Select(tier =>
            new PGiftRecharge { id = (ushort)tier.id, need = tier.condition, state = hero.Ledger.StateOf($"total.{tier.id}", tier.condition <= hero.Ledger.Paid()) })],
    };

    public static object On(Hero hero, Request_29_86 request)
    {
        var tier = Row<SysRechargeVo>(request.id);
        hero.Ledger.ClaimOnce($"total.{tier.id}", tier.condition <= hero.Ledger.Paid());
        hero.Present(hero.PromiseGear(Items(hero.ForJob(tier.reward))));
        GrantTitle(hero, tier);
        return new GiftRechargeRewardMsg_29_86 { id = request.id };
    }

    public static void On(Hero hero, SeasonEnded _)
    {
        var left = Tiers(hero).list.Where(static tier => tier.state == Due).Select(static tier => Row<SysRechargeVo>(tier.id)).ToList();
        hero.MailUnclaimed("For all your top-ups", hero.PromiseGear([.. left.SelectMany(tier => Items(hero.ForJob(tier.reward)))]));
        foreach (var tier in left) GrantTitle(hero, tier);
    }

    private static void GrantTitle(Hero hero, SysRechargeVo tier)
    {
        if (tier.model_type == ShowsTitle) TitleRules.Grant(hero, hero.ForJob(tier.model));
    }
}
