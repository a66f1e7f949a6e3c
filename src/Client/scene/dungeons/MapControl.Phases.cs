using System.Collections;
using System.Numerics;
using com.game.module.Copy;
using static com.game.consts.MapTypeConst;

namespace com.world.bases;

// The phases of a dungeon: in, stories, fight, out, and on to the next. Whoever waits gives up as soon as the map is another one.
public sealed partial class MapControl
{
    private const byte ComeInAtBornPoint = 1, ComeInOnFoot = 2, ComeInFromAbove = 3;
    private const byte GoOutByPoints = 1, GoOutOnFoot = 2, GoOutUpwards = 3;
    private const float DropHeight = 3.5f, SecondsAUnit = 0.3f;

    /// <summary>Which story holds the scene.</summary>
    private bool enterSceneStoryPlaying, startStageStoryPlaying, fightStageStoryPlaying, endStageStoryPlaying;

    private bool TweenFinished { get; set; }

    /// <summary>The player fought half by itself before the change; it goes on when the phase has begun.</summary>
    private bool cacheIsHalfAi;

    /// <summary>The stories of dungeons; none plays until the story feature has put itself in.</summary>
    public static IStageStories Stories { get; set; } = new NoStories();

    /// <summary>Whether waiting monsters may come; a guide may hold them back and calls <see cref="RefreshMonster"/> when it is over.</summary>
    public static Func<bool> CanRefreshMonster { get; set; } = static () => true;

    private static ActionControler? Hero => AppMap.Instance.me?.Controller as ActionControler;

    // ---- in ----------------------------------------------------------------------------------------------------------

    public void comeInPhaseFunc()
    {
        if (MeVo.instance.monWave != 0) StartStage();
        else CoroutineManager.StartCoroutine(AutoComeInPhase());
    }

    public IEnumerator AutoComeInPhase()
    {
        MapMode.DisableInput = true;
        var (mapId, map) = (MeVo.instance.mapId, MapParser.Instance);
        if (map is { bronPointVo: { } born, comeInPhaseType: ComeInFromAbove or ComeInOnFoot })
        {
            var point = new Vector3(born.x, 0, born.z);
            if (map.comeInPhaseType == ComeInFromAbove)
            {
                ctrlChangePhaseByJump(point, false);
                while (!TweenFinished)
                {
                    yield return null;
                    if (MeVo.instance.mapId != mapId) yield break;
                }
            }
            else
            {
                MapMode.StartAutoMove = true;
                yield return Walk(point, mapId);
                if (MeVo.instance.mapId != mapId) Log.Error($"两次Fun_2_2协议:{mapId} {MeVo.instance.mapId}");
            }
        }
        if (cacheIsHalfAi) (Hero?.AiController as MeAiController)?.SetHalfAi2(true, false);
        cacheIsHalfAi = false;
        doUICamera(true);
        ctrlComeInPhaseEnd();
    }

    /// <summary>Walks the player somewhere and waits for its arrival, or for another map.</summary>
    private static IEnumerator Walk(Vector3 point, uint mapId)
    {
        var hasArrived = false;
        AutoRoad.moveTo(Hero, point, 0, _ => hasArrived = true, false);
        while (!hasArrived && MeVo.instance.mapId == mapId) yield return null;
    }

    /// <summary>The player is in: the map's story first, then the fight.</summary>
    public void ctrlComeInPhaseEnd()
    {
        ResetDataBeforeChangeScene();
        enterSceneStoryPlaying = CanPlayCopyStory(MeVo.instance.mapId) && Stories.EnterScene(MapParser.Instance.MapResouceId, StartBattle);
        if (enterSceneStoryPlaying) PreSortStoryPlay();
        else StartBattle();
    }

    public void ResetDataBeforeChangeScene() =>
        (MapMode.CanGoToNextPhase, MapMode.AutoChangeMap, MapMode.StartAutoMove, MapMode.WaitRefreshMonster, MapMode.DisableInput) = (false, false, false, false, false);

