/*
 * Lists the rooms open to a challenge, followed by empty places from which a new one can be
 * created. While open it asks for the list at once and then every 5 seconds; Fill makes rows from
 * what PVPPKMode holds.
 */
namespace com.game.module.PVPPK;

/// <summary>The rooms that wait for a challenger, and free places to open one.</summary>
public sealed partial class PVPPKView : WindowView<PVPPKView>
{
    private const int LeastRows = 8, RefreshSeconds = 5;

    [Child] private Button rule;
    [Child("panel/grid")] private RowList roomList;

    public override string url => "UI/PVPPK/PKView.assetbundle";
    public override ViewType viewType => ViewType.CityView;

    protected override void Init() => rule.onClick = static _ => RulesView.instance.ShowWindow(UIGuideConst.UI_PVPPK);

    protected override void HandleAfterOpenView() => WhileOpen.Every(RefreshSeconds, PVPPKControl.Instance.ReqRoomList, first: 0);

    protected override void Fill()
    {
        var rooms = PVPPKMode.Instance.roomList;
        // Three rooms get five empty places to reach eight rows; eight or more get one, so there
        // is always a place to create a room.
        PPkRoom?[] places = [.. rooms, .. new PPkRoom?[Math.Max(LeastRows - rooms.Count, 1)]];
        roomList.Show(places, static (PVPPKRoomListItem row, PPkRoom? room) => row.SetInfo(room));
    }
}

/// <summary>A room, or a place for one.</summary>
public sealed class PVPPKRoomListItem : ListRow
{
    public void SetInfo(PPkRoom? info)
    {
        Show("state_pk", info != null);
        Show("btn_createRoom", info == null);
        OnClick("btn_createRoom", PVPPKControl.Instance.ReqCreateRoom);
        // An empty place ends here, as the challenge handler below needs the id of a room.
        if (info == null) return;
        Text("state_pk/lab_owner", Captioned("PVPPKRoomListItem_100", Verbatim(info.name)));
        Text("state_pk/lab_fight", Captioned("PVPPKRoomListItem_200", info.fightPoint));
        OnClick("state_pk/btn_challenge", () => PVPPKControl.Instance.ReqJoinRoom(info.id));
    }

    internal static string Captioned(string key, object value) => StringUtils.Format(ColorConst.Attr_Format, Word(key), value);
}
