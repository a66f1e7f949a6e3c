namespace com.game.module.Battle;

/// <summary>The skill buttons.</summary>
[Unbuilt]
public sealed partial class BattleSkillsView : BaseView<BattleSkillsView>
{
    /// <summary>A guide may hold the monsters back.</summary>
    public bool CanRefreshMonster() => true;

    public void BtnOnLineHook() { }
}
