namespace com.game.module.DaysGift;

/// <summary>The packs that can be bought for money today.</summary>
public sealed partial class DaysGiftMode : BaseMode<DaysGiftMode>
{
    public const int UPDATE_DAILY_GIFT_INFO = 1;
    public const byte OnOffer = 0, Bought = 1;

    public List<PDailyGiftItem> GiftsList = [];

    /// <summary>The player has seen the packs in this login.</summary>
    public bool IsOpenedView;

    public bool IsActivityOpen => GiftsList.Count > 0;
    public bool IsShowRedPoint => CheckRedPointActive();
    public bool IsGiftClear => CheakDaysGiftClear();

    public bool CheakDaysGiftClear() => !CheckRedPointActive();

    public bool CheckRedPointActive() => GiftsList.Exists(static pack => pack.state == OnOffer);

    public void UpdateGiftsInfo(GiftDailyGiftMsg_29_102 msg)
    {
        GiftsList = msg.list;
        DataUpdate(UPDATE_DAILY_GIFT_INFO);
    }
}

public sealed partial class DaysGiftControl : BaseControl<DaysGiftControl>
{
    [At(FirstEntry.DaysGift)]
    public void GetInfo() => SendOnce(Module_29.write_29_102());

    private void Fun_29_102(INetData data) => DaysGiftMode.Instance.UpdateGiftsInfo(data.Read<GiftDailyGiftMsg_29_102>());
}

internal sealed class DaysGiftButton() : FeatureButton(BarButton.btn_DailyGift)
{
    private static DaysGiftMode Mode => DaysGiftMode.Instance;

    protected override bool IsWanted => Mode is { IsActivityOpen: true, IsGiftClear: false };

    [At(MainDot.DailyGift)]
    private static bool IsNew() => Mode is { IsShowRedPoint: true, IsOpenedView: false };
}
