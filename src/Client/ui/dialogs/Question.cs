using System.Collections;

namespace com.game.module.Confirm;

/// <summary>
/// What the player is asked. It gets exactly one answer: from a button, from running out of time, or "no" from the cross, the back key and the
/// end of its place. An empty word stands for the usual one.
/// </summary>
public sealed class Question(string? text)
{
    internal const byte Plain = 0, WithTick = 2, Tower = 3;

    public ClickCallback? Yes { get; init; }
    public ClickCallback? No { get; init; }

    /// <summary>What the second button does where that is a deed of its own: only the button does it, and "no" leaves the matter open.</summary>
    public ClickCallback? Other { get; init; }

    public string? YesWord { get; init; } = "";
    public string? NoWord { get; init; } = "";

    /// <summary>Without a cross the player has to choose.</summary>
    public ConfirmView.AlertTypeEnum Buttons { get; init; }

    public TextAlignment Alignment { get; init; }

    /// <summary>Offers to stop asking; a yes is then remembered under this name until the player signs out.</summary>
    public string? Tick { get; init; }

    /// <summary>The tower's: shows the medal of the next floor.</summary>
    public bool ShowsMedal { get; init; }

    /// <summary>Enter presses the button for yes. It must neither cost anything nor come from somebody else.</summary>
    public bool TakesEnter { get; init; }

    /// <summary>Yes can only be pressed after three seconds.</summary>
    public bool IsWeighty { get; init; }

    /// <summary>How long the player has to decide; 0 is for ever. A covered question goes on counting.</summary>
    public int Seconds { get; init; }

    /// <summary>What happens to who does not decide in time; otherwise that is a no.</summary>
    public ClosedCallback? Late { get; init; }

    /// <summary>Words the seconds left, if they are not just to stand below the text.</summary>
    public Func<int, string>? Counting { get; init; }

    public int SecondsLeft { get; private set; }
    public bool IsAnswered { get; private set; }

    /// <summary>Ends with the answer, before anything comes of it: for stopped time, or whatever else is held for the question.</summary>
    public Lifetime WhileAsked { get; } = new();

    /// <summary>With the seconds left.</summary>
    public string Text => SecondsLeft == 0 ? Words : Counting?.Invoke(SecondsLeft) ?? Words + LanguageManager.GetWord("ConfirmView_100").Replace("{0}", $"{SecondsLeft}");

    internal string Words { get; } = text ?? "";
    internal byte Type => Tick != null ? WithTick : ShowsMedal ? Tower : Plain;

    public void Agree() => Answer(Yes);
    public void Refuse() => Answer(No);

    /// <summary>
    /// Refuses, by the second button where nothing else refuses. An OK that does something is given only if it would come by itself; otherwise
    /// there is no way round it, and the answer is false.
    /// </summary>
    public bool Dismiss()
    {
        var hasOnlyDeed = Buttons == ConfirmView.AlertTypeEnum.Ok && Yes != null;
        if (hasOnlyDeed && Seconds == 0) return false;
        if (hasOnlyDeed) Agree();
        else if (Buttons == ConfirmView.AlertTypeEnum.SelectOne && No == null) TakeOther();
        else Refuse();
        return true;
    }

    /// <summary>Once this no longer holds, the matter is over: the question goes, as if its place had ended.</summary>
    public Question While(Func<bool> stands)
    {
        if (!IsAnswered) WhileAsked.Run(stands, Watch());
        return this;

        IEnumerator Watch()
        {
            while (stands()) yield return null;
            Refuse();
        }
    }

    internal void TakeOther() => Answer(Other ?? No);

    internal void Begin()
    {
        SecondsLeft = Seconds;
        if (Seconds > 0) WhileAsked.Every(1, Count);
    }

    /// <summary>A second has gone.</summary>
    internal void Count()
    {
        if (SecondsLeft == 0 || MapMode.IsChangingScene) return; // its place may be ending
        if (--SecondsLeft == 0) Answer(Late ?? No);
        else if (Questions.Current == this) Questions.Dialog(Type).Rewrite();
    }

    private void Answer(Action? consequence)
    {
        if (IsAnswered) return;
        IsAnswered = true;
        WhileAsked.End();
        Questions.Close(this); // first: the consequence may be the next question
        consequence?.Invoke();
    }
}
