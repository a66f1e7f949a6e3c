using Lanternvale.ProtocolMirror;

namespace Lanternvale.Roads;

public sealed partial class CampRoads : Road
{
    private const uint
        Beet = GoodsConst.CAMP_GOODS_SUGAR1,
        Loaf = GoodsConst.CAMP_GOODS_SUGAR2,
        BeetRow = 40407,
        SaltRock = 40408,
        Thief = 991201;

    private static CampMode Mode => CampMode.Instance;

    public void Whoever_has_no_side_is_asked_and_may_think_again()
    {
        AsVeteran(stage: Campless);
        Opened<CampSelectView>();
        Expect(() => !TaskModel.Instance.isAutoTask);
        Station("choice");
        Click("select/left");
        Click("tangpai/btn_calloff");
        Gone("select/bg");
        Click("select/right");
        Wait(11);
        NotSent("115_2");
        Station("considering");
        Click("yanpai/btn_confirm");
        Reads("yanpai/Label", "CampSelectView_200");
        Expect(() => Me.campGroup, Camps.Salt);
        Closed<CampSelectView>(seconds: 11);
        Expect(() => TaskModel.Instance.isAutoTask);
    }

    public void Chance_chooses_for_whoever_dithers_and_until_then_the_hall_is_shut()
    {
        AsVeteran(stage: Campless);
        Open(Opened<CampSelectView>().CloseView);
        ClickCamp();
        Toast("CampMode_300");
        Open(UIGuideConst.UI_GUILD_CAMP_WAR);
        Toast("CampMode_300");
        Rises(() => Hero.Count(Currency.BoundDiamonds), () => Until(() => Me.campGroup != Camps.None, 11));
    }

    public void A_side_that_is_chosen_as_the_link_breaks_is_not_asked_for_again()
    {
        AsVeteran(stage: Campless);
        Click("select/right");
        LoseAnswer<CampSelectMsg_115_2>(() => Click("yanpai/btn_confirm"));
        Closed<CampSelectView>();
        Expect(() => Me.campGroup, Camps.Salt);
    }

    public void The_hall_shows_the_camp_its_ranking_privileges_and_posts()
    {
        AsVeteran();
        ClickCamp();
        Reads("myinfo/lab_job", "Head Cook");
        Reads("sli_gift/txt", "280/500");
        Reads("notelist/lab_text", "CampInfoView_100");
        Station("hall");
        Type("notelist", "Spoons out at noon.");
        Click("btn_privilege");
        Reads("privilege/camp", "CampPrivilegeView_200");
        Station("privileges");
        Click("privilege/btn_store");
        Click("FoodShopView/btn_close");
        Click("privilege/btn_close");

        Click("function/rank");
        Expect(() => Hero.World.Record<Rivalry>().Notes[Camps.Sugar], "Spoons out at noon.");
        Reads("rank1/lab_name", "Head Cook");
        Expect(() => Find<RowList>("rank4/grid").Count, 4);
        Station("posts");

        Click("function/info");
        Reads("notelist/lab_text", "Spoons out at noon.");
        Click("btnTopList");
        Reads("TopList/item0/zhanli", "4280");
        Station("ranking");
        Click("TopList/item1/name");
        Opened<OtherInfoView>();
        Closed<CampView>();
        NotSent("115_5");
    }

    public void A_hall_that_is_closed_before_its_note_has_come_leaves_the_note_alone()
    {
        AsVeteran(stage: static hero => hero.World.Record<Rivalry>().Notes[Camps.Sugar] = "Keep this.");
        Open<CampView>();
        Reads("notelist/lab_text", "Keep this.");
        Click("function/rank");
        Open(() =>
        {
            CampInfoView.Instance.FindInChild<TextInput>("left/notelist")!.Text = "";
            CampInfoView.Instance.OpenView();
            CampInfoView.Instance.CloseView();
        });
        Wait(1);
        Expect(() => Hero.World.Record<Rivalry>().Notes[Camps.Sugar], "Keep this.");
    }

    public void Goods_are_handed_in_at_the_war_panel_and_count_double_at_the_feast()
    {
        AsVeteran(stage: static hero => hero.Give(Item(Beet, 4), Item(Loaf, 30)));
        ClickCamp();
        Click("function/action");
        Reads("action/num", "50000");
        Expect(() => Find<RowList>("list/scrollview/grid").Count, 7);
        Station("activities");
        Click("Kitchen War");
        Reads("btn_left/count", "Sugar beets: 4");
        Reads("body/time", "00:03");
        Station("war");
        Click("body/btn_left");
        Toast("Handed in: 4. Credit earned: 20.");
        Reads("lab_numA", "1264");
        Reads("btn_left/count", "Sugar beets: 0");

        AdvanceToOpening(KitchenWarRules.DoubleHelpings);
        Rises(() => InBag(Allegiances.Gift), () => Click("body/btn_right"));
        Toast("Double helpings! Handed in: 30. Credit earned: 600.");
        Reads("body/time", "CampActionWarView_300");
        Expect(() => Mode.CampTick, 50_064u);
        Click("btn_goto");
        Arrive(Camps.WarMap);
        Opened<CampTaskView>();
    }

