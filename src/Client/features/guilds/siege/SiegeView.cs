/*
 * Shows who holds the castle, the flag's share and the revive time, and keeps one of two pages
 * open beside them. Opening the window asks for the siege data, and each update of SiegeMode runs
 * Refresh, which redraws the labels and picks the page by whether the player's own guild is the
 * holder. The three inner views are hosted once in Init and closed together with the window. Lead
 * is the way in for both guide ids.
 */
namespace com.game.module.Siege;

/// <summary>The castle between sieges: who holds it and how its flag has fared. Beside it stands the holder's page or the challengers'.</summary>
public sealed partial class SiegeView : WindowView<SiegeView>
{
    public const string Url = "UI/Siege/SiegeView.assetbundle";

    [Child] private SceneObject rewardView;
    [Child] private SceneObject attackView;
    [Child] private SceneObject repairView;
    [Child] private Label none;
    [Child] private Label name;
    [Child] private Label time;
    [Child] private Label downTime;
    [Child] private ProgressBar zhi;
    [Child("BIP")] private ModelStage stage;

    public override string url => Url;
    public override int panelID => UIGuideConst.UI_GUILD_SIEGEVIEW;

    private static SiegeMode Mode => SiegeMode.Instance;
    /// <summary>
    /// The name in the guild list comes first; the one kept on the player serves when that guild is
    /// not found there.
    /// </summary>
    private static string? myGuildName => GuildMode.Instance.GetGuildItem(MeVo.instance.guildId)?.info.name ?? MeVo.instance.guildName;

    /// <summary>For scripts: hangs something of theirs into the panel.</summary>
    public void CallBack(SceneObject go)
    {
        go.SetParent(gameObject);
        go.Transform.Position = new(-200, -90, -90);
    }

    public override void RegisterUpdateHandler() => WhileOpen.Listen(Mode, Refresh);

    protected override void Init()
    {
        SiegeRewardView.Instance.HostIn(rewardView);
        SiegeAttackView.Instance.HostIn(attackView);
        SiegeConfirmView.Instance.HostIn(repairView);
    }

    protected override void AskServer()
    {
        Mode.RefreshSiegeGuild();
        Mode.RefreshBadgeNum();
    }

    protected override void HandleAfterOpenView() => stage.StandMonster(SiegeMode.FlagMonster);

    protected override void Fill() => downTime.Text = Mode.GetActTimeRemaining();

    protected override void HandleBeforeCloseView()
    {
        // Existing is tested for null, so a page without an instance is passed over.
        SiegeRewardView.Existing?.CloseView();
        SiegeAttackView.Existing?.CloseView();
        SiegeConfirmView.Existing?.CloseView();
    }

    [Guide(UIGuideConst.UI_GUILD_SIEGEVIEW), Guide(UIGuideConst.UI_GUILD_SIEGEREADYVIEW)]
    private static void Lead()
    {
        // Without a guild (id 0) there is only a message. During Muster or Storm both guide ids
        // lead to the ready view, at other times to this window.
        if (MeVo.instance.guildId == 0) MessageManager.Show(Word("UIGuideConst_700"));
        else if (Mode.state is SiegeMode.Muster or SiegeMode.Storm) SiegeReadyView.Instance.OpenView();
        else Instance.OpenView();
    }

    private void Refresh()
    {
        // An empty guild name means that nobody holds the castle.
        var isHeld = Mode.guildName != "";
        zhi.Value = Mode.FlagShare;
        name.Text = Verbatim(Mode.guildName);
        time.Text = FormattableString.Invariant($"{Word("SiegeView_100")}{SiegeMode.ReviveSeconds(Mode.FlagShare)}{Word("SiegeView_200")}");
        name.Object.SetActive(isHeld);
        time.Object.SetActive(isHeld);
        none.Object.SetActive(!isHeld);

        IView shown = SiegeAttackView.Instance;
        IView other = SiegeRewardView.Instance;
        // The attack page is the default; the holder's own members get the two swapped and see the
        // reward page.
        if (Mode.IsHolder(myGuildName)) (shown, other) = (other, shown);
        if (other.IsOpened) other.CloseView();
        // Refresh runs on every update, so this return keeps the rank request to the moment at
        // which a page opens.
        if (shown.IsOpened) return;
        Mode.RefreshRank();
        shown.OpenView();
    }
}
