namespace com.game.module.GoldBox;

public enum GoldGetType { Normal = 1, SmallCrit = 2, LargeCrit = 5 }

/// <summary>Gold for diamonds, a few times a day; with luck the box gives two or five times as much.</summary>
public sealed class GoldBoxMode : BaseMode<GoldBoxMode>
{
    public const int UPDATE_GOLD_INFO = 1, UPDATE_GOLD_GET_TYPE = 2;

    /// <summary>The privilege of opening ten at once.</summary>
    public const uint OpensTen = 16;

    public ushort BuyTimesUsed { get; private set; }
    public ushort RemainBuyTimes { get; private set; }
    public ushort DiamNeedsForOnce { get; private set; }
    public uint GoldNumNextBuy { get; private set; }
    public ushort DiamNeedsForBatch { get; private set; }

    /// <summary>Each opening of the last purchase: its <see cref="GoldGetType"/>, and the gold.</summary>
    public List<PKeyValue> GoldCritList
    {
        get;
        set
        {
            field = value;
            DataUpdate(UPDATE_GOLD_GET_TYPE);
        }
    } = [];

    public void GetGoldBuyInfo() => Send(Module_3.write_3_42());

    public void BuyGold(byte value) => SendAndWait(Module_3.write_3_43(value));

    public void BuyGoldOnce() => BuyGold(0);

    public void BuyGoldBatch() => BuyGold(1);

    public void SetGoldBuyInfo(ushort buyTimesUsed, ushort remainBuyTimes, ushort diamNeedsForOnce, uint goldNumNextBuy, ushort diamNeedsForBatch)
    {
        BuyTimesUsed = buyTimesUsed;
        RemainBuyTimes = remainBuyTimes;
        DiamNeedsForOnce = diamNeedsForOnce;
        GoldNumNextBuy = goldNumNextBuy;
        DiamNeedsForBatch = diamNeedsForBatch;
        DataUpdate(UPDATE_GOLD_INFO);
    }
}

public sealed partial class GoldBoxControl : BaseControl<GoldBoxControl>
{
    /// <summary>A refusal holds no prices: the window has nothing to show.</summary>
    private void Fun_3_42(INetData data)
    {
        var info = data.Read<RoleGoldBuyInfoMsg_3_42>();
        if (!Refused(info.code)) GoldBoxMode.Instance.SetGoldBuyInfo(info.times, info.remainTimes, info.diam, info.gold, info.batchDiam);
        else if (GoldBoxView.Existing is { IsOpened: true } window) window.CloseView();
    }

    private void Fun_3_43(INetData data) => IfGranted(data.Read<RoleGoldBuyMsg_3_43>(), static reply => GoldBoxMode.Instance.GoldCritList = reply.critList);
}
