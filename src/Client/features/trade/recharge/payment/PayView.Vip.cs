namespace com.game.module.Recharge;

// The VIP strip.
public sealed partial class PayView
{
    /// <summary>Those below this level are told of its bonus.</summary>
    private const int AdvertisedLevel = 10;

    [Child("vip/btn_vip")] private Button btn_vip;
    [Child("vip/btn_vipnext")] private Button btn_vipnext;
    [Child("vip/vipTips")] private Label vipTips;
    [Child("vip/recharge_tips")] private Label recharge_tips;
    [Child("vip/exp_progress_bar")] private ProgressBar exp_progress_bar;
    [Child("vip/exp_progress_bar/label")] private Label progress_value;

    public void updateVipInfo()
    {
        var (level, exp) = ((int)VIPModel.Instance.vipLevel, VIPModel.Instance.exp);
        btn_vip.FindInChild<Label>("label")!.Text = $"{level}";
        btn_vipnext.FindInChild<Label>("label")!.Text = $"{level + 1}";
        btn_vipnext.SetActive(level != VIPModel.TopLevel);
        if (MeVo.instance.vip == BaseDataMgr.instance.GetDataListByType<SysVipInfoVo>().Count - 1)
        {
            recharge_tips.Text = Word("PayView_2500");
            exp_progress_bar.Value = 1;
            progress_value.Text = "";
            ShowBonus(MeVo.instance.vip);
            return;
        }
        var needed = VIPModel.ExpOf(level + 1);
        recharge_tips.Text = Word("PayView_300") + ColorConst.Color1Text($"{Math.Max(0, needed - exp)}") + Word("PayView_400") + (level + 1);
        exp_progress_bar.Value = (float)exp / needed;
        progress_value.Text = $"{exp}/{needed}";
        ShowBonus(Math.Max(AdvertisedLevel, level + 1));
    }

    /// <summary>In ten-thousandths of the diamonds bought.</summary>
    private static int BonusOf(int level) => BaseDataMgr.instance.GetVIPInfoVo((uint)level)?.diam_bonus ?? 0;

    private void ShowBonus(int level)
    {
        vipTips.Object.SetActive(!GameConfig.IS_BANSHU);
        vipTips.Text = BonusOf(level) is not 0 and var bonus ? "[FF001E]" + Word("PayView_500", level, (bonus + 10000) / 10000f) : "";
    }

    private static void onBtnVipClick(SceneObject? go)
    {
        MallMainView.Existing?.CloseView();
        VIPView.Instance.OpenView(0);
    }
}
