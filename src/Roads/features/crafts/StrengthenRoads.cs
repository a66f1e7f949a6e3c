namespace Lanternvale.Roads;

public sealed class StrengthenRoads : CraftRoad
{
    private const int Boot = 5, Ring = 6;

    public void Once_ten_times_and_by_itself()
    {
        AsVeteran(stage: static hero =>
        {
            hero.Outfit[0].stren = 0;
            hero.Give(Item(Whetstone, 90)); // fewer than lead to the top
        });
        Open(static () => AlchemyView.Instance.OpenStrengthenView(Boot));
        Expect(() => SimpleEquipList.curSelectPos, Boot); // the piece that was named, not the first that can go on
        Click("Alchemy/btn_close");
        OpenWorkshop();
        Station("strengthen");
        Falls(() => Me.gold, () => DoubleClick("btn_cer"));
        Expect(() => Weapon.stren, 2); // who presses quickly loses no press
        Rises(() => Me.FightPoint, () => Click("btn_certen"));
        Expect(() => Weapon.stren >= 10);
        Reads("curStrengthenLvl", $"{Weapon.stren}");

        Click("btn_auto");
        Click("btn_stop");
        Wait(1);
        Stays(() => Me.gold, () => Wait(2));
        Click("btn_auto");
        Until(static () => Row<SysStrenthVo>(Weapon.stren + 1u) is var next && InBag((uint)next.use_id) < Numbers(next.solid)[0], 10);
        Station("the stones have run out");
        Gone("btn_stop");
    }

    public void The_ring_of_who_casts()
    {
        AsVeteran(job: 2, stage: static hero =>
        {
            hero.Outfit[Ring - 1].stren = 0;
            hero.Give(Item(Whetstone, 5));
        });
        Open(static () => AlchemyView.Instance.OpenStrengthenView(Ring));
        Expect(() => SimpleEquipList.curSelectPos, Ring);
        Rises(() => Me.FightPoint, () => Click("btn_cer"));
    }

    public void Automatic_is_a_privilege()
    {
        AsVeteran(stage: static hero => hero.Vip = 2);
        OpenWorkshop();
        Click("btn_auto");
        Toast("StrengthenView_1100");
        NotSent("14_1");
    }

    public void Automatic_ends_where_the_last_piece_allows_no_more()
    {
        AsVeteran(stage: static hero =>
        {
            foreach (var place in hero.Outfit)
            {
                place.stren = 160;
                place.grade = 1;
            }
            hero.Outfit[0].stren = 159;
            hero.Give(Item((uint)Row<SysStrenthVo>(160).use_id, 5000));
        });
        OpenWorkshop();
        Click("btn_auto");
        Until(() => Weapon.stren == 160, 30);
        Toast("StrengthenView_1600");
        Gone("btn_stop");
    }

    public void At_150_the_place_breaks_through()
    {
        AsVeteran(level: 150, stage: static hero => hero.Outfit[0].stren = 150);
        OpenWorkshop();
        Click("SimpleEquipList/1");
        Dead("btn_upgrade");
        Hero.SetLevel(151);
        Expect(() => Me.Level, 151);
        Reads("consum/gold/num", "1.5M");
        Station("breakthrough");
        Click("btn_upgrade");
        Toast("AlchemyControl_100");
        See("btn_cer");
        Expect(() => Weapon.grade, 1);
    }

    public void A_place_that_rose_as_the_link_broke_can_go_on()
    {
        AsVeteran(level: 160, stage: static hero =>
        {
            hero.Outfit[0].stren = 149;
            hero.Outfit[0].strenRate = 100;
            hero.Give(Item((uint)Row<SysStrenthVo>(150).use_id, 5000));
        });
        OpenWorkshop();
        Click("SimpleEquipList/1");
        LoseAnswer<SmeltGetEquipInfoMsg_14_2>(() => Click("btn_certen"));
        Expect(() => Weapon.stren, 150);
        Click("btn_upgrade");
        Toast("AlchemyControl_100");
    }
}
