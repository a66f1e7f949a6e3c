/*
 * Hosts the pages for one treasure and decides which of them is open. Init places the pages in the
 * window's template; after that the tabs and the arrows lead to OpenChild, which closes the three
 * tab pages and opens the chosen one. The treasure is given by trumpId, or by ShowPetVo when it is
 * another player's, and TrumpInfoView gets its record through getTrumpVo. Closing the window
 * closes the hosted pages too.
 */
namespace com.game.module.Trump;

/// <summary>The window of one treasure: the player's own, one that is not owned yet, or another player's.</summary>
public sealed partial class TrumpOperationView : BaseView<TrumpOperationView>
{
    public const string Template = "UI/Trump/TrumpOperationView.assetbundle";

    [Child("tips/property")] public SceneObject propertyTipsGo;

    [Child("trumpOperation/title/txt")] private Label lab_title;
    [Child("trumpOperation/btn_close")] private Button CloseButton;
    [Child("trumpOperation/switchButtons/btn_prev")] private Button btn_prev;
    [Child("trumpOperation/switchButtons/btn_next")] private Button btn_next;
    [Child("trumpOperation/function/info")] private Toggle tog_info;
    [Child("trumpOperation/function/mark")] private Toggle tog_mark;
    [Child("trumpOperation/function/equip")] private Toggle tog_equip;

    private uint trumpId;
    private bool isShowSwitchButtons = true;
    private TrumpVo? ShowPetVo;
    /// <summary>
    /// The tab whose page was opened last. OnStateChange compares against it to skip repeats.
    /// </summary>
    private Toggle? curTog;

    public override string url => Template;
    public override ViewLayer layerType => ViewLayer.HighLayer;
    public override bool IsShowMoney => true;
    public override bool isDestroy => true;

    public bool IsOtherPet => ShowPetVo != null;

    /// <summary>None for a treasure that is not owned.</summary>
    public TrumpVo? currentTrumpVo => getTrumpVo(trumpId);

    /// <summary>
    /// Empty while the list view does not exist, which also hides the arrows.
    /// </summary>
    private static List<uint> Listed => TrumpListView.Existing?.ShowTrumpIdList ?? [];

    public void OpenView(uint trumpId, bool isShowSwitchButtons)
    {
        this.trumpId = trumpId;
        this.isShowSwitchButtons = isShowSwitchButtons;
        // Must be cleared, or getTrumpVo would go on returning the other player's treasure.
        ShowPetVo = null;
        OpenView();
    }

    public void ShowOtherPet(TrumpVo trumpVo)
    {
        trumpId = trumpVo.trumpId;
        isShowSwitchButtons = false;
        ShowPetVo = trumpVo;
        OpenView();
    }

    /// <summary>
    /// While another player's treasure is shown, it is returned whatever id is asked for.
    /// </summary>
    public TrumpVo? getTrumpVo(uint trumpId) => ShowPetVo ?? TrumpMode.Instance.GetTrumpByTrumpId(trumpId);

    /// <summary>The owned treasure so many places on; beyond an end, the one at the other.</summary>
    public TrumpVo? getNearTrumpOrPet(int curIndex, int value, bool isPet) => Beside(TrumpMode.Instance.AllTrumps, curIndex + value);

    protected override void Init()
    {
        TrumpSkillView.Instance.HostIn(FindChild("skill")!);
        TrumpEvloveUpView.Instance.HostIn(FindChild("trumpEvloveUp")!);
        TrumpRebirthView.Instance.HostIn(FindChild("trans")!);
        TrumpSkillTips.Instance.init(FindChild("tips/skillTips"));
        TrumpInfoView.Instance.HostIn(FindChild("trumpOperation/trumpinfo")!);
        TrumpMarkView.Instance.HostIn(FindChild("trumpOperation/Mark")!);
        TrumpEquipView.Instance.HostIn(FindChild("trumpOperation/equip")!);
        CloseButton.onClick = _ => CloseView();
        btn_prev.onClick = _ => Turn(-1);
        btn_next.onClick = _ => Turn(1);
        // Set before the handlers are added, so that the first tab reporting itself as on does not
        // open its page a second time.
        curTog = tog_info;
        foreach (var tab in (Toggle[])[tog_info, tog_mark, tog_equip]) tab.OnChange.Add(() => OnStateChange(tab));
    }

