namespace com.game.module.MagicLoop;

public enum MAGIC_LOOP_UNLOCK_TYPE { LEVEL = 1, ACHIEVE }

/// <summary>The magic loops that the player holds. Each is a graph of points that are raised and then awakened; a raised point opens those after it.</summary>
public sealed partial class MagicLoopMode : ReminderMode<MagicLoopMode>
{
    public const int
        UPDATE_MAGICLOOP_INFO = 1,
        UPDATE_MAGICLOOP_UPGRADE = 2,
        MAX_POINT_LEVEL = 10,
        MAX_POINT_NUM = 29,
        CostSlots = 4;
    public const byte FirstPoint = 1;

    /// <summary>The dot wants more stones than this, whatever a point costs.</summary>
    private const int FewStones = 10;

    private readonly List<PMagicLoop> _magicLoopInfo = [];

    /// <summary>The server has told which loops are held.</summary>
    public bool IsKnown { get; private set; }

    /// <summary>By cost slot: whether the player wants to be offered what is missing there.</summary>
    public bool[] AutoBuyItems { get; } = new bool[CostSlots];

    /// <summary>The points that each loop has: the first, and all that follow one.</summary>
    public Dictionary<ushort, HashSet<byte>> dicLoopPoints => field ??= BaseDataMgr.instance.GetDataListByType<SysMagicLoopVo>()
        .GroupBy(static row => (ushort)row.id)
        .ToDictionary(static loop => loop.Key, static loop => loop.SelectMany(static row => row.next).Select(static id => (byte)id).Append(FirstPoint).ToHashSet());

    public PMagicLoop? GetMagicLoopInfo(ushort id) => _magicLoopInfo.Find(loop => loop.id == id);

    public PMagicPoint? GetMagicPointInfo(ushort id, byte pointId) => GetMagicLoopInfo(id)?.pointList.Find(point => point.id == pointId);

    public bool isAwaken(ushort id, byte pointId) => GetMagicPointInfo(id, pointId) is { isAwake: true };

    public bool CheckAllPointMax(ushort id) => GetMaxLevelPointNum(id) >= MAX_POINT_NUM;

    public int GetMaxLevelPointNum(ushort loopId) => GetMagicLoopInfo(loopId)?.pointList.Count(static point => point.lvl >= MAX_POINT_LEVEL) ?? 0;

    /// <summary>What holding the loop and its points give, without the bonuses for many points.</summary>
    public Dictionary<PropertyConst, int> GetLoopTotalProperty(ushort loopId)
    {
        if (GetMagicLoopInfo(loopId) is not { } loop) return [];
        List<uint[]> gains = [.. BaseDataMgr.instance.GetDataById<SysMagicLoopListVo>(loopId)?.unlock_attr ?? []];
        foreach (var point in loop.pointList)
        {
            if (BaseDataMgr.instance.GetSysMagicLoopVo(loopId, point.id) is not { } row) continue;
            if (point.lvl != 0) gains.Add(row.attr[point.lvl - 1]);
            if (point.isAwake) gains.Add(row.awake_attr);
        }
        return gains.AggregateBy(static gain => (PropertyConst)gain[0], 0, static (sum, gain) => sum + (int)gain[1]).ToDictionary();
    }

    public string GetUnlockCondition(uint[] unlock) => (MAGIC_LOOP_UNLOCK_TYPE)unlock[0] switch
    {
        MAGIC_LOOP_UNLOCK_TYPE.LEVEL => Word("MagicLoopMode_100", RoleRebornMode.GetRebornAndLv(unlock[1])),
        MAGIC_LOOP_UNLOCK_TYPE.ACHIEVE when BaseDataMgr.instance.GetDataById<SysAchievementVo>(unlock[1]) is { } deed => Word("MagicLoopMode_200", deed.name, deed.dec),
        _ => "",
    };

    public bool CheckConditionOk(uint[] unlock) => (MAGIC_LOOP_UNLOCK_TYPE)unlock[0] switch
    {
        MAGIC_LOOP_UNLOCK_TYPE.LEVEL => MeVo.instance.Level >= unlock[1],
        MAGIC_LOOP_UNLOCK_TYPE.ACHIEVE =>
            AchievementMode.Instance.Info?.list.Exists(group => group.doList.Contains(unlock[1]) || group.doneList.Contains(unlock[1])) == true,
        _ => false,
    };

    /// <summary>Loops that are not named stay as they are.</summary>
    public void UpdateMagicLoopInfo(List<PMagicLoop> infos)
    {
        IsKnown = true;
        Merge(_magicLoopInfo, infos, static loop => loop.id);
        DataUpdate(UPDATE_MAGICLOOP_INFO);
    }

    public void UpdateMagicLoopUpgrade(ushort id, List<PMagicPoint> points)
    {
        if (GetMagicLoopInfo(id) is not { } loop) return;
        Merge(loop.pointList, points, static point => point.id);
        DataUpdate(UPDATE_MAGICLOOP_INFO);
        DataUpdate(UPDATE_MAGICLOOP_UPGRADE);
    }

    private static void Merge<T>(List<T> held, List<T> news, Func<T, int> idOf)
    {
        foreach (var one in news)
        {
            held.RemoveAll(old => idOf(old) == idOf(one));
            held.Add(one);
        }
    }

    protected override bool HasReminder() =>
        OpenLevelLimitManager.CheckOpenState(UIGuideConst.UI_MAGIC_LOOP, false) && Holdings.Count(GoodsConst.MagicLoopStone) > FewStones
            && _magicLoopInfo.Exists(static loop => loop.pointList.Exists(static point => point.lvl != MAX_POINT_LEVEL));

    [At(MainDot.MagicLoop)]
    private bool HasNews() => ShowTips;
}
