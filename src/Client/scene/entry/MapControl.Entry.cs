using static com.game.consts.MapTypeConst;

namespace com.world.bases;

// From the loaded map to the moment when the player can act: the scene's own steps of the orders MapLoaded and EnterScene.
public sealed partial class MapControl
{
    private const string UsualMusic = "1001";
    private const float WalkOnDelay = 0.3f;

    /// <summary>Set after a reconnect: features ask for their state again at the next entry.</summary>
    public bool NeedCallCopyInfo { get; set; }

    public bool CanChangeBody { get; set; } = true;

    // Story triggers that are armed for this scene
    [OfPlayer] public static bool CanPlayHeroHpChangeStory { get; set; }
    [OfPlayer] public static bool CanPlayMonsterHpChangeStory { get; set; }
    [OfPlayer] public static bool CanPlayHeroArriveStory { get; set; }

    [At(Relogin.AskAgainAtEntry, Reconnecting.AskAgainAtEntry)]
    private void AskAgainAtEntry() => NeedCallCopyInfo = true;

    /// <summary>The map stands.</summary>
    public void MapCallback(uint mapId)
    {
        TestLog("7");
        StartLoadingView.Instance.SetProgress(4, 100);
        MeVo.instance.mapId = mapId;
        CanPlayHeroArriveStory = true;
        MapMode.Instance.MyPetOperationMode = MapMode.PET_OPERATION_MODE_FOLLOW;
        MapMode.Instance.reviveNum = 0;
        MapMode.Instance.hurtAdd = 0;
        curMapId = mapId;
        Moments.Run<MapLoaded>();
    }

    [At(LeavingScene.HideOtherHead, MapLoaded.HideOtherHead)]
    private static void HideOtherHead() => MainTopLeftView.Existing?.btn_othershead?.SetActive(false);

    [At(MapLoaded.Music)]
    private void PlayMusic()
    {
        SoundMgr.Instance.StopAll();
        SoundMgr.Instance.PlaySceneAudio(GetMapBackMusicName(curMapId, MapParser.Instance.Phase), true);
    }

    [At(MapLoaded.Hero)]
    private void BringHero() => CreateMe(MapMode.Instance.IsFirstInToScene);

    /// <summary>The music of a phase; of a map with fewer pieces the first one.</summary>
    public string GetMapBackMusicName(uint mapId, uint phase)
    {
        var pieces = BaseDataMgr.instance.GetMapVo(mapId)?.bgMusic?.Split(',', StringSplitOptions.RemoveEmptyEntries) ?? [];
        return pieces.Length == 0 ? UsualMusic : phase >= 1 && phase <= pieces.Length ? pieces[phase - 1] : pieces[0];
    }

    /// <summary>The player stands in the new scene.</summary>
    public void ChangeSceneOk() => Moments.Run<EnterScene>();

    [At(EnterScene.CloseMainView)]
    private static void CloseOldViews()
    {
        CloseMainView();
        if (MapParser.Instance.IsSpecialChangeMapType) WaitingView.Instance.CloseView();
    }

    /// <summary>After a lost link the world comes first: the server answers in turn. Who has just signed in has asked for the rest already.</summary>
    [At(EnterScene.AskAgain)]
    private void AskAgain()
    {
        if (!NeedCallCopyInfo || !MapMode.IsChangingScene) return; // a map that was loading as the link broke stands before the new link does
        NeedCallCopyInfo = false;
        Moments.Run<AskAgain>();
        if (!MapMode.Instance.IsFirstInToScene) Timers.After(0, AppFacde.instance.AskForAll);
    }

    /// <summary>
    /// The change counts as over before any panel opens: while it lasts panels do not open, the server would never hear that the scene
    /// stands, and nobody would come. The way out of a phase has made the interface deaf; in a dungeon it stays so until the hero is in.
    /// </summary>
    [At(EnterScene.ChangeIsOver)]
    private void EndChange()
    {
        CanChangeBody = true;
        MapMode.IsChangingScene = false;
        if (!IsInstance || MeVo.instance.monWave != 0) doUICamera(true);
    }

