namespace com.game.module.main;

// What the bar brings up by itself, and what it remembers of that.
public sealed partial class MainTopRightView
{
    private const int TotalRechargeGate = UIGuideConst.UI_RECHANGEADD;

    /// <summary>Gifts that wait in the bag for a level. Each step also reminds of those before it.</summary>
    private static readonly (int Level, uint Goods)[] LevelGifts = [(60, 100039), (100, 100040), (130, 100041), (149, 100042)];

    /// <summary>The total-recharge offer has just opened: its dot is lit until it is clicked.</summary>
    public bool isfirstBtn_Recharge { get; set; }

    /// <summary>Nobody has looked at the pushed sale yet.</summary>
    public bool isClickPushGoods { get; set; } = true;

    private static string InvitationKey => $"{MeVo.instance.accountName}{DateOnly.FromDateTime(TimeUtil.GetServerDateTime()).DayNumber}";

    [At(BarOpened.Welcome)]
    public void CheckShowWelcomeView()
    {
        if (MapControl.Instance.IsShowWelcomeView()) WelcomeView.Instance.OpenView();
    }

    /// <summary>A jump over several steps counts as the lowest of them.</summary>
    [At(BarLevelUp.UsableGoods)]
    public void UpGoodsMindUse()
    {
        var step = Array.FindIndex(LevelGifts, static gift => RoleMode.Instance.HasJustReached(gift.Level));
        GoodsMindUseView.Instance.Offer(LevelGifts.Take(step + 1).Reverse().SelectMany(static gift => GoodsMode.Instance.GetSameGoodsIdListByGoodsId(gift.Goods)));
    }

    /// <summary>1 when the account has invited its friends today.</summary>
    public int GetQQInviteLocalValue() => LocalVarManager.GetInt(InvitationKey, isWorld: true);

    public void SetQQInviteLocalValue()
    {
        LocalVarManager.SetInt(InvitationKey, 1, isWorld: true);
        Buttons[BarButton.btn_qqInvite].Offer(false);
    }

    /// <summary>The same year, and another day.</summary>
    public bool UpdateOtherActiveTime(uint time)
    {
        var (then, now) = (TimeUtil.GetTime(time), TimeUtil.GetServerDateTime());
        return then.Year == now.Year && then.DayOfYear != now.DayOfYear;
    }

    [At(BarLevelUp.FirstRecharge)]
    private void NoteTotalRecharge() => isfirstBtn_Recharge |= RoleMode.Instance.HasJustReached(OpenLevelLimitManager.GetOpenLevel(TotalRechargeGate));
}
