namespace com.game.module.Camp;

/// <summary>The hall of the player's camp, with its three tabs.</summary>
public sealed partial class CampView : WindowView<CampView>
{
    public const string Url = "UI/Camp/CampView.assetbundle";

    [Child("function/info")] private Toggle tog_info;
    [Child("function/rank")] private Toggle tog_rank;
    [Child("function/action")] private Toggle tog_action;
    [Child("title/label")] private Label lab_title;
    [Child] private SceneObject info;
    [Child] private SceneObject rank;
    [Child] private SceneObject action;

    private TabHost tabs = null!;

    public override string url => Url;
    public override ViewType viewType => ViewType.CityView;
    public override int panelID => UIGuideConst.UI_GUILD_CAMP;

    /// <summary>The elves' adventure is reached through the hall.</summary>
    internal static bool ElvesHaveNews => ElfAdventureMode.Instance.ShowRobTaskTips || ElfAdventureMode.Instance.ShowTaskTips;

    protected override void Init()
    {
        tabs = new(WhileOpen, lab_title,
            new(tog_info, TabPage.Of<CampInfoView>(info), "CampView_100"),
            new(tog_rank, TabPage.Of<CampRankView>(rank), "CampView_200") { Allowed = () => IsOpenOrBack(UIGuideConst.UI_GUILD_CAMP_RANK) },
            new(tog_action, TabPage.Of<CampActionView>(action), "CampView_300")
            {
                Allowed = () => IsOpenOrBack(UIGuideConst.UI_GUILD_CAMP_ACTION), Dot = static () => ElvesHaveNews,
            });
    }

    /// <summary>The gem game's ranking is asked for only once: in the window of that game it opens when it comes without having been asked for there.</summary>
    protected override void HandleAfterOpenView()
    {
        GemRefineMode.Instance.SendGameRankInfo(GemRefineMode.Today);
        WhileOpen.AskServer(CampControl.Instance.Send115_9);
        tabs.Show(tog_info);
    }

    /// <summary>A locked tab leads back to the first, without a word.</summary>
    private bool IsOpenOrBack(int feature)
    {
        var isOpen = OpenLevelLimitManager.CheckOpenState(feature, false);
        if (!isOpen) tabs.Show(tog_info);
        return isOpen;
    }
}
