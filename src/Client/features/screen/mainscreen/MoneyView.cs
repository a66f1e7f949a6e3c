using System.Numerics;

namespace com.game.module.main;

/// <summary>The purses above every panel in which money is spent.</summary>
public sealed partial class MoneyView : BaseView<MoneyView>
{
    private static readonly Vector3 Place = new(-290, 260, 0);

    [Child("huangjin/btn_add")] private Button _btnAddJinbi;
    [Child("lingshi_bd/btn_add")] private Button _btnAddLingshi_bd;

    public override string url => "UI/Main/MoneyView.assetbundle";
    public override ViewLayer layerType => IsInFront ? ViewLayer.TopUILabyer : ViewLayer.TopLayer;
    public override bool waiting => false;

    /// <summary>The panel for which the bar was opened.</summary>
    public IPanel? panel { get; private set; }

    /// <summary>Of a panel before all windows the purses are seen above the shade, but lead nowhere, as under the shade.</summary>
    private bool IsInFront => panel?.gameObject?.Layer == Layers.TopUI;

    public void OpenView(IPanel? panel)
    {
        this.panel = panel;
        OpenView();
    }

    public override void CloseView()
    {
        panel = null;
        base.CloseView();
    }

    public void SetLayer(int layer) => gameObject?.SetLayer(layer);

    [At(Moment.Ready)]
    private static void AccompanyPanels()
    {
        PanelCompanions.Shown -= ShowFor;
        PanelCompanions.Shown += ShowFor;
        PanelCompanions.Closed -= Leave;
        PanelCompanions.Closed += Leave;
    }

    internal static void ShowFor(IPanel panel)
    {
        if (panel.IsShowMoney) Instance.OpenView(panel.MoneyViewChangePosition ? panel : null);
    }

    /// <summary>A window that lay below the closed one keeps its purses.</summary>
    internal static void Leave(IPanel closed)
    {
        if (!closed.IsShowMoney) return;
        if (ViewManager.openViewList.FindLast(ShowsPurses) is IPanel below) ShowFor(below);
        else Existing?.CloseView();
    }

    private static bool ShowsPurses(IView view) =>
        view is IPanel { IsShowMoney: true, IsOpened: true, layerType: not ViewLayer.NoneLayer, gameObject.ActiveSelf: true };

    [At(MainBuilt.MoneyBar)]
    private void Preload() => AssetManager.Instance.LoadAsset<SceneObject>(url, static _ => { });

    protected override void Init()
    {
        _btnAddJinbi.onClick = GoldBoxBtnClick;
        _btnAddLingshi_bd.onClick = AddLsbdBtnClick;
    }

    protected override void HandleAfterOpenView()
    {
        transform!.LocalPosition = Place;
        SetLayer(IsInFront ? Layers.TopUI : Layers.Viewport);
        _btnAddJinbi.isEnabled = _btnAddLingshi_bd.isEnabled = !IsInFront;
    }

    protected override void Fill() => updateWealth();

    public void updateWealth() => Purses.Show(gameObject!);

    public void GoldBoxBtnClick(SceneObject? go)
    {
        if (Fortunecatview.Existing is not { IsOpened: true } && OpenLevelLimitManager.CheckOpenState(UIGuideConst.UI_FORTUNECAT_GOLD, true))
            CommonMode.Instance.OpenPanel(UIGuideConst.UI_FORTUNECAT_GOLD);
    }

    /// <summary>On the way into a dungeon the pay page opens over what is there.</summary>
    public void AddLsbdBtnClick(SceneObject? go)
    {
        if (MapParser.Instance is { isMaterialCopy: false, IsGoldCopy2: false } && CopyMainView.Existing is not { IsOpened: true })
        {
            ViewManager.CloseAllView(false);
            if (MainView.Existing?.gameObject is { ActiveSelf: false }) MainView.Instance.OpenView();
        }
        MallMainView.Instance.OpenView(MallMainView.OpenType.onlyPay);
    }
}
