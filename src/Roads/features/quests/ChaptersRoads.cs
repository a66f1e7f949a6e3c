namespace Lanternvale.Roads;

public sealed class ChaptersRoads : TaskRoad
{
    public void The_companion_is_called_and_then_a_goal_claimed()
    {
        AtTask(100017, level: 13);
        Expect(() => ChapterMode.Instance.ShowTips);
        Click("container/chapter");
        Opened<ChapterView>();
        Reads("right/0/title1", "Mothling");
        Station("chapter done");
        Click("right/0/btn_call");
        Wait(0.5f);
        See("Reach level 12 (12/12)");
        Station("goals");
        Click("taskitems/0/btn_call");
        Reads("taskitems/0/have", "from Lv.28");
        Expect(() => !ChapterMode.Instance.ShowTips);

        Click("ckbs/2");
        Reads("items/1/slider/label", "50%");
        See("items/0/have");
        See("items/2/lock");
        Gone("right/0/btn_call");
        Station("under way");

        Click("ckbs/1");
        Hero.Did(new SkillRaised());
        See("Improve a skill 3 times (1/3)");
        Click("taskitems/1/btn_fight");
        Closed<ChapterView>();
        Opened<TaskView>();
    }

    public void A_stage_leads_into_its_dungeon()
    {
        AtTask(100005, level: 5);
        Open(2005);
        Reads("right/0/title1", "The First Lantern");
        Station("far ahead");
        Click("ckbs/1");
        Click("items/0/btn_fight");
        Arrive(20001);
    }
}
