namespace Lanternvale.Roads;

[Spared("PVPPKView/btn_challenge", "PVPPKRoom/btn_invite", Because = "a full room goes to its fight")]
[Excused("btn_quit: PVPPKView opens late", Because = "whoever leaves a room comes back to the list of rooms")]
public sealed class PkRoomRoads : MatchRoad
{
    private static PVPPKMode Mode => PVPPKMode.Instance;

    public void An_owner_invites_expels_and_starts()
    {
        AsVeteran();
        Open(UIGuideConst.UI_PVPPK);
        Expect(() => Mode.roomList.Count == 3 && Find<RowList>("panel/grid").Count == 8);
        Station("rooms");
        Click("item3/btn_createRoom");
        See("item1/lab_none");
        Expect(() => ViewManager.IsReading); // no offer opens over the room by itself
        Click("btn_invite");
        Toast("PVPPKControl_1200");
        Click("btn_invite");
        Toast("PVPPKControl_900");
        NotSent("82_20");
        Reads("lab_ds", "8");
        Wait(0.5f);
        Station("full");
        Click("item1/btn_expel");
        Gone("lab_ds");
        Click("PKRoom/btn_close");
        Click("pkRoomTips");
        Wait(8);
        Click("btn_invite");
        See("btn_start");
        Click("btn_start");
        Face(Contest.RoomMap);
        Expect(() => Mode.isStartFight);
        Station("fight");
        Floor(Contest.Folk[0].Hero);
        Until(() => IsOpen<BattlelResultView>(), 10);
        Reads("BattlelResultView/title", "PvPDuelResultView_100");
        Station("won");
        GoHome();
        Reads("item0/lab_winNum", "1");
        Click("btn_quit");
        Opened<PVPPKView>();
    }

    public void A_guest_comes_by_a_link_and_the_fight_begins_by_itself()
    {
        AsVeteran();
        Open(UIGuideConst.UI_PVPPK);
        Click("PKView/btn_close");
        Wait(RoomRules.CallsAfter);
        ClickLink("Step in!"); // at the foot of the screen it only opens the chat
        Opened<ChatView>();
        Wait(1);
        ClickLink("Step in!");
        Opened<PVPPKRoom>();
        Gone("btn_start");
        Gone("item0/btn_expel");
        Face(Contest.RoomMap);
        Open(() => Hero.Fall());
        Until(() => IsOpen<BattlelResultView>(), 10);
        Reads("BattlelResultView/title", "PvPDuelResultView_200");
        GoHome();
        Expect(() => Mode.IsOwner && Me.CurHp > 0);
    }

    public void Who_has_gone_into_a_dungeon_meanwhile_is_left_to_it()
    {
        AsVeteran();
        Open(UIGuideConst.UI_PVPPK);
        Click("item3/btn_createRoom");
        Click("btn_invite");
        Hero.SendTo(new PracticeServer.Map.Instance(Server.World, MapTypeConst.FirstCopy) { Waves = [] });
        Arrive(MapTypeConst.FirstCopy);
        Stays(() => Hero.Map, () =>
        {
            Advance(TimeSpan.FromSeconds(RoomRules.Answers + RoomRules.StartsAfter));
            Wait(2);
        });
    }

    public void Whom_the_server_lets_in_sees_the_room_at_any_level()
    {
        AsBeginner();
        Push(new PvpPkJoinMsg_82_4());
        Opened<PVPPKRoom>();
    }

    private static void Opens(PVPPKRoom _) => PVPPKControl.Instance.ReqCreateRoom();
}
