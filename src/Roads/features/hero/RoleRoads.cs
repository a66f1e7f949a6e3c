namespace Lanternvale.Roads;

[Excused("a new sign-in with RoleView: RoleView/Property/EquipList/Background/sld_jy/", "a new sign-in with EquipList: host/EquipList/Background/sld_jy/",
    "a new sign-in with GoodsView: BagView/equipment/EquipList/Background/sld_jy/", Because = "whoever rests meanwhile gains experience")]
public sealed class RoleRoads : Road
{
    public void The_sheet_shows_who_the_player_is_and_follows_what_is_worn()
    {
        AsVeteran();
        Click("btn_head");
        Until(() => Find<ModelStage>("modelContianer").Model != null);
        Reads("baseAttr/1", $"{Me.AttPMin}-{Me.AttPMax}");
        Gone("left/1/stren");
        Reads("left/1/refine", "×4");
        Wait(1);
        Station("attributes");

        var weapon = Hero.Goods.WornAt(GoodsConst.POS_WEAPON)!;
        Falls(() => Me.AttPMax, () => Hero.Goods.Remove(weapon));
        See("left/1/place");
        Rises(() => Me.AttPMax, () => Hero.Goods.Wear(Hero.Goods.Make(weapon.goodsId)));
        Reads("baseAttr/1", $"{Me.AttPMin}-{Me.AttPMax}");
        Click("Background/left/1");
        Opened<EquiptTipsView>();
        Press(Key.Back);
        Closed<EquiptTipsView>();

        Click("showFiveViewBtn");
        Reads("txt/pro", "(1+0)");
        Station("elements");
        Click("elementTips/btn_close");

        Click("function/left");
        Reads("info/name", "Rowan");
        Reads("info/fight", $"{Hero.Power}");
        Reads("info/lover", "RolePropView.NoLover");
        Station("profile");

        Hold("btn_4");
        Reads("flowerTips/txt/totalAttr", "Health +1500");
        Station("charm");
        Release();
        Gone("flowerTips");
        Hold("btn_5");
        Reads("loverName", "RoleView_600");
        Station("love");
        Release();
        Click("btn_4");
        Wait(1);
        See("flowerTips");
        Click("btn_5");
        Gone("flowerTips");
        Gone("loveTips");

        Click("RoleView/btn_close");
        Closed<EquipList>();
    }

    public void Without_flowers_charm_brings_nothing()
    {
        AsBeginner();
        Click("btn_head");
        Click("function/left");
        Hold("btn_4");
        Reads("flowerTips/txt/totalAttr", "EquipList_400");
    }

    public void The_bag_borrows_the_doll_and_gives_it_back()
    {
        AsVeteran(job: 3);
        Open<RoleView>();
        See("RoleView/rname");
        Click("btn_4");
        Open(UIGuideConst.UI_GUIDE_GOODS);
        See("BagView/rname");
        Gone("flowerTips");
        Wait(1);
        Station("bag");
        Click("BagView/btn_close");
        See("RoleView/rname");
        Click("btn_2");
        Opened<GotoTips_StrengView>();
    }

    public void A_locked_tab_names_its_level_and_springs_back()
    {
        AsBeginner(job: 2);
        Open<RoleView>();
        Wait(1);
        Station("beginner");
        See("ckb_DragonSpirit/weikaiqi");
        Click("ckb_DragonSpirit");
        Toast($"{OpenLevelLimitManager.GetOpenLevel(UIGuideConst.UI_DRAGONSPIRIT)}");
        Expect(() => Find<Toggle>("ckb_shuxing").Value);
        See("baseAttr");
        Closed<DragonSpiritView>();

        var tab = Find<Toggle>("ckb_shuxing");
        foreach (var hung in (Action[])[static () => { }, RoleView.Instance.TabViewOnClick]) // as a script would
        {
            tab.OnChange.Add(hung);
            RoleView.Instance.SetToggleFalseHelp(tab);
            Closed<RolePropView>();
            Click("ckb_shuxing");
            See("baseAttr");
        }
    }

