namespace Lanternvale.Roads;

public sealed class PolishRoads : CraftRoad
{
    private const uint BestLine = 508;

    private static PPolish First => Weapon.polishAttrs[0];

    public void A_locked_attribute_outlasts_a_run_to_a_colour()
    {
        AsVeteran();
        OpenWorkshop("chb_menu_xilian");
        Click("lock4/lock");
        Reads("lock0/attribute1", "(8");
        Falls(() => InBag(Cloth), () => Click("btn_polish"));
        Expect(() => First.polishTmp.FirstOrDefault(), BestLine);
        Station("polish");

        Click("btn_polish_10");
        See("autowin");
        Press(Key.Back);
        Gone("autowin");
        Opened<AlchemyView>();
        Click("btn_polish_10");
        Click("btn_select");
        Click(Word("ColorUtils_500"));
        Station("up to which colour");
        Click("autowin/btn_ok");
        Until(() => IsShown("btn_polish_save"), 20);
        Expect(() => First.polishTmp.Skip(1).Any(static id => PolishMode.Attribute(id)!.color >= 5));
        var kept = First.polishTmp.ToList();
        Click("btn_polish_save");
        Expect(() => First.polish.SequenceEqual(kept));
        Reads("lock0/attribute1", "(8");
    }

    public void Worse_attributes_are_taken_only_by_who_insists()
    {
        AsVeteran(stage: static hero => hero.Outfit[0].polishAttrs[0].polishTmp = [101, 201]);
        OpenWorkshop("chb_menu_xilian");
        Click("btn_polish_save");
        Cancel("only");
        NotSent("14_12");
        Click("btn_polish_save");
        Station("worse");
        Confirm("only");
        Expect(() => First.polish.SequenceEqual([101u, 201u]));
    }

    public void What_a_new_set_promises_is_what_the_hero_gains()
    {
        AsVeteran(level: 50, stage: static hero =>
        {
            hero.Outfit[0].polishAttrs[0].polish = [101, 502];
            hero.Outfit[0].polishAttrs[0].polishTmp = [112, 508];
            hero.Record<FlowerRules.Vase>().Charm = 0; // it would raise the health of the new set as well
        });
        OpenWorkshop("chb_menu_xilian");
        var (power, gain) = (Me.FightPoint, Sum("lab_fight2") - Sum("lab_fight1"));
        Click("btn_polish_save");
        Expect(() => Math.Abs(Me.FightPoint - power - gain) <= 1);

        decimal Sum(string label) => decimal.Parse(Words.Plain(Find<Label>(label).Text));
    }

    public void The_run_rests_while_a_cloth_is_offered()
    {
        AsVeteran(stage: static hero => hero.Pay(Item(Cloth, hero.Count(Cloth))));
        OpenWorkshop("chb_menu_xilian");
        Click("autoBuy");
        Click("btn_polish_10");
        Click("autowin/btn_ok");
        Cancel();
        NotSent("14_11");
        Gone("btn_stop");

        Click("btn_polish_10");
        Click("autowin/btn_ok");
        Falls(() => Me.bindingDiamond, () => Confirm("Polishing Cloth"));
        See("btn_polish_save");
    }

    public void Enough_stars_open_the_next_slot()
    {
        AsVeteran(stage: static hero => hero.Outfit[1].polishAttrs[0].polish = [112, 212, 312]);
        OpenWorkshop("chb_menu_xilian");
        Click("upPolish");
        Reads("lab_txt", "25 stars");
        Dead("left/btn_up");

        Click("SimpleEquipList/2");
        Station("a slot to open");
        Click("left/btn_up");
        See("btn_polish");
        Reads("lab_lvltxt", "Extra slot 1");
    }

    public void A_slot_opens_while_it_is_looked_at()
    {
        AsVeteran(level: 59, stage: static hero => hero.Outfit[1].polishAttrs[0].polish = [112, 212, 312]);
        OpenWorkshop("chb_menu_xilian");
        Click("SimpleEquipList/2");
        Click("upPolish");
        Dead("left/btn_up");
        Hero.SetLevel(60);
        LoseAnswer<SmeltGetEquipInfoMsg_14_2>(() => Click("left/btn_up"));
        See("btn_polish");
    }

    public void Places_open_one_by_one()
    {
        AsVeteran(level: 31);
        OpenWorkshop("chb_menu_xilian");
        Reads("SimpleEquipList/3/polish/lvl", "34");
        Click("SimpleEquipList/3");
        Expect(() => SimpleEquipList.curSelectPos, 1);
        Station("locked places");
        Hero.SetLevel(34);
        Gone("SimpleEquipList/3/polish/lvl");
        Click("SimpleEquipList/3");
        Expect(() => SimpleEquipList.curSelectPos, 3);
    }
}
