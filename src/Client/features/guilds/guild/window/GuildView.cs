/*
 * Frames the player's guild as four tabs, with each toggle tied to a page that lives in its own
 * container. Init hosts the rules in the menu and builds the tabs, AskServer requests the guild's
 * data, and HandleAfterOpenView brings the info page to the front at each opening.
 */
namespace com.game.module.Guild;

/// <summary>The window of the player's guild: a frame for four pages.</summary>
public sealed partial class GuildView : GuildWindow<GuildView>
{
    public const string Template = "UI/Guild/GuildNewView.assetbundle";

    [Child("function/ckb_info")] private Toggle togInfo;
    [Child("function/ckb_member")] private Toggle togMember;
    [Child("function/ckb_benefit")] private Toggle togBenefit;
    [Child("function/ckb_activity")] private Toggle togActivity;
    [Child] private SceneObject info;
    [Child] private SceneObject member;
    [Child] private SceneObject benefit;
    [Child] private SceneObject activity;
    [Child] private SceneObject menu;

    /// <summary>
    /// Filled by Init, so nothing may use it before that has run.
    /// </summary>
    private TabHost tabs = null!;

    public override string url => Template;
    public override int panelID => UIGuideConst.UI_GUIDE_GUILD;
    public override bool IsShowMoney => true;

    public override void OpenView()
    {
        base.OpenView();
        Mode.RememberVisit();
    }

    public void CloseAllSubView()
    {
        // Existing is null for a page that has not been made, and such a page is passed over
        // instead of being created to be closed.
        GuildInfoView.Existing?.CloseView();
        GuildMemberView.Existing?.CloseView();
    }

    protected override void Init()
    {
        GuildRuleView.Instance.HostIn(menu);
        // The dots are given as functions, so they follow the mode's state when they are asked,
        // not its state at Init. For the activity tab either waiting prayers or slay rounds are
        // enough.
        tabs = new(WhileOpen, null,
            new(togInfo, TabPage.Of<GuildInfoView>(info)),
            new(togMember, TabPage.Of<GuildMemberView>(member)) { Dot = static () => Mode.ShowApplyTips },
            new(togBenefit, TabPage.Of<GuildBenefitView>(benefit)),
            new(togActivity, TabPage.Of<GuildActivityView>(activity)) { Dot = static () => Mode.HasPrayers || GuildMode.HasSlayRounds });
    }

    protected override void AskServer()
    {
        Mode.RequestPrayInfo();
        Mode.GetGuildBaseInfo(Me.guildId);
        Mode.GetGuildMembersInfo(Me.guildId, true);
        Mode.GetLuckDiceInfo();
        Mode.GetGuildGiftInfo();
        Mode.GetHiringInfo();
        // The permission is tested against what the client holds at this moment, so a player
        // without it sends no such request.
        if (Mode.CheckPermission()) Mode.VerifyGuildList();
    }

    protected override void HandleAfterOpenView()
    {
        Mode.ClearMemberList(GuildConst.GUILD_MEMBER_TYPE_GIFT);
        tabs.Show(togInfo);
    }
}
