using static com.game.module.RedPackets.RedPacketReplayControl;

namespace com.game.module.RedPackets;

/// <summary>The five seats, before a game.</summary>
[InTemplate(RedPacketReplayRoomView.Template, "ready")]
public sealed partial class SubReadyView : SubRedPacketReplayBaseView<SubReadyView>
{
    public enum ReadyType { NotReady, Ready }

    public const byte PLAYERS_MAX = 5;
    private const float AboveKick = 25;

    [Child("players/items")] private RowList grids;
    [Child] private Button btnReady;
    [Child("num")] private Label labelNum;

    private List<PChainPlayer> seated = [];
    private ReadyType rType;

    protected override bool CountsDown => !Mode.IsRoomLeader();

    public void UpdatePlayers(List<PChainPlayer>? list)
    {
        if (!IsShown) return;
        seated = list ?? [];
        grids.Show(Enumerable.Range(0, PLAYERS_MAX).Select(seated.ElementAtOrDefault), setInfo);
        if (seated.Find(static player => player.id == MeVo.instance.Id) is { } me) ShowOwnState(me.state);
        labelNum.Text = Word("SubReadyView_700", seated.Count, PLAYERS_MAX);
    }

    /// <param name="news">Who, and whether ready.</param>
    public void UpdatePlayerState(Tuple_Old<ulong, byte> news)
    {
        var (roleId, state) = (news.item1, news.item2);
        if (!IsShown || seated.FindIndex(player => player.id == roleId) is not (>= 0 and < PLAYERS_MAX and var seat)) return;
        grids[seat].Text("info/state", Word(state == (byte)ReadyType.Ready ? "SubReadyView_1100" : "SubReadyView_1200"));
        if (roleId == MeVo.instance.Id) ShowOwnState(state);
    }

    protected override void init() => btnReady.onClick = _ => onBtnReady();

    protected override void handleAfterShow()
    {
        base.handleAfterShow();
        UpdatePlayers(Mode.ListRoomPlayer);
    }

    protected override void setCdText(bool read) => (labelCd.Text, btnReady.label!.Text) =
        Mode.IsRoomLeader() ? ("", Word("SubReadyView_100"))
        : read ? (Word("SubReadyView_200"), Word("SubReadyView_300"))
        : (IsCounting ? Word("SubReadyView_500", cdNum) : Word("SubReadyView_600"), Word("SubReadyView_400"));

    private void ShowOwnState(byte state)
    {
        rType = (ReadyType)state;
        if (rType == ReadyType.Ready) oprSuccess();
        else setCdText(false);
    }

    private void onBtnReady()
    {
        if (Mode.IsRoomLeader()) Control.Begin();
        else Control.Ready(rType == ReadyType.Ready ? OprReady.Cancel : OprReady.Ready);
    }

    private static void setInfo(ListRow seat, PChainPlayer? player)
    {
        seat.Show("btnInvite", player == null);
        seat.Show("info", player != null);
        seat.OnClick("btnInvite", static () => Control.Invite(Mode.RoomId));
        if (player == null) return;

        var (leads, state) = (Mode.IsRoomLeader(player.id), seat.Get<Label>("info/state"));
        var canKick = !leads && Mode.IsRoomLeader();
        seat.Show("info/btnKick", canKick);
        seat.OnClick("info/btnKick", () => Control.Kick(player.id));
        seat.Icon("info/icon", RoleMode.Instance.GetPlayerHeadSpriteName(player.job));
        seat.Text("info/name", Verbatim(player.name));
        state.Transform.LocalPosition = state.Transform.LocalPosition with { Y = canKick ? AboveKick : 0 };
        state.Text = Word(leads ? "SubReadyView_800" : player.state == (byte)ReadyType.Ready ? "SubReadyView_900" : "SubReadyView_1000");
    }
}
