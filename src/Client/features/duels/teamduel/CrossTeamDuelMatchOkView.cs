/*
 * Shows the two matched teams before the duel. CrossTeamDuelMode passes in the match result, which
 * is kept in a field until the window is open and then fills one row list for each side.
 */
namespace com.game.module.TeamDuel;

/// <summary>Both sides, until the hero is taken to the duel.</summary>
public sealed partial class CrossTeamDuelMatchOkView : WindowView<CrossTeamDuelMatchOkView>, IEndsWithMap
{
    [Child] private RowList headMy, headEnemy;

    private MultiDuelMatchResultMsg_93_6 matchResult = new();

    public override string url => "UI/CrossTeamDuel/CrossTeamDuelMatchOkView.assetbundle";

    /// <summary>
    /// The result is stored before opening, because HandleAfterOpenView reads it from the field.
    /// </summary>
    public void OpenView(MultiDuelMatchResultMsg_93_6 matchResult)
    {
        this.matchResult = matchResult;
        OpenView();
    }

    protected override void HandleAfterOpenView()
    {
        headMy.Show(matchResult.left.Take(CrossTeamDuelMode.TeamSize), Fill);
        headEnemy.Show(matchResult.right.Take(CrossTeamDuelMode.TeamSize), Fill);
    }

    private static void Fill(ListRow row, PMdMatchPlayer player)
    {
        row.Icon("head", RoleMode.Instance.GetPlayerHeadSpriteName(player.job));
        row.Text("name", Verbatim(player.name));
    }
}
