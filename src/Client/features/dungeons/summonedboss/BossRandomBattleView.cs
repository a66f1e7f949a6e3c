using System.Globalization;

namespace com.game.module.SummonedBoss;

/// <summary>
/// In the fight against a summoned boss: the player's shares of damage and reward. It is the piece "summoned-shares" inside the guild boss's panel,
/// which hands it over with <see cref="BaseView{T}.HostIn"/>, and opens and closes it with itself where <see cref="BossRandomMode.IsSummonBossMap"/>.
/// </summary>
[InTemplate(BattleView.Template, "BattleView/GuildBossTips/BossRandom")]
public sealed partial class BossRandomBattleView : BaseView<BossRandomBattleView>
{
    [Child] private Label lab_myHUrt;
    [Child] private Label lab_rewardRate;

    public override bool IsCloseCantrol => false;

    public override void RegisterUpdateHandler() => WhileOpen.Listen<SummonBossDamageInfoMsg_47_7>(BossRandomMode.Instance, BossRandomMode.UPDATE_DAMAGE, ShowShares);

    protected override void HandleAfterOpenView()
    {
        lab_myHUrt.Object.SetActive(false);
        lab_rewardRate.Object.SetActive(false);
    }

    private void ShowShares(SummonBossDamageInfoMsg_47_7 shares)
    {
        Show(lab_myHUrt, "BossRandomBattleView_100", shares.damageRate);
        Show(lab_rewardRate, "BossRandomBattleView_200", shares.awardRate);
    }

    private static void Show(Label line, string key, ushort tenThousandths)
    {
        line.Text = string.Create(CultureInfo.InvariantCulture, $"{Word(key)}{tenThousandths / 100.0}%");
        line.Object.SetActive(true);
    }
}
