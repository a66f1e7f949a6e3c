namespace com.game.module.Roulette;

// Asking for a draw, and showing what came of it.
public sealed partial class GiftLuckyRouletteView
{
    private const string Whirr = "3026";
    private const double PayPause = 1.5;

    [Child] private SceneObject arrow;

    private double lastTime = -PayPause;

    public ArrowWheel Wheel { get; private set; } = null!;

    private bool isPlaying => Wheel.IsSpinning;

    public void TurnToIndex(int index)
    {
        btn_openOne.isEnabled = false;
        Wheel.Spin(index, OnRotationEnd);
    }

    public void OnRotationEnd()
    {
        btn_openOne.isEnabled = true;
        if (Mode.currReward is not { } won) return;
        Note(won);
        UpdateRewardLog();
        if (GoodsConst.IsTrump(won.showid)) CommonGetTreasureView.Instance.OpenGetTrump(won.showid, null);
        else
        {
            GiftLuckyRouletteGetLog();
            CommonNewItemsAlertView.Instance.Show([Rewards.One(won.showid, won.shownum)]);
        }
    }

    /// <summary>Results that could not be spun for are only noted.</summary>
    public void AddRewardListLog()
    {
        Mode.rewardList.ForEach(Note);
        UpdateRewardLog();
        Mode.rewardList.Clear();
    }

    /// <summary>The client's own log has changed. The window shows the server's, so this is only for a script to replace.</summary>
    public void UpdateRewardLog() { }

    private static void Note(GiftLuckyRouletteOpenMsg_29_36 won)
    {
        var (goodsId, count) = GoodsConst.IsTrump(won.showid) ? (won.goodsid, won.num) : (won.showid, won.shownum);
        Mode.AddLog(MeVo.instance.Name ?? "", goodsId, count);
    }

    /// <summary>Whether the diamonds suffice is for the server to say.</summary>
    private void OnTurn()
    {
        if (pvo == null || isPlaying) return;
        var isStock = pvo.type != GiftLuckyRouletteMode.Linshi_LUNPAN;
        if (isStock && pvo.count == 0) MessageManager.Show(Word("GiftLuckyRouletteView_400"));
        else if (isStock && pvo.count >= 10) Control.SendOpenTenRoulette(pvo.id);
        else Control.SendOpenRoulette(pvo.id);
    }

    /// <summary>Where the prizes are shown at once, a double click would pay twice.</summary>
    private void Pay()
    {
        if (pvo == null || isPlaying || Clock.Time - lastTime < PayPause) return;
        lastTime = Clock.Time;
        if (pvo.type == GiftLuckyRouletteMode.Linshi_LUNPAN) Control.SendOpenTenRoulette(pvo.id);
        else UIGuideConst.openByUIGuideID(UIGuideConst.UI_GUIDE_CHONZHI);
    }

    private void ShowNextResult()
    {
        if (!isPlaying && Mode.GetNextReward() is { } won)
        {
            if (won.id != pvo?.id && Mode.GetRouletteVOByID(won.id) is { } other) Choose(other);
            var field = pvo == null ? -1 : Mode.getRewardIndexById(pvo, won.goodsid, won.num);
            if (Mode.IsJumpAnima)
            {
                Wheel.Point(field);
                OnRotationEnd();
            }
            else TurnToIndex(field);
        }
        AddRewardListLog();
    }
}
