namespace com.game.module.Party;

/// <summary>The door of the dance party, with the player dressed for it.</summary>
[Guide(UIGuideConst.UI_GUIDE_PARTY)]
public sealed partial class PartyView : WindowView<PartyView>
{
    /// <summary>By calling.</summary>
    public static readonly uint[] fashionIds = [1022, 1023, 1024], WingIds = [2004, 2005, 2006];

    [Child] private Button btn_close;
    [Child] private Button btn_go;
    [Child("roleBg")] private ModelStage stage;
    [Child("startTime")] private Label labstartTime;
    [Child("need")] private Label labneed;

    public override string url => "UI/Party/PartyView.assetbundle";
    public override int panelID => UIGuideConst.UI_GUIDE_PARTY;

    private static PartyMode Mode => PartyMode.Instance;

    public void OnGo(SceneObject? go) => MapMode.Instance.changeScene(PartyMode.Map);

    protected override void Init()
    {
        btn_go.onClick = OnGo;
        btn_close.onClick = _ => CloseView();
    }

    protected override void HandleAfterOpenView() => stage.Show(static ready =>
        Exhibits.Role(ready, MeVo.instance.job, fashion: Prizes.OfJob(fashionIds), wing: Prizes.OfJob(WingIds), hands: RoleDisplay.Unarmed));

    protected override void Fill()
    {
        labneed.Text = $"{GoodsMode.Instance.getGoodsCountInBag(PartyMode.Ticket)}/1";
        btn_go.isEnabled = Mode.IsStart;
        labstartTime.Text = !Mode.IsStart ? Word("PartyView_400") : Mode.State!.round switch
        {
            0 => Word("PartyView_100"),
            PartyMode.LastRound => Word("PartyView_200"),
            var round => Word("PartyView_300", round),
        };
    }
}
