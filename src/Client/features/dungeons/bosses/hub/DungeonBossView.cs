using static com.game.consts.UIGuideConst;

namespace com.game.module.WildBoss;

/// <summary>The hub of the bosses: three sections at the left, each with its tabs above, and each tab a panel of its own.</summary>
public sealed partial class DungeonBossView : WindowView<DungeonBossView>
{
    public const string Template = "UI/Boss/DungeonBossView.assetbundle";

    [Child("title_bg/title")] private Label lab_title;
    [Child("left/server")] private Toggle tag_server;
    [Child("left/my")] private Toggle tag_my;
    [Child("left/crossServer")] private Toggle tag_crossServer;
    [Child("function")] private Grid fcGrid;

    private (Toggle Section, int Guide, Tab Tab)[] pages = [];
    private TabHost sections = null!, tabs = null!;
    private int defaultGuideID;

    public override string url => Template;
    public override int panelID => UI_GUIDE_RAND_EVEL;
    public override bool IsShowMoney => true;

    /// <param name="guidID">The feature whose tab comes first; 0 for the usual one.</param>
    public void OpenView(int guidID)
    {
        defaultGuideID = guidID;
        if (OpenLevelLimitManager.CheckOpenState(guidID, true)) OpenView();
    }

    protected override void Init()
    {
        InitLog();
        pages =
        [
            Page<RandEvelView>(tag_server, "randevel", "evil", 0, "DungeonBossView_100"),
            Page<WildBossNewView>(tag_server, "wordboss", "wild", UI_GUIDE_WILDBOSS, "DungeonBossView_200",
                static () => WildBossMode.Instance is { ShowTips: true, isViewOnClick: false }),
            Page<BossRandomNewView>(tag_server, "randboss", "random", UI_GUIDE_BOSSRANDOM, "DungeonBossView_300"),
            Page<BossView>(tag_server, "WorldBoss", "WorldBossView", UI_GUIDE_WORLDBOSS, "DungeonBossView_400"),
            Page<BossHomeView>(tag_server, "bossHome", "home", UI_BOSSHOME, "DungeonBossView_600"),
            Page<HellBossView>(tag_my, "hellBoss", "hell", UI_HELL_BOSS, "DungeonBossView_500"),
            Page<CrossServerBossView>(tag_crossServer, "crossServer", "crossServer", UI_CROSSSERVERBOSS, "DungeonBossView_700"),
        ];
        tabs = new(WhileOpen, lab_title, [.. pages.Select(static page => page.Tab)]);
        sections = new(WhileOpen, null,
            new(tag_server, new(() => OnChangeFunction(tag_server))),
            new(tag_my, new(() => OnChangeFunction(tag_my))) { Gate = UI_HELL_BOSS, Dot = static () => HellBossMode.Instance.ShowTips },
            new(tag_crossServer, new(() => OnChangeFunction(tag_crossServer))) { Gate = UI_CROSSSERVERBOSS });
    }

    protected override void HandleAfterOpenView()
    {
        var wanted = pages[Math.Max(0, Array.FindIndex(pages, page => page.Guide == defaultGuideID))];
        sections.Show(wanted.Section);
        tabs.Show(wanted.Tab.Toggle); // the section may have been open already
    }

    [Guide(UI_GUIDE_WORLDBOSS), Guide(UI_GUIDE_BOSSRANDOM), Guide(UI_GUIDE_WILDBOSS), Guide(UI_HELL_BOSS), Guide(UI_BOSSHOME), Guide(UI_CROSSSERVERBOSS)]
    private static void OpenTab(int guide, object? _) => Instance.OpenView(guide);

    [Guide(UI_GUIDE_RAND_EVEL)]
    private static void OpenAsUsual() => Instance.OpenView(0);

    /// <summary>A tab is gated like its panel; the hub's own gate has been passed already.</summary>
    private (Toggle, int, Tab) Page<V>(Toggle section, string toggle, string child, int guide, string title, Func<bool>? dot = null) where V : BaseView<V>, new() =>
        (section, guide, new(FindInChild<Toggle>($"function/{toggle}")!, TabPage.Of<V>(FindChild(child)!), title) { Gate = BaseView<V>.Instance.panelID, Dot = dot });

    /// <summary>Shows a section's tabs and opens one. Whoever has been to another section comes back to the usual tab.</summary>
    private void OnChangeFunction(Toggle section)
    {
        if (section == tag_my) HellBossMode.Instance.firstShowTips = false;
        var own = Array.FindAll(pages, page => page.Section == section);
        foreach (var page in pages) page.Tab.Toggle.Object.SetActive(page.Section == section);
        fcGrid.Reposition();
        tabs.Show(own.FirstOrDefault(page => page.Guide == defaultGuideID, own[0]).Tab.Toggle);
        if (section != tag_server) defaultGuideID = 0;
    }
}
