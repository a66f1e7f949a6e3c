namespace com.game.module.TeamDungeon;

/// <summary>How much a member of a team has dealt. Grades count these from 1.</summary>
public enum CopyDamageRateEnum { C, B, A, S }

/// <summary>In a team dungeon: how long each star is held, and who deals the most.</summary>
[InBattle(BattleNode.TeamCopy), InTemplate(BattleView.Template, "BattleView/TeamCopyTips")]
public sealed partial class TeamCopyTipsView : DungeonPanel<TeamCopyTipsView>, IShowsTimeLeft
{
    private const int Places = 3;

    [Child(Body + "time")] private Label lab_time;
    [Child(Body + "list/{0}/name", Places, From = 1)] private Label[] labTopList;
    [Child(Body + "list/{0}/num", Places, From = 1)] private Label[] labDamageList;

    private int starsLost;

    protected override bool IsItsMap => Mode.IsTeamCopyMap;
    protected override TopArea TopArea => TopArea.Kept;
    protected override bool ShowsExit => false;

    private static TeamCopyMode Mode => TeamCopyMode.Instance;

    /// <summary>From 1 to 4, by the share of the team's damage. The server reckons with these limits, in single precision.</summary>
    public static int GetRate(double damage, double total) => ((float)damage / total) switch { >= 0.5f => 4, >= 0.3f => 3, >= 0.1f => 2, _ => 1 };

    public static string getRateColor(int grade) => (CopyDamageRateEnum)(grade - 1) switch
    {
        CopyDamageRateEnum.S => "[FED600]S[-]", CopyDamageRateEnum.A => "[dc36ff]A[-]", CopyDamageRateEnum.B => "[009CED]B[-]", _ => "[09C600]C[-]",
    };

    public override bool TryOpen(BattleView battle)
    {
        if (!base.TryOpen(battle)) return false;
        ChangeCamaraTORView.Instance.OpenView();
        return true;
    }

    public void UpdateTime(int lefttime)
    {
        if (gameObject == null || MapParser.Instance.MapVo is not { } map) return;
        var (limits, useTime) = (StarClock.Of(map), Math.Max(0, map.duration - lefttime));
        lab_time.Text = limits.Countdown(useTime);
        ShowStars(starsLost = Math.Max(starsLost, limits.StarsLost(useTime)));
    }

    public void UpdateDamageList()
    {
        var total = Mode.damageList.Sum(static member => (double)member.damage);
        for (var place = 0; place < Places; place++)
        {
            if (Mode.damageList.ElementAtOrDefault(place) is { } member) ShowPlace(place, member.name, $"{member.damage}", GetRate(member.damage, total));
            else labTopList[place].Text = labDamageList[place].Text = "";
        }
    }

    protected override void HandleAfterOpenView()
    {
        lab_time.Text = "";
        ShowStars(starsLost = 0);
        UpdateDamageList();
        WhileOpen.Listen(Mode, UpdateDamageList, TeamCopyMode.UPDATE_MEMBER_DAMAGE);
        WhileOpen.Every(1, RankRobots, first: 0);
    }

    /// <summary>With robots nobody but this client knows the damage.</summary>
    private void RankRobots()
    {
        if (!Mode.IsTeammateRobot) return;
        Mode.ListDamages.Sort(static (one, other) => other.DamageAll.CompareTo(one.DamageAll));
        var total = Mode.ListDamages.Sum(static record => record.DamageReal);
        foreach (var (place, record) in Mode.ListDamages.Take(Places).Index())
            ShowPlace(place, record.Name, $"{record.DamageReal:F0}", GetRate(record.DamageReal, total));
    }

    private void ShowPlace(int place, string name, string damage, int grade)
    {
        labTopList[place].Text = Verbatim(name);
        labDamageList[place].Text = $"{damage}  {getRateColor(grade)}";
    }
}
