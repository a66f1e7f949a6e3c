/*
 * Lists the paid packets sent to the guild on the left and, after a click on one, its grabbers on
 * the right. Opening clears the left list and asks for page 1; the mode answers with updates that
 * OnUpdate tells apart by the type of their message. The sent pages are collected in this view,
 * because the mode does not keep those of the guild. A click asks for the luck list and slides the
 * right half out without waiting for it.
 */
namespace com.game.module.RedPackets;

/// <summary>The paid packets that the player has sent to the guild, and who has grabbed what of one of them.</summary>
[InTemplate(GuildRedPacketView.Template, "sousuowin")]
public sealed partial class GuildRedPacketMySendView : BaseView<GuildRedPacketMySendView>
{
    private const GuildRedPacketMode.RedPacketChannel Guild = GuildRedPacketMode.RedPacketChannel.GUILD;

    [Child("left")] private SceneObject m_leftObj;
    [Child("right")] private SceneObject m_rightObj;
    [Child("left/btn_close")] private Button btnClose;
    [Child("right/btn_close")] private Button btnCloseLuck;
    [Child("left/content/grid")] private RowList m_leftGrid;
    [Child("right/content/grid")] private RowList m_rightGrid;
    [Child("right/lab_money")] private Label lab_money;
    [Child("right/lab_getvalue")] private Label lab_getvalue;

    /// <summary>
    /// Gathers the pages as they come, so that the grid can show all of them as one list and ask
    /// for the next.
    /// </summary>
    private readonly PagedList<PSendPayRedPacket> sent = new();
    private SlidingHalves halves = null!;

    public override ViewLayer layerType => ViewLayer.MiddleLayer;

    private static GuildRedPacketMode Mode => GuildRedPacketMode.Instance;

    public override void RegisterUpdateHandler() => WhileOpen.Listen(Mode, OnUpdate);

    protected override void Init()
    {
        // Has to happen while both halves stand where the template put them, since those places
        // are noted here.
        halves = new(m_leftObj, m_rightObj);
        btnClose.onClick = _ => CloseView();
        btnCloseLuck.onClick = _ => halves.SlideIn();
    }

    protected override void HandleAfterOpenView()
    {
        halves.Reset();
        // No row is selected; an index left from the last opening would mark a row nobody has
        // clicked.
        m_leftGrid.Selected = -1;
        m_leftGrid.Clear();
        Mode.SendRedPacketMySendInfo(Guild, 1);
    }

    private void OnUpdate(object sender, int code, object? param)
    {
        // No check of the channel is needed, as the mode forwards such pages for the guild alone.
        // A page that Take turns down leaves the grid as it is.
        if (param is PayRedPacketShowRoleLuckMsg_113_6 luck) ShowLuck(luck);
        else if (param is PayRedPacketSendInfoMsg_113_7 page && sent.Take(page.page, page.totalPage, page.list))
            m_leftGrid.Show(sent.list, ShowSent, sent.Next(static next => Mode.SendRedPacketMySendInfo(Guild, next)));
    }

    private void ShowSent(ListRow row, PSendPayRedPacket packet)
    {
        row.Stripe();
        row.Text("lab_title", Word("GuildRedPacketMySendView_100", TimeUtil.GetTimemmddHhmm2(packet.time)));
        row.Text("lab_txt", Word("GuildRedPacketMySendView_200", packet.recvNum, packet.packetNum));
        row.Text("lab_RedValue", packet.money);
        row.OnClick(() =>
        {
            m_leftGrid.Selected = row.Index;
            lab_money.Text = Word("GuildRedPacketMySendView_300", packet.money);
            // The count and the rows are emptied before the request, so that the former packet's
            // grabbers do not stand under this packet's total until the answer comes.
            lab_getvalue.Text = "";
            m_rightGrid.Clear();
            Mode.SendRedPacketLuckList(packet.packetId, 1);
            // Does nothing when the right half is already out, so a click on another row just
            // changes its contents.
            halves.SlideOut();
        });
    }

    private void ShowLuck(PayRedPacketShowRoleLuckMsg_113_6 luck)
    {
        lab_getvalue.Text = Word("GuildRedPacketMySendView_400", luck.recvNum, luck.totalNum);
        m_rightGrid.Show(luck.list, (row, grabber) =>
        {
            row.Stripe();
            row.Text("lab_title", $"{Verbatim(grabber.name)}\n{TimeUtil.GetTimemmddHhmm2(grabber.time)}");
            row.Text("lab_RedValue", grabber.diam);
            // Marks the row of the grabber whom the message names as best.
            row.Show("lab_txt", grabber.roleId == luck.bestId);
        });
    }
}
