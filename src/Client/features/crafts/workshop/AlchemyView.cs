/*
 * Runs the workshop window, in which each toggle opens one craft's page and, for every craft but
 * reborn, the column of worn pieces beside it. Init pairs the toggles with their pages. After that
 * OpenAt stores the wanted tab in AlchemyMode and opens the window, and HandleAfterOpenView reads
 * the stored tab and shows its page. A page that is shown stores its own tab there too, so the
 * window comes back to the last one. Guides also come in through OpenAt.
 */
using static com.game.consts.UIGuideConst;

namespace com.game.module.Workshop;

/// <summary>The workshop's window: a tab for each craft, most of them with the worn pieces beside it.</summary>
public sealed partial class AlchemyView : WindowView<AlchemyView>
{
    /// <summary>
    /// The numbers start at 1 and skip 2, so NAV_POLISH is 4 and NAV_SOUL is 7. They are not
    /// positions in the row of tabs; TabIds gives those.
    /// </summary>
    public enum NAVIGATION_TYPE { NAV_ALCHEMY = 1, NAV_Gem = 3, NAV_POLISH, NAV_REBORN, NAV_REFINE, NAV_SOUL }

    public const string Template = "UI/Alchemy/Alchemy.assetbundle";
    /// <summary>
    /// In rising order of value, which must also be the order of the pages handed to TabHost in
    /// Init: a tab's index here picks its page there. NAV_POLISH, 4, is at index 2 and so means the
    /// third page.
    /// </summary>
    private static readonly NAVIGATION_TYPE[] TabIds = Enum.GetValues<NAVIGATION_TYPE>();

    [Child("bg/title_bg/title")] private Label txtTitle;
    [Child("function")] private Grid functionGrid;
    [Child("function/chb_menu_zhuangbei")] private Toggle chkEquipment;
    [Child("function/chb_menu_Fuwen")] private Toggle chkGem;
    [Child("function/chb_menu_xilian")] private Toggle chkPolish;
    [Child("function/chb_menu_reborn")] private Toggle chkReborn;
    [Child("function/chb_menu_refine")] private Toggle chkRefine;
    [Child("function/ckb_soul")] private Toggle chkSoul;
    private TabHost tabs = null!;

    public override string url => Template;
    public override bool IsShowMoney => true;
    public override int panelID => UI_GUIDE_EQUIP;

    public NAVIGATION_TYPE currentClickNavID { get => Hub.LastTab; set => Hub.LastTab = value; }

    private static AlchemyMode Hub => AlchemyMode.Instance;

    public void OpenStrengthenView(int pos)
    {
        // Set before opening, because the column takes up the preselected place when it opens.
        SimpleEquipList.preSelectPos = pos;
        OpenAt(NAVIGATION_TYPE.NAV_ALCHEMY);
    }

    public void OpenAt(NAVIGATION_TYPE tab)
    {
        currentClickNavID = tab;
        OpenView();
    }

    public override void CloseView()
    {
        EquipmentUpAlert.Existing?.CloseView();
        base.CloseView();
    }

    public override void Destroy() => EquipmentUpAlert.Existing?.Clear();

    protected override void Init()
    {
        foreach (var tab in (Toggle[])[chkPolish, chkReborn, chkRefine]) tab.Object.SetActive(!GameConfig.IS_BANSHU);
        tabs = new(WhileOpen, txtTitle,
            new(chkEquipment, Page<StrengthenView>("EquipmentIntensify", NAVIGATION_TYPE.NAV_ALCHEMY, SimpleEquipParentType.Strength), "AlchemyView_100")
                { Gate = UI_GUIDE_EQUIP, Dot = static () => Hub.StrenShowTip },
            new(chkGem, Page<GemView>("GemView", NAVIGATION_TYPE.NAV_Gem, SimpleEquipParentType.Gem), "AlchemyView_200")
                { Gate = UI_GUIDE_GEM, Dot = static () => RuneMode.Instance.ShowTips },
            new(chkPolish, Page<PolishView>("Polish", NAVIGATION_TYPE.NAV_POLISH, SimpleEquipParentType.Polish), "AlchemyView_300")
                { Gate = UI_GUIDE_POLISH, Dot = static () => PolishMode.Instance.ShowTips },
            new(chkReborn, Page<RebornView>("Reborn", NAVIGATION_TYPE.NAV_REBORN, null), "AlchemyView_2100")
                { Gate = UI_GUIDE_REBORN, Dot = static () => RebornMode.Instance.ShowTips },
            new(chkRefine, Page<RefineView>("Refine", NAVIGATION_TYPE.NAV_REFINE, SimpleEquipParentType.Refine), "AlchemyView_2400")
                { Gate = UI_GUIDE_REFINE, Dot = static () => Hub.CheckRefineShowTip(true) },
            new(chkSoul, Page<SoulView>("Soul", NAVIGATION_TYPE.NAV_SOUL, SimpleEquipParentType.Soul), "AlchemyView_2500")
                { Gate = UI_SOUL, Dot = static () => SoulMode.Instance.ShowSoulTips });
        // Comes after the toggles are switched on or off above, so that the layout can take their
        // state into account.
        functionGrid.Reposition();
    }

    protected override void HandleAfterOpenView()
    {
        tabs.RefreshDots();
        // A stored number that is no tab, such as 0 or 2, gives -1, and no page is shown from
        // here. NAV_REFINE, 6, gives index 4.
        if (Array.IndexOf(TabIds, currentClickNavID) is >= 0 and var tab) tabs.Show(tab);
    }

    protected override void HandleBeforeCloseView() => SimpleEquipList.Existing?.CloseView();

    [Guide(UI_GUIDE_EQUIP), Guide(UI_GUIDE_GEM), Guide(UI_GUIDE_REFINE), Guide(UI_GUIDE_REBORN), Guide(UI_GUIDE_POLISH)]
    private static void Lead(int guide, object? _)
    {
        // Init hides the polish toggle under this setting, so its guide is dropped.
        if (guide == UI_GUIDE_POLISH && GameConfig.IS_BANSHU) return;
        Instance.OpenAt(guide switch
        {
            UI_GUIDE_GEM => NAVIGATION_TYPE.NAV_Gem,
            UI_GUIDE_POLISH => NAVIGATION_TYPE.NAV_POLISH,
            UI_GUIDE_REFINE => NAVIGATION_TYPE.NAV_REFINE,
            UI_GUIDE_REBORN => NAVIGATION_TYPE.NAV_REBORN,
            _ => NAVIGATION_TYPE.NAV_ALCHEMY,
        });
    }

    /// <summary>A craft says which piece it starts with before the column opens; the souls follow the column instead.</summary>
    private TabPage Page<V>(string child, NAVIGATION_TYPE id, SimpleEquipParentType? column) where V : BaseView<V>, new()
    {
        var root = FindChild(child)!;
        return TabPage.Of<V>(root, view =>
        {
            currentClickNavID = id;
            // A null column differs from Soul, so reborn opens its view here and skips the next
            // step. Strength opens its view and then the column. Soul passes over this line, opens
            // the column and only then its view.
            if (column != SimpleEquipParentType.Soul) view.OpenView();
            if (column is { } kind) SimpleEquipList.Instance.OpenView(root, SimpleEquipList.BesidePage, kind);
            if (column == SimpleEquipParentType.Soul) view.OpenView();
        });
    }
}

public enum EquipmentUpType { Upgrade, UpColor }

/// <summary>A shell for scripts, which closes with the workshop.</summary>
public sealed class EquipmentUpAlert : BaseView<EquipmentUpAlert>;
