using System.Numerics;
using com.world.bases;

namespace com.game.module.Map;

// What is marked on the picture.
public sealed partial class SubCurMapView
{
    private const float UnitsADot = 2;

    /// <summary>Where names may stand: between the title and the hint.</summary>
    private static readonly Vector4 Sheet = new(-334, -168, 334, 166);

    private static readonly Vector3 BelowGate = new(0, -22, 0);

    private readonly List<(ushort X, ushort Y)> lastPath = [];
    private float lastX, lastZ;

    /// <summary>The people that the map shows, those with something to offer first.</summary>
    private static List<(MapElementVo Element, SysNpcVo Row)> ShownNpcs =>
    [
        .. MapParser.Instance.npcs.Select(element => (element, Row: BaseDataMgr.instance.GetNpcVoById((uint)element.id)!))
            .Where(static npc => npc.Row is { map_show: true }).OrderByDescending(static npc => npc.Row.function_show),
    ];

    private void ShowNPCName()
    {
        Markers.Fill(names, ShownNpcs, setNameInfo);
        SpreadNames();
    }

    /// <summary>Clear of each other, of the ways out, and of where the hero stands now.</summary>
    private void SpreadNames()
    {
        if (AppMap.Hero is { } hero) flag.LocalPosition = FlatMap.Place(hero.Transform.Position, curScale);
        var shown = names.Children.Where(static marker => marker.ActiveSelf).ToList();
        var standing = transfers.Children.Where(static way => way.ActiveSelf).Append(flag.Object);
        var ways = MapNames.Spread(shown.Select(MapNames.AreaOf), standing.Select(MapNames.AreaOf), Sheet);
        foreach (var (marker, way) in shown.Zip(ways)) marker.Transform.LocalPosition += new Vector3(way, 0);
    }

    private void setNameInfo(SceneObject marker, (MapElementVo Element, SysNpcVo Row) npc)
    {
        Name(marker, npc.Element.x, npc.Element.z, npc.Row.name);
        var (icon, sign) = (marker.Get<Sprite>("icon")!, MapViewMode.Instance.IconUrl(npc.Row.npcId));
        icon.Object.SetActive(sign != "");
        icon.SpriteName = sign;
        icon.Transform.LocalPosition = new(0, 18, 0);
    }

    private void Name(SceneObject marker, float x, float z, string text)
    {
        marker.Transform.LocalPosition = FlatMap.Place(x, z, curScale);
        var label = marker.Get<Label>()!;
        label.Text = text;
        label.Color = colorNpcName;
    }

    private void setTransferInfo()
    {
        Markers.Fill(transfers, MapParser.Instance.mapDataVo?.transfers ?? [], (marker, way) =>
        {
            var row = BaseDataMgr.instance.GetDataById<SysTransPosVo>((uint)way.id);
            marker.SetActive(row is { map_show: true });
            marker.Transform.LocalPosition = FlatMap.Place(way.x, way.z, curScale);
            var name = marker.Get<Label>("name")!;
            name.Text = row?.name ?? "";
            name.Transform.LocalPosition = BelowGate;
        });
        SpreadWays();
    }

    /// <summary>Clear of each other and of the signs of the ways; a lower one goes further down, but none below the picture.</summary>
    private void SpreadWays()
    {
        var shown = transfers.Children.Where(static way => way.ActiveSelf).OrderByDescending(static way => way.Transform.LocalPosition.Y).ToList();
        var labels = shown.ConvertAll(static way => way.Find("name")!);
        var signs = shown.Select(way => MapNames.AreaOf(way.Find("gate")!, transfers));
        var picture = Sheet with { Y = Math.Max(Sheet.Y, FlatMap.Bottom(curScale)) };
        foreach (var (label, way) in labels.Zip(MapNames.Spread(labels.Select(label => MapNames.AreaOf(label, transfers)), signs, picture)))
            label.Transform.LocalPosition += new Vector3(way, 0);
    }

    private void setDiggerInfo()
    {
        Mark(diggerLow, DiggerModle.Instance.CurRunPathVo_low);
        Mark(diggerHigh, DiggerModle.Instance.CurRunPathVo_High);

        void Mark(SceneObject marker, RunPathVo? treasure)
        {
            marker.SetActive(treasure != null && treasure.MapId == MapParser.Instance.MapId);
            if (marker.ActiveSelf) marker.Transform.LocalPosition = FlatMap.Place(treasure!.x * TileConstant.TILE_SIZE, treasure.y * TileConstant.TILE_SIZE, curScale);
        }
    }

    private void setTitle()
    {
        if (AppMap.Hero is not { } hero) return;
        var at = hero.Transform.Position;
        LabelTitle.Text = $"{MapParser.Instance.MapVo?.name} {TileConstant.ToTile(at.X)},{TileConstant.ToTile(at.Z)}";
    }

    // ---- the player and its way --------------------------------------------------------------------------------------

    public override void Update()
    {
        MakeWayForWindow();
        if (AppMap.Hero is not { } hero) return;
        var at = hero.Transform.Position;
        var stands = (at.X, at.Z) == (lastX, lastZ);
        paths.SetActive(!stands);
        if (stands) return;
        lastX = at.X;
        lastZ = at.Z;
        setTitle();
        flag.LocalPosition = FlatMap.Place(at, curScale);
        if (isSamePath(hero.Paths)) return;
        lastPath.Clear();
        lastPath.AddRange(hero.Paths.Select(static point => (point.x, point.y)));
        Markers.Fill(paths, GetPath(at, hero.Paths), (dot, place) => dot.Transform.LocalPosition = FlatMap.Place(place.X, place.Y, curScale));
    }

    /// <summary>The picture is drawn in front of most windows, and would hide one that has opened over the map, and take its clicks.</summary>
    private void MakeWayForWindow()
    {
        var isInFront = !ViewManager.IsBehindAnother(MapView.Instance);
        mapElement.SetActive(isInFront);
        map?.SetActive(isInFront);
    }

    /// <summary>A way that has only lost the points already reached is still the same.</summary>
    private bool isSamePath(IReadOnlyList<PPath> list)
    {
        if (list.Count > lastPath.Count) return false;
        for (var i = 1; i <= list.Count; i++)
            if ((list[^i].x, list[^i].y) != lastPath[^i]) return false;
        return true;
    }

    /// <summary>About one dot every two units, the corners included.</summary>
    public static List<Vector2> GetPath(Vector3 from, IReadOnlyList<PPath> list)
    {
        var (dots, start) = (new List<Vector2>(), new Vector2(from.X, from.Z));
        foreach (var point in list)
        {
            var end = new Vector2(point.x, point.y) / 100;
            var count = (int)((int)Vector2.Distance(start, end) / UnitsADot);
            for (var i = 1; i <= count; i++) dots.Add(start + (end - start) * i / count);
            start = end;
        }
        return dots;
    }
}
