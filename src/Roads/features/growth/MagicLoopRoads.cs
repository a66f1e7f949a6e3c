using static Lanternvale.PracticeServer.Rules.MagicLoopRules;

namespace Lanternvale.Roads;

public sealed class MagicLoopRoads : Road
{
    private static MagicLoopMode Mode => MagicLoopMode.Instance;

    public void A_loop_is_unlocked_and_a_point_raised_and_awakened()
    {
        AsVeteran();
        ClickInMenu("btn_xiulian");
        Click("ckb_MagicLoop");
        Reads("title", "PracticeMainView_600");
        Station("closed");
        Rises(() => Me.FightPoint, () => Click("btn_unlock"));
        See("ckb_MagicLoop/hhhd");
        Click("points/2");
        See("notOpen");
        Click("points/1");
        for (var level = 1; level <= 5; level++) Raise(level);
        Station("raising");

        Click("btn_up");
        Opened<GoodsGuideToGetView>();
        Click("GoodsGuideToGetView/btn_close");
        Click("costs/2/autoBuy");
        Click("btn_up");
        Confirm("Silver Thread");
        Reads("level/label", "6/10");
        Hero.Give(Item(SilverThread, 4), Item(Bell, 9));
        Reads("costs/2/amount", "4");
        for (var level = 7; level <= 10; level++) Raise(level);
        See($"points/1/{EffectId.MAGIC_LOOP_POINT_MAX}");
        Reads("awaken/chance", "75%");
        Station("at the top");
        Push(new MagicLoopAwakeMsg_106_4 { code = MagicLoopControl.AwakeningFailed });
        Toast("MagicLoopControl_200");
        while (!Hero.Record<Loops>().Held[0].pointList[0].isAwake) Falls(() => Hero.Count(Bell), () => Click("btn_up"));
        Dead("btn_up");
        Station("awake");

        Click("btn_bonus");
        Reads("total0", "600"); // the loop's 200, the point's 200 and its awakening's 200
        Station("bonuses");
        Click("MagicLoopRewardView/btn_close");

        Click("btn_pick");
        Station("choice");
        Click("Loop of the Night Sky");
        Reads("condition", "Reach level 200");
        Dead("btn_unlock");
        Click("ckb_contract");
        Click("ckb_medicine");
        Reads("title", "PracticeMainView_200");
        Click("ckb_MagicLoop");
        Reads("btn_pick/label", "Night Sky");
        Station("second loop");
    }

    public void The_tab_springs_back_below_its_level()
    {
        AsBeginner(level: 30);
        Open(UIGuideConst.UI_Contract);
        Click("ckb_MagicLoop");
        Toast("56");
        Expect(() => Find<Toggle>("ckb_contract").Value && !IsOpen<MagicLoopView>());
    }

    private static void Opens(MagicLoopRewardView view) => view.OpenView(1);

    private void Raise(int level)
    {
        Click("btn_up");
        Reads("level/label", $"{level}/10");
    }
}
