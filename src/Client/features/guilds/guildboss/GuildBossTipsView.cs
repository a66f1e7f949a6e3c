/*
 * Serves as the battle panel on the maps of guild bosses and of summoned ones. Revive starts the
 * wait after a fall, while Over shows the closing word and plans the way out. Each opening clears
 * what an earlier fight left behind, and on a summon map it also opens the hosted
 * BossRandomBattleView.
 */
using System.Numerics;

namespace com.game.module.GuildBoss;

/// <summary>In the fight against a guild's boss or a summoned one: the wait after a fall, and the word that it is over.</summary>
[InBattle(BattleNode.GuildBoss), InTemplate(BattleView.Template, "BattleView/GuildBossTips")]
public sealed partial class GuildBossTipsView : BattlePanel<GuildBossTipsView>
{
    private const byte Slain = 1, TimeUp = 2;
    private const int SecondsDown = 10, LeavesAfter = 3;

    [Child("over")] private Label labOver;
    [Child("BossRandom")] private SceneObject shares;

    protected override bool IsItsMap => GuildBossMode.Instance.IsGuildBossMap(MapParser.Instance.MapId) || BossRandomMode.Instance.IsSummonBossMap();
    protected override TopArea TopArea => TopArea.Kept;

    public void Revive() => ReviveLine.GetUpIn(SecondsDown, "GuildBossTipsView_400");

    public void Over(byte type)
    {
        // A word that comes while the panel is closed, or a type other than 1 and 2, changes
        // nothing.
        if (!IsOpened || type is not (Slain or TimeUp)) return;
        labOver.Text = Word(type == Slain ? "GuildBossTipsView_500" : "GuildBossTipsView_600");
        // The label starts at three times its size and shrinks to normal in 0.2 seconds.
        labOver.Transform.LocalScale = new(3);
        labOver.Object.SetActive(true);
        Tweens.Scale(labOver.Object, Vector3.One, 0.2f);
        WhileOpen.After(LeavesAfter, GuildControl.LeaveFight);
    }

    protected override void Init() => BossRandomBattleView.Instance.HostIn(shares);

    protected override void HandleAfterOpenView()
    {
        labOver.Object.SetActive(false);
        // An exit still pending from an earlier end would otherwise pull the player out of the new
        // fight. It is found by the same method that Over handed to After.
        WhileOpen.Stop(GuildControl.LeaveFight);
        if (BossRandomMode.Instance.IsSummonBossMap()) BossRandomBattleView.Instance.OpenView();
    }

    /// <summary>The map may be another one by now.</summary>
    protected override void HandleBeforeCloseView()
    {
        if (BossRandomBattleView.Existing is { IsOpened: true } summoned) summoned.CloseView();
    }
}
