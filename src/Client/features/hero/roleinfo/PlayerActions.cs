namespace com.game.module.Role;

/// <summary>What one can do with another player, by the names of the buttons that every menu on a player gives them.</summary>
public static class PlayerActions
{
    private static readonly (string Node, Action<ulong> Do)[] All =
    [
        ("btn_xiangxi", static id => OtherInfoView.Instance.OpenView(id)),
        ("btn_siliao", static id => ChatMode.Instance.TalkTo(id)),
        ("btn_add", static id => FriendControl.Instance.SendFriendAskInfo(id)),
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
    }
}
