namespace com.game.module.Zone;

/// <summary>One message of a zone's guest book.</summary>
[InTemplate(PersonalZoneView.Template, "messages/grid/item")]
public sealed partial class MsgItem : ListRow
{
    public enum Mode { Normal, Del }

    private const int FaceSize = 24;

    [Child("time")] private Label labelTime;
    [Child("content")] private Label labelContent;

    private ulong roleId;

    public uint id { get; private set; }

    public void SetInfo(PZoneMessage message)
    {
        id = message.id;
        roleId = message.roleId;
        Stripe();
        Icon("head", RoleMode.Instance.GetPlayerHeadSpriteName(message.job));
        Text("name", Verbatim(message.name));
        labelTime.Text = TimeUtil.GetTimeYyyymmddHhmm(message.time);
        LiuYanItem.ShowWords(labelContent, message, FaceSize);
        OnClick("head", onHeadClick);
        OnClick("btnDel", () => LoveControl.Instance.DelMsg(id));
    }

    public void SetMode(Mode mode)
    {
        labelTime.Transform.LocalPosition = labelTime.Transform.LocalPosition with { X = mode == Mode.Del ? 203 : 233 };
        Show("btnDel", mode == Mode.Del);
    }

    private void onHeadClick()
    {
        ViewManager.CloseAllView(force: false);
        if (roleId == MeVo.instance.Id) RoleView.Instance.OpenProView();
        else OtherInfoView.Instance.OpenView(roleId);
    }
}
