/*
 * Runs the melee's window on the score, goals and ranking kept in GuildBattleMode. Opening builds
 * the goal rows once and starts the clock; Fill then only refreshes their status, the three bars
 * and the ranking. The ranking is read page by page into the mode's shared list, so the window
 * empties that list and PageCur together whenever it starts afresh.
 */
namespace com.game.module.GuildWar;

/// <summary>The war while its melee runs: the guilds' ranking, the player's goals, and the way into the fight.</summary>
public sealed partial class GuildPreBattleView : WindowView<GuildPreBattleView>
{
    private const int Bars = 3, BeyondTheLast = 300;

    [Child("btn_startFight")] private Button startFight;
    [Child("lab_time")] private Label labelTime;
    [Child("bar_count")] private ProgressBar bar1;
    [Child("bar_count2")] private ProgressBar bar2;
    [Child("bar_count3")] private ProgressBar bar3;
    [Child("bar_count/lab_num")] private Label labelBar1;
    [Child("bar_count2/lab_num")] private Label labelBar2;
    [Child("bar_count3/lab_num")] private Label labelBar3;
    [Child("panel/rankGrid")] private RowList gridRank;
    [Child("rewardGrid")] private RowList gridReward;
    [Child("MyRankItem")] private SceneObject myRank;

    /// <summary>
    /// The goal rows of the present opening, in table order. ShowScore and ClaimAll work on these
    /// and not on the table.
    /// </summary>
    private readonly List<PVPLuanDouRewardItem> listReward = [];

    public override string url => "UI/GuildBattle/GuildPreBattleView.assetbundle";
    public override int panelID => UIGuideConst.UI_GUIDE_GUILD_BATTLE;

    private static GuildBattleMode Mode => GuildBattleMode.Instance;
    private static GuildBattleControl Control => GuildBattleControl.Instance;

    protected override void Init()
    {
        // The match request is handed to LeaveFor as a callback and not sent from here.
        startFight.onClick = static _ => MapMode.LeaveFor(Control.StartMatch);
        labelBar3.Object.SetActive(false);
    }

    /// <summary>A page may have come after the last closing.</summary>
    public override void RegisterUpdateHandler() => ForgetRanks();

    /// <summary>Whoever has read on in the ranking keeps his place.</summary>
    protected override void AskServer()
    {
        Control.GetSelfInfo();
        // Page 0 or 1 is loaded anew; from page 2 on the gathered pages stay.
        if (Mode.PageCur > 1) return;
        // Has to come before the request, because the answer is appended to the list.
        ForgetRanks();
        Control.GetRankInfo(1);
    }

    protected override void HandleAfterOpenView()
    {
        // The rows are collected anew at each opening. Left uncleared, the goals would double and
        // upset the count that the bars are divided by.
        listReward.Clear();
        gridReward.Show(BaseDataMgr.instance.GetDataListByType<SysGuildGoalReward>(), (PVPLuanDouRewardItem goal, SysGuildGoalReward row) =>
        {
            goal.SetInfo(row);
            goal.OnRewardGetHander = ClaimAll;
            listReward.Add(goal);
        });
        // Drawn once now, so that the clock does not wait for the timer's first tick.
        ShowTime();
        WhileOpen.Every(1, ShowTime);
    }

    protected override void Fill()
    {
        ShowScore();
        ShowRanks();
    }

    protected override void HandleBeforeCloseView() => ForgetRanks();

    private static void ForgetRanks()
    {
        // Page and list go together: a cleared list with an old page would make the next request
        // skip the beginning.
        Mode.PageCur = 0;
        Mode.ListRankInfo.Clear();
    }

    private void ShowTime()
    {
        // The button's state also picks the text below: the time left while the melee runs, fixed
        // words otherwise.
        startFight.isEnabled = GuildBattleMode.IsPreBattleStart;
        labelTime.Text = startFight.isEnabled
            ? Word("GuildPreBattleView_100") + TimeUtil.GetTimeMmss(Deadline.At(Mode.PreBattleEndTime).SecondsLeft)
            : Word("GuildPreBattleView_200");
    }

