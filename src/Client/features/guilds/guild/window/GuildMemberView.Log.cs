/*
 * Shows the guild's log, page by page. Choosing the tab or pressing refresh drops the log held in
 * GuildMode and asks for it anew; ShowLog then fills the rows once the data is there.
 */
using System.Globalization;

namespace com.game.module.Guild;

public sealed partial class GuildMemberView
{
    [Child("log")] private SceneObject logArea;
    [Child("log/ScrolView/grid")] private RowList lines;
    [Child("log/btn_refresh")] private Button btnRefreshLog;

    /// <summary>The page was chosen: its log begins at the top. A refresh leaves the reader where he is.</summary>
    private bool resetLogScrollView;

    private void InitLog() => btnRefreshLog.onClick = static _ => StartLog();

    private void ChooseLog()
    {
        resetLogScrollView = true;
        StartLog();
    }

    private static void StartLog()
    {
        // While this is null ShowLog returns early, so the old lines stay visible until the answer
        // comes.
        Mode.LogData = null;
        Mode.GetLogList();
    }

    private void ShowLog()
    {
        if (Mode.LogData is not { } log) return;
        lines.Show(log.list, static (row, line) =>
        {
            row.Text("time", TimeUtil.GetTime(line.time).ToString("yyyy-MM-dd        HH:mm", CultureInfo.InvariantCulture));
            row.Text("content", Mode.GetLogContent(line));
            row.Stripe();
        }, log.page < log.sum ? Mode.GetLogList : null);
        if (resetLogScrollView) lines.ScrollToStartIfNew();
        // Cleared only after a log was shown, so the wish to start at the top outlasts fills that
        // come before the data.
        resetLogScrollView = false;
    }
}
