namespace Lanternvale.Roads;

public sealed class RelicsRoads : Road
{
    private const uint First = HalidomMode.FirstRelic;

    private static HalidomMode Mode => HalidomMode.Instance;

    public void The_keepers_lamp_is_woken_worn_and_cast()
    {
        AsVeteran(stage: static hero => hero.Record<RelicRules.Shelf>().Wakes = hero.Clock.Now + 600);
        ClickInMenu("btn_renwu");
        Click("ckb_Halidom");
        See("btn_cast/hhhd");
        Station("held");
        Click("The Keeper's Lamp");
        Dead("btn_FirstDay");
        Reads("middle/countdown", "Time left");
        Station("asleep");
        Advance(TimeSpan.FromMinutes(10));
        Gone("middle/countdown");
        Click("btn_FirstDay");
        Expect(() => Mode.Ishave(First));
        Rises(() => Me.FightPoint, () => Click("btn_wear"));
        Toast("HolyView_400");
        Reads("btn_wear/label", "HolyView_200");

        Rises(() => Me.FightPoint, () => Click("btn_cast"));
        Toast("HalidomControl_100");
        Reads("atts1", "360");
        Falls(() => Me.gold, () => Click("btn_autoCast"));
        Reads("next/need", "1★150");
        Station("cast");
        Click("btn_cast");
        Refused(No.Level);
        Click("btn_wear");
        Expect(() => !Mode.IsPuton(First));
    }

    public void A_missing_relic_tells_where_its_spark_is_and_the_last_cast_ends_the_casting()
    {
        AsVeteran(stage: static hero => hero.Record<RelicRules.Shelf>().Held[0].lvl = 10);
        Open(UIGuideConst.UI_HALIDOM);
        See("casting/last");
        Gone("atts4");
        Station("perfect");
        ClickPicture("slot", beside: "The Storm Lamp");
        See("atts5");
        Station("missing");
        Click("btn_wear");
        Opened<GoodsGuideToGetView>();
        Click("GoodsGuideToGetView/btn_close");
        Push(new HolyCastMsg_121_6 { id = RelicRules.FirstLantern, lvl = 10 }); // it comes late, for another relic
        Reads("atts1", $"{Mode.GetAttrs(RelicRules.StormLamp, 0)[0].val}");

        const uint spark = HalidomMode.ItemOffset + RelicRules.StormLamp;
        Hero.Give(Item(spark, 2));
        Until(() => GoodsMode.Instance.GetPGoodsByGoodsId(spark) != null, 5);
        Open(UseSpark);
        Expect(() => Mode.Ishave(RelicRules.StormLamp));
        Stays(() => Hero.Count(spark), () => Open(UseSpark));
        Refused(No.AlreadyYours);

        static void UseSpark() => GoodsControl.Instance.UseGoods(GoodsMode.Instance.GetPGoodsByGoodsId(spark)!.id);
    }

    public void Who_holds_none_is_offered_the_first()
    {
        AsBeginner(level: 45, stage: static hero => hero.Record<RelicRules.Shelf>().Wakes = hero.Clock.Now);
        Reads("btn_halidomActive/ok", "HalidomView_200");
        Click("btn_halidomActive");
        Click("btn_FirstDay");
        Expect(() => Mode.Ishave(First));
        Gone("btn_halidomActive");
    }

    public void What_was_woken_as_the_link_broke_is_no_longer_on_offer()
    {
        AsBeginner(level: 45, stage: static hero => hero.Record<RelicRules.Shelf>().Wakes = hero.Clock.Now);
        Reads("btn_halidomActive/ok", "HalidomView_200");
        Click("btn_halidomActive");
        LoseAnswer<HolyInfoMsg_121_1>(() => Click("btn_FirstDay"));
        Gone("btn_halidomActive");
    }

    public void The_offer_waits_for_its_picture_and_is_blank_until_it_has_an_hour()
    {
        AsBeginner(level: 45, stage: static hero => hero.Record<RelicRules.Shelf>().Wakes = hero.Clock.Now + 600);
        Reads("btn_halidomActive/ok", "00:09:");
        Open(static () => Mode.HolyActiveTime = 0);
        Expect(() => MainTopRightView.NodeOf(BarButton.btn_halidomActive)!.Get<Label>("ok")!.Text, "");
        Open(static () => SkillOpenView.Instance.OpenTheView(SkillOpenView.Skill.ShengWu, false));
        Until(static () => SkillOpenView.Instance.IsOpened && !MainTopRightView.Shows(BarButton.btn_halidomActive), 2);
        Until(static () => MainTopRightView.Shows(BarButton.btn_halidomActive), 10);
    }
}
