namespace Lanternvale.Roads;

public sealed class GuardsRoads : TrackRoad
{
    private const uint
        Oil = 500131,
        Idea = 500132,
        Wick = 500133,
        Book = 500134,
        Snuffer = 43301,
        SilverFlask = 43002;

    private static GuardSpriteMode Mode => GuardSpriteMode.Instance;

    public void The_guardian_advances_and_follows_in_the_chosen_look()
    {
        AsVeteran();
        ClickInMenu("btn_renwu");
        See("ckb_sprite/hhhd");
        Click("ckb_sprite");
        Reads("left/name/name", "Rose Wick");
        AdvanceOn(Mode);
        TakeStageReward(Mode, "stage 4");
        Expect(() => Mode.Now.Skills.Count, 2);

        Click("btn_equip");
        Expect(() => AppMap.Instance.me!.guardDisplay?.Vo is GuardVo { guardID: 4 });
        Gone("btn_equip");
        Click("btn_rightthing");
        Gone("btn_equip");
        Reads("row4/addnum", "2.5%");
        Station("ahead");
        Click("btn_close");
        Expect(() => AppMap.Instance.me!.guardDisplay!.GoCloth!.ActiveInWorld);
        WalkTo(Here + new Vector3(2, 0, 0));
        Station("following");
    }

    public void The_loop_asks_first_and_stops_when_the_oil_runs_out()
    {
        AsVeteran(stage: static hero =>
        {
            Place(hero, GuardTrack.One, 9);
            hero.Set(Oil, 15);
        });
        Open(UIGuideConst.UI_GUIDE_Guard);
        Click("ckb_danxuan_gou");
        Click("btn_upauto");
        Falls(() => InBag(Oil), () => Confirm("Night Oil"));
        Cancel();
        Click("ckb_danxuan_gou");
        Click("btn_upauto");
        Opened<GoodsGuideToGetView>().CloseView();
        See("btn_up");
        Reads("row0/linshinum", "+30");
        Reads("advance/Label", "23：59：");
        Station("wishing");

        Hero.Set(Currency.Diamonds, 0);
        Click("ckb_danxuan_gou");
        Click("btn_upauto");
        Falls(() => Me.bindingDiamond, () => Confirm("Night Oil"));
        See("btn_up");
        Click("btn_close");
        Closed<AdvancewishvaluetipsView>();
    }

    public void Pills_and_skills_strengthen_the_guardian()
    {
        AsVeteran(stage: static hero => hero.Give(Item(Idea), Item(Wick), Item(Book, 9)));
        Open(UIGuideConst.UI_GUIDE_Guard);
        TakePills(Mode);
        Click("item2");
        Station("asleep");
        Click("use");
        Toast("GuardSkillTipsView_1000");
        Click("close");

        Click("item1");
        Click("use");
        Reads("grade", "3");
        Push(new GuardSkillUpdateMsg_63_6 { skillList = [new() { key = 1, val = 62319 }] });
        Reads("grade", "10");
        Click("use");
        Toast("GuardSkillTipsView_1100");
    }

    public void A_held_slot_tells_of_its_piece_and_a_clicked_one_offers_others()
    {
        AsVeteran(stage: static hero => hero.Give(Item(Snuffer), Item(SilverFlask)));
        Open(UIGuideConst.UI_GUIDE_Guard);
        Hold("equip/Grid/1");
        Opened<WingEquipView>();
        Gone("ronglian");
        Station("held");
        Release();
        Closed<WingEquipView>();
        Closed<ChoiceequipView>();

        Click("equip/Grid/3");
        Click("more");
        See("Market");
        Opened<GoodsGuideToGetView>().CloseView();
        Click("right/btn_close");

        var attack = Value(0);
        Click("equip/Grid/4");
        Click("btn_wear");
        Click("right/btn_close");
        Expect(() => Value(0), attack + 25);
        See("Grid/4/jia");

        Click("equip/Grid/1");
        Click("grid/0001");
        Click("btn_wear");
        Toast("GuardSpriteControl_100");
    }

    private static void Opens(GuardSpriteView _) => Mode.OpenPanel();
    private static void Opens(GuardTalentTipsView view) => view.OpenView([(int)Idea, 15]);
    private static void Opens(GuardGrowupTipsView view) => view.OpenView([(int)Wick, 6], (int)Idea);
    private static void Opens(GuardSkillTipsView view) => view.OpenView(true, 62311, 1, 0);
}
