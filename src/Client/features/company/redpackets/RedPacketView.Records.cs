/*
 * Draws the received, the sent or the paid world packets into one shared grid, depending on which
 * toggle is on. Switching a tab, showing the page and news from either mode all lead to
 * showRedPacketRecord, which also renews the marks through updateTips. Both kinds of sent packet
 * go through ShowSent, for which the paid ones are first turned into PSendRedPacket. A received
 * row opens its packet directly, while a sent row asks the server for details.
 */
namespace com.game.module.RedPackets;

// The three lists: received, sent, and the paid ones that went to the world.
public sealed partial class RedPacketView
{
    [Child("left/record")] private SceneObject recordGo;
    [Child("left/record/send")] private Toggle togSend;
    [Child("left/record/receive")] private Toggle togReceive;
    [Child("left/record/system")] private Toggle togSystem;
    [Child("left/record/autoget")] private Button autoget;
    [Child("left/record/ScrollView/Grid")] private RowList grid;

    private void InitRecords()
    {
        autoget.onClick = _ => Control.AutoGetRedPacket();
        foreach (var tab in (Toggle[])[togReceive, togSend, togSystem])
            tab.OnChange.Add(() =>
            {
                // A toggle that goes off reports a change too; drawing is left to the one that
                // went on.
                if (!tab.Value) return;
                showRedPacketRecord();
                grid.ScrollToStartIfNew();
            });
    }

    private void OnRecordsShown()
    {
        // Asks for the first page of sent packets, then draws what the mode already holds without
        // waiting; the listeners draw again when news comes.
        Control.request7(1);
        showRedPacketRecord();
        grid.ScrollToStartIfNew();
    }

    private void showRedPacketRecord()
    {
        // Received is the fallback when neither of the other toggles is on. Each list brings along
        // its own way to ask for the next page.
        if (togSend.Value) grid.Show(Mode.SendMsg.list, ShowSent, Mode.SendMsg.Next(Control.request7));
        else if (!togSystem.Value) grid.Show(Mode.RecvMsg.list, ShowReceived, Mode.RecvMsg.Next(Control.request8));
        else grid.Show(Paid.RedPacketSystemsendlist, ShowSent,
            Paid.RedPacketSystemList.Next(static page => Paid.SendRedPacketMySendInfo(GuildRedPacketMode.RedPacketChannel.WORLD, page)));
        autoget.SetActive(!togSend.Value);
        updateTips();
    }

    private void updateTips()
    {
        // A mark counts once its packet is among the known sent ones and is a paid one; a mark
        // without such a packet lights nothing.
        var sentIsNew = Mode.PayRedPacketTipsIdList.Exists(static mark => Mode.GetSendDataById(mark.key) is { } sent && RedPacketKinds.IsPaid(sent.type));
        var canGrab = Mode.RecvMsg.list.Exists(static packet => packet.recvState == (byte)RedPacketStatus.CanGet);
        togSend.SetActive("tips", sentIsNew);
        togReceive.SetActive("tips", canGrab);
        // The outer tab gathers both marks, so they can be seen while the form is open.
        togRecord.SetActive("tips", sentIsNew || canGrab);
        autoget.SetActive("hhhd", sentIsNew || canGrab);
    }

    private static void ShowReceived(ListRow row, PRecvRedPacket packet)
    {
        var state = (RedPacketStatus)packet.recvState;
        // The amount is passed for a packet already grabbed; any other state passes null, and
        // ShowPacket then shows the status text in its place.
        ShowPacket(row, packet.type, packet.time, $"【{Verbatim(packet.name)}】", "icon_bz_1", state == RedPacketStatus.HadGet ? packet.diam : null);
        row.Show("tips", state == RedPacketStatus.CanGet);
        row.Text("status", state switch
        {
            RedPacketStatus.CanGet => $"[09C600]{Word("RedPacketView_700")}[-]",
            RedPacketStatus.HadGet => $"[FFFFFF]{Word("RedPacketView_800")}[-]",
            RedPacketStatus.NoLeft => $"[FF0001]{Word("RedPacketView_900")}[-]",
            _ => $"[FF0001]{Word("RedPacketView_1000")}[-]",
        });
        // Hands over the record from the list, so that the window and this row speak of the same
        // packet.
        row.OnClick(() => RedPacketRobView.Instance.OpenView(packet));
    }

    private static void ShowSent(ListRow row, PSendRedPacket packet)
    {
        ShowPacket(row, packet.type, packet.time, Word("RedPacketView_600", packet.recvNum, packet.packetNum), "hongbao", packet.money);
        // Switched off explicitly, since the grid also serves received packets, whose rows may
        // have had the mark on.
        row.Show("tips", false);
        // Paid packets have their own request for details. The converted world ones carry type
        // WorldChongzhi (3), so they take that path.
        row.OnClick(RedPacketKinds.IsPaid(packet.type) ? () => Paid.SendRedPacketInfo(packet.packetId) : () => Control.request4(packet.packetId));
    }

    /// <param name="money">Where there is none, the state stands in its place.</param>
    private static void ShowPacket(ListRow row, byte type, uint time, string name, string icon, uint? money)
    {
        row.Stripe();
        row.Text("type", Mode.GetTypeDesc((RedPacketType)type));
        row.Text("time", TimeUtil.GetTimeYyyymmdd(time));
        row.Text("name", name);
        row.Text("money", money);
        row.Icon("money/icon", icon);
        // Money and status share one place, so exactly one of them is shown; an amount of 0 still
        // counts as money, null does not.
        row.Show("money", money != null);
        row.Show("status", money == null);
    }
}
