namespace Lanternvale.Roads;

[Spared("CrossTeamDuelView/btn_one", "CrossTeamDuelStartView/btn_match", Because = "they leave the map")]
[Excused("left behind CrossTeamDuelMatchOkView", Because = "the move to the duel's map closes it")]
[Excused("btn_team: CrossTeamDuelStartView opens late", Because = "the team has been founded by then, and this is its room")]
public sealed class TeamDuelRoads : MatchRoad
{
    private const uint Common = MapTypeConst.CROSS_TEAM_DUEL;

    public void Alone_among_strangers_one_wins_tokens_and_hears_the_sums()
    {
        AsVeteran();
        Click("btn_ctd");
        Reads("jifen", "0/10");
        Station("entries");
        Click("btn_one");
        Click("MatchingView/btn_cel");
        Sent("49_3");
        Click("btn_one");
        See("headEnemy/fighter2/name", seconds: 10);
        Station("found");
        Face(Common);
        Expect(() => Text("ctd/b2/sld_hp/hp") != "???" && Text("ctd/a1/sld_hp/hp") != "???");
        var foes = Contest.Fighters.Where(one => Contest.CampOf(one) != Contest.CampOf(Hero)).ToList();
        Floor(foes[0]);
        Expect(() => Find<Sprite>("ctd/b0/icon_touxiang").Grey);
        Station("fight");
        Floor(foes[1]);
        Floor(foes[2]);
        See("bg/sl");
        Reads("winner0/num", "20 × 2");
        Expect(() => Me.ctdCoin, 220u);
        Station("result");
        Click("CrossTeamDuelResultView/btn_close");
        Arrive(Town);
        Reads("jifen", "1/10");

        AdvanceTo(TeamDuelRules.Hours.In(Hero.World).Closes);
        Reads("desc", "Kills: 3");
        Station("sums");
        Click("CrossTeamDuelStatResultView/btn_close");
        Dead("btn_one");
        Dead("btn_team");
    }

    public void A_team_gathers_in_the_room_and_the_fallen_walk_home()
    {
        AsVeteran();
        Click("btn_ctd");
        Click("btn_team");
        Reads("juese1/name", Hero.Name);
        Closed<TeamView>();
        Wait(15); // nobody may be invited in the first seconds of a game
        Click("juese3");
        Click("btn_invite", beside: "Odette");
        Click("left/btn_close");
        Until(() => TeamMode.Instance.CheckTeamMember(Cast["Odette"].Id), 5);
        Station("room");
        var mate = TeamCopyMode.Instance.TeamInfo.list[1].id;
        Click("btn_match");
        Face(Common);
        Expect(() => CrossTeamDuelMode.Instance.matchResult!.left[1].roleId, mate);
        foreach (var one in Contest.Fighters.Where(one => Contest.CampOf(one) == Contest.CampOf(Hero)).ToList()) Open(() => one.Fall());
        See("bg/sb");
        Wait(2);
        Click("CrossTeamDuelResultView/btn_close");
        Arrive(Town);
        Expect(() => Me.CurHp > 0);

        Click("btn_team");
        Click("juese2/btn_kick");
        See("juese2/invite");
        Click("CrossTeamDuelStartView/btn_close");
        Confirm("TeamCopyMatchView_200");
        Expect(() => !TeamMode.Instance.HasTeam && TeamCopyMode.Instance.TeamInfo.teamId == 0);
    }

    public void When_time_runs_out_the_side_with_more_on_their_feet_has_won()
    {
        AsVeteran();
        Click("btn_ctd");
        Click("btn_one");
        Face(Common);
        Contest.Folk.ForEach(static one => one.Foes = static () => []);
        Floor(Contest.Fighters.First(one => Contest.CampOf(one) != Contest.CampOf(Hero)));
        Advance(TimeSpan.FromSeconds(Contest.SecondsLeft + 1));
        See("bg/sl");
    }

    public void One_may_walk_out_on_the_others()
    {
        AsVeteran();
        Click("btn_ctd");
        Click("btn_one");
        Face(Common);
        Station("exit");
        Click("container/btn_exit");
        Confirm("BattleView_1900");
        Arrive(Town);
        Expect(() => !MapMode.DisableInput);
    }

    private static void Opens(CrossTeamDuelStartView _) => CrossTeamDuelMode.Instance.FormTeam();

    private static void Opens(CrossTeamDuelMatchOkView view) =>
        view.OpenView(new() { left = Side("Rowan", "Maeve", "Odette"), right = Side("Quentin", "Hattie", "Ivo") });

    private static void Opens(CrossTeamDuelResultView view) => view.OpenView(new()
    {
        result = 1, up = Deeds("Rowan", "Maeve", "Odette"), down = Deeds("Quentin", "Hattie", "Ivo"),
    });

    private static void Opens(CrossTeamDuelStatResultView _) =>
        CrossTeamDuelMode.Instance.OnMultiDuelStatResult(new() { totalTimes = 5, winTimes = 3, killTimes = 7, dieTimes = 4, reward = 120 });

    private static List<PMdMatchPlayer> Side(params string[] names) => [.. names.Select(static (name, i) => new PMdMatchPlayer { name = name, job = (byte)(i + 1) })];

    private static List<PMdResult> Deeds(params string[] names) =>
        [.. names.Select(static (name, i) => new PMdResult { name = name, lvl = 120, kill = (byte)i, die = 1, crossCoin = 20 })];
}
