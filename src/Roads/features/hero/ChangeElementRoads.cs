namespace Lanternvale.Roads;

public sealed class ChangeElementRoads : Road
{
    private const uint OrangeCoat = 23103;

    public void Oil_gives_a_piece_another_element()
    {
        AsVeteran(stage: hero => hero.Goods.Put(hero.Goods.Make(OrangeCoat), GoodsConst.REPOS_BAGEQUIP).equip[0].elemType = 2);
        Open<IdentifyMainView>();
        Click("chb_menu_zhuanxi");
        Reads("left/item/num", "2/1");
        Expect(() => Mark("equipLeft") + Mark("equipRight"), "sx_huosx_bing");
        Station("chosen");
        DoubleClick("left/btn");
        Toast("ChangeElementControl_100");
        Reads("left/item/num", "1/1");
        Expect(() => Mark("equip") is "sx_huo" or "sx_bing" && (Mark("equipLeft") == "sx_lei" || Mark("equipRight") == "sx_lei"));

        Click("rm");
        Reads("left/item/num", "0/0");
        Click("onbody");
        Click("equipList/grid/0");
        Rises(() => Me.HurtFireWall + Me.HurtThunder, () => Click("left/btn"));
        Until(() => Mark("equip") != "");
        Click("autoBuy");
        Click("left/btn");
        Falls(() => Me.bindingDiamond, () => Confirm("Weathervane Oil"));
        Click("autoBuy");
        Click("left/btn");
        Opened<GoodsGuideToGetView>();
        NotSent("14_48");
    }

    private string Mark(string slot) => Find<ItemContainer>($"left/{slot}").spriteElement.SpriteName;
}
