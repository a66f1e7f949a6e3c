namespace Lanternvale.Roads;

public sealed class SynthesisRoads : CraftRoad
{
    private const uint FineWhetstone = 100002;

    public void As_many_are_made_as_the_materials_allow()
    {
        AsVeteran();
        Open(UIGuideConst.UI_SYNTHESIS);
        Click("btn_ok_ten");
        Expect(() => (InBag(Whetstone), InBag(FineWhetstone)), (0, 23));
        Click("Star Net");
        Station("synthesis");
        Click("btnRight");
        Reads("page/page", "2/2");

        Click("Kitchen");
        Gone("Strong Tea");
        Hero.Set(Currency.Gold, 10);
        Click("Synthesis/btn_ok");
        Refused(No.Gold);
    }

    public void Bound_materials_may_be_spared()
    {
        AsVeteran(stage: static hero =>
        {
            hero.Set(Whetstone, 0);
            hero.Give(Item(Whetstone, 8, bound: true), Item(Whetstone, 4));
        });
        Open(UIGuideConst.UI_SYNTHESIS);
        Click("autoUse");
        Click("Synthesis/btn_ok");
        Expect(() => GoodsMode.Instance.getGoodsCountInBag(Whetstone, 1), 8);
        Click("autoUse");
        Click("Synthesis/btn_ok");
        Expect(() => GoodsMode.Instance.getGoodsCountInBag(Whetstone, 1), 4);
    }
}
