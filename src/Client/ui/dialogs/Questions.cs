using static com.game.module.Confirm.ConfirmView.AlertTypeEnum;

namespace com.game.module.Confirm;

/// <summary>
/// The questions that wait for the player. The last one is on the screen; when it is answered, the one before comes back. Each belongs to a
/// <see cref="Lifetime"/>, mostly that of a panel or of the map, at whose end it is answered with no. One whose matter may be over before, since
/// it gets ready, free or sold by itself, says so with <see cref="Question.While"/>.
/// </summary>
public static class Questions
{
    private static readonly List<(Question Question, Lifetime Place)> waiting = [];
    private static readonly List<ConfirmView> dialogs = [];

    /// <summary>The question on the screen.</summary>
    public static Question? Current => waiting is [.., var (last, _)] ? last : null;

    /// <summary>The player has asked for something himself and decides that first. Nobody else's question stops him in the middle of a fight.</summary>
    public static bool TakesKeys => Current is { Other: null };

    /// <summary>The dialog of the question on the screen, or else of the last one.</summary>
    [OfPlayer] internal static ConfirmView? LastDialog { get; set; }

    /// <summary>It offers to stop asking if <paramref name="tick"/> gives it a name.</summary>
    public static Question Ask(this Lifetime place, string? text, ClickCallback? yes,
        string? yesWord = "", ClickCallback? no = null, string? noWord = "", string? tick = null) =>
        place.Ask(new(text) { Yes = yes, YesWord = yesWord, No = no, NoWord = noWord, Tick = tick });

    /// <summary>The same, but without a cross: the player presses one button or the other.</summary>
    public static Question Choose(this Lifetime place, string? text, ClickCallback? yes,
        string? yesWord = "", ClickCallback? no = null, string? noWord = "", string? tick = null, bool takesEnter = false) =>
        place.Ask(new(text) { Buttons = SelectOne, Yes = yes, YesWord = yesWord, No = no, NoWord = noWord, Tick = tick, TakesEnter = takesEnter });

    /// <summary>
    /// Passes on what another player wants to know. That one hears only what a button says; the question stays open on other maps, and Escape or
    /// a sign-out leave it unanswered.
    /// </summary>
    /// <param name="open">For what is left unanswered.</param>
    /// <param name="place">With what the question ends, if it does before the player signs out.</param>
    public static Question PassOn(string text, Action<bool> answer, string yesWord, string noWord, Action? open = null, int seconds = 0, Lifetime? place = null,
        ConfirmView.AlertTypeEnum buttons = SelectOne) => (place ?? Lifetimes.Player).Ask(new(text)
    {
        Buttons = buttons, Yes = () => answer(true), YesWord = yesWord, Other = () => answer(false), NoWord = noWord, No = open ?? (static () => { }), Seconds = seconds,
    });

    /// <summary>The same question of the same place is asked only once at a time.</summary>
    public static Question Ask(this Lifetime place, Question question)
    {
        if (Find(place, question.Words) is { } same) return same;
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

    internal static void Withdraw(Lifetime place, string words) => Find(place, words)?.Refuse();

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
        if (FindDialog(type) is { } known) return known;
        dialogs.Add(ConfirmView.Create(type));
        return dialogs[^1];
    }

    internal static ConfirmView? FindDialog(byte type) => dialogs.Find(dialog => dialog.Type == type);

    /// <summary>With the day all counts and prices begin anew. What is only told, or asked by somebody else, stays, and so does the way on in the tower.</summary>
    [At(Moment.NewDay)]
    private static void EndDay()
    {
        foreach (var (question, place) in waiting.ToArray())
            if (place != Lifetimes.Player && question.Buttons != Ok && !question.ShowsMedal) question.Refuse();
    }

    internal static Question? Find(Lifetime place, string words) => waiting.Find(asked => asked.Place == place && asked.Question.Words == words).Question;

    private static void ShowLast()
    {
        var next = Current is { } question ? Dialog(question.Type) : null;
        LastDialog = next ?? LastDialog;
        foreach (var dialog in dialogs) dialog.Turn(dialog == next ? Current : null);
    }
}
