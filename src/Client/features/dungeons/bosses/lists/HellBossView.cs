namespace com.game.module.WildBoss;

/// <summary>The bosses that a VIP has all to itself, for tickets.</summary>
[InTemplate(DungeonBossView.Template, "hell")]
public sealed partial class HellBossView : BossListView<HellBossView>
{
    private const int DropsInRow = 3;

    public override int panelID => UIGuideConst.UI_HELL_BOSS;
    protected override IEnumerable<BossLair> Bosses => BossLair.In(BossGroup.Vip);
    protected override string LevelKey => "HellBossView_400";
    protected override byte LogType => BossGroup.Vip;
    protected override int LeastVip => HellBossMode.LeastVip;

    private static HellBossMode Mode => HellBossMode.Instance;

    protected override void HandleAfterOpenView()
    {
        WhileOpen.Listen(Mode, ShowEntries, HellBossMode.UPDATE_TIMES);
        WhileOpen.AskServer(HellBossControl.Instance.Send_8_65);
        base.HandleAfterOpenView();
        UpdateInfo();
    }

    protected override uint[][] DropsOf(BossLair lair) => lair.Boss.show_reward2;

    protected override void Fill(EvelCopyItem row, BossLair lair)
    {
        row.Fill(lair, lair.Monster.name, "");
        row.Get<RewardStrip>("item").Show(BossLair.Drops(lair.Boss.show_reward).Take(DropsInRow));
    }

    protected override void ShowState(EvelCopyItem row, BossLair lair) { } // they wait for their guest

    protected override void Go(BossLair lair)
    {
        if (BossWays.Objects(MeVo.instance.Level < lair.Map.lvl, "HellBossView_100") || BossWays.Objects(MeVo.instance.vip < LeastVip, "HellBossView_200")
            || BossWays.Objects(Mode.remainTimes == 0, "HellBossView_900")) return;
        WhileOpen.Ask(Question(lair.Boss.hard), () => MapMode.LeaveFor(() =>
        {
            BossWays.Enter(lair.MapId);
            CloseHub();
            HellBossControl.Instance.Send_8_65();
        }), tick: ConfirmCommands.VipBossTips);
    }

    private static string Question(int need)
    {
        var held = GoodsMode.Instance.getGoodsCountInBag(GoodsConst.HellBossTicket);
        if (held >= need) return Word("HellBossView_600", need, held);
        var each = BaseDataMgr.instance.GetSysPriceVos(HellBossMode.TicketPrice)?.diam.FirstOrDefault() ?? 0;
        return Word("HellBossView_500", each * (need - held), need - held, held);
    }

    private void ShowEntries() => lab_num.Text = Word("HellBossView_300", $"{Mode.remainTimes}/{Mode.totalTimes}");
}
