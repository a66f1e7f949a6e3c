using com.game.module.main;
using com.game.Public.UICommon;
using com.world.bases;

namespace com.game.module.Map;

// Whom one can walk to: the people and the monsters of the map, each kind under a button that unfolds it.
public sealed partial class SubCurMapView
{
    private const byte Npcs = 1, Monsters = 2;
    private const float ButtonStep = 42, RowStep = 44, ListEnd = 4;
    private const string SUBTYPE_NAME = "subType";

    [Child("itemKindView")] private SceneObject tfTypes;
    [Child("itemKindView/subType")] private SceneObject tfSubTypes;
    [Child("itemKindView/subType")] private Grid gridSubType;

    private readonly List<TypeData> listType = [];
    private List<SysMonsterPosVo> monsterlist = [];
    private ItemAsynCreater itemCreat = null!;
    private bool isopenchildren;
    private int curType;

    private sealed record TypeData(byte type, string name);

    private IEnumerable<SceneObject> TypeButtons => tfTypes.Children.Where(child => child.Name != SUBTYPE_NAME);

    private List<SysMonsterPosVo> MonstersHere => [.. monsterlist.Where(static row => row.map == MapParser.Instance.MapId)];

    private void InitTypes()
    {
        monsterlist = BaseDataMgr.instance.GetDataListByType<SysMonsterPosVo>();
        tfSubTypes.SetActive(false);
        isopenchildren = false;
        itemCreat = tfTypes.GetOrAdd<ItemAsynCreater>();
        tfTypes.GetOrAdd<UIArrowScrollMove>().Init(tfTypes, itemCreat).autoHideBtn = false;
    }

    private void updateType()
    {
        listType.Clear();
        if (ShownNpcs.Count > 0) listType.Add(new(Npcs, "NPC"));
        if (MonstersHere.Count > 0) listType.Add(new(Monsters, LanguageManager.GetWord("SubCurMapView_100")));
        itemCreat.itemList.Clear();
        for (var i = 0; i < Math.Max(listType.Count, tfTypes.Children.Count - 1); i++)
        {
            var button = i + 1 < tfTypes.Children.Count ? tfTypes.Children[i + 1] : SceneObject.Copy(tfTypes.Children[1], tfTypes, keepPose: true);
            button.SetActive(i < listType.Count);
            if (i < listType.Count) SetUp(button, i);
        }
        if (listType.Count == 0) resetTypeState();
        else Unfold(Math.Max(0, listType.FindIndex(kind => kind.type == curType)));
    }

    /// <summary>The list is never shown blank: the kind that was chosen last is open, or else the first.</summary>
    private void Unfold(int place)
    {
        var button = TypeButtons.ElementAt(place).Get<Toggle>()!;
        button.Value = true;
        onTypeClick(button);
    }

    private void SetUp(SceneObject button, int place)
    {
        var toggle = button.Get<Toggle>()!;
        if (toggle.parameter == null) toggle.OnChange.Add(() => onTypeChange(toggle));
        toggle.parameter = listType[place];
        toggle.CanBeNone = true;
        toggle.onClick = _ => onTypeClick(toggle);
        button.Name = $"{place}";
        button.Get<Label>("name")!.Text = listType[place].name;
        itemCreat.itemList.Add(button);
    }

    /// <summary>One button below the other; the open kind's list stands under its button.</summary>
    private void resetTypePos()
    {
        if (tfTypes.Children.Count < 3) return;
        var y = 0f;
        foreach (var button in TypeButtons.Where(static button => button.ActiveSelf))
        {
            Place(button);
            y -= ButtonStep;
            if (!isopenchildren || button.Get<Toggle>() is not { Value: true, parameter: TypeData open } || open.type != curType) continue;
            Place(tfSubTypes);
            y -= RowStep * tfSubTypes.Children.Count(static row => row.ActiveSelf) + ListEnd;
        }
        tfTypes.Get<ScrollView>()?.ResetPosition();

        void Place(SceneObject item) => item.Transform.LocalPosition = item.Transform.LocalPosition with { Y = y, Z = 0 };
    }

    private void onTypeClick(Toggle button)
    {
        if (!button.Value)
        {
            isopenchildren = false;
            resetTypeState();
            return;
        }
        foreach (var other in TypeButtons.Where(other => other != button.Object)) other.Get<Toggle>()!.Value = false;
        isopenchildren = true;
        curType = ((TypeData)button.parameter!).type;
        updateSubType();
    }

