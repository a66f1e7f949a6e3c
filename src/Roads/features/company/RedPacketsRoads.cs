using Lanternvale.ProtocolMirror;

namespace Lanternvale.Roads;

[Excused("RedPacketRobView/left/rob/btn_action is lost: RedPacketRobView/", Because = "each opening is about a new packet")]
public sealed class RedPacketsRoads : Road
{
    private const uint Baker = 100007;

    private static RedPacketMode Mode => RedPacketMode.Instance;
    private static RedPacketReplayMode Relay => RedPacketReplayMode.Instance;

    public void A_packet_is_sent_grabbed_and_listed_once()
    {
        AsVeteran();
        Open(() => ChatView.Instance.OpenView());
        Click("ChatView/btn_hongbao");
        Click("btn_increase_money");
        Click("btn_increase_count");
        Station("form");
        Click("RedPacketView/btn_send");
        Falls(() => Me.diamond, () => Confirm("150"));
        Closed<RedPacketView>();
        Reads("rob/content", "RedPacketView_100");
        Station("closed");

        Rises(() => Me.bindingDiamond, () => Click("btn_action"));
        See("alert/num");
        Expect(() => Mode.RecvMsg.list.Count(static packet => packet.roleId == Me.Id), 1);
        Expect(() => Mode.MyRedPacketInfo.receivePacket, 1u);
        Wait(10);
        Click("alert/seeOther");
        Reads("right/num", "4 of 10");
        Station("luck");
        Click("alert/btn_flower");
        Toast("FlowerView_200");

        Click("btn_onekey");
        See("autoget/hhhd");
        Station("records");
        Rises(() => Me.bindingDiamond, () => Click("autoget"));
        Gone("autoget/hhhd");
        Expect(() => Mode.MyRedPacketInfo.receivePacket, (uint)Mode.RecvMsg.list.Count(static packet => packet.recvState == (byte)RedPacketStatus.HadGet));
        Expect(() => !Mode.ShowMainViewTips);
        Click("record/send");
        Reads("item0/money", "150");

        Click("function/world");
        Click("RedPacketView/btn_send");
        Confirm();
        Toast("Your next packet");
        NotSent("54_2");
    }

    public void The_sums_outlast_the_packets()
    {
        AsVeteran();
        Open(UIGuideConst.UI_GUIDE_REDPACKET);
        Click("RedPacketView/btn_send");
        Confirm();
        Expect(() => RedPacketRules.Account(Hero).sendPacket, 1u);
        Wait(2); // the oldest goes first
        for (var i = 0; i < 250; i++) Packet.Make(Cast["Odette"], RedPacketType.World, 50).Shares = [50];
        Expect(() => !Packet.In(Server.World).Exists(packet => packet.Sender == Hero.Id));
        Expect(() => RedPacketRules.Account(Hero).sendPacket, 1u);
    }

    public void A_share_is_shown_though_the_link_broke_as_it_was_grabbed()
    {
        AsVeteran();
        Open(UIGuideConst.UI_GUIDE_REDPACKET);
        Click("RedPacketView/btn_send");
        Confirm();
        LoseAnswer<RedPacketGrabMsg_54_9>(() => Click("btn_action"));
        See("alert/num");
    }

    public void The_notice_goes_when_nothing_is_left_to_grab()
    {
        AsVeteran();
        foreach (var type in (ReadOnlySpan<RedPacketType>)[RedPacketType.World, RedPacketType.WorldChongzhi])
            Packet.Make(Cast["Odette"], type, 50).Send(Server.World, 5, "Catch!");
        Click("hongbaoTips");
        LoseAnswer<RedPacketGrabOnekeyMsg_54_12>(() => Click("autoget"));
        Expect(static () => !Mode.ShowMainViewTips);

        foreach (var type in (ReadOnlySpan<RedPacketType>)[RedPacketType.Guild, RedPacketType.GuildChongzhi])
            Packet.Make(Cast["Odette"], type, 50, Hero.Sheet().guildId).Send(Server.World, 5, "Catch!");
        Expect(static () => Mode is { RedPacketTipsIdList: [_], PayRedPacketTipsIdList: [_] });
        Hero.LeaveGuild();
        Expect(static () => !Mode.ShowMainViewTips);
    }

