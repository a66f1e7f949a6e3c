using System.Collections;
using static com.game.consts.MapTypeConst;

namespace com.world.bases;

// The server places the player on a map, and the map loads.
public sealed partial class MapControl
{
    private const ushort BossMapIsFull = 5800, BossMapIsBusy = 5801, MapIsFull = 5803;
    private const float NavigatorDelay = 0.1f;

    /// <summary>The scene has to be confirmed to the server once it stands.</summary>
    private bool needCallLoadMapOk;

    /// <summary>Whether the player may go where it asked to.</summary>
    private void Fun_4_1(INetData data)
    {
        var message = data.Read<MapSwitchMsg_4_1>();
        if (message.code == 0)
        {
            MapMode.Instance.lastMapIsCopy = MapParser.Instance.isTeamDungeon;
            MapMode.Instance.ApplySceneInfo();
            StoryActionMgr.Instance.SkipAllActionScript();
            return;
        }
        MapMode.IsChangingScene = false;
        var next = MapMode.Instance.changeMapFunc;
        MapMode.Instance.changeMapFunc = null;
        isfly = false;
        StartLoadingView.Existing?.CloseView(); // a story opens it before the answer
        if (message.code is BossMapIsFull or BossMapIsBusy) WildBossControl.Instance.OfferRetry(message.code, message.mapid, next);
        else if (message.code == MapIsFull) MessageManager.ShowError(message.name + Word("MapControl_700"));
        else ErrorCodeManager.ShowError(message.code);
    }

    /// <summary>The server asks the client to go somewhere. Who is between two maps sets out on arriving.</summary>
    private void Fun_4_17(INetData data)
    {
        var call = data.Read<MapEnterReqMsg_4_17>();
        if (MapMode.IsChangingScene) Lifetimes.Link.Run(typeof(MapEnterReqMsg_4_17), FollowLater(call));
        else Follow(call);
    }

    private static void Follow(MapEnterReqMsg_4_17 call) =>
        MapMode.Instance.SetOut(call.mapid, toX: call.x, toY: call.y, func: MapMode.Instance.changeMapFunc); // what waited for the way out of an instance

    private static IEnumerator FollowLater(MapEnterReqMsg_4_17 call)
    {
        var isLoading = Lifetimes.Map.Ticket();
        while (MapMode.IsChangingScene) yield return null;
        if (isLoading() || MeVo.instance.mapId != call.mapid) Follow(call); // or the server has put him there at once
    }

    /// <summary>The player is on a map now. A map that this client does not have is refused before anything changes.</summary>
    private void Fun_4_2(INetData data)
    {
        TestLog("1");
        AppStart.StepLog(null, GameConst.START_STEP_ENTER_SCENE);
        var message = data.Read<MapSightMsg_4_2>();
        var phase = Math.Max(message.phase, (ushort)1);
        if (BaseDataMgr.instance.GetMapVo(message.mapId) is not { } map || MapParser.GetMapDataVo(message.mapId, phase) == null)
        {
            Log.Error($"The server has placed the player on map {message.mapId}, phase {phase}, which does not exist here");
            MapMode.IsChangingScene = false;
            return;
        }
        if (MapMode.Instance.IsFirstInToScene)
        {
            ResetFirstIntoScene();
            AppFacde.instance.InitAfterIntoScene();
        }
        Place(message);
        MapType = map.type;
        MapMode.CUR_MAP_PHASE = phase;
        MainTopRightView.Instance.SetMapName(map);
        StarMazeMode.Instance.Pos = 0;
        SystemSettingMode.Instance.AutoRevive = false;
        SettleFight(map, phase);
        if (map.type is CITY_MAP or WILD_BOSS_MAP) ComeToRest();
        TestLog("2");
        LoadMap(message.mapId, phase);
        Timers.After(0, AutoRoad.InitAStar);
        MapMode.Instance.OnChangeMap();
        PingView.Instance.ResetEnterScene();
    }

    public void ResetFirstIntoScene() => Moments.Run<FirstScene>();

    [At(FirstScene.LoginTime)]
    private void NoteLoginTime() => loginTime = ServerTime.Instance.Timestamp;

