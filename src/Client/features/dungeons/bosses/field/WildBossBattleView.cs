namespace com.game.module.WildBoss;

/// <summary>On a boss's map in the open world: whom it is after. Where resources are fought for, also how many are left.</summary>
[InBattle(BattleNode.WildBoss), InTemplate(BattleView.Template, "BattleView/WildBoss")]
public sealed partial class WildBossBattleView : BattlePanel<WildBossBattleView>
{
    private const byte CountedByKind = 1;

    [Child] private Label lab_roleNum;
    [Child] private Label lab_rewardRate;
    [Child] private Button WabaoTips;
    [Child] private SceneObject crossBoss;
    [Child("resources/title")] private Label resourceTitle;
    [Child("resources/{0}", 4)] private Label[] resources;

    /// <summary>The town is a map of the same kind, but only where a boss lives is the screen that of a fight.</summary>
    public static bool IsAtBoss => MapParser.Instance.MapVo is { type: MapTypeConst.WILD_BOSS_MAP } map && BossLair.On(map.unikey) != null;

    protected override bool IsItsMap => MapParser.Instance.IsWildBoss;
    protected override TopArea TopArea => TopArea.Kept;

    public override bool TryOpen(BattleView battle)
    {
        if (ConvoyMode.Instance.IsConvoying || !base.TryOpen(battle)) return false;
        battle.StopLeftTime();
        battle.timeBarView.setEnble(false);
        return true;
    }

    public override void RegisterUpdateHandler()
    {
        WhileOpen.Listen<string>(WildBossMode.Instance, WildBossMode.UPDATE_TARGET_STATE, ShowTarget);
        WhileOpen.Listen<PResourceRobItemState>(ResourceFightMode.Instance, ResourceFightMode.UPDATE_STATE, HearResources);
    }

    protected override void Init()
    {
        lab_roleNum.Text = Word("WildBossBattleView_500");
        WabaoTips.SetActive(false);
        WabaoTips.onClick = static _ => DiggerModle.Instance.Request67_2();
    }

    protected override void HandleAfterOpenView()
    {
        crossBoss.SetActive(false);
        lab_roleNum.Object.SetActive(IsAtBoss);
        ShowTarget(IsAtBoss ? WildBossMode.Instance.bossTargetName : "");
        resourceTitle.Text = "";
        foreach (var line in resources) line.Text = "";
    }

    private void ShowTarget(string name) => lab_rewardRate.Text = ColorConst.RedText(Verbatim(name));

    private void HearResources(PResourceRobItemState robbed)
    {
        if (robbed.type == CountedByKind)
        {
            resourceTitle.Text = Word("WildBossBattleView_600");
            foreach (var (line, kind) in resources.Zip(robbed.state))
                line.Text = $"{BaseDataMgr.instance.GetDataById<SysTrapVo>(kind.id)?.name}：{kind.cur}/{kind.sum}";
        }
        else if (robbed.state is [var all, ..]) resourceTitle.Text = $"{Word("WildBossBattleView_700")}{all.sum - all.cur}";
    }
}
