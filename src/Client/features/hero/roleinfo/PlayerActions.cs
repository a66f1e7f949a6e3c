namespace com.game.module.Role;

/// <summary>What one can do with another player, by the names of the buttons that every menu on a player gives them.</summary>
public static class PlayerActions
{
    private static readonly (string Node, Action<ulong> Do)[] All =
    [
        ("btn_xiangxi", static id => OtherInfoView.Instance.OpenView(id)),
        ("btn_siliao", static id => ChatMode.Instance.TalkTo(id)),
        ("btn_flower", static id => FlowerView.Instance.OpenView(id)),
        ("btn_PersonalZone", static id => CommunityView.Instance.OpenView(id, false)),
    ];

    /// <summary>Points the buttons that a menu has at a player; call it whenever the menu opens.</summary>
    /// <param name="done">Follows each action: most menus close.</param>
    public static void Bind(SceneObject menu, ulong id, Action done)
    {
        foreach (var (node, action) in All)
            menu.Get<Button>(node)?.onClick = _ =>
            {
                action(id);
                done();
            };
        if (menu.Get<Button>("btn_add") is { } befriend) Bind(befriend, id, done);
    }

    /// <summary>Nobody is offered a friend whom he has.</summary>
    private static void Bind(Button befriend, ulong id, Action done)
    {
        befriend.label?.Text = Word(IsFriend() ? "PlayerActions.Friend" : "PlayerActions.Befriend");
        befriend.onClick = _ =>
        {
            if (IsFriend())
            {
                MessageManager.Show(Word("PlayerMenuView_100"));
                return;
            }
            FriendControl.Instance.SendFriendAskInfo(id);
            done();
        };

        bool IsFriend() => FriendMode.Instance.findFriend(id) != null;
    }
}
