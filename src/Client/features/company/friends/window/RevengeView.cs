namespace com.game.module.Friends;

/// <summary>Those who have struck the player down. All one can do here is forgive.</summary>
[InTemplate(FriendView.Template, "revenge")]
public sealed partial class RevengeView : SimpleView
{
    [Child("panel/grid")] private RowList enemies;

    public override void Show()
    {
        base.Show();
        HideAllItems();
    }

    protected override void AskServer() => FriendControl.Instance.RequestRevengeInfo();

    public void HideAllItems() => enemies.Clear();

    public void UpdateList() => enemies.Show(FriendMode.Instance.revengeList, (row, enemy) =>
    {
        row.Stripe();
        row.Text("name", Verbatim(enemy.name));
        row.Text("guilde", enemy.guildName == "" ? Word("RevengeView_100") : Verbatim(enemy.guildName));
        row.Text("value", enemy.hate);
        row.Text("grade", LanguageManager.WithUnit(RoleRebornMode.GetRebornAndLv((int)enemy.lvl), "RevengeView_200"));
        row.Text("powervalue", enemy.fightpoint);
        FramedHead.Show(row.FindChild("btn_head")!, enemy.roleId, enemy.job, enemy.customIcon, enemy.photoFrame);
        row.OnClick("btn", () => WhileOpen.Choose(Word("RevengeView_300", Verbatim(enemy.name)), () => FriendControl.Instance.RequestDeleteRevenge(enemy.roleId)));
    });

    public void DataUpdate(object send, int code)
    {
        if (code is FriendMode.UPDATE_REVENGE_INFO or FriendMode.DELETE_REVENGE_INFO) UpdateList();
        if (code == FriendMode.UPDATE_REVENGE_INFO) enemies.ScrollToStartIfNew();
    }

    protected override void OnRegiest() => WhileOpen.Listen(FriendMode.Instance, DataUpdate);
}
