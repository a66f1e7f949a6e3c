using static com.game.consts.UIGuideConst;

namespace com.game.module.Copy;

/// <summary>The hub of the dungeons. Each tab houses a panel of another feature.</summary>
public sealed partial class CopyMainView : WindowView<CopyMainView>
{
    public const string Template = "UI/CopyMain/CopyMainView.assetbundle";

    [Child] private Button btn_close;
    [Child("bg/title_bg/title")] private Label txtTitle;
    [Child] private Grid left;
    [Child("left/ckb_materials")] private Toggle ckb_materials;
    [Child("left/ckb_exp")] private Toggle ckb_exp;
    [Child("left/ckb_gold")] private Toggle ckb_gold;
    [Child("left/ckb_FiveRefine")] private Toggle ckb_FiveRefine;
    [Child("left/ckb_TeamCopy")] private Toggle ckb_TeamCopy;
    [Child] private Button btn_chapters;
    [Child("CopyView/CopyPointView")] private SceneObject materials;
    [Child("CopyView/FastFightView")] private SceneObject sweeps;
    [Child("CopyView/StarRewardView")] private SceneObject starBoxes;
    [Child("DailyDungeonEnterExpView")] private SceneObject exp;
    [Child("DailyDungeonEnterGoldView")] private SceneObject gold;
    [Child] private SceneObject goldScene;
    [Child("FiveRefineView")] private SceneObject trials;
    [Child("TeamCopyView")] private SceneObject team;

    private TabHost tabs = null!;
    private int currentId, CopySubtype;

    public override string url => Template;
    public override ViewType viewType => ViewType.CityView;
    public override int panelID => UI_COPYMAIN;
    public override bool IsShowMoney => true;

    /// <summary>Only the chapter map has difficulties; here the number of one would choose some material.</summary>
    /// <param name="type">The guide id of the tab.</param>
    public void OpenNavView(int type, CopyType subtype)
    {
        if (subtype == CopyType.Common) OpenPointView(type, CopyPointType.Mount);
        else CopyControl.Instance.RunAndOpenCopy(subtype);
    }

    public void OpenPointView(int type, CopyPointType subtype)
    {
        currentId = type;
        CopySubtype = (int)subtype;
        OpenView();
    }

    public void UpdateHHHD()
    {
        tabs.RefreshDots();
        btn_chapters.FindChild("hhhd")!.SetActive(Enum.GetValues<CopyType>().Any(CopyPointMode.Instance.HasBoxToClaim));
    }

    protected override void Init()
    {
        isClearCached = false;
        btn_close.onClick = _ =>
        {
            isClearCached = true;
            CloseView();
        };
        btn_chapters.onClick = _ => LastDungeonButton.OpenChapters();
        goldScene.Get<Button>("btn_enter")!.onClick = _ => AskForGoldDungeon();
        ckb_gold.SetActive(false);
        ckb_FiveRefine.SetActive(false);

        CopyView.Existing?.CloseView();
        FastFightView.Instance.HostIn(sweeps);
        StarRewardView.Instance.HostIn(starBoxes);
        CopyPointView.Instance.HostIn(materials);
        tabs = new(WhileOpen, txtTitle,
            new(ckb_materials, new(ShowMaterials, HideMaterials),
                "CopyMainView_100") { Gate = UI_JUQINGFUBEN, Dot = static () => CopyPointMode.Instance.ShowMaterialHHHd },
            new(ckb_exp, TabPage.Of<DailyDungeonEnterView>(exp, static view => view.Open(UI_DAILY_DUNGEON_EXP)), "CopyMainView_200")
            {
                Gate = UI_DAILY_DUNGEON_EXP, Dot = static () => DailyDungeonMode.Instance.ShowRemainExpTips(),
            },
            new(ckb_gold, TabPage.Of(goldScene, AskForGoldDungeon), "CopyMainView_300")
            {
                Gate = UI_DAILY_DUNGEON_GOLD, Dot = static () => DailyDungeonMode.Instance.ShowRemainGoldTips(),
            },
            new(ckb_FiveRefine, TabPage.Of<FiveRefineView>(trials), "CopyMainView_400")
            {
                Gate = UI_GUIDE_WUXINGSHILIAN, Dot = static () => FiveRefineMode.Instance.ShowFiveRefineTips,
            },
            new(ckb_TeamCopy, TabPage.Of<TeamCopyView>(team, ShowTeamDungeons) with { Close = () => team.SetActive(false) }, "CopyMainView_500")
            {
                Gate = UI_GUIDE_TEAMCOPY, Dot = static () => TeamCopyMode.Instance.ShowTeamCopyTips(),
            });
    }

