namespace Lanternvale.Roads;

public sealed class DancerRoads : TrackRoad
{
    private const uint
        Ribbon = 500151,
        SugaredBeat = 500152,
        HighTea = 500153,
        Steps = 500154,
        PlainFan = 46301;

    private static DancerMode Mode => DancerMode.Instance;
    private static DancerDisplay? Follower => AppMap.Instance.me!.dancerDisplay;

    public void She_is_claimed_and_advanced_until_the_ribbons_run_out()
    {
        AsVeteran(stage: static hero => Forget(hero, WeaponTrack.Dancer));
        ClickInMenu("btn_dancer");
        foreach (var button in (string[])["btn_up", "btn_upauto", "aptitude", "growup"]) Dead(button);
        See("btn_FirstDay/diam");
        Station("unclaimed");
        Click("btn_rightthing");
        Reads("jieshu", "Maypole");
        Gone("btn_rightthing");
        Falls(() => Me.diamond, () => Click("btn_FirstDay"));
        Gone("btn_FirstDay");
        Closed<AdvancetipsView>();

        Falls(() => InBag(Ribbon), () => Click("btn_up"));
        Expect(() => Mode.Now is { Wish: > 0 } or { Star: 2 });
        Click("btn_upauto");
        Until(IsOpen<AdvancetipsView>, 20);
        TakeStageReward(Mode, "stage 2");
        Expect(() => Mode.Now is { Stage: 2, Star: 1, Wish: 0 });
        See("btn_up");

        Hero.Set(Ribbon, 3);
        Reads("use/Label", "3/1");
        Click("btn_upauto");
        Opened<GoodsGuideToGetView>().CloseView();
        Reads("use/Label", "0/1");
        Expect(() => Find<Sprite>("stars/0").SpriteName, "star02");
        See("btn_up");
    }

    public void The_main_screen_offers_her_for_nothing_on_the_next_day()
    {
        AsVeteran(stage: static hero => Forget(hero, WeaponTrack.Dancer));
        Reads("btn_dancerActive/ok", "MainActiveThingView_700");
        Advance(TimeSpan.FromDays(1));
        Until(() => Mode.isFree, 20);
        See("btn_dancerActive/hhhd");
        Click("btn_dancerActive");
        Stays(() => Me.diamond, () => Click("ShenBingView_1700"));
        Expect(() => Mode.Stage, 1u);
        Gone("btn_dancerActive");
    }

    public void She_takes_pills_learns_and_dresses()
    {
        AsVeteran(stage: static hero => hero.Give(Item(SugaredBeat, 3), Item(HighTea), Item(Steps), Item(PlainFan)));
        Open(UIGuideConst.UI_DANCER);
        Station("opened");
        Rises(Power, () => TakePills(Mode));

        DancerTrack.One.Of(Hero).Talent = 15;
        Click("aptitude");
        Click("use");
        Refused(Track.Full);
        Reads("touxiang/zhi/txt", "5/15");
        Click("close");

        See("item4/uptips");
        Click("item4");
        Rises(() => Me.Hp, () => Click("use"));
        Click("close");
        Expect(() => !Find<Sprite>("item4/icon").Grey);

        See("Grid/4/jia");
        var attack = Value(0);
        Click("equip/Grid/4");
        Click("btn_wear");
        Click("right/btn_close");
        Expect(() => Value(0), attack + 25);

        Click("skill/Grid/item");
        Reads("skillname", "Encore");
        Station("talent");
    }

    public void A_wish_that_has_faded_leaves_the_open_page()
    {
        AsVeteran(stage: static hero => Place(hero, DancerTrack.One, 5));
        Open(UIGuideConst.UI_DANCER);
        Click("btn_up");
        Expect(() => Find<ProgressBar>("zhi").Value > 0);
        Advance(TimeSpan.FromHours(25));
        Until(() => Find<ProgressBar>("zhi").Value == 0, 30);
    }

    public void She_follows_under_her_name_until_she_is_called_back()
    {
        AsVeteran();
        Open(UIGuideConst.UI_DANCER);
        Click("btn_equip");
        Expect(() => Follower?.Vo is DancerVo { dancerId: 3 });
        Reads("btn_equip/label", "DancerAdvanceView_1100");

        Click("new/btn_change");
        Click("changeName/btn_change");
        Refused(RenameRules.BadName);
        Type("notelist", "Vesna");
        Station("naming");
        Falls(() => Me.diamond, () => Click("changeName/btn_change"));
        Toast("DancerAdvanceView_1500");
        Reads("jieshu", "Vesna");

        Click("btn_equip");
        Expect(() => Follower == null && Me.dancerVo == null);
        Click("btn_equip");
        Expect(() => Follower?.Vo is DancerVo { Name: "Vesna" });

        Click("btn_close");
        Wait(1);
        Station("following");
    }

    public void A_refused_recall_leaves_her_out()
    {
        AsVeteran(stage: static hero => DancerTrack.One.Of(hero).Look = 3);
        Open(UIGuideConst.UI_DANCER);
        Reads("btn_equip/label", "DancerAdvanceView_1100");
        DancerTrack.One.Of(Hero).Stage = 0;
        Click("btn_equip");
        Refused(Track.TooEarly);
        Expect(() => Me.dancerVo?.dancerId == 3 && Follower != null);
    }

    public void Every_stage_has_a_figure_and_the_last_nothing_to_advance()
    {
        AsVeteran(stage: static hero => Place(hero, DancerTrack.One, 7));
        Open(UIGuideConst.UI_DANCER);
        See("none");
        Gone("btn_up");
        for (var stage = 7; stage > 1; stage--)
        {
            Expect(() => Find<ModelStage>("roleBg") is { Model: not null, Display.Vo: DancerVo shown } && shown.dancerId == stage);
            Wait(2);
            Station($"stage-{stage}");
            Click("btn_leftthing");
        }
        Wait(3);
        Click("roleBg");
        Expect(() => Find<ModelStage>("roleBg").Model!.GetBelow<ClipAnimation>()!.IsPlayingClip("show"));
    }

    private static void Opens(DancerSkillTipsView view) => view.OpenView(52001, isNormal: false);
    private static void Opens(TrumpSkillTipsView view) => view.OpenView(62714, isNormal: true, active: false);
}
