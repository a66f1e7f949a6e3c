using static com.game.module.RedPackets.RedPacketReplayMode;

namespace com.game.module.RedPackets;

/// <summary>A room of the relay: the page of the turn that the server has called, beside the rounds so far.</summary>
public sealed partial class RedPacketReplayRoomView : WindowView<RedPacketReplayRoomView>
{
    public enum ViewType { Ready, Waiting, Giving, Robbing, Result }

    public const string Template = "UI/RedPacketReplay/RedPacketReplayRoomView.assetbundle";

    [Child] private SceneObject ready, giving, robbing, result;
    [Child("waiting")] private SceneObject waitingPage;
    [Child] private Button btnExchange, btn_liaotian;
    [Child("ingotNum")] private Label labelIngotNum;
    [Child("title")] private Label labelTitle;
    [Child("records/items")] private RowList grids;

    private ViewType vType;

    public override string url => Template;
    public override int panelID => UIGuideConst.UI_RED_PACKET_REPLAY_ROOM;
    public override bool IsShowMoney => true;

    private static RedPacketReplayMode Mode => RedPacketReplayMode.Instance;

    public void OpenView(ViewType type)
    {
        vType = type;
        base.OpenView();
    }

    public override void OpenView() => Log.Error("请调用OpenView(ViewType.xxx)");

    /// <summary>Who closes the window leaves the room.</summary>
    public override void CloseView()
    {
        var wasOpen = IsOpened;
        base.CloseView();
        if (!wasOpen) return;
        if (Mode.IsInRoom()) RedPacketReplayControl.Instance.Exit();
        RedPacketReplayEnterView.Instance.OpenView();
    }

    public override void Clear()
    {
        base.Clear();
        SubReadyView.Existing?.Clear();
        SubWaitingView.Existing?.Clear();
        SubGivingView.Existing?.Clear();
        SubRobbingView.Existing?.Clear();
        SubResultView.Existing?.Clear();
    }

    public void show(ViewType type)
    {
        SubReadyView.Instance.Open(type == ViewType.Ready);
        SubWaitingView.Instance.Open(type == ViewType.Waiting);
        SubGivingView.Instance.Open(type == ViewType.Giving);
        SubRobbingView.Instance.Open(type == ViewType.Robbing);
        SubResultView.Instance.Open(type == ViewType.Result);
    }

    public void updateIngot() => labelIngotNum.Text = $"{Mode.Ingot}";

    public void updateRecord(List<RelayRound> list)
    {
        grids.Show(list, setRecordInfo);
        if (list.Count > 0) grids.ScrollTo(list.Count - 1);
    }

    public override void RegisterUpdateHandler()
    {
        WhileOpen.Listen(Mode, () =>
        {
            show(ViewType.Ready); // the seats are told before and after a game
            OnPlayers();
        }, UPDATE_ROOM_PLAYERS);
        WhileOpen.Listen(Mode, () => updateRecord(Mode.ListRecord), UPDATE_RECORD);
        WhileOpen.Listen(Mode, updateIngot, UPDATE_INGOT);
        WhileOpen.Listen(Mode, SubRobbingView.Instance.RobSuccess, UPDATE_ROB_SUCCESS);
        WhileOpen.Listen(Mode, SubGivingView.Instance.IngotLack, UPDATE_INGOT_LACK);
        WhileOpen.Listen<Tuple_Old<ulong, byte>>(Mode, UPDATE_PLAYER_STATE, SubReadyView.Instance.UpdatePlayerState);
        OnTurn<Tuple_Old<ushort, byte, uint>>(UPDATE_GIVING_RED_PACKET, ViewType.Giving, SubGivingView.Instance.UpdateInfo);
        OnTurn<Tuple_Old<ushort, ulong, string, uint>>(UPDATE_WAITING_INFO, ViewType.Waiting, SubWaitingView.Instance.UpdateInfo);
        OnTurn<Tuple_Old<ulong, string, byte, string>>(UPDATE_RED_PACKET_INFO, ViewType.Robbing, SubRobbingView.Instance.UpdateInfo);
        OnTurn<Tuple_Old<uint, byte, List<PChainPlayer>>>(UPDATE_ROUND_RESULT_INFO, ViewType.Result, SubResultView.Instance.UpdateInfo);
    }

    protected override void Init()
    {
        SubReadyView.Instance.Go = ready;
        SubWaitingView.Instance.Go = waitingPage;
        SubGivingView.Instance.Go = giving;
        SubRobbingView.Instance.Go = robbing;
        SubResultView.Instance.Go = result;
        btnExchange.onClick = _ => RedPacketReplayExchangeView.Instance.Open(false);
        btn_liaotian.onClick = _ => ChatView.Instance.OpenTeamChatView();
        updateRecord([]);
    }

    protected override void HandleAfterOpenView()
    {
        show(vType);
        updateIngot();
        OnPlayers();
    }

    protected override void HandleBeforeCloseView() => SubGivingView.Existing?.Open(false); // and with it its question

    private void OnPlayers()
    {
        SubReadyView.Instance.UpdatePlayers(Mode.ListRoomPlayer);
        labelTitle.Text = Word("RedPacketReplayRoomView_100", Mode.RoomId);
    }

    private void OnTurn<T>(int code, ViewType page, Action<T> fill) => WhileOpen.Listen<T>(Mode, code, turn =>
    {
        show(page);
        fill(turn);
    });

    private static void setRecordInfo(ListRow row, RelayRound record)
    {
        var header = Word("RedPacketReplayRoomView_300", Verbatim(record.Sender), Amount(record.Total));
        var grabbers = record.Grabbers.Select(player =>
            $"{Verbatim(player.name)}：{Amount(player.grabSilver)}{(player.id == record.BestId ? Word("RedPacketReplayRoomView_400") : "")}");
        row.Stripe();
        row.Text("round", Word("RedPacketReplayRoomView_200", record.Round));
        row.Text("info", string.Concat(grabbers.Prepend(header).Select(static line => ColorUtils.GetColorText("[ffffff]", line) + "\n")));

        static string Amount(uint ingots) => ColorUtils.GetColorText("[5b3818]", $"{ingots}");
    }
}
