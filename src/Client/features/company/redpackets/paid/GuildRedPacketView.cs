namespace com.game.module.RedPackets;

/// <summary>The guild's paid packets, six to a page, beside the news of who has earned one.</summary>
[Guide(UIGuideConst.UI_GUILD_RED_PACKET)]
public sealed partial class GuildRedPacketView : WindowView<GuildRedPacketView>
{
    public const string Template = "UI/Guild/GuildRedPacketView.assetbundle";
    private const int PerPage = 6;

    /// <summary>The type of a packet that one payment has earned; the others are for many.</summary>
    private const byte ForOnePayment = 1;

    [Child] private Button help, sousuo;
    [Child("sousuowin")] private SceneObject m_sousuowin;
    [Child("left/content/grid")] private RowList m_NoticeGrid;
    [Child("right/content/PageView")] private RowList m_PagesGrid;
    [Child("right/content/PageView")] private CenterOnChild m_centerOnchild;
    [Child("right/none")] private SceneObject m_PagesNone;
    [Child("right/pages")] private SceneObject pages;
    [Child("right/pages/number")] private Label pageNumber;
    [Child("right/pages/btn_left")] private Button btn_left;
    [Child("right/pages/btn_right")] private Button btn_right;

    private readonly PagedList<PGuildRedPacketNotice> m_RedPacketNotice = new();
    private readonly SortedList<int, List<PGuildRedPacket>> m_RedPacket = [];
    private int i_RPPageSize;

    public override string url => Template;
    public override int panelID => UIGuideConst.UI_GUILD_RED_PACKET;

    private static GuildRedPacketMode Mode => GuildRedPacketMode.Instance;

    public override void RegisterUpdateHandler() => WhileOpen.Listen(Mode, OnUpdate);

    /// <summary>The last page that is there asks for the next, and a new page is turned to: so all of them come, one after another.</summary>
    public void OnCenterFinish()
    {
        if (m_centerOnchild.CenteredObject?.Get<ListRow>() is not { } centred) return;
        var page = centred.Index + 1;
        pageNumber.Text = $"{page}/{i_RPPageSize}";
        if (page >= m_RedPacket.Count && page < i_RPPageSize) Mode.SendGetRedPacket(page + 1);
    }

    protected override void Init()
    {
        help.onClick = _ => RulesView.instance.ShowWindow(panelID);
        sousuo.onClick = _ => GuildRedPacketMySendView.Instance.OpenView();
        btn_left.onClick = _ => m_centerOnchild.Step(-1);
        btn_right.onClick = _ => m_centerOnchild.Step(1);
        m_centerOnchild.OnCentered.Add(OnCenterFinish);
        GuildRedPacketMySendView.Instance.HostIn(m_sousuowin);
        InitSendWindow();
    }

    /// <summary>The first page of packets comes to the middle, so it is asked for once.</summary>
    protected override void AskServer()
    {
        if (m_RedPacketNotice.page == 0) Mode.SendGetRedPacketNotice(1);
        if (m_RedPacket.Count == 0) Mode.SendGetRedPacket(1);
    }

    protected override void HandleBeforeCloseView() => GuildRedPacketMySendView.Existing?.CloseView();

    private void OnUpdate(object sender, int code, object? param)
    {
        switch (param)
        {
            case PayRedPacketGuildNoticeMsg_113_1 news when m_RedPacketNotice.Take(news.page, news.totalPage, news.notice, startsAnew: news.totalPage == 0):
                m_NoticeGrid.Show(m_RedPacketNotice.list, ShowNotice, m_RedPacketNotice.Next(static page => Mode.SendGetRedPacketNotice(page)));
                break;
            case PayRedPacketGuildInfoMsg_113_2 packets:
                TakePage(packets);
                break;
            case PayRedPacketSendMsg_113_3 sent:
                m_RedPacket.Values.SelectMany(static page => page).FirstOrDefault(packet => packet.packetId == sent.packetId)?.state = 1;
                ShowPages();
                break;
        }
    }

    private void TakePage(PayRedPacketGuildInfoMsg_113_2 packets)
    {
        i_RPPageSize = packets.totalPage;
        if (i_RPPageSize == 0) m_RedPacket.Clear();
        else m_RedPacket[packets.page] = packets.info;
        ShowPages();
        if (i_RPPageSize > 0) m_centerOnchild.CenterOn(m_PagesGrid[m_RedPacket.IndexOfKey(packets.page)].Object);
    }

    private void ShowPages()
    {
        m_PagesNone.SetActive(i_RPPageSize == 0);
        pages.SetActive(i_RPPageSize > 1);
        m_PagesGrid.Show(m_RedPacket.Values, (page, packets) => page.Get<RowList>("grid").Show(packets.Take(PerPage), ShowPacket));
    }

    private static void ShowNotice(ListRow row, PGuildRedPacketNotice news)
    {
        row.Stripe();
        row.Text("desc", Word("GuildRedPacketView_300", "[5b3818]", TimeUtil.GetTimemmddHhmm(news.time), Verbatim(news.name),
            Word(news.type == ForOnePayment ? "GuildRedPacketView_400" : "GuildRedPacketView_500"), news.recharge,
            ColorConst.YellowText(news.money + Word("GuildRedPacketView_600"))));
    }

    private void ShowPacket(ListRow slot, PGuildRedPacket packet)
    {
        var isOwn = packet.roleId == MeVo.instance.Id;
        var canSend = isOwn && packet.state == 0;
        slot.Text("lab_name", Verbatim(packet.name));
        slot.Icon("head", RoleMode.Instance.GetPlayerHeadSpriteName(packet.job));
        slot.Text("lab_txt", Word(packet.type == ForOnePayment ? "GuildRedPacketView_100" : "GuildRedPacketView_200", packet.recharge, packet.money));
        slot.Icon("spr_state", packet.state == 0 ? "weifafang" : "yifafang");
        slot.Text("spr_state/label", Word(packet.state == 0 ? "GuildRedPacketView.Waiting" : "GuildRedPacketView.Sent"));
        slot.Show("spr_state", !canSend);
        slot.Show("btn_send", canSend);
        slot.OnClick("btn_send", () => OpenSendRedWindow(packet));
        slot.OnClick("head", () =>
        {
            if (!isOwn) PlayerMenuView.Instance.OpenView(packet.roleId, packet.name);
        });
    }
}
