namespace com.world.bases;

// Monsters speak while they idle, when they attack and when they die, if their kind has something to say.
public partial class MonsterDisplay
{
    private const string Nothing = "0";
    private const float Shown = 2, LeastPause = 5, MostPause = 30;

    private bool _hasSpeakAttackWord, _hasSpeakDeathWord;

    /// <summary>When the next idle line may come; 0 before the first one is waited for.</summary>
    private float speakIdleTime;

    /// <summary>Called while the monster thinks.</summary>
    public void SpeakWord()
    {
        if (!_speakObject.Exists || MapMode.InStory) return;
        var state = Controller?.ACTControler?.State;
        if (state is ActionState.IDLE or ActionState.RUN)
        {
            SpeakIdleWords();
            return;
        }
        speakIdleTime += Clock.Delta;
        if (state == ActionState.DEATH) SpeakDeathWords();
    }

    public void SpeakIdleWords()
    {
        if (MonsterVo?.idle_speak is not { } lines || lines == Nothing || speakIdleTime > Clock.Time) return;
        var isFirst = speakIdleTime == 0;
        speakIdleTime = (float)Clock.Time + Randomizer.Range(LeastPause, MostPause);
        if (!isFirst && !IsBorning) Say(OneOf(lines));
    }

    public void SpeakFightWords()
    {
        if (_hasSpeakAttackWord) return;
        _hasSpeakAttackWord = true;
        Say(OneOf(MonsterVo?.fight_speak));
    }

    public void SpeakDeathWords()
    {
        if (_hasSpeakDeathWord) return;
        _hasSpeakDeathWord = true;
        Say(MonsterVo?.death_speak);
    }

    private void Say(string? line)
    {
        if (!string.IsNullOrEmpty(line) && line != Nothing) Say(line, Shown);
    }

    private static string? OneOf(string? lines) =>
        lines?.Split('|', StringSplitOptions.RemoveEmptyEntries) is { Length: > 0 } all ? all[Randomizer.Range(0, all.Length)] : null;
}

/// <summary>A boss is a monster of its own kind in the registry.</summary>
public partial class BossDisplay : MonsterDisplay;
