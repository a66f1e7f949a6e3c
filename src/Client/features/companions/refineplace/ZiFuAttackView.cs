namespace com.game.module.RefinePlace;

/// <summary>Three manors to raid.</summary>
public sealed partial class ZiFuAttackView : WindowView<ZiFuAttackView>
{
    [Child("window/btn_close")] private Button btn_close;
    [Child("window/count")] private Label txtCount;
    [Child("window/jinbi/num")] private Label txtFreshCost;
    [Child("window/none")] private SceneObject noneGo;
    [Child("window/btn_refresh")] private Button btnRefresh;
    [Child("window/{0}", 3, From = 1)] private SceneObject[] cards;

    private ZiFuRoleItemView[] roleList = [];

    public override string url => "UI/ZiFu/ZiFuAttackView.assetbundle";
    public override ViewType viewType => ViewType.CityView;

    public override void RegisterUpdateHandler() => WhileOpen.Listen(ZiFuMode.Instance, updateView, ZiFuMode.UPDATE_CODE_3);

    [Guide(UIGuideConst.UI_GUIDE_ZIFU_ATTACK)]
    private static void Lead()
    {
        ZiFuView.Instance.OpenView();
        Instance.OpenView();
    }

    protected override void Init()
    {
        roleList = Array.ConvertAll(cards, static card => new ZiFuRoleItemView(card, ZifuRoleItemType.attack));
        foreach (var card in cards) card.SetActive(false);
        btn_close.onClick = _ => CloseView();
        btnRefresh.onClick = _ => WhileOpen.Renew(btnRefresh, ZiFuControl.Instance.RequestRefreshAttackList);
    }

    protected override void AskServer() => ZiFuControl.Instance.RequestAttackList();

    protected override void HandleBeforeCloseView() => Array.ForEach(roleList, static card => card.destroy());

    /// <summary>Only the server's answer tells whether there is nobody to raid.</summary>
    private void updateView()
    {
        var attacks = ZiFuMode.Instance.zifuAttackInfo;
        noneGo.SetActive(attacks.list is []);
        foreach (var (i, card) in roleList.Index())
        {
            if (i < attacks.list.Count) card.updateView(attacks.list[i], ZifuRoleItemType.none);
            else card.gameObject.SetActive(false);
        }
        txtCount.Text = $"{Math.Max(0, attacks.attackMax - attacks.attackNum)}";
        txtFreshCost.Text = $"{BaseDataMgr.instance.GetDataById<SysPriceVo>(PriceConst.ZIFU_REFRESH_ATTACK_LIST)?.gold.FirstOrDefault()}";
    }
}
