/*
 * Runs the ranking window: a tab gives a rank type, Choose picks one of three list views for it,
 * and that view draws the pages held in rankInfoDataList. For a type without pages SetRank gets
 * null and calls AddMore, which asks for the next page and gives the merged result to the list
 * view. OpenView and OpenWeekRank set their fields before the window opens, because
 * HandleAfterOpenView picks the tab from them.
 */
using static com.game.module.Ranks.RankMode;

namespace com.game.module.Ranks;

public enum TopListViewType { rank, weekRank }

/// <summary>The rankings, or those of the week. It stays unseen until the server has answered.</summary>
[Guide(UIGuideConst.UI_GUIDE_RANK)]
public sealed partial class TopListView : WindowView<TopListView>
{
    public const string Template = "UI/TopList/TopListView.assetbundle";

    /// <summary>The tab of gold has no ranking of its own: it shows again what is shown.</summary>
    private static readonly (string Toggle, ushort Type)[] Normal =
    [
        ("fight", FIGHT), ("level", LEVEL), ("gold", 0), ("battle", BATTLE), ("charm", CHARM), ("copy", COPY), ("pet", PET), ("wind", WIND), ("mount", MOUNT),
        ("sprites", SPRITES), ("shenbing", SHENBING), ("dancer", DANCER), ("spellbook", SPELLBOOK), ("huanling", HUANLING), ("guild", GUILD),
    ];
    private static readonly (string Toggle, ushort Type)[] Weekly =
        [("flower_send", FLOWER_SEND), ("flower_receive", FLOWER_RECEIVE), ("redpacket", REDPACKET), ("rottenEggs", ROTTENEGGS)];

    [Child("bg/title_bg/title")] private Label title;
    [Child("tabs/tabel")] private Grid tabel;
    [Child("tabs/tabel_week")] private Grid tabel_week;
    [Child] private SceneObject weekRankDesc;
    [Child] private SceneObject kfinfo;
    [Child("none")] public SceneObject noneObj;
    [Child] private SceneObject role;
    [Child] private SceneObject pet;
    [Child] private SceneObject guild;

    /// <summary>
    /// Pages by rank type. Each RankPages keeps the isNormal it was made with, so OpenView empties
    /// the dictionary when that changes.
    /// </summary>
    private readonly Dictionary<int, RankPages> rankInfoDataList = [];
    private TopListViewType kind;
    private Toggle? currentToggle;
    private IRankList? list;

    public ushort type { get; private set; }

    /// <summary>False for the standing of a contest.</summary>
    public bool isNormal { get; private set; } = true;

    public override string url => Template;
    public override bool IsShowMoney { get => true; set { } }
    public override int panelID => IsWeekly ? UIGuideConst.UI_GUIDE_RANK_WEEK : UIGuideConst.UI_GUIDE_RANK;

    private bool IsWeekly => kind == TopListViewType.weekRank;

    public void OpenView(byte type, bool isNormal)
    {
        if (isNormal != this.isNormal) rankInfoDataList.Clear();
        kind = TopListViewType.rank;
        this.type = type;
        this.isNormal = isNormal;
        OpenView();
    }

    public void OpenWeekRank()
    {
        kind = TopListViewType.weekRank;
        OpenView();
    }

    public void AddMore()
    {
        var pages = PagesOf(type);
        pages.AskForNext(WhileOpen, () =>
        {
            // This runs after a failure too, so the window does not stay hidden when no page
            // comes.
            gameObject!.SetActive(true);
            // An answer for another tab, or for pages dropped meanwhile, is not drawn. The new()
            // matters after a failure: null would make SetRank ask again, and each further failure
            // would start another request.
            if (pages == PagesOf(type)) list!.SetRank(type, pages.Merged ?? new());
        });
    }

    [Guide(UIGuideConst.UI_GUIDE_RANK_WEEK)]
    private static void LeadToWeek() => Instance.OpenWeekRank();

    protected override void Init()
    {
        foreach (var (group, tabs) in new[] { (tabel, Normal), (tabel_week, Weekly) })
        foreach (var (name, rankType) in tabs)
        {
            var toggle = group.Object.Get<Toggle>(name)!;
            toggle.OnChange.Add(() =>
            {
                // Gold passes on the current type, so the ranking stays. The check against
                // currentToggle skips a tab that has already been chosen.
                if (toggle.Value && toggle != currentToggle) Choose(toggle, rankType == 0 ? type : rankType);
            });
        }
        tabel.Object.Find("guild")!.SetActive(!GameConst.IsFantiVer);
        tabel.Reposition();
        RoleRankView.Instance.HostIn(role);
        PetRankView.Instance.HostIn(pet);
        GuildRankView.Instance.HostIn(guild);
    }

    protected override void HandleAfterOpenView()
    {
        var (group, tabs) = IsWeekly ? (tabel_week, Weekly) : (tabel, Normal);
        // Type 0 is ruled out here, or it would match gold. It leads to the first tab, fight or
        // flower_send, as does a type missing from these tabs.
        var tab = tabs.FirstOrDefault(tab => type != 0 && tab.Type == type, tabs[0]);
        title.Text = Word(IsWeekly ? "TopListView_200" : "TopListView_100");
        tabel.Object.SetActive(!IsWeekly);
        tabel_week.Object.SetActive(IsWeekly);
        weekRankDesc.SetActive(IsWeekly);
        kfinfo.SetActive(!isNormal);
        var toggle = group.Object.Get<Toggle>(tab.Toggle)!;
        // Choose stores currentToggle before Value is set. In the other order the change handler
        // would choose the tab as well, and the first page could be asked for twice.
        Choose(toggle, tab.Type);
        toggle.StartsOn = toggle.Value = true;
        var tabList = group.Object.GetAbove<ScrollView>()!;
        tabList.MoveRelative(tabList.Panel!.OffsetIntoView(toggle.Object));
        // Hidden while nothing has been fetched for this type; AddMore shows the window once its
        // request ends.
        gameObject!.SetActive(PagesOf(type).Merged != null);
    }

    /// <summary>At the opening, choosing a tab asks. Whoever has read on keeps his place in what is shown.</summary>
    protected override void AskServer()
    {
        var shown = PagesOf(type);
        rankInfoDataList.Clear();
        // A list read up to page 3 is kept whole. One with only page 1 is dropped, and SetRank
        // with null asks for it afresh.
        if (shown.Merged is { page: > 1 }) rankInfoDataList[type] = shown;
        else list?.SetRank(type, null);
    }

    protected override void HandleBeforeCloseView() => list?.CloseView();

    private RankPages PagesOf(int rankType) => rankInfoDataList.GetValueOrDefault(rankType) ?? (rankInfoDataList[rankType] = new(rankType, isNormal));

    private void Choose(Toggle toggle, ushort rankType)
    {
        currentToggle = toggle;
        type = rankType;
        IRankList fitting = type switch { PET => PetRankView.Instance, GUILD => GuildRankView.Instance, _ => RoleRankView.Instance };
        // Views are swapped only when the type needs another one; between two types of
        // RoleRankView, SetRank does the clearing.
        if (fitting != list)
        {
            list?.CloseView();
            (list = fitting).OpenView();
        }
        list.SetRank(type, PagesOf(type).Merged);
    }
}
