using static com.game.module.RedPackets.RedPacketReplayControl;

namespace com.game.module.RedPackets;

/// <summary>The lobby of the relay: its rooms side by side, three in view.</summary>
[Guide(UIGuideConst.UI_RED_PACKET_REPLAY_ENTER)]
public sealed partial class RedPacketReplayEnterView : WindowView<RedPacketReplayEnterView>
{
    private const int InView = 3;

    [Child] private Button btnFastJoin, btnCreate, btnExchange, btnLeft, btnRight;
    [Child("ingotNum")] private Label labelIngot;
    [Child("rooms")] private ScrollView svRooms;
    [Child("rooms/grids")] private RowList rooms;
    [Child("rooms/grids")] private Grid grids;

    /// <summary>Where the strip stands when its first room is in view.</summary>
    private float panelX;

    public override string url => "UI/RedPacketReplay/RedPacketReplayEnterView.assetbundle";
    public override int panelID => UIGuideConst.UI_RED_PACKET_REPLAY_ENTER;
    public override bool IsShowMoney => true;

    private static RedPacketReplayMode Mode => RedPacketReplayMode.Instance;
    private static RedPacketReplayControl Control => RedPacketReplayControl.Instance;

    public void updateRooms(List<PChainRoom>? list)
    {
        var areFirst = rooms.Count == 0;
        rooms.Show(list ?? [], setRoomInfo);
        rooms.ScrollToStartIfNew();
        if (areFirst) panelX = svRooms.Transform.LocalPosition.X;
    }

    public void scrollLeft() => Scroll(-1);

    public void scrollRight() => Scroll(1);

    public override void RegisterUpdateHandler() => WhileOpen.Listen(Mode, OnRooms, RedPacketReplayMode.UPDATE_ROOMS);

    protected override void Init()
    {
        btnFastJoin.onClick = _ => Control.Join(JoinType.Fast, 0);
        btnCreate.onClick = _ => Control.Join(JoinType.Create, 0);
        btnExchange.onClick = _ => RedPacketReplayExchangeView.Instance.Open(true);
        btnLeft.onClick = _ => scrollLeft();
        btnRight.onClick = _ => scrollRight();
    }

    /// <summary>Nothing is shown until the rooms have come.</summary>
    protected override void HandleAfterOpenView() => gameObject!.SetActive(false);

    protected override void AskServer() => Control.GetRoomInfo();

    private void OnRooms()
    {
        gameObject!.SetActive(true);
        updateRooms(Mode.ListRoom);
    }

    protected override void Fill() => labelIngot.Text = $"{Mode.Ingot}";

    private static void setRoomInfo(ListRow row, PChainRoom room)
    {
        row.Text("count", Word("RedPacketReplayEnterView_100", room.num, room.maxNum));
        row.Text("num", Word("RedPacketReplayEnterView_200", room.id));
        row.OnClick("btn", () => Control.Join(JoinType.Normal, (ushort)room.id));
    }

    private void Scroll(int by)
    {
        var place = svRooms.Transform.LocalPosition;
        var first = Math.Clamp((int)Math.Round((panelX - place.X) / grids.CellWidth) + by, 0, Math.Max(0, rooms.Count - InView));
        SpringPanel.Begin(svRooms.Object, new(panelX - first * grids.CellWidth, place.Y, 0));
    }
}
