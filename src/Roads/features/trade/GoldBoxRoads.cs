namespace Lanternvale.Roads;

public sealed class GoldBoxRoads : Road
{
    public void The_box_is_opened_once_and_then_until_none_is_left()
    {
        AsVeteran(stage: hero => hero.Vip = 3);
        Open(UIGuideConst.UI_GUIDE_SHANGCHENG_ITEM);
        Click("btn_goldbox");
        Reads("shenyu", "11");
        Station("box");
        Click("btn_zpcz");
        Opened<GoldBoxTipsView>();
        Station("question");
        Rises(() => Me.gold, () => Click("btn_queding"));
        Reads("shenyu", "10");
        Wait(3);

        Falls(() => Me.diamond, () => Click("btn_zpcz_10"));
        Strip("ten", 2);
        Reads("shenyu", "today: 0");
        Wait(1);
        Dead("btn_zpcz");
        Dead("btn_zpcz_10");
        Click("gold_box/btn_close");
        Closed<GoldBoxView>();
    }

    public void Whoever_is_short_of_diamonds_may_try_again()
    {
        AsVeteran();
        Open<GoldBoxView>();
        Reads("waste/lingshi", "10");
        Hero.Set(Currency.Diamonds, 0);
        Hero.Set(Currency.BoundDiamonds, 0);
        Click("btn_zpcz_10");
        Refused(No.Diamonds);
        Click("btn_zpcz_10");
        Refused(No.Diamonds);
    }

    public void Refused_prices_close_the_window()
    {
        AsVeteran();
        Open<GoldBoxView>();
        Reads("waste/lingshi", "10");
        Push(new RoleGoldBuyInfoMsg_3_42 { code = No.NotNow.Code });
        Refused(No.NotNow);
        Closed<GoldBoxView>();
        Expect(() => GoldBoxMode.Instance.DiamNeedsForOnce == 10);
    }
}
