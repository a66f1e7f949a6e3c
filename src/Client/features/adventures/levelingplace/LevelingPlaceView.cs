namespace com.game.module.LevelingPlace;

/// <summary>In the quarry: the time that is left, and what it has brought so far.</summary>
[InBattle(BattleNode.LevelingPlace), InTemplate(BattleView.Template, "BattleView/LevelingPlace")]
public sealed partial class LevelingPlaceView : DungeonPanel<LevelingPlaceView>
{
    public const string OfferKey = "ShowLevelingPlaceRechangeAdd";
    private const uint BoundDiamonds = 900002;
    private const int OfferAfter = 60;

    [Child(Body + "countdowntime")] private Label leftTimeLabel;
    [Child(Body + "vipExp")] private Label labelVipExp;
    [Child(Body + "get/Exp")] private Label leftExpLabel;
    [Child(Body + "get/BindDiam")] private Label leftBindDiamLabel;
    [Child(Body + "rule/details")] private Label labeldetails;

    private int openedAt;

    /// <summary>The offer has been thought of.</summary>
    private bool isShow;

    public override int panelID => UIGuideConst.UI_LEVELINGPLACE;
    protected override bool IsItsMap => MapParser.Instance.isLevelingPlace;

    private static LevelingPlaceMode Mode => LevelingPlaceMode.Instance;

    protected override void HandleAfterOpenView()
    {
        WhileOpen.Listen(Mode, UpdateLevelMsg, LevelingPlaceMode.UPDATE_CODE_LEVEL);
        WhileOpen.Listen(VIPModel.Instance, ShowBonus, 1);
        labeldetails.Text = BaseDataMgr.instance.Find<SysGuideLimitVo>((uint)panelID)?.rules ?? "";
        ShowBonus();
        openedAt = ServerTime.Instance.Timestamp;
        UpdateLevelMsg();
    }

    /// <summary>For scripts: another button that leads out.</summary>
    /// <param name="label">This panel shows the time itself.</param>
    public void SetObjects(Label label, Button stop) => stop.onClick = MainTopRightView.Instance.StopGame;

    public void UpdateLevelMsg()
    {
        gameObject!.SetActive(Mode.Levelmsg != null);
        if (Mode.Levelmsg == null) return;
        leftExpLabel.Text = $"x{Mode.Gained(GoodsConst.EXP_GOODS_ID)}";
        leftBindDiamLabel.Text = $"x{Mode.Gained(BoundDiamonds)}";
        WhileOpen.CountDown(SetLeftTimeValue, Deadline.At(LevelingPlaceMode.EndTimestamp));
    }

    private void SetLeftTimeValue(int left)
    {
        leftTimeLabel.Text = Word("LevelingPlace_100", "", TimeUtil.GetTimeHhmmss(left));
        if (isShow || ServerTime.Instance.Timestamp - openedAt < OfferAfter || ViewManager.hasOpen || Input.IsTyping) return;
        isShow = true;
        if (FirstShow.WasShown(OfferKey) || !RechangeAddMode.Instance.isOpenRecharge) return;
        RechangeAddView.Instance.OpenView();
        FirstShow.Remember(OfferKey);
    }

    private void ShowBonus() => labelVipExp.Text = Word("LevelingPlace_300") + ExpCopyBattleView.VipBonus;
}
