namespace com.world.bases;

// What a hero who is left alone begins by itself: the next task, the on-line hook, meditation, the hunt.
public partial class MeAiController
{
    private const float
        AUTO_TIME = 5,
        idleOnLineHook = 30,
        MeditatesAfter = 60,
        levelingPlaceIdleTime = 180,
        idletimeall = 300;
    private const int
        MeditatesFrom = 24,
        LastLedLevel = 81,
        HuntsFrom = 151,
        MeditationFeature = 20004;
    private const uint CampHome = 60010;

    /// <summary>When the hero was last busy, as each of the waits sees it. They outlast a change of body.</summary>
    [OfPlayer] private static float idletime, idleOnLineHookTime, sleepTime;

    /// <summary>Since when the hero waits for the next task; 0 while it does not.</summary>
    private float autoTime;

    /// <summary>The lair in which he hunts only because he was sent to its boss; 0 for none. It outlasts a lost link.</summary>
    [OfPlayer] private static uint lair;

    private bool wasReading;

    /// <summary>He rests because the player reads, and gets up when that is over.</summary>
    private bool hasSatDownToRead;

    /// <summary>Idle seconds at the camp's home.</summary>
    private float timer;

    private bool IsAtRest => !MeController!.IsWalking && State == ActionState.IDLE;

    private static bool MayBeLed => SystemSettingMode.Instance.sysAutoTaskAI && MeVo.instance.Level <= LastLedLevel;

    /// <summary>A new body goes on with the fight. In the field whoever is led by his tasks goes back to those.</summary>
    public override void Init()
    {
        Stir();
        if (HalfAuto.IsWanted) SetHalfAi(!(MapParser.Instance.IsWildMap && MayBeLed && BattleMode.Instance.IsLed));
    }

    public void ResetAutoTaskTime(float t) => autoTime = t;

    /// <summary>The hero walks.</summary>
    public static void ResetSleepTime() => sleepTime = Now;

    private static void Stir() => idletime = idleOnLineHookTime = Now;

    private void Hunt(bool value)
    {
        SetTaskMonster(null);
        SetHalfAi(value);
        MainView.Instance.skillView.UpdateAutoSystem();
    }

    // ---- in the wild -------------------------------------------------------------------------------------------------

    private void IsIdleAddTime()
    {
        if (!SystemSettingMode.Instance.sysAutomaticallyAI) return;
        OnLineHook1();
        if (MeController!.IsWalking || State is not (ActionState.IDLE or ActionState.UIONLINEHOOK) || ViewManager.hasOpen || ConvoyMode.Instance.IsConvoying)
            idletime = Now;
        if (Now - idletime < idletimeall || MeVo.instance.Level < HuntsFrom || BattleMode.Instance.IsHalfAutoSystem
            || MapParser.Instance.MapVo?.type != MapTypeConst.WILD_BOSS_MAP) return;

        idletime = Now; // a spot that cannot be reached is not searched for again in every frame
        if (LevelingPlaceMode.Instance.Levelmsg is { time: not 0 }) GoToLevelingPlace();
        else if (HuntingSpot() is { pos: [var x, var y, ..] } spot)
            AutoRoad.moveTo(new RunPathVo(spot.map, x, y), static arrived => AppMap.HeroAi?.Hunt(true), isTask: true);
        else Hunt(true);
    }

    /// <summary>The spots are listed by the level of their monsters: the last one that is not too hard.</summary>
    private static SysMonsterPosVo? HuntingSpot() =>
        BaseDataMgr.instance.GetDataListByType<SysMonsterPosVo>().TakeWhile(static spot => spot.mon_lvl <= MeVo.instance.Level).LastOrDefault();

    private static void GoToLevelingPlace()
    {
        if (TeamMode.Instance.HasTeam) TeamControl.Instance.QuitTeam();
        MapMode.Instance.SetOut(MapTypeConst.LEVELING_PLACE);
    }

