using Lanternvale.ProtocolMirror;
using static Lanternvale.PracticeServer.Rules.ChatRules;

namespace Lanternvale.Roads;

[Excused("A long thought needs", Because = "its writer has bought words that scroll through their bubble")]
[Excused("a new sign-in with ChatView: ChatView/chat/", "a new sign-in with ChatSmallView", Because = "the talk is of what has been said since then")]
public sealed partial class ChatRoads : Road
{
    private static ChatMode Chat => ChatMode.Instance;

    public void Words_and_faces_reach_the_list_the_strip_and_the_air()
    {
        AsVeteran();
        Click("ChatSmallView/background2");
        See("Chat.Silence");
        Chat.FilterString = ["turnip"];
        Type("inp_msg", "A turnip ");
        Click("btn_biaoqing");
        Click("002");
        Click("bottom/btn_send");
        See("A ****** /002");
        Expect(() => Find<TextInput>("inp_msg").Text, "");

        Click("btn_reply");
        Click("ChatView.QuickReply2");
        Click("bottom/btn_send");
        Toast("seconds until");
        Wait(5);
        Click("bottom/btn_send");
        Expect(() => Chat.recMsgList.Count, 2);
        Station("window");
        Click("inp_msg");
        var latest = Recall(Key.Up);
        Expect(() => Recall(Key.Up), "A ****** /002");
        Expect(() => Recall(Key.Down), latest);

        Say("Shall we hunt together!");
        NotSent("10_1");
        Expect(() => Chat.recMsgList.Count, 3);
        Click("ChatView/btn_close");
        Reads("ChatSmallView/zy0/content", "hunt together!");
        Push(Hero.Line(ToWorld, "Up here! /001"));
        See("headMsg");
        Station("strip");
        Gone("headMsg");
    }

    public void A_typed_link_acts_for_nobody()
    {
        OpenChat();
        Say("[url=openview#17]Gifts[/url]");
        Expect(() => Chat.recMsgList.Count, 1);
        Expect(() => !Chat.recMsgList[0].content.Contains(ChatConstant.LinkStart));
        foreach (var broken in (string[])["", "#", "showEquipt#1", "showEquipt#x#1", "openview#x", "SHOWITEM#5", "roleName#Nobody", "fight_npc_help#1", "unknown#1"])
            ChatView.Instance.ChatEvent(broken);
        NotSent("10_51");
        NotSent("10_10");
    }

    public void A_name_speaks_for_nobody_else()
    {
        AsVeteran();
        var stranger = Cast["Rusk"].Line(ToWorld, "hi");
        stranger.senderName = "Eve]: hi\n[World] [Odette Quill";
        Push(stranger);
        Reads("ChatSmallView/zy0/content", "Eve");
        Expect(() => !Find<Label>("ChatSmallView/zy0/content").Text.Contains('\n'));
        Station("strip");
    }

    public void Each_channel_has_its_lines_and_a_reader_keeps_the_place()
    {
        AsVeteran();
        Me.campGroup = Camps.None;
        Click("ChatSmallView/btn_chat");
        Opened<ChatView>();
        for (var number = 0; number < 104; number++) Hear("Corin", $"Moth number {number}.");
        See("Moth number 103.");
        Expect(() => Chat.LinesOf(ChatType.World).Count, ChatConfig.MSG_NUM_MAX);
        Drag("ChatView/TXT", 0, -300);
        Wait(2);
        var read = Chat.LinesOf(ChatType.World)[^6];
        Stays(() => (int)Find($"{read.id}").Transform.Position.Y, () => Hear("Odette", "Are you counting them all?"));
        Reads("previewMsg/content", "counting them all");
        Station("scrolled");
        Click("previewMsg");
        Gone("previewMsg");

        Click("btn_team");
        See("Chat.Silence");
        Expect(() => !Find<ScrollView>("ChatView/TXT").VerticalBar!.Object.ActiveSelf);
        Say("Anybody?");
        Toast("ChatView_100");
        Click("btn_goto_camp");
        Toast("ChatView_8600");
        Push(new ChatSysAnounceMsg_10_6 { content = "The well is closed for polishing." });
        Push(Rumour(6, [Cast["Maeve"].Id, Cast["Maeve"].Name], [Loudspeaker, 2, 100880, 1]));
        Push(Rumour(1, [Cast["Corin"].Id, Cast["Corin"].Name]));
        Click("function/btn_laba");
        See("Loudspeaker x2");
        Gone("inp_msg");
        Station("news");
        ClickLink("Maeve");
        Reads("tanchuang/name", "Maeve");
        Gone("btn_jubao");

        Click("receive/world");
        Stays(() => Chat.recMsgList[^1].id, () => Hear("Corin", "Nobody listens."));
    }

