namespace com.game.module.main;

/// <summary>A panel of a fight that makes room for the menu.</summary>
public interface IFollowsMenu
{
    /// <param name="active">The menu is hidden.</param>
    void SetActive(bool active);
}

/// <summary>All that comes or goes with the menu in the corner.</summary>
public static class MenuFollowers
{
    /// <summary>A feature that takes one of these rows makes its panel an <see cref="IFollowsMenu"/>.</summary>
    public static readonly BattleNode[] InBattle =
    [
        BattleNode.TeamTask, BattleNode.CampTask, BattleNode.LevelingPlace, BattleNode.LoveFight, BattleNode.Tower, BattleNode.MaterialsCopy,
        BattleNode.StrengthCopy, BattleNode.GoldCopy, BattleNode.ExpCopy, BattleNode.MainCopy, BattleNode.Siege,
    ];

    internal static void SetActive(bool isMenuHidden)
    {
        MainBottomLeftView.Instance.SetActive(isMenuHidden);
        MainView.Instance.skillView.SetActive(isMenuHidden);
        MainBottomView.Instance.SetActive(isMenuHidden);
        MainTopRightView.Instance.SetActive(isMenuHidden);
        MainLeftView.Instance.SetActive(isMenuHidden);
        MainTopLeftView.Instance.SetMoneyActive(isMenuHidden);
        PingView.Instance.SetActive(isMenuHidden);
        MainRightView.Instance.SetActive(!isMenuHidden);
        MainTopRightView.Instance.UpdateShowState();
        BattleView.Instance.SetActive(isMenuHidden);
        MianTipsView.Instance.SetActive(isMenuHidden);
        MainTrailer.Instance.SetActive(isMenuHidden);
        foreach (var node in InBattle) (BattleNodes.PanelOf(node) as IFollowsMenu)?.SetActive(isMenuHidden);
    }
}
