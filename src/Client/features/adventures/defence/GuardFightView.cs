namespace com.game.module.Defence;

/// <summary>In a defence: the hearth's health, the enemies and the wave.</summary>
[InBattle(BattleNode.Guard), InTemplate(BattleView.Template, "BattleView/fuben/touxiang/guard")]
public sealed partial class GuardFightView : BattlePanel<GuardFightView>
{
    [Child("hpInfo")] private Label guardHp;
    [Child("enemyNum")] private Label guardEnemy;
    [Child("waveNum")] private Label guardWave;

    protected override bool IsItsMap => MapParser.Instance.IsGuardMap;
    protected override TopArea TopArea => TopArea.Kept;

    private static GuardMode Mode => GuardMode.Instance;

    protected override void Fill() => UpdateGuardInfo();

    public void UpdateGuardInfo()
    {
        var hearth = IsItsMap ? Mode.guardBoss : null;
        gameObject!.SetActive(hearth != null);
        if (hearth != null)
        {
            guardHp.Text = $"{Word("BattleView_100")}{hearth.CurHp}/{hearth.Hp}";
            guardEnemy.Text = Word("BattleView_200") + Mode.enemyNum;
        }
        guardWave.Text = $"{Word("BattleView_300")}{Mode.curWave}/{Mode.maxWave}";
    }
}
