using System.Numerics;
using com.game.module.main;
using com.world.bases;

namespace com.game.module.Map;

/// <summary>The world as a picture with twelve places. Pressing one walks the player there, however far; its shoes fly.</summary>
[InTemplate("UI/Map/MapView.assetbundle", "worldMap")]
public sealed partial class SubWorldMapView : BaseView<SubWorldMapView>
{
    private const string Picture = "UI/Map/World.assetbundle";
    private const float BetweenTaps = 1, ClosesAfter = 0.1f, Pressed = 1.1f;

    private static readonly uint[] mapIds = [10009, 10002, 10008, 11111, 10004, 10003, 10010, 10011, 10007, 10000, 10001, 10005];
    private static readonly Color colorPos = Color.Bytes(108, 253, 255), colorOther = Color.Bytes(242, 255, 93);

    [Child] private Picture picture;
    [Child] private Sprite flag;
    [Child("{0}", 12)] private UIWidgetContainer[] entries;
    [Child("{0}/Label", 12)] private Label[] entryNames;
    [Child("{0}/fly", 12)] private UIWidgetContainer[] shoes;

    private Label? labelMyPosMapName;
    private double _btnClickLastTime;

    public override ViewLayer layerType => ViewLayer.NoneLayer;

    protected override void Init()
    {
        AssetManager.Instance.LoadAsset<Texture>(Picture, world => { if (picture.Exists) picture.Texture = world; });
        for (var i = 0; i < mapIds.Length; i++)
        {
            var (id, row) = (mapIds[i], BaseDataMgr.instance.GetMapVo(mapIds[i]));
            entryNames[i].Text = row?.name ?? "";
            entryNames[i].Color = colorOther;
            entries[i].onPress = (entry, pressed) => onMapClick(entry, id, pressed);
            shoes[i].onClick = _ => Fly(id);
            shoes[i].SetActive(row != null && MeVo.instance.Level >= row.lvl);
        }
    }

    protected override void HandleAfterOpenView()
    {
        WhileOpen.Listen(MapMode.Instance, setMyPostion, MapMode.CHANGE_MAP_OVER);
        setMyPostion();
    }

    /// <summary>The flag stands over the present map; on a map that is not among the twelve, over the first.</summary>
    private void setMyPostion()
    {
        var here = Math.Max(0, Array.IndexOf(mapIds, MapParser.Instance.MapId));
        flag.Transform.LocalPosition = entries[here].Transform.LocalPosition + new Vector3(0, 20, 0);
        labelMyPosMapName?.Color = colorOther;
        labelMyPosMapName = entryNames[here];
        labelMyPosMapName.Color = colorPos;
    }

    private static void onMapClick(SceneObject entry, uint mapId, bool pressed)
    {
        if (MeVo.instance.CheckTeamFollowState(true)) return;
        entry.Transform.LocalScale = pressed ? new(Pressed) : Vector3.One;
        if (!pressed) return;
        if (BaseDataMgr.instance.GetMapVo(mapId) is { } map && MeVo.instance.Level < map.lvl)
        {
            MapMode.TellLevelOf(map);
            return;
        }
        AutoRoad.LeaveFor(mapId, () =>
        {
            AutoRoad.moveTo(new RunPathVo(mapId));
            MainBottomView.Instance.ShowAutoRoad(mapId, 0, 0, needRandom: false, taskVo: null);
            Timers.After(ClosesAfter, static () => MapView.Instance.CloseView());
        });
    }

    private void Fly(uint mapId)
    {
        if (MeVo.instance.CheckTeamFollowState(true) || Clock.Time - _btnClickLastTime < BetweenTaps && _btnClickLastTime > 0) return;
        _btnClickLastTime = Clock.Time;
        AutoRoad.LeaveFor(mapId, () => MapControl.Instance.FlyToMap(mapId, 0, 0, false));
    }

    public override void Clear()
    {
        if (labelMyPosMapName.Exists) labelMyPosMapName.Color = colorOther;
        base.Clear();
    }
}
