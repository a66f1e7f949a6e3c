using Lanternvale.ProtocolMirror;

namespace Lanternvale.Roads;

public sealed class FriendsRoads : Road
{
    private static FriendMode Mode => FriendMode.Instance;

    public void Friends_are_found_asked_and_accepted()
    {
        AsVeteran();
        Open(UIGuideConst.UI_ADDFRIEND);
        See("ckb_add/hhhd");
        Station("add");
        Search("J");
        Toast("FriendRecommendListView_400");
        NotSent("7_19");
        Click("btn_back");
        Search("juni");
        See("Juniper");
        Click("btn_back");
        Search("rusk");
        Toast("You can search again");
        Wait(3);
        Click("btn_back");
        Search("juni");
        Click("btn_add", beside: "Juniper");
        Toast("FriendControl.Accept");
        Expect(() => IsFriend("Juniper"));
        FriendControl.Instance.SendFriendAskByName(FriendRules.Loner);
        Toast("FriendControl.Reject");

        Click("btn_yes", beside: "Hesper");
        Toast("FriendMode_100");
        Click("btn_no", beside: "Pip");
        Expect(() => Mode.askList.Count, 1);
        Click("btn_allyes");
        See("Friends.NoRequests");
        Gone("ckb_add/hhhd");
        Expect(() => (IsFriend("Hesper"), IsFriend("Pip"), IsFriend("Clem"), (int)Mode.friendNum), (true, false, true, 10));
    }

    public void Suggestions_come_three_times_in_five_minutes()
    {
        AsBeginner(level: 10);
        Open(UIGuideConst.UI_FRIEND);
        See("PrivateChatView_400");
        Station("nobody");
        Click("ckb_add");
        Until(() => Mode.askList.Count == 1, 10); // somebody asks the newcomer
        for (var batch = 0; batch < 3; batch++)
        {
            Click("btn_change");
            Sent("7_18");
            Wait(2);
        }
        Expect(() => Mode.friendsList.Count > 10);
        Click("btn_change");
        Toast("AddFriendView_300");
        Advance(TimeSpan.FromSeconds(301));
        Click("btn_change");
        Sent("7_18");
    }

    public void Who_is_about_to_be_written_to_stays_in_the_list_when_the_link_breaks()
    {
        AsVeteran();
        Open(() => ChatMode.Instance.TalkTo(Cast["Juniper"].Id));
        See("Juniper");
        BreakTheLink();
        Expect(() => PrivateChatMode.Instance.StrangerList.Count(static contact => contact.name is "Juniper" or "Odette"), 2);

        Search("barn");
        Click("Barnaby");
        Click("btn_back");
        Type("inp_msg", "Half a li");
        BreakTheLink();
        Cast["Tobias"].Ask(new Request_7_6 { roleId = Hero.Id });
        Expect(() => !IsFriend("Tobias"));
        Reads("right/name", "Barnaby");
        Expect(() => Find<TextInput>("inp_msg").Text, "Half a li");
    }

    public void A_friend_is_written_to_and_answers()
    {
        AsVeteran();
        Open(UIGuideConst.UI_FRIEND);
        See("started on the poetry"); // said while the player was away
        Click("ckb_friend");
        Click("Corin");
        Type("inp_msg", "   ");
        Click("btn_send");
        NotSent("10_2");

        Type("inp_msg", "Hello ");
        Click("btn_biaoqing");
        Station("emoticons");
        Click("bq_packge/001");
        Rises(() => Mode.findFriend(Cast["Corin"].Id)!.intimate, () => Click("btn_send"));
        Expect(() => Find<TextInput>("inp_msg").Text, "");
        See("Hello /001");
        See("trimming my wick");
        Click("btn_reply");
        Station("replies");
        Click("ChatView.QuickReply2");
        Click("btn_send");
        See("Invite me");
        Station("talk");

        Type("inp_msg", "Half a li");
        Cast["Juniper"].Ask(new Request_7_2 { roleId = Hero.Id });
        Until(() => Mode.findApplyList(Cast["Juniper"].Id) != null);
        FriendControl.Instance.ReplyFriendAskInfo(Cast["Juniper"].Id, true);
        Toast("FriendMode_100");
        Reads("right/name", "Corin"); // the line is still for him
        Expect(() => Find<TextInput>("inp_msg").Text, "Half a li");

        Say("Maeve", "Have you seen my hat?");
        See("ckb_friend/hhhd");
        Click("Maeve");
        Expect(() => Find<TextInput>("inp_msg").Text, "");
        See("my hat");
        Gone("ckb_friend/hhhd");
        for (var line = 1; line <= 8; line++) Say("Maeve", $"It is hat number {line}.");
        See("number 8");
        Station("long");
        Click("btnIntimate");
        See("Friends grow closer");
    }

    public void A_talk_with_a_stranger_begins_elsewhere_and_outlasts_the_run()
    {
        AsVeteran();
        var hesper = Cast["Hesper"];
        Files.Write(PrivateChatMode.chatLogURL(hesper.Id), "1100\bAn old question\b0\ndamaged\n0500\bAn old answer\b0\b0\b0\b0\b\n");
        Say("Hesper", "A new\nline\b1");
        Open(() => ChatMode.Instance.requestChatRoleInfo(hesper.Id));
        Reads("right/name", hesper.Name);
        See("An old question");
        See("An old answer");
        See("btn_friend_add");
        Station("stranger");
        Click("FriendView/btn_close");
        Expect(() => Files.ReadText(PrivateChatMode.chatLogURL(hesper.Id)).Split('\n', StringSplitOptions.RemoveEmptyEntries).Select(static line => line.Split('\b')[1])
            .SequenceEqual(["An old question", "An old answer", "A new line 1"]));

        FriendControl.Instance.MoveToBlackList(hesper.Id);
        Expect(() => Mode.blacksList.Count == 1 && Mode.findApplyList(hesper.Id) == null);
        Expect(() => !hesper.Try(new Request_10_2 { roleId = Hero.Id, content = "Hello?" }));
        FriendControl.Instance.SendDeleteBlackList(hesper.Id);
        Expect(() => Mode.blacksList.Count, 0);
    }

