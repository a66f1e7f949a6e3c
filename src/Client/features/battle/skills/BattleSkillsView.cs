namespace com.game.module.Battle;

/// <summary>The skill buttons.</summary>
[Unbuilt]
public sealed partial class BattleSkillsView : BaseView<BattleSkillsView>
{
    /// <summary>A guide may hold the monsters back.</summary>
    public bool CanRefreshMonster() => true;

    public void BtnOnLineHook() { }

    /// <summary>An enemy stands in front of somebody who casts.</summary>
    public static bool AutomaticCall { get; set; }

    /// <summary>The buttons of a pet's shape.</summary>
    public SceneObject? skillObjChange { get; private set; }

    public void UpdateAutoSystem() { }

    /// <summary>How far the chain of a skill that is cast several times has come.</summary>
    public void ShowSkillUsedTag(int skillPosition, int position) { }

    public void HideSkillUsedTag(int skillPosition) { }
    public void MeChangeBody(bool isChanged, float seconds) { }
    public Button? btnSkillTrump { get; set; }
}
