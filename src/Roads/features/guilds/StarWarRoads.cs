namespace Lanternvale.Roads;

[Excused("after every press, Midnight with StarWarView: StarWarView/", Because = "the hero is on the field by then, and fights on while one looks")]
public sealed class StarWarRoads : AdventuringRoad
{
    public void Tasks_are_taken_walked_to_and_handed_in()
    {
        AsVeteran();
        Team.Found(Hero, 0).Add(Cast["Odette"]);
        Click("btn_starwar");
        foreach (var row in new[] { 3, 0, 2 }) Click($"grid/item{row}/btn");
        Gone("grid/item0/btn");
        Click("btn_in");
        Arrive(StarWarMode.Field);
        Reads("star/item0/task", "Star Moths(");
        Click("star/item1");
        Until(() => StarWarMode.Instance.Tasks![1].state == StarWarMode.Done, 20);
        Click("star/item0");
        Until(() => BattleMode.Instance.IsHalfAutoSystem, 20);
        Until(() => IsShown("StarWar/message"), 25);
        Station("field");
        Until(() => StarWarMode.Instance.Tasks![0].state == StarWarMode.Done, 60);
        Until(() => !IsShown("StarWar/message"), 6);
        Click("StarWar/btn_team");
        Reads("StarWar/members/item1/name", "Odette");
        Gone("StarWar/container/star");
        Station("team");
        Click("StarWar/btn_star");
        Gone("StarWar/members");

        AdvanceUntil(StarWarRules.Hours, isOpen: false);
        Expect(() => Hero.Record<Mailbox>().Letters.Exists(static letter => letter.Title == "The stars are down"));
        Reads("star/item2/task", "StarWarFightView_100");
        Click("star/item2");
        Toast("StarWarFightView_100");
        LeaveByTheExit("BattleView_1900");
        Open(UIGuideConst.UI_STAR_WAR);
        Rises(() => InBag(100002), () => Stays(IsOpen<CommonNewItemsAlertView>, () => Click("grid/item0/btn"))); // no gift comes in the way of the next
        Rises(() => Me.gold, () => Click("grid/item2/btn"));
        Reads("grid/item0/target", "done for today");
        Station("board");
        Click("grid/item4/btn");
        Refused(No.NotBegun);
    }

    public void What_was_done_yesterday_leaves_todays_to_be_had()
    {
        AsVeteran(stage: static hero => hero.Record<StarWarRules.Board>().Tasks.Add(new() { taskId = 3, num = 1, max = 1, state = StarWarMode.Done }));
        StarWarRules.On(Hero, new NewDay(1));
        Open(UIGuideConst.UI_STAR_WAR);
        Reads("grid/item2/btn", "StarWarView_300");
        Click("grid/item2/btn");
        Reads("grid/item2/btn", "StarWarView_400");
    }
}