    protected override void Fill()
    {
        ckb_materials.SetActive(OpenLevelLimitManager.CheckOpenState(UI_JUQINGFUBEN, false));
        ckb_exp.SetActive(OpenLevelLimitManager.CheckOpenState(UI_DAILY_DUNGEON_EXP, false));
        ckb_TeamCopy.SetActive(OpenLevelLimitManager.CheckOpenState(UI_GUIDE_TEAMCOPY, false));
        left.Reposition();
        UpdateHHHD();
    }

    protected override void HandleAfterOpenView()
    {
        tabs.Show(currentId switch
        {
            UI_DAILY_DUNGEON_EXP => ckb_exp, UI_DAILY_DUNGEON_GOLD => ckb_gold, UI_GUIDE_WUXINGSHILIAN => ckb_FiveRefine, UI_GUIDE_TEAMCOPY => ckb_TeamCopy,
            _ => ckb_materials,
        });
    }

    protected override void HandleBeforeCloseView()
    {
        CopyPointView.Existing?.CloseView();
        TeamCopyView.Existing?.CloseView();
    }

    /// <summary>Behind another tab the material dungeons stay open, and so keep their own tab.</summary>
    private void ShowMaterials()
    {
        if (CopyPointView.Instance.IsOpened) materials.SetActive(true);
        else CopyPointView.Instance.OpenTheView((CopyPointType)CopySubtype);
    }

    /// <summary>They stay open behind another tab, too.</summary>
    private void ShowTeamDungeons(TeamCopyView view)
    {
        if (view.IsOpened) team.SetActive(true);
        else view.OpenView();
    }

    /// <summary>The gold dungeon has no page but a picture, and a question before it.</summary>
    private void AskForGoldDungeon()
    {
        DailyDungeonEnterGoldView.Instance.HostIn(gold);
        DailyDungeonEnterGoldView.Instance.Open(UI_DAILY_DUNGEON_GOLD);
    }

    private void HideMaterials()
    {
        FastFightView.Existing?.CloseView();
        StarRewardView.Existing?.CloseView();
        materials.SetActive(false);
    }

    [Guide(UI_GUIDE_NORMAL_COPY), Guide(UI_GUIDE_ELITE_COPY), Guide(UI_GUIDE_DIFFICULT_COPY), Guide(UI_JUQINGFUBEN)]
    private static void LeadToMaterials(int id, object? point)
    {
        if (LeadToChapter(point)) return;
        if (id == UI_GUIDE_NORMAL_COPY) CopyControl.Instance.RunAndOpenCopy(CopyType.Common); // to the chapters, as its two harder sisters do
        else Instance.OpenNavView(UI_JUQINGFUBEN, id switch { UI_GUIDE_ELITE_COPY => CopyType.Elite, UI_GUIDE_DIFFICULT_COPY => CopyType.Hard, _ => CopyType.Common });
    }

    [Guide(UI_MATERIAL_MOUNT), Guide(UI_MATERIAL_TRUMP), Guide(UI_MATERIAL_WING), Guide(UI_MATERIAL_DANCER), Guide(UI_MATERIAL_SHENBING), Guide(UI_MATERIAL_SPELLBOOK)]
    private static void LeadToMaterial(int id, object? point)
    {
        if (!LeadToChapter(point)) Instance.OpenPointView(UI_JUQINGFUBEN, (CopyPointType)(id - UI_MATERIAL_MOUNT));
    }

    /// <summary>Whoever comes back from a chapter's point finds it on the chapter's map.</summary>
    private static bool LeadToChapter(object? point)
    {
        if (point is not uint map || DungeonTree.Above(map) is var node && (node == 0 || CopyPointMode.materCopyId.Contains(node))) return false;
        CopyControl.Instance.OpenCopyById(map);
        return true;
    }

    [Guide(UI_GUIDE_WUXINGSHILIAN), Guide(UI_DAILY_DUNGEON_EXP), Guide(UI_GUIDE_TEAMCOPY)]
    private static void LeadToTab(int id, object? _)
    {
        if (id == UI_GUIDE_TEAMCOPY) TeamCopyMode.Instance.EnterSceneOk();
        Instance.OpenNavView(id, CopyType.Common);
    }
}
