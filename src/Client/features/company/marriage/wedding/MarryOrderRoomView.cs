using static com.game.consts.StoreShopConst;
using static com.game.module.marry.MarryWords;

namespace com.game.module.marry;

/// <summary>The day's hours for a wedding: books a free one, or gives the couple's own back.</summary>
public sealed partial class MarryOrderRoomView : WindowView<MarryOrderRoomView>
{
    /// <summary>The server tells the first two. Rooms in any other state are not shown.</summary>
    private const byte Free = 0, Taken = 1, Ours = 8;

    private const int Columns = 4;

    [Child] private Button btn_close;
    [Child("timeList/grid")] private RowList grid;
    [Child("btn_ok")] private Button btnOk;
    [Child("btn_cancel")] private Button btnCancel;
    [Child] private SceneObject none;

    private byte type = 1;
    private ushort selectId;

    public override string url => "UI/Marry/MarryOrderRoom.assetbundle";

    private static MarryMode Mode => MarryMode.Instance;

    /// <param name="type">The grade, from 1.</param>
    public void OpenView(byte type)
    {
        this.type = type;
        OpenView();
    }

    public void OnOrder(SceneObject? go)
    {
        if (RoomOf(selectId) is not { state: Free } room || OrderMarryView.Grades.ElementAtOrDefault(type - 1) is not { } grade) return;
        var (question, currency) = (MoneyType)grade.monetype switch
        {
            MoneyType.Diamond => ("MarryOrderRoomView_200", "MarryOrderRoomView_800"),
            MoneyType.Diam_Bind or MoneyType.Diam_Bind_First => ("MarryOrderRoomView_100", "MarryOrderRoomView_900"),
            _ => default,
        };
        if (question == null) return;
        Ask(Word(question, Price(grade.diam, currency), $"[09C600]{Hour(room.time)}[-]"), () => MarryControl.Instance.OrderRoom(room.roomId, type));
    }

    public void onCancel(SceneObject? go)
    {
        if (RoomOf(Mode.MyRoomId) is { } room) Ask(Word("MarryOrderRoomView_700", Hour(room.time)), MarryControl.Instance.CancelRoom);
    }

    protected override void Init()
    {
        btnOk.onClick = OnOrder;
        btnCancel.onClick = onCancel;
        btn_close.onClick = _ => CloseView();
        grid.Clear();
    }

    protected override void AskServer() => MarryControl.Instance.GetRoomInfo();

    protected override void Fill() => ShowRooms();

    private static PMarryRoom? RoomOf(ushort id) => Mode.MarryRoomList?.Find(room => room.roomId == id);

    private void ShowRooms()
    {
        if (Mode.MarryRoomList is not { } rooms) return;
        foreach (var room in rooms) room.state = room.roomId == Mode.MyRoomId ? Ours : room.state == Ours ? Free : room.state;
        if (RoomOf(selectId) is not { state: Free or Ours }) selectId = rooms.Find(static room => room.state == Free)?.roomId ?? 0;
        grid.Show(rooms.Where(static room => room.state is Free or Taken or Ours), SetRoom);
        var isFull = !rooms.Exists(static room => room.state is Free or Ours);
        btnOk.Object.SetActive(!isFull && Mode.MyRoomId == 0 && MeVo.instance.loveId != 0);
        btnCancel.Object.SetActive(Mode.IsOrder && !Mode.IsOver);
        none.SetActive(isFull);
    }

    private void SetRoom(ListRow row, PMarryRoom room)
    {
        var (hour, isFree) = (Hour(room.time), room.state == Free);
        row.Icon("bg", (row.Index + row.Index / Columns) % 2 == 0 ? "L_suk" : "L_suk1");
        row.Text("time", room.state switch
        {
            Free => $"[9d7354]{hour}[-][09C600]{Word("MarryOrderRoomView_300")}",
            Ours => $"[9d7354]{hour}[-][FF0001]{Word("MarryOrderRoomView_400")}",
            _ => $"[aeaeae]{hour}{Word("MarryOrderRoomView_500")}",
        });
        row.Show("input", isFree);
        row.Show("hight", room.state == Ours || room.roomId == selectId && Mode.MyRoomId == 0);
        row.Show("hight/gou", isFree);
        row.Show("ours", room.state == Ours);
        row.OnClick(isFree && Mode.MyRoomId == 0 ? Select : null);

        void Select()
        {
            selectId = room.roomId;
            ShowRooms();
        }
    }
}
