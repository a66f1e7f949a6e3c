namespace Lanternvale.Roads;

public sealed class ForgeRoads : CraftRoad
{
    private const uint Stamp = 100247, MarshalsHood = 37142;

    public void A_forged_piece_moves_on_to_the_next_suit()
    {
        AsVeteran(stage: static hero => hero.Pay(Item(Stamp, 25)));
        ClickInMenu("btn_hecheng");
        Click("chb_menu_Forging");
        Reads("itemR/num", "5/4");
        var piece = Find<ItemContainer>("itemL").Id;
        Station("forge");
        Click("onbag");
        Rises(static () => SimpleBagView.Instance.CurList!.Count, () => Hero.Give(Item(MarshalsHood)));
        Rises(static () => SimpleBagView.Instance.CurList!.Count, () => Hero.Give(Item(Find<ItemContainer>("itemL").GoodsId)));
        Click("ForGing/btn_ok");
        Toast("ForgingView_500");
        Reads("DescNum", "1 of 10");

        Click("chb_holy");
        Expect(() => Find<ItemContainer>("itemL").Id, piece);
        Click("ForGing/btn_ok");
        Opened<GoodsGuideToGetView>();
        NotSent("14_49");
    }
}
