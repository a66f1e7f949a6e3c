using Lanternvale.ProtocolMirror;
using static Lanternvale.PracticeServer.Rules.TreasureRules;

namespace Lanternvale.Roads;

public sealed class TrumpRoads : TrackRoad
{
    private const uint
        Oil = 500181,
        Dripping = 500185,
        Whistle = 500192,
        Spore = 500194,
        Toadlight = 204,
        Snowhoot = 205,
        SkillBook = 500184,
        TalentPill = 500182,
        GrowthPill = 500183,
        Shutter = 45201;

    private static TrumpMode Mode => TrumpMode.Instance;

    public void The_track_is_raised_and_outfitted()
    {
        AsVeteran(stage: static hero => hero.Give(Item(TalentPill, 2), Item(GrowthPill, 2), Item(Shutter)));
        ClickInMenu("btn_fabao");
        Reads("jieshu", "The Copper Kettle");
        Station("track");
        Rises(() => Me.FightPoint, () =>
        {
            while (Mode.Now.Star == 2) Falls(() => InBag(Oil), () => Click("btn_up"));
        });
        TakePills(Mode);
        See("3/jia");
        Click("equip/Grid/3");
        Rises(Power, () => Click("btn_wear"));
        Expect(() => TrumpEquipMode.Instance.PetEquipList.Count, 3);
        Click("right/btn_close");

        Click("btn_rightthing");
        Gone("btn_equip");
        Click("normalskill/Grid/item2");
        Reads("skillname", "Spit a Spark");
        Click("close");
        Click("btn_property");
        Reads("lab_text3", $"{Mode.Power}");
        Station("summary");
        Click("close");
    }

    public void A_new_stage_pays_and_its_figure_fights_beside_the_player()
    {
        AsVeteran(map: 10001, stage: static hero => AtTheBrink(hero, TreasureTrack.One, 4));
        ClickInMenu("btn_fabao");
        Click("btn_upauto");
        TakeStageReward(Mode, "stage 5");
        Click("btn_equip");
        Toast("LingBaoGroupControl_100");
        Reads("btn_equip", "TrumpAdvanceView_1100");
        Click("btn_up");
        Click("btn_close");
        Opened<AdvancewishvaluetipsView>().CloseView();
        Until(() => AppMap.Instance.me!.GetPetDisplay(5) is { isLoading: true }, 3);
        Station("follows");

        var pet = AppMap.Instance.me!.GetPetDisplay(5)!;
        Expect(() => pet.GetVo()!.AttType == Me.AttType);
        var beast = AppMap.Instance.monsterList.MinBy(monster => System.Numerics.Vector3.Distance(monster.GoBase.Transform.Position, pet.GoBase.Transform.Position))!;
        WalkTo(beast.GoBase.Transform.Position);
        Until(() =>
        {
            pet.masterAttackDisplay = beast; // as each blow of its master does
            return beast.Vo is not BaseRoleVo { CurHp: > 0 } record || record.CurHp < record.Hp;
        }, 10);
        ClickInMenu("btn_fabao");
        Click("btn_equip");
        Expect(() => !Me.HasLingBao);
    }

    public void The_loop_stops_quietly_without_oil_and_when_buying_is_unticked()
    {
        AsVeteran(stage: static hero =>
        {
            Place(hero, TreasureTrack.One, 9);
            hero.Set(Oil, 5);
        });
        ClickInMenu("btn_fabao");
        Click("btn_upauto");
        Reads("use/Label", "0/5");
        See("btn_up");
        Closed<GoodsGuideToGetView>();
        Click("btn_upauto");
        Opened<GoodsGuideToGetView>().CloseView();

        Click("ckb_danxuan_gou");
        Click("btn_up");
        Falls(() => Me.diamond + Me.bindingDiamond, () => Confirm("Best Lamp Oil"));
        Hero.Set(Oil, 400);
        Click("btn_upauto");
        Click("ckb_danxuan_gou");
        See("btn_up");
        Expect(() => Mode.Now.Stage == 9);
    }

    public void A_track_that_has_not_begun_says_so_and_a_refused_pill_is_not_kept()
    {
        AsVeteran();
        Push(new TrumpAdvanceInfoMsg_38_49 { normalSkills = [] });
        ClickInMenu("btn_fabao");
        Toast("RoleView_3000");
        Opened<TrumpNewListView>();
        Push(new TrumpTalentUpMsg_38_51 { code = Track.Full.Code, talent = 9 });
        Refused(Track.Full);
        Expect(() => Mode.TalentReply == null);
    }

