namespace com.game.module.GoldHit;

/// <summary>The way to the money tree, or the wait for it.</summary>
[InTemplate(GoldHitView.Template, "GoldHitLogView")]
public sealed partial class GoldHitLogView : BaseView<GoldHitLogView>
{
    /// <summary>The way opens while the clock still shows it.</summary>
    private const int LastSecond = 1;

    [Child] private Button btn_close;
    [Child] private Button btn_enter;
    [Child("btn_enter/wenzi/cishu")] private Label count;
    [Child("btn_enter/wenzi/cishu_wenzi")] private Label countCaption;
    [Child("lengque")] private SceneObject resting;
    [Child("lengque/lefttime")] private Label restLeft;
    [Child("lengque/btn_jiasu")] private Button btnHurry;
    [Child("qclq")] private SceneObject question;
    [Child("qclq/wenzi")] private Label questionText;
    [Child("qclq/btn_queding")] private Button btnYes;
    [Child("qclq/btn_quxiao")] private Button btnNo;
    [Child] private ModelStage stage;

    private static GoldHitMode Mode => GoldHitMode.Instance;

    protected override void Init()
    {
        btn_close.onClick = static _ => GoldHitView.Instance.Close();
        btn_enter.onClick = static _ => MapMode.LeaveFor(static () =>
        {
            GoldHitView.Instance.Close();
            Mode.ApplyChangeSence();
        });
        btnHurry.onClick = _ => question.SetActive(true);
        btnNo.onClick = _ => question.SetActive(false);
        btnYes.onClick = _ =>
        {
            Mode.ApplyClearCD();
            question.SetActive(false);
        };
    }

    protected override void AskServer() => Mode.ApplyGoldHitInfo();

    protected override void HandleAfterOpenView()
    {
        question.SetActive(false);
        stage.StandMonster(MonsterConst.GoldTree);
    }

    protected override void Fill() => UpdateGoldHitView();

    public void OpenMainView()
    {
        GoldHitMainView.Instance.OpenView();
        CloseView();
    }

    public void UpdateGoldHitView()
    {
        UpdateClearCD();
        questionText.Text = Word("GoldHit.ClearCD").Replace("{1}", $"{Mode.info.diam}");
        (count.Text, countCaption.Text) = Mode.CanPlay ? ($"{GoldHitMode.Visits - Mode.info.times}", Word("GoldHit.ChallengeTimes")) : ("", Word("GoldHit.NoTimes"));
    }

    public void UpdateClearCD()
    {
        resting.SetActive(Mode.CDTime > LastSecond);
        btn_enter.SetActive(Mode.CDTime <= LastSecond);
        restLeft.Text = GoldHitMainView.FormatTime((int)Mode.CDTime);
    }
}
