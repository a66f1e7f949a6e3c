namespace Lanternvale.Roads;

public sealed class FortuneCatRoads : Road
{
    private static FortunecatMode Mode => FortunecatMode.Instance;

    public void The_arrow_stops_on_what_the_diamond_cat_pays()
    {
        AsVeteran();
        Click("btn_Fortunecat");
        Click("ckb_diam");
        Expect(() => int.Parse(System.Text.RegularExpressions.Regex.Match(Text("choujiang/time"), @"(\d+)h").Groups[1].Value) > 24);
        Station("diamond");
        Click("choujiang/1");
        Cancel();
        See("btn_choice/desc1");
        Click("choujiang/1");
        See("FortunecatDiamView_1800");
        Stays(() => Hero.Count(Currency.Diamonds), () => ViewManager.CloseAllView(force: false));
        Expect(() => Questions.Current == null);
        Click("btn_Fortunecat");
        Click("ckb_diam");

        for (var spin = 0; spin < 2; spin++)
        {
            var bound = Hero.Count(Currency.BoundDiamonds);
            Click("choujiang/2");
            Confirm("100");
            Click("choujiang/3");
            Gone("200 diamonds?");
            Strip($"spin{spin}", 4);
            Opened<CommonNewItemsAlertView>();
            Expect(() => Mode.pLuckyVo!.rewardList[FortunecatDiamView.Instance.Wheel.Field].val / 100 == Hero.Count(Currency.BoundDiamonds) - bound);
            Closed<CommonNewItemsAlertView>();
        }
        Reads("Table/0", Hero.Name);

        Hero.Set(Currency.Diamonds, 0);
        Click("choujiang/1");
        Confirm();
        Refused(No.Diamonds);
        See("btn_choice/desc1");

        while (DiamondCatRules.Draws(Hero).Left > 0) DiamondCatRules.Draws(Hero).Use();
        Click("ckb_gold");
        Click("ckb_diam");
        Reads("choujiang/times", "0");
        Click("choujiang/1");
        Toast("FortunecatDiamView_1700");
    }

    public void What_is_won_is_told_also_when_the_window_closes_first()
    {
        AsVeteran();
        Click("btn_Fortunecat");
        Click("btn_one");
        Expect(() => FortunecatGoldView.Instance.Wheel.IsSpinning);
        Click("ckb_diam");
        Opened<CommonNewItemsAlertView>();
        Closed<CommonNewItemsAlertView>();

        Server.Faults.Together = int.MaxValue; // it draws, and says so later
        Click("choujiang/1");
        Falls(() => Hero.Count(Currency.Diamonds), () => Confirm("50"));
        Click("btn_close");
        Server.Faults.Together = 0;
        Hero.Give(Gold(1));
        Opened<CommonNewItemsAlertView>();
    }

    public void The_gold_cat_draws_free_paid_ten_and_again()
    {
        AsVeteran(stage: static hero => hero.Vip = 6);
        See("btn_Fortunecat/hhhd");
        Click("btn_Fortunecat");
        Reads("bg/Label", "1284000");
        Station("gold");
        Click("btn_add_times");
        Reads("Next/getCount", "30");
        Station("more");
        Click("btn_quxiao");

        Stays(() => Hero.Count(Currency.Diamonds), () => Click("btn_one"));
        Until(IsOpen<CommonNewItemsAlertView>, 6);
        Expect(() => Mode.Gold!.reward[FortunecatGoldView.Instance.Wheel.Field].val, Mode.m_LuckyGoldRoulette!.multi);
        Closed<CommonNewItemsAlertView>();
        Reads("bg/Label", "1286000");

        Click("skipanim");
        Click("btn_one");
        Falls(() => Hero.Count(Currency.BoundDiamonds), () => Confirm("5 Bound"));
        Closed<CommonNewItemsAlertView>();
        Reads("lab_desc", "7");
        Station("paid");

        Click("btn_ten");
        Confirm("140 Diamonds");
        Click("btn_ok"); // too early
        Wait(3);
        Station("ten");
        var diamonds = Hero.Count(Currency.Diamonds);
        Hero.Set(Currency.Diamonds, 0);
        Click("btn_again");
        Confirm();
        Refused(No.Diamonds);
        Hero.Set(Currency.Diamonds, diamonds);
        Click("btn_again");
        Confirm("200 Diamonds");
        Expect(() => Hero.Count(Currency.Diamonds), diamonds - 200);
        Reads("lab_desc", "6");
        Wait(3);
        Click("btn_ok");
        Reads("Times/Value", "6/28");
        Click("btn_close");
        Gone("btn_Fortunecat/hhhd");
    }

    public void Who_tops_up_beside_the_cat_sees_what_the_new_level_brings()
    {
        AsVeteran(stage: static hero =>
        {
            hero.Vip = 3;
            for (var draw = 0; draw < 6; draw++) GoldCatRules.Draws(hero).Use();
        });
        Click("btn_Fortunecat");
        Reads("lab_desc", "10");
        PaymentRules.Credit(Hero, amount: 648, diamonds: 6480);
        Reads("Times/Value", "20/26");
        Reads("lab_desc", "10");
    }

    private void Opens(FortunecatRewardView view)
    {
        view.OpenView([Gold(20_000), Gold(36_000)]);
        Wait(2);
    }

    private static void Opens(FortunecatDiamView _) => Fortunecatview.Instance.OpenView(SubType.Diamon);

    private static void Opens(FortunecatGoldView _) => Fortunecatview.Instance.OpenView(SubType.Gold);
}
