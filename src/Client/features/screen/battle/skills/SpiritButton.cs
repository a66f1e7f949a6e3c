namespace com.game.module.Battle;

/// <summary>Calls the fight spirit. While that still rests, it offers something to eat instead.</summary>
internal sealed class SpiritButton(Button button) : SideButton(button)
{
    public const byte Call = 1;

    private const uint ItsTrailer = 11;
    private const float FightAwakeCDTime = 300, AngerLostPerSecond = 10;

    private static readonly ButtonEffect.Look Ready = new("20001");

    private double lastUpdateTime;

    public static bool IsForbidden => MapParser.Instance.isLimitTimeChallenge || MapParser.Instance.IsSoloMap;

    private static FightAwakeMode Spirit => FightAwakeMode.Instance;

    public override void Open(Lifetime whileOpen)
    {
        ShowIfTold();
        whileOpen.Listen(TaskModel.Instance, OnMainTask, TaskModel.EventMainTaskStatuUpdate);
        whileOpen.Listen<FightSpiritInfoMsg_108_1>(Spirit, FightAwakeMode.UPDATE_FIGHT_SPIRIT_INFO, _ => OnSpirit());
    }

    private void ShowIfTold()
    {
        if (TasksPastTrailer() is { } past) Button.SetActive(HasSpirit && past >= 0 && !IsForbidden);
    }

    /// <summary>After a sign-in the spirit is told of later than the screen opens.</summary>
    private void OnSpirit()
    {
        if (SkillOpenView.Existing is not { IsOpened: true }) ShowIfTold();
    }

    /// <summary>In the course of play the button waits one task longer, and for the panel that presents it.</summary>
    private void OnMainTask()
    {
        if (TasksPastTrailer() is { } past)
            Button.SetActive(HasSpirit && past >= 1 && !IsForbidden && !MapParser.Instance.isBraveDuel && SkillOpenView.Existing is not { IsOpened: true });
    }

    /// <summary>The story may be past its trailer before there is a spirit to call.</summary>
    private static bool HasSpirit => Spirit.m_CurFightSpiritInfo is { lvl: > 0 };

    private static long? TasksPastTrailer() =>
        (long?)TaskModel.Instance.CurrentMainTaskVo?.TaskId - BaseDataMgr.instance.Find<SysFunctionTrailerVo>(ItsTrailer)?.condition;

    public override void Step()
    {
        if (MeVo.instance.isHaveFightSpirit && Spirit.SpiritAnger > 0 && lastUpdateTime > 0)
            Spirit.SpiritAnger -= AngerLostPerSecond * (float)(Clock.RealTime - lastUpdateTime);
        lastUpdateTime = Clock.RealTime;

        var left = Spirit.FightSpiritCd - ServerTime.Instance.Timestamp;
        if (left >= 0) Spirit.FightCD = left == 0;
        Gauge.Show(1 - left / FightAwakeCDTime, left > 0 ? left : null);
        Glow(left <= 0 && Button.Object.ActiveSelf, Ready);
    }

    public override void Click()
    {
        if (IsForbidden) MessageManager.Show(Word("BattleSkillsView_400"));
        else if (ServerTime.Instance.Timestamp < Spirit.FightSpiritCd) MainParts.Open(MainPart.Eating);
        else FightAwakeControl.Instance.SetWork(Call);
        MainTopRightView.Instance.resetWelfare();
    }
}
