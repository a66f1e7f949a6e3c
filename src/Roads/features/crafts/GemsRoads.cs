namespace Lanternvale.Roads;

public sealed class GemsRoads : CraftRoad
{
    private const uint Ruby = 100156, RoughRuby = 100161, RoyalRuby = 100166, PerfectRuby = 100168;

    public void A_gem_is_set_upgraded_and_removed()
    {
        AsVeteran(stage: static hero => (hero.Vip, hero.Outfit[0].gemList) = (4, [RoyalRuby])); // without the patrons' socket
        OpenWorkshop("chb_menu_Fuwen");
        Reads("lab_currLv", "7");
        Click("panel/grid/item2");
        Station("in the bag");
        Click("btn_2");
        Expect(() => Weapon.gemList.Contains(Ruby));

        Click("slot/item2");
        Click("btn_1");
        Reads("lab_currLv", "9");
        Rises(() => Me.FightPoint, () => DoubleClick("btn_onekey_inset"));
        Expect(() => (Weapon.gemList.Count, SimpleEquipList.curSelectPos), (5, 2)); // full, so the next piece is shown
        Expect(() => RoleMode.Instance.GetEquipPos(2)!.gemList.Count, 0); // and the second press was not meant for it
        Click("SimpleEquipList/1");
        Reads("lab_currValue", "10%");
        Hero.Give(Gold(1));
        Wait(1);
        Expect(() => SimpleEquipList.curSelectPos, 1); // although gems would help others
        Station("gems");

        Click("slot/item1");
        Click("btn_2");
        Expect(() => InBag(RoyalRuby), 1);
        Click("btn_onekey_outset");
        Expect(() => Weapon.gemList.Count, 0);
    }

    public void All_are_merged_as_far_as_they_go()
    {
        AsVeteran();
        OpenWorkshop("chb_menu_Fuwen");
        Rises(() => InBag(Ruby), () => Hero.Give(Item(Ruby, 3)));
        Click("btn_onekey_compostion");
        Confirm("700");
        Toast("RuneControl_100");
        Expect(() => (InBag(Ruby), InBag(RoughRuby), InBag(RoughRuby + 1)), (1, 0, 1));
        Expect(() => Hero.Goods.InBag.Single(static gem => gem.goodsId == RoughRuby + 1).bind, 0);
        Click("btn_onekey_compostion");
        Toast("GemView_500");
    }

    public void A_large_gem_is_carved()
    {
        AsVeteran();
        OpenWorkshop("chb_menu_Fuwen");
        Click("btnCut");
        Closed<AlchemyView>();
        Station("carving");
        Click("btn_cut");
        Toast("Perfect Royal Ruby");
        Expect(() => Weapon.gemList[0], PerfectRuby);
    }

    private static void Opens(GemTipsView view) => view.ShowTips(new(), Ruby, false, true, 0, 0, 0);
}
