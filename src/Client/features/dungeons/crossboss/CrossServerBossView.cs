namespace com.game.module.CrossBoss;

/// <summary>The hub's tab of the bosses across the servers, which take tickets.</summary>
[InTemplate(DungeonBossView.Template, "crossServer")]
public sealed partial class CrossServerBossView : FollowedBossListView<CrossServerBossView>
{
    public override int panelID => UIGuideConst.UI_CROSSSERVERBOSS;
    protected override string LevelKey => "RandEvelView_400";
    protected override string DropPath => "right/rewardScrollView/grid";

    protected override IEnumerable<BossLair> Bosses =>
        Mode.BossInfoList.Keys.Select(static id => BossLair.Of(BaseDataMgr.instance.Find<SysWildBossVo>(id))).OfType<BossLair>();

    private static CrossServerBossMode Mode => CrossServerBossMode.Instance;

    protected override void HandleAfterOpenView()
    {
        WhileOpen.Listen(Mode, UpdateInfo, CrossServerBossMode.UPDATE_CODE_CROSSBOSSINFO);
        base.HandleAfterOpenView();
    }

    protected override void AskServer() => CrossBossControl.Instance.RequestCrossBossInfoMsg();

    protected override BossLair Preferred(List<BossLair> bosses) => bosses.Find(static lair => lair.Boss.unikey == Mode.Chosen) ?? bosses[0];

    protected override uint[][] DropsOf(BossLair lair) => (BossLair.On(lair.MapId) ?? lair).Boss.show_reward;

    protected override void Fill(EvelCopyItem row, BossLair lair) => row.Fill(lair, lair.Monster.name, lair.Map.name);

    protected override bool IsUp(BossLair lair) => Mode.BossInfoList.GetValueOrDefault(lair.Boss.unikey)?.state != CrossServerBossMode.Dead;

    protected override void Choose(BossLair lair)
    {
        base.Choose(lair);
        Mode.Chosen = lair.Boss.unikey;
        Tick();
    }

    protected override void Tick()
    {
        base.Tick();
        if (Current is { Boss.hard: var price })
            lab_num.Text = Word("Boss.Tickets", price, GoodsNames.Coloured(BossWays.CrossTicket), GoodsMode.Instance.getGoodsCountInBag(BossWays.CrossTicket));
    }

    protected override void Go(BossLair lair)
    {
        if (BossWays.IsThere(lair.MapId)) return;
        BossWays.AskForTickets(lair.Boss.hard, () => MapMode.LeaveFor(() =>
        {
            BossWays.Enter(lair.MapId);
            CloseHub();
        }));
    }
}
