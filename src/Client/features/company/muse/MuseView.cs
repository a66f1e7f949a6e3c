namespace com.game.module.Muse;

/// <summary>The muse window: one's own group, the star league, and the muses to choose from. After a switch its tabs rest for a moment.</summary>
public sealed partial class MuseView : BaseView<MuseView>
{
    public enum OpenType { List, Muse }

    public const string Template = "UI/Muse/MuseView.assetbundle";
    private const float LockSeconds = 0.5f;

    [Child("function/menu_h")] public Toggle tog_muse;
    [Child("function/menu_n")] public Toggle tog_list;
    [Child("function/menu_d")] private Toggle tog_star;

    private OpenType openType = OpenType.Muse;
    private string findBy = "";
    private Toggle? current;

    /// <summary>The Korean edition's host is told once that the player is a knight.</summary>
    private bool isKnight = true;

    public override string url => Template;
    public override ViewLayer layerType => ViewLayer.MiddleLayer;

    public bool canChange { get; private set; } = true;
    public bool ShowsMuseTab => IsOpened && isInited && current == tog_muse;

    private static MuseMode Mode => MuseMode.Instance;

    /// <param name="findBy">The name of a muse to look at. One that the chat has not heard of is searched for.</param>
    public void OpenView(OpenType openType, string findBy)
    {
        this.openType = openType;
        this.findBy = findBy;
        Mode.checkMuse = null;
        if (ChatMode.Instance.nameToIdDic.TryGetValue(findBy, out var id)) Mode.checkMuse = new() { id = id, name = findBy };
        else if (findBy != "") this.openType = OpenType.List;
        OpenView();
    }

    public void SetCanChange() => canChange = true;

    /// <summary>A page that has just been drawn lets the tabs rest a little longer.</summary>
    public void UnlockLater() => WhileOpen.After(LockSeconds, SetCanChange);

    /// <summary>The player has just become a muse or a knight, or is neither any more.</summary>
    public void FollowRelation()
    {
        if (ShowsMuseTab && Mode.checkMuse == null) ShowRelation();
        MuseChooseView.Existing?.UpdateRank(Mode.museList);
    }

    public void UpdateTips() => tog_muse.SetActive("tips", Mode.CheckGiftLogTips() || Mode.CheckApplyTips());

    protected override void Init()
    {
        MuseStartView.Instance.HostIn(FindChild("startMuse")!);
        MuseStarsLeageView.Instance.HostIn(FindChild("starsLeagueView")!);
        MuseChooseView.Instance.HostIn(FindChild("chooseMuse")!);
        MuseSuccessView.Instance.HostIn(FindChild("knightSuccess")!);
        MuseGivingView.Instance.HostIn(FindChild("givingView")!);
        MuseCheckView.Instance.HostIn(FindChild("checkMuseView")!);
        foreach (var tab in (Toggle[])[tog_muse, tog_star, tog_list]) tab.OnChange.Add(() => OnStateChange(tab));
    }

    /// <summary>What a player without a muse is shown opens only with an answer.</summary>
    protected override void AskServer()
    {
        Mode.RefreshOwnGiftLog();
        if (ShowsMuseTab && !MuseStartView.Instance.IsOpened && !MuseSuccessView.Instance.IsOpened) ShowRelation();
        if (MuseStarsLeageView.Existing is { IsOpened: true } league) Mode.RefreshLastWeekRank((byte)league.openType);
    }

    protected override void HandleAfterOpenView()
    {
        var tab = openType == OpenType.Muse ? tog_muse : tog_list;
        canChange = true;
        current = null;
        tab.Value = true;
        OnStateChange(tab);
        if (findBy == "") Mode.RefreshMuseList();
        findBy = "";
    }

    protected override void HandleBeforeCloseView()
    {
        UpdateTips();
        current = null;
        Mode.isApply = false;
        Close(MuseGivingView.Instance, MuseCheckView.Instance, MuseStarsLeageView.Instance, MuseStartView.Instance, MuseSuccessView.Instance, MuseChooseView.Instance);
    }

    [Guide(UIGuideConst.UI_GUILD_MUSE)]
    private static void Lead()
    {
        Instance.OpenView(OpenType.Muse, "");
        Mode.RefreshState();
    }

    [Guide(UIGuideConst.UI_MUSE_SPECIAL)]
    private static void LeadToChoice() => Instance.OpenView(Mode.GetMeState() == MuseMode.MuseState.None ? OpenType.List : OpenType.Muse, "");

    private static void Close(params IView[] pages)
    {
        foreach (var page in pages) page.CloseView();
    }

    private void OnStateChange(Toggle tab)
    {
        if (!tab.Value || tab == current) return;
        if (!canChange)
        {
            current!.Value = true;
            return;
        }
        canChange = false;
        current = tab;
        UnlockLater();
        if (tab == tog_muse) ShowRelation();
        else if (tab == tog_star) ShowLeague();
        else ShowList();
    }

    private void ShowRelation()
    {
        Close(MuseStarsLeageView.Instance, MuseChooseView.Instance);
        if (Mode.checkMuse == null && Mode.GetMeState() == MuseMode.MuseState.None)
        {
            Mode.RefreshPassReward(); // its answer opens the start page
            if (MuseSuccessView.Instance.IsOpened) MuseSuccessView.Instance.CloseView();
            return;
        }
        if (GameConst.IsKr && isKnight && Mode is { checkMuse: null, museID: not 0 })
        {
            isKnight = false;
            Main.MySDKManager.extFunc("Knight", "");
        }
        MuseStartView.Instance.CloseView();
        MuseSuccessView.Instance.OpenView();
    }

    private static void ShowLeague()
    {
        Close(MuseStartView.Instance, MuseSuccessView.Instance, MuseChooseView.Instance);
        Mode.RefreshLastWeekRank((byte)MuseStarsLeageView.OpenType.Muse);
        MuseStarsLeageView.Instance.OpenView();
    }

    private void ShowList()
    {
        Close(MuseStartView.Instance, MuseSuccessView.Instance, MuseStarsLeageView.Instance);
        MuseChooseView.Instance.OpenTheView(findBy);
    }
}
