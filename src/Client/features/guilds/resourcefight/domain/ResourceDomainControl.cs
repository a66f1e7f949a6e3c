namespace com.game.module.ResourceFight;

public sealed partial class ResourceDomainControl : BaseControl<ResourceDomainControl>
{
    private static ResourceDomainMode Mode => ResourceDomainMode.Instance;

    /// <summary>Hires a hand.</summary>
    public void Request3() => SendOnce(Module_90.write_90_3());

    /// <summary>Has a site's stars drawn anew.</summary>
    public void Request4(byte resId) => SendOnce(Module_90.write_90_4(resId));

    /// <summary>Sets a site to work.</summary>
    public void Request5(byte resId, byte type) => Send(Module_90.write_90_5(resId, type));

    /// <summary>Finishes its work at once.</summary>
    public void Request6(byte resId) => SendOnce(Module_90.write_90_6(resId));

    /// <summary>Collects its produce.</summary>
    public void Request7(byte resId) => Send(Module_90.write_90_7(resId));

    /// <summary>Claims the reward for a sum of levels.</summary>
    public void Request9(ushort lvl) => Send(Module_90.write_90_9(lvl));

    public void StartWorking(byte resId, byte type)
    {
        if (Mode.workerNum < Mode.totalWorkerNum) Request5(resId, type); else BuyWorker(resId, type);
    }

    /// <param name="resId">The site that waits for the hand; 0 for none.</param>
    public void BuyWorker(byte resId, byte type) =>
        Lifetimes.Map.Ask(Word("ResourceDomainControl_300", PriceOf(PriceConst.RESOURCE_DOMAIN_WORKER)),
            () => Lifetimes.Player.Ask<ResourceDomainHireWorkerMsg_90_3>(Module_90.write_90_3(), _ =>
            {
                if (resId != 0) Request5(resId, type);
            }));

    internal static uint PriceOf(uint row) => BaseDataMgr.instance.GetDataById<SysPriceVo>(row)!.diam[0];

    private void Fun_90_1(INetData data)
    {
        var sites = data.Read<ResourceDomainInfoMsg_90_1>();
        Mode.UpdateInfo(sites.list, sites.isUpdate);
    }

    private void Fun_90_2(INetData data) => Mode.UpdateWorkerInfo(data.Read<ResourceDomainWorkerInfoMsg_90_2>());

    private void Fun_90_3(INetData data) => Refused(data.Read<ResourceDomainHireWorkerMsg_90_3>().code);

    private void Fun_90_4(INetData data)
    {
        if (!Refused(data.Read<ResourceDomainRefreshStarMsg_90_4>().code)) MessageManager.Show(Word("ResourceDomainControl_100"));
    }

    private void Fun_90_5(INetData data)
    {
        if (!Refused(data.Read<ResourceDomainExploitMsg_90_5>().code)) ResourceTowerDetailsView.Existing?.CloseView();
    }

    private void Fun_90_6(INetData data) => Refused(data.Read<ResourceDomainQuickFinishMsg_90_6>().code);

    private void Fun_90_7(INetData data)
    {
        var produce = data.Read<ResourceDomainGetRewardMsg_90_7>();
        if (Refused(produce.code)) return;
        MessageManager.Show(Word("ResourceDomainControl_200", Mode.GetDomainInfo(produce.resId)?.name, produce.buildExp));
        CommonNewItemsAlertView.Instance.Show(produce.goodsReward);
    }

    private void Fun_90_8(INetData data) => Mode.UpdateGetedLvReward(data.Read<ResourceDomainLvlRewardInfoMsg_90_8>().list);
    private void Fun_90_9(INetData data) => IfGranted(data.Read<ResourceDomainGetLvlRewardMsg_90_9>(), claim => Mode.UpdateGetedReward2(claim.lvl));
}
