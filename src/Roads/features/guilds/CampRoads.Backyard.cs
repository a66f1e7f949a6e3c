namespace Lanternvale.Roads;

public sealed partial class CampRoads
{
    public void Elves_lodge_in_the_yard_learn_while_their_board_lasts_and_are_paid_at_a_click()
    {
        AsVeteran(stage: static hero =>
        {
            for (var i = 0; i < 32; i++) hero.GiveElf(i % 2 == 0 ? ElfRules.Cinder : ElfRules.Fizzle);
        });
        ClickCamp();
        Click("function/action");
        Click("Elves learn by loafing");
        Reads("btn_choice/num", "0/6");
        Click("bottomleft/btn_add");
        Reads("info/words", "CampBackyardView_700");
        Click($"{BackyardRules.HayBale}/btn_use");
        Toast("CampBackyardView_1000");
        LeaveSupplies();

        Click("btn_choice");
        for (var cell = 0; cell < 7; cell++) Click($"PageView/0/{cell}");
        Reads("store/count", "6 of 6");
        Click("PageView/0/2");
        Reads("store/count", "5 of 6");
        Station("choice");
        Click("tool/btn_ok");
        Reads("btn_choice/num", "5/6");
        Expect(() => Find<ModelStage>("items/4").Model != null);

        Click("bottomleft/btn_add");
        Click($"{BackyardRules.HayBale}/btn_use");
        Reads("info/words", "59 more minutes");
        Click($"{BackyardRules.PictureBook}/btn_use");
        Station("supplies");
        LeaveSupplies();
        Reads("topright/exp", "8Exp/m");
        Click("touxiang");
        NotSent("110_23");

        Click("topleft/btn_close");
        Advance(TimeSpan.FromMinutes(24));
        Open(UIGuideConst.UI_CAMPBACKYARD);
        Reads("expqipao/label", "192");
        Click("topright/exp");
        Reads("expshow/desc", "3exp/m");
        Station("yard");
        var lodger = CampBackyardMode.Instance.elfCampHouseListMsg[^1].key;
        Rises(() => (ElfMode.Instance.GetElfByID(lodger)!.lvl, ElfMode.Instance.GetElfByID(lodger)!.exp), () => Click("expqipao"));
        Gone("expqipao");
    }

    private void LeaveSupplies() => Open(static () => CampBackyardView.Instance.FindInChild<UIWidgetContainer>("pgoods/mask")!.OnClick());
}
