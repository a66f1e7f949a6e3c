namespace com.game.module.Rebirth;

/// <summary>The masks of a reborn player, one for each life: gathered from souls, then fed.</summary>
public sealed partial class RebornMaskMode : ReminderMode<RebornMaskMode>
{
    /// <summary>The whole list has come; a feeding is answered; masks have changed; another is worn.</summary>
    public const int UPDATE_CODE_1 = 1, UPDATE_CODE_3 = 3, UPDATE_CODE_4 = 4, UPDATE_CODE_5 = 5;

    public List<PRebirthMask> RebirthMaskInfoList { get; private set; } = [];

    /// <summary>Of the feeding that <see cref="UPDATE_CODE_3"/> speaks of.</summary>
    public bool WasFeedingRefused { get; private set; }

    public static SysRoleRebirthVo? RowOf(int life) => BaseDataMgr.instance.Find<SysRoleRebirthVo>((uint)life);

    public static bool HasAllSouls(PRebirthMask mask) => mask.chipList.Count == RowOf(mask.lvl)?.need.Length;

    public static bool HoldsFood(int stage) => RowOf(stage)?.cost is [var item, var count, ..] && Holdings.Count(item) >= count;

    public static bool CanBeFed(PRebirthMask mask) => mask.attr.Exists(static one => one.value != one.max) && HoldsFood(mask.lvl);

    public PRebirthMask? MaskOf(int stage) => RebirthMaskInfoList.Find(mask => mask.lvl == stage);

    protected override bool HasReminder() => UpdateTips();

    public bool UpdateTips() => UpdateRebornTips() || UpdateSoulTips();

    public bool UpdateRebornTips() => MeVo.instance is var me && me.Level >= (me.RebirthLevel + 1) * RoleRebornMode.REBORN_LV
        && RowOf(me.RebirthLevel) is { } row && me.gold >= row.gold && me.FightPoint >= row.power;

    public bool UpdateSoulTips() => RebirthMaskInfoList.Exists(static mask => mask.state == 0 ? HasAllSouls(mask) : CanBeFed(mask));

    public void UpdateRebirthMaskInfoMsg(List<PRebirthMask> list)
    {
        RebirthMaskInfoList = list;
        DataUpdate(UPDATE_CODE_1);
    }

    public void UpdateRebirthMaskFeedMsg(bool wasRefused = false)
    {
        WasFeedingRefused = wasRefused;
        DataUpdate(UPDATE_CODE_3);
    }

    public void UpdateRebirthMaskUpdateMsg(List<PRebirthMask> list)
    {
        foreach (var mask in list)
            if (RebirthMaskInfoList.FindIndex(held => held.lvl == mask.lvl) is >= 0 and var place) RebirthMaskInfoList[place] = mask;
            else RebirthMaskInfoList.Add(mask);
        DataUpdate(UPDATE_CODE_4);
    }

    public void UpdateRebirthMaskPutOnMsg(byte putonLvl, byte takeoffLvl)
    {
        MaskOf(takeoffLvl)?.isOn = 0;
        MaskOf(putonLvl)?.isOn = 1;
        DataUpdate(UPDATE_CODE_5);
    }

    [At(MainDot.Masks), RedDot("ckb_RebornMask")]
    private static bool HasNews() => Instance.ShowTips;
}
