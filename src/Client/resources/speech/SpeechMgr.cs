using static com.game.manager.SpeechConst;

namespace com.game.manager;

/// <summary>Lets the player's hero speak at moments of play. Two of the jobs have something to say.</summary>
public sealed class SpeechMgr
{
    private const byte MagicJob = 2, AssassinJob = 3;

    public static SpeechMgr Instance { get; } = new();

    public readonly Dictionary<int, BaseCommand> commandDictionary = [];

    public bool IsMagicSpeech => MeVo.instance.job == MagicJob;
    public bool IsAssassinSpeech => MeVo.instance.job == AssassinJob;

    public void PlayEnterCopySpeech() => PlayFor(MagicEnterCopy, AssassinEnterCopy);
    public void PlayAttackedAndMonster0to4Speech() => PlayFor(MagicAttackedAndMonster0to4, AssassinAttackedAndMonster0to4);
    public void PlayAttackedAndMonster4to7Speech() => PlayFor(MagicAttackedAndMonster4to7, AssassinAttackedAndMonster4to7);
    public void PlayKillBossSpeech() => PlayFor(MagicKillBoss, AssassinKillBoss);
    public void PlayWinSpeech() => PlayFor(MagicWin, AssassinWin);
    public void PlayFailedSpeech() => PlayFor(MagicClearanceFailed, AssassinClearanceFailed);

    /// <summary>The heroes keep quiet until a script replaces this: their lines have not been recorded in every language.</summary>
    public void PlaySpeech(int commandType) { }

    public bool HasCommandRun() => commandDictionary.Values.Any(static command => command.IsPlaying);

    private void PlayFor(int magic, int assassin)
    {
        if (IsMagicSpeech) PlaySpeech(magic);
        else if (IsAssassinSpeech) PlaySpeech(assassin);
    }
}
