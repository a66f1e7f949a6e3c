namespace Lanternvale.Roads;

public sealed class AchievementsRoads : Road
{
    private static AchievementMode Mode => AchievementMode.Instance;

    public void Achievements_are_announced_claimed_and_lead_to_titles()
    {
        AsVeteran(level: 45);
        Hero.Did(new Strengthened(1) { Times = 25 });
        Reads("container/condition", "25 times");
        Wait(0.6f);
        Station("news");
        Reads("container/condition", "equipment 5 times");
        Gone("container/condition");

        RaiseMenu();
        Click("btn_achieve");
        See("subType/3/tips");
        Expect(() => Find("subType/3").Transform.Position.Y > Find("types/1").Transform.Position.Y);
        Station("overview");
        Click("subType/3");
        Gone("Reach level 60.");
        Click("types/3");
        Click("types/0");
        Click("subType/3"); // filters again, after another type
        Gone("Reach level 60.");
        Rises(() => Mode.MyPoint, () => Click("btnGet"));
        Click("subType/3");
        See("Reach level 60.");
        Click("types/0");
        Gone("subType/3");
        Click("types/2");
        See("0/1");

        Click("btn_getAll");
        See("tetleTxt");
        Gone("tog_view/tips");
        Click("AchievementView/btn_close");
        Click("btn_achieve");
        See("tetleTxt"); // nothing but a title is waiting
        Rises(() => Me.FightPoint, () => Click("btn_up"));
        Reads("titleIcon", "Dabbler");
        while (Mode.isTitleTips) Rises(() => Me.AchieveLvl, () => Click("btn_up"));
        Dead("btn_up");
        Reads("exp_progress/label", $"{Mode.MyPoint}/{AchievementMode.NextTitle!.achievement}");
        Station("titles");
        Click("tog_view");
        Dead("btn_getAll");
    }

    public void News_during_a_change_of_scene_wait_and_do_not_take_the_place_of_what_was_to_follow()
    {
        var hasArrived = false;
        AsVeteran();
        Open(() =>
        {
            MapMode.Instance.changeScene(10001, func: () => hasArrived = true);
            Mode.OpenMessageView(new() { type = 4, subtype = 1, doList = [14101] });
        });
        Until(() => hasArrived, seconds: 30);
        Reads("top/container/name", "Pest Control");
    }

    public void A_claim_that_is_refused_halfway_says_so_and_keeps_what_went_through()
    {
        AsVeteran();
        Push(new AchieveBatchGetRewardMsg_37_4 { code = No.NotNow.Code, list = [11104] });
        Refused(No.NotNow);
        Expect(() => Mode.IsClaimed(Row<SysAchievementVo>(11104)) && Mode.CanClaim(Row<SysAchievementVo>(11105)));
    }

    private static void Opens(AchievementMessageView view) => view.Show("Pest Control", "Defeat 50 monsters.", 22604).OpenView();
}
