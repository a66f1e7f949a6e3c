namespace com.game.module.ClimbTower;

// The stair: a landing to start from, one for each layer, and one for the box. The hero stands below the floor to fight.
public sealed partial class ClimbTowerMainView
{
    private const int BoxTile = Layers + 1;
    private const float HeroBelowTop = 240, SpringStrength = 8;

    [Child("Items")] private Panel strip;
    [Child("Items/start")] private SceneObject stripStart;
    [Child("Items/end")] private SceneObject stripEnd;
    [Child("Items/Grid/{0}", BoxTile + 1)] private Button[] tiles;

    private ClimbTowerItem[] itemList = [];

    /// <summary>A cleared stage stays until its box has been opened.</summary>
    private static int ShownStage => Mode.CurStage + (GetStageFromMapId(Mode.MapId) == Mode.CurStage ? 0 : 1);

    private static List<SysThroughVo> ShownFloors => BaseDataMgr.instance.GetTowerList().FindAll(static floor => floor.stage == ShownStage);

    public static int GetStageMapId(int stage) => BaseDataMgr.instance.GetTowerList().Find(floor => floor.stage == stage)?.id ?? 0;

    public static int GetStageFromMapId(uint mapId) => ClimbTowerMode.FloorOf(mapId)?.stage ?? 1;

    public static void CountSpirit(int startMapId, int stage)
    {
        var before = BaseDataMgr.instance.GetTowerList().TakeWhile(floor => floor.id != startMapId).Where(floor => floor.stage == stage - 1).ToList();
        Mode.SpiritPoint = (uint)before.Sum(static floor => floor.spirit_point);
        Mode.SpiritSoul = (uint)before.Sum(static floor => floor.soul_point);
    }

    public static int SortItem(ClimbTowerItem a, ClimbTowerItem b) => a.Transform.LocalPosition.Y.CompareTo(b.Transform.LocalPosition.Y);

    public void InitItemList()
    {
        itemList = Array.ConvertAll(tiles, static tile => tile.Object.GetOrAdd<ClimbTowerItem>());
        foreach (var tile in tiles) tile.onClick = ChallengeOnClick;
    }

    public void UpdateTowerStatus()
    {
        TellGains();
        btn_yjsd.SetActive(Mode.LastMapId < Mode.MaxId);
        if (Mode.MapId == 0) return;
        CountSpirit(GetStageMapId(ShownStage), ShownStage);
        ShowStair(ShownFloors);
        remain.Text = Word("ClimbTowerMainView_800") + Mode.ResetTimes;
        remain.Object.SetActive(btn_cxks.Object.ActiveSelf); // only scripts offer the reset

        if (updateCallback is not { } refreshed) return;
        updateCallback = null;
        refreshed();
        PracticeMainView.Existing?.CloseView();
    }

    public void ChallengeOnClick(SceneObject go)
    {
        var tile = go.Get<ClimbTowerItem>()!;
        if (tile is { IsFightMap: false, CanOpenBox: true }) Control.OpenBox();
        else UpdateCurLayer(tile.ThroughVo);
    }

    /// <summary>Brings a landing to the middle of the window, as far as the stair reaches.</summary>
    public void LeftOn(Transform target)
    {
        var (place, view) = (strip.Transform, strip.ViewArea);
        var lowest = HeightOf(stripStart.Transform) + strip.ViewSize.Y;
        var top = Math.Min(Math.Max(HeightOf(target) + HeroBelowTop, lowest), HeightOf(stripEnd.Transform));
        SpringPanel.Begin(strip.Object, place.LocalPosition with { Y = place.LocalPosition.Y - (top - view.W) }, SpringStrength);

        float HeightOf(Transform part) => place.InversePoint(part.Position).Y;
    }

    /// <summary>Among the floors of a stage; behind them when all have been cleared.</summary>
    private static int PlaceToFight(List<SysThroughVo> floors) =>
        floors.FindIndex(static floor => floor.id == Mode.MapId) is >= 0 and < Layers and var place ? place : Layers;

    private void ShowStair(List<SysThroughVo> floors)
    {
        var standsOn = PlaceToFight(floors);
        var isCleared = standsOn == Layers;
        foreach (var (index, tile) in itemList.Index())
        {
            tile.Init();
            if (index == standsOn) tile.SetRoleMode();
            else if (index == BoxTile && !Mode.IsBoxOpen) tile.SetBaoXiang(isCleared);
            else if (index > standsOn && floors.ElementAtOrDefault(index - 1) is { } floor) tile.Set(floor);
            else tile.Release();
        }
        UpdateCurLayer(isCleared ? floors.LastOrDefault() : floors[standsOn]);
        guideButton = tiles[standsOn + 1];
        LeftOn(tiles[standsOn].Transform);
    }

    private void TellGains()
    {
        if (Mode.SpiritPoint_Add > 0)
        {
            MessageManager.Show(Word("ClimbTowerMainView_600") + Mode.SpiritPoint_Add);
            addNum = $" x {Mode.SpiritPoint_Add}";
        }
        if (Mode.SpiritSoul_Add > 0) MessageManager.Show(Word("ClimbTowerMainView_700") + Mode.SpiritSoul_Add);
        Mode.SpiritPoint_Add = 0;
        Mode.SpiritSoul_Add = 0;
    }
}
