namespace com.game.module.Vip;

/// <summary>Tells that the trial is over, and what could be kept of it.</summary>
public sealed partial class VIPSupTipView : TrialPanel<VIPSupTipView>
{
    private const string Sound = "1008";

    [Child] private Button btn_go, AllBtn;
    [Child("ScrollView/grid")] private RowList lines;
    [Child("girl")] private SceneObject figure;

    public override string url => "UI/VIP/VIPSupTipView.assetbundle";
    public override ViewLayer layerType => ViewLayer.TopLayer;

    protected override (RowList List, int Level) Privileges => (lines, VIPModel.TrialLevel - 1);

    public void OpenView(Action? CloseCallBack)
    {
        callBack = CloseCallBack;
        OpenView();
    }

    public override void AllBntOnClick(SceneObject? go)
    {
        base.AllBntOnClick(go);
        AllBtn.SetActive(false);
    }

    public void LoadEffect() => Offers.Adorn(figure, "30085");

    protected override void Init()
    {
        AllBtn.onClick = AllBntOnClick;
        btn_go.onClick = _ =>
        {
            MallMainView.Instance.OpenView(MallMainView.OpenType.Pay);
            CloseView();
        };
    }

    protected override void HandleAfterOpenView()
    {
        MeVo.instance.showWelcome = true;
        SoundMgr.Instance.PlaySceneAudio(Sound, isLoop: false);
        UpdateView(isAll: false);
        WhileOpen.After(Seconds, CloseView);
    }
}
