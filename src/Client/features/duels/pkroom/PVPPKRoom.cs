/*
 * Draws the player's room from PVPPKMode: two places, the buttons that apply and a countdown. The
 * buttons only send requests; the panel changes when the server's answer has reached the mode and
 * one of its events calls back here. PVPPKPlayCountDown schedules itself again each second until
 * the time runs out or CancelCountDown stops it. Each place is a PVPPKRoomPlayerView, which
 * remembers whose figure it shows.
 */
namespace com.game.module.PVPPK;

/// <summary>The player's room. Closing the panel does not leave it.</summary>
public sealed partial class PVPPKRoom : WindowView<PVPPKRoom>
{
    [Child] private Button btn_quit, btn_start, btn_invite;
    [Child] private Label lab_title, lab_ds;
    [Child] private RowList grid;

    public override string url => "UI/PVPPK/PKRoom.assetbundle";
    public override ViewType viewType => ViewType.CityView;
    public override int panelID => UIGuideConst.UI_PVPPK;
    public override bool IsCloseCantrol => false;

    private static PVPPKMode Mode => PVPPKMode.Instance;

    /// <summary>Whom the server has let in is in the room, at any level.</summary>
    public override bool CheckOpen() => true;

    public override void RegisterUpdateHandler()
    {
        WhileOpen.Listen(Mode, ShowRoom, PVPPKMode.Update_RoomInfo);
        WhileOpen.Listen(Mode, PVPPKPlayCountDown, PVPPKMode.Update_PlayerFull);
        WhileOpen.Listen(Mode, CancelCountDown, PVPPKMode.Update_PlayerKick);
    }

    protected override void Init()
    {
        btn_quit.onClick = static _ => PVPPKControl.Instance.ReqQuitRoom();
        btn_start.onClick = static _ => PVPPKControl.Instance.ReqPKStart();
        btn_invite.onClick = static _ => PVPPKControl.Instance.ReqInvite();
    }

    protected override void HandleAfterOpenView()
    {
        // Picks up a countdown that began while the panel was closed. It comes before ShowRoom, so
        // that a room that is not full cancels it again.
        PVPPKPlayCountDown();
        ShowRoom();
    }

    private void ShowRoom()
    {
        var isFull = Mode.myRoomInfo.Count >= PVPPKMode.ROOM_ROLE_NUM;
        lab_title.Text = Word("PVPPKRoom_100", Mode.roomID);
        if (!isFull) CancelCountDown();
        // There are always two rows; a missing player comes as null, which SetInfo draws as an
        // empty place.
        grid.Show(Enumerable.Range(0, PVPPKMode.ROOM_ROLE_NUM), static (PVPPKRoomPlayerView slot, int i) => slot.SetInfo(Mode.myRoomInfo.ElementAtOrDefault(i)));
        btn_invite.SetActive(!isFull);
        btn_start.SetActive(isFull && Mode.IsOwner);
    }

    /// <summary>It only shows the time: the server begins the fight.</summary>
    private void PVPPKPlayCountDown()
    {
        // With the start at 109 and a step at 101.05, 7.95 seconds are left; the added 0.1 makes
        // that 8, where the floor alone would skip to 7.
        var left = (int)Math.Floor(Mode.PKStartTime - Clock.Time + 0.1); // a step may come a frame late
        lab_ds.Object.SetActive(Mode.PKStartTime != 0 && left >= 0);
        // One second after 0 the value is -1, the label is hidden, and returning here ends the
        // chain because no further step is scheduled.
        if (!lab_ds.Object.ActiveSelf) return;
        lab_ds.Text = $"{left}";
        lab_ds.Get<ScaleTween>()!.Begin();
        WhileOpen.After(1, PVPPKPlayCountDown);
    }

    private void CancelCountDown()
    {
        lab_ds.Object.SetActive(false);
        // Hiding the label is not enough: a step still waiting would show it again if PKStartTime
        // is set.
        WhileOpen.Stop(PVPPKPlayCountDown);
    }
}

/// <summary>One of the room's two places.</summary>
public sealed class PVPPKRoomPlayerView : ListRow
{
    /// <summary>Whose figure stands here.</summary>
    private ulong? roleID;

    public void SetInfo(PPkPlayer? info)
    {
        Show("lab_none", info == null);
        Show("btn_expel", info != null && PVPPKMode.Instance.IsOwner && info.id != MeVo.instance.Id);
        Text("lab_title", info == null ? "" : $"{RoleRebornMode.GetShowLv((int)info.lvl)} {Verbatim(info.name)}");
        Text("lab_fight", info == null ? "" : PVPPKRoomListItem.Captioned("PVPPKRoomPlayerView_100", info.fightPoint));
        Text("lab_winNum", info == null ? "" : PVPPKRoomListItem.Captioned("PVPPKRoomPlayerView_200", info.win));
        // The handler may rely on info being there, since the button is shown only for a place
        // that is taken.
        OnClick("btn_expel", () => PVPPKControl.Instance.ReqKickPlayer(info!.id));
        // The texts are renewed on every call, but the figure only when another player stands
        // here. Two nulls count as equal, so a place that stays empty is left alone.
        if (roleID == info?.id) return;
        roleID = info?.id;
        if (info == null) Get<ModelStage>("modelContianer").Clear();
        else Get<ModelStage>("modelContianer").ShowRole(info.job, info.weapon, info.fashion, info.wing);
    }
}