    public void The_window_that_leads_to_the_kitchens_is_not_read_there_and_comes_back_with_its_purses()
    {
        AsVeteran();
        Click("btn_lilian");
        Open(static () => ExperienceMode.Instance.OpenExperieItem(UIGuideConst.UI_GUILD_CAMP_WAR));
        Click("btn_goto");
        Arrive(Camps.WarMap);
        Until(static () => !ViewManager.IsReading);

        Hero.SendTo(Hero.World.Places[Hero.Town]);
        Arrive(Hero.Town);
        Opened<CampActionWarView>();
        Opened<MoneyView>();
    }

    public void In_the_kitchens_there_is_harvest_a_task_and_a_countdown_for_the_fallen()
    {
        AsVeteran();
        AdvanceToOpening(KitchenWarRules.DoubleHelpings);
        Click("btn_CampKitchenDouble");
        Arrive(Camps.WarMap);
        Reads("btn_go/time", "CampActionWarView_900");
        Station("kitchens");
        GatherAt(BeetRow, () => InBag(Beet) == 1);
        Reads("desc/btn_left/label", "Beets: 1");
        Toast("CollectControl_600");
        Click("desc/btn_left");
        Reads("sugar/count1", "1262");

        Click("btnDesc");
        Reads("quan/num", "50002");
        Station("rules");
        Click("campTask/btnTask");
        Hero.Ask(new Request_6_2 { taskId = 1200001 });
        Click("campTask/12/btn_renwu");
        Until(() => InBag(Loaf) > 0, 90);
        Reads("campTask/12/tips", "/3");
        Station("pantry");

        Hero.Fall();
        Reads("MainView/revive", "3");
        Until(() => !Hero.IsFallen, 6);
        Gone("MainView/revive");
        Click("desc/btn_go");
        Until(() => System.Numerics.Vector3.Distance(Here, new(47.5f, 0, 51)) < 1.5f);
        Expect(() => BattleMode.Instance.IsHalfAutoSystem && Hero.Place!.Beasts.Exists(static beast => beast.Kind == Thief));
    }

    public void The_salt_camp_has_its_own_harvest_on_the_other_button_and_the_panel_makes_room()
    {
        AsVeteran(map: Camps.WarMap, stage: static hero => hero.Record<Allegiance>().Camp = Camps.Salt);
        Opened<CampTaskView>();
        GatherAt(SaltRock, () => InBag(GoodsConst.CAMP_GOODS_SALT1) == 1);
        Toast("CollectControl_600");
        Reads("desc/btn_right/label", "1");
        Station("salt");
        Click("desc/btn_right");
        Reads("sugar/count2", "1316");
        Reads("sugar/count1", "1260");

        var card = CampTaskView.Instance.FindChild("campTask")!.Transform;
        var pages = CampTaskView.Instance.FindChild("campTask/panel")!.Transform;
        RaiseMenu();
        Expect(() => card.LocalPosition.X, -160);
        LowerMenu();
        Expect(() => card.LocalPosition.X, 85);
        Click("campTask/btnLeft");
        Expect(() => pages.LocalPosition.X, -263);
        Station("folded");

        Hero.SendTo(Hero.World.Places[Hero.Town]);
        Arrive(Hero.Town);
        Open(static () => { });
        Wait(11);
        NotSent("115_21");
    }

    public void Changing_sides_takes_a_token_and_a_refusal_is_told()
    {
        AsVeteran();
        Open(UIGuideConst.UI_GUILD_CAMP_CHANGE);
        Station("change");
        Click("btn_queding");
        Open(Opened<GoodsGuideToGetView>().CloseView);
        NotSent("115_7");
        Open(CampControl.Instance.Send115_7);
        Refused(No.Goods);

        Hero.Give(Item(GoodsConst.CAMP_CHANGE));
        Expect(() => InBag(GoodsConst.CAMP_CHANGE), 1);
        Click("btn_queding");
        Confirm("Sugar Beet");
        Toast("CampMode_200");
        Open(UIGuideConst.UI_GUILD_CAMP_WAR);
        Reads("btn_left/name", "CampActionWarView_100");
        Reads("btn_left/count", "Salt cellars");
    }

    private static void Campless(Hero hero) => hero.Record<Allegiance>().Camp = Camps.None;
}
