using System.Collections;

namespace com.game.module.main;

/// <summary>Asks whether the player really wants to leave. Which question it is, the rules of <see cref="ExitQuestion"/> decide.</summary>
public static class ExitQuestions
{
    /// <summary>The instance goes on however the dialog closes. Answers true, for a rule to pass on.</summary>
    public static bool Ask(string key, bool stopsTime = false)
    {
        var isHeld = true;
        if (stopsTime) Clock.Scale = 0;
        var dialog = ConfirmMgr.Instance.ShowSelectOneAlert(Word(key), ConfirmCommands.SELECT_ONE, Leave, Word("BattleView_2000"), GoOn, Word("BattleView_2100"));
        Routines.Start(null, UntilClosed());
        return true;

        void GoOn()
        {
            if (!isHeld) return;
            (isHeld, Clock.Scale) = (false, 1);
            CopyMode.Instance.ResumeCopy();
        }

        void Leave()
        {
            GoOn();
            Moments.Run<ExitChosen>();
        }

        IEnumerator UntilClosed()
        {
            while (isHeld && dialog.view == null) yield return null; // its template is on the way
            while (isHeld && dialog.visible) yield return null;
            GoOn();
        }
    }

    [At(ExitQuestion.Bosses)]
    private static bool AmongOthers() =>
        MapParser.Instance is { IsWildBoss: true } or { IsCrystal: true } or { IsCrossBoss: true } or { IsCrossTeamDuel: true } && Ask("BattleView_1900");

    [At(ExitQuestion.TeamDungeon)]
    private static bool WithTeam() => TeamCopyMode.Instance.IsTeamCopyMap && Ask("BattleView_700");

    [At(ExitQuestion.Homestead)]
    private static bool AtHomestead() => MapParser.Instance.IsZiFuFight && Ask("BattleView_1600");

    [At(ExitQuestion.Convoy)]
    private static bool WithConvoy() => ConvoyMode.Instance.IsConvoying && Ask("BattleView_3200");

    [At(ExitQuestion.Anywhere)]
    private static bool Alone() => Ask("BattleView_600", stopsTime: true);

    [At(ExitChosen.Leave)]
    private static void Quit() => CopyMode.Instance.ApplyQuitCopy(false, 0, 0, 0);
}
