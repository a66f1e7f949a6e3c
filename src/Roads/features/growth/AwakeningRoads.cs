namespace Lanternvale.Roads;

public sealed class AwakeningRoads : TrackRoad
{
    private const uint Ticket = GoodsConst.IMPRESS_TICKET, Coal = 500171;

    private static FightAwakeMode Mode => FightAwakeMode.Instance;

    public void A_stage_is_reached_and_chosen()
    {
        AsVeteran(stage: static hero => hero.Set(Coal, 300));
        ClickInMenu("btn_change");
        Reads("jieshu", "Wax Fury");
        Dead("btn_equip");
        See("chb_Fight/hhhd");
        Wait(2);
        Station("opened");
        Click("item4");
        Reads("activated", "Asleep");
        Click("close");

        Click("btn_rightthing");
        foreach (var hidden in (string[])["btn_rightthing", "btn_equip", "btn_up", "row0/linshinum"]) Gone(hidden);
        See("row0/addnum");
        Station("ahead");
        Click("btn_leftthing");
        Click("btn_leftthing");
        See("stars/4/30065");
        Wait(2);
        Station("passed");
        Click("btn_rightthing");

        Rises(() => Find<ProgressBar>("zhi").Value, () => Click("btn_up"));
        var tickets = InBag(Ticket);
        Click("btn_upauto");
        Until(IsOpen<AdvancetipsView>, 20);
        Reads("touxiang/name", "Blue Fury");
        Station("reached");
        Click("use");
        Expect(() => InBag(Ticket), tickets + 6);
        Reads("jieshu", "Blue Fury");
        Expect(() => Mode.Now is { Stage: 4, Wish: 0 } && ImpressMode.Instance.FightIdList.Count == 4);
        Click("btn_equip");
        Reads("btn_equip/label", "FightAwakeView_300");

        Click("btn_up");
        Click("btn_close");
        Opened<AdvancewishvaluetipsView>();
        Click("use");
        Opened<FightAwakeView>();
        Reads("jieshu", "Blue Fury");
    }

    public void The_last_stage_has_nothing_to_advance()
    {
        AsVeteran(stage: static hero => Place(hero, SpiritTrack.One, 5).Look = 5);
        Open(UIGuideConst.UI_HUANLING);
        See("none");
        Gone("btn_up");
        Gone("chb_Fight/hhhd");
        Wait(2);
        Station("highest");
    }

    public void It_wakes_at_its_gate_and_imprints_come_later()
    {
        AsVeteran(level: 47, stage: static hero => Forget(hero, "spirit"));
        Expect(() => Mode.m_CurFightSpiritInfo is { lvl: 0 });
        Hero.SetLevel(48);
        Expect(() => Mode.m_CurFightSpiritInfo is { lvl: 1, activeLvl: 1 });

        Open(() => FightAwakeNewView.Instance.OpenViewbyid(UIGuideConst.UI_IMPRESS));
        Toast("FightAwakeNewView_100");
        Reads("jieshu", "Straw Double");
        Gone("chb_Impress");

        Push(new FightSpiritInfoMsg_108_1());
        Gone("btn_equip");
        Dead("btn_up");
        Expect(() => Mode.m_CurFightSpiritInfo is { lvl: 0 });
    }

    public void What_came_or_was_called_as_the_link_broke_is_known()
    {
        AsVeteran(level: 47, stage: static hero => Forget(hero, "spirit"));
        LoseAnswer<FightSpiritInfoMsg_108_1>(() => Hero.SetLevel(48));
        Expect(() => Mode.m_CurFightSpiritInfo is { lvl: 1 });
        LoseAnswer<FightSpiritWorkMsg_108_3>(() => Open(static () => FightAwakeControl.Instance.SetWork(1)));
        Expect(() => Mode.FightSpiritCd > ServerTime.Instance.Timestamp);
    }

    public void The_imprints_come_into_the_open_window()
    {
        AsVeteran(level: 51);
        Open(UIGuideConst.UI_HUANLING);
        Gone("chb_Impress");
        Hero.SetLevel(52);
        See("chb_Impress");
    }

    public void One_of_the_cast_answers_a_call_with_their_own()
    {
        AsVeteran();
        Open(() => FightAwakeControl.Instance.SetWork(1));
        Until(() => AppMap.Instance.followList.Exists(static spirit => spirit.playerVo!.followMasterId != Me.Id), 8);
        Expect(() => !Mode.isZhaoHuan);
    }
}
