using System.Numerics;
using com.game.module.Copy;
using com.game.module.GoddessLight;
using com.game.module.main;
using com.game.module.StarMaze;
using static com.world.bases.MapTransformConst;

namespace com.world.bases;

public delegate void MapPointHitCallback();

// Places under the player's feet: ways to other maps, gates that lead into dungeons, portals of the star maze, and where the goddess blesses.
public static partial class ClickEventHandler
{
    /// <summary>World units from where the player has come onto a map: the way that he came by lies behind him.</summary>
    private const float Away = 6;

    [OfPlayer] private static MapPointHitCallback? mapPointHitCallBack;

    /// <summary>Where the player came onto the map, for as long as he has neither let go of the keys since nor gone away from there.</summary>
    [OfPlayer] private static Vector3? cameWalkingAt;

    [OfPlayer] private static bool isBetweenMaps;

    /// <summary>From where he stepped into the gate in which he stands.</summary>
    [OfPlayer] private static Vector3 outside;

    [OfPlayer] private static bool isSteered;

    /// <summary>The place that leads somewhere and on which the player stands.</summary>
    [OfPlayer] public static SysTransPosVo? currHitTransferPosVO { get; private set; }

    /// <summary>The player has been led through the place on which it stands, has said no, or was put there. It must step off first.</summary>
    [OfPlayer] public static bool HitMapPoint { get; set; }

    [At(EveryTick.Clicks)]
    public static void Update()
    {
        isBetweenMaps |= MapMode.IsChangingScene;
        if (MapMode.IsChangingScene || AppMap.Instance.me is not { Controller: { IsDestroyed: false } me }) return;
        var place = me.Transform.Position;
        var isBusy = MapMode.InStory || ViewManager.TakesKeys || Questions.Current != null; // nothing leads him on until the player has listened, written or answered
        var point = AppMap.Instance.CheckTransformPos(place);
        if (point == null || isBetweenMaps) outside = place;
        if (StepsAnewInto(point)) HitMapPoint = false;
        if (StillWalks(place) && point?.tar_Map == MeVo.instance.preMapId) HitMapPoint = true;
        if (!isBusy && !(TaskUtil.IsLedAway && ViewManager.HoldsGates)) CheckGates(point);
        CheckBlessing();
    }

    /// <summary>Whoever holds a direction through a way would be back in it at once, and so on to and fro.</summary>
    private static bool StillWalks(Vector3 place)
    {
        if (isBetweenMaps) cameWalkingAt = place;
        isBetweenMaps = false;
        var isHeld = Input.Horizontal != 0 || Input.Vertical != 0 || PadJoystick.IsPressed;
        if (cameWalkingAt is { } start && (!isHeld || Vector3.Distance(start, place) > Away)) cameWalkingAt = null;
        return cameWalkingAt != null;
    }

    /// <summary>Whoever stands in a gate that has not led him on goes through after all when he lets go of the keys, and steps towards it again.</summary>
    private static bool StepsAnewInto(MapTransferVo? point)
    {
        var wasSteered = isSteered;
        isSteered = MeControler.IsPressedMoveButton;
        if (wasSteered || !isSteered || point == null || AppMap.Hero?.SkillController is not { moveAngle: var angle }) return false;
        var (x, z) = MathF.SinCos(angle * Angles.ToRadians);
        return Vector3.Dot(Vector3.Normalize(new Vector3(point.x, 0, point.z) - outside), new(x, 0, z)) > 0.5f;
    }

    /// <summary>Whoever is sent into the gate in which he stands goes through.</summary>
    internal static void SendInto(MapTransferVo? point)
    {
        if (point != null && AppMap.Hero is { } hero && AppMap.Instance.CheckTransformPos(hero.Transform.Position) == point) HitMapPoint = false;
    }

    private static void CheckGates(MapTransferVo? point)
    {
        if (point == null)
        {
            currHitTransferPosVO = null;
            HitMapPoint = false;
            return;
        }
        if (BaseDataMgr.instance.GetDataById<SysTransPosVo>((uint)point.id) is not { } row) return;
        currHitTransferPosVO = row;
        switch (row.type)
        {
            case POS_STAR_MAZE when !HitMapPoint && (StarMazeMode.Instance.Pos == 0 || StarMazeMode.Instance.Pos == row.sub_type):
                HitMapPoint = HitStarMazePoint(row.sub_type);
                break;
            case POS_TYPE_CITY when !HitMapPoint: HitMapPoint = HitCopyMapPoint(point, null); break;
            case POS_STAR_MAZE or POS_TYPE_CITY: break;
            case POS_TYPE_COPY when CopyMode.IsRunOpenCopy: break;
            default:
                HitMapPoint = false;
                currHitTransferPosVO = null;
                break;
        }
    }

    private static void EnterPoint(BaseDisplay display)
    {
        MainTopLeftView.Instance.btn_othershead?.SetActive(false);
        DamageCheck.Instance.ShowOtherHead = false;
        if (MapParser.Instance.mapDataVo?.getTransferVoById((int)display.Vo!.Id) is { } point
            && BaseDataMgr.instance.GetDataById<SysTransPosVo>((uint)point.id) is { type: POS_TYPE_CITY }) HitCopyMapPoint(point, null);
    }

    public static bool HitCopyMapPoint(MapTransferVo transferVo, MapPointHitCallback? callBack)
    {
        mapPointHitCallBack = callBack;
        openCopyPoint(transferVo);
        return true;
    }

    public static void openCopyPoint(MapTransferVo transferVo)
    {
        MapControl.Instance.changeSceneByTransPoint(transferVo);
        mapPointHitCallBack?.Invoke();
    }

    public static bool HitStarMazePoint(int subType)
    {
        StarMazeControl.Instance.ReqStarMazeEnterPortal(subType);
        return true;
    }

    private static void CheckBlessing()
    {
        var light = GoddessLightMode.Instance;
        if (!light.IsBegin() || !light.IsEnoughLv()) return;
        var isBlessed = light.IsBlessBegin();
        if (!light.IsInArea())
        {
            if (isBlessed) GoddessLightControl.Instance.EndPray();
        }
        else if (!isBlessed
            && (light.type is GoddessLightMode.Type.Special or GoddessLightMode.Type.MainCity || light.type == GoddessLightMode.Type.Normal && light.HasLeftBlessTime()))
            GoddessLightControl.Instance.BeginPray();
    }
}