    [At(EnterScene.Spawners)]
    private static void StartSpawners()
    {
        MonsterMgr.Instance.lockKey = null;
        PlayerMgr.Instance.start();
        MonsterMgr.Instance.start();
        NpcMgr.Instance.start();
        MapElemsMgr.Instance.start();
        ElfMgr.Instance.Start();
    }

    [At(EnterScene.HeroRecord)]
    private static void RenewHeroRecord()
    {
        MeVo.instance.resetMaid();
        MeVo.instance.ReCreateFollowLove();
        MeVo.instance.resetLingBaoList();
    }

    /// <summary>Behind the loading screen, so that the first blow does not stutter.</summary>
    [At(EnterScene.WarmUpShake)]
    private static void WarmUpShake() => CameraEffectManager.NormalAttackShake();

    /// <summary>Whoever belongs to the player comes along.</summary>
    [At(EnterScene.Companions)]
    private static void GatherCompanions()
    {
        if (AppMap.Instance.me is not { } me) return;
        me.CreateConvoyMode(TaskModel.Instance.m_CurrConvoyTaskVo);
        me.ResetAllPet();
        me.ResetGuardDisplay();
        me.ResetElfNDisplay();
        me.ResetDancerDisplay();
        me.ResetSpellbookDisplay();
        me.ResetReplaceSkin();
    }

    [At(EnterScene.Release)]
    private static void Release()
    {
        MonsterMgr.CanSetAi = true;
        AppMap.Hero?.dismissMove = false;
    }

    [At(EnterScene.Camera)]
    private static void ResetCamera() => MyCamera.Instance?.Reset();

    [At(EnterScene.DamageList)]
    private static void ClearDamageList()
    {
        TestLog("9");
        if (!isCityMap && !IsBackAmongRobots) MeVo.instance.CacheDamageVo?.Clear();
    }

    [At(EnterScene.Settle)]
    private void Settle()
    {
        MapMode.Instance.IsFirstInToScene = false;
        MapParser.Instance.SetNpcTaskEffect();
        SetMeFootEffect();
    }

    public void SetMeFootEffect() => AppMap.Instance.me?.HiddenFootEffect();

    [At(EnterScene.ChangeMapOver)]
    private static void TellOfArrival()
    {
        MapMode.Instance.OnChangeMapOver();
        PingView.Instance.ResetEnterScene();
    }

    /// <summary>Lifts the loading screen; a walk over several maps goes on.</summary>
    [At(EnterScene.WalkOn)]
    private static void WalkOn()
    {
        if (MapParser.Instance.MapVo is { type: WILD_BOSS_MAP, subtype: 2 or 6 })
        {
            StartLoadingView.Instance.CloseView();
            if (BattleMode.Instance.FightsByHand && AutoRoad.rolePaths is [var goal] && goal == MeVo.instance.mapId) AutoRoad.CheckCrossMove(); // up to the boss
            else if (!BattleMode.Instance.IsHalfAutoSystem) BeginToFight();
        }
        else if (AutoRoad.rolePaths.Count > 0)
        {
            TestLog("10");
            Timers.After(WalkOnDelay, static () =>
            {
                TestLog("11");
                GoOn();
            });
        }
        else GoOn();

        if (AutoRoad.LastTargetPoint is not { } order) return;
        AutoRoad.LastTargetPoint = null;
        AutoRoad.moveTo(AutoRoad.GetNewLastPath(order));

        static void GoOn()
        {
            StartLoadingView.Instance.CloseView();
            AutoRoad.CheckCrossMove();
        }
    }

    /// <summary>What the hero was about is over. Whoever fights by the keys goes on doing so, and who was stopped waits.</summary>
    private static void BeginToFight()
    {
        AutoRoad.rolePaths.Clear();
        if (AppMap.HeroAi is not { } ai) return;
        ai.SetTaskMonster(null);
        if (BattleMode.Instance is { FightsByHand: true } or { Wish: FightWish.Off }) return;
        ai.SetHalfAi2(value: true, updateValue: true);
        BattleSkillsView.Instance.UpdateAutoSystem();
    }
}