    public void Friends_come_and_go()
    {
        AsVeteran();
        Open(UIGuideConst.UI_FRIEND);
        Click("ckb_friend");
        FriendRules.SetPresence(Cast["Corin"], false);
        Expect(() => Mode.findFriend(Cast["Corin"].Id)!.isOnline == 0);
        Station("friends");

        Search("in");
        See("PrivateChatView_600");
        See("PrivateChatView_900");
        Station("found");
        Click("btn_back");

        Click("Linnet");
        Click("btn_friend_delete");
        Confirm("Linnet");
        Expect(() => !IsFriend("Linnet") && !Cast["Linnet"].IsFriendOf(Hero));
        Gone("btn_send"); // nobody is chosen in her place
        Cast["Tobias"].Ask(new Request_7_6 { roleId = Hero.Id });
        Expect(() => !IsFriend("Tobias"));
    }

    public void A_friend_who_was_away_answers_on_coming_back()
    {
        AsVeteran();
        FriendRules.SetPresence(Cast["Corin"], false);
        Open(UIGuideConst.UI_FRIEND);
        Click("ckb_friend");
        Click("Corin");
        Type("inp_msg", "Thank you.");
        Click("btn_send");
        Wait(3);
        FriendRules.SetPresence(Cast["Corin"], true);
        See("Don't mention it");
    }

    public void Friends_who_are_seldom_here_look_in_one_after_the_other()
    {
        AsVeteran();
        Hero.Ask(new Request_7_18());
        foreach (var name in (string[])["Goldie", "Dunstan"])
        {
            Advance(TimeSpan.FromMinutes(4));
            Expect(() => Cast[name].IsOnline);
            Advance(TimeSpan.FromMinutes(4));
            Expect(() => !Cast[name].IsOnline);
        }
    }

    public void What_friends_do_while_the_link_is_lost_is_known_afterwards()
    {
        AsVeteran();
        var hero = Hero;
        BreakTheLink(() =>
        {
            Cast["Tobias"].Ask(new Request_7_6 { roleId = hero.Id });
            FriendRules.SetPresence(Cast["Corin"], false);
        });
        Expect(() => !IsFriend("Tobias") && Mode.findFriend(Cast["Corin"].Id)!.isOnline == 0);
    }

    public void A_talk_with_somebody_who_asks_goes_on_when_others_ask_too()
    {
        AsVeteran();
        Open(() => ChatMode.Instance.TalkTo(Cast["Hesper"].Id));
        Reads("right/name", "Hesper");
        Cast["Juniper"].Ask(new Request_7_2 { roleId = Hero.Id });
        Expect(() => Mode.findApplyList(Cast["Juniper"].Id) != null);
        Wait(1);
        Reads("right/name", "Hesper");
    }

    public void Who_have_asked_each_other_need_no_second_answer()
    {
        AsVeteran();
        FriendControl.Instance.SendFriendAskInfo(Cast["Hesper"].Id);
        Expect(() => IsFriend("Hesper"));
        Expect(() => Mode.findApplyList(Cast["Hesper"].Id) == null);
    }

    public void Who_becomes_a_friend_is_no_longer_unwelcome()
    {
        AsVeteran();
        FriendControl.Instance.MoveToBlackList(Cast["Hesper"].Id);
        Expect(() => Mode.blacksList.Count, 1);
        FriendControl.Instance.SendFriendAskInfo(Cast["Hesper"].Id);
        Expect(() => IsFriend("Hesper") && Mode.blacksList.Count == 0);
        Say("Hesper", "No hard feelings."); // it would be refused
    }

    public void What_a_search_finds_too_late_breaks_into_no_talk()
    {
        AsVeteran();
        Open(UIGuideConst.UI_FRIEND);
        Type("txt_found", "juni");
        Trip.Practice.IsStalled = true;
        Click("btn_search");
        Click("ckb_friend");
        Click("Corin");
        Trip.Practice.IsStalled = false;
        Stays(() => Text("right/name"), () => Wait(1));
        Search("od");
        See("Odette");
    }

    public void Enemies_are_remembered_and_forgiven()
    {
        AsVeteran();
        Hero.Did(new Fallen(Cast["Osric"]));
        Open(UIGuideConst.UI_FRIEND);
        Click("ckb_revenge");
        Reads("revenge/item0/name", "Osric");
        See("RevengeView_100");
        Station("enemies");
        Click("btn", beside: "Edda");
        Confirm("Edda");
        Gone("Edda");

        Hero.Record<Circle>().Enemies.RemoveAll(static grudge => grudge.Hate < 7);
        FriendControl.Instance.RequestRevengeInfo();
        Expect(() => Count("Friends.Forgive"), 1); // every surplus row goes
    }

    private void BreakTheLink(Action? meanwhile = null)
    {
        Hero.Session!.Drop();
        meanwhile?.Invoke();
        Until(static () => !AppNet.main.connected, Soon);
        Until(static () => AppNet.main.connected, 20);
        Wait(2);
    }

    private bool IsFriend(string name) => Mode.findFriend(Cast[name].Id) != null;

    private void Say(string who, string words) => Cast[who].Ask(new Request_10_2 { roleId = Hero.Id, content = words });

    private void Search(string name)
    {
        Type("txt_found", name);
        Click("btn_search");
    }
}
