namespace com.game.module.Role;

public enum RoleTab { None, Attributes, Guardian, Wardrobe, Fame, Dragon, Relics, RebornMask }

// The ways in. A shut gate says so and leaves the window as it is.
public sealed partial class RoleView
{
    /// <summary>The tab of the next opening.</summary>
    public RoleTab currentId = RoleTab.Attributes;

    public ClosetSubViewType closetSubViewType;

    public void OpenProView() => OpenAt(RoleTab.Attributes);

    [Guide(UIGuideConst.UI_GUIDE_Guard)]
    private static void LeadToGuardian() => Instance.OpenSprite();

    public void OpenSprite()
    {
        if (Passes(UIGuideConst.UI_GUIDE_Guard) && HasGuardian("RoleView_2100")) OpenAt(RoleTab.Guardian);
    }

    [Guide(UIGuideConst.UI_CLOSET_HUANHUA), Guide(UIGuideConst.UI_SOUL), Guide(UIGuideConst.UI_CLOSET_QIANGHUA), Guide(UIGuideConst.UI_CLOSET_FUMO)]
    private static void LeadToWardrobe(int guide, object? _) => Instance.OpenCloset(guide switch
    {
        UIGuideConst.UI_CLOSET_QIANGHUA => ClosetSubViewType.qianghua,
        UIGuideConst.UI_CLOSET_FUMO => ClosetSubViewType.fumo,
        _ => ClosetSubViewType.huanhua,
    });

    public void OpenCloset(ClosetSubViewType type)
    {
        if (!Passes(GateOf(type))) return;
        closetSubViewType = type;
        OpenAt(RoleTab.Wardrobe);
    }

    [Guide(UIGuideConst.UI_DRAGONSPIRIT), Guide(UIGuideConst.UI_DragibVien)]
    private static void LeadToDragon(int guide, object? _)
    {
        DragonSpiritMode.Instance.OpenId = guide == UIGuideConst.UI_DRAGONSPIRIT ? SpiritPage : VeinPage;
        Instance.OpenDragonSpirit();
    }

    public void OpenDragonSpirit()
    {
        if (Passes(DragonGate)) OpenAt(RoleTab.Dragon);
    }

    [Guide(UIGuideConst.UI_FAME)]
    private static void LeadToFame() => Instance.OpenFame();

    /// <summary>Fame is a page of the arena's window.</summary>
    public void OpenFame()
    {
        if (Passes(UIGuideConst.UI_FAME)) ArenaView.Instance.OpenFameView();
    }

    [Guide(UIGuideConst.UI_HALIDOM)]
    private static void LeadToRelics() => Instance.OpenHalidom();

    public void OpenHalidom()
    {
        if (Passes(UIGuideConst.UI_HALIDOM)) OpenAt(RoleTab.Relics);
    }

    [Guide(UIGuideConst.UI_REBORN_MASK)]
    private static void LeadToMask() => Instance.OpenMask();

    public void OpenMask()
    {
        if (Passes(UIGuideConst.UI_REBORN_MASK)) OpenAt(RoleTab.RebornMask);
    }

    private void OpenAt(RoleTab tab)
    {
        currentId = tab;
        OpenView();
    }

    private static bool Passes(int gate) => OpenLevelLimitManager.CheckOpenState(gate, isShowTips: true);

    private static int GateOf(ClosetSubViewType page) => page switch
    {
        ClosetSubViewType.qianghua => UIGuideConst.UI_CLOSET_QIANGHUA,
        ClosetSubViewType.fumo => UIGuideConst.UI_CLOSET_FUMO,
        _ => UIGuideConst.UI_CLOSET_HUANHUA,
    };

    private static bool HasGuardian(string otherwise)
    {
        if (MeVo.instance.guardVO is { guardID: not 0 }) return true;
        MessageManager.Show(Word(otherwise));
        return false;
    }
}
