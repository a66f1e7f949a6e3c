/*
 * Puts another player's facts on the property page and wires its buttons for guild, friendship,
 * flowers and personal zone. updatePanel turns RoleMode.Other into the RoleFacts kept in shown,
 * and the buttons read that field when clicked, so they act on the player on display.
 * updateRelation names the friend button after the action that onAddOrDeleteClick will take, so
 * both must test in the same order.
 */
namespace com.game.module.Role;

/// <summary>Who another player is, with the ways to get to know them better.</summary>
[InTemplate(RoleView.Template, nameof(RolePage.Property))]
public sealed class OtherPropertyView : PropertyPage<OtherPropertyView>
{
    /// <summary>
    /// Null until updatePanel has first run with a loaded player; until then Id is 0 and
    /// RoleVoAttrFormat gives an empty text.
    /// </summary>
    private RoleFacts? shown;

    public override ViewType viewType => ViewType.CityView;

    protected override SheetWords Words { get; } = new(
        Level: "OtherPropertyView_2500", Lives: "OtherPropertyView_2200", InThisLife: "OtherPropertyView_2300", EndOfLife: "OtherPropertyView_2400",
        NoCamp: "OtherPropertyView_2800", Sugar: "OtherPropertyView_2600", Salt: "OtherPropertyView_2700",
        NoAchievement: "OtherPropertyView_2900", NoMedal: "OtherPropertyView_3000", NoFame: "OtherPropertyView_3100");

    private ulong Id => shown?.Id ?? 0;
    private bool isBlock => ChatMode.Instance.FindBlockListById(Id) != null;
    private bool isFriend => FriendMode.Instance.findFriend(Id) != null;

    public void updatePanel()
    {
        // Without a loaded player the page keeps what it showed before.
        if (!IsOpened || RoleMode.Instance.Other is not { } other) return;
        Show(shown = RoleFacts.Of(other));
        updateRelation();
    }

    public void ShowProperty() => updatePanel();

    protected override void Fill() => updateRelation();

    /// <summary>The button says what it will do.</summary>
    public void updateRelation() =>
        btnFriend.label!.Text = Word(isBlock ? "OtherPropertyView.Unblock" : isFriend ? "OtherPropertyView.Unfriend" : "PlayerActions.Befriend");

    public string RoleVoAttrFormat(int type) => shown == null ? "" : VoUtils.RoleAttrFormat(shown.Attributes, type, true);

    public void OnFlowerClick(SceneObject? go = null)
    {
        // Copied before the views close, so nothing that closing does to this page can change who
        // gets the flowers.
        var id = Id;
        ViewManager.CloseAllView(force: false);
        FlowerView.Instance.OpenView(id);
    }

    protected override void Init()
    {
        base.Init();
        showsInfo.Value = true;
        btnGuild.onClick = _ => GuildJoinView.Instance.OpenViewById(shown?.GuildId ?? 0);
        btnFriend.onClick = onAddOrDeleteClick;
        btnFlower.onClick = _ => FlowerView.Instance.OpenView(Id);
        btn_personalZone.onClick = _ =>
        {
            CommunityView.Instance.OpenView(Id, false);
            OtherInfoView.Existing?.CloseView();
        };
    }

    protected override void HandleAfterOpenView() => updatePanel();

    private void onAddOrDeleteClick(SceneObject go)
    {
        if (shown is not { } other) return;
        // The block is tested first: for a friend who is also blocked, one click lifts the block
        // and leaves the friendship alone.
        if (isBlock) ChatView.Instance.RemoveBlock(other.Id);
        else if (!isFriend) FriendControl.Instance.SendFriendAskInfo(other.Id);
        else WhileOpen.Choose(Word("OtherPropertyView_1900", Label.Verbatim(other.Name)), () =>
        {
            // other was captured at the click, so a refresh while the question is open does not
            // change who is removed.
            FriendControl.Instance.SendDeleteFriendInfo(other.Id);
            OtherInfoView.Existing?.CloseView();
        });
    }
}
