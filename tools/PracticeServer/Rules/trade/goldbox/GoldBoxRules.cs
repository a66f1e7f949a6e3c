using com.game.module.GoldBox;

namespace Lanternvale.PracticeServer.Rules;

/// <summary>Each opening of a day costs two diamonds more than the one before. One in five gives twice the gold, one in twenty five times.</summary>
public static class GoldBoxRules
{
    private const int Batch = 10;

    public static Allowance Openings(Hero hero) =>
        hero.Daily("goldbox",
            long.Parse(Rows<SysVipDroitVo>().Where(row => row.type == GoldBoxMode.OpensTen && row.vip <= hero.Vip).MaxBy(static row => row.vip)!.value));

    [State]
    public static RoleGoldBuyInfoMsg_3_42 NextOpening(Hero hero)
    {
        var openings = Openings(hero);
        return new()
        {
            times = (ushort)openings.Used, remainTimes = (ushort)openings.Left, gold = GoldFor(hero),
            diam = (ushort)Price(openings, 1), batchDiam = (ushort)Price(openings, (int)Math.Min(Batch, openings.Left)),
        };
    }

    public static object On(Hero hero, Request_3_43 request)
    {
        var openings = Openings(hero);
        var times = request.type == 0 ? 1 : (int)Math.Clamp(openings.Left, 1, Batch);
        openings.Use(times, () => hero.Pay(Diamonds(Price(openings, times))));
        var luck = Enumerable.Range(0, times).Select(_ => hero.Chance.Hits(500) ? 5u : hero.Chance.Hits(2000) ? 2u : 1u);
        List<PKeyValue> results = [.. luck.Select(factor => new PKeyValue { key = factor, val = factor * GoldFor(hero) })];
        hero.Give(Gold(results.Sum(static result => result.val)));
        return new RoleGoldBuyMsg_3_43 { critList = results };
    }

    private static uint GoldFor(Hero hero) => 5000 + 200u * hero.Level;

    private static int Price(Allowance openings, int times) => Enumerable.Range((int)openings.Used, times).Sum(static before => 10 + 2 * before);
}
