namespace com.game.module.Vip;

/// <summary>Opening it asks for the trial; it tells what the trial lends.</summary>
[Guide(UIGuideConst.UI_VIPSUP)]
public sealed partial class VIPSupView : TrialPanel<VIPSupView>
{
    [Child] private Button btn_go;
    [Child("ScrollView/grid")] private RowList lines;
    [Child("neikuang")] private SceneObject frame;

    public override string url => "UI/VIP/VIPSupView.assetbundle";
    public override ViewLayer layerType => ViewLayer.MiddleLayer;
    public override int panelID => UIGuideConst.UI_VIPSUP;

    protected override (RowList List, int Level) Privileges => (lines, VIPModel.TrialLevel);

    public override void OpenView()
    {
        VIPControl.Instance.enjoyVIP();
        base.OpenView();
    }

    /// <summary>Nobody has pressed the button: the game goes on by itself.</summary>
    public void close()
    {
        VIPControl.Instance.enjoyVIP();
        CloseView();
        TaskModel.Instance.AutoFindTask(false);
        if (GuideView.Existing is { IsOpened: true } guide) guide.CloseView();
    }

    public void loadEffect(SceneObject parent, string effectId) => Offers.Adorn(parent, effectId);

    protected override void Init() => btn_go.onClick = _ =>
    {
        TaskModel.Instance.AutoFindTask(false);
        CloseView();
    };

    protected override void HandleAfterOpenView()
    {
        MeVo.instance.showWelcome = true;
        loadEffect(frame, EffectId.UI_WELCOME_BG);
        loadEffect(btn_go.Object, EffectId.UI_WELCOME_BTN);
        UpdateView(isAll: true);
        AppMap.Hero?.StopWalk(true);
        WhileOpen.After(Seconds, close);
    }
}
