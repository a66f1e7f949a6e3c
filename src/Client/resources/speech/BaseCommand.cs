namespace com.game.manager;

/// <summary>What a hero says at one kind of moment: one of some lines, now and then, and never two at once.</summary>
/// <param name="roleType">Whose voice it is.</param>
/// <param name="cd">Seconds of silence after a line.</param>
/// <param name="probability">In how many of a hundred cases it is said at all.</param>
public sealed class BaseCommand(string roleType, float cd, int probability, string[] soundList)
{
    private double lastRunTime = -1000;
    private string curSoundId = "";

    public string roleType { get; } = roleType;
    public float cd { get; } = cd;
    public int probability { get; } = probability;
    public string[] soundList { get; } = soundList;

    public bool IsPlaying => SoundMgr.Instance.IsPlaying(curSoundId);

    public bool ConditionMatched() => soundList.Length > 0 && Clock.Time - lastRunTime >= cd && Randomizer.Range(1, 101) <= probability;

    public void Run()
    {
        if (!ConditionMatched() || IsPlaying) return;
        curSoundId = soundList[Randomizer.Range(0, soundList.Length)];
        lastRunTime = Clock.Time;
        SoundMgr.Instance.PlaySpeechAudio(curSoundId, roleType);
    }
}