    [At(FirstScene.NameColors)]
    private static void StopNameColors() => LabelColorAutoChangeUtils.Instance.clear();

    /// <summary>The map on which the link was lost.</summary>
    private uint? cutOffAt;

    /// <summary>The player is there again: who was told to stop waits, who hunted hunts on, and what was picked up still counts.</summary>
    public bool IsBack { get; private set; }

    [At(Reconnecting.Fight)]
    private void NoteWhereCutOff() => cutOffAt = MeVo.instance.mapId;

    /// <summary>The player's wish ends with its map, but neither with a phase of a dungeon nor with a lost link. The hero rests until he is in.</summary>
    private void SettleFight(SysMapVo map, ushort phase)
    {
        var wasOn = HalfAuto.IsOn;
        MapMode.Instance.guajiCallback = null;
        IsBack = map.id == cutOffAt;
        cutOffAt = null;
        if (phase <= 1 && !IsBack)
        {
            BattleMode.Instance.Wish = FightWish.Open;
            AppMap.HeroAi?.SetTaskMonster(null);
        }
        if (!wasOn || AppMap.Hero is not { } hero) return;
        AppMap.HeroAi?.SetHalfAi2(value: false, updateValue: false);
        hero.dismissMove = true;
        if (map.id == WORLD_BOSS || BossRandomMode.IsRing(map)) MapMode.Instance.guajiCallback = BattleView.Instance.ContinueGuaJi;
    }

    private static void Place(MapSightMsg_4_2 sight)
    {
        var me = MeVo.instance;
        me.preMapId = MapParser.Instance.MapId;
        me.mapId = sight.mapId;
        me.monWave = sight.lastMonWave;
        me.fightCamp = sight.camp;
        me.X = TileConstant.ToWorld(sight.x);
        me.Y = TileConstant.ToWorld(sight.y);
    }

    /// <summary>In towns and fields nothing of the last fight is left on the player.</summary>
    private static void ComeToRest()
    {
        if (AppMap.Instance.me is { } me)
        {
            BuffMode.Instance.RemoveAllBuff(me, BuffMode.BUFF_ALL, int.MaxValue);
            MeVo.instance.StateFlag = 0;
        }
        ViewTree.battle.SetActive(false);
        Timers.After(NavigatorDelay, static () => TaskNavigator.Instance.OpenView());
    }

    /// <summary>
    /// Empties the scene and begins to load a map. From here until the fight begins monsters wait. What else belongs to the old scene goes
    /// at <see cref="ClearingScene"/>.
    /// </summary>
    public void LoadMap(uint mapId, uint phase)
    {
        needCallLoadMapOk = true;
        MeVo.instance.ClearController();
        MapMode.WaitRefreshMonster = true;
        Moments.Run<ClearingScene>();
        var (parser, assets) = (MapParser.Instance, AssetManager.Instance);
        if (!MapMode.Instance.IsFirstInToScene) assets.ClearWaitingAssetsBundles();
        MapMode.Instance.lastMapId = parser.MapId;
        MyCamera.Instance?.IsRuning = false;

        List<AssetBundleLoader>? needed = null;
        if (parser.MapId != mapId || parser.Phase != phase)
        {
            needed = MapResourceCollection.Collect(mapId, phase);
            assets.Clear(needed);
            ModelEffectManager.Clear();
            parser.DoCheckPreloadMapAdd();
        }
        Moments.Run<LoadingMap>();
        dropDic.Clear();
        pickList.Clear();
        MapMode.Instance.waitMonList.Clear();
        TestLog("3");
        parser.LoadMap(mapId, phase, needed, MapCallback);
        TeamMode.Instance.UpdateSn();
        AutoRoad.Init();
    }

    [At(ClearingScene.BuffEffects)]
    private static void EndBuffEffects() => AppMap.Instance.me?.Controller?.DisposeBuffEffect();

    /// <summary>Tells the server, once for each scene, that the player stands in it: only then others are sent.</summary>
    public void TryCallLoadMapOk()
    {
        if (!needCallLoadMapOk) return;
        needCallLoadMapOk = false;
        CallLoadMapOk();
    }

    public void CallLoadMapOk() => AppNet.gameNet.send(Module_4.write_4_3());
}
