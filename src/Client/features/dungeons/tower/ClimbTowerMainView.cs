using static com.game.consts.StoreShopConst;

namespace com.game.module.ClimbTower;

/// <summary>The tower's main page: the stage as a stair, and beside it what waits on one floor.</summary>
[InTemplate(ClimbTowerView.Template, "Main")]
public sealed partial class ClimbTowerMainView : BaseView<ClimbTowerMainView>
{
    private const int Layers = ClimbTowerMode.Layers, LevelsALife = 150;
    private const float BeforeSweepIsTold = 0.6f;

    [Child("sliderGrid/{0}", Layers)] private ProgressBar[] slidersArr;
    [Child] private ProgressBar slider;
    [Child] private Label txt, remain;
    [Child("hp/txt")] private Label labHp;
    [Child("hp/hpBar")] private ProgressBar hpBar;
    [Child("curLayer/label")] private Label labLayer;
    [Child("checkpoint/gradename")] private Label labName;
    [Child("checkpoint/lvl")] private Label labLevel;
    [Child("checkpoint/fight")] private Label labFight;
    [Child("checkpoint/myfight")] private Label labMyFight;
    [Child("unlock/grid")] private RewardStrip floorRewards;
    [Child("unlock9/grid")] private RewardStrip stageRewards;
    [Child("Panel")] private SceneObject boxPopup;
    [Child("Panel/mask")] private UIWidgetContainer boxPopupMask;
    [Child("Panel/scrollView/Grid")] private RowList boxGoods;
    [Child] private Button btn_start, btn_yjsd, btn_ljjl, btn_dhjl, btn_close, btn_cxks, rule;

    /// <summary>What the box holds at the end of the shown stage.</summary>
    private List<PGoodsSimple> intArr = [];

    /// <summary>The floor that is looked at.</summary>
    private SysThroughVo? chosen;

    public bool isMopup { get; private set; }
    public string addNum { get; private set; } = "";

    private static ClimbTowerMode Mode => ClimbTowerMode.Instance;
    private static ClimbTowerControl Control => ClimbTowerControl.Instance;

    public static string LevelText(int level) => (level / LevelsALife, level % LevelsALife) switch
    {
        _ when level <= LevelsALife => level + Word("ClimbTowerMainView_1600"),
        (var lives, 0) => lives - 1 + Word("ClimbTowerMainView_1900"),
        var (lives, rest) => lives + Word("ClimbTowerMainView_1700") + rest + Word("ClimbTowerMainView_1800"),
    };

    public void UpdateHandle()
    {
        UpdateTowerStatus();
        UpdateSlider();
        UpdateUnlock9();
    }

    public void UpdateSlider()
    {
        var floors = ShownFloors;
        intArr = Rewards.Of(StringUtils.GetArrayStringToInt(Rewards.ForJob((floors.LastOrDefault()?.goods ?? "").Split("]],[["))).Chunk(2));
        var climbed = PlaceToFight(floors);
        slider.Value = (float)climbed / Layers;
        txt.Text = $"{Word("ClimbTowerMainView_1500")}{climbed}/{Layers}";
        foreach (var (i, segment) in slidersArr.Index()) segment.Value = i < climbed ? 1 : 0;
    }

    public void UpdateUnlock9() => stageRewards.Show(intArr);

    public void UpdateCurLayer(SysThroughVo? tv)
    {
        if (tv == null || ClimbTowerMode.MapOf(tv) is not { } map) return;
        chosen = tv;
        var me = MeVo.instance;
        var (hasLevel, hasPower) = (me.Level >= map.lvl, me.FightPoint >= (ulong)map.fight_capacity);
        labLayer.Text = Mode.GetFullName(tv);
        FloorPrizes.Show(floorRewards, tv);
        labLevel.Text = Fact("ClimbTowerMainView_900", hasLevel ? "5b3818" : "FF001E", LevelText(map.lvl));
        labFight.Text = Fact("ClimbTowerMainView_1200", "5b3818", map.fight_capacity);
        labName.Text = Fact("ClimbTowerMainView_1300", "5b3818", map.name);
        labMyFight.Text = Fact("ClimbTowerMainView_1400", hasPower ? "09C600" : "FF0001", me.FightPoint);
        btn_start.SetActive(tv.id == Mode.MapId && hasLevel);

        static string Fact(string caption, string color, object value) => $"[9D7354]{Word(caption)}[-][{color}]{value}";
    }