    public void The_dolls_buttons_tell_what_is_next_and_lead_there()
    {
        AsVeteran(job: 3, stage: static hero => hero.Record<TowerRules.Climb>().Best = 0);
        Open<RoleView>();
        Click("btn_2");
        Reads("attnow", "+5");
        Reads("attnext", "(3/10)");
        Station("strengthening");
        Click("GotoTips_StrengView/btn");
        Opened<AlchemyView>().CloseView();
        Click("btn_head");
        Click("btn_3");
        Reads("attnext", "×6");
        Station("refining");
        Click("GotoTips_RefineView/btn");
        Closed<RoleView>();
        Opened<AlchemyView>();
        ViewManager.CloseAllView(force: false);

        Open<RoleView>();
        Click("btn_1");
        Station("fame");
        Click("GotoTips_FameView/btn");
        Opened<FameView>();
        ViewManager.CloseAllView(force: false);

        Open<GotoTips_MedalView>();
        Reads("attnow", "GotoTips_MedalView_100");
        Reads("next/sp", "Tin Candle");
        Station("no-medal");
        Click("btn_close");
        Me.medalID = 8118; // the last of the brass ones
        Me.AchieveLvl = 2;
        Open<GotoTips_MedalView>();
        Reads("next/sp", "Golden Candle");
        Reads("GotoTips_MedalView/title", "Brass Candle");
        Station("medal");
        Click("btn_close");
        Open<GotoTips_AchievementView>();
        Reads("now/sp", "Doer");
        Station("achievement");
    }

    public void A_shut_gate_closes_only_the_tips()
    {
        AsBeginner();
        Open<RoleView>();
        Click("btn_2");
        Reads("attnow", "GotoTips_StrengView_100");
        Click("GotoTips_StrengView/btn");
        Toast($"{OpenLevelLimitManager.GetOpenLevel(UIGuideConst.UI_GUIDE_EQUIP)}");
        Closed<GotoTips_StrengView>();
        Opened<RoleView>();
    }

    public void Levels_come_and_vigour_is_bought_until_the_day_has_no_more()
    {
        AsBeginner(stage: hero => hero.Set(Currency.Diamonds, 100));
        Rises(() => Me.exp, () => Hero.GainExp(10));
        Expect(() => Floats("10"));
        Rises(() => Me.Hp, () => Hero.GainExp((long)Hero.ExpFull));
        Expect(() => (Me.Level, Me.exp, Me.expFull), (2, Hero.Exp, Hero.ExpFull));

        Open(UIGuideConst.UI_GUIDE_BUY_ENERGY);
        Station("vigour");
        Rises(() => Me.vigour, () => Confirm("20 bound diamonds"));
        Open(() => RoleControl.Instance.OpenBuyVigourTips());
        Confirm("40 bound diamonds");
        Expect(() => Me.diamond, 40ul);
        Open(() => RoleControl.Instance.OpenBuyVigourTips());
        Confirm("ConfirmView.VigourComplete");
        NotSent("3_40");
    }

    public void The_fallen_get_up_whole()
    {
        AsVeteran(map: 10001);
        Click("container/btn_map"); // its picture must not lie over the buttons
        Wait(1);
        Hero.Fall();
        Opened<ReviveView>(seconds: 15);
        Click("btn_queding");
        Confirm();
        Closed<ReviveView>();
        Expect(() => Me.CurHp == Me.Hp && !Me.isDie && MapMode.Instance.reviveNum == 1);
        See("mapElement/title");
    }

    public void A_wick_that_comes_to_the_fallen_gets_them_up()
    {
        AsVeteran(map: 10001);
        Wait(1);
        Hero.Fall();
        Opened<ReviveView>(seconds: 15);
        Hero.Give(Item(GoodsConst.FUHUO_GOODS_ID));
        Expect(() => Text("btn_queding/cost/lab_num"), "1");
        Stays(() => (Me.diamond, Me.bindingDiamond), () => Click("btn_queding"));
        Closed<ReviveView>();
    }

