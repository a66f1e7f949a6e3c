namespace com.game.module.PVPPK;

/// <summary>Rooms in which two players agree to a duel. All its codes come on the channel with a parameter.</summary>
public sealed partial class PVPPKMode : BaseMode<PVPPKMode>
{
    public const int Update_RoomList = 1000, Update_RoomInfo = 2000, Update_PlayerFull = 3000, Update_PlayerKick = 4000;
    public const int ROOM_ROLE_NUM = 2, COUNT_DOWN_TIME = 9;

    public List<PPkRoom> roomList { get; private set; } = [];

    /// <summary>Who is in the player's room, the owner first.</summary>
    public List<PPkPlayer> myRoomInfo { get; private set; } = [];
    public uint roomID { get; private set; }
    public ulong RoomOwnerID { get; private set; }

    /// <summary>When a full room goes to the fight, in game time; 0 for never.</summary>
    public double PKStartTime { get; set; }

    public bool isStartFight { get; set; }

    public bool IsOwner => RoomOwnerID == MeVo.instance.Id;

    public override bool ShowTips => myRoomInfo.Count > 0 && PVPPKRoom.Existing is not { IsOpened: true };

    public void OpenView()
    {
        ExperienceView.Existing?.CloseView();
        if (myRoomInfo.Count == 0) PVPPKView.Instance.OpenView();
        else PVPPKRoom.Instance.OpenView();
    }

    /// <summary>Who gets the list is in no room.</summary>
    public void UpdateRoomList(List<PPkRoom> rooms)
    {
        roomList = rooms;
        DataUpdateWithParam(Update_RoomList, null);
        ClearRoomInfo();
    }

    public void UpdateRoomInfo(PvpPkRoomInfoMsg_82_2 room)
    {
        roomID = room.id;
        myRoomInfo = room.players;
        if (room.players is [var owner, ..]) RoomOwnerID = owner.id;
        DataUpdateWithParam(Update_RoomInfo, null);
    }

    public void ClearRoomInfo()
    {
        PKStartTime = 0;
        myRoomInfo = [];
        RoomOwnerID = 0;
        roomID = 0;
        PVPPKRoom.Existing?.CloseView();
    }

    public void ShowResult(bool isWon)
    {
        if (!MapParser.Instance.IsPkRoom) return; // left while the effect played
        var result = new BattleResultViewVO(isWon ? 1 : 2, Word("PVPPK.ShakeHands"));
        if (PlayerMgr.Instance.getOnePlayer() is { } other) result.addVal(Word("PVPPK.Opponent"), Verbatim(other.Name));
        if (myRoomInfo.Find(static player => player.id == MeVo.instance.Id) is { } me) result.addVal(Word("PVPPK.OwnWins"), $"{me.win}");
        BattlelResultView.Instance.OpenViewByVO(result, static () => OfflineFight.Leave());
    }

    [Guide(UIGuideConst.UI_PVPPK)]
    private static void LeadHere() => Instance.OpenView();
}

/// <summary>The way back into the room whose panel was closed.</summary>
internal sealed class PVPPKNotice() : NoticeButton(Notice.pkRoomTips)
{
    protected override bool IsWanted => PVPPKMode.Instance.ShowTips;

    protected override void Open() => PVPPKRoom.Instance.OpenView();
}
