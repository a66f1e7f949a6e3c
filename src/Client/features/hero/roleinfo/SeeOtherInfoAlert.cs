/*
 * Fills a small card with a player's name, level, fight points, VIP level and head, and ties its
 * buttons to that player through PlayerActions. OpenView keeps the PlayerVo and
 * HandleAfterOpenView reads it, so the card shows the values of the moment it opened.
 */
namespace com.game.module.Role;

/// <summary>The card of a player who was tapped in town.</summary>
public sealed partial class SeeOtherInfoAlert : WindowView<SeeOtherInfoAlert>
{
    [Child] private SceneObject window;
    [Child("window/name")] private Label txtName;
    [Child("window/fight")] private Label txtFightPoint;
    [Child("window/vip/label")] private Label txtVip;
    [Child("window/head")] private Sprite spHeadIcon;
    [Child("window/head/reborn")] private SceneObject reborn;
    [Child("window/head/noReborn")] private SceneObject noReborn;
    [Child("window/btn_close")] private Button btnClose;

    private PlayerVo? playerVo;

    public override string url => "UI/Role/OtherInfoAlertView.assetbundle";
    public override ViewType viewType => ViewType.CityView;
    public override ViewTraits traits => ViewTraits.LeavesKeys;

    public void OpenView(PlayerVo playerVo)
    {
        this.playerVo = playerVo;
        OpenView();
    }

    protected override void Init() => btnClose.onClick = _ => CloseView();

    protected override void HandleAfterOpenView()
    {
        // Without a player nothing is filled and no action is bound.
        if (playerVo is not { } player) return;
        txtName.Text = Label.Verbatim(player.Name ?? "");
        RoleRebornControl.setLvView(player.Level, reborn, noReborn, "[FFFFFF]");
        txtFightPoint.Text = Word("SeeOtherInfoAlert_100") + player.fightPoint;
        txtVip.Text = $"{player.vip}";
        spHeadIcon.SpriteName = RoleMode.Instance.GetPlayerHeadSpriteName(player.job);
        // Bound at each opening, because the handlers capture the id: handlers from an earlier
        // opening would act on the earlier player.
        PlayerActions.Bind(window, player.Id, CloseView);
    }
}
