namespace Lanternvale.Engine.UI;

/// <summary>A text being edited: where the caret stands, what is selected, and what keys do to it.</summary>
internal sealed class TextEdit
{
    public string Text { get; private set; } = "";
    public int Caret { get; private set; }

    /// <summary>The other end of the selection; at the caret when nothing is selected.</summary>
    public int Anchor { get; private set; }

    public int From => Math.Min(Caret, Anchor);
    public int To => Math.Max(Caret, Anchor);
    public string Selected => Text[From..To];

    public void Set(string text)
    {
        Text = text;
        Caret = Anchor = text.Length;
    }

    public void MoveTo(int place, bool select = false)
    {
        Caret = Math.Clamp(place, 0, Text.Length);
        if (!select) Anchor = Caret;
    }

    /// <summary>Does what a key means to a text; false when it means nothing.</summary>
    public bool Press(Key key, bool word, bool select)
    {
        switch (key)
        {
            case Key.Left: Move(-1, word, select); return true;
            case Key.Right: Move(1, word, select); return true;
            case Key.Home: MoveTo(0, select); return true;
            case Key.End: MoveTo(Text.Length, select); return true;
            case Key.Backspace: Delete(-1, word); return true;
            case Key.Delete: Delete(1, word); return true;
            default: return false;
        }
    }

    /// <summary>One character left or right, or one word. Without extending it, a selection collapses to its end.</summary>
    private void Move(int way, bool word, bool select)
    {
        if (!select && From != To) MoveTo(way < 0 ? From : To);
        else MoveTo(Next(way, word), select);
    }

    public void SelectAll()
    {
        Anchor = 0;
        Caret = Text.Length;
    }

    /// <summary>Puts a text in the place of the selection.</summary>
    public void Insert(string text)
    {
        var from = From;
        Text = Text.Remove(from, To - from).Insert(from, text);
        MoveTo(from + text.Length);
    }

    /// <summary>Deletes the selection, or else what lies on one side of the caret.</summary>
    private void Delete(int way, bool word)
    {
        if (From == To) MoveTo(Next(way, word), select: true);
        Insert("");
    }

    private int Next(int way, bool word)
    {
        var at = Step(Caret, way);
        if (!word) return at;
        while (at > 0 && at < Text.Length && !IsWordEdge(at)) at = Step(at, way);
        return at;
    }

    /// <summary>Never stops between the two halves of one character.</summary>
    private int Step(int from, int way)
    {
        var at = Math.Clamp(from + way, 0, Text.Length);
        return at > 0 && at < Text.Length && char.IsLowSurrogate(Text[at]) ? at + way : at;
    }

    private bool IsWordEdge(int at) => char.IsWhiteSpace(Text[at - 1]) && !char.IsWhiteSpace(Text[at]);
}
