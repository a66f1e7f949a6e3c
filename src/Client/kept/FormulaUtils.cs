/*
 * Computes values and costs by level; the type of the ratio picks the strength overload: double
 * compounds, int adds hundredths.
 */
namespace com.game.utils;

/// <summary>Growth formulas, for scripts.</summary>
public static class FormulaUtils
{
    public static int f(int lv) => lv + 4;

    public static int strength(int @base, int level, double ratio) => (int)Math.Floor(Math.Pow(ratio, level) * @base);

    public static int xianshu(int baseCost, int level, double ratio) => strength(baseCost, level, ratio);

    /// <summary>
    /// strength(100, 2, 50) is 2 * 50 * f(2) = 600, times 0.01 is 6, plus 100 gives 106. The long
    /// product keeps lv * ratio from overflowing an int.
    /// </summary>
    public static int strength(int baseValue, int lv, int ratio) => (int)MathF.Floor((float)((long)lv * ratio * f(lv)) * 0.01f + baseValue);

    public static int stregthCost(int baseCost, int lv) => baseCost * f(lv);
}