    public void The_list_sorts_its_cards_and_shows_one_in_the_chat()
    {
        AsVeteran(stage: static hero => hero.Give(Item(Spore, 20), Item(500195, 4)));
        OpenList();
        Expect(() => TrumpListView.Instance.ShowTrumpIdList.Take(3).SequenceEqual([Kettleby, Hootlamp, Toadlight]));
        var card = Find("right/container/grid/item0");
        var start = card.Transform.Position;
        card.GetAbove<ScrollView>()!.MoveRelative(new(0, 40, 0));
        TrumpListView.Instance.resetScrollViewPosition(); // as a script would
        Expect(() => card.Transform.Position == start);
        Click("Toadlight");
        Toast("TrumpListView_700");
        Click("Pipkin");
        Gone("btn_zs");
        Station("largest");
        Click("Hootlamp");
        Click("modelContianer");
        Station("list");
        Click("btn_zs");
        Click("TrumpInfoView_1900");
        Toast("has been shown");
        Click("btn_zs");
        Toast("TrumpInfoView_2100");
        Click("btn_magic");
        See("Trump.None");
        Click("btn_all");
        Click("jiban");
        See("Trump.NoBonds");
        Click("btn_close");

        var odette = Cast["Odette"];
        var hers = odette.Record<Treasures>().Owned[0].trumpId;
        ShowOff(odette);
        Open(() => ChatView.Instance.OpenView());
        ClickLink($"trump_show#{odette.Id}");
        Reads("top/name", Row<SysTrumpVo>(hers).name);
        Click("btn_show");
        Reads("attr/txt", $"{5 * Row<SysTrumpVo>(hers).att[0][1]}");
        See("zhuanbei/5/Label");
        Station("shown");
        Hold("jineng/2");
        See("Headbutt");
        Station("showcase");
        Release();
        Gone("tipstalent");
    }

    public void A_treasure_is_evolved_and_looked_at_from_all_sides()
    {
        AsVeteran(stage: static hero => hero.Give(Item(Whistle, 3), Item(SkillBook)));
        OpenList();
        Click("btn_details");
        See("evolve/btn/hhhd");
        Reads("property/txt1", "600");
        Station("details");
        Gone("mark/hhhd");
        Click("function/mark");
        Toast("TrumpControl.Untaught");
        Expect(() => Find<Toggle>("function/info").Value);
        Reads("title/txt", "TrumpOperationView_400");
        Rises(() => Me.FightPoint, () => Click("evolve/btn"));
        Expect(() => Mode.GetTrumpById(Kettleby)!.pTrump!.star == 1 && InBag(Whistle) == 1);
        Gone("evolve/btn/hhhd");
        Reads("property/txt1", "630");
        Hold("topleft/btn_property");
        Reads("window/txt1", "630");
        Station("attributes");
        Release();
        Mode.DataUpdate(TrumpMode.UpEvloveTrump);
        Station("evolved");
        Click("trumpEvloveUp/mask");
        Expect(() => Mode.trumpVoOld == null);

        Click("upgrade/btn");
        Station("break_through");
        Click("btn_Tupo");
        Toast("TrumpControl.Untaught");
        Click("TrumpTuPoView/btn_close");
        Click("btn_trans");
        Toast("TrumpInfoView_3400");
        Click("btn_skill");
        Click("skill/right/add");
        Station("books");
        Click("Tricks for Lamps");
        Reads("desc2", "Tricks for Lamps");
        Station("skills");
        Click("skill/btn_close");
        Click("function/equip");
        Reads("lab_capacity", "2/50");
        Click("btn_WearAll");
        Toast("TrumpControl.Untaught");
        Station("equipment");

        Click("btn_prev"); // the last of the list is not owned, and has no equipment page
        Opened<TrumpInfoView>();
        Hero.Did(new Obtained(Obtained.Pet, Toadlight));
        Click("skill1");
        See("skillTips/txt3");
        See("btn_get");
        Station("not_owned");
    }

    public void A_treasure_of_six_stars_goes_on_and_comes_along()
    {
        AsVeteran(stage: static hero =>
        {
            Treasures.Of(hero, Hootlamp).star = 6;
            hero.Give(Item(Row<SysTrumpVo>(Hootlamp).soul_id, 60));
        });
        OpenList();
        Click("function/trump");
        Click("Hootlamp");
        Expect(() => Find<ModelStage>("left_1/modelContianer").Display?.Vo is TrumpVo { resGrade: 1 });
        Station("second look");
        Click("btn_details");
        Falls(() => InBag(Row<SysTrumpVo>(Hootlamp).soul_id), () => Click("evolve/btn"));
        Click("btn_follow");
        Reads("btn_follow/label", "TrumpListView_100");
        Click("btn_follow");
        Reads("btn_follow/label", "TrumpListView_200");
        Expect(() => Me.lingBaoList is []);
        Click("function/equip");
        Click("PageView/page0/grid/item0");
        Opened<WingEquipView>();
        Station("piece");
    }

