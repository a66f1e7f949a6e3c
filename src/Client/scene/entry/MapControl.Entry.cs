using com.game.module.Battle;
using static com.game.consts.MapTypeConst;

namespace com.world.bases;

// From the loaded map to the moment when the player can act.
public sealed partial class MapControl
{
    private const string UsualMusic = "1001";
    private const float WalkOnDelay = 0.3f;

    /// <summary>Set after a reconnect: features ask for their state again at the next entry.</summary>
    public bool NeedCallCopyInfo { get; set; }

    public bool CanChangeBody { get; set; } = true;

    // Story triggers that are armed for this scene
    public static bool CanPlayHeroHpChangeStory { get; set; }
    public static bool CanPlayMonsterHpChangeStory { get; set; }
    public static bool CanPlayHeroArriveStory { get; set; }

    [At(Relogin.AskAgainAtEntry, Reconnecting.AskAgainAtEntry)]
    private static void AskAgain() => Instance.NeedCallCopyInfo = true;

    /// <summary>The map stands.</summary>
    public void MapCallback(uint mapId)
    {
        TestLog("7");
        StartLoadingView.Instance.SetProgress(4, 100);
        MeVo.instance.mapId = mapId;
        CanPlayHeroArriveStory = true;
        (MapMode.Instance.MyPetOperationMode, MapMode.Instance.reviveNum) = (MapMode.PET_OPERATION_MODE_FOLLOW, 0);
        curMapId = mapId;
        SoundMgr.Instance.StopAll();
        SoundMgr.Instance.PlaySceneAudio(GetMapBackMusicName(mapId, MapParser.Instance.Phase), true);
        Moments.Run(Moment.MapLoaded);
        CreateMe(MapMode.Instance.IsFirstInToScene);
        if (isfly) EndFlight();
    }

    /// <summary>The music of a phase; of a map with fewer pieces the first one.</summary>
    public string GetMapBackMusicName(uint mapId, uint phase)
    {
        var pieces = BaseDataMgr.instance.GetMapVo(mapId)?.bgMusic?.Split(',', StringSplitOptions.RemoveEmptyEntries) ?? [];
        return pieces.Length == 0 ? UsualMusic : phase >= 1 && phase <= pieces.Length ? pieces[phase - 1] : pieces[0];
    }

    /// <summary>
    /// The player stands in the new scene. The change counts as over before any panel opens: while it lasts panels do not open, the server
    /// would never hear that the scene stands, and nobody would come.
    /// </summary>
    public void ChangeSceneOk()
    {
        CloseMainView();
        if (MapParser.Instance.IsSpecialChangeMapType) WaitingView.Instance.CloseView();
        CanChangeBody = true;
        MapMode.IsChangingScene = false;
        doUICamera(true);
        StartSpawners();
        MeVo.instance.resetMaid();
        MeVo.instance.ReCreateFollowLove();
        MeVo.instance.resetLingBaoList();
        GatherCompanions();
        MonsterMgr.CanSetAi = true;
        Moments.Run(Moment.EnteringScene);
        StatisLog.ChangeSceneOk();
        NeedCallCopyInfo = false;
        MyCamera.Current?.Reset();

        OpenMainView();
        TestLog("9");
        if (!isCityMap) MeVo.instance.CacheDamageVo?.Clear();
        EnterKindOfMap();
        Moments.Run(Moment.SceneEntered);

        MapMode.Instance.IsFirstInToScene = false;
        MapParser.Instance.SetNpcTaskEffect();
        SetMeFootEffect();
        MapMode.Instance.OnChangeMapOver();
        WalkOn();
        OfferPay();
    }

    private static void StartSpawners()
    {
        MonsterMgr.Instance.lockKey = null;
        PlayerMgr.Instance.start();
        MonsterMgr.Instance.start();
        NpcMgr.Instance.start();
        MapElemsMgr.Instance.start();
        ElfMgr.Instance.Start();
    }

    /// <summary>Whoever belongs to the player comes along.</summary>
    private static void GatherCompanions()
    {
        if (AppMap.Instance.me is not { } me) return;
        me.ResetAllPet();
        me.ResetGuardDisplay();
        me.ResetElfNDisplay();
        me.ResetDancerDisplay();
        me.ResetSpellbookDisplay();
        me.ResetReplaceSkin();
        (me.Controller as ActionControler)?.dismissMove = false;
    }

    public void SetMeFootEffect() => AppMap.Instance.me?.HiddenFootEffect();

    /// <summary>What differs by the kind of map. Features add theirs at <see cref="Moment.SceneEntered"/>.</summary>
    private void EnterKindOfMap()
    {
        var mapId = MeVo.instance.mapId;
        switch (BaseDataMgr.instance.GetMapVo(mapId)?.type)
        {
            case SPECIAL_MAP:
                ViewManager.CloseAllView(force: false);
                BattleScreen?.OpenView();
                RefreshMonster();
                break;
            case WILD_BOSS_MAP:
                CreateMapPoint(mapId);
                ViewTree.city.SetActive(true);
                ViewTree.battle.SetActive(false);
                ctrlComeInPhaseEnd();
                break;
            case QUIZ_MAP or MARRY_MAP_TYPE or GUILD_MAP_TYPE or LOVE_MAP or PARTY_MAP: // nobody fights there
                ViewManager.CloseAllView(force: false);
                BattleScreen?.CloseView();
                MainScreen?.OpenView();
                break;
            case COPY_MAP or CROSS or MMO_COPY_MAP:
                EnterInstance(mapId);
                break;
        }
    }

    private void EnterInstance(uint mapId)
    {
        var map = MapParser.Instance;
        if (map.IsGoldCopy || map.IsConvoyMap || map.isTeamDungeon || map.IsSiege) CreateMapPoint(mapId);
        if (!MapMode.Instance.lastMapIsCopy) ViewManager.CloseAllView(force: false);
        ViewTree.battle.SetActive(true);
        (CanPlayHeroHpChangeStory, CanPlayMonsterHpChangeStory) = (true, true);
        comeInPhaseFunc();
        if (map.IsExpCopy) AutoGuWu("ExpCopyGuWu");
        else if (map.IsWorldBoss) AutoGuWu("WorldBossGuWu");
    }

    /// <summary>Lifts the loading screen; a walk over several maps goes on.</summary>
    private static void WalkOn()
    {
        if (MapParser.Instance.MapVo is { type: WILD_BOSS_MAP, subtype: 2 or 6 })
        {
            StartLoadingView.Instance.CloseView();
            if (!BattleMode.Instance.IsHalfAutoSystem)
            {
                AutoRoad.rolePaths.Clear();
                (Hero?.AiController as MeAiController)?.SetHalfAi2(true, true);
            }
        }
        else if (AutoRoad.rolePaths.Count > 0) Timers.After(WalkOnDelay, GoOn);
        else GoOn();

        if (AutoRoad.LastTargetPoint is not { } order) return;
        AutoRoad.LastTargetPoint = null;
        AutoRoad.moveTo(AutoRoad.GetNewLastPath(order), null, false);

        static void GoOn()
        {
            StartLoadingView.Instance.CloseView();
            AutoRoad.CheckCrossMove();
        }
    }
}
