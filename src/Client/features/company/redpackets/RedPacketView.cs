/*
 * Holds three tabs in one window: world and guild share the sending form, and the third lists the
 * records. OpenView notes the wanted tab, Init builds the form, the records and then the tabs, and
 * HandleAfterOpenView brings up the tab that was noted. AskServer requests the account and the
 * lists; news about the lists redraws the records, and Fill writes the account into the labels on
 * the right.
 */
namespace com.game.module.RedPackets;

/// <summary>Sends a packet to the world or the guild, and lists those that have come and gone.</summary>
[Guide(UIGuideConst.UI_GUIDE_REDPACKET)]
public sealed partial class RedPacketView : WindowView<RedPacketView>
{
    /// <summary>The tab last asked for. It outlasts the window, which is thrown away when it closes.</summary>
    [OfPlayer(RedPacketSubViewType.world)] private static RedPacketSubViewType subViewType = RedPacketSubViewType.world;

    [Child("left/function/record")] public Toggle togRecord;
    [Child("left/function/world")] private Toggle togWorld;
    [Child("left/function/guild")] private Toggle togGuild;
    [Child("title")] private Label txtTitle;
    [Child("right/btn_close")] private Button btnClose;
    [Child("right/num")] private Label txtMyNum;
    [Child("right/send")] private Label txtSend;
    [Child("right/receive")] private Label txtReceive;
    [Child("right/numedu")] private Label txtLimitNum;

    private TabHost tabs = null!;
    /// <summary>
    /// Kept on the window and not static, so unlike the tab it does not carry over to a new window.
    /// </summary>
    private bool IsRecordAutoGet;

    public override string url => "UI/RedPacket/RedPacketView.assetbundle";
    public override bool IsShowMoney => true;

    /// <summary>
    /// The toggle is read last, because it is there only once the window has been set up.
    /// </summary>
    public bool ShowsRecords => IsOpened && isInited && togRecord.Value;

    private static RedPacketMode Mode => RedPacketMode.Instance;
    private static GuildRedPacketMode Paid => GuildRedPacketMode.Instance;
    private static RedPacketControl Control => RedPacketControl.Instance;

    /// <param name="IsRecordAutoGet">Also grabs all that can be grabbed.</param>
    public void OpenView(RedPacketSubViewType type, bool IsRecordAutoGet)
    {
        // Both wishes are stored before opening, since HandleAfterOpenView reads them.
        subViewType = type;
        this.IsRecordAutoGet = IsRecordAutoGet;
        OpenView();
    }

    public override void RegisterUpdateHandler()
    {
        WhileOpen.Listen(Mode, showRedPacketRecord, RedPacketMode.UPDATE_CODE_7, RedPacketMode.UPDATE_CODE_8);
        WhileOpen.Listen(Paid, showRedPacketRecord, GuildRedPacketMode.UPDATE_WORLD);
    }

    protected override void Init()
    {
        btnClose.onClick = _ => CloseView();
        // The form and the records come before the tabs, whose callbacks write to the shares field
        // and the grid.
        InitForm();
        InitRecords();
        // World and guild name the same object and the same callback; UpdateInputMax tells them
        // apart by togGuild. The guild tab can be refused by HasGuild.
        tabs = new(WhileOpen, txtTitle,
            new(togWorld, TabPage.Of(sendRedPacketGo, UpdateInputMax), "RedPacketView_300"),
            new(togGuild, TabPage.Of(sendRedPacketGo, UpdateInputMax), "RedPacketView_400") { Allowed = HasGuild },
            new(togRecord, TabPage.Of(recordGo, OnRecordsShown), "RedPacketView_500"));
    }

    protected override void AskServer()
    {
        Control.AskForAccountAndLists();
        // The paid packets belong to another mode and need a request of their own, here for page 1
        // of the world channel.
        Paid.SendRedPacketMySendInfo(GuildRedPacketMode.RedPacketChannel.WORLD, 1);
    }

    protected override void HandleAfterOpenView()
    {
        if (subViewType == RedPacketSubViewType.record && IsRecordAutoGet) Control.AutoGetRedPacket();
        // The enum starts at 1 and the tabs at 0, so world gives 0, guild 1 and record 2. When the
        // tab cannot be shown, as for guild without a guild, the records come up instead.
        if (!tabs.Show(subViewType - RedPacketSubViewType.world)) tabs.Show(togRecord);
        // The marks are needed on the form's tabs too, where no list is drawn.
        updateTips();
    }

    private static bool HasGuild()
    {
        // Tells the player why the tab does not open; the return value is what keeps it shut.
        if (MeVo.instance.guildId == 0) MessageManager.Show(Word("RedPacketView_200"));
        return MeVo.instance.guildId != 0;
    }

    protected override void Fill()
    {
        var account = Mode.MyRedPacketInfo;
        txtMyNum.Text = $"{MeVo.instance.diamond}";
        txtSend.Text = Word("RedPacketView_1100", account.sendMoney, account.sendPacket);
        txtReceive.Text = Word("RedPacketView_1200", account.receiveDiam, account.receivePacket, account.bestLuck);
        // The same amount that the form compares with the total before it lets a packet go.
        txtLimitNum.Text = Word("RedPacketView_1300", Mode.RedPacketMoney);
    }
}
