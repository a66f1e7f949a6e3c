using Lanternvale.ProtocolMirror;

namespace Lanternvale.Roads;

[Excused("NewLevel with MuseView: MuseView/knightSuccess", Because = "the page is shut below its level, where no door leads to this window")]
public sealed class MuseRoads : Road
{
    private static MuseMode Mode => MuseMode.Instance;

    public void A_knight_finds_a_muse_brings_gifts_and_leaves()
    {
        AsVeteran();
        OpenWindow();
        Station("start");
        Click("startMuse/right");
        Station("list");
        Type("inp_account", "Nobody");
        Click("find");
        Toast("MuseControl_900");
        Type("inp_account", "odet");
        Click("find");
        Expect(() => Mode.museList.Count, 1);
        Click("row0/apply");
        Toast("MuseControl_400");
        Until(() => Mode.GetMeState() == MuseMode.MuseState.Knight, MuseRules.Pause + 1);
        Click("btn_close");

        OpenWindow();
        Reads("left/name", "Odette");
        Reads("item1/player", Me.Name!);
        Gone("left/invite");
        Station("her_page");
        Click("giftGrid/0");
        Click("givingView/sub");
        Reads("useNum", "6/7");
        Reads("subNum", "60");
        Station("giving");
        Rises(() => Mode.hotSum, () => Click("givingView/btn"));
        Closed<MuseGivingView>();
        Click("log");
        Gone("btn_send");
        Click("Rank/btn_close");

        Click("privilege");
        Click("btn_next");
        Reads("privilegeView/zhi/value", "0/");
        Station("privileges");
        Click("privilegeView/btn");
        Confirm("MusePrivilegeView_400");
        Closed<MuseView>();
        Expect(() => Mode.GetMeState(), MuseMode.MuseState.None);
        OpenWindow();
        Expect(() => Mode.knightPassReward.Count == 0 && Mode.musePassReward.Count > 0); // a knight is welcomed only once
    }

    public void A_muse_is_made_and_keeps_her_group()
    {
        AsVeteran();
        OpenWindow();
        Click("startMuse/left");
        Click("btn_apply");
        Toast("MuseIdentifyView_600");
        Device.Picture = PictureFile.EncodePng(new("photo", 1, 1, [240, 120, 160, 255]));
        Click("btn_addPhoto");
        Click("btn_photo");
        Gone("btn_addPhoto");
        Station("application");
        Click("btn_apply");
        Until(() => Mode.museState == MuseMode.Granted, MuseRules.Pause + 2);
        Click("MuseIdentifyView/btn_close");
        Click("btn_close");
        OpenWindow();
        Click("startMuse/left");
        Click("MuseIdentifyView_400");
        Closed<MuseView>();
        Until(() => Mode.ShowTips, MuseRules.Pause + 1);
        Hero.Send(Hero.Line(ChatRules.ToWorld, "Good evening."));
        Until(() => ChatMode.Instance.recMsgList.Exists(static line => line.senderId == Me.Id && line.musetype == 1), Soon);

        OpenWindow();
        Click("left/apply");
        Station("applicants");
        Click("knightApply/btn");
        Expect(() => Mode.knightList.Count, 2);
        Click("knightApply/btn_close");
        Gone("apply/tips");
        var second = Mode.knightList[1].name;
        Click("right/item1");
        Station("card");
        Click("tips/up");
        Reads("item0/player", second);

        Click("log");
        Click("Rank/item2");
        Gone("remove");
        Click("tips/up");
        Toast("MuseControl_700");
        Until(() => Mode.knightList.Count == 3, MuseRules.Pause + 1);
        Click("tips/mask");
        Click("btn_send");
        Toast("MuseGiftLogView_200");
        Click("Rank/btn_add");
        Falls(() => Me.diamond, () => Confirm());
        Click("btn_send");
        See("item0/hav");
        Station("fans");
        Click("Rank/btn_close");
        Gone("log/tips");

        Click("right/item0");
        Gone("tips/up");
        Click("remove");
        Expect(() => Mode.knightList.Count, 2);
        Station("own_page");
        Click("left/invite");
        Toast("MuseControl_300");
        Click("privilege");
        Click("privilegeView/btn");
        Confirm("MusePrivilegeView_300");
        Expect(() => Mode.museState, MuseMode.NotApplied);
    }

