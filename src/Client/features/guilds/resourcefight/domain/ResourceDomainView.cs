namespace com.game.module.ResourceFight;

/// <summary>The player's sites side by side, and below them the rewards for the sum of their levels.</summary>
[Guide(UIGuideConst.UI_RESOURCE_DOMAIN)]
public sealed partial class ResourceDomainView : WindowView<ResourceDomainView>
{
    [Child] private Button btn_hire;
    [Child] private Label workers;
    [Child] private Label total;
    [Child] private RowList sites;
    [Child("rewards/grid")] private RowList rewards;

    public override string url => "UI/ResourceFight/ResourceDomainView.assetbundle";
    public override bool IsShowMoney => true;
    public override int panelID => UIGuideConst.UI_RESOURCE_DOMAIN;

    private static ResourceDomainMode Mode => ResourceDomainMode.Instance;
    private static ResourceDomainControl Control => ResourceDomainControl.Instance;

    public override void RegisterUpdateHandler()
    {
        WhileOpen.Listen(Mode, Refresh, ResourceDomainMode.UPDATE_INFO, ResourceDomainMode.UPDATE_WORKER, ResourceDomainMode.UPDATE_GET_LV_REWARD);
        WhileOpen.Listen(Mode, ShowSites, ResourceDomainMode.UPDATE_TIME);
        WhileOpen.Listen<ushort>(Mode, ResourceDomainMode.UPDATE_GET_LV_REWARD, ShowClaimed);
    }

    protected override void Init() => btn_hire.onClick = static _ => Control.BuyWorker(0, 0);

    protected override void HandleAfterOpenView() => Refresh();

    private static void ShowClaimed(ushort level)
    {
        if (BaseDataMgr.instance.Find<SysResourceDomainReward>(level) is { } claimed) CommonNewItemsAlertView.Instance.Show(Rewards.Of(claimed.reward));
    }

    private void Refresh()
    {
        workers.Text = Word("ResourceDomainView_Workers", Math.Max(Mode.totalWorkerNum - Mode.workerNum, 0), Mode.totalWorkerNum);
        total.Text = Word("ResourceDomainView_Total", Mode.TotalLv);
        btn_hire.isEnabled = Mode.totalWorkerNum < Mode.list.Count;
        ShowSites();
        rewards.Show(BaseDataMgr.instance.GetDataListByType<SysResourceDomainReward>().OrderBy(Mode.StateOf), static (ClaimRow row, SysResourceDomainReward goal) =>
        {
            row.Text("title", Word("ResourceDomainView_Goal", goal.unikey));
            row.Get<RewardStrip>("goods").Show(goal.reward);
            row.Show(Mode.StateOf(goal), () => Control.Request9((ushort)goal.unikey));
        });
    }

    private void ShowSites() => sites.Show(Mode.DomainInfoList, (row, info) =>
    {
        var site = Mode.GetPResource(info.index);
        row.Icon("picture", ResourceTowerDetailsView.PictureOf(info.index));
        row.Get<Sprite>("picture").Grey = site == null;
        row.Text("name", site == null ? info.name : Word("ResourceDomainView_Site", info.name, site.lvl));
        row.Show("exp", site != null);
        row.Show("btn", site != null);
        if (site == null) row.Text("state", Word("ResourceDomainView_Locked", info.openLv)); else ShowWork(row, site);
    });

    private void ShowWork(ListRow row, PResource site)
    {
        var need = BaseDataMgr.instance.Find<SysResourceDomainLvlVo>(site.lvl)?.exp ?? 0;
        row.Get<ProgressBar>("exp").Value = need == 0 ? 1 : (float)site.exp / need;
        row.Text("exp/label", need == 0 ? Word("ResourceDomainView_Grown") : $"{site.exp}/{need}");
        (string State, string Caption, Action Click) next = (ResourceState)site.state switch
        {
            ResourceState.Working => (TimeUtil.GetTimeHhmmss((int)site.restTime), "ResourceDomainView_Hurry", () => AskToHurry(site.resId)),
            ResourceState.Finish => (Word("ResourceDomainView_Done"), "ResourceDomainView_Collect", () => Control.Request7(site.resId)),
            _ => (Word("ResourceDomainView_Idle"), "ResourceDomainView_Work", () => ResourceTowerDetailsView.Instance.OpenView(site.resId)),
        };
        row.Text("state", next.State);
        row.Text("btn/label", Word(next.Caption));
        row.Show("btn/hhhd", site.state == (byte)ResourceState.Finish);
        row.OnClick("btn", next.Click);
    }

    private void AskToHurry(byte site) => WhileOpen.Ask(
        Word("ResourceDomainView_AskHurry", ResourceDomainControl.PriceOf(PriceConst.DomainHaste)), () => Control.Request6(site))
        .While(() => Mode.GetPResource(site)?.state == (byte)ResourceState.Working);
}
