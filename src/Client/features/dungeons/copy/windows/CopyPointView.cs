namespace com.game.module.Copy;

/// <summary>Which growth a material dungeon feeds.</summary>
public enum CopyPointType { Mount, Trump, Wing, Dancer, Shenbing, SpellBook }

/// <summary>The material dungeons: a tab for each growth, a card for each of its points. It lives in either dungeon window.</summary>
[InTemplate(CopyView.Template, "CopyPointView")]
public sealed partial class CopyPointView : BaseView<CopyPointView>
{
    private const int BroomsWithoutStars = 4;

    [Child("CopydetailViews/Grid")] private RowList cards;
    [Child] private Grid func;
    [Child] private Label sd_count;
    [Child("remain/btn_reset")] private Button btnReset;
    [Child("remain/reset")] private Label resets;
    [Child("remain/btn_saodang")] private Button btnSweepAll;
    [Child("remain/saodangjuan")] private Label broomsForAll;

    private CopyPointType openType;

    /// <summary>The brooms for sweeping all points at once, which only a script offers. That takes the place of the reset.</summary>
    public int TotalNum { get; private set; }

    public override int panelID => UIGuideConst.UI_JUQINGFUBEN;

    private static CopyPointMode Mode => CopyPointMode.Instance;

    private uint[] Points => DungeonTree.Below(CopyPointMode.materCopyId[(int)openType]);

    private static int ResetTickets => GoodsMode.Instance.getGoodsCountInBag(GoodsConst.COPYRESET_ID);

    private static int ResetsLeft =>
        Convert.ToInt32(BaseDataMgr.instance.GetGrowFreeTime(MeVo.instance.vip, CopyPointMode.FreeResets)?.value) + ResetTickets - Mode.ResetNum;

    public void OpenTheView(CopyPointType type)
    {
        openType = type;
        OpenView();
    }

    /// <summary>Remembers the tab for the way back.</summary>
    public void SetCopyId() => CopyMode.Instance.CopyPointId = (uint)(UIGuideConst.UI_MATERIAL_MOUNT + (int)openType);

    private Toggle TabOf(CopyPointType type) => func.Object.Get<Toggle>($"{CopyPointMode.materCopyId[(int)type]}")!;

    protected override void Init()
    {
        btnReset.onClick = _ => OnReset();
        foreach (var type in Enum.GetValues<CopyPointType>())
            TabOf(type).OnChange.Add(() =>
            {
                if (!TabOf(type).Value || type == openType) return;
                openType = type;
                OfferSweepAll(0);
                Fill();
            });
    }

    protected override void HandleAfterOpenView()
    {
        WhileOpen.Listen(Mode, () => OfferSweepAll(0), CopyPointMode.UPDATE_COPYS_INFO, CopyPointMode.UPDATE_COPY_INFO, CopyPointMode.UPDATE_FAST_FIGHT_AWARDS);
        WhileOpen.Listen(Mode, () => CopyControl.Instance.GetCopyInfo(), CopyPointMode.UPDATE_COPY_INFO);
        WhileOpen.Listen(GoodsMode.Instance, CopyControl.Instance.GetCopyInfo, GoodsMode.UPDATE_GOODS);
        OfferSweepAll(0);
        foreach (var type in Enum.GetValues<CopyPointType>()) TabOf(type).Value = type == openType;
    }

    protected override void HandleBeforeCloseView() => MainBottomLeftView.RoleLocked = false;

    protected override void Fill()
    {
        cards.Show(Points.Select(BaseDataMgr.instance.GetMapVo).OfType<SysMapVo>(), FillCard);
        var open = Points.Where(Mode.lvEnough).ToList();
        sd_count.Text = $"{open.Sum(Mode.MaterialEntriesLeft)}/{open.Count * CopyPointMode.MaterialEntries}";
        resets.Text = $"{Math.Max(0, ResetsLeft)}";
        UpdateFunc();
    }

    public void OfferSweepAll(int brooms)
    {
        TotalNum = brooms;
        broomsForAll.Text = Word("CopyPointView_2500", brooms);
        foreach (var sweep in (Component[])[btnSweepAll, broomsForAll]) sweep.Object.SetActive(TotalNum > 0);
        foreach (var reset in (Component[])[btnReset, resets]) reset.Object.SetActive(TotalNum < 1);
    }

    /// <summary>A tab goes by its first point.</summary>
    private void UpdateFunc()
    {
        foreach (var type in Enum.GetValues<CopyPointType>())
        {
            var first = DungeonTree.Below(CopyPointMode.materCopyId[(int)type]).FirstOrDefault();
            TabOf(type).SetActive(first != 0 && Mode.lvEnough(first));
            TabOf(type).FindChild("hhhd")!.SetActive(Mode.MaterialEntriesLeft(first) > 0);
        }
        func.Reposition();
    }

    private void FillCard(ListRow card, SysMapVo map)
    {
        var id = (uint)map.id;
        var isReached = Mode.lvEnough(id);
        var hasEntries = Mode.MaterialEntriesLeft(id) > 0;
        var stars = Mode.GetStarNum(id);
        card.Text("name", map.name);
        card.Text("desc", map.desc);
        card.Icon("scene", DungeonTree.Row(id)?.remark);
        card.Icon("monsterGrid/1", DungeonTree.Row(id)?.icon);
        card.Text("fightValue", ColorConst.Color2Text(Word("CopyDetailView_100")) + ColorConst.Color2Text($"{map.fight_capacity}"));
        StarRow.Show(card.FindChild("star")!, stars);
        card.Get<RewardStrip>("itemGrid2").Show(CopyMode.ShownRewardsOf(id));
        card.Text("btnDesc", isReached ? "" : Word("CopyPointView_3600", $"[FF001E]{VoUtils.GetLevelString((uint)map.lvl, false).First}[-][9d7354]"));
        card.Text("entries", isReached ? Word("CopyPointView.Entries", Mode.MaterialEntriesLeft(id), CopyPointMode.MaterialEntries) : "");
        card.Show("btn", isReached);
        card.Show("btn_quick", isReached);
        card.Get<Button>("btn").isEnabled = hasEntries;
        card.Get<Button>("btn_quick").isEnabled = hasEntries && stars > 0;
        card.OnClick("btn", () => FihtOnClick(id));
        card.OnClick("btn_quick", () => Sweep(id, stars));
    }

    private void FihtOnClick(uint mapId)
    {
        SetCopyId();
        DungeonEntry.FromList(mapId, warnsOnAnyMap: true);
    }

    /// <summary>Each star saves a broom.</summary>
    private static void Sweep(uint mapId, int stars) => Brooms.Spend(BroomsWithoutStars - stars, () => Mode.ApplyFastFight(mapId, 1, false));

    private void OnReset()
    {
        if (Points.Any(point => Mode.lvEnough(point) && Mode.MaterialEntriesLeft(point) > 0)) MessageManager.Show(Word("CopyPointView_3500"));
        else if (ResetsLeft < 1) MessageManager.Show(Word("CopyPointView_2900"));
        else if (ResetTickets > 0) Ask(Word("CopyPointView_3300"));
        else if (MeVo.instance.vip >= CopyPointMode.BuysResetsFromVip) Ask(Word("CopyPointView_2800", DungeonTree.Price(PriceConst.COPY_NORMAL_ADD_TIMES)));
        else MessageManager.Show(Word("CopyPointView_3000"));

        void Ask(string question) => WhileOpen.Ask(question, static () => Mode.ResetCopyCount(0));
    }
}
