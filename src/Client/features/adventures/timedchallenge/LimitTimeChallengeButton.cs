namespace com.game.module.TimedChallenge;

/// <summary>Counts the challenge down, reminds of it in its last hour, and opens it for a hero who has never seen it.</summary>
internal sealed class LimitTimeChallengeButton() : FeatureButton(BarButton.btn_LimitTimeChallenge)
{
    private static LimitTimeChallengeMode Mode => LimitTimeChallengeMode.Instance;

    /// <summary>Whoever escorts a fairy sees it when he is back.</summary>
    private static bool MayIntroduce => MapParser.Instance.IsWildMap && !ConvoyMode.Instance.IsConvoying;

    protected override bool IsWanted => Mode.ShowLimitTimeChallenge;

    protected internal override void Tick()
    {
        if (!IsWanted) return;
        var left = Deadline.At(Mode.time).SecondsLeft;
        if (Mode.isShowTips && StartLoadingView.Existing is not { IsOpened: true }) Remind(left);
        var clock = TimeUtil.GetTimeHhmmss(left);
        Write("value", left > LimitTimeChallengeMode.LastHour ? clock : ColorConst.Red2Text(clock));
        if (left < 1) Mode.isactivity = false;
        else if (Mode.IsFirstActive && MayIntroduce) Turns.Await(Introduce, isOffer: true);
    }

    private static void Introduce()
    {
        if (!Mode.ShowLimitTimeChallenge || !MayIntroduce) return;
        Mode.IsFirstActive = false;
        OpenAlone();
    }

    private static void Remind(int left)
    {
        if (Mode.delayTime > 0) Mode.delayTime--;
        else if (left is > 0 and <= LimitTimeChallengeMode.LastHour && MapParser.Instance.IsWildMap && MainTopRightView.Instance.gameObject is { ActiveInWorld: true })
            Turns.Await(AskToCome);
    }

    private static void AskToCome()
    {
        if (!Mode.isShowTips || !Mode.ShowLimitTimeChallenge) return;
        Mode.isShowTips = false;
        var tier = BaseDataMgr.instance.Find<SysUnlimitedChallenge>(Mode.DungeonUnlimitChallengeMsg.id);
        Lifetimes.Map.Ask(Word("LimitTimeChallengeView_400", tier?.name, TimeUtil.GetTimeHhmm2((uint)Deadline.At(Mode.time).SecondsLeft)), static () =>
            {
                if (Mode.ShowLimitTimeChallenge) OpenAlone();
                else MessageManager.Show(Word("LimitTimeChallengeView_600"));
            }, Word("LimitTimeChallengeView_500")).While(static () => Mode.ShowLimitTimeChallenge);
    }

    private static void OpenAlone()
    {
        ViewManager.CloseAllView(force: false);
        if (MainView.Instance is not { IsOpened: true, gameObject.ActiveSelf: true }) MainView.Instance.OpenView();
        LimitTimeChallengeView.Instance.OpenView();
    }
}
