namespace com.game.module.Achievements;

/// <summary>The achievements, and the titles that their points lead to.</summary>
[Guide(UIGuideConst.UI_GUIDE_ACHIEVEMENT)]
public sealed partial class AchievementView : WindowView<AchievementView>
{
    public const string Template = "UI/Achievement/AchievementView.assetbundle";

    [Child("menu/tog_view")] private Toggle tog_view;
    [Child("menu/tog_title")] private Toggle tog_title;
    [Child] private SceneObject overview;
    [Child] private SceneObject title;

    private TabHost tabs = null!;

    public override string url => Template;
    public override int panelID => UIGuideConst.UI_GUIDE_ACHIEVEMENT;

    private static AchievementMode Mode => AchievementMode.Instance;

    public void ShowTitles() => tabs.Show(tog_title);

    protected override void Init()
    {
        tabs = new TabHost(WhileOpen, null,
            new(tog_view, TabPage.Of<AchievementOverview>(overview)) { Dot = static () => Mode.isViewTips },
            new(tog_title, TabPage.Of<AchievementTitleView>(title)) { Dot = static () => Mode.isTitleTips });
    }

    protected override void HandleAfterOpenView() => tabs.Show(Mode is { isTitleTips: true, isViewTips: false } ? tog_title : tog_view);
}
