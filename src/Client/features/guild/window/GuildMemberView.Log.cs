/*
 * Shows the guild's log page by page. StartLog and the refresh button drop the held log and ask
 * again; ShowLog draws what has arrived.
 */
using System.Globalization;

namespace com.game.module.Guild;

public sealed partial class GuildMemberView
{
    [Child("log")] private SceneObject logArea;
    [Child("log/ScrolView/grid")] private RowList lines;
    [Child("log/btn_refresh")] private Button btnRefreshLog;

    private void InitLog() => btnRefreshLog.onClick = _ =>
    {
        WaitingView.Instance.DelayOpenView(btnRefreshLog);
        // With no log held, ShowLog leaves the rows as they are until an answer comes.
        Mode.LogData = null;
        Mode.GetLogList();
    };

    private void StartLog()
    {
        Mode.LogData = null;
        lines.Clear();
        lines.ScrollToStart();
        AskForLog();
    }

    private void ShowLog()
    {
        // An answer may come while another page is open, so nothing is drawn then.
        if (Mode.LogData is not { } log || !logArea.ActiveSelf) return;
        lines.Show(log.list, static (row, line) =>
        {
            row.Text("time", TimeUtil.GetTime(line.time).ToString("yyyy-MM-dd        HH:mm", CultureInfo.InvariantCulture));
            row.Text("content", Mode.GetLogContent(line));
            // On page 2 of 3 the list can ask for more; on page 3 of 3 it gets null and stops.
            row.Stripe();
        }, log.page < log.sum ? AskForLog : null);
    }

    private static void AskForLog()
    {
        Wait();
        Mode.GetLogList();
    }
}
