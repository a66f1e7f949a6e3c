namespace Lanternvale.Roads;

public sealed class ConstellationRoads : Road
{
    private const uint StarChart = 210003;

    private static ConstellationMode Mode => ConstellationMode.Instance;

    public void Gear_is_hung_up_and_taken_back_and_a_slot_is_bought()
    {
        AsVeteran(stage: hero => Carry(hero, ConstellationRules.Coat, ConstellationRules.Mitts));
        Open(() => GoodsDetailView.Instance.OpenView(GoodsMode.Instance.GetPGoodsByGoodsId(StarChart)!));
        Gone("btn_sell"); // there is no other way to the sky
        Click("btn_use");
        Reads("attrs/line0", "52");
        Reads("attrs/line2", "：2%");
        Station("sky");
        Rises(() => Me.fightPoint, HangFirst);
        Expect(() => Mode.equipList[^1].pos, 3);
        Expect(() => Count("attrs/line3"), 1);

        Click("grid/0/0");
        Click("ConstellationView_500");
        Expect(() => Mode.equipList.Count, 2);
        Reads("grid/0/0/name", "Kettle");

        Click("grid/0/17");
        Falls(() => Me.diamond, () => Confirm("100 diamonds"));
        Gone("grid/0/12/lock");
        See("grid/0/13/lock");
    }

    public void The_chosen_slot_keeps_its_number_on_the_other_page()
    {
        AsVeteran(stage: hero =>
        {
            Carry(hero, ConstellationRules.Coat, ConstellationRules.Chain);
            hero.Record<ConstellationRules.Sky>().Bought = 13;
        });
        Open(UIGuideConst.UI_GUILD_CONSTELLATION);
        Drag("grid/0/8", -320, 0);
        See("page/1/highlight");
        HangFirst();
        Expect(() => Mode.equipList[^1].pos, 3);
        Click("grid/1/0");
        HangFirst();
        Expect(() => Mode.equipList[^1].pos, 25);
        Station("second page");
        Click("grid/1/0");
        Click("ConstellationView_500");
        Expect(() => Mode.equipList.Count, 3);
    }

    public void The_young_have_few_slots_and_the_poor_buy_none()
    {
        AsBeginner(level: 60, stage: hero => Carry(hero, ConstellationRules.Coat));
        Expect(() => RedDots.IsLit("ckb_shuxing"));
        Open(UIGuideConst.UI_GUILD_CONSTELLATION);
        Reads("grid/0/2/open", "68");
        Station("young");
        Click("grid/0/12");
        Confirm("100 diamonds");
        Refused(No.Diamonds);
        Expect(() => Mode.ExtraCount == 0 && !Mode.ShowTips);
    }

    public void Whoever_has_no_piece_for_the_stars_is_led_to_the_bosses_who_leave_some()
    {
        AsBeginner(level: 52);
        Open(UIGuideConst.UI_GUILD_CONSTELLATION);
        See("Constellation.Wanted");
        Click("wanting/btn_get");
        Station("sources");
        Click("btn_go", beside: "Wild Bosses");
        Opened<DungeonBossView>();

        ViewManager.CloseAllView(force: true);
        Carry(Hero, ConstellationRules.Coat);
        Open(UIGuideConst.UI_GUILD_CONSTELLATION);
        HangFirst();
        See("Constellation.Wanted");
    }

    private static void Carry(Hero hero, params uint[] pieces)
    {
        foreach (var piece in pieces) hero.Goods.Put(ConstellationRules.Starwoven(hero, piece), GoodsConst.REPOS_BAGEQUIP);
    }

    private void HangFirst()
    {
        var before = Mode.equipList.Count;
        Click("equipList/grid/0");
        Click("ConstellationView_300");
        Until(() => Mode.equipList.Count > before);
    }
}