    public void The_die_is_thrown_and_the_loudspeaker_is_paid_for()
    {
        OpenChat();
        Click("btn_roll");
        See("throws the die");
        Click("btn_roll");
        Toast("still rolling");

        Hero.Pay(Item(Loudspeaker, 2));
        Click("chat/btn_laba");
        Press(Key.Back);
        Gone("labaView");
        Click("chat/btn_laba");
        Click("labaView/btn_send");
        Toast("ChatView_5900");
        Type("labaView/input", "Lamps for sale!");
        Station("loudspeaker");
        Falls(() => Hero.Count(Loudspeaker), () => Click("labaView/btn_send"));
        Click("chat/btn_laba");
        Type("labaView/input", "Still for sale!");
        Click("labaView/btn_send");
        Falls(() => Me.diamond, () => Confirm("ChatView_200"));
        Click("ChatView/btn_close");
        Reads("LabaView/content", "Lamps for sale!");
        Station("banner");
        Reads("LabaView/content", "Still for sale!");
        Wait(2);
        Gone("LabaView");
    }

    public void The_cast_talks_and_a_shown_piece_is_praised()
    {
        OpenChat();
        for (var turn = 0; turn < 10; turn++) Advance(TimeSpan.FromSeconds(SmallTalk.Pause));
        See("come to the square");
        Station("talk");
        Click("TXT/btn_sound");
        Expect(() => SoundMgr.Instance.Mute);
        Expect(() => !SoundMgr.Instance.Mute);
        var piece = Cast["Odette"].Goods.Worn.First();
        ClickLink(Row<SysEquipVo>(piece.goodsId).name);
        Rises(() => piece.praise, () => Click("btn_praise"));
        Toast("ChatControl_800");
        for (var turn = 0; turn < 2; turn++) Advance(TimeSpan.FromSeconds(SmallTalk.Pause));
        Expect(() => Chat.LinesOf(ChatType.Guild).Count, 1);
    }

    public void Who_is_called_to_supper_finds_the_square()
    {
        OpenChat();
        for (var turn = 0; turn < 10; turn++) Advance(TimeSpan.FromSeconds(SmallTalk.Pause));
        ClickLink("come to the square");
        Until(() => Math.Abs(TileConstant.ToTile(Here.X) - 40) <= 1 && Math.Abs(TileConstant.ToTile(Here.Z) - 40) <= 1, 30);
        Expect(() => MapParser.Instance.MapId, 10000u);
        Station("square");
    }

    public void A_player_is_reported_blocked_and_written_to()
    {
        OpenChat();
        var rusk = Cast["Rusk"];
        Hear("Rusk", "Your lamp is crooked.");
        Menu("btn_fuzhi");
        Expect(() => App.Input.Clipboard, rusk.Name);
        Menu("btn_add");
        Sent("7_2");
        Menu("btn_jubao");
        Confirm("Report");
        Toast("ChatControl_200");
        Menu("btn_pingbi");
        Confirm("Block");
        Toast("ChatControl_300");
        Stays(() => Chat.recMsgList.Count, () => Hear("Rusk", "Still crooked."));
        Menu("btn_pingbi");
        Confirm("ChatView_5700");
        Rises(() => Chat.recMsgList.Count, () => Hear("Rusk", "Sorry."));
        Click("ChatView/btn_close");
        Open(() => RoleView.Instance.OpenView()); // the talk begins over it
        Open(() => ChatView.Instance.OpenView());
        Menu("btn_siliao");
        Reads("FriendView/right/name", rusk.Name);

        void Menu(string button)
        {
            Click("TXT/photo");
            if (button == "btn_fuzhi") Station("menu");
            Click("tanchuang/" + button);
        }
    }

