namespace com.game.module.Invest;

/// <summary>A step of a plan as it is shown: its row, and how far the player has come.</summary>
public sealed record PlanVo(ushort planId, int need, int plan, uint rewardId, uint num, byte hasGet, string des_a, string des_b)
{
    /// <summary>In the table's order.</summary>
    public static List<PlanVo> StepsOf(SysInvestmentVo plan)
    {
        var reports = InvestPlanMode.Instance.getListPlanById(plan.unikey);
        return [.. InvestPlanMode.Steps.Where(row => row.group == plan.group).Select(row => Of(row, reports.Find(report => report.id == row.id)))];
    }

    private static PlanVo Of(SysInvestmentVo row, PInvestment? report)
    {
        var (item, count) = StringUtils.GetStringToInt(row.goods) is [var id, var number, ..] ? ((uint)id, (uint)number) : (0u, 0u);
        return new((ushort)row.id, int.TryParse(row.need, out var need) ? need : 0, report?.n ?? 0,
            item, count, report?.state ?? OfferState.Locked, row.desc_a, row.desc_b);
    }
}
