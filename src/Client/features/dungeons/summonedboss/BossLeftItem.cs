/*
 * Renders one row from a boss's state and the player's rate, where a rate of 0 means no bet.
 * InitItemData writes the whole row and can be repeated whenever the boss changes, while
 * ShowBetPlaced repaints just two of its labels.
 */
namespace com.game.module.SummonedBoss;

/// <summary>A boss of the day in the list of a betting panel.</summary>
[InTemplate(DungeonBossView.Template, "random/left/ScrolView/grid/btnItem")]
public sealed partial class BossLeftItem : ListRow
{
    [Child] private Label num;
    [Child] private Label time;
    [Child] private Label reward;
    [Child] private Label state;

    public void InitItemData(PRandomBoss boss)
    {
        var (isGuessing, hasBet) = (boss.bossState == (byte)BossStateType.Guessing, boss.betRate != 0);
        Name = num.Text = $"{boss.id}";
        time.Text = BossRandomMode.HourOf(boss) + Word("BossLeftItem_100");
        // The name needs both the end of betting and a bornBoss other than 0; otherwise the reward
        // stands here, led by other words while a placed bet is waiting.
        reward.Text = !isGuessing && boss.bornBoss != 0
            ? ColorConst.mBlackText("BOSS: ") + BossRandomMode.NameOf(boss.bornBoss)
            : Lit(Word(isGuessing && hasBet ? "BossLeftItem_500" : "BossLeftItem_200") + boss.rewardInfo);
        state.Text = (BossStateType)boss.bossState switch
        {
            BossStateType.Guessing => Lit(Word(hasBet ? "BossLeftItem_400" : "BossLeftItem_300")),
            BossStateType.Killing => Lit(Word("BossLeftItem_600")),
            _ => ColorConst.RedText(Word("BossLeftItem_700")),
        };

        static string Lit(string text) => $"[9cff00]{text}[-]";
    }

    /// <summary>
    /// Changes the labels and not the boss, so the next InitItemData paints over it from the boss's
    /// own data.
    /// </summary>
    public void ShowBetPlaced(PRandomBoss boss)
    {
        reward.Text = ColorConst.GreenText(Word("BossRightItem_200") + boss.rewardInfo);
        state.Text = ColorConst.GreenText(Word("BossRightItem_300"));
    }
}
