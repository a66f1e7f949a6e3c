namespace com.game.module.JobDuel;

internal sealed class JobDuelButton() : FeatureButton(BarButton.btn_jobduel)
{
    protected override bool IsWanted => JobDuelMode.Instance.IsStartJD;
}

internal sealed class JobDuelBetButton() : FeatureButton(BarButton.btn_jdbet)
{
    protected override bool IsWanted => JobDuelMode.Instance.IsShowBet;
}

/// <summary>Counts down to the player's match in the finals, and then to the closing of its door.</summary>
internal sealed class JobDuelFinalsButton() : FeatureButton(BarButton.btn_jdFinals)
{
    private static JobDuelMode Mode => JobDuelMode.Instance;

    protected override bool IsWanted => Mode.isOpenMyVs;

    protected internal override void Tick() => Write("value", Mode.MyVsData?.state switch
    {
        JobDuelMode.Announced => Word("JobDuelResultView_200") + TimeUtil.GetTimeMmss(Mode.MyVsTime.SecondsLeft),
        JobDuelMode.CalledIn => Word("JobDuelResultView_300") + TimeUtil.GetTimeMmss(Mode.MyVsTime.SecondsLeft),
        _ => "",
    });
}
