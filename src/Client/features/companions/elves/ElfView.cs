namespace com.game.module.Elf;

/// <summary>The elves' window. Without an elf only the catalogue is open.</summary>
public sealed partial class ElfView : ElfPanel<ElfView>
{
    public const string Template = "UI/Elf/ElfView.assetbundle";

    [Child("function/tog_group")] private Toggle tog_group;
    [Child("function/tog_store")] private Toggle tog_store;
    [Child("function/tog_Melting")] private Toggle tog_Melting;
    [Child("function/tog_map")] private Toggle tog_map;
    [Child] private SceneObject group, store, map, melting, info, elfskilltips;

    private TabHost tabs = null!;
    private bool isForStore;

    public override string url => Template;
    public override ViewLayer layerType => ViewLayer.MiddleLayer;
    public override bool isDestroy => true;

    private static bool HasElves => Mode.GetElfStroeList(0).Count > 0;

    /// <summary>On the team page.</summary>
    public override void OpenView() => Open(forStore: false);

    public void OpenElfStore()
    {
        if (OpenLevelLimitManager.CheckOpenState(panelID, true)) Open(forStore: true);
    }

    /// <summary>The book of elves and skills takes the team page's place for a while.</summary>
    internal void ShowBook()
    {
        ElfGroupView.Instance.CloseView();
        ElfInfoView.Instance.OpenView();
    }

    internal void ShowTeam()
    {
        ElfInfoView.Instance.CloseView();
        ElfGroupView.Instance.OpenView();
    }

    protected override void Init()
    {
        ElfSkillTips.MoveInto(elfskilltips);
        ElfGroupView.Instance.HostIn(group);
        ElfInfoView.Instance.HostIn(info);
        tabs = new(WhileOpen, null,
            new(tog_group, new(ShowTeam, HideTeam)) { Allowed = () => NeedElves("ElfView_100") },
            new(tog_store, TabPage.Of<ElfStoreView>(store)) { Allowed = () => NeedElves("ElfView_200"), Dot = Mode.checkQiPqoTips },
            new(tog_Melting, TabPage.Of<ElfMelting>(melting)) { Allowed = () => NeedElves("ElfView_300") },
            new(tog_map, TabPage.Of<ElfMapView>(map)));
    }

    /// <summary>The kinds that the player has had, and the one that comes along.</summary>
    protected override void AskServer() => Control.Send_110_14();

    protected override void HandleAfterOpenView() => tabs.Show(!HasElves ? tog_map : isForStore ? tog_store : tog_group);

    [Guide(UIGuideConst.UI_GUILD_ELF)]
    private static void Lead() => Instance.OpenElfStore();

    private void Open(bool forStore)
    {
        isForStore = forStore;
        base.OpenView();
    }

    private static void HideTeam()
    {
        ElfInfoView.Existing?.CloseView();
        ElfGroupView.Existing?.CloseView();
    }

    private static bool NeedElves(string otherwise)
    {
        if (!HasElves) MessageManager.Show(Word(otherwise));
        return HasElves;
    }
}

internal sealed class ElfNotice() : NoticeButton(Notice.ElfTips)
{
    protected override bool IsWanted => ElfMode.Instance.ShowQiPao;

    protected override void Open() => ElfView.Instance.OpenElfStore();
}
