/*
 * Holds the slots as the server last sent them, sends the requests and announces changes. A full
 * answer replaces all slots through UpdateChestInfo; the answers to opening, placing and
 * collecting replace one through UpdateUse. The state of a slot is not stored but derived by
 * StateOf. The flag behind CanOpen is a stored result, and UpdateHhhd must run to renew it.
 */
namespace com.game.module.SurpriseChest;

public enum ChestState { Locked, Empty, Placed, Counting, Ready }

/// <summary>Four slots in which chests open in their own time. Only the server says when one is ready.</summary>
public sealed partial class SurpriseChestMode : BaseMode<SurpriseChestMode>
{
    public const int UPDATE_BOX = 1, UPDATE_ALLBOX = 2, UPDATE_LOG = 3, UPDATE_HHHD = 4;
    public const int Slots = 4;

    /// <summary>The time of a chest that lies in its slot but has not been started.</summary>
    public const uint NotStarted = 999_999;

    /// <summary>
    /// A time above LongestWait means not started, which is why NotStarted has to stay above it.
    /// </summary>
    private const uint LongestWait = 899_999, SecondsForADiamond = 600, FirstSlotsPrice = 4761;
    private const int ChestSubtype = 12;

    /// <summary>
    /// By slot number from 0. The view also changes these objects, in its countdown and when a
    /// chest is taken back.
    /// </summary>
    public readonly Dictionary<int, PSurpriseChest> chestDic = [];

    private bool canOpen;

    public List<PSurpriseChestLog> logList { get; private set; } = [];

    /// <summary>The chests in the bag.</summary>
    public List<PGoods> chestBagDic => [.. GoodsMode.Instance.GoodsDic.Values.Where(static goods =>
        BaseDataMgr.instance.Find<SysItemVo>(goods.goodsId) is { type: (int)GoodsMode.GoodsType.GiftBag, subtype: ChestSubtype })];

    public bool CanOpen => canOpen && OpenLevelLimitManager.CheckOpenState(UIGuideConst.UI_SURPRISECHEST, false);

    /// <summary>
    /// The order decides: a locked slot is Locked whatever else it holds, and an empty slot with
    /// time 0 must be caught as Empty before the test for Ready.
    /// </summary>
    public static ChestState StateOf(PSurpriseChest slot) => slot switch
    {
        { isOpen: 0 } => ChestState.Locked,
        { goodsId: 0 } => ChestState.Empty,
        { time: 0 } => ChestState.Ready,
        { time: > LongestWait } => ChestState.Placed,
        _ => ChestState.Counting,
    };

    /// <summary>
    /// Rounds up to whole steps of 600 seconds: 600 left costs 1, 601 costs 2, and 0 costs nothing.
    /// </summary>
    public static uint PriceOfFinishing(uint secondsLeft) => (secondsLeft + SecondsForADiamond - 1) / SecondsForADiamond;

    /// <summary>
    /// The slots' price rows follow one another: slot 0 has 4761, slot 3 has 4764.
    /// </summary>
    public static uint PriceRowOf(int slot) => FirstSlotsPrice + (uint)slot;

    [At(FirstEntry.SurpriseChest)]
    public void GetInfo() => Send(Module_119.write_119_1());

    public void OpenBox(byte pos) => SendOnce(Module_119.write_119_2(pos));

    /// <param name="isForce">1 pays for the time that is left.</param>
    public void GetReward(byte pos, byte isForce) => SendAndWait(Module_119.write_119_3(pos, isForce));

    public void UseChest(byte pos, uint goodsId) => Send(Module_119.write_119_4(pos, goodsId));

    public void Help(ulong roleId, byte pos) => Send(Module_119.write_119_5(roleId, pos));

    public void UpdateChestInfo(List<PSurpriseChest> box)
    {
        chestDic.Clear();
        canOpen = false;
        // The place in the list is the key here, while UpdateUse goes by pos, so the two must
        // agree. Entries past the fourth are dropped.
        foreach (var (slot, chest) in box.Take(Slots).Index()) chestDic[slot] = chest;
        // Sent only after the slots are filled, because listeners read them at once.
        DataUpdate(UPDATE_ALLBOX);
        UpdateHhhd();
    }

    public void UpdateChestLog(List<PSurpriseChestLog> log)
    {
        logList = log;
        DataUpdate(UPDATE_LOG);
    }

    public void UpdateOpen(PSurpriseChest info) => UpdateUse(info);

    public void UpdateUse(PSurpriseChest info)
    {
        chestDic[info.pos] = info;
        DataUpdate(UPDATE_BOX);
    }

    public void UpdateGetReward(PSurpriseChest info)
    {
        // Cleared before the update goes out, so listeners to it see no news until UpdateHhhd
        // works the flag out again.
        canOpen = false;
        UpdateUse(info);
    }

    public void UpdateHhhd()
    {
        var states = chestDic.Values.Select(StateOf);
        // A ready chest is enough by itself; an empty slot counts only if the bag holds a chest to
        // put in it.
        canOpen = states.Contains(ChestState.Ready) || states.Contains(ChestState.Empty) && chestBagDic is not [];
        DataUpdate(UPDATE_HHHD);
    }

    [At(MainDot.SurpriseChest)]
    private bool HasNews() => CanOpen;
}
