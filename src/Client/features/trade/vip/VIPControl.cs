namespace com.game.module.Vip;

public sealed partial class VIPControl : BaseControl<VIPControl>
{
    private static VIPModel Model => VIPModel.Instance;

    [At(FirstEntry.Vip, MainBuilt.VipInfo)]
    public void getVipInfo() => Send(Module_32.write_32_1());

    public void getReward(byte vipLevel) => SendOnce(Module_32.write_32_2(vipLevel));

    /// <summary>Asks for the trial.</summary>
    public void enjoyVIP() => Send(Module_32.write_32_3());

    /// <summary>Tells the player which VIP level something takes, and offers to show the levels.</summary>
    public void OpenVipConfirm(int needVip) => Lifetimes.Map.Ask(Word("VIPControl_200") + needVip + Word("VIPControl_300"), vipConfirmCallBack, Word("VIPControl_400"));

    public void vipConfirmCallBack()
    {
        ViewManager.CloseAllView(false);
        VIPView.Instance.OpenView(0);
    }

    private void Fun_32_1(INetData data)
    {
        var info = data.Read<VipInfoMsg_32_1>();
        if (Model.exp != 0 && info.exp > Model.exp)
        {
            if (GameConfig.FuncMode == FUNCTION_MODE.TW_CHECK) return; // a store's reviewers are not to notice VIP
            MessageManager.Show(Word("VIPControl_100") + (info.exp - Model.exp), MessageManager.ShowType.FAST);
        }
        if (Model.vipLevel != info.vip) MallMode.Instance.ApplyLimitInfo(MallMode.LimitPage, force: true);
        HellBossControl.Instance.Send_8_65();
        Model.vipLevel = info.vip;
        Model.exp = info.exp;
        MeVo.instance.vip = info.vip;
        Model.UpdateVipInfo();
        MallMode.Instance.VipUp();
    }

    private void Fun_32_2(INetData data)
    {
        var reply = data.Read<VipGetRewardMsg_32_2>();
        if (Refused(reply.code)) return;
        if (!Model.awardState.Contains(reply.vip)) Model.awardState.Add(reply.vip);
        VIPView.Existing?.updateAwardState(reply.vip);
    }

    /// <summary>A time is a trial, whatever the code; one that runs already keeps its own count.</summary>
    private void Fun_32_3(INetData data)
    {
        var reply = data.Read<VipGetEnjoyMsg_32_3>();
        getVipInfo();
        if (Model.enjoyVipRemainTime == 0) Model.enjoyVipRemainTime = reply.remianTime;
        if (Model.exp >= VIPModel.ExpOf(VIPModel.TrialLevel)) return;
        if (reply.remianTime > 0)
        {
            Model.isShowSup = true;
            Model.UpdateVipSupInfo();
        }
        else if (reply.code == 0 && Model.enjoyVipRemainTime == 0 && MainTopLeftView.Existing?.VipTips is { ActiveSelf: true }) Model.isShowSup = false;
    }
}