    public void The_fallen_are_not_carried_off_from_what_they_read()
    {
        AsVeteran(map: 10001);
        Wait(1);
        Hero.Fall();
        Opened<ReviveView>(seconds: 15);
        Click("btn_jineng");
        Wait(35);
        Expect(() => IsOpen<ReviveView>() && Me.CurHp == 0);
        Click("SkillView/btn_close");
        Reads("btn_safe", "(2");
        Station("counting");
        Closed<ReviveView>(seconds: 31);
        Expect(() => Me.CurHp == Me.Hp);
    }

    public void Enter_takes_the_fallen_where_it_is_safe_and_pays_nothing()
    {
        AsVeteran(map: 10001);
        Wait(1);
        Hero.Fall();
        Opened<ReviveView>(seconds: 15);
        Open(static () => Lifetimes.Player.Ask("Come to supper?", static () => { }));
        Stays(IsOpen<ReviveView>, () => Press(Key.Enter));
        Press(Key.Back);
        Stays(() => (Me.diamond, Me.bindingDiamond), () => Press(Key.Enter));
        Closed<ReviveView>();
        Expect(() => Me.CurHp == Me.Hp);
    }

    public void A_photo_becomes_the_portrait_once_an_hour()
    {
        AsVeteran();
        Device.Picture = PictureFile.EncodePng(new("photo", 2, 2, [255, 200, 90, 255, 240, 90, 90, 255, 90, 200, 255, 255, 120, 220, 120, 255]));
        Open<RoleView>();
        Click("function/left");
        Wait(1);
        Open<AvatarSelectView>();
        Station("choice");
        Click("btn_photo");
        Until(() => Me.MyHeadIconPass);
        Expect(() => Find<Picture>("RoleAvatarImg") is { Enabled: true, Texture: not null });
        Station("portrait");

        Open<AvatarSelectView>();
        Click("btn_photo");
        Toast("Main_2600");
        Closed<AvatarSelectView>();

        Open<AvatarSelectView>();
        Click("btn_delete");
        Expect(() => Hero.Sheet().customIcon, "");
    }

    public void Of_a_vast_photo_only_a_portrait_is_kept()
    {
        AsVeteran();
        var odette = Cast["Odette"];
        App.Settings.SetText(odette.Id + LocalVarConst.AVATAR_ETAG, "vast");
        Files.Write(RoleMode.Instance.GetAvatarImageFilePath($"{odette.Id}")!, PictureFile.EncodePng(new("photo", 5000, 20)));
        Open<RoleView>();
        Click("function/left");
        Wait(1);
        var portrait = Find<Picture>("RoleAvatarImg");
        HeadSpriteIcon.On(portrait.Object).SetInfo(odette.Id, odette.Job, "vast");
        Expect(() => portrait.Texture is { Width: HeadSpriteIcon.PhotoSize, Height: 1 });
    }

    public void A_couple_rides_together()
    {
        AsVeteran(stage: static hero => (hero.X, hero.Y) = (51, 42)); // where the cruise begins
        var couple = new MarryDisplay();
        couple.CreateMarry(Cast["Corin"].Portrait(), Cast["Odette"].Portrait(), 1, null);
        Until(() => couple is { GoMount: not null, m_RoleDisplayB.isCreatedModeSucced: true });
        Expect(() => Vector3.Distance(couple.GoBase.Transform.Position, couple.m_RoleDisplayB!.GoBase.Transform.Position) < 3);
        Strip("cruise", seconds: 2);
        var partner = couple.m_RoleDisplayB!;
        couple.Dispose();
        Expect(() => partner.GoBase.IsDestroyed);
    }

    private static void Opens(EquipList view)
    {
        view.setParent(BareHost().Transform, EquipList.OpenMode.BagMode);
        view.OpenView();
    }
}
