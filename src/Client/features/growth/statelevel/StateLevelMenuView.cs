namespace com.game.module.StateLevel;

/// <summary>The window of the hero's standing. Of its two tabs only the first has a page.</summary>
public sealed partial class StateLevelMenuView : WindowView<StateLevelMenuView>
{
    public const string Template = "UI/GuardSprite/StateLevelMenu.assetbundle";

    [Child] private Label title;
    [Child("tab/ckb_stateLevel")] private Toggle ckb_stateLevel;
    [Child("StateLevelView")] private SceneObject page;

    private TabHost tabs = null!;

    public enum ViewTypeMenu { StateLevelView, GuardView }

    public override string url => Template;

    public void OpenViewStateLevel()
    {
        if (!IsOpened) OpenView();
    }

    public void ChangeView(ViewTypeMenu type)
    {
        if (type == ViewTypeMenu.StateLevelView) tabs.Show(ckb_stateLevel);
    }

    [Guide(UIGuideConst.UI_GUIDE_LEVEL_INFO)]
    private static void Lead() => Instance.OpenViewStateLevel();

    protected override void Init()
    {
        ckb_stateLevel.SetActive(GameConfig.isFuncOpen(UIGuideConst.UI_GUIDE_LEVEL_INFO));
        tabs = new(WhileOpen, title, new Tab(ckb_stateLevel, TabPage.Of<StateLevelView>(page), "StateLevelMenuView_100"));
    }

    protected override void HandleAfterOpenView() => ChangeView(ViewTypeMenu.StateLevelView);
}

internal sealed class StandingButton() : MenuButton(MenuEntry.btn_standing)
{
    protected override void Open() => MainTopLeftView.Instance.ChengHaoBtnClick(Node);
}