    public void A_form_that_will_not_do_is_put_right()
    {
        AsVeteran();
        Open(UIGuideConst.UI_GUIDE_REDPACKET);
        Click("function/world");
        foreach (var (money, count, told, moneyAfter, countAfter) in new[]
        {
            ("100", "3", "at least 5 shares", "100", "5"), ("100", "60", "at most 50 shares", "100", "50"), ("20000", "5", "at most 10000", "10000", "5"),
            ("8", "5", "at least 10 diamonds", "10", "5"), ("15", "20", "RedPacketView_2200", "20", "20"), ("2001", "5", "RedPacketView_2400", "2001", "5"),
        })
        {
            Type("totalMoney", money);
            Type("count", count);
            Click("btn_send");
            Toast(told);
            Expect(() => (Find<TextInput>("totalMoney").Text, Find<TextInput>("count").Text), (moneyAfter, countAfter));
        }
        Type("totalMoney", "50");
        Click("packtype");
        Click("btn_send");
        Toast("RedPacketView_2900");
        Type("sendRedPacket/content", "moth");
        Click("btn_send");
        Confirm();
        Closed<RedPacketView>();
        Closed<RedPacketRobView>();
        Hero.Ask(new Request_10_1 { chatType = ChatRules.ToWorld, content = "moth", soundId = "" });
        See("btn_action");
    }

    public void Who_comes_too_late_finds_the_ribbon_and_a_refusal_keeps_the_marks()
    {
        AsVeteran();
        var packet = Packet.Make(Cast["Odette"], RedPacketType.World, 50);
        packet.Send(Server.World, 5, "Catch!");
        Click("hongbaoTips");
        Push(new RedPacketGrabOnekeyMsg_54_12 { code = RedPacketRules.NothingToGrab.Code });
        Refused(RedPacketRules.NothingToGrab);
        Expect(() => Mode.ShowMainViewTips);
        Click("item0");
        foreach (var taker in packet.Takers(Server.World).Where(packet.IsOpenTo).Take(packet.Shares.Count - packet.Grabs.Count)) packet.Grab(taker);
        Stays(() => Me.bindingDiamond, () => Click("btn_action"));
        See("alert/over");
        Expect(() => !Mode.ShowMainViewTips);
    }

    public void A_payment_earns_a_packet_for_the_guild()
    {
        AsVeteran(stage: static hero => hero.Did(new ToppedUp(3280)));
        RaiseMenu();
        Click("btn_zongpai");
        Click("ckb_benefit");
        See("Guild Packets");
        Station("door");
        Click("btn_see", beside: "Guild Packets");
        Reads("pages/number", "2/2");
        Wait(1);
        Station("packets");
        Click("right/btn_send", beside: Me.Name!);
        Click("btn_red");
        Reads("lab_rednum", "5");
        Click("sendwin/btn_add");
        Station("sharing");
        Click("sendwin/btn_send");
        Toast("GuildRedPacketControl_100");
        Gone("right/btn_send");
        Wait(7);
        Click("sousuo");
        Click("sousuowin/left/item0");
        Reads("lab_getvalue", "2 of 6");
        Station("grabbers");
        Click("sousuowin/left/btn_close");
        Click("GuildRedPacketView/btn_close");
        Click("btn_close");
        LowerMenu();

        Click("hongbaoTips");
        Click("record/system");
        Click("item0");
        Rises(() => Me.bindingDiamond, () => Click("btn_action"));
        Sent("113_8");
        Click("alert/seeOther");
        See(Me.Name!);
        Sent("113_6");
    }

    public void The_relay_is_played_to_its_end()
    {
        AsVeteran(stage: static hero => hero.Set(RelayRules.Ingots, 0));
        Click("topright/btn_hide"); // a veteran's bar reaches down to the bakery
        var baker = AppMap.Instance.GetNpcDisplay(Baker)!;
        WalkTo(baker.Controller!.Transform.Position, near: 3);
        Tap(baker);
        Opened<NewTaskView>(20);
        Click("btnList/0");
        See("btnFastJoin");
        Station("lobby");
        Click("btnRight");
        Click("btnLeft");
        Wait(1);
        Click("item0/btn");
        Toast("You need 100 ingots");
        NotSent("91_4");
        Click("diam2ingot/btnA");
        Station("exchange");
        Click("btnExchangeIngot");
        Closed<RedPacketReplayExchangeView>();
        Reads("RedPacketReplayRoomView/ingotNum", "200");
        Station("seats");

        Click("btnReady");
        Reads("btnReady", "SubReadyView_300");
        Until(() => IsShown("waiting/give"), 3);
        Station("waiting");
        Until(() => IsShown("robbing/btnGive"), 3);
        Station("grabbing");
        Rises(() => Relay.Ingot, () => Click("robbing/btnGive"));
        Until(() => Relay.ListRecord.Count == 1, 5);
        Expect(() => Relay.ListRecord[0].Grabbers.Sum(static player => player.grabSilver), RedPacketReplayMode.INGOT_LIMIT_MIN);
        Station("result");

        Until(IsOpen<RedPacketReplayEndView>, 30 * RelayRoom.Rounds);
        Reads("RedPacketReplayEndView/content", $"Balance: {Relay.Ingot - 200L}");
        Station("end");
        Click("RedPacketReplayEndView/btn_close");
        Click("btn_close");
        Expect(() => !Relay.IsInRoom());
        Click("btnExchange");
        Hero.Give(Item(RelayRules.Ingots, 100));
        Rises(() => Me.diamond, () => Click("btnExchangeDiam"));
        Toast("95");
    }