    private void OnLineHook1()
    {
        if (wasReading && !ViewManager.IsReading) idleOnLineHookTime = Now; // or he would sit down before he goes on
        wasReading = ViewManager.IsReading;
        var waits = IsAtRest && !isHalfAi && !IsShouDong && MapParser.Instance.IsWildMap && !MeVo.instance.isOnlineHook()
            && GameConfig.isFuncOpen(UIGuideConst.UI_ONLINEHOOK) && OpenLevelLimitManager.CheckOpenState(UIGuideConst.UI_ONLINEHOOK, false);
        if (waits && Now - idleOnLineHookTime < idleOnLineHook) return;
        idleOnLineHookTime = Now;
        if (waits)
        {
            hasSatDownToRead = ViewManager.IsReading && MeVo.instance.Level <= LastLedLevel && BattleMode.Instance.IsLed; // nothing leads the others on
            OnLineHook2();
        }
        else if (hasSatDownToRead)
        {
            if (!ViewManager.IsReading) RoleMode.Instance.GetUp();
            hasSatDownToRead = MeVo.instance.isOnlineHook();
        }
    }

    public void OnLineHook2()
    {
        AppMap.Instance.me?.Dismount();
        RoleMode.Instance.UpdateOnLineHookState(1);
    }

    // ---- at the leveling place and the camp's home -------------------------------------------------------------------

    private void AutomaticProtection()
    {
        switch (MapParser.Instance.MapId)
        {
            case MapTypeConst.LEVELING_PLACE when !IsAtRest: Stir(); break;
            case MapTypeConst.LEVELING_PLACE when Now - idletime >= levelingPlaceIdleTime:
                Hunt(!BattleMode.Instance.IsHalfAutoSystem);
                Stir();
                break;
            case CampHome:
                timer = IsAtRest ? timer + Clock.Delta : 0;
                if (timer >= levelingPlaceIdleTime) TakeUpCampTask();
                break;
        }
    }

    private void TakeUpCampTask()
    {
        timer = 0;
        Hunt(false);
        if (!TaskModel.Instance.GetTaskNavigatorList().Exists(static task => task.SysTaskVo?.type == (int)TaskType.CampTask)) return;
        StatisLog.SendNewbieStep(StatisLog.S_10060);
        BattleMode.Instance.WalksByHand = false; // nobody has touched a key for minutes
        TaskUtil.GoOn(TaskModel.Instance.GetTaskVoByType(TaskType.CampTask));
        Stir();
    }

    // ---- tasks and meditation ----------------------------------------------------------------------------------------

    private void CheckAutoTask()
    {
        var map = MapParser.Instance;
        if (!MayBeLed || map.IsMirrorCopy) return;
        var isStopped = BattleMode.Instance is { Wish: FightWish.Off, IsLed: true } // who is not led is only shown the way
            && !map.IsCampWarMap; // there nobody fights by himself anyway
        if (State != ActionState.IDLE || isHalfAi || IsShouDong || isStopped || Input.IsTyping) autoTime = 0;
        else if (map.MapVo?.type is not (MapTypeConst.WILD_BOSS_MAP or MapTypeConst.CITY_MAP) || ViewManager.hasOpen || ViewManager.IsReading
            || WelcomeView.Existing is { IsOpened: true }) // it counts as no panel, and sends the hero off itself
            autoTime = AutoRoad.IsWhereSent ? Now : Now - (AUTO_TIME - 1); // elsewhere a second after the hindrance
        else if (autoTime == 0) autoTime = Now;
        else if (Now - autoTime >= AUTO_TIME)
        {
            autoTime = Now;
            TaskModel.Instance.AutoFindTask(true);
        }
    }

    /// <summary>The player has sent him to the boss of this map: he fights it, or waits for its return.</summary>
    internal void FightBoss()
    {
        if (HalfAuto.IsOn || AutoRoad.targetPoint?.MapId != MeVo.instance.mapId) return; // a change of map ends his walk too
        Hunt(true);
        lair = MeVo.instance.mapId;
    }

    /// <summary>The boss has fallen, or he has given up. Who hunts there of his player's will goes on.</summary>
    internal void EndBossFight()
    {
        if (HalfAuto.IsWanted && lair == MeVo.instance.mapId) Hunt(false);
    }

    private static void CheckMeditation()
    {
        if (Now - sleepTime <= MeditatesAfter || MeVo.instance.Level < MeditatesFrom || MeditationMode.IsFull) return;
        ResetSleepTime();
        if (MapControl.isCityMap && !MeditationMode.Instance.IsOnMeditation && GameConfig.isFuncOpen(MeditationFeature))
            MeditationControl.Instance.CallStartMeditation();
    }
}
