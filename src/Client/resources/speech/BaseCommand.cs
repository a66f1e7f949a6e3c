namespace com.game.manager;

/// <summary>What a hero says at one kind of moment: one of some lines, now and then, and never two at once.</summary>
public class BaseCommand
{
    private double lastRunTime = -1000;
    private string curSoundId = "";

    public BaseCommand() => InitData();

    /// <summary>Whose voice it is.</summary>
    public virtual string roleType => "";

    /// <summary>Seconds of silence after a line.</summary>
    public float cd { get; set; } = 10;

    /// <summary>In how many of a hundred cases it is said at all.</summary>
    public int probability { get; set; } = 100;

    public List<string> soundList { get; } = [];

    public bool IsPlaying => SoundMgr.Instance.IsPlaying(curSoundId);

    /// <summary>Each kind of moment says here what there is to say, and how often. Runs as the command is made.</summary>
    public virtual void InitData() { }

    public bool ConditionMatched() => soundList.Count > 0 && Clock.Time - lastRunTime >= cd && Randomizer.Range(1, 101) <= probability;

    public void Run()
    {
        if (!ConditionMatched() || IsPlaying) return;
        curSoundId = soundList[Randomizer.Range(0, soundList.Count)];
        lastRunTime = Clock.Time;
        SoundMgr.Instance.PlaySpeechAudio(curSoundId, roleType);
    }

    protected void Say(float cd, int probability, params ReadOnlySpan<string> lines)
    {
        this.cd = cd;
        this.probability = probability;
        soundList.AddRange(lines);
    }
}
