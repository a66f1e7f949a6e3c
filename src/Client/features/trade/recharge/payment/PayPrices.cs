namespace com.game.module.Recharge;

public static class PayPrices
{
    private static readonly (int Price, int Icon)[] PayNum = [(1, 900001), (3, 900001), (8, 900001), (18, 900001), (60, 900102), (93, 900103), (588, 900104)];

    /// <summary>A store's reviewers must be able to buy every price that the game charges anywhere.</summary>
    public static IEnumerable<SysPay> ForReview => PayNum.Select(static row => new SysPay
    {
        unikey = (uint)row.Price, type = 1, name = 10 * row.Price + Word("PayView_3400"), money = row.Price, diamond = 10 * row.Price, icon = row.Icon, hot = 1,
        pay_mode = MallMainView.currSelectPayMode,
    });

    public static bool CheckIsPayNum(uint num) => Array.Exists(PayNum, row => row.Price == num);

    /// <summary>All the diamonds that a price brings. The first payment of all counts double.</summary>
    /// <param name="vipBonus">In ten-thousandths; half a diamond is rounded to the even number.</param>
    public static long Total(SysPay row, int vipBonus, bool hasPaidBefore, bool hasPaidThisPrice) =>
        row.diamond + (long)Math.Round((decimal)row.diamond * vipBonus / 10000, MidpointRounding.ToEven)
        + (!hasPaidBefore ? row.diamond : !hasPaidThisPrice && row.doublebonus >= 1 ? row.doublebonus : Math.Max(row.bonus, 0));
}
