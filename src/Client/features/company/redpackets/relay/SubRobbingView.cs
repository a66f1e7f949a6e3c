namespace com.game.module.RedPackets;

/// <summary>The packet is on the table.</summary>
[InTemplate(RedPacketReplayRoomView.Template, "robbing")]
public sealed partial class SubRobbingView : SubRedPacketReplayBaseView<SubRobbingView>
{
    [Child("redpacket/name")] private Label labelName;
    [Child("redpacket/head")] private Sprite spHead;
    [Child("redpacket/btnGive")] private Button btnRob;

    /// <param name="packet">Who sends, their name and calling, the words.</param>
    public void UpdateInfo(Tuple_Old<ulong, string, byte, string> packet)
    {
        spHead.SpriteName = RoleMode.Instance.GetPlayerHeadSpriteName(packet.item3);
        labelName.Text = packet.item2 == "" ? Word("SubRobbingView_300") : Verbatim(packet.item2);
        btnRob.isEnabled = true;
        btnRob.label!.Text = Word("SubRobbingView_400");
    }

    public void RobSuccess()
    {
        if (!IsShown) return;
        btnRob.isEnabled = false;
        btnRob.label!.Text = Word("SubRobbingView_500");
        oprSuccess();
    }

    protected override void init() => btnRob.onClick = static _ => Control.Robbing();

    protected override void setCdText(bool read) => labelCd.Text = read ? Word("SubRobbingView_100") : Word("SubRobbingView_200", cdNum);
}
