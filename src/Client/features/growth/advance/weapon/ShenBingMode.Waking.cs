namespace com.game.module.Advance;

// The weapon is offered to whoever has a dancer: for a diamond on the first day, and for nothing after it.
public sealed partial class ShenBingMode
{
    private Reminder Offer => field ??= new(this, IsOffered) { IsStale = false };

    public bool NeedReCheckActive { get => Offer.IsStale; set => Offer.IsStale = value; }
    public bool isFree { get; private set; }

    /// <summary>When the offer was first made, as a time stamp of the server.</summary>
    public uint Activetime { get; private set; }

    public bool IsAsleep => ShenBinginfo is { lvl: 0 };

    /// <summary>Whether the main screen offers it.</summary>
    public bool ActiveShenBing => Offer.IsLit;

    internal static bool HasDancer => DancerMode.Instance.Stage != 0;

    public void UpdateWeaponActiveTime(uint time)
    {
        Activetime = time;
        isFree = HasDancer && TimeUtil.IsLaterDay(ServerTime.Instance.Timestamp, time);
    }

    public void UpdateShenBinginfoMsg12() => DataUpdate(UPDATE_CODE_1);

    private bool IsOffered() => IsAsleep && HasDancer && MeVo.instance.Level >= OpenLevelLimitManager.GetOpenLevel(UIGuideConst.UI_ShenBing);

    [At(MainDot.DivineWeapon)]
    private bool HasNews() => ShowTips;

    [At(MainDot.WeaponOffer)]
    private bool WakesForNothing() => IsAsleep && isFree;
}
