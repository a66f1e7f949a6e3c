namespace com.game.module.Dancer;

/// <summary>The dancer's window. She dances when she appears and when she is tapped, and can be given a name.</summary>
[Guide(UIGuideConst.UI_DANCER)]
public sealed partial class DancerAdvanceView : ClaimableWindow<DancerAdvanceView, DancerMode>
{
    private const string Dance = "show";

    [Child("advanced/new/btn_change")] private Button btn_rename;
    [Child("changeName")] private SceneObject changeNameView;
    [Child("changeName/notelist")] private TextInput ipt_txt;
    [Child("changeName/price")] private Label renamePrice;
    [Child("changeName/btn_change")] private Button btn_confirm;
    [Child("changeName/btn_close")] private Button btn_cancel;

    public override string url => "UI/Dancer/DancerAdvanceView.assetbundle";
    public override int panelID => UIGuideConst.UI_DANCER;

    protected override bool IsFree => Mode.isFree;
    protected override string? LookCaption => IsAhead ? null : IsOut ? "DancerAdvanceView_1100" : "DancerAdvanceView_1200";

    private bool IsOut => MeVo.instance.dancerVo?.dancerId == Viewed;

    /// <param name="posed">The row that says how she stands.</param>
    internal static void ShowDancer(ModelStage stage, int level, SysDancerAdvanceVo? posed) =>
        stage.Show(ready => Exhibits.Dancer((uint)level, ready), new(posed?.model_radio ?? 0, posed?.show_angle ?? 0), _ => stage.PlayOnce(Dance));

    public bool DancerEquipTip() => TrumpEquipTip();

    public override void RegisterUpdateHandler()
    {
        base.RegisterUpdateHandler();
        WhileOpen.Listen(Mode, OnRenamed, DancerMode.UPDATE_DANCER_NAME);
    }

    protected override void AskServer() => SendAndWait(Module_124.write_124_1());

    protected override AdvanceBox NewBox(SceneObject root) =>
        new CompanionBox(root, Mode, new("DancerAdvanceView_700", "DancerAdvanceView_800", "DancerAdvanceView_1300"));

    protected override void Init()
    {
        base.Init();
        ipt_txt.MaxLength = RoleNames.LongestRole;
        figure.Object.GetOrAdd<UIWidgetContainer>().onClick = _ => DanceAgain();
        btn_rename.onClick = _ => AskForName();
        btn_cancel.onClick = _ => changeNameView.SetActive(false);
        btn_confirm.onClick = _ => DancerControl.Instance.Send_124_13((byte)Viewed, ipt_txt.Text);
        renamePrice.Text = $"{BaseDataMgr.instance.GetDataById<SysPriceVo>(PriceConst.DANCER_CHANGE_NAME)?.diam.FirstOrDefault()}";
    }

    protected override void Claim() => DancerControl.Instance.Send_124_10();

    protected override void StageFigure(int level) => ShowDancer(figure, level, Mode.GetDancerAdvanceInfo((uint)level));

    protected override void OpenTalent(uint skill) => DancerSkillTipsView.Instance.OpenView(skill, isNormal: false);

    protected override void ShowName(TrackStage stage) => base.ShowName(Mode.NameAt(stage.Level) is { } own ? stage with { Name = Verbatim(own) } : stage);

    protected override void OnLookClick()
    {
        if (IsOut) Mode.Recall();
        else DancerControl.Instance.Send_124_2((uint)Viewed);
    }

    private void DanceAgain()
    {
        if (figure.Model?.GetBelow<ClipAnimation>()?.IsPlayingClip(Dance) == false) figure.PlayOnce(Dance);
    }

    private void AskForName()
    {
        changeNameView.SetActive(true);
        ipt_txt.Text = "";
    }

    private void OnRenamed()
    {
        if (!changeNameView.ActiveSelf) return;
        changeNameView.SetActive(false);
        Browse(Viewed); // with her name she has been sent out
        MessageManager.Show(Word("DancerAdvanceView_1500"));
    }
}
