namespace com.game.module.ResourceFight;

/// <summary>The kinds of work on one site. More stars take longer and bring more.</summary>
public sealed partial class ResourceTowerDetailsView : BaseView<ResourceTowerDetailsView>
{
    private const int MostStars = 4;

    [Child] private Label title;
    [Child] private Sprite picture;
    [Child] private RowList works;
    [Child] private Button btn_refresh;
    [Child] private CostLine cost;

    private byte resId;

    public string ResPic { get; private set; } = "";

    public override string url => "UI/ResourceFight/ResourceTowerDetailsView.assetbundle";
    public override ViewLayer layerType => ViewLayer.HighLayer;
    public override bool isDestroy => true;

    private static ResourceDomainMode Mode => ResourceDomainMode.Instance;

    public static string PictureOf(uint site) => $"domain_{site}";

    public void OpenView(byte resId)
    {
        this.resId = resId;
        ResPic = PictureOf(resId);
        OpenView();
    }

    protected override void Init()
    {
        btn_refresh.onClick = _ =>
        {
            if (cost.Check()) WhileOpen.Renew(btn_refresh, () => ResourceDomainControl.Instance.Request4(resId));
        };
    }

    protected override void HandleAfterOpenView()
    {
        title.Text = Mode.GetDomainInfo(resId)?.name ?? "";
        picture.SpriteName = ResPic;
        cost.Show(GoodsConst.DIAM_GOODS_ID, ResourceDomainControl.PriceOf(PriceConst.DomainStars));
    }

    protected override void Fill()
    {
        if (Mode.GetPResource(resId) is not { } site) return;
        var kinds = BaseDataMgr.instance.GetDataListByType<SysResourceDomainVo>().Where(kind => kind.id == resId);
        works.Show(kinds.Join(site.starList, static kind => kind.type, static grade => grade.type, static (kind, grade) => (kind, grade.star)),
            (row, work) => Fill(row, site, work.kind, work.star));
    }

    private static void Fill(ListRow row, PResource site, SysResourceDomainVo kind, byte stars)
    {
        var growth = ResourceDomainMode.ParseAward(kind.build_exp, site.lvl, stars);
        var seconds = BaseDataMgr.instance.Find<SysResourceDomainRefreshVo>(stars)?.cost_time ?? 0;
        for (var star = 0; star < MostStars; star++) row.Icon($"star{star}", star < stars ? "star02" : "star01");
        row.Text("bonus", Word("ResourceDomainView_Bonus", growth[^1]));
        row.Get<Label>("bonus").Color = ResourceDomainMode.GetColorByStar(stars);
        row.Text("terms", Word("ResourceDomainView_Terms", TimeUtil.GetTimeHhmmss((int)seconds), WithBonus(growth)));
        row.Get<RewardStrip>("goods").Show(kind.goods_reward
            .Select(rule => ResourceDomainMode.ParseAward(rule, site.lvl, stars)).Select(static award => Rewards.One(award[0], WithBonus(award))));
        row.OnClick("btn_work", () => ResourceDomainControl.Instance.StartWorking(site.resId, kind.type));

        static uint WithBonus(uint[] award) => award[^2] * (100 + award[^1]) / 100;
    }
}
