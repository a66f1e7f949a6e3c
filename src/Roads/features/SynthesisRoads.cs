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
}
