namespace com.game.module.main;

// The VIP badge, and the countdown of a trial.
public sealed partial class MainTopLeftView
{
    private const byte TrialVip = 4;

    private readonly Pulse trialSecond = new();

    [Child("juese/vipTips")] public SceneObject VipTips;
    [Child("juese/vipTips/remainTimeLabel")] private Label vipTipsTimeLabel;
    [Child("juese/btn_vip/Label")] private Label labVip;

    private static VIPModel Vip => VIPModel.Instance;

    public void updateVipHandler(object sender, int code)
    {
        if (code == VIPModel.UPDATE_VIPSUP_INFO) VipTips.SetActive(Vip.isShowSup);
        else if (code == VIPModel.UPDATE_VIP_INFO) updateVipInfo();
    }

    public void updateVipInfo()
    {
        labVip.Text = $"{Me.vip}";
        MallMode.Instance.CheckVipRedPoint();
    }

    /// <summary>One second of the trial. After the last, the player is what the VIP experience says.</summary>
    public void showTime()
    {
        if (--Vip.enjoyVipRemainTime > 0)
        {
            vipTipsTimeLabel.Text = $"[FFFFFF]{Word("MainTopLeftView_100")}{TimeUtil.GetTimeMmss((int)Vip.enjoyVipRemainTime)}[-]";
            return;
        }
        vipTipsTimeLabel.Text = "[FF0001]00:00:00[-]";
        VipTips.SetActive(false);
        VIPSupTipView.Instance.OpenView();
        Me.vip = (byte)(Vip.exp == 0 ? 0 : BaseDataMgr.instance.GetDataListByType<SysVipInfoVo>().FindLast(static row => row.exp <= Vip.exp)?.vip ?? 0);
        updateVipInfo();
    }

    private void StepTrialVip()
    {
        var hasEarnedIt = Vip.exp >= BaseDataMgr.instance.GetVIPInfoVo(TrialVip)?.exp;
        var isOnTrial = !hasEarnedIt && Vip.enjoyVipRemainTime != 0;
        if (isOnTrial && Me.vip != TrialVip)
        {
            Me.vip = TrialVip;
            updateVipInfo();
        }
        if (hasEarnedIt || Me.vip == 0) VipTips.SetActive(false);
        if (isOnTrial && trialSecond.IsDue()) showTime();
    }
}
