namespace com.game.module.Copy;

/// <summary>Plays the runs of the last sweep one after another, inside one of the dungeon windows. Scripts open it.</summary>
[InTemplate(CopyView.Template, "FastFightView")]
public sealed partial class FastFightView : BaseView<FastFightView>
{
    private const int MAX_AWARD_GOOD_NUM = 5;
    private const float SecondsARun = 0.25f;

    /// <summary>The item that the player is after: it is marked among the goods.</summary>
    [OfPlayer] public static uint lockItemId;

    [Child("other/btn_close")] private Button btnClose;
    [Child("other/btn_continue")] private Button btnContinue;
    [Child("other/extra")] private SceneObject extra;
    [Child("other/extra/extraItemGrid")] private RewardStrip extraGoods;
    [Child("other/End")] private SceneObject end;
    [Child("ScrollView/Grid")] private RowList runs;
    [Child("bg/mask")] private UIWidgetContainer mask;

    private uint copyPointId;
    private int fastFightTimes, curFightTimes;
    private bool startFightFlag;

    public enum Continuation : byte { SweepAgain = 1, BuyReset, Close }

    /// <summary>What the button at the foot does; scripts may choose.</summary>
    public Continuation btnCountinueStatus { get; set; } = Continuation.SweepAgain;

    /// <summary>So many runs have had their experience doubled by the guild's prayer.</summary>
    public int oldPrayCount { get; set; }

    public override ViewLayer layerType => ViewLayer.TopUILabyer;
    public override bool waiting => false;

    private static CopyPointMode Mode => CopyPointMode.Instance;

    protected override void Init()
    {
        btnClose.onClick = _ => CloseFastFightView();
        btnContinue.onClick = _ => onBtnContinueClick();
        mask.onClick = _ =>
        {
            if (!startFightFlag) CloseFastFightView();
        };
    }

    protected override void HandleAfterOpenView()
    {
        copyPointId = Mode.selectedCopyPoint;
        fastFightTimes = Mode.fightNum;
        curFightTimes = 0;
        startFightFlag = true;
        foreach (var later in (SceneObject[])[extra, end, btnContinue.Object]) later.SetActive(false);
        runs.Clear();
        runs.ScrollToStartIfNew();
        WhileOpen.Listen(Mode, showContinueBtn, CopyPointMode.UPDATE_COPY_INFO);
        WhileOpen.Every(SecondsARun, ShowNextRun, first: 0);
    }

    protected override void HandleBeforeCloseView() => startFightFlag = false;

    private void ShowNextRun()
    {
        var awards = Mode.fastFightAwards?.reward ?? [];
        if (++curFightTimes > Math.Min(fastFightTimes, awards.Count))
        {
            ShowFightEnd();
            return;
        }
        runs.Show(awards.Take(curFightTimes), (row, run) =>
        {
            var exp = RoleMode.Instance.GetWorldExpAdd(run.exp);
            row.Text("txtTitle", Word("FastFightView_100") + (row.Index + 1) + Word("FastFightView_200"));
            row.Text("exp", row.Index < oldPrayCount ? $"{(exp + 1) / 2}×2" : $"{exp}");
            row.Text("gold", run.gold);
            ShowGoods(row.Get<RewardStrip>("itemGrid"), CopyPointMode.Merged(run.goods).Order(Comparer<PGoodsSimple>.Create(CopyMode.CompareGoodsOrEquip)));
        });
        runs.ScrollTo(curFightTimes - 1);
    }

    private void ShowFightEnd()
    {
        WhileOpen.Stop(ShowNextRun);
        startFightFlag = false;
        end.SetActive(true);
        end.Get<ScaleTween>("saodang")!.Begin();
        extra.SetActive(true);
        ShowGoods(extraGoods, Mode.fastFightAwards?.extraReward ?? []);
        showContinueBtn();
    }

    private static void ShowGoods(RewardStrip strip, IEnumerable<PGoodsSimple> goods)
    {
        strip.Show(goods.Take(MAX_AWARD_GOOD_NUM));
        foreach (var slot in strip.Slots) slot.FindChild("hhhd")!.SetActive(slot.GoodsId == lockItemId);
    }

    /// <summary>Offers the same sweep again while there are entries for it; a long one takes all that are left.</summary>
    private void showContinueBtn()
    {
        var map = BaseDataMgr.instance.GetMapVo(copyPointId);
        var (left, isLimited) = map == null ? (0, true) : (Mode.RunsLeftAt(map), map.enter_count != 0);
        btnContinue.SetActive(!startFightFlag && left > 0);
        if (!btnContinue.Object.ActiveSelf) return;
        fastFightTimes = isLimited && fastFightTimes > 1 ? left : Math.Min(fastFightTimes, left);
        btnContinue.label!.Text = Word(isLimited ? "FastFightView_400" : "FastFightView_300", fastFightTimes);
        btnCountinueStatus = Continuation.SweepAgain;
    }

    public void onBtnContinueClick()
    {
        var help = FastFightHelp.Instance;
        switch (btnCountinueStatus)
        {
            case Continuation.SweepAgain: help.FastFightJudge(copyPointId, fastFightTimes, btnContinue, help.auto, (uint)fastFightTimes); break;
            case Continuation.BuyReset: help.ResetCopyCount(Mode.GetPointInfo(copyPointId)); break;
            default: CloseView(); break;
        }
    }

    public void CloseFastFightView()
    {
        if (btnClose.Object.ActiveSelf) CloseView();
    }
}
