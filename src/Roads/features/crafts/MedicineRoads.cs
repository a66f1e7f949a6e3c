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
        Rises(() => Me.HurtP, () => Rises(() => MedicineMode.Instance.totalFightValue, () => Click("btn_absorb")));
        See("Lv. 10/30");
        Expect(() => !MedicineMode.Instance.ShowTips);
        Click("btn_absorb");
        Click("btn_go", beside: "Market");
        Reads("buyMall/name", "Pepper Pill");
    }

    public void What_has_caught_up_with_the_hero_takes_no_more()
    {
        AsVeteran(level: 29, stage: static hero => hero.Record<MedicineRules.Cabinet>().Kinds.ForEach(static kind => kind.lvl = 29));
        ClickInMenu("btn_xiulian");
        Click("ckb_medicine");
        Click("btn_absorb");
        Toast("MedicineMode_100");
    }

    public void A_guide_chooses_the_kind()
    {
        AsVeteran(stage: static hero => hero.Give(Item(100256)));
        Open(UIGuideConst.UI_GUIDE_MEDICINE_4);
        See("Bark Salve");
    }
}
