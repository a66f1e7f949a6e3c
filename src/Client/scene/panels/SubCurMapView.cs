using System.Numerics;
using com.game.module.main;
using com.world.bases;

namespace com.game.module.Map;

/// <summary>
/// The present map: its picture with the player, its people, the ways out, and lists of whom to walk to. A tap on the picture walks the player
/// there. The other parts of the class place the marks and fill the lists.
/// </summary>
[InTemplate("UI/Map/MapView.assetbundle", "curMap")]
public sealed partial class SubCurMapView : BaseView<SubCurMapView>
{
    private static readonly Color colorNpcName = Color.Bytes(255, 235, 4);

    [Child] private SceneObject mapElement;
    [Child("mapElement/title")] private Label LabelTitle;
    [Child("mapElement/names")] private SceneObject names;
    [Child("mapElement/flag")] private Transform flag;
    [Child("mapElement/paths")] private SceneObject paths;
    [Child("mapElement/transfers")] private SceneObject transfers;
    [Child("mapElement/diggers/diggerLow")] private SceneObject diggerLow;
    [Child("mapElement/diggers/diggerHigh")] private SceneObject diggerHigh;
    [Child("mapElement/interactive")] private UIWidgetContainer interactive;

    private SceneObject? map;
    private uint? mapId;
    private Vector2 curScale;

    public override ViewLayer layerType => ViewLayer.NoneLayer;

    protected override void Init()
    {
        mapElement.SetLayer(Layers.Viewport);
        interactive.onClick = _ => onAutoRun();
        InitTypes();
    }

    protected override void HandleAfterOpenView()
    {
        WhileOpen.Listen(MapMode.Instance, Refresh, MapMode.CHANGE_MAP_OVER);
        Refresh();
        setTitle();
    }

    private void Refresh()
    {
        setMapInfo();
        setTransferInfo();
        ShowNPCName();
        updateType();
        setDiggerInfo();
    }

    /// <summary>Lays the picture of the present map on the panel, once a map.</summary>
    private void setMapInfo()
    {
        const string blessing = "20059";
        if (mapId == MapParser.Instance.MapId) return;
        mapId = MapParser.Instance.MapId;
        if (map.Exists) map.Destroy();
        curScale = MapParser.Instance.MapVo?.map_scale is [var x, var y, ..] ? new Vector2(x, y) / 10 : Vector2.One;
        map = FlatMap.Copy(gameObject!, curScale, without: blessing);
    }

    // ---- walking -----------------------------------------------------------------------------------------------------

    /// <summary>Finds the ground below the tap, as the scene's camera would see it, and walks the player there.</summary>
    private void onAutoRun()
    {
        if (MeVo.instance.CheckTeamFollowState(true) || !map.Exists || MapParser.Instance.FarLayer1 is not { } far) return;
        var touch = Camera.ForLayer(interactive.Object.Layer)!.ScreenToWorld(new(Input.LastTouch, 0));
        var tapped = map.Transform.InversePoint(touch);
        var onPicture = far.Point(new(tapped.X / curScale.X, tapped.Y / curScale.Y, 0));
        var ground = CalPlaneLineIntersectPoint(Vector3.UnitY, Vector3.Zero, far.Forward, onPicture);
        WalkTo(ground);
    }

    private static void WalkTo(Vector3 ground)
    {
        AutoRoad.WhenFree(() => AutoRoad.moveTo(AppMap.Hero, ground with { Y = 0 }));
        Offer(TileConstant.ToTile(ground.X), TileConstant.ToTile(ground.Z));
    }

    private static void WalkToTile(int x, int y)
    {
        AutoRoad.WhenFree(() => AutoRoad.moveTo(AppMap.Hero, new(x, 0, y), isTile: true));
        Offer(x, y);
    }

    private static void Offer(int tileX, int tileY) =>
        MainBottomView.Instance.ShowAutoRoad(MapParser.Instance.MapId, (ushort)tileX, (ushort)tileY, needRandom: true, taskVo: null);

    /// <summary>Where a line meets a plane; the origin when it never does.</summary>
    public static Vector3 CalPlaneLineIntersectPoint(Vector3 planeVector, Vector3 planePoint, Vector3 lineVector, Vector3 linePoint)
    {
        var approach = Vector3.Dot(planeVector, lineVector);
        return approach == 0 ? Vector3.Zero : linePoint + lineVector * (Vector3.Dot(planePoint - linePoint, planeVector) / approach);
    }
}
