namespace Lanternvale.Roads;

public sealed class RedTowerRoads : AdventuringRoad
{
    public void A_ticket_is_bought_and_three_halls_are_cleared()
    {
        AsVeteran();
        Click("btn_act_189");
        Reads("item/time", "RedTowerView_800");
        Reads("itemcount", "0/1");
        Wait(1);
        Station("gate");
        Click("btn_join");
        Falls(() => Me.bindingDiamond, () => Click("btn_buy"));
        Expect(() => InBag(GoodsConst.TiaoZhanLing), 1);
        Click("MallShopView/btn_close");
        Reads("itemcount", "1/1");
        Click("btn_join");
        Arrive(RedTowerMode.towerMapId);
        Reads("redTowen/txt1", "Red Usher （");
        Expect(static () => AppMap.Instance.monsterList.Exists(static one => one.Controller?.GoName?.GetBelow<Label>()?.Text == "Red Usher"));
        var gate = MapParser.Instance.GetBarrierVo(1)!;
        var (x, y) = (gate.barriersX[gate.barriersX.Length / 2], gate.barriersZ[gate.barriersZ.Length / 2]);
        Expect(() => !AutoRoad.GetAstar().getTileWalkable(x, y));
        Beat(1);
        Toast("first through hall 1");
        Expect(() => AutoRoad.GetAstar().getTileWalkable(x, y));
        Reads("redTowen/txt2", "90");
        Station("hall");
        Beat(2);
        Beat(3);
        Reads("top/txt1", "320");
        Reads("reward/num", "6");
        Gone("top/txt2");
        Station("result");
        var gold = Hero.Count(Currency.Gold);
        Click("btn_duobei");
        Toast("RedTowerControl_200");
        Expect(() => Hero.Count(Currency.Gold) - gold >= 32000);
        Arrive(Town);
    }

    public void Who_leaves_after_a_hall_is_told_of_the_pay()
    {
        AsVeteran(stage: static hero => hero.Give(Item(GoodsConst.TiaoZhanLing)));
        Click("btn_act_189");
        Click("btn_join");
        Arrive(RedTowerMode.towerMapId);
        Beat(1);
        Rises(() => Me.gold, () => LeaveWithPay());
    }

    public void Nobody_joins_a_run_that_is_under_way()
    {
        AsVeteran(stage: static hero => hero.Give(Item(GoodsConst.TiaoZhanLing)));
        AdvanceUntil(RedTowerRules.Hours, isOpen: false);
        Gone("btn_act_189");
        Open(UIGuideConst.UI_REDTOWER);
        Click("btn_join");
        Toast("RedTowerView_1100");
        Cast["Odette"].SendTo(new RedHalls(Cast["Odette"]));
        Expect(static () => RedTowerMode.Instance.TowerState, TowerState.going);
        Click("btn_join");
        Toast("RedTowerView_500");
        NotSent("4_1");
        Push(new CastleStateMsg_88_1 { state = 2, time = 3725 });
        Reads("item/time", "62m");
        Click("btn_join");
        Toast("RedTowerView_1100");
    }
}