    public void The_league_shows_both_rankings_and_a_gift_brings_an_invitation()
    {
        AsVeteran();
        OpenWindow();
        Click("menu_d");
        Click("menu_n");
        Opened<MuseStarsLeageView>(); // the tabs rest
        Reads("0/hav/player", "Odette");
        Station("league");
        Click("btn_league");
        Click("btn_popular");
        Scroll("row3", 10);
        See("row9/item");
        See("row10");
        Gone("row10/item");
        Station("ranking");
        Click("museRankView/btn_close");

        Click("slot0/item/item");
        Station("card");
        Click("btn_commuinty");
        See("return");
        Click("privilege");
        Gone("privilegeView/btn");
        Click("privilegeView/btn_close");
        Click("giftGrid/0");
        Click("givingView/btn");
        Click("return");
        See("startMuse/left");
        Click("btn_close");
        Until(() => Mode.havTips, MuseRules.Pause + 1);
        Click("museTips");
        Confirm("Odette");
        Expect(() => Mode.museID, Cast["Odette"].Id);
    }

    public void A_name_in_a_link_is_only_looked_at_or_searched_for()
    {
        AsVeteran();
        var linnet = Cast["Linnet"];
        Open(() => MuseView.Instance.OpenView(MuseView.OpenType.Muse, "Hesper"));
        Reads("row0/name", "Hesper");
        Click("btn_close");

        ChatMode.Instance.nameToIdDic[linnet.Name] = linnet.Id;
        Open(() => MuseView.Instance.OpenView(MuseView.OpenType.Muse, linnet.Name));
        Reads("left/name", linnet.Name);
        Expect(() => Mode.GetMeState(), MuseMode.MuseState.None);
        Click("left/apply");
        Opened<CommunityView>();
        NotSent("117_14");

        Mode.isApply = true;
        Push(new MuseApplyMsg_117_3 { code = MuseRules.Taken.Code });
        Expect(() => !Mode.isApply);
    }

    public void A_muse_hears_of_applicants_who_came_while_she_looked_at_another()
    {
        AsVeteran(stage: FoundGroup);
        var linnet = Cast["Linnet"];
        ChatMode.Instance.nameToIdDic[linnet.Name] = linnet.Id;
        Open(() => MuseView.Instance.OpenView(MuseView.OpenType.Muse, linnet.Name));
        See("return");
        Cast.First(MuseGroup.IsFree).Ask(new Request_117_4 { id = Hero.Id });
        Expect(() => Mode.knightApplyList.Count, 1);
        Wait(2);
        Click("MuseView/btn_close");
        Expect(() => Mode.ShowTips);
    }

    public void A_second_group_begins_without_what_the_first_one_had()
    {
        AsVeteran(stage: FoundGroup);
        foreach (var fan in Cast.Where(MuseGroup.IsFree).Take(3)) MuseRules.Own(Hero).Receive(fan, MuseRules.Ribbon, 1);
        Cast.First(MuseGroup.IsFree).Ask(new Request_117_4 { id = Hero.Id });
        OpenWindow();
        Click("log");
        Click("Rank/btn_close");
        Expect(() => Mode.oldList.Count, 3);
        Click("privilege");
        Click("privilegeView/btn");
        Confirm("MusePrivilegeView_300");
        Expect(() => Mode.museState, MuseMode.NotApplied);

        Hero.Record<MuseRules.Application>().GrantedAt = Hero.Clock.Now;
        Open(Mode.CreatKnight);
        Expect(() => Mode.museState, MuseMode.HasGroup);
        if (Mode.CheckApplyTips()) Fail("nobody has applied to the new group");
        Until(() => Mode.CheckGiftLogTips(), MuseRules.Pause + 1);
    }

    public void A_muse_sees_at_once_that_a_knight_has_left()
    {
        AsVeteran(stage: FoundGroup);
        var knight = Cast.First(MuseGroup.IsFree);
        MuseRules.Own(Hero).Knights.Add(knight.Id);
        OpenWindow();
        Reads("item0/player", knight.Name);
        knight.Ask(new Request_117_12());
        Expect(() => Mode.knightList.Count, 0);
    }

    public void A_knight_who_is_let_go_gets_a_letter()
    {
        AsVeteran();
        var group = MuseGroup.In(Hero.World)[0];
        group.Knights.Add(Hero.Id);
        Hero.World.Find(group.Muse)!.Ask(new Request_117_7 { id = Hero.Id });
        Expect(() => Hero.Record<Mailbox>().Letters[^1].Title, "Your muse");
    }

    private static void FoundGroup(Hero hero)
    {
        MuseGroup.In(hero.World).Add(new() { Muse = hero.Id });
        hero.Record<MuseRules.Application>().HasGroup = true;
    }

    private void OpenWindow()
    {
        Click("btn_muse");
        Opened<MuseView>();
        Wait(1);
    }
}
