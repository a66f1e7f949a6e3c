namespace com.game.module.Power;

/// <summary>The star map: which stars are on show, and how often the player may still strike and buy.</summary>
public sealed partial class PowerStarMode : BaseMode<PowerStarMode>
{
    public const int UPDATE_INFO = 1, UPDATE_HIT = 2, UPDATE_REFRESH = 3, UPDATE_BUY = 4;

    public PowerStarInfoMsg_57_1? info { get; private set; }

    public int GetBagAllItemCount() => PowerMode.Instance.bagList.Count;

    public void UpdateInfo(PowerStarInfoMsg_57_1 whole)
    {
        info = whole;
        DataUpdate(UPDATE_INFO);
    }

    /// <summary>A change that comes before the whole state is dropped.</summary>
    internal void Patch(int code, Action<PowerStarInfoMsg_57_1> change)
    {
        if (info == null) return;
        change(info);
        DataUpdate(code);
    }
}

/// <summary>Made by whoever first uses it: no button leads to the star map, scripts do.</summary>
public sealed partial class PowerStarControl : BaseControl<PowerStarControl>
{
    private static PowerStarMode Mode => PowerStarMode.Instance;

    public void GetInfo() => Send(Module_57.write_57_1());

    public void StarHit(ushort id) => SendAndWait(Module_57.write_57_2(id));

    public void Refresh() => SendOnce(Module_57.write_57_3());

    public void BuyStarMap() => SendOnce(Module_57.write_57_4());

    private void Fun_57_1(INetData data) => Mode.UpdateInfo(data.Read<PowerStarInfoMsg_57_1>());

    private void Fun_57_2(INetData data)
    {
        var hit = data.Read<PowerStarHitMsg_57_2>();
        if (Refused(hit.code)) return;
        Mode.Patch(PowerStarMode.UPDATE_HIT, info =>
        {
            info.remTimes = hit.remTimes;
            info.showList = hit.showList;
            info.recoList = hit.recoList;
            info.recoIndex = hit.recoIndex;
        });
    }

    private void Fun_57_3(INetData data)
    {
        var fresh = data.Read<PowerStarUpdateMsg_57_3>();
        if (Refused(fresh.code)) return;
        Mode.Patch(PowerStarMode.UPDATE_REFRESH, info =>
        {
            info.updateTimes = fresh.updateTimes;
            info.showList = fresh.showList;
        });
    }

    private void Fun_57_4(INetData data)
    {
        var bought = data.Read<PowerStarBuyMsg_57_4>();
        if (!Refused(bought.code)) Mode.Patch(PowerStarMode.UPDATE_BUY, info => info.remBuyTimes = bought.remBuyTimes);
    }
}
