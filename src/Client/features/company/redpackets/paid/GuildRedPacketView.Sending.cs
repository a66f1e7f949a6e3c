/*
 * Lets the owner of a paid packet choose how many shares it is split into, and sends it.
 * OpenSendRedWindow sets everything up anew for the packet it is given: the bounds from the size
 * of the guild, the buttons and the send action. InitSendWindow keeps the window hidden until
 * then.
 */
namespace com.game.module.RedPackets;

// The small window in which the owner of a packet chooses the number of its shares.
public sealed partial class GuildRedPacketView
{
    private const int FewestShares = 5;

    [Child("sendwin")] private SceneObject m_sendwindow;
    [Child("sendwin/btn_close")] private Button btn_closeSending;
    [Child("sendwin/lab_RedValue")] private Label lab_redValue;
    [Child("sendwin/lab_RedSize")] private Label lab_redSize;
    [Child("sendwin/lab_rednum")] private Label lab_redNum;
    [Child("sendwin/btn_red")] private Button btn_SendRed;
    [Child("sendwin/btn_add")] private Button btn_SendAdd;
    [Child("sendwin/btn_send")] private Button btn_sendButton;

    public void OpenSendRedWindow(PGuildRedPacket info)
    {
        // Without the guild's data there is no upper bound, so the window does not open.
        if (GuildMode.Instance.GetGuildItem(MeVo.instance.guildId) is not { } guild) return;
        var most = Math.Min(guild.info.memberNum + guild.other.studentNum, byte.MaxValue); // the count travels as one byte
        // A small guild lowers the minimum: 3 people give 3 for both bounds, while 40 members and
        // 10 students give 5 to 50.
        var least = Math.Min(FewestShares, most);
        var shares = new StepField(lab_redNum) { Value = least };
        // btn_SendRed takes one share away and btn_SendAdd adds one. Assigning the handlers
        // replaces those of the packet before, along with its bounds.
        shares.StepBy(1, btn_SendRed, () => least, btn_SendAdd, () => most);
        lab_redSize.Text = Word("GuildRedPacketView_800", info.money);
        lab_redValue.Text = $"{info.money}";
        btn_sendButton.onClick = _ =>
        {
            // The number stands in a label, which cannot be typed into, so it is a whole number
            // between the bounds and fits into a byte.
            Mode.SendRedPacketSend(info.packetId, (byte)shares.Value!, Word("GuildRedPacketView_700"));
            m_sendwindow.SetActive(false);
        };
        m_sendwindow.SetActive(true);
    }

    private void InitSendWindow()
    {
        m_sendwindow.SetActive(false);
        btn_closeSending.onClick = _ => m_sendwindow.SetActive(false);
    }
}