    private void ClaimAll(int clicked)
    {
        // Whichever goal is clicked, all that are due are claimed in one request. With none due
        // nothing is sent.
        List<ushort> due = [.. listReward.Where(static goal => goal.status == StatusReward.Get).Select(static goal => (ushort)goal.id)];
        if (due.Count > 0) Control.GetReward(due);
    }

    private void ShowScore()
    {
        // Capped before the cast, as a uint above int.MaxValue would turn negative and put every
        // goal out of reach.
        var score = (int)Math.Min(Mode.Score, int.MaxValue);
        // With a score of 120, the goal at 150 cannot be claimed yet, while the one at 100 is
        // either claimed or due. Until the server has told, IsGetReward answers true and reached
        // goals count as claimed.
        foreach (var goal in listReward)
            goal.status = score < goal.id ? StatusReward.canNotGet : Mode.IsGetReward((ushort)goal.id) ? StatusReward.hadGet : StatusReward.Get;
        labelBar1.Text = labelBar2.Text = $"{score}";
        // Whole division, so 6 to 14 goals give 2 to 4 a bar; other counts leave the bars alone.
        // Goals left over after the division get no place on them.
        if (listReward.Count / Bars is >= 2 and <= 4 and var each) FillBars([.. listReward.Select(static goal => goal.id)], each, score);
    }

    /// <summary>The bars overlap: each ends at the first goal of the next. The one that is filling shows its ground.</summary>
    private void FillBars(int[] goals, int each, int score)
    {
        int[] steps = [.. goals[..(Bars * each)], goals[Bars * each - 2] + BeyondTheLast];
        // Needs ascending goals. With 10, 20, 30, 40, 50, 60 and two to a bar, a score of 35 is
        // past 30 but short of 50, so the second bar, index 1, is filling.
        var filling = score < goals[each] ? 0 : score < goals[2 * each] ? 1 : 2;
        var first = filling * each;
        // Hands over the bar's own steps and the first of the next, here 30, 40 and 50, counted
        // from 30. The first bar counts from 0, as its first goal has still to be earned.
        var rate = PVPLuanDouMode.GetSBBarRate(steps[first..(first + each + 1)], score, filling == 0 ? 0 : steps[first]);
        foreach (var (i, bar) in new[] { bar1, bar2, bar3 }.Index())
        {
            // Bars before the filling one are full and those after it empty: 1, the rate and 0 in
            // the example.
            bar.Value = i < filling ? 1 : i == filling ? rate : 0;
            bar.SetActive("background", i == filling);
        }
    }

    private void ShowRanks()
    {
        gridRank.Show(Mode.ListRankInfo, static (row, guild) =>
        {
            Fill(row.Object, guild);
            // The next page is offered only while there is one: on page 2 of 5 it asks for 3, and
            // on the last page more is null.
            row.Stripe();
        }, more: Mode.PageCur < Mode.PageSum ? static () => Control.GetRankInfo((byte)(Mode.PageCur + 1)) : null);
        // The own guild's line is put together from the mode's figures, so it shows even when the
        // guild is on no loaded page.
        Fill(myRank, new() { rank = Mode.GuildPos, name = MeVo.instance.guildName, score = Mode.GuildScore, kill = Mode.GuildKill });
    }

    private static void Fill(SceneObject row, PGuildWarScoreRank guild)
    {
        // Rank 0 means not ranked and is written as a word.
        Write("lab_rank", guild.rank == 0 ? Word("PVPLuanDouRankItem_100") : $"{guild.rank}");
        Write("lab_name", Verbatim(guild.name));
        Write("lab_count", $"{guild.score}");
        Write("lab_kill", $"{guild.kill}");

        void Write(string label, string text) => row.Get<Label>(label)!.Text = ColorUtils.BuildRankColorContent(text, guild.rank);
    }
}
