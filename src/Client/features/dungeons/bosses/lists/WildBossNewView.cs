namespace com.game.module.WildBoss;

/// <summary>The bosses of the open field, which one walks or flies to.</summary>
[InTemplate(DungeonBossView.Template, "wild")]
public sealed partial class WildBossNewView : FollowedBossListView<WildBossNewView>
{
    private const uint FlyingShoes = 100240;

    public override int panelID => UIGuideConst.UI_GUIDE_WILDBOSS;
    protected override IEnumerable<BossLair> Bosses => BossLair.In(BossGroup.Field);
    protected override string LevelKey => "WildBossNewView_300";
    protected override byte LogType => BossGroup.Field;

    private static WildBossMode Mode => WildBossMode.Instance;

    public void buttonGo()
    {
        if (Current == null || BossWays.IsTooYoungFor(Current.Map)) return;
        BossWays.Walk(Current.MapId);
        CloseHub();
    }

    protected override void HandleAfterOpenView()
    {
        WhileOpen.Listen(Mode, UpdateInfo, WildBossMode.UPDATE_BOSS_STATE);
        base.HandleAfterOpenView();
        if (Mode.ShowTips) Mode.isViewOnClick = true;
    }

    protected override void AskServer() => WildBossControl.Instance.RequestBossStates();

    protected override void Go(BossLair lair) => MapMode.LeaveFor(buttonGo);

    protected override BossLair Preferred(List<BossLair> bosses) => Current ?? base.Preferred(bosses);

    protected override void Fill(EvelCopyItem row, BossLair lair)
    {
        base.Fill(row, lair);
        row.Get<Sprite>("fly/fly").SetItemIcon(FlyingShoes);
        row.OnClick("fly", () => Fly(lair));
    }

    protected override bool IsUp(BossLair lair) => Mode.bossStateDic.GetValueOrDefault(lair.Boss.unikey) != WildBossMode.Dead;

    protected override void Choose(BossLair lair)
    {
        base.Choose(lair);
        Tick();
    }

    protected override void Tick()
    {
        base.Tick();
        if (Current != null) lab_num.Text = Word("WildBossNewView_600", Mode.GetDownCountSpecificStr(Current.Boss));
    }

    private static void Fly(BossLair lair)
    {
        if (BossWays.IsTooYoungFor(lair.Map)) return;
        MapMode.LeaveFor(() =>
        {
            CloseHub();
            MapControl.Instance.FlyToMap(lair.MapId, 0, 0, false, () => BossWays.Approach(lair.MapId)); // one lands at the gate
        });
    }
}
