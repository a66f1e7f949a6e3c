using static com.game.consts.UIGuideConst;
using static com.game.module.marry.NAVIGATION_TYPE;

namespace com.game.module.marry;

public enum NAVIGATION_TYPE { NAV_Marry, NAV_Xinyang, NAV_Skill, NAN_Task, NAV_Copy, NAV_Ring, NAV_MarrySeek, NAV_MarryCourse, NAV_LovePropose }

/// <summary>The window of all that concerns couples. Its tabs follow whether the player is single at the moment that it opens.</summary>
[Guide(UI_GUIDE_MARRY_LIFE)]
public sealed partial class MarryLifeView : WindowView<MarryLifeView>
{
    public const string Template = "UI/MarryLifeView/MarryLifeView.assetbundle";

    [Child("tabs/tab_marry")] public Toggle tabmarry;
    [Child("tabs/tab_xinyang")] public Toggle tabxinyang;
    [Child("tabs/tab_skill")] public Toggle tabskill;
    [Child("tabs/tab_task")] public Toggle tabtask;
    [Child("tabs/tab_copy")] public Toggle tabcopy;
    [Child("tabs/tab_ring")] public Toggle tabring;
    [Child("tabs/tab_MarrySeek")] public Toggle tabMarrySeek;
    [Child("tabs/tab_MarryCourse")] public Toggle tabMarryCourse;
    [Child("tabs/tab_MarryPropose")] public Toggle tabLovePropose;
    [Child("tabs")] private Grid column;
    [Child] private Label title;

    /// <summary>In the order of <see cref="NAVIGATION_TYPE"/>.</summary>
    private Tab[] pages = [];

    private TabHost tabs = null!;
    private NAVIGATION_TYPE currentId;

    public override string url => Template;

    private static bool IsSingle => MeVo.instance.IsSingleDog;
    private static bool HasLover => MeVo.instance.loveId != 0;

    public override void OpenView() => OpenDetailView(IsSingle ? NAV_MarrySeek : NAV_Marry);

    /// <summary>A tab that the player does not have opens no page.</summary>
    public void OpenDetailView(NAVIGATION_TYPE name)
    {
        currentId = name;
        base.OpenView();
    }

    public bool isOpenLoveSkillHHHD() => LoveMode.Instance.getPartnerSkills().Exists(static skill => skill.canUpgrade || skill.canFeed);

    protected override void Init()
    {
        foreach (var tab in (ReadOnlySpan<Toggle>)[tabmarry, tabtask, tabcopy]) tab.Object.SetActive(!IsSingle);
        foreach (var tab in (ReadOnlySpan<Toggle>)[tabMarrySeek, tabMarryCourse, tabLovePropose]) tab.Object.SetActive(IsSingle);
        var goods = GoodsMode.Instance;
        pages =
        [
            new(tabmarry, TabPage.Of<LoveCourseView>(Page("marry")), "MarryLifeView_100") { Dot = static () => HasLover && LoveMode.Instance.ShowRewardTips },
            new(tabxinyang, TabPage.Of(new LoveFaithView(), Page("xinyang")), "MarryLifeView_200"),
            new(tabskill, TabPage.Of<LoveSkillView>(Page("LoveSkill")), "MarryLifeView_300")
            {
                Dot = () => HasLover && goods.HavLoveGoods100800 && isOpenLoveSkillHHHD(),
            },
            new(tabtask, TabPage.Of(new LoveTaskView(), Page("task")), "MarryLifeView_400"),
            new(tabcopy, TabPage.Of<LoveCopyView>(Page("copy"), OpenDungeon), "MarryLifeView_500") { Dot = static () => HasLover && LoveMode.Instance.isLoveCopyTips },
            new(tabring, TabPage.Of<LoveRingView>(Page("ring")), "MarryLifeView_600")
            {
                Gate = UI_LOVERING, Dot = () => goods.HavLove_Strength_Stone && MarryRingMode.Instance.HaveRingCanStrength(),
            },
            new(tabMarrySeek, TabPage.Of<MarrySeekView>(Page("MarrySeek")), "MarryLifeView_800")
            {
                Gate = UI_MARRYSEEKVIEW, Dot = static () => MarrySeekMode.Instance.HasNewFans,
            },
            new(tabMarryCourse, TabPage.Of<MarryCourseView>(Page("MarryCourse")), "MarryLifeView_900") { Gate = UI_MARRYCOURSE },
            new(tabLovePropose, TabPage.Of<LoveProposeView>(Page("LovePropose")), "MarryLifeView_1000") { Gate = UI_LOVEPROPOSE },
        ];
        tabs = new(WhileOpen, title, pages);
        column.Reposition();
        LoveControl.Instance.requestSkillInfo(); // the dot of the skills' tab needs them before their page has ever been open
    }

    protected override void HandleAfterOpenView() => WhileOpen.After(0, TabViewHelp);

    /// <summary>Whoever marries meanwhile gets the tabs of a couple.</summary>
    protected override void Fill()
    {
        if (IsSingle || tabmarry.Object.ActiveSelf) return;
        CloseView();
        Instance.OpenView();
    }

    [Guide(UI_LOVE_COPY)]
    private static void LeadToDungeon() => Instance.OpenDetailView(IsSingle ? NAV_MarryCourse : NAV_Copy);

    [Guide(UI_LOVETASK)]
    private static void LeadToTasks() => Instance.OpenDetailView(IsSingle ? NAV_MarryCourse : NAN_Task);

    [Guide(UI_LOVEFAITH)]
    private static void LeadToFaith() => Instance.OpenDetailView(NAV_Xinyang);

    [Guide(UI_LOVESKILL)]
    private static void LeadToSkills() => Instance.OpenDetailView(NAV_Skill);

    [Guide(UI_MARRYSEEKVIEW)]
    private static void LeadToBoard() => Instance.OpenDetailView(NAV_MarrySeek);

    [Guide(UI_MARRYCOURSE)]
    private static void LeadToCourse() => Instance.OpenDetailView(NAV_MarryCourse);

    [Guide(UI_LOVEPROPOSE)]
    private static void LeadToProposal() => Instance.OpenDetailView(NAV_LovePropose);

    [At(EnterWild.MarriedLife)]
    private static void ComeBackFromDungeon()
    {
        if (MeVo.instance.preMapId == MapTypeConst.LOVE_COPY) Instance.OpenDetailView(NAV_Copy);
    }

    private static void OpenDungeon(LoveCopyView page)
    {
        LoveControl.Instance.GetCopyInfo();
        LoveControl.Instance.GetCopyRankInfo();
        page.OpenView();
    }

    private SceneObject Page(string name) => FindChild($"right/{name}")!;

    private void TabViewHelp()
    {
        if (pages.ElementAtOrDefault((int)currentId) is { Toggle.Object.ActiveSelf: true }) tabs.Show((int)currentId);
    }
}
