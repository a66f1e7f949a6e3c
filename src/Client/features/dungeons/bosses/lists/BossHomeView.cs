namespace com.game.module.WildBoss;

/// <summary>The bosses' home, one layer at a time.</summary>
[InTemplate(DungeonBossView.Template, "home")]
public sealed partial class BossHomeView : FollowedBossListView<BossHomeView>
{
    private const float GoAlone = 16.4f, GoBesidePay = 91.4f, PayBesideGo = -58.6f;

    [Child("right/btn_paygo")] private Button btn_paygo;
    [Child("bottom/ScrolView/grid/{0}", 5, From = 1)] private Toggle[] layerList;

    protected override IEnumerable<BossLair> Bosses => BossLair.In(BossGroup.Home).Where(static lair => lair.Boss.type == Mode.curLayer);
    protected override string LevelKey => "WildBossNewView_300";
    protected override byte LogType => BossGroup.Home;
    protected override int LeastVip => Mode.curLayer + BossWays.VipAboveLayer;

    private static BossHomeMode Mode => BossHomeMode.Instance;

    public void OnUpLayer(int layer)
    {
        Mode.curLayer = layer;
        UpdateInfo();
        ShowButtons();
    }

    public void OnGo(bool isPay)
    {
        if (Current is not { } lair || BossWays.IsTooYoungFor(lair.Map)) return;
        if (isPay) WhileOpen.Ask(Word("BossHomeView_200"), Enter, tick: ConfirmCommands.BOSS_HOME_GO);
        else if (!BossWays.Objects(MeVo.instance.vip < LeastVip, "BossHomeView_100")) Enter();

        void Enter() => MapMode.LeaveFor(() =>
        {
            BossWays.EnterHome(lair.MapId);
            CloseHub();
        });
    }

    protected override void Init()
    {
        base.Init();
        btn_paygo.onClick = _ => OnGo(true);
        foreach (var (i, layer) in layerList.Index())
            layer.OnChange.Add(() =>
            {
                if (layer.Value && i + 1 != Mode.curLayer) OnUpLayer(i + 1);
            });
    }

    protected override void HandleAfterOpenView()
    {
        WhileOpen.Listen(Mode, UpdateInfo, BossHomeMode.UPDATE_BOSS_STATE);
        base.HandleAfterOpenView();
        var inhabited = BossLair.In(BossGroup.Home).Select(static lair => lair.Boss.type).ToHashSet();
        foreach (var (i, layer) in layerList.Index()) layer.Object.SetActive(inhabited.Contains(i + 1));
        layerList[Mode.curLayer - 1].Value = true;
        ShowButtons();
    }

    protected override void AskServer() => BossHomeControl.Instance.RequestBossStates(0);

    protected override void Go(BossLair lair) => OnGo(false);

    protected override BossLair Preferred(List<BossLair> bosses) => Current == null ? base.Preferred(bosses) : bosses.Find(lair => lair == Current) ?? bosses[0];

    protected override bool IsUp(BossLair lair) => Mode.bossStateDic.GetValueOrDefault(lair.Monster.unikey) != WildBossMode.Dead;

    protected override void Choose(BossLair lair)
    {
        base.Choose(lair);
        Tick();
    }

    protected override void Tick()
    {
        base.Tick();
        if (Current != null) lab_num.Text = Word("WildBossNewView_400", WildBossMode.Instance.GetDownCountStr(Current.Boss));
    }

    private void ShowButtons()
    {
        var mayPay = BossHomeMode.MayPay(MeVo.instance.vip, Mode.curLayer);
        btn_button.label!.Text = Word("BossHomeView_300", LeastVip);
        btn_paygo.Object.SetActive(mayPay);
        btn_paygo.Transform.LocalPosition = btn_paygo.Transform.LocalPosition with { X = PayBesideGo };
        btn_button.Transform.LocalPosition = btn_button.Transform.LocalPosition with { X = mayPay ? GoBesidePay : GoAlone };
    }
}
