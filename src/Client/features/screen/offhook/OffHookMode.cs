using System.Collections;

namespace com.game.module.OffHook;

/// <summary>While the player is away the hero goes on earning, out of a store of time that items fill. Other items raise the rate for a while.</summary>
public sealed partial class OffHookMode : BaseMode<OffHookMode>
{
    public const int UPDATE_INFO = 1, UPDATE_GOODS = 2;
    public const uint MAX_TIME = 72000;
    public const uint TimeItem = GoodsConst.ON_HOOK_TIME;

    /// <summary>The keys of the stored time itself, and of the bonus that has no rate.</summary>
    private const uint StoredKey = 0, VipKey = 1;
    private const uint HalfAnHour = 1800;
    private const float SecondsUntilReminder = 5;

    public RoleOffHookInfoMsg_3_57? info { get; private set; }

    private Reminder Dot => field ??= new(this, () => ChectTipsHOOKItme() || ChectTipsHOOKTime());
    private uint Stored => info?.remainTime ?? 0;
    private List<PKeyValue> Bonuses => info?.expAdd ?? [];

    public override bool ShowTips { get => Dot.IsLit; set => Dot.IsLit = value; }

    public void UpdateInfo(RoleOffHookInfoMsg_3_57 msg)
    {
        var isNewAbsence = msg.hookTime != info?.hookTime; // after a short loss of the link it is the last one
        info = msg;
        DataUpdate(UPDATE_INFO);
        if (isNewAbsence && msg is { hookTime: > HalfAnHour, goods.Count: > 0 }) Routines.Start(null, HookTip());
    }

    public void UpdateHook(PKeyValue time)
    {
        if (info == null) return;
        if (time.key == StoredKey) info.remainTime = time.val;
        else if (FindExpAddItem(time.key) == null) info.expAdd.Add(time);
        foreach (var bonus in info.expAdd.Where(bonus => bonus.key == time.key)) bonus.val = time.val;
        DataUpdate(UPDATE_INFO);
    }

    public void DeleteGoods()
    {
        if (info == null) return;
        info.goods.Clear();
        DataUpdate(UPDATE_GOODS);
    }

    public void CheckTips() => Dot.IsStale = true;

    /// <summary>Little time is stored, and the bag has more.</summary>
    public bool ChectTipsHOOKItme() => info is { remainTime: < HalfAnHour } && InBag(TimeItem) > 0;

    /// <summary>Some of the stored time has no bonus, and the bag has one.</summary>
    public bool ChectTipsHOOKTime() => Bonuses.Sum(static bonus => bonus.val) < Stored && InBag(GoodsConst.HOOK_DOUBLE) + InBag(GoodsConst.HOOK_THREE) > 0;

    public uint GetCanMaxUseCount() => Fitting(TimeItem, Stored, MAX_TIME);

    public uint GetMaxUseCount() => Math.Min(InBag(TimeItem), GetCanMaxUseCount());

    /// <summary>A bonus never outlasts the stored time.</summary>
    public uint GetMaxAddUseCount(uint id) => Fitting(id, GetItemAddRemainTime(id), Stored);

    public uint GetItemAddRemainTime(uint id) => FindExpAddItem(id == GoodsConst.HOOK_VIP ? VipKey : id)?.val ?? 0;

    public PKeyValue? FindExpAddItem(uint key) => Bonuses.Find(bonus => bonus.key == key);

    /// <summary>What may be found at the player's level, by calling.</summary>
    public uint[]? GetAwardDisplay() =>
        BaseDataMgr.instance.GetDataListByType<SysOffHookVo>().FindLast(static row => row.lvl <= MeVo.instance.Level)
            ?.display.ElementAtOrDefault(MeVo.instance.job - 1);

    /// <summary>Uses up to so many of an item, from as many stacks as it takes.</summary>
    public static void Use(uint itemId, uint count)
    {
        foreach (var stack in GoodsMode.Instance.GetSameGoodsIdListByGoodsId(itemId))
        {
            if (count == 0) return;
            var taken = (ushort)Math.Min(count, stack.count);
            GoodsControl.Instance.UseGoodsMany(stack.id, taken);
            count -= taken;
        }
    }

    public IEnumerator HookTip()
    {
        while (MapMode.Instance.IsFirstInToScene) yield return null;
        for (var due = Deadline.In(SecondsUntilReminder, ClockKind.Game); !due.IsOver;) yield return null;
        if (Existing == this) Turns.Bring(static () => OffHookTip.Instance.OpenView()); // unless somebody else has signed in meanwhile
    }

    internal static uint InBag(uint itemId) => (uint)GoodsMode.Instance.getGoodsCountInBag(itemId);

    private static uint Fitting(uint itemId, uint filled, uint limit) =>
        filled < limit && Number(BaseDataMgr.instance.getGoodsVo(itemId)?.value) is > 0 and var seconds ? (limit - filled) / seconds : 0;

    private static uint Number(string? text) => uint.TryParse(text, out var number) ? number : 0;

    [At(MainDot.IdleHook)]
    private bool HasNews() => ShowTips;
}
