namespace com.game.module.main;

/// <summary>Asks whether the player really wants to leave. Which question it is, the rules of <see cref="ExitQuestion"/> decide.</summary>
public static class ExitQuestions
{
    /// <summary>A place can wait for an answer only where nobody else's time goes on.</summary>
    internal static bool IsAlone => !MapParser.Instance.NeedSyn && !IsAmongOthers && !TeamCopyMode.Instance.IsTeamCopyMap && !ConvoyMode.Instance.IsConvoying;

    private static bool IsAmongOthers => MapParser.Instance is { IsWildBoss: true } or { IsCrystal: true } or { IsCrossBoss: true } or { IsCrossTeamDuel: true };

    /// <summary>The instance, which waits meanwhile, goes on with the answer. Answers true, for a rule to pass on.</summary>
    public static bool Ask(string key, bool stopsTime = false)
    {
        var question = Lifetimes.Map.Choose(Word(key), Moments.Run<ExitChosen>, Word("BattleView_2000"), null, Word("BattleView_2100"), takesEnter: true);
        question.WhileAsked.AtEnd(question, CopyMode.Instance.ResumeCopy);
        if (!CopyClearManager.Instance.HasOvered) question.While(static () => !CopyClearManager.Instance.HasOvered); // the award comes
        if (stopsTime) question.WhileAsked.StopTime();
        return true;
    }

    [At(ExitQuestion.Bosses)]
    private static bool AmongOthers() => IsAmongOthers && Ask("BattleView_1900");

    [At(ExitQuestion.TeamDungeon)]
    private static bool WithTeam() => TeamCopyMode.Instance.IsTeamCopyMap && Ask("BattleView_700");

    [At(ExitQuestion.Homestead)]
    private static bool AtHomestead() => MapParser.Instance.IsZiFuFight && Ask("BattleView_1600");

    [At(ExitQuestion.Convoy)]
    private static bool WithConvoy() => ConvoyMode.Instance.IsConvoying && Ask("BattleView_3200");

    [At(ExitQuestion.Anywhere)]
    private static bool Alone() => Ask(MapMode.LeaveQuestion, stopsTime: IsAlone);

    [At(ExitChosen.Leave)]
    private static void Quit() => CopyMode.Instance.ApplyQuitCopy();
}
