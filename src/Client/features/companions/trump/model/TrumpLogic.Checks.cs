namespace com.game.module.Trump;

// What can be made, evolved, trained or transformed now.
public static partial class TrumpLogic
{
    private const uint UsualCap = 1000;

    private static TrumpMode Mode => TrumpMode.Instance;

    public static bool IsOwn(SysTrumpVo row) => Mode.IsOwnTrumpById(row.id);

    public static bool CanOwn(SysTrumpVo row) => !IsOwn(row) && Holdings.Count(row.soul_id) >= GetNeedStone(row);

    public static bool CanOwn2(SysTrumpVo row) => CanOwn(row);

    public static bool CanEvolve(PTrump trump) => Mode.IsOwnTrumpById(trump.trumpId) && IsOpen(UIGuideConst.UI_TRUMP_EVOLVE)
        && Holdings.Holds(GetSysTrumpStarByID((int)trump.trumpId, trump.star)?.goods);

    public static bool CanTrain(PTrump trump) => Data.GetSysTrump(trump.trumpId) is { } row && Holdings.Count(row.soul_id) > 0 && IsNoTrainMax(trump);

    public static bool IsNoTrainMax(PTrump trump) => Mode.IsOwnTrumpById(trump.trumpId) && IsOpen(UIGuideConst.UI_TRUMP_TRAIN) && !IsFull(trump);

    public static bool CanReborn(PTrump trump) => Data.GetSysTrump(trump.trumpId) is { } row && Mode.GetAtt(trump.trumpId, (byte)(trump.transLvl + 1)) != null
        && IsFull(trump) && Holdings.Count(row.soul_id) >= row.rebirth_cost.ElementAtOrDefault(trump.transLvl);

    public static bool CanUpgradeOrTopoTips(PTrump trump) => CanTrain(trump);

    public static bool checkTrumpCanSummon(TitleType type) => SysTrumps.Exists(CanOwn2);

    public static bool checkUpgradeOrTopoTipsOrEvolveSummon(TitleType type) => AnyOwned(static trump => CanUpgradeOrTopoTips(trump) || CanEvolve(trump));

    public static bool checkNeedTips() => IsOpen(UIGuideConst.UI_TRUMP_LIST_VIEW)
        && (checkUpgradeOrTopoTipsOrEvolveSummon(TitleType.All) || AnyOwned(CanReborn) || checkTrumpCanSummon(TitleType.All));

    public static bool ShowPointAdd() => IsOpen(UIGuideConst.UI_TRUMP_LIST_VIEW) && checkUpgradeOrTopoTipsOrEvolveSummon(TitleType.All);

    public static bool CanEvolvePoint() => AnyOwned(CanEvolve);

    public static bool TalentSkillIsOpen() => MeVo.instance.Level >= TalentSkillOpenLv;

    /// <param name="trump">A treasure's row, or its id.</param>
    public static int GetNeedStone(object trump, uint curEvlove = 0, bool evolve = false) =>
        (trump as SysTrumpVo ?? Data.GetSysTrump(Convert.ToUInt32(trump)))?.compound_soul ?? 0;

    /// <param name="index">The attribute's place among the trained ones, by which a transformed treasure's caps are listed.</param>
    public static uint getTrainAttMax(PTrump trump, SysTrumpVo? row, int attr, int index) => trump.transLvl > 0
        ? row?.rebirth_limit.ElementAtOrDefault(trump.transLvl - 1)?.ElementAtOrDefault(index) ?? 0
        : getTrainAttMax(row, attr);

    public static uint getTrainAttMax(SysTrumpVo? row, int attr) => row?.att.LastOrDefault(one => one[0] == attr)?[2] ?? UsualCap;

    /// <summary>How often the player can have <paramref name="neednum"/> of an item, or without <paramref name="exist"/> how many can be crafted.</summary>
    public static int CanCombine(uint equipId, bool exist, int neednum)
    {
        if (exist) return neednum == 0 ? 0 : (Holdings.Count(equipId) + CanCombine(equipId, false, 0)) / neednum;
        if (Data.getGoodsVo(equipId)?.formula is not { } formula || formula == "[]") return 0;
        return StringUtils.GetArrayStringToInt(formula).Chunk(2).Where(static pair => pair.Length == 2)
            .Select(static pair => CanCombine((uint)pair[0], true, pair[1])).DefaultIfEmpty(-1).Min();
    }

    private static bool IsFull(PTrump trump) =>
        trump.train.Index().All(one => one.Item.val >= getTrainAttMax(trump, Data.GetSysTrump(trump.trumpId), (int)one.Item.key, one.Index));

    private static bool IsOpen(int feature) => OpenLevelLimitManager.CheckOpenState(feature, false);

    private static bool AnyOwned(Func<PTrump, bool> holds)
    {
        foreach (var owned in Mode.AllTrumps)
            if (holds(owned.pTrump!)) return true;
        return false;
    }
}
