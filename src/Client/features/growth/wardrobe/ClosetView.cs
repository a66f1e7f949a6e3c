namespace com.game.module.Wardrobe;

/// <summary>The wardrobe's page of the character window: the looks of one kind, and beside them one of four things to do with the chosen one.</summary>
[InTemplate(RoleView.Template, nameof(RolePage.Closet))]
public sealed partial class ClosetView : BaseView<ClosetView>
{
    private static readonly ClosetDataType[] Kinds = [ClosetDataType.fashion, ClosetDataType.wing, ClosetDataType.photoframe, ClosetDataType.bubbles];

    [Child("1/kinds/fashion")] private Toggle togFashion;
    [Child("1/kinds/wing")] private Toggle togWing;
    [Child("1/kinds/photoframe")] private Toggle togFrame;
    [Child("1/kinds/bubbles")] private Toggle togBubbles;
    [Child("1/functions")] private SceneObject functionBar;
    [Child("1/functions/ckb_huanhua")] private Toggle togChange;
    [Child("1/functions/ckb_qianghua")] private Toggle togStren;
    [Child("1/functions/ckb_fumo")] private Toggle togFumo;
    [Child("1/functions/ckb_guanzhu")] private Toggle togInfuse;
    [Child("1/caption")] private Label caption;
    [Child("1/btn_rules")] private Button btn_rules;
    [Child("1/panel/qianghua/part2/stars/{0}/dark", LookRules.TopStar, From = 1)] private SceneObject[] darks;
    [Child("1/panel/qianghua/part2/stars/{0}/light", LookRules.TopStar, From = 1)] private SceneObject[] lights;

    private readonly ClosetChangeView change = new();
    private readonly ClosetStrenView stren = new();
    private TabHost kinds = null!, functions = null!;

    /// <summary>The kind that is listed, or will be.</summary>
    public ClosetDataType closetTogType
    {
        get;
        set
        {
            if (!Kinds.Contains(value)) return; // weapons have no list
            field = value;
            if (IsOpened && isInited) kinds.Show(Array.IndexOf(Kinds, value));
        }
    } = ClosetDataType.fashion;

    public ClosetSubViewType subViewType { get; private set; }

    public override ViewType viewType => ViewType.CityView;
    public override bool IsShowMoney => true;

    public override int panelID => (closetTogType, subViewType) switch
    {
        (ClosetDataType.photoframe, _) => UIGuideConst.UI_CLOSET_PHOTO,
        (not (ClosetDataType.fashion or ClosetDataType.wing), _) => UIGuideConst.UI_CLOSET_BUBBLES,
        (_, ClosetSubViewType.qianghua) => UIGuideConst.UI_CLOSET_QIANGHUA,
        (_, ClosetSubViewType.fumo) => UIGuideConst.UI_CLOSET_FUMO,
        (_, ClosetSubViewType.guanzhu) => ClosetMode.InfuseGate,
        _ => UIGuideConst.UI_CLOSET_HUANHUA,
    };

    private static ClosetMode Mode => ClosetMode.Instance;
    private bool ShowsClothing => closetTogType is ClosetDataType.fashion or ClosetDataType.wing;

    public void OpenView(ClosetSubViewType type)
    {
        subViewType = type;
        OpenView();
    }

    public void SetStar(object? parent, byte star)
    {
        for (var i = 0; i < lights.Length; i++)
        {
            lights[i].SetActive(i < star);
            darks[i].SetActive(i >= star);
        }
    }

    public override void RegisterUpdateHandler() => WhileOpen.Listen(Mode, ShowFunctions, ClosetMode.UPDATE_1, ClosetMode.UPDATE_2);

    protected override void Init()
    {
        btn_rules.onClick = _ => RulesView.instance.ShowWindow(panelID);
        ClosetSuitView.Instance.HostIn(FindChild("suit")!);
        ClosetPropertyTips.Instance.HostIn(FindChild("totals")!);
        ClosetMaxStarView.Instance.HostIn(FindChild("maxStar")!);
        functions = new(WhileOpen, null,
            Function(togChange, ClosetSubViewType.huanhua, TabPage.Of(change, FindChild("1/panel/huanhua")!)),
            Function(togStren, ClosetSubViewType.qianghua, TabPage.Of(stren, FindChild("1/panel/qianghua")!))
                with { Dot = () => Mode.CanStrengthen(Mode.getMyWardrobe(curSelectId)) },
            Function(togFumo, ClosetSubViewType.fumo, TabPage.Of<ClosetFumoView>(FindChild("1/panel/fumo")!, view => view.OpenView(curSelectId)))
                with { Gate = UIGuideConst.UI_CLOSET_FUMO },
            Function(togInfuse, ClosetSubViewType.guanzhu, TabPage.Of<ClosetInfuseView>(FindChild("1/panel/guanzhu")!, view => view.OpenView(curSelectId)))
                with { Gate = ClosetMode.InfuseGate });
        kinds = new(WhileOpen, caption,
            new(togFashion, KindPage(ClosetDataType.fashion), "ClosetView_4200") { Dot = Mode.checkFashionNeedRedTips },
            new(togWing, KindPage(ClosetDataType.wing), "ClosetView_4000") { Dot = Mode.checkWingNeedRedTips },
            new(togFrame, KindPage(ClosetDataType.photoframe), "ClosetView_4300"),
            new(togBubbles, KindPage(ClosetDataType.bubbles), "ClosetView_4400"));
    }

    protected override void HandleAfterOpenView()
    {
        var wanted = subViewType; // a new kind begins at the fitting room
        kinds.Show(Array.IndexOf(Kinds, closetTogType));
        functions.Show((int)(ShowsClothing && Mode.IsOwn(curSelectId) ? wanted : ClosetSubViewType.huanhua));
    }

    protected override void HandleBeforeCloseView()
    {
        ClosetSuitView.Existing?.CloseView();
        ClosetPropertyTips.Existing?.CloseView();
        ClosetMaxStarView.Existing?.CloseView();
    }

    private Tab Function(Toggle toggle, ClosetSubViewType type, TabPage page) => new(toggle, new(() =>
    {
        subViewType = type;
        page.Open();
    }, page.Close));

    private TabPage KindPage(ClosetDataType kind) => new(() => ShowKind(kind));

    private void ShowKind(ClosetDataType kind)
    {
        var isOther = listed.FirstOrDefault()?.Kind != kind;
        closetTogType = kind;
        btn_rules.SetActive(ShowsClothing);
        functionBar.SetActive(ShowsClothing);
        if (isOther)
        {
            curSelectId = 0;
            functions.Show(togChange);
        }
        WhileOpen.Fill(ShowGrid);
        ShowFunctions();
        if (isOther) grid.ScrollToStartIfNew();
    }
}
