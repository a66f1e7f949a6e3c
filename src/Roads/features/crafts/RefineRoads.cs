namespace Lanternvale.Roads;

public sealed class RefineRoads : CraftRoad
{
    public void Twelve_stars_make_a_grade()
    {
        AsVeteran(stage: static hero =>
        {
            hero.Outfit[0].refine = 9;
            hero.Give(Item(100246, 60), Item(Dust, 200));
        });
        OpenWorkshop("chb_menu_refine");
        Click("Refine/btn");
        Cancel("a failure without protection");
        Click("automyjz");
        Station("refine");
        Click("btn_auto");
        Until(() => Weapon.refine == 12, 30); // protected, so nothing is asked
        Station("all twelve");
        Gone("btn_stop");
        Click("btn_up");
        Reads("reborn", "Grade 1");
        See("Refine/btn");
    }

    public void The_level_for_a_grade_may_be_reached_in_the_workshop()
    {
        AsVeteran(level: 59, stage: static hero => hero.Outfit[0].refine = 12);
        OpenWorkshop("chb_menu_refine");
        Click("SimpleEquipList/1");
        Dead("btn_up");
        Hero.SetLevel(60);
        Click("btn_up");
        Reads("reborn", "Grade 1");
    }

    public void Missing_dust_is_looked_for_or_bought()
    {
        AsVeteran(stage: static hero => hero.Pay(Item(Dust, hero.Count(Dust))));
        OpenWorkshop("chb_menu_refine");
        Click("Refine/btn");
        Opened<GoodsGuideToGetView>();
        Click("GoodsGuideToGetView/btn_close");

        Click("autoBuy");
        Click("btn_auto");
        Cancel();
        NotSent("14_3");
        Gone("btn_stop");

        Click("Refine/btn");
        Falls(() => Me.bindingDiamond, () => Confirm("Starlight Dust"));
        Expect(() => Weapon.refine, 5);
        Wait(1);
        Expect(() => Weapon.refine, 5); // the cancelled loop has not woken up
    }
}