    public void A_host_invites_removes_and_runs_short()
    {
        AsVeteran(stage: static hero => hero.Set(RelayRules.Ingots, 100));
        Open(UIGuideConst.UI_RED_PACKET_REPLAY_ENTER);
        Click("btnCreate");
        Click("btnReady");
        Refused(RelayRules.NotReady);
        Click("item1/btnInvite");
        Toast("RedPacketReplayControl_400");
        Click("item2/btnInvite");
        Reads("ready/num", "3 of 5");
        Station("host");
        Click("item2/btnKick");
        Reads("ready/num", "2 of 5");
        Click("btnExchange");
        Dead("btnExchangeDiam");
        Click("IngotExchangeView/btn_close");

        Hero.Pay(Item(RelayRules.Ingots, 1));
        Click("btnReady");
        Station("giving");
        Click("giving/btnGive");
        Rises(() => Relay.Ingot, () => Confirm("SubGivingView_700"));
        Falls(() => Relay.Ingot, () => Click("giving/btnGive"));
        See("robbing/btnGive");
    }

    public void A_seat_is_not_kept_for_whoever_stays_away()
    {
        AsVeteran(stage: static hero => hero.Set(RelayRules.Ingots, 100));
        Open(UIGuideConst.UI_RED_PACKET_REPLAY_ENTER);
        Click("btnCreate");
        Opened<RedPacketReplayRoomView>();
        Hero.Session!.Drop();
        Advance(TimeSpan.FromSeconds(61));
        Closed<RedPacketReplayRoomView>(seconds: 20);
        Expect(() => !Relay.IsInRoom());
    }

    public void An_invitation_in_the_chat_leads_to_its_room()
    {
        AsVeteran(stage: static hero => hero.Set(RelayRules.Ingots, 100));
        Open(() => ChatView.Instance.OpenView());
        Push(new ChainInviteMsg_91_5 { roleId = Cast["Corin"].Id, name = Cast["Corin"].Name, job = 1, lvl = 50, roomId = 2 });
        ClickLink("Sit down");
        Reads("RedPacketReplayRoomView/title", "Room 2");
        Closed<RedPacketReplayEnterView>();
        Closed<WaitingView>();
    }

    public void A_packet_for_the_guild_has_five_shares()
    {
        AsVeteran();
        Open(UIGuideConst.UI_GUIDE_REDPACKET);
        Click("function/guild");
        Type("count", "6");
        Click("btn_send");
        Toast("at most 5 shares");
        Click("btn_send");
        Confirm();
        Expect(() => Mode.recvRedPacket is { type: (byte)RedPacketType.Guild, packetNum: 5 });
    }

    public void Without_a_guild_its_tab_is_refused()
    {
        AsVeteran(stage: Guilds.LeaveGuild);
        Open(() => RedPacketView.Instance.OpenView(RedPacketSubViewType.guild, false));
        Toast("RedPacketView_200");
        See("autoget");
        Click("function/world");
        Click("function/guild");
        Toast("RedPacketView_200");
        Reads("RedPacketView/title", "RedPacketView_300");
    }

    public void Who_is_shown_the_door_is_out_at_once()
    {
        AsVeteran(stage: static hero => hero.Set(RelayRules.Ingots, 100));
        Open(UIGuideConst.UI_RED_PACKET_REPLAY_ENTER);
        Click("btnFastJoin");
        Click("btn_liaotian");
        Type("inp_msg", "Good luck");
        Click("ChatView/btn_send");
        See("Good luck");
        Device.Voice = new byte[8000];
        Click("bottom/btn_sound");
        Hold("btn_sound_press", 1.5f);
        Expect(() => ChatMode.Instance.recMsgList[^1].soundLen > 0);
        RelayRoom.Of(Hero)!.Seats[0].Ask(new Request_91_15 { rid = Hero.Id });
        Toast("RedPacketReplayControl_900");
        Sent("91_12");
        Expect(() => !Relay.IsInRoom());
        Opened<RedPacketReplayEnterView>();
    }

    private void Opens(RedPacketRobView _)
    {
        var packet = Packet.Make(Cast["Odette"], RedPacketType.World, 50);
        packet.Send(Server.World, 5, "Catch!");
        RedPacketControl.Instance.request4(packet.Id);
    }

    private static void Opens(RedPacketReplayRoomView _) => RedPacketReplayControl.Instance.join(RedPacketReplayControl.JoinType.Fast, 0);

    private static void Opens(RedPacketReplayExchangeView view) => view.Open(true);

    private static void Opens(RedPacketReplayEndView _) => Relay.UpdateEndInfo(new() { round = 5, bestLuck = 2, sendTimes = 1, gotSilver = 420, lostSilver = 300 });
}