    // ---- stories and fight -------------------------------------------------------------------------------------------

    public void StartBattle()
    {
        if (enterSceneStoryPlaying)
        {
            enterSceneStoryPlaying = false;
            PostSortStoryStop();
        }
        PlayStartStageStory();
    }

    public void PlayStartStageStory()
    {
        startStageStoryPlaying = CanPlayCopyStory(curMapId) && Stories.StartStage(curMapId, MapParser.Instance.MapResouceId, StartStage);
        if (startStageStoryPlaying) PreSortStoryPlay();
        else StartStage();
    }

    /// <summary>The fight begins.</summary>
    public void StartStage()
    {
        if (startStageStoryPlaying)
        {
            startStageStoryPlaying = false;
            PostSortStoryStop();
        }
        CopyMode.Instance.ResumeCopy();
        if (MapParser.Instance.MapVo?.type == COPY_MAP) MapElemsMgr.Instance.DoBarriersLogic();
        RefreshMonster();
        OpenMainView();
    }

    /// <summary>Lets the monsters come that have waited for the fight.</summary>
    public void RefreshMonster()
    {
        if (!CanRefreshMonster()) return;
        MapMode.WaitRefreshMonster = false;
        if (MapMode.Instance.waitMonList is not { Count: > 0 } waiting) return;
        MapMode.Instance.AddMonInMap(waiting);
        waiting.Clear();
    }

    public void PreSortStoryPlay()
    {
        MapMode.InStory = true;
        CopyMode.Instance.PauseCopy();
    }

    public void PostSortStoryStop()
    {
        MapMode.InStory = false;
        CopyMode.Instance.ResumeCopy();
        OpenMainView();
    }

    /// <summary>While this story plays no monster does anything.</summary>
    public void PlayFightStageStory(uint monsterId)
    {
        if (!CanPlayCopyStory(MapParser.Instance.MapId) || !Stories.FightStage(curMapId, MapParser.Instance.MapResouceId, monsterId, FightStage)) return;
        fightStageStoryPlaying = true;
        MonsterMgr.CanSetAi = false;
        PreSortStoryPlay();
    }

    public void FightStage()
    {
        if (!fightStageStoryPlaying) return;
        fightStageStoryPlaying = false;
        MonsterMgr.CanSetAi = true;
        PostSortStoryStop();
    }

    public void PlayMonsterBornStory(int monsterId, ClosedCallback? callBack)
    {
        if (!CanPlayCopyStory(curMapId) || !Stories.MonsterBorn(monsterId, callBack)) callBack?.Invoke();
    }

    /// <summary>Stories play one at a time, in beginners' dungeons and in that of the present task.</summary>
    public bool CanPlayCopyStory(uint mapId) => !MapMode.InStory && (isBeginnersCopy(mapId) || mapId == CurTaskCopyMapId);

    public static bool isBeginnersCopy(uint mapId) => mapId is ANMO_FOREST or 20000 or 99999 || IsMirrorCopy(mapId);

    public static bool IsMirrorCopy(uint mapId) => BaseDataMgr.instance.GetMapVo(mapId) is { mirror_mapid: not 0 };

    // ---- out ---------------------------------------------------------------------------------------------------------

    /// <summary>The phase is cleared: a last story, then the way to the next one.</summary>
    private void Fun_4_19(INetData data)
    {
        MapMode.NEXT_MAP_PHASE = data.Read<MapSwitchNextPhaseMsg_4_19>().nextPhase;
        MapMode.WaitRefreshMonster = true;
        MapMode.Instance.StopLeftTime();
        (MonsterMgr.Instance.PositionIndex, MonsterMgr.Instance.WoodIndex) = (0, 0);
        endStageStoryPlaying = CanPlayCopyStory(MapParser.Instance.MapId) && Stories.EndStage(curMapId, MapParser.Instance.MapResouceIdPrev, EndStage);
        if (!endStageStoryPlaying)
        {
            EndStageStoryEnd();
            return;
        }
        MapMode.InStageEndStory = true;
        PreSortStoryPlay();
    }

