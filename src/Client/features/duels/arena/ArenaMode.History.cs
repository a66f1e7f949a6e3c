namespace com.game.module.Arena;

// The player's latest fights.
public sealed partial class ArenaMode
{
    private const byte PlayerChallenged = 0;

    public readonly record struct Record(int nFail, int nRank, string sTime, string sContent);

    public List<Record>? record;

    /// <summary>Somebody has challenged the player since it last looked.</summary>
    public bool isShowHistoryRed { get; private set; }

    public static string AgeOf(TimeSpan span) => span.Duration() switch
    {
        { Days: > 0 } age => $"{age.Days} {Word("ArenaMode_700")}",
        { Hours: > 0 } age => $"{age.Hours} {Word("ArenaMode_600")}",
        var age => $"{age.Minutes} {Word("ArenaMode_500")}",
    } + $" {Word("ArenaMode_800")}";

    public void ApplyArenaRecord()
    {
        Send(Module_19.write_19_8());
        ShowHistoryRed(false);
    }

    public void ShowHistoryRed(bool isShown)
    {
        isShowHistoryRed = isShown;
        DataUpdate(UPDATE_HISTORY);
    }

    public string GetChallengerName(PHeroesHistory fight) => fight.isRobot ? GetChallengerName(fight.sex, fight.id, fight.name) : fight.name;

    public string Result(byte result) => Word(result == (byte)ChallengeResult.Fail ? "ArenaMode_900" : "ArenaMode_1000");

    public void UpdateRecord(List<PHeroesHistory> history)
    {
        var now = TimeUtil.GetTime(ServerTime.Instance.Timestamp);
        record = [.. history.Select(fight => new Record(fight.result, (int)fight.pos, AgeOf(now - TimeUtil.GetTime(fight.time)), Tell(fight)))];
        DataUpdate(UPDATE_ARENA_RECORD);
    }

    private string Tell(PHeroesHistory fight)
    {
        var (name, result) = (Label.Verbatim(GetChallengerName(fight)), Result(fight.result));
        var story = fight.type == PlayerChallenged
            ? $"{Word("ArenaMode_100")} {name}{Word("ArenaMode.Comma")} {result}{Word("ArenaMode_200")}"
            : $"{name} {Word("ArenaMode_300")} {result}{Word("ArenaMode_400")}";
        return $"{ColorUtils.GetColorText("[ffffff]", story)} {ColorUtils.GetColorText("[5b3818]", $"{fight.pos}")}";
    }
}