    private static void onTypeChange(Toggle button) => button.FindChild("arrow")?.Transform.LocalEuler = new(0, 0, button.Value ? 90 : -90);

    private void resetTypeState()
    {
        foreach (var button in TypeButtons)
        {
            button.Get<Toggle>()!.Value = false;
            button.Find("arrow")?.Transform.LocalEuler = new(0, 0, -90);
        }
        updateSubType();
    }

    private void updateSubType()
    {
        tfSubTypes.SetActive(isopenchildren);
        if (isopenchildren)
        {
            if (curType == Monsters) setMonsterInfo(); else setNpcInfo();
            gridSubType.Reposition();
        }
        resetTypePos();
    }

    // ---- people ------------------------------------------------------------------------------------------------------

    private void setNpcInfo()
    {
        Markers.Fill(tfSubTypes, ShownNpcs, setListInfo);
        ShowNPCName();
    }

    private void setListInfo(SceneObject row, (MapElementVo Element, SysNpcVo Row) npc)
    {
        var offer = string.IsNullOrEmpty(npc.Row.function_name) ? "" : $"[9d7354]({npc.Row.function_name})[-]\n";
        var (id, x, y) = ((uint)npc.Element.id, (ushort)npc.Element.tx, (ushort)npc.Element.ty);
        Fill(row, $"{id}", $"{offer}[5b3818]{npc.Row.name}[-]", walk: () =>
        {
            AutoRoad.MoveToNpc(id, false);
            MainBottomView.Instance.ShowAutoRoadTo(id, MapParser.Instance.MapId, x, y);
        }, fly: () => MapControl.Instance.FlyToNpc(id, MapParser.Instance.MapId, x, y));
    }

    // ---- monsters ----------------------------------------------------------------------------------------------------

    /// <summary>From the lowest level up. Their names take the place of the people's on the picture.</summary>
    private void setMonsterInfo()
    {
        var monsters = MonstersHere.Select(static place => (Place: place, Row: BaseDataMgr.instance.getSysMonsterVo(place.id)!))
            .Where(static monster => monster.Row != null).OrderBy(static monster => monster.Row.lvl).ToList();
        Markers.Fill(tfSubTypes, monsters, setMonsterListInfo);
        Markers.Fill(names, monsters, setMonsterNameInfo);
        SpreadNames();
    }

    private void setMonsterListInfo(SceneObject row, (SysMonsterPosVo Place, SysMonsterVo Row) monster)
    {
        var (x, y) = ((int)monster.Place.pos[0], (int)monster.Place.pos[1]);
        Fill(row, $"{monster.Place.id}", $"[5b3818]{monster.Row.name}({monster.Row.lvl}{LanguageManager.GetWord("SubCurMapView_300")}",
            walk: () => WalkToTile(x, y), fly: () => MapControl.Instance.FlyToMap(MapParser.Instance.MapId, (uint)x, (uint)y, true));
        row.Find("fly")?.SetActive(mapId != MapTypeConst.LEVELING_PLACE);
    }

    private void setMonsterNameInfo(SceneObject marker, (SysMonsterPosVo Place, SysMonsterVo Row) monster)
    {
        Name(marker, monster.Place.pos[0] * TileConstant.TILE_SIZE, monster.Place.pos[1] * TileConstant.TILE_SIZE,
            $"{monster.Row.name}\n{monster.Row.lvl}{LanguageManager.GetWord("SubCurMapView_200")}");
        marker.Find("icon")?.SetActive(false);
    }

    // ---- a row -------------------------------------------------------------------------------------------------------

    private void Fill(SceneObject row, string name, string text, Action walk, Action fly)
    {
        row.Name = name;
        row.Get<Label>("name")!.Text = text;
        var toggle = row.Get<Toggle>()!;
        toggle.CanBeNone = true;
        toggle.Value = false;
        toggle.onClick = _ => Unless(walk);
        var shoe = row.Get<UIWidgetContainer>("fly")!;
        shoe.SetActive(true);
        shoe.onClick = _ => Unless(fly);

        static void Unless(Action go)
        {
            if (!MeVo.instance.CheckTeamFollowState(true)) go();
        }
    }
}
