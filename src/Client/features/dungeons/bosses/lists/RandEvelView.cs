namespace com.game.module.WildBoss;

/// <summary>The evil bosses of the player's layer and of the one above, as the server lists them.</summary>
[InTemplate(DungeonBossView.Template, "evil")]
public sealed partial class RandEvelView : BossListView<RandEvelView>
{
    private const int UpperLayerAbove = 150, FirstWingGear = 7, LastWingGear = 10;

    [Child("bottom/ScrolView/grid/thislayer")] private Toggle tog_thislayer;
    [Child("bottom/ScrolView/grid/upperlayer")] private Toggle tog_upperlayer;

    private bool thisOrUp = true;

    public override int panelID => UIGuideConst.UI_GUIDE_RAND_EVEL;
    protected override IEnumerable<BossLair> Bosses => Layer.Select(static entry => BossLair.On(entry.mapid)).OfType<BossLair>();
    protected override string LevelKey => "RandEvelView_400";
    protected override string DropPath => "right/grid";

    private static RandEvilInfoMsg_114_1? Info => BossMode.Instance.m_RandEvelInfo;
    private List<PRandEvil> Layer => (thisOrUp ? Info?.list : Info?.preList) ?? [];

    public void buttonGo()
    {
        if (Current == null || BossWays.IsThere(Current.MapId)) return;
        BossWays.Enter(Current.MapId);
        CloseHub();
    }

    /// <summary>For scripts that put the gear of wings among the drops: it has a tip of its own.</summary>
    public void ShowRightTips(ItemContainer slot)
    {
        if (slot.GoodsId == 0) return;
        WingEquipView.Existing?.CloseView();
        if (BaseDataMgr.instance.Find<SysEquipVo>(slot.GoodsId) is not { } gear) return;
        GoodsDetailView.Existing?.CloseView();
        if (gear.type is < FirstWingGear or > LastWingGear || GoodsConst.GetEquipPGoodsInfoById(slot.Id) is not { } goods) return;
        EquiptTipsCompareView.Existing?.CloseView();
        WingEquipView.Instance.OpenView(goods, true);
    }

    protected override void Init()
    {
        base.Init();
        tog_upperlayer.Object.SetActive(MeVo.instance.Level > UpperLayerAbove);
        foreach (var layer in (Toggle[])[tog_thislayer, tog_upperlayer])
            layer.OnChange.Add(() =>
            {
                if (!layer.Value) return;
                thisOrUp = layer == tog_thislayer;
                UpdateInfo();
            });
    }

    protected override void HandleAfterOpenView()
    {
        WhileOpen.Listen(BossMode.Instance, ShowNews, BossMode.UPDATE_RAND_EVEL_INFO);
        base.HandleAfterOpenView();
    }

    protected override void AskServer() => BossControl.Instance.Send114_1();

    protected override void Go(BossLair lair) => MapMode.LeaveFor(buttonGo);

    protected override void Fill(EvelCopyItem row, BossLair lair) => row.Fill(lair, lair.Monster.name, EntryOf(lair)!.name);

    protected override bool IsUp(BossLair lair) => EntryOf(lair) is not { rebornTime: > 0 };

    protected override void ShowState(EvelCopyItem row, BossLair lair) =>
        row.ShowState(IsUp(lair), IsUp(lair) ? Word("RandEvelView_200") : TimeUtil.GetTimeHhmmssZ((int)EntryOf(lair)!.rebornTime));

    /// <summary>The times run down only here: every opening asks for fresh ones.</summary>
    protected override void Tick()
    {
        if (Info == null) return;
        foreach (var entry in Info.list.Concat(Info.preList).Where(static entry => entry.rebornTime > 0)) entry.rebornTime--;
        base.Tick();
    }

    private PRandEvil? EntryOf(BossLair lair) => Layer.Find(entry => entry.mapid == lair.MapId);

    private void ShowNews()
    {
        tog_upperlayer.Object.SetActive(Info!.preList.Count > 0);
        if (Info.preList is []) tog_thislayer.Value = true; // the player has risen into the upper one
        lab_num.Text = Word("RandEvelView_100", Math.Max(0, BossHomeMode.RewardsADay - Info.times));
        UpdateInfo();
    }
}
