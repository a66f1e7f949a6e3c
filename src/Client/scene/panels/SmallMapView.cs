using System.Numerics;
using com.world.bases;

namespace com.game.module.Map;

/// <summary>
/// The small map in the corner of the main screen: a window that follows the player over the present map. A camera of its own looks at the
/// content, which moves below it; the main screen gives it its place and opens it.
/// </summary>
[InMain(MainPart.SmallMap), InTemplate("UI/Map/SmallMap.assetbundle", "map")]
public sealed partial class SmallMapView : BaseView<SmallMapView>
{
    private const int width = 130, height = 96, OutOfSight = -20000;
    private const float curScale = 7, FlagHeight = 5;

    private static readonly Color colorNpcName = Color.Bytes(255, 235, 4);

    [Child("curMap/mapElement/flag")] private Transform flag;
    [Child("curMap/mapElement/names")] private SceneObject names;
    [Child("curMap/mapElement/transfers")] private SceneObject transfers;

    private SceneObject? map;
    private uint? mapId;
    private float mapWidth, mapHeight, lastX, lastZ;

    public override ViewLayer layerType => ViewLayer.NoneLayer;

    private static Vector2 Scale => new(curScale);

    protected override void Init()
    {
        var (content, frame) = (gameObject!, gameObject!.Parent!);
        content.SetLayer(Layers.Viewport);
        content.Transform.LocalPosition = new(0, 0, OutOfSight);
        var camera = frame.Find("mapCamera")!.GetOrAdd<Camera>();
        camera.Orthographic = true;
        camera.Size = 0.16f;
        camera.Near = 0.01f;
        camera.Far = 10;
        camera.Clear = ClearKind.ColorAndDepth;
        camera.Mask = Layers.Mask(Layers.Viewport);
        camera.Target = new RenderTarget("small map", 134 * 2, 100 * 2);
        frame.Get<Picture>("mapPanel/mapTexture")!.Texture = camera.Target;
    }

    protected override void HandleAfterOpenView() => UpdateMap();

    /// <summary>Lays out another map; the same one stays as it is.</summary>
    private void UpdateMap()
    {
        if (mapId == MapParser.Instance.MapId || MapParser.Instance.mapDataVo is not { } data) return;
        mapId = MapParser.Instance.MapId;
        lastX = -1;
        lastZ = -1;
        mapWidth = data.width;
        mapHeight = data.height;
        if (map.Exists) map.Destroy();
        map = FlatMap.Copy(gameObject!, Scale);
        Markers.Fill(names, MapParser.Instance.npcs, static (marker, npc) =>
        {
            marker.Transform.LocalPosition = FlatMap.Place(npc.x, npc.z, Scale);
            var label = marker.Get<Label>()!;
            label.Text = BaseDataMgr.instance.GetNpcVoById((uint)npc.id)?.name ?? "";
            label.Color = colorNpcName;
        });
        Markers.Fill(transfers, data.transfers, static (marker, way) =>
        {
            marker.Transform.LocalPosition = FlatMap.Place(way.x, way.z, Scale) + new Vector3(0, FlagHeight, 0);
            marker.Get<Label>("name")!.Text = way.id == 0 ? "" : BaseDataMgr.instance.GetDataById<SysTransPosVo>((uint)way.id)?.name ?? "";
        });
    }

    public override void Update()
    {
        if (AppMap.Instance.me?.Controller is not { IsDestroyed: false } hero || MapParser.Instance.FarLayer1 == null) return;
        var at = hero.Transform.Position;
        if ((at.X, at.Z) == (lastX, lastZ)) return;
        lastX = at.X;
        lastZ = at.Z;
        var seen = FlatMap.Place(at, Scale) + new Vector3(0, FlagHeight, 0);
        flag.LocalPosition = seen;
        gameObject!.Transform.LocalPosition = new(Within(-seen.X, mapWidth, width), Within(-seen.Y, mapHeight, height), OutOfSight);
    }

    /// <summary>The player is in the middle, but the window never looks beyond the edge of the map.</summary>
    private static float Within(float offset, float length, int window)
    {
        var most = (length * curScale * 0.01f - window) / 2;
        return most < offset ? most : -offset > most ? -most : offset;
    }
}
