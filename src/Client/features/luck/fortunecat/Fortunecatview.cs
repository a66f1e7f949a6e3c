namespace com.game.module.FortuneCat;

public enum SubType { Gold, Diamon }

/// <summary>The window of the two cats, and what it tells of the draws that a higher VIP level would bring.</summary>
public sealed partial class Fortunecatview : WindowView<Fortunecatview>
{
    private const string PopUp = "gold/AddTimeTips/tanchuang1/";

    [Child] private SceneObject diam, gold;
    [Child("title/txt")] private Label title;
    [Child("fun")] private Grid fun;
    [Child("fun/ckb_diam")] private Toggle tog_diam;
    [Child("fun/ckb_gold")] private Toggle tog_gold;
    [Child("gold/choujiang/Times/btn_add_times")] private Button AddTimeBtn;
    [Child("gold/AddTimeTips")] private SceneObject AddTimeTipsGo;
    [Child(PopUp + "Cur")] private SceneObject CurGo;
    [Child(PopUp + "Next")] private SceneObject NextGo;
    [Child(PopUp + "jiantou")] private SceneObject jiantou;
    [Child(PopUp + "btn_close")] private Button closeTimeTips;
    [Child(PopUp + "btn_quxiao")] private Button btn_quxiao;
    [Child(PopUp + "btn_queding")] private Button btn_queding;

    private TabHost tabs = null!;
    private SubType m_openType;

    public override string url => "UI/Fortunecat/Fortunecatview.assetbundle";
    public override bool IsShowMoney => true;

    private static FortunecatMode Mode => FortunecatMode.Instance;

    public void OpenView(SubType type)
    {
        m_openType = type;
        OpenView();
    }

    protected override void Init()
    {
        tog_diam.SetActive(false);
        tabs = new(WhileOpen, title,
            new(tog_diam, TabPage.Of<FortunecatDiamView>(diam), "Fortunecatview_100") { Allowed = static () => HasOpened(UIGuideConst.UI_FORTUNECAT) },
            new(tog_gold, TabPage.Of<FortunecatGoldView>(gold), "Fortunecatview_200") { Allowed = static () => HasOpened(UIGuideConst.UI_FORTUNECAT_GOLD) });
        AddTimeBtn.onClick = _ => OpenAddTimeTips();
        closeTimeTips.onClick = btn_quxiao.onClick = _ => AddTimeTipsGo.SetActive(false);
        btn_queding.onClick = _ =>
        {
            AddTimeTipsGo.SetActive(false);
            MallMainView.Instance.OpenView(MallMainView.OpenType.Pay);
        };
    }

    protected override void HandleAfterOpenView() => Mode.isFirstOpen = false;

    protected override void Fill()
    {
        if (Mode.IsOpenDiam) tog_diam.SetActive(true); // whose last draw is made stays to be looked at
        fun.Reposition();
        if (tabs.Open == null) ChooseTab();
    }

    private void ChooseTab()
    {
        var wantsGold = m_openType == SubType.Gold && Mode.IsOpenGold || !Mode.IsOpenDiam;
        if (wantsGold || !tabs.Show(tog_diam)) tabs.Show(tog_gold);
    }

    private static bool HasOpened(int feature) => OpenLevelLimitManager.CheckOpenState(feature, false);

    private void OpenAddTimeTips()
    {
        if (Mode.Gold is not { } cat) return;
        var hasNext = cat.nextMaxTimes != 0;
        AddTimeTipsGo.SetActive(true);
        ShowLevel(CurGo, MeVo.instance.vip, hasNext ? Word("Fortunecatview_400", cat.curMaxTimes) : Word("Fortunecatview_300"));
        ShowLevel(NextGo, MeVo.instance.vip + 1, Word("Fortunecatview_500", cat.nextMaxTimes));
        NextGo.SetActive(hasNext);
        jiantou.SetActive(hasNext);
        btn_queding.isEnabled = hasNext;
        CurGo.Transform.LocalPosition = CurGo.Transform.LocalPosition with { X = hasNext ? -NextGo.Transform.LocalPosition.X : 0 };
    }

    private static void ShowLevel(SceneObject block, long vip, string draws)
    {
        block.Get<Label>("btn_vip/Label")!.Text = $"{vip}";
        block.Get<Label>("getCount")!.Text = draws;
    }

    [Guide(UIGuideConst.UI_FORTUNECAT), Guide(UIGuideConst.UI_FORTUNECAT_GOLD)]
    private static void LeadHere(int guide, object? _)
    {
        ViewManager.CloseAllView(false);
        Instance.OpenView(guide == UIGuideConst.UI_FORTUNECAT ? SubType.Diamon : SubType.Gold);
    }
}