    protected override void HandleAfterOpenView() => OpenChild();

    protected override void Fill()
    {
        updateSwitchButtons();
        // Another player's treasure gets no hints on its tabs.
        tog_mark.SetActive("hhhd", !IsOtherPet && TrumpMarkMode.Instance.isMarkFree);
        tog_equip.SetActive("hhhd", !IsOtherPet && TrumpEquipMode.Instance.CheckEquipTips(currentTrumpVo));
    }

    protected override void HandleBeforeCloseView()
    {
        TrumpSkillTips.Instance.clear();
        isShowSwitchButtons = true;
        TrumpRebirthView.Instance.CloseView();
        foreach (var page in (IView[])[TrumpSkillView.Instance, TrumpEvloveUpView.Instance, TrumpInfoView.Instance, TrumpMarkView.Instance, TrumpEquipView.Instance])
            page.CloseView();
    }

    /// <summary>
    /// In a list of 3, index -1 gives the last entry and 3 gives the first. It does not count on
    /// around the list: 5 gives the first as well. An empty list gives the default value.
    /// </summary>
    private static T? Beside<T>(List<T> list, int index) => index < 0 ? list.LastOrDefault() : list.ElementAtOrDefault(index < list.Count ? index : 0);

    /// <summary>
    /// An id that is not listed has index -1, so next goes to the first entry (0) and previous to
    /// the last (-2).
    /// </summary>
    private void Turn(int by) => OpenView(Beside(Listed, Listed.IndexOf(trumpId) + by), true);

    private void OnStateChange(Toggle tab)
    {
        // Skips the tab that is going off and the one whose page is already chosen.
        if (!tab.Value || tab == curTog) return;
        curTog = tab;
        OpenChild();
    }

    /// <summary>A page that does not open leaves the player on the first.</summary>
    private void OpenChild()
    {
        if (!IsOpened) return;
        // With the equipment tab hidden, the marks tab moves into its place so that no gap
        // remains.
        if (!tog_equip.Object.ActiveSelf && tog_mark.Object.ActiveSelf) tog_mark.Transform.LocalPosition = tog_equip.Transform.LocalPosition;
        updateSwitchButtons();
        var info = TrumpInfoView.Instance;
        var marks = TrumpMarkView.Instance;
        var equipment = TrumpEquipView.Instance;
        // All are closed first, so the check at the end sees only what this call has opened.
        foreach (var page in (IView[])[info, marks, equipment]) page.CloseView();
        lab_title.Text = Word(curTog == tog_mark ? "TrumpOperationView_300" : curTog == tog_equip ? "TrumpOperationView_500" : "TrumpOperationView_400");
        // The first page takes the id because it can preview a treasure without a record.
        // Equipment needs a record and stays closed without one.
        if (curTog == tog_info) info.OpenView(trumpId);
        else if (curTog == tog_mark) marks.OpenView(currentTrumpVo);
        else if (currentTrumpVo is { } trump) equipment.OpenView(trump);
        // Switching the tab on brings control back here through OnStateChange. If the first page
        // itself failed to open, curTog is already tog_info and the change is ignored, so this
        // cannot loop.
        if (!info.IsOpened && !marks.IsOpened && !equipment.IsOpened) tog_info.Value = true;
    }

    private void updateSwitchButtons()
    {
        foreach (var button in (Button[])[btn_prev, btn_next]) button.SetActive(isShowSwitchButtons && Listed.Count > 1);
    }
}
