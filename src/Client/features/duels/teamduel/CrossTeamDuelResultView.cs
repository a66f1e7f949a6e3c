/*
 * Lists kills, deaths and coins of both teams after a duel. The control opens it with the server's
 * message, which is stored and then drawn into three rows for each side. Closing it by the button
 * also leaves the duel's map, and brings back the duel window while the event is still running.
 */
namespace com.game.module.TeamDuel;

/// <summary>What each of the six has done and earned. Behind it the next duel waits.</summary>
public sealed partial class CrossTeamDuelResultView : WindowView<CrossTeamDuelResultView>, IEndsWithMap
{
    private const byte Won = 1;

    [Child] private Button btn_close;
    [Child("bg/sl")] private SceneObject slobj;
    [Child("bg/sb")] private SceneObject sbobj;
    [Child("winner{0}", CrossTeamDuelMode.TeamSize)] private SceneObject[] winners;
    [Child("loser{0}", CrossTeamDuelMode.TeamSize)] private SceneObject[] losers;

    private MultiDuelBattleResultMsg_93_8 MultiDuelBattleResult = new();

    public override string url => "UI/CrossTeamDuel/CrossTeamDuelResultView.assetbundle";

    public void OpenView(MultiDuelBattleResultMsg_93_8 msg)
    {
        MultiDuelBattleResult = msg;
        OpenView();
    }

    /// <summary>
    /// Leaving is requested first; CloseView then leads to HandleBeforeCloseView, which may open
    /// the duel window.
    /// </summary>
    protected override void Init() => btn_close.onClick = _ =>
    {
        CopyMode.Instance.ApplyQuitCopy();
        CloseView();
    };

    protected override void HandleAfterOpenView()
    {
        // The result picks only the banner, and any value but 1 shows the second one. The rows do
        // not depend on it: up fills the winner rows and down the loser rows.
        slobj.SetActive(MultiDuelBattleResult.result == Won);
        sbobj.SetActive(MultiDuelBattleResult.result != Won);
        for (var i = 0; i < CrossTeamDuelMode.TeamSize; i++)
        {
            updatePMdResult(winners[i], MultiDuelBattleResult.up.ElementAtOrDefault(i));
            updatePMdResult(losers[i], MultiDuelBattleResult.down.ElementAtOrDefault(i));
        }
    }

    /// <summary>
    /// Runs on any closing, not only by the button. Once the event has ended the duel window stays
    /// shut.
    /// </summary>
    protected override void HandleBeforeCloseView()
    {
        if (CrossTeamDuelMode.Instance.IsStart) CrossTeamDuelView.Instance.OpenView();
    }

    /// <summary>
    /// A team with fewer than three entries gives null for the rest, and those rows are hidden.
    /// </summary>
    private static void updatePMdResult(SceneObject row, PMdResult? r)
    {
        row.SetActive(r != null);
        if (r == null) return;
        row.Get<Label>("name")!.Text = Verbatim(r.name);
        row.Get<Label>("lvl")!.Text = RoleRebornMode.GetRebornAndLv((int)r.lvl);
        row.Get<Label>("kill")!.Text = $"{r.kill}";
        row.Get<Label>("die")!.Text = $"{r.die}";
        // With coinTimes 0 the coins stand alone as a number; otherwise the text names both the
        // coins and the times.
        row.Get<Label>("num")!.Text = r.coinTimes == 0 ? $"{r.crossCoin}" : Word("CrossTeamDuelResultView_100", r.crossCoin, r.coinTimes);
    }
}
