using System.Collections;
using System.Numerics;

namespace com.world.bases;

// The phases of a dungeon: in, then stories and the fight, out, and on to the next. Whoever waits gives up as soon as the map is another one.
public sealed partial class MapControl
{
    private const byte ComeInAtBornPoint = 1, ComeInOnFoot = 2, ComeInFromAbove = 3;
    private const byte GoOutByPoints = 1, GoOutOnFoot = 2, GoOutUpwards = 3;
    private const float DropHeight = 3.5f, SecondsAUnit = 0.3f;

    private PositionTween? jump;

    private bool TweenFinished { get; set; }

    /// <summary>The player fought half by itself before the change; it goes on when the phase has begun.</summary>
    private static bool cacheIsHalfAi => MapMode.CUR_MAP_PHASE > 1 && HalfAuto.IsOn;

    // ---- in ----------------------------------------------------------------------------------------------------------

    [At(EnterInstance.ComeIn)]
    public void comeInPhaseFunc()
    {
        if (MeVo.instance.monWave != 0)
        {
            ResetDataBeforeChangeScene(); // a lost link may have cut the way out short
            StartStage();
        }
        else Lifetimes.Link.Run(AutoComeInPhase());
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
                if (MeVo.instance.mapId != mapId) yield break;
            }
        }
        if (cacheIsHalfAi) AppMap.HeroAi?.SetHalfAi(true);
        doUICamera(true);
        ctrlComeInPhaseEnd();
    }

    /// <summary>Walks the player somewhere. Who finds no way, or is stopped on it, is set down there: the screen is locked meanwhile.</summary>
    private static IEnumerator Walk(Vector3 point, uint mapId)
    {
        var hasArrived = false;
        AutoRoad.TryMoveTo(AppMap.Hero, point, 0, _ => hasArrived = true);
        while (!hasArrived && AppMap.Hero is { IsWalking: true } && MeVo.instance.mapId == mapId) yield return null;
        if (!hasArrived && MeVo.instance.mapId == mapId) AppMap.Hero?.Transform.Position = point;
    }

    /// <summary>The player is in: the map's story first, then the fight.</summary>
    [At(EnterWild.ComeIn)]
    public void ctrlComeInPhaseEnd()
    {
        ResetDataBeforeChangeScene();
        var plays = CanPlayCopyStory(MeVo.instance.mapId) && StoryControl.Instance.PlayEnterSceneStory(MapParser.Instance.MapResouceId, StartBattle);
        if (!Hold(SceneStory.Enter, plays)) StartBattle();
    }

    public void ResetDataBeforeChangeScene()
    {
        MapMode.CanGoToNextPhase = false;
        MapMode.AutoChangeMap = false;
        MapMode.StartAutoMove = false;
        MapMode.WaitRefreshMonster = false;
        MapMode.DisableInput = false;
    }

    // ---- out ---------------------------------------------------------------------------------------------------------

    /// <summary>The phase is cleared: a last story, then the way to the next one.</summary>
    private void Fun_4_19(INetData data)
    {
        if (MapParser.Instance is { IsWildMap: true } or { MapVo.type: MapTypeConst.CITY_MAP } || MapParser.GetMapDataVo(MapParser.Instance.MapId, 2) == null)
        {
            Log.Error($"The server calls for the next phase on map {MapParser.Instance.MapId}, which has none"); // setting out for it would lock the screen for good
            return;
        }
        MapMode.NEXT_MAP_PHASE = data.Read<MapSwitchNextPhaseMsg_4_19>().nextPhase;
        MapMode.WaitRefreshMonster = true;
        MapMode.Instance.StopLeftTime();
        MonsterMgr.Instance.PositionIndex = 0;
        MonsterMgr.Instance.WoodIndex = 0;
        MapMode.InStageEndStory = CanPlayCopyStory(MapParser.Instance.MapId)
            && StoryControl.Instance.PlayEndStageStory(curMapId, MapParser.Instance.MapResouceId, EndStage);
        if (!Hold(SceneStory.EndStage, MapMode.InStageEndStory)) EndStageStoryEnd();
    }

    public void EndStage()
    {
        MapMode.InStageEndStory = false;
        Release(SceneStory.EndStage);
        EndStageStoryEnd();
    }

    public void EndStageStoryEnd()
    {
        MapMode.CanGoToNextPhase = true;
        changePhaseFunc();
    }

    public void changePhaseFunc()
    {
        if (MapMode.CanGoToNextPhase && !MapMode.StartAutoMove) Lifetimes.Link.Run(AutoMoveToNextPhase());
    }

    public IEnumerator AutoMoveToNextPhase()
    {
        var (mapId, map) = (MeVo.instance.mapId, MapParser.Instance);
        while (MeVo.instance.mapId == mapId && AppMap.Hero?.ACTControler is { State: not (ActionState.IDLE or ActionState.RUN) and var state })
        {
            doUICamera(state == ActionState.DEATH); // who has fallen has yet to choose how he gets up
            yield return null;
        }
        if (MeVo.instance.mapId != mapId) yield break;
        doUICamera(false);
        if (map.goOutPhaseType == GoOutByPoints)
        {
            CreateMapPoint(mapId);
            yield break;
        }
        if (map.goOutPhaseType is GoOutOnFoot or GoOutUpwards && map.endPointVo is { } end)
        {
            MapMode.StartAutoMove = true;
            MapMode.DisableInput = true;
            var exit = new Vector3(end.x, 0, end.z);
            if (map.goOutPhaseType == GoOutUpwards)
            {
                if (map.transPointVo is { } point) yield return Walk(new(point.x, 0, point.z), mapId);
                if (MeVo.instance.mapId == mapId) ctrlChangePhaseByJump(exit, true);
                while (!TweenFinished && MeVo.instance.mapId == mapId) yield return null;
            }
            else
            {
                while (AppMap.Hero is { dismissMove: true }) yield return null;
                if (MeVo.instance.mapId == mapId) yield return Walk(exit, mapId);
            }
        }
        MapMode.StartAutoMove = false;
        MapMode.DisableInput = false;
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
        jump = tween;
    }

    /// <summary>A jump that a change of map cuts short does not drag the hero over the next one.</summary>
    [At(ClearingScene.Jump)]
    private void StopJump()
    {
        if (jump is { IsDestroyed: false }) jump.Enabled = false;
        jump = null;
    }

    /// <summary>For scripts to fill.</summary>
    public void ShowStageEffect() { }

    /// <summary>Lets the interface hear the player, or not.</summary>
    public void doUICamera(bool value) => UIEvents.Enabled = value;
}