    /// <summary>Lists what the box holds, by name.</summary>
    public void OnBaoXiangClick(SceneObject? obj)
    {
        boxPopup.SetActive(true);
        boxGoods.Show(intArr, static (row, goods) =>
        {
            var tables = BaseDataMgr.instance;
            var (name, quality) = GoodsConst.IsEquip(goods.id)
                ? (tables.getEquipVo(goods.id)?.name, tables.getEquipVo(goods.id)?.color)
                : (tables.Find<SysItemVo>(goods.id)?.name, tables.Find<SysItemVo>(goods.id)?.color);
            row.Get<ItemContainer>("slot").Show(goods);
            row.Text("name", name?.InQuality(quality ?? 0));
        });
    }

    public void StartOnClick(SceneObject? go) => MapMode.LeaveFor(() =>
    {
        if (Array.Find(itemList, static tile => tile.IsFightMap) is { } tile) StartFight(tile);
    });

    public void StartFight(ClimbTowerItem item) => Control.StartFight(item.ThroughVo!);

    public void RestartOnPup(SceneObject? go) => Mode.Mopup();

    public void RestartOnClick(SceneObject? go)
    {
        var (question, yes) = Mode.Price == 0 ? (Word("ClimbTowerMainView_400"), Word("ClimbTowerMainView_500"))
            : (Word("ClimbTowerMainView_100") + Mode.Price + Word("ClimbTowerMainView_200"), Word("ClimbTowerMainView_300"));
        WhileOpen.Ask(question, Mode.ResetTower, yes);
    }

    public void ShowReward(SceneObject? go) => ClimbTowerRewardView.Instance.OpenView();

    public void ExchangeOnClick(SceneObject? go) => MallShopView.Instance.OpenView(MallShopView.OpenType.Conversion, StoreType.SHOPTYPE_WANGXIANTAI);

    public void CloseOnClick(SceneObject? go) => Control.CloseClimbTowerView();

    protected override void Init()
    {
        btn_start.onClick = StartOnClick;
        btn_yjsd.onClick = RestartOnPup;
        btn_cxks.onClick = RestartOnClick;
        btn_ljjl.onClick = ShowReward;
        btn_dhjl.onClick = ExchangeOnClick;
        btn_close.onClick = CloseOnClick;
        rule.onClick = static _ => RulesView.instance.ShowWindow(UIGuideConst.UI_GUIDE_CLIMB_TOWER);
        boxPopupMask.onClick = _ => boxPopup.SetActive(false);
        InitItemList();
    }

    protected override void HandleAfterOpenView()
    {
        WhileOpen.Listen(Mode, UpdateHandle, ClimbTowerMode.UPDATE_RESET_TIMES);
        WhileOpen.Listen(Mode, () => WhileOpen.After(BeforeSweepIsTold, TellOfSweep), ClimbTowerMode.UPDATE_SWEPT);
        UpdateHandle();
    }

    protected override void Fill()
    {
        labHp.Text = $"{Mode.Hp}/{MeVo.instance.Hp}";
        hpBar.Value = (float)Mode.Hp / Math.Max(1, MeVo.instance.Hp);
        UpdateCurLayer(chosen);
    }

    private void TellOfSweep()
    {
        isMopup = true;
        Lifetimes.Player.Tell(Word("ClimbTowerMainView_1000"), word: Word("ClimbTowerMainView_1100"));
    }
}
