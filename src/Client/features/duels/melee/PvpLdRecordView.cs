/*
 * Shows one day's melee record as coloured sums and a scrolling log. OpenView(msg) stores the
 * message and then opens the view; HandleAfterOpenView reads it back from recordMsg to fill the
 * labels and the rows. LinesOf turns each log entry into one or two lines, and TitleOf decides
 * whether a title is named at all. When a new day begins, an open view asks the server for the log
 * again.
 */
namespace com.game.module.Melee;

/// <summary>The player's day in the melee: the sums, and every kill, assist and fall.</summary>
public sealed partial class PvpLdRecordView : BaseView<PvpLdRecordView>
{
    /// <summary>
    /// LinesOf casts the entry's type byte straight to this enum, so the values must match those
    /// the server sends: Assist is 2 and Dead is 3.
    /// </summary>
    public enum LogType : byte { Kill = 1, Assist, Dead }

    private const string titleColorStr = "[FFBA00]", NameColor = "[009CED]";

    /// <param name="IsLast">Of its entry, so a rule follows.</param>
    private sealed record Line(string Time, string Action = "", string Name = "", string Score = "", bool IsLast = true);

    [Child("part/btn_close")] private Button btnClose;
    [Child("part/score")] private Label labScore;
    [Child("part/kill")] private Label labKill;
    [Child("part/assist")] private Label labAssist;
    [Child("part/dead")] private Label labDead;
    [Child("part/time")] private Label labTime;
    [Child("part/conkill")] private Label labConKill;
    [Child("part/buff")] private Label labBuff;
    [Child("part/scrollView/grid")] private RowList itemList;

    private PvpLdRecordMsg_59_4 recordMsg = new();

    public override string url => "UI/PVPLuanDou/PvpLdRecordView.assetbundle";
    public override ViewLayer layerType => ViewLayer.TopUILabyer;
    public override ViewType viewType => ViewType.CityView;
    public override bool isDestroy => true;

    public void OpenView(PvpLdRecordMsg_59_4 msg)
    {
        // Stored before opening, because HandleAfterOpenView takes its data from the field.
        recordMsg = msg;
        OpenView();
    }

    /// <summary>A new day has a new record.</summary>
    [At(Moment.NewDay)]
    private static void AskAgain()
    {
        if (Existing is { IsOpened: true }) PVPLuanDouControl.Instance.RequestTodayLog();
    }

    protected override void Init() => btnClose.onClick = _ => CloseView();

    protected override void HandleAfterOpenView()
    {
        labScore.Text = Word("PvpLdRecordView_Score", Lit(recordMsg.score));
        labKill.Text = Word("PvpLdRecordView_Kill", Lit(recordMsg.kill));
        labAssist.Text = Word("PvpLdRecordView_Assist", Lit(recordMsg.assist));
        labDead.Text = Word("PvpLdRecordView_Dead", Lit(recordMsg.dead));
        labTime.Text = Word("PvpLdRecordView_Time", Lit(TimeUtil.GetTimeMmss(recordMsg.time)));
        labConKill.Text = Word("PvpLdRecordView_ConKill", Lit(recordMsg.seqKill));
        labBuff.Text = Word("PvpLdRecordView_Buff", Lit(recordMsg.buffNum));
        // SelectMany joins the lines of all entries into one list, so two entries of which one is
        // a titled kill give three rows.
        itemList.Show(recordMsg.log.SelectMany(LinesOf), static (row, line) =>
        {
            row.Text("time", line.Time);
            row.Text("action", line.Action + line.Name);
            row.Text("score", line.Score);
            row.Show("fenggexian", line.IsLast);
        });
    }

    /// <summary>A kill that has earned a title takes a second line.</summary>
    private static Line[] LinesOf(PPvpLdLog entry)
    {
        var (time, score) = (TimeUtil.GetTimeMmss(entry.time), Word("PvpLdRecordView_GetScore", entry.score));
        // The brackets are left out when titleId has no row in the title table.
        var other = ColorUtils.GetColorText(NameColor, Verbatim(entry.name)) + (TitleOf(entry.titleId) is { } title ? $" ({title})" : "");
        // The guarded arm must stand before the plain one, which matches every kill. A kill whose
        // titleId1 is found gives a line with time, name and score and no rule after it, then a
        // line with an empty time and the earned title. A fall carries no score and puts the name
        // inside its words. An unknown type gives the time alone instead of throwing.
        return (LogType)entry.type switch
        {
            LogType.Kill when TitleOf(entry.titleId1) is { } earned =>
                [new(time, Word("PvpLdRecordView_ActionKill"), other, score, IsLast: false), new("", Word("PvpLdRecordView_ActionDone"), earned)],
            LogType.Kill => [new(time, Word("PvpLdRecordView_ActionKill"), other, score)],
            LogType.Assist => [new(time, Word("PvpLdRecordView_ActionAssist"), other, score)],
            LogType.Dead => [new(time, Word("PvpLdRecordView_ActionDead", other))],
            _ => [new(time)],
        };
    }

    /// <summary>
    /// Null means that the table has no row for the id; both uses in LinesOf take that as "no
    /// title".
    /// </summary>
    private static string? TitleOf(uint id) => BaseDataMgr.instance.Find<SysTitleVo>(id) is { } title ? Lit(title.name) : null;

    private static string Lit(object value) => ColorUtils.GetColorText(titleColorStr, $"{value}");
}
