using Lanternvale.PracticeServer;

namespace Lanternvale.Roads;

[Spared(nameof(DailyDungeonEnterGoldView), Because = "it only asks a question and is never seen")]
public sealed class DailyDungeonRoads : DungeonRoad
{
    private const uint UpperSchool = 44003, HallPass = 100063, VaultPass = 100064;

    public void A_level_of_the_experience_dungeon_is_chosen_and_entered()
    {
        AsVeteran(stage: static hero => hero.Give(Item(HallPass)));
        Click("Grid/136");
        Reads("times", "today: 2");
        Reads("goodsnum", "Hall Passes: 1");
        Push(new DungeonInfoDailyMsg_8_51 { type = MapTypeConst.DUNGEON_GOLD, remain = 9 });
        Reads("times", "today: 2");
        Click("Upper School");
        Click("Final Examination");
        Toast("DailyDungeonEnterView_200");
        Station("levels");
        Click("btnmore");
        Opened<TeamView>().CloseView();

        Team.Found(Hero, 0);
        Expect(() => TeamMode.Instance.HasTeam);
        Click("btnsingle");
        Cancel("DailyDungeonEnterView_1100");
        NotSent("49_22");
        Click("btnsingle");
        Confirm("DailyDungeonEnterView_1100");
        Arrive(UpperSchool);
        Expect(() => DailyDungeonMode.Instance.remainExp == 1 && !TeamMode.Instance.HasTeam);
        Reads("expCopy/wave/label", "1");
    }

    public void Who_is_matched_for_a_lesson_has_an_entry_less()
    {
        AsVeteran();
        OpenLessons();
        Reads("times", "today: 2");
        Open(static () => TeamEntry.MatchAlone(DailyDungeonRules.Lesson));
        Arrive(DailyDungeonRules.Lesson, seconds: 15);
        Expect(() => DailyDungeonMode.Instance.remainExp, 1u);
    }

    public void Without_a_level_nothing_is_entered_and_without_entries_a_pass_is_taken()
    {
        AsVeteran(stage: static hero =>
        {
            hero.Daily("dailydungeon.136").Use(2);
            hero.Give(Item(HallPass));
        });
        var first = BaseDataMgr.instance.GetMapVo(DailyDungeonRules.Lesson)!;
        first.lvl = 200;
        OpenLessons();
        Toast("DailyDungeonEnterView_200");
        Click("btnsingle");
        NotSent("49_22");
        Reads("times", "today: 0");
        See("ckb_exp/hhhd");
        Click("Upper School");
        Falls(() => InBag(HallPass), () => Click("btnsingle"));
        Arrive(UpperSchool);
    }

    public void The_gold_dungeon_asks_once_and_has_two_entries()
    {
        AsVeteran(stage: static hero => hero.Daily("dailydungeon.137").Use());
        Click("container/btn_lilian");
        Expect(() => DailyDungeonMode.Instance.remainGold, 1u);
        Click("Today");
        Click("btnUc", beside: "Purse of the Day");
        Cancel("DailyDungeonEnterView_1000");
        NotSent("4_1");
        Station("gold");
        Click("btn_enter");
        Confirm("DailyDungeonEnterView_1000");
        Arrive(DailyDungeonRules.Purse);
        Reads("goldCopy/wave/wave", "1/4");
        Expect(() => DailyDungeonMode.Instance.remainGold, 0u);

        Open(UIGuideConst.UI_DAILY_DUNGEON_GOLD);
        Confirm("DailyDungeonEnterView_1000");
        Confirm("BattleView_600");
        Refused(No.TimesLeft);
        Expect(() => DailyDungeonMode.Instance.remainGold, 0u);

        Open(() => Hero.Give(Item(VaultPass)));
        Open(UIGuideConst.UI_DAILY_DUNGEON_GOLD);
        Confirm("DailyDungeonEnterView_1000");
        Falls(() => InBag(VaultPass), () => Confirm("BattleView_600"));
    }

    public void A_swept_lesson_is_not_doubled_for_the_poor()
    {
        AsVeteran(stage: static hero => hero.Set(Currency.Diamonds, 2));
        Push(new DungeonMopUpMsg_8_15 { mapid = UpperSchool, reward = [new() { exp = 30000, gold = 5 }] });
        Reads("lab_diam", "3");
        Station("double");
        Click("DailyDoubleAward/btn_queding");
        Cancel("CopyAwardView_1600");
        NotSent("8_16");
        Opened<DailyDoubleAward>();
    }

    private void OpenLessons()
    {
        Click("btn_copyMain");
        Click("ckb_exp");
    }

    private static void Opens(DailyDungeonEnterView _) => UIGuideConst.openByUIGuideID(UIGuideConst.UI_DAILY_DUNGEON_EXP);

    private static void Opens(DailyDoubleAward _) => CopyPointMode.Instance.UpdateSweepDoubleReward(new() { mapid = UpperSchool, reward = [new() { exp = 30000 }] });
}
