namespace Lanternvale.Roads;

public sealed class MedicineRoads : Road
{
    public void All_is_taken_and_more_is_looked_for()
    {
        AsVeteran();
        ClickInMenu("btn_xiulian");
        Click("ckb_medicine");
        Expect(() => MedicineMode.Instance.ShowTips);
        Station("medicine");
        Rises(() => MedicineMode.Instance.totalFightValue, () => Click("btn_absorb"));
        See("Lv. 10/30");
        Expect(() => !MedicineMode.Instance.ShowTips);
        Click("btn_absorb");
        Opened<GoodsGuideToGetView>();
        Click("GoodsGuideToGetView/btn_close");
    }

    public void A_guide_chooses_the_kind()
    {
        AsVeteran(stage: static hero => hero.Give(Item(100256)));
        Open(UIGuideConst.UI_GUIDE_MEDICINE_4);
        See("Bark Salve");
    }
}
