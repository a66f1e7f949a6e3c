/*
 * Shows the packet held in data, either closed with its grab button or opened with the result, and
 * next to it the list of who got how much. A caller hands a packet to one of the OpenView
 * overloads, and HandleAfterOpenView draws it. The grab button merely sends a request; the answer
 * changes the model first and then calls ShowTweenScale, which draws again from data. Pages of the
 * luck list are kept by the mode that fits the packet's type, and showEveryOneLucky reads them
 * from there. The slides between the two states of the window are left to SlidingHalves.
 */
using System.Numerics;

namespace com.game.module.RedPackets;

/// <summary>One packet: closed, with its button, or open, with what was in it. Everybody's luck slides out beside it.</summary>
public sealed partial class RedPacketRobView : WindowView<RedPacketRobView>
{
    private const float PopFrom = 0.7f, PopSeconds = 0.2f;

    [Child("left")] private SceneObject leftGo;
    [Child("right")] private SceneObject rightGo;
    [Child("left/btn_close")] private Button btnClose;
    [Child("left/head")] private Sprite headSp;
    [Child("left/rob")] private SceneObject robGo;
    [Child("left/rob/name")] private Label txtName;
    [Child("left/rob/desc")] private Label txtDesc;
    [Child("left/rob/content")] private Label txtContent;
    [Child("left/rob/btn_action")] private Button btnRob;
    [Child("left/rob/seeOther")] private Button seeOther1;
    [Child("left/alert")] private SceneObject alertGo;
    [Child("left/alert/seeOther")] private Button seeOther2;
    [Child("left/alert/title")] private Label txtTitle;
    [Child("left/alert/content")] private Label txtContent2;
    [Child("left/alert/num")] private Label txtMoney;
    [Child("left/alert/icon")] private SceneObject diam_icon;
    [Child("left/alert/over")] private SceneObject txtOver;
    [Child("left/alert/btn_flower")] private Button btnFlower;
    [Child("left/alert/btn_onekey")] private Button btnOnekey;
    [Child("right/money")] private Label txtTotalMoney;
    [Child("right/num")] private Label txtLeftCount;
    [Child("right/ScrollView/Grid")] private RowList grid;

    /// <summary>
    /// Made in Init, because its constructor notes where the template puts both halves; it has to
    /// exist before anything slides.
    /// </summary>
    private SlidingHalves halves = null!;
    /// <summary>
    /// Set when a grab is sent and cleared by the next redraw, so AskServer can tell whether an
    /// answer is still due.
    /// </summary>
    private bool awaitsShare;

    /// <summary>The model's own record, which it changes when a grab has ended.</summary>
    private PRecvRedPacket data = new();

    public override string url => "UI/RedPacket/RedPacketRobView.assetbundle";
    public override ViewType viewType => ViewType.CityView;

    private static RedPacketMode Mode => RedPacketMode.Instance;
    private static GuildRedPacketMode Paid => GuildRedPacketMode.Instance;
    private bool IsPayRedPacket => RedPacketKinds.IsPaid(data.type);

    /// <summary>
    /// The record is stored first, since opening draws from it.
    /// </summary>
    public void OpenView(PRecvRedPacket _data)
    {
        data = _data;
        OpenView();
    }

    /// <summary>
    /// Copies the paid record into the common shape, so that one drawing path serves both. Channel
    /// 0 becomes World, any other channel Guild.
    /// </summary>
    public void OpenView(PRecvPayRedPacket _data) => OpenView(new PRecvRedPacket
    {
        packetId = _data.packetId, type = (byte)(_data.channel != 0 ? RedPacketType.Guild : RedPacketType.World), roleId = _data.roleId, job = _data.job,
        name = _data.name, diam = _data.diam, recvState = _data.recvState, time = _data.time, money = _data.money, packetNum = _data.packetNum,
        blessWords = _data.blessWords,
    });

    /// <summary>A grab has ended.</summary>
    public void ShowTweenScale()
    {
        // The answer can come after the window was closed or before its widgets are there, and
        // then there is nothing to draw on.
        if (!IsOpened || !isInited) return;
        // The left half jumps to 70% of its size and grows back to full in 0.2 seconds, unscaled
        // by game time, while the new state is already drawn on it.
        leftGo.Transform.LocalScale = new(PopFrom, PopFrom, 1);
        Tweens.Scale(leftGo, Vector3.One, PopSeconds).IgnoreTimeScale();
        HandleAfterOpenView();
    }

    public void ShowEveryOneLucky(RedPacketShowRoleLuckMsg_54_6 luckyData) => showEveryOneLucky(luckyData.page == 1);

    public void ShowEveryOneLucky(PayRedPacketShowRoleLuckMsg_113_6 luckyData) => showEveryOneLucky(luckyData.page == 1);

    public override void RegisterUpdateHandler()
    {
        WhileOpen.Listen(Mode, showBlessWords, RedPacketMode.UPDATE_CODE_5);
        // The type of the message picks out the luck pages; other news of the paid mode is passed
        // over.
        WhileOpen.Listen(Paid, (_, _, param) =>
        {
            if (param is PayRedPacketShowRoleLuckMsg_113_6 page) ShowEveryOneLucky(page);
        });
    }

