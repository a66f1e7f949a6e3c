using static com.game.module.Confirm.ConfirmView.AlertTypeEnum;

namespace com.game.module.Confirm;

/// <summary>
/// The questions that wait for the player. The last one is on the screen; when it is answered, the one before comes back. Each belongs to a
/// <see cref="Lifetime"/>, mostly that of a panel or of the map, at whose end it is answered with no.
/// </summary>
public static class Questions
{
    private static readonly List<(Question Question, Lifetime Place)> waiting = [];
    private static readonly List<ConfirmView> dialogs = [];

    /// <summary>The question on the screen.</summary>
    public static Question? Current => waiting is [.., var (last, _)] ? last : null;

    /// <summary>It offers to stop asking if <paramref name="tick"/> gives it a name.</summary>
    public static Question Ask(this Lifetime place, string? text, ClickCallback? yes, string? yesWord = "", ClickCallback? no = null, string? noWord = "", string? tick = null) =>
        place.Ask(new(text) { Yes = yes, YesWord = yesWord, No = no, NoWord = noWord, Tick = tick });

    /// <summary>The same question of the same place is asked only once at a time.</summary>
    public static Question Ask(this Lifetime place, Question question)
    {
        if (waiting.Find(asked => asked.Place == place && asked.Question.Words == question.Words).Question is { } same) return same;
        if (question.Tick != null && ConfirmView2.NotTipsList.Contains(question.Tick))
        {
            question.Agree();
            return question;
        }
        waiting.Add((question, place));
        place.AtEnd(question, question.Refuse);
        question.Begin();
        ShowLast();
        return question;
    }

    /// <summary>Says something that the player has to acknowledge.</summary>
    public static Question Tell(this Lifetime place, string? text, ClickCallback? then = null, string? word = "") =>
        place.Ask(new(text) { Yes = then, YesWord = word, Buttons = Ok });

    internal static void Close(Question question)
    {
        var place = waiting.Find(asked => asked.Question == question).Place;
        waiting.RemoveAll(asked => asked.Question == question);
        place?.Stop(question);
        ShowLast();
    }

    /// <summary>There is one of each type.</summary>
    internal static ConfirmView Dialog(byte type)
    {
        if (dialogs.Find(dialog => dialog.Type == type) is { } known) return known;
        dialogs.Add(ConfirmView.Create(type));
        return dialogs[^1];
    }

    private static void ShowLast()
    {
        var next = Current is { } question ? Dialog(question.Type) : null;
        foreach (var dialog in dialogs) dialog.Turn(dialog == next ? Current : null);
    }
}
