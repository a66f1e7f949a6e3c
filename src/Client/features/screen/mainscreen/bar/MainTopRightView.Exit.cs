using System.Numerics;

namespace com.game.module.main;

// The way out of an instance.
public sealed partial class MainTopRightView
{
    private const int DreamSubtype = 4, LairSubtype = 6;

    private static readonly Vector2 InCorner = new(260, 145), BelowMap = new(200, 23), BelowTasks = new(200, -53);

    [Child("container/btn_exit")] public Button btnExit;

    private bool showExit;

    /// <summary>The button makes way for the rows of the bar or for the small map, down to where fights have the pets.</summary>
    internal static bool IsExitLow => MapParser.Instance is { MapVo: { } map } kind && HasExitInside(map)
        && (kind.isDreamGorsa || kind.isLevelingPlace || kind.IsDeepBoss || kind.IsWildBoss && map.subtype == LairSubtype
            || kind.IsConvoyMap); // the bar's rows stay on the bridges

    public void SetShowExit(bool show) => showExit = show;

    /// <summary>Decides by the map whether there is an exit button, and where.</summary>
    public void UpdateShowState()
    {
        if (BaseDataMgr.instance.GetMapVo(MeVo.instance.mapId) is not { } map) return;
        var (kind, isWild) = (MapParser.Instance, map.type == MapTypeConst.WILD_BOSS_MAP);
        var isOpenField = isWild && map.subtype is not (DreamSubtype or LairSubtype) && !kind.IsCampWarMap && !kind.IsDeepBoss;
        showExit = map.type != MapTypeConst.CITY_MAP && !isOpenField;
        btnMap1.Object.SetActive((isWild || map.type == MapTypeConst.CITY_MAP) && !HasTasksOfItsOwn);
        btnExit.Transform.LocalPosition = new(IsExitLow ? BelowTasks : HasExitInside(map) ? BelowMap : InCorner, btnExit.Transform.LocalPosition.Z);
    }

    public void StopGame(SceneObject? go)
    {
        if (!AwardControl.Instance.CanInterrupt) return;
        CopyMode.Instance.PauseCopy();
        Moments.RunFirstMatch<ExitQuestion>();
    }

    /// <summary>Something else has the corner.</summary>
    private static bool HasExitInside(SysMapVo map) => map.type == MapTypeConst.WILD_BOSS_MAP || map.min_map == 1;
}