    protected override void Init()
    {
        halves = new(leftGo, rightGo);
        btnClose.onClick = _ => CloseView();
        btnRob.onClick = _ => onRobClick();
        btnOnekey.onClick = _ => onOneKey();
        seeOther1.onClick = seeOther2.onClick = _ => onSeeOtherClick();
        // The head and the name in either state lead to the sender's menu.
        foreach (var sender in (Widget[])[headSp, txtName, txtTitle]) sender.Get<UIWidgetContainer>()!.onClick = _ => onNameClick();
        btnFlower.onClick = _ =>
        {
            // The packet stays open when the flower window declines to open.
            if (FlowerView.Instance.OpenView(data.roleId)) CloseView();
        };
    }

    /// <summary>A grab whose answer was lost has brought its share all the same.
    /// The packet is drawn as it is now, since nothing opens on the way back to the map.</summary>
    protected override void AskServer()
    {
        if (!awaitsShare) return;
        // Cleared before asking, so that one lost answer leads to one question.
        awaitsShare = false;
        if (IsPayRedPacket) WhileOpen.Ask<PayRedPacketPacketDetailMsg_113_5>(Module_113.write_113_5(data.packetId), _ => HandleAfterOpenView());
        else WhileOpen.Ask<RedPacketPacketInfoMsg_54_4>(Module_54.write_54_4(data.packetId), _ => HandleAfterOpenView());
    }

    /// <summary>
    /// Draws everything from data, and serves both a fresh opening and the end of a grab. Any
    /// redraw also ends the wait for a share.
    /// </summary>
    protected override void HandleAfterOpenView()
    {
        awaitsShare = false;
        // Puts the left half back in the middle and hides the right one, so the luck list of the
        // packet shown before does not stay beside this one.
        halves.Reset();
        var (name, kind) = (Verbatim(data.name), Mode.GetTypeDesc((RedPacketType)data.type));
        txtName.Text = name;
        txtDesc.Text = Word("RedPacketRobView_100", kind);
        txtTitle.Text = Word("RedPacketRobView_200", name, kind);
        headSp.SpriteName = RoleMode.Instance.GetPlayerHeadSpriteName(data.job);
        showBlessWords();
        txtMoney.Text = $"{data.diam}";
        // The amount with its icon and the "over" mark exclude each other: 88 diamonds show "88"
        // and the icon, 0 shows the mark instead.
        txtMoney.Object.SetActive(data.diam > 0);
        diam_icon.SetActive(data.diam > 0);
        txtOver.SetActive(data.diam == 0);
        // State 1, CanGet, shows the closed packet; 2, 3 and 4 show the opened one. The next line
        // reads back what was just set, so exactly one of the two is visible.
        robGo.SetActive(data.recvState == (byte)RedPacketStatus.CanGet);
        alertGo.SetActive(!robGo.ActiveSelf);
    }

    /// <summary>
    /// Writes the words into both states, so that they are right whichever is visible; an empty
    /// blessing gets the standard one.
    /// </summary>
    private void showBlessWords() => txtContent.Text = txtContent2.Text = data.blessWords == "" ? Word("RedPacketRobView_500") : Verbatim(data.blessWords);

    private void showEveryOneLucky(bool Reposition)
    {
        if (!IsOpened || !isInited) return;
        halves.SlideOut();
        var luck = IsPayRedPacket ? Paid.EveryOneLuckyData : Mode.EveryOneLuckyData;
        // The list belongs to the mode and carries its own packetId. Unless that is the packet on
        // show, labels and rows stay as they are, so one packet's grabbers are not listed under
        // another.
        if (luck.packetId != data.packetId) return;
        txtTotalMoney.Text = Word("RedPacketRobView_300", ColorConst.Color1Text($"{data.money}"));
        txtLeftCount.Text = Word("RedPacketRobView_400", luck.recvNum, luck.totalNum);
        // The last argument tells the grid how to ask for the page that follows, through
        // AskForLuck.
        grid.Show(luck.list, (row, grabber) =>
        {
            row.Stripe();
            row.Text("name", Verbatim(grabber.name));
            row.Text("num", grabber.diam);
            row.Text("time", TimeUtil.GetTimeYyyymmddHhmmss2(grabber.time));
            row.Show("best", grabber.roleId == luck.bestId);
            row.OnClick("name", () => PlayerMenuView.Instance.OpenView(grabber.roleId, grabber.name));
        }, luck.Next(AskForLuck));
        // True for page 1 alone, so that a further page does not throw the reader back to the top.
        if (Reposition) grid.ScrollToStartIfNew();
    }

    private void AskForLuck(byte page)
    {
        if (IsPayRedPacket) Paid.SendRedPacketLuckList(data.packetId, page);
        else RedPacketControl.Instance.request6(data.packetId, page);
    }

    private void onSeeOtherClick()
    {
        // Sliding in needs no server. Sliding out waits for the answer to page 1, since
        // showEveryOneLucky does it.
        if (halves.IsOut) halves.SlideIn();
        else AskForLuck(1);
    }

    private void onRobClick()
    {
        awaitsShare = true;
        if (IsPayRedPacket) Paid.SendRedPacketGrab(data.packetId);
        else RedPacketControl.Instance.request9(data.packetId);
    }

    private void onNameClick()
    {
        // The player's own name opens no menu.
        if (data.roleId != MeVo.instance.Id) PlayerMenuView.Instance.OpenView(data.roleId, data.name);
    }

    private void onOneKey()
    {
        CloseView();
        // With the records already on show the grabbing starts at once. Otherwise the window opens
        // on its records, and false keeps it from grabbing by itself.
        if (RedPacketView.Existing is { ShowsRecords: true }) RedPacketControl.Instance.AutoGetRedPacket();
        else RedPacketView.Instance.OpenView(RedPacketSubViewType.record, false);
    }
}
