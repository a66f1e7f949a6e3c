namespace Lanternvale.Roads;

[Spared("PersonalZoneRecordView", Because = "it is a tab of LoveView, and pressed with that")]
public sealed class ZoneRoads : LoveRoad
{
    public void The_own_zone_is_arranged_written_in_and_tidied()
    {
        AsLover(100);
        OpenTab("tab_zone");
        Type("signInput", "Back by moonrise");
        Press(Key.Enter);
        Expect(() => Hero.Record<HomePageRules.HomePage>().Note, "Back by moonrise");
        Click("btnGiftAdd");
        Falls(() => Me.diamond + Me.bindingDiamond, () => Click("btn_buy"));
        Reads("gift", "10");
        Click("btn_constellation");
        Click("Grid/4");
        Station("signs");
        Click("constellationView/btn_close");
        Reads("constellationName", "Leo");

        Click("I/btnMessage");
        Type("messageInput/input", "Mind the step ");
        Click("btnFace");
        Station("writing");
        Click("bq/002");
        Rises(() => Love.listMsg.Count, () => Click("messageInput/btnMessage"));
        Reads("grid/item0/content", "Mind the step");
        Expect(() => Love.listMsg[0].message, "Mind the step /002");
        Click("btnReturn");
        Station("own");
        Click("btnManager");
        Station("tidying");
        Falls(() => Love.listMsg.Count, () => Click("grid/item1/btnDel"));
        Gone("Your hat is ready");
        See("grid/item0/btnDel");

        Click("btnShow");
        Confirm("PersonalZoneView_100");
        Sent("76_11");
        Click("btnShow");
        Toast("TrumpInfoView_2100");
        Click(Find<Toggle>("sexTog/male").Value ? "sexTog/female" : "sexTog/male");
        Click("tab_record");
        Sent("76_13");
        Expect(() => Count("content"), 20);
        Station("record");
        Scroll("items", 40);
        Expect(() => Count("content"), 40);
        Click("content");
        Opened<OtherInfoView>();
    }

    public void What_was_lost_with_the_link_comes_all_the_same()
    {
        AsVeteran(stage: static hero =>
            hero.Record<HomePageRules.HomePage>().Messages.AddRange(Enumerable.Range(1, 70).Select(static i => new PZoneMessage { id = (uint)i, message = "Boo" })));
        LoseAnswer<ZoneInfoMsg_76_1>(() => Open(static () => LoveView.Instance.OpenView(LoveViewType.PersonalZone, null)));
        See("PersonalZoneView/name");
        LoseAnswer<ZoneMessageMsg_76_2>(() => Scroll("PersonalZoneView/messages", 60));
        Rises(() => Love.listMsg.Count, () => Scroll("PersonalZoneView/messages", 60));
        Expect(() => Love.listMsg.DistinctBy(static message => message.id).Count() == Love.listMsg.Count);
    }

    public void A_shake_leads_to_other_zones()
    {
        AsSingle();
        OpenTab("tab_zone");
        Gone("tab_task");
        Click("btnHome");
        Toast("PersonalZoneView_400");
        Click("btnShake");
        Station("shake");
        Device.Acceleration = new(2, 0, 0);
        Wait(1);
        NotSent("76_8");
        Device.Acceleration = new(0, 0, -2.01f);
        Expect(() => Device.Vibrations > 0);
        Device.Acceleration = default;
        Open(Opened<ShakePersonView>().CloseView);
        Wait(1);
        Open(ShakePersonView.Instance.CloseView);
        Click("btnShake");
        Click("ShakeView/btnShake");
        Opened<ShakePersonView>();
        Closed<ShakeView>();
        Station("found");
        var name = Text("items/item0/name");
        Click("items/item0/btnZone");
        Reads("PersonalZoneView/name", name);
        Gone("btnManager");
        Rises(() => int.Parse(Text("popularity")), () => Click("btnLike"));
        Click("btnLike");
        Refused(HomePageRules.LikedAlready);
    }

    public void A_zone_leads_to_the_lovers_and_may_be_closed_to_strangers()
    {
        AsVeteran(level: 39, stage: static hero => hero.World.Cast["Juniper"].Record<HomePageRules.HomePage>().FriendsOnly = 1);
        OpenTab("tab_zone");
        Click("btnGiftAdd");
        Toast("PersonalZoneView_2700");
        Click("btnClose");
        Open(() => LoveView.Instance.OpenView(LoveViewType.PersonalZone, Cast["Barnaby"].Id));
        Click("Juniper");
        Reads("PersonalZoneView/name", "Juniper");
        Station("other");
        Click("Other/btnMessage");
        Toast("PersonalZoneView_700");
        Click("btnFlower");
        Closed<LoveView>();
        Opened<FlowerView>();
    }

    public void What_is_for_friends_only_stays_so_until_it_is_ticked_off()
    {
        AsVeteran(stage: static hero => hero.Record<HomePageRules.HomePage>().FriendsOnly = 1);
        foreach (var wanted in (byte[])[1, 0])
        {
            Open(UIGuideConst.UI_GUIDE_SETTING);
            Expect(() => Find<Toggle>("ckbFriLimit").Value);
            if (wanted == 0) Click("ckbFriLimit");
            Click("SystemSettingNewView/btn_close");
            Wait(0.5f);
            Expect(() => Hero.Record<HomePageRules.HomePage>().FriendsOnly, wanted);
        }
    }

    private static void Opens(ShakePersonView view) => LoveControl.Instance.Shake();

    private static void Opens(PersonalZoneView _) => LoveView.Instance.OpenView(LoveViewType.PersonalZone, null);
}