    public void Two_players_blocked_at_once_are_both_blocked()
    {
        AsVeteran();
        Open(() => Array.ForEach([Cast["Rusk"], Cast["Corin"]], static other => Chat.SendBlockPlayer(other.Id, other.Name, false)));
        Expect(() => Chat.blockList.Count, 2);
    }

    public void A_clip_goes_where_it_was_spoken_to_even_if_the_player_turns_elsewhere()
    {
        AsVeteran();
        Device.Voice = new byte[8000];
        Open(() => Chat.TalkTo(Cast["Corin"].Id));
        Hold("FriendView/btn_sound");
        Wait(1.2f);
        ChatView.Instance.SetPrivateChatObject(Cast["Odette"].Name, Cast["Odette"].Id);
        Release();
        Expect(() => PrivateChatMode.Instance.findPrivChat(Cast["Corin"].Id)?.contentList.Count, 1);
    }

    public void The_strip_leads_to_the_friends_whose_talk_takes_no_public_line_with_it()
    {
        AsVeteran();
        See("btn_friend/hhhd");
        Click("ChatSmallView/btn_friend");
        Click("FriendView/btn_close");
        Gone("btn_friend/hhhd");
        Click("ChatSmallView/btn_chat");
        Click("function/btn_friend");
        Click("ckb_friend");
        Click("Corin");
        Type("FriendView/inp_msg", "Hello");
        Click("FriendView/btn_send");
        Sent("10_2");
        Click("FriendView/btn_close");

        Type("inp_msg", "To every");
        Click("ChatView/btn_close");
        Click("ChatSmallView/btn_chat");
        Expect(() => Find<TextInput>("inp_msg").Text, "To every"); // a draft waits
        Click("btn_team");
        Expect(() => Find<TextInput>("inp_msg").Text, "");
        Click("btn_zonghe");
        Type("inp_msg", "To everybody");
        Press(Key.Enter);
        Sent("10_1");
    }

    public void Spoken_lines_are_recorded_stored_and_played()
    {
        OpenChat();
        Click("bottom/btn_sound");
        Hold("btn_sound_press", 0.5f);
        Toast("ChatView_5500");
        Hold("btn_sound_press", 1.5f);
        Toast("Chat.NoMicrophone");

        Device.Voice = new byte[8000];
        Drag("btn_sound_press", 0, 80);
        NotSent("10_1");
        Expect(() => !SoundMgr.Instance.Mute);
        Hold("btn_sound_press");
        Station("recording");
        Wait(1.2f);
        Release();
        Sent("10_1");
        Click("TXT/btn_sound");
        Expect(() => SoundMgr.Instance.IsSoundPlaying());
        Station("spoken");
        Click("btn_sound_press");
        Toast("every 60 seconds");
    }

    public void A_script_draws_a_line_without_its_portrait()
    {
        OpenChat();
        Hear("Corin", "Just the words.");
        var line = Chat.recMsgList[^1];
        See($"{line.id}/photo");
        Open(() => Chat.setChatItem2(Find($"{line.id}"), line, autoSize: false));
        Gone($"{line.id}/photo");
        See("Just the words.");
        Station("no portrait");
    }

    public void A_beginner_has_no_voice_yet()
    {
        AsVeteran(level: 14);
        Click("btn_sound1");
        Toast("ChatView_5400");
    }

    private string Recall(Key key)
    {
        Press(key);
        return Find<TextInput>("inp_msg").Text;
    }

    private void OpenChat()
    {
        AsVeteran();
        Click("ChatSmallView/btn_chat");
        Opened<ChatView>();
    }

    private void Say(string words)
    {
        Type("inp_msg", words);
        Click("bottom/btn_send");
    }

    private void Hear(string who, string words) => Push(Cast[who].Line(ToWorld, words));
}
