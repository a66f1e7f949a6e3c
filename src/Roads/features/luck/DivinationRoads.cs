namespace Lanternvale.Roads;

public sealed class DivinationRoads : Road
{
    private static DivinationMode Mode => DivinationMode.Instance;

    public void Cards_are_dealt_anew_and_turned_and_the_third_has_its_price()
    {
        AsVeteran();
        See("btn_zb/hhhd");
        Click("btn_zb");
        Reads("left/num", "240");
        Station("face-up");
        Click("btn_flash");
        Falls(() => Me.diamond, () => Confirm("10"));
        Reads("btn_flash/count", "1");
        Click("btn_start");
        Strip("dealing", 3, 12);
        Reads("icon/num", "DivinationView_400");
        Stays(() => Me.diamond, () =>
        {
            Click("cards/5/Beimian");
            See("cards/5/item");
            Server.Faults.Together = int.MaxValue; // it answers later
            Click("cards/12/Beimian");
            Click("cards/3/Beimian");
            Server.Faults.Together = 0;
            Hero.Give(Gold(1));
            See("cards/12/item");
        });
        Reads("icon/num", "10");
        Click("cards/1/Beimian");
        Confirm("10 diamonds");
        Strip("turning", 0.9f);
        Station("three");
        Click("btn_close");
        Gone("btn_zb/hhhd");

        Click("btn_zb");
        Expect(() => Find<ItemContainer>("cards/5/item").GoodsId, Mode.list_items.Find(static card => card.pos == 5)!.goodsId);
        Hero.Set(Currency.Diamonds, 0);
        Click("cards/2/Beimian");
        Confirm("20 diamonds");
        Refused(No.Diamonds);
        See("cards/2/Beimian");
    }

    public void Cards_that_nobody_has_seen_are_not_paid_for_again()
    {
        AsVeteran();
        ConfirmView2.NotTipsList.Add("DIVINATION_FLASH"); // the player has been asked often enough
        Click("btn_zb");
        DoubleClick("btn_flash");
        Wait(1);
        Reads("btn_flash/count", "1");
    }

    public void The_last_card_wins_the_pot_and_takes_the_button_away()
    {
        AsVeteran();
        foreach (var (i, card) in Hero.Record<FortuneRules.Hand>().Cards.Index()) card.pos = (byte)i; // all but the pot's
        Click("btn_zb");
        Reads("left/num", "240");
        var diamonds = Me.bindingDiamond;
        Click("cards/12/Beimian");
        Rises(() => Me.bindingDiamond, () => Confirm("150"));
        Expect(() => Me.bindingDiamond - diamonds == 247);
        PopUpPasses();
        Reads("left/num", "222");
        Reads("maxRewardBg/desc", Hero.Name);
        Gone("right/icon");
        Station("all");
        Click("btn_close");
        Gone("btn_zb");

        Open(UIGuideConst.UI_DIVINATION);
        Open(DivinationControl.Instance.request_79_4);
        See("btn_start");
    }
}
