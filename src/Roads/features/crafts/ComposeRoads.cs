namespace Lanternvale.Roads;

public sealed class ComposeRoads : CraftRoad
{
    private const uint BetterBoots = 23008, StargazersCoat = 23003;

    public void One_piece_brings_its_like_along()
    {
        AsVeteran();
        Click("btn_beibao");
        Click("btn_compose");
        Pick(Boots);
        Reads("Compose/tips", "ComposeView_700");
        Gone("wanting/btn_get");
        Station("compose");
        Click("item2/btn_close");
        Click("item3/btn_close");
        Click("info/btn");
        Toast("ComposeView_200");

        Pick(Boots);
        Pick(Boots);
        Click("info/btn");
        Opened<CommonNewItemsAlertView>();
        Expect(() => (InBag(Boots), InBag(BetterBoots)), (0, 1));
        Closed<CommonNewItemsAlertView>();
        Click("Identify/btn_close");
        See("btn_compose");
    }

    public void What_is_made_of_a_piece_in_a_set_stays_in_that_set()
    {
        AsVeteran(stage: static hero => hero.Goods.Wear(hero.Goods.InBag.First(static piece => piece.goodsId == Boots), set: 2));
        Click("btn_beibao");
        Click("btn_compose");
        Click("onbody");
        Pick(Boots);
        Click("info/btn");
        Opened<CommonNewItemsAlertView>();
        Expect(() => Hero.Goods.InSet(2).Exists(static piece => piece.goodsId == BetterBoots));
    }

    public void Hidden_attributes_outlast_composing()
    {
        AsVeteran(stage: static hero =>
        {
            hero.Give(Item(StargazersCoat, 3));
            hero.Goods.InBag.Last(static piece => piece.goodsId == StargazersCoat).equip[0].appraiseAttr = [new() { type = 1, val = 100, color = 5 }];
        });
        Click("btn_beibao");
        Click("btn_compose");
        Pick(StargazersCoat);
        Click("info/btn");
        Opened<CommonNewItemsAlertView>();
        Expect(() => Hero.Goods.InBag.Last(static piece => piece.goodsId == SkyCoat).equip[0].appraiseAttr is [{ color: 5 }]);
    }

    public void The_strongest_attributes_are_recommended()
    {
        AsVeteran();
        Open(() => Opens(ComposeSelect.Instance));
        Station("which attributes");
        Click("Grid/1");
        Click("btn_sure");
        Toast("ComposeSelect_100");
        Click("Grid/2");
        Click("btn_sure");
        Sent("14_47");
    }

    private static void Opens(ComposeSelect view) => view.OpenView(GoodsMode.Instance.GetSameGoodsIdListByGoodsId(SkyCoat));
}
