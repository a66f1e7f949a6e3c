namespace com.game.module.Trump;

public enum TrumpListViewNav : byte { pet, allpet, group }

/// <summary>The list page of the treasure window: cards on the right; on the left the chosen treasure, or a formation. This file has the tabs.</summary>
[InTemplate(TrumpView.Template, "trumplist")]
public sealed partial class TrumpListView : BaseView<TrumpListView>
{
    /// <summary>Where the window shows the tip of a skill.</summary>
    public SceneObject? tipGo;

    [Child("panel/left_1")] private SceneObject left1Panel;
    [Child("panel/left_2")] private SceneObject left2Panel;
    [Child("panel/right")] private SceneObject rightPanel;
    [Child("panel/fetter")] private SceneObject fetter;
    [Child("panel/function")] private SceneObject goToggle;
    [Child("panel/function/trump")] private Toggle btnPet;
    [Child("panel/function/pet")] private Toggle btnAllPet;
    [Child("panel/function/lingbao")] private Toggle btnPetGroup;
    [Child("panel/function/jiban")] private Toggle btnFetter;
    [Child("panel/tab")] private SceneObject tabGo;
    [Child("panel/tab/btn_all")] private Toggle tab_all;
    [Child("panel/tab/btn_physic")] private Toggle tab_physic;
    [Child("panel/tab/btn_magic")] private Toggle tab_magic;
    [Child("panel/rule")] private Button rule;

    private Toggle? current;
    private OpenType curType = OpenType.Other;
    private PetShowType petShowType;
    private TRUMP_GROUP_TYPE curTrumpType = TRUMP_GROUP_TYPE.NORMAL;

    public enum OpenType : byte { SelectPet, Other }

    public enum PetShowType { All, Physic, Magic }

    public TrumpListViewNav ViewNav { get; private set; } = TrumpListViewNav.allpet;

    /// <summary>Somebody has sent the player to the formations, so the window is to open on this page.</summary>
    internal bool WantsFormations => ViewNav == TrumpListViewNav.group;

    private static TrumpMode Mode => TrumpMode.Instance;

    /// <summary>For the next opening.</summary>
    public void SetOpenViewNav(TrumpListViewNav viewNav) => ViewNav = viewNav;

    /// <summary>The caller goes on at once; no choice is reported to it.</summary>
    public void OpenToSelectPet(TRUMP_GROUP_TYPE type, Action? callBack)
    {
        callBack?.Invoke();
        curTrumpType = type;
        if (type != TRUMP_GROUP_TYPE.Temp) return;
        LingBaoGroupMode.Instance.clearTempVO();
        ViewNav = TrumpListViewNav.group;
        curType = OpenType.SelectPet;
        TrumpView.Instance.OpenView(true, TrumpView.AdvanceTab, 1, false);
    }

    public override void RegisterUpdateHandler()
    {
        WhileOpen.Listen(Mode, ShowAgain, TrumpMode.TrumpList);
        WhileOpen.Listen(GoodsMode.Instance, ShowAgain, GoodsMode.UPDATE_PET_GOODS);
        WhileOpen.Listen(Mode, ShowWhetherOneCanBeMade, TrumpMode.NewTrump);
        registerDouZhanFaChang();
    }

    protected override void Init()
    {
        if (GuideModel.Instance.IsShowGuide) GuideModel.Instance.IsShowGuide = false;
        FetterShowView.Instance.HostIn(fetter);
        rule.onClick = static _ => RulesView.instance.ShowWindow(UIGuideConst.UI_GUIDE_TRUMP_MAIN);
        foreach (var tab in (Toggle[])[btnPet, btnAllPet, btnPetGroup, btnFetter]) tab.OnChange.Add(() => OnToggleChange(tab));
        foreach (var (filter, type) in ((Toggle, PetShowType)[])[(tab_all, PetShowType.All), (tab_physic, PetShowType.Physic), (tab_magic, PetShowType.Magic)])
            filter.OnChange.Add(() => OnChangeTab(filter, type));
        WireChosen();
        WireFormation();
    }

    protected override void HandleAfterOpenView()
    {
        var tab = curType == OpenType.SelectPet ? btnPetGroup
            : Mode.AllTrumps is [] ? btnAllPet
            : ViewNav switch { TrumpListViewNav.pet => btnPet, TrumpListViewNav.group => btnPetGroup, _ => btnAllPet };
        goToggle.SetActive(curType == OpenType.Other);
        updateToggle(tab);
        tab.Value = true;
    }

    protected override void HandleBeforeCloseView()
    {
        FetterShowView.Existing?.CloseView();
        lefTrumpId = 0;
        ViewNav = TrumpListViewNav.allpet;
        curType = OpenType.Other;
        current = null;
    }

    private void OnToggleChange(Toggle tab)
    {
        if (!tab.Value || tab == current || current == null) return;
        if (tab == btnFetter && !OpenLevelLimitManager.CheckOpenState(UIGuideConst.UI_Fetter, true)) current.Value = true;
        else updateToggle(tab);
    }

    private void OnChangeTab(Toggle filter, PetShowType type)
    {
        if (!filter.Value || type == petShowType) return;
        petShowType = type;
        ShowAgain();
    }

    private void ShowAgain()
    {
        if (current != null) updateToggle(current);
    }

    private void updateToggle(Toggle tab)
    {
        var isNew = tab != current;
        current = tab;
        left1Panel.SetActive(tab == btnPet || tab == btnAllPet);
        left2Panel.SetActive(tab == btnPetGroup);
        rightPanel.SetActive(tab != btnFetter);
        tabGo.SetActive(tab != btnFetter);
        if (tab == btnFetter) FetterShowView.Instance.OpenView();
        else FetterShowView.Instance.CloseView();

        removeDelaySaveLingbaoGroup();
        if (tab == btnPetGroup && isNew) ShowFightingGroup();
        else if (tab == btnPetGroup) showPetGroupInfo();
        else if (tab != btnFetter)
        {
            SetTrumpsInfo(tab == btnPet ? TrumpListViewNav.pet : TrumpListViewNav.allpet);
            showLeftPetInfo(!isNew && ShowTrumpIdList.Contains(lefTrumpId) ? lefTrumpId : ShowTrumpIdList.FirstOrDefault());
            if (tab == btnAllPet) RunOnce(ref guideShowOwnTrumpListCallBack);
        }
        ShowWhetherOneCanBeMade();
    }

    private void ShowWhetherOneCanBeMade() => btnAllPet.SetActive("tips", TrumpLogic.checkTrumpCanSummon(TrumpLogic.TitleType.All));
}
