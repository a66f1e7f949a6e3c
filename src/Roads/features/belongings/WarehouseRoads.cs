namespace Lanternvale.Roads;

public sealed class WarehouseRoads : Road
{
    private const uint Soup = 100125;

    public void A_stack_goes_in_and_comes_out_and_shelves_are_bought()
    {
        AsBeginner(level: 10, stage: static hero =>
        {
            hero.Vip = 1;
            hero.Give(Item(Soup, 12), Item(100001, 4), Item(410001), Diamonds(100));
        });
        OpenBag();
        Click("ckb_store");
        Opened<WarehouseView>();
        Click("right/PageView/0/0");
        Expect(() => InBag(Soup), 0);
        Reads("left/PageView/0/0/num", "12");
        Reads("left/lab_capacity", "1/20");
        Station("stored");
        Click("right/btn_sort");
        Expect(() => Find<BagItemView>("right/PageView/0/0").pGoods != null);
        Closed<GetItemView>();

        Click("btn_get");
        Reads("btn_get", "WarehouseLeft_200");
        Hold("left/PageView/0/0");
        Opened<GoodsTipsView>();
        Release();
        NotSent("5_23");

        Click("btn_get");
        Click("left/PageView/0/0");
        Expect(() => InBag(Soup), 12);
        Closed<GetItemView>();

        TurnTo(2, "left");
        Click("left/PageView/1/2");
        Station("offer");
        Confirm("30 diamonds to make room for 3");
        Reads("left/lab_capacity", "0/23");

        Click("WarehouseView/btn_close");
        Expect(() => Find<Toggle>("ckb_item").Value);
        Click("ckb_store"); // and once more
        Reads("right/lab_capacity", "3/55");
    }

    public void A_guide_opens_it_without_the_bag()
    {
        AsVeteran();
        Open(UIGuideConst.UI_WAREHOUSE);
        Falls(() => WarehouseMode.Instance.AllGoods.Count, () => Click("left/PageView/0/0"));
        Click("WarehouseView/btn_close");
        Closed<GoodsView>();
    }

    public void It_is_for_VIPs()
    {
        AsBeginner(level: 10);
        OpenBag();
        Click("ckb_gem");
        Click("ckb_store");
        Toast("GoodsView_400");
        Expect(() => Find<Toggle>("ckb_gem").Value && !IsOpen<WarehouseView>());
    }

    public void What_was_stored_while_VIP_was_being_tried_can_be_taken_out()
    {
        AsBeginner(level: 10, stage: static hero => hero.Goods.Put(hero.Goods.Make(Soup, 12), GoodsConst.REPOS_STORE));
        OpenBag();
        Click("ckb_store");
        Click("left/PageView/0/0");
        Expect(() => InBag(Soup), 12);
    }
}
