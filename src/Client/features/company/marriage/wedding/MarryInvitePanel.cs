namespace com.game.module.marry;

/// <summary>Somebody in one of the lists of the invitation window.</summary>
public sealed record MarryInviteData(ulong id, string txt, byte job, int lvl, bool isOnline, string customIcon = "", byte state = MarryInviteData.NotInvited)
{
    public const byte NotInvited = 0, Invited = 1, CameIn = 2;
}

/// <summary>Draws such a list.</summary>
public sealed class MarryInvitePanel(RowList grid)
{
    private const float TimeToNotice = 0.5f;

    private ListRow? pressed;
    private double pressedAt;

    /// <param name="more">Fetches the next page, if there is one.</param>
    public void SetData(IEnumerable<MarryInviteData> list, Action? more = null) => grid.Show(list.OrderBy(static one => !one.isOnline), Show, more);

    private void Show(ListRow row, MarryInviteData one)
    {
        row.Text("name", Verbatim(one.txt));
        RoleRebornControl.setLvView(one.lvl, row.FindChild("reborn")!, row.FindChild("noReborn")!, "[FFFFFF]");
        row.Get<HeadSpriteIcon>("head").SetInfo(one.id, one.job, one.customIcon);
        row.Get<Sprite>("head").Grey = row.Get<Picture>("head").Grey = !one.isOnline;
        var (button, isOpen) = (row.Get<Button>("btn_ok"), one.state == MarryInviteData.NotInvited);
        button.isEnabled = isOpen;
        button.label!.Text = Word(isOpen ? "MarryInvitePanel_100" : "MarryInvitePanel_200");
        row.Show("btn_ok", one.state != MarryInviteData.Invited);
        row.OnClick("btn_ok", isOpen ? () => Invite(row, one.id) : null);
    }

    /// <summary>Who is invited leaves the list, and the next one comes under the pointer: a second press so soon is not meant for that one.</summary>
    private void Invite(ListRow row, ulong id)
    {
        if (row == pressed && Clock.RealTime < pressedAt + TimeToNotice) return;
        pressed = row;
        pressedAt = Clock.RealTime;
        MarryControl.Instance.InvitePlayer(id);
    }
}
