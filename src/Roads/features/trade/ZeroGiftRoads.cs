namespace Lanternvale.Roads;

public sealed class ZeroGiftRoads : PayingRoad
{
    public void A_gift_is_bought_and_pays_itself_back()
    {
        AsBeginner(level: 29, stage: static hero => hero.Set(Currency.Diamonds, 1000));
        Click("btn_zeroGift");
        Station("free");
        Wait(7);
        var left = Text("bottomTipsTimeLabel");
        Open(() => Hero.Give(Item(100002)));
        Wait(0.5f);
        if (string.CompareOrdinal(Text("bottomTipsTimeLabel"), left) > 0) Fail($"the offer runs longer again: {Text("bottomTipsTimeLabel")} after {left}");
        Click("bottom_btn_get");
        Closed<ZeroGiftView>();
        Hero.SetLevel(ZeroGiftRules.FreeFromLevel);
        See("btn_zeroGift/hhhd");
        Click("btn_zeroGift");
        Click("bottom_btn_get");
        Receive();

        Click("A Free Ride");
        Station("mount");
        Click("bottom_btn_get");
        Refused(No.Diamonds);
        Click("Borrowed Wings");
        Click("bottom_btn_get");
        Receive();
        Expect(() => Me.diamond, 112u);
        Dead("btn_get");

        Advance(TimeSpan.FromDays(1)); // all the lists come anew, the free gift's last
        Click("btn_get");
        Receive();
        Expect(() => (Me.bindingDiamond, StateOf(20001), StateOf(10001)), (111u, OfferState.Claimed, OfferState.Claimable));
        Gone("tab1/hhhd");
        See("tab0/hhhd");
        Station("instalments");

        Advance(TimeSpan.FromDays(7));
        Click("A Free Ride");
        Dead("bottom_btn_get");
        Reads("bottom_btn_get/label", "ZeroGiftView_700");
    }

    public void A_gift_that_was_paid_for_can_be_claimed_after_the_offer_has_ended()
    {
        AsVeteran(stage: static hero => hero.Record<ZeroGiftRules.Gifts>().Owned.Add(20002));
        Advance(TimeSpan.FromDays(8));
        var gift = BaseDataMgr.instance.GetDataById<SysZeroGiftVo>(20002)!;
        // no gift shows a monster today
        gift.model_type = 5;
        gift.model = [BaseDataMgr.instance.GetDataListByType<SysMonsterVo>()[0].unikey];
        Click("btn_zeroGift");
        Click("A Free Ride");
        Expect(() => Find<ModelStage>("ZeroGiftView/Model").Model != null);
        Stays(() => Me.diamond, () => Click("bottom_btn_get"));
        Receive();
        See("rightObj");
    }

    private static byte StateOf(int gift) => ZeroGiftMode.Instance.InstalmentsOf(gift)[0].state;
}
