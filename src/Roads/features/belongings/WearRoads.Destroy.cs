namespace Lanternvale.Roads;

// Taking equipment apart by hand.
public sealed partial class WearRoads
{
    private static uint Chosen => EquipDestroyView.Instance.GetCostCount();

    public void Filters_choose_what_is_taken_apart_and_one_piece_is_spared()
    {
        OpenDestroy(BluePole, BlueWand, BlueHood, PurplePole, TwoStarPole, OrangeCoat, ThreeStarCoat);
        Expect(() => Chosen, 4u);
        Click("tog_job");
        Expect(() => Chosen, 2u);
        Click("tog_TwoStarsEquip");
        Expect(() => Chosen, 3u);
        Click("btn_shensuo");
        Station("grades");
        Click("grade17");
        Reads("liebiao/name", "EquipDestroyView_1003");
        Gone("shensuolan");
        Expect(() => Chosen, 2u);

        Hold("grid/0003");
        Opened<EquiptTipsView>();
        Station("tip");
        Release();
        Closed<EquiptTipsView>();
        Expect(() => Chosen, 2u);
        Station("chosen");
        Click("0003/yes");
        Rises(() => Hero.Count(GoodsConst.GOLD_GOODS_ID), () => Click("btn_destory"));
        Opened<CommonNewItemsAlertView>();
        Expect(() => InBag(BluePole) == 0 && InBag(PurplePole) == 1);
        Station("gains");
        Closed<CommonNewItemsAlertView>();
        Expect(() => Chosen, 0u); // a second click does not take what was spared
        Click("window/btn_close");
        Opened<GoodsView>();
    }

    public void An_empty_choice_is_refused_and_orange_asks_first()
    {
        OpenDestroy(OrangeCoat);
        Click("btn_destory");
        Toast("EquipDestroyView_300");
        Click("grid/0000");
        Reads("0000/num", "1/1");
        Click("btn_destory");
        Cancel();
        NotSent("14_5");
        Click("btn_destory");
        Confirm("EquipDestroyView_500");
        Expect(() => InBag(OrangeCoat) == 0 && Chosen == 0);
        Gone("0000/yes");
    }

    public void What_was_spared_stays_spared_when_more_rows_come()
    {
        OpenDestroy([.. Enumerable.Repeat(BlueHood, 50)]);
        Expect(() => Chosen, 40u);
        Click("grid/0001");
        Station("full");
        Drag("grid/0026", 0, 200);
        Expect(() => Chosen, 49u);
        Click("btn_destory");
        Expect(() => InBag(BlueHood) == 1);
    }

    private void OpenDestroy(params uint[] pieces)
    {
        AsVeteran(job: 1, stage: hero =>
        {
            EmptyBag(hero);
            foreach (var piece in pieces) hero.Give(Item(piece));
        });
        OpenBag();
        Click("btn_forge");
        Opened<EquipDestroyView>();
        Closed<GoodsView>();
    }
}
