namespace com.game.module.Battle;

// What interrupts a fight: the warning of a boss, the slow motion when a shield breaks, and stories.
public sealed partial class BattleView
{
    private const float WarningSeconds = 0.9f, WarningPulse = 0.25f, WarningDimmed = 0.3f;
    private const float SlowMotion = 0.2f, SlowSeconds = 0.2f, SlowSecondsAtMost = 0.4f, SecondsBetweenBreaks = 10;

    [Child("waining")] private SceneObject _waining;

    private readonly HashSet<FightStory> playing = [];
    private bool destroyShield;
    private double destroyShieldTime, recoveryShieldTime;

    private enum FightStory { HeroHurt, MonsterHurt, MonsterBorn }

    /// <summary>Warns of a boss.</summary>
    public void ShowWaining()
    {
        if (gameObject == null || _waining.ActiveSelf) return;
        _waining.SetActive(true);
        var pulse = TweenUtils.AddTweenAlphaComponent(_waining, WarningDimmed, 1, WarningPulse, true);
        pulse.Style = PlayStyle.PingPong;
        pulse.IgnoreTimeScale = false;
        WhileOpen.After(WarningSeconds, () => _waining.SetActive(false));
    }

    public void UpdateShieldBar()
    {
        var target = BattleMode.Instance;
        if (target is { MaxShielDef: > 0, CurShielDef: 0 } && recoveryShieldTime < Clock.Time)
        {
            destroyShield = true;
            destroyShieldTime = Clock.Time + SlowSeconds;
            recoveryShieldTime = Clock.Time + SecondsBetweenBreaks;
            Clock.Scale = SlowMotion;
            Timers.After(SlowSecondsAtMost, EndSlowMotion); // also if this screen closes meanwhile
            StatisLog.SendNewbieStep(StatisLog.S_10150);
        }
        MainTopLeftView.Instance.SetShieldBarValue(target.CurShielDef, target.MaxShielDef);
    }

    private void EndSlowMotion()
    {
        Clock.Scale = 1;
        destroyShield = false;
    }

    public void PlayHeroHpChangeStory()
    {
        if (!StoryControl.Instance.PlayHeroHpChangeStory(HeroHpChangeCallback)) return;
        MapControl.CanPlayHeroHpChangeStory = false;
        PauseFor(FightStory.HeroHurt);
    }

    public void HeroHpChangeCallback() => ResumeAfter(FightStory.HeroHurt);

    public void UpdateMonsterHpHandlerWithParam(object sender, int code, object? param)
    {
        if (code == MeVo.MonsterDataHpUpdateWithParam && MapControl.CanPlayMonsterHpChangeStory && param is MonsterParamStruct hurt)
            PlayMonsterHpChangeStory($"{hurt.MonsterId}");
    }

    public void PlayMonsterHpChangeStory(string monsterId)
    {
        if (!StoryControl.Instance.PlayMonsterHpChangeStory(monsterId, MonsterHpChangeCallback)) return;
        MapControl.CanPlayMonsterHpChangeStory = false;
        PauseFor(FightStory.MonsterHurt);
    }

    public void MonsterHpChangeCallback()
    {
        if (ResumeAfter(FightStory.MonsterHurt)) MapControl.CanPlayMonsterHpChangeStory = true;
    }

    public void PlayMonsterBornStory(int monsterId, ClosedCallback? callBack)
    {
        if (StoryControl.Instance.PlayMonsterBornStory(Map.MapResouceId, monsterId, callBack + MonsterBornStoryCallback)) PauseFor(FightStory.MonsterBorn);
        else callBack?.Invoke();
    }

    public void MonsterBornStoryCallback()
    {
        if (ResumeAfter(FightStory.MonsterBorn) && gameObject != null) UpdateHalfAutoSystemStatu();
    }

    private void PauseFor(FightStory story)
    {
        playing.Add(story);
        MapMode.InStory = true;
        MonsterMgr.CanSetAi = false;
        CopyMode.Instance.PauseCopy();
    }

    /// <summary>A story that tells of its end late, or twice, resumes nothing.</summary>
    private bool ResumeAfter(FightStory story)
    {
        if (!playing.Remove(story)) return false;
        MapMode.InStory = false;
        MainView.Instance.OpenView();
        CopyMode.Instance.ResumeCopy();
        MonsterMgr.CanSetAi = true;
        return true;
    }
}
