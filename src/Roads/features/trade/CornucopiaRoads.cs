namespace Lanternvale.Roads;

public sealed class CornucopiaRoads : PayingRoad
{
    public void The_horn_fills_opens_its_boxes_and_pays_back()
    {
        AsVeteran();
        Click("btn_giftcornucopia");
        Reads("lab_num", "92"); // 10% and 2.5% of 740
        Click("box1");
        NotSent("29_71");
        See("Cornucopia.Inside");
        Station("inside");
        Click("btn_shut");
        Click("btn_congzhi");
        PayAndLeave(128);

        See("btn_giftcornucopia/hhhd");
        Click("btn_giftcornucopia");
        See("box1/30018");
        Rises(() => Me.gold, () => Click("box1"));
        Receive();
        Expect(() => Find<Sprite>("box1/icon").SpriteName, "fb_box3_2");
        Gone("box1/30018");
        Station("horn");
        Click("left/rule");
        See("Every diamond you buy");
        Rises(() => Hero.Record<Mailbox>().Letters.Count(static letter => letter.Title == "From the cornucopia"), () => Advance(TimeSpan.FromDays(1)));
    }

    public void Dungeons_that_are_swept_together_all_count()
    {
        AsVeteran(stage: static hero => hero.Record<CornucopiaRules.Horn>().Tasks = []);
        Click("btn_giftcornucopia");
        Reads("lab_num", "74");
        Hero.Did(new TookPart(UIGuideConst.UI_JUQINGFUBEN) { Times = 2 });
        Reads("lab_num", "85"); // 1.5% more
    }

    public void A_sum_reached_on_several_days_brings_a_present()
    {
        AsVeteran();
        Click("btn_giftrecharge");
        Dead("left/scrollview/grid/item0/btn_get");
        Dead("right/scrollview/grid/item2/btn_get");
        Click("right/scrollview/grid/item0/btn_get");
        Receive();
        See("right/scrollview/grid/item0/claimed");
        Station("today");

        Advance(TimeSpan.FromDays(1));
        Click("top/btn_pay");
        PayAndLeave(6);
        Click("btn_giftrecharge");
        Click("3 days");
        Dead("left/scrollview/grid/item0/btn_get");
        Click("2 days");
        Rises(() => Me.gold, () => Click("left/scrollview/grid/item0/btn_get"));
        Receive();
        See("left/scrollview/grid/item0/claimed");
        Gone("right/scrollview/grid/item0/claimed");
    }
}
