namespace Lanternvale.Roads;

public sealed class PetsRoads : Road
{
    private const uint Toadlight = 204, Spore = 500194, SkillWithANextLevel = 61101;

    private static PTrump Toad => TrumpMode.Instance.GetTrumpById(Toadlight)!.pTrump!;

    public void A_pet_is_made_sent_out_evolved_trained_and_reborn()
    {
        AsVeteran(stage: static hero => hero.Give(Item(Spore, 90)));
        ClickInMenu("btn_fabao");
        Click("function/pet");
        Click("Toadlight");
        Station("to be made");
        Rises(() => Me.FightPoint, () => Click("btn_get"));
        Reads("btn_get/label", "TrumpNewInfoView_200");
        Click("btn_get");
        Reads("btn_get/label", "TrumpNewInfoView_100");
        Expect(() => Me.lingBaoList.Exists(static pet => pet.trumpId == Toadlight));
        Click("skill/Grid/item");
        Opened<TrumpSkillTipsView>();
        Click("TrumpSkillTipsView/close");

        Click("function/grid/item2");
        Click("btn_auto");
        Until(IsOpen<GoodsGuideToGetView>, 20);
        Click("GoodsGuideToGetView/btn_close");
        Expect(() => Toad.star >= 6);
        Station("evolved");
        Click("btn_property");
        Dead("guard0/btn_on");
        Dead("guard2/btn_on");
        Click("guard1/btn_on");
        Reads("guard1/btn_on/label", "TrumpPreviewView_100");
        Expect(() => Me.lingBaoList[0].resGrade, 1);
        Station("looks");
        Click("TrumpPreviewView/btn_close");

        Hero.Set(Spore, 99);
        Click("function/grid/item3");
        Click("btn_save");
        NotSent("38_6");
        Click("btn_train");
        Reads("attr0/lab_addattr", "+");
        Station("rolled");
        Rises(() => Toad.train[0].val, () => Click("btn_save"));
        Click("btn_auto");
        Until(() => IsShown("btn_Rebirth"), 30);
        Toast("TrumpNewTrainView_600");
        Click("btn_Rebirth");
        See("btnReborn/hhhd");
        Click("btnReborn");
        Closed<TrumpRebornView>();
        Reads("attr0/sli_attr/txt", "400/600");
    }

    public void A_page_that_is_not_open_yet_tells_its_level()
    {
        AsBeginner(level: 16);
        Open(() => TrumpView.Instance.OpenView(false, TrumpView.TreasureTab, UIGuideConst.UI_TRUMP_TRAIN, false));
        Reads("btn_get/label", "TrumpNewInfoView_300");
        Click("function/grid/item3");
        Toast("20");
        See("btn_get");
    }

    public void Only_the_reborn_see_what_sun_stones_would_do()
    {
        AsVeteran(stage: static hero => hero.Set(GoodsConst.SUN_STONE, 3));
        Open(() => TrumpOperationView.Instance.OpenView(TreasureRules.Kettleby, false));
        Click("trumpinfo/btn_trans");
        Toast("TrumpInfoView_3400");
        RebirthRules.BeginLife(Hero);
        Expect(() => Me.Level, 151);
        Click("trumpinfo/btn_trans");
        Station("transformation");
        Click("body/skill2");
        Reads("ChoicePanel/title", "TrumpRebirthView_300");
        TrumpRebirthView.Instance.SetSkillChoicePanel(new() { skill_lvl = 1, desc = "It glows.", next = (int)SkillWithANextLevel, need_value = 5 }, 1);
        Reads("stone/num", "3/5");
        Station("skill");
        Click("btn_skillup");
        Opened<GoodsGuideToGetView>();
    }

    private static void Opens(TrumpPreviewView view) => view.OpenView(TreasureRules.Hootlamp, 0, 0);

    private void Opens(TrumpRebornView view)
    {
        if (!TrumpMode.Instance.IsOwnTrumpById(TreasureRules.Hootlamp)) Treasures.Give(Hero, TreasureRules.Hootlamp);
        Expect(() => TrumpMode.Instance.IsOwnTrumpById(TreasureRules.Hootlamp));
        view.OpenView(TreasureRules.Hootlamp);
    }
}