    public void A_head_is_dragged_onto_the_leader_place()
    {
        AsVeteran();
        OpenList();
        Click("lingbao");
        Click("btnFight");
        Toast("TrumpListView_1600");
        Drag("item0/head/icon", "leader/pet");
        Expect(() => Find<TeamItem>("leader/pet").id, Kettleby);
        NotSent("38_9");
        Click("btnFight");
        Expect(() => LingBaoGroupMode.Instance.IsOut(Kettleby));

        LingBaoGroupMode.Instance.setGroupData(new() { list = [new() { set = 1, mainId = Hootlamp, assistList = [new() { key = 1, val = Kettleby }] }] });
        Reads("item0/name", "Hootlamp");
        See("item0/head/tag");
        Station("formation");
        Click("btnAssist");
        Click("TrumpSetPrivity/btn_close");
        Click("left_2/btn_property");
        Reads("attr/value", "1300");
        Station("together");
        Click("TrumpSetProperty/btn_close");
        Click("left_2/tab/2");
        Gone("item0/head/tag");
        Click("left_2/tab/1");
        Click("btnFight");
        Sent("38_9");
    }

    public void Holding_a_treasure_feeds_it_faster_until_nothing_is_left()
    {
        AsVeteran(stage: static hero => hero.Give(Item(Dripping, 150)));
        OpenBag();
        ClickInBag(Dripping);
        Click("btn_use");
        Click("ckb_fabao");
        Click("Kettleby");
        Reads("item0/item/num", "149");
        Hold("item1/head");
        Wait(2.5f);
        Station("feeding");
        Wait(3);
        Toast("TrumpExpView_200");
        Release();
        Reads("item0/item/num", "0");
        Click("window/btn_close");
        Toast("TrumpControl.Untaught");
        Expect(() => InBag(Dripping), 150);
    }

    public void A_treasure_speaks_and_some_of_the_cast_walk_with_theirs()
    {
        AsVeteran(stage: static hero => hero.Record<Treasures>().Out = Kettleby);
        var tip = Mode.GetTipVoByLevel(Me.Level)!;
        Expect(() => Mode.nextSpeak >= Clock.Time + tip.minTime - Soon);
        Mode.nextSpeak = Clock.Time + 1;
        Expect(() => tip.petWords.Any(IsShown));
        Station("speaks");
        Expect(() => tip.quoteStrings.Contains(StartLoadingView.Instance.GetQuoteString()));

        var master = Cast.First(static other => other.Record<Treasures>().Out != 0);
        var seen = Meet(master);
        Expect(() => seen.GetPetDisplay(master.Record<Treasures>().Out) != null);
    }

    public void A_level_that_opens_training_lights_the_dot()
    {
        AsBeginner(level: 19, stage: static hero =>
        {
            Treasures.Give(hero, Pipkin);
            hero.Give(Item(Row<SysTrumpVo>(Pipkin).soul_id));
        });
        Expect(() => !Mode.ShowTips);
        Open(() => Hero.SetLevel(20));
        Expect(() => Mode.ShowTips);
    }

    public void A_treasure_is_made_trained_and_transformed()
    {
        AsVeteran(stage: static hero => hero.Give(Item(Spore, 200)));
        var control = TrumpControl.Instance;
        Open(() => control.Send_38_2(Snowhoot));
        Refused(No.Goods);
        Open(() => control.Send_38_2(Toadlight));
        PTrump Made() => Mode.GetTrumpById(Toadlight)!.pTrump!;
        Open(() => control.Send_38_5(Toadlight, isAuto: false));
        Rises(() => Made().train[0].val, () => Open(() => control.Send_38_6(Toadlight)));
        Expect(() => Made().trainTmp is [] && !TrumpLogic.CanReborn(Made()));
        while (TrumpLogic.CanTrain(Made())) Open(() => control.Send_38_5(Toadlight, isAuto: true));
        Expect(() => TrumpLogic.CanReborn(Made()));
        Open(() => control.Send_38_7(Toadlight));
        Expect(() => Made().transLvl == 1 && TrumpLogic.CanTrain(Made()));
    }

    private void OpenList()
    {
        ClickInMenu("btn_fabao");
        Click("function/list");
    }

    private static void Opens(TrumpOperationView view) => view.OpenView(Kettleby, false);

    private static void Opens(TrumpTuPoView view) => view.OpenView(TrumpLogic.CreateTrumpVo(Kettleby, 1, 0, 0));

    private static void Opens(TrumpTotalAttrTips view) => view.ShowView([Kettleby, Hootlamp]);

    private static void Opens(TrumpChatShowView view) => view.OpenView(TrumpLogic.CreatePTrump(Hootlamp, 1, 0, 0), 1);
}