    public void EndStage()
    {
        if (endStageStoryPlaying)
        {
            (MapMode.InStageEndStory, endStageStoryPlaying) = (false, false);
            PostSortStoryStop();
        }
        EndStageStoryEnd();
    }

    public void EndStageStoryEnd()
    {
        MapMode.CanGoToNextPhase = true;
        changePhaseFunc();
    }

    public void changePhaseFunc()
    {
        if (MapMode.CanGoToNextPhase && !MapMode.StartAutoMove) CoroutineManager.StartCoroutine(AutoMoveToNextPhase());
    }

    public IEnumerator AutoMoveToNextPhase()
    {
        doUICamera(false);
        var (mapId, map) = (MeVo.instance.mapId, MapParser.Instance);
        while (Hero?.ACTControler is { State: not (ActionState.IDLE or ActionState.RUN) }) yield return null;
        if (map.goOutPhaseType == GoOutByPoints)
        {
            CreateMapPoint(mapId);
            yield break;
        }
        if (map.goOutPhaseType is GoOutOnFoot or GoOutUpwards && map.endPointVo is { } end)
        {
            (MapMode.StartAutoMove, MapMode.DisableInput) = (true, true);
            var exit = new Vector3(end.x, 0, end.z);
            if (map.goOutPhaseType == GoOutUpwards)
            {
                if (map.transPointVo is { } point) yield return Walk(new(point.x, 0, point.z), mapId);
                ctrlChangePhaseByJump(exit, true);
                while (!TweenFinished && MeVo.instance.mapId == mapId) yield return null;
            }
            else
            {
                while (Hero is { dismissMove: true }) yield return null;
                yield return Walk(exit, mapId);
            }
        }
        (MapMode.StartAutoMove, MapMode.DisableInput) = (false, false);
        if (MeVo.instance.mapId == mapId) MapMode.Instance.changePhase(MapMode.NEXT_MAP_PHASE);
    }

    /// <summary>Lets the player rise out of the scene, or drop into it.</summary>
    public void ctrlChangePhaseByJump(Vector3 endPoint, bool isJump)
    {
        TweenFinished = AppMap.Instance.me == null;
        if (AppMap.Instance.me?.GoBase is not { IsDestroyed: false } body) return;
        var at = body.Transform.Position;
        var seconds = Vector3.Distance(at, endPoint) * SecondsAUnit;
        if (!isJump) body.Transform.Position = at with { Y = DropHeight };
        var tween = PositionTween.Begin(body, seconds, isJump ? endPoint with { Y = DropHeight } : endPoint);
        tween.Easing = isJump ? Easing.CircEaseOut : Easing.CircEaseIn;
        tween.OnFinished.Add(() => TweenFinished = true);
    }

    /// <summary>Lets the interface hear the player, or not.</summary>
    public void doUICamera(bool value) => UIEvents.Enabled = value;
}

/// <summary>The stories of a dungeon. Each tells whether it plays; if so, it calls back at its end.</summary>
public interface IStageStories
{
    bool EnterScene(uint resource, ClosedCallback closed);
    bool StartStage(uint mapId, uint resource, ClosedCallback closed);
    bool FightStage(uint mapId, uint resource, uint monsterId, ClosedCallback closed);
    bool EndStage(uint mapId, uint resource, ClosedCallback closed);
    bool MonsterBorn(int monsterId, ClosedCallback? closed);
}

internal sealed class NoStories : IStageStories
{
    public bool EnterScene(uint resource, ClosedCallback closed) => false;
    public bool StartStage(uint mapId, uint resource, ClosedCallback closed) => false;
    public bool FightStage(uint mapId, uint resource, uint monsterId, ClosedCallback closed) => false;
    public bool EndStage(uint mapId, uint resource, ClosedCallback closed) => false;
    public bool MonsterBorn(int monsterId, ClosedCallback? closed) => false;
}
