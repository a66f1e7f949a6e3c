using System.Numerics;

namespace Lanternvale.Engine.UI;

public enum InputKind { Text, Number, Password }

/// <summary>
/// A field to type into. Its label shows the text, or the caption while there is none. A click puts the caret where it hits;
/// dragging, Shift with the arrow keys and a double click select; Control with A, C, X and V works as everywhere.
/// </summary>
public class TextInput : UIWidgetContainer
{
    private const float CaptionAlpha = 0.55f;

    private readonly TextEdit _edit = new();
    private readonly InputWindow _window = new();
    private TextMarks? _marks;

    /// <summary>Shows the text; the first label below the input unless another is set.</summary>
    [Stored] public Label? Label { get => field ??= Object?.GetBelow<Label>(includeInactive: true); set; }

    [Stored] public string Caption { get; set { field = value ?? ""; Refresh(); } } = "";
    [Stored] public InputKind Kind { get; set { field = value; Refresh(); } }

    /// <summary>Most characters; 0 allows any number.</summary>
    [Stored] public int MaxLength { get; set; }

    /// <summary>Takes nothing but A to Z, a to z and 0 to 9, whatever its kind.</summary>
    [Stored] public bool OnlyLettersAndDigits { get; set; }

    /// <summary>Enter begins a new line. Otherwise line breaks are left out, also of what is pasted.</summary>
    [Stored] public bool AllowsLines { get; set; }

    [Stored]
    public string Text
    {
        get => _edit.Text;
        set
        {
            var text = Clean(value ?? "", MaxLength);
            if (text == _edit.Text) return;
            _edit.Set(text);
            if (!IsSelected) _edit.MoveTo(0);
            Changed();
        }
    }

    /// <summary>Run after every change of the text, also one made by code.</summary>
    public CallbackList OnChange { get; } = new();

    public bool IsSelected => Object != null && UIEvents.Selected == Object;

    /// <summary>Gives it the keyboard, to go on at the text's end.</summary>
    public void Select()
    {
        UIEvents.Selected = Object;
        _edit.MoveTo(_edit.Text.Length);
        Refresh();
    }

    /// <summary>Gives it the keyboard; what is typed next takes the place of its text.</summary>
    public void SelectAll()
    {
        UIEvents.Selected = Object;
        _edit.SelectAll();
        Refresh();
    }

    public override void OnSelect(bool selected)
    {
        Input.IsTyping = selected;
        if (!selected) _edit.MoveTo(0); // a text at rest shows its beginning
        Refresh();
        base.OnSelect(selected);
    }

    public override void OnInput(string text)
    {
        if (Enabled) Type(text);
        base.OnInput(text);
    }

    public override void OnSubmit()
    {
        if (AllowsLines) OnInput("\n");
        else base.OnSubmit();
    }

    public override void OnKey(Key key)
    {
        if (Enabled)
        {
            if (Input.IsHeld(Key.Control)) Command(key);
            Edit(key, word: Input.IsHeld(Key.Control), select: Input.IsHeld(Key.Shift));
        }
        base.OnKey(key);
    }

    public override void OnPress(bool pressed)
    {
        if (pressed) MoveToPointer(select: Input.IsHeld(Key.Shift));
        base.OnPress(pressed);
    }

    public override bool TakesDrag(Vector2 way) => IsSelected;

    public override void OnDrag(Vector2 delta)
    {
        MoveToPointer(select: true);
        base.OnDrag(delta);
    }

    public override void OnDoubleClick()
    {
        SelectAll();
        base.OnDoubleClick();
    }

    protected override void OnCreate() => Refresh();

    protected override void OnDisable()
    {
        if (IsSelected) UIEvents.Selected = null;
    }

    private void Edit(Key key, bool word, bool select)
    {
        var before = _edit.Text;
        if (AllowsLines && key is Key.Up or Key.Down) _edit.MoveTo(_window.LineAway(_edit.Caret, key == Key.Up ? -1 : 1), select);
        else if (!_edit.Press(key, word, select)) return;
        if (_edit.Text != before) Changed();
        else Refresh();
    }

    private void Command(Key key)
    {
        if (key == Key.A) _edit.SelectAll();
        if (key == Key.V) Type(App.Input.Clipboard);
        if (key is Key.C or Key.X && _edit.Selected != "" && Kind != InputKind.Password)
        {
            App.Input.Clipboard = _edit.Selected;
            if (key == Key.X) Type("");
        }
        Refresh();
    }

    /// <summary>Puts in as much of a text as the limit has room for.</summary>
    private void Type(string text)
    {
        var before = _edit.Text;
        var room = MaxLength - before.Length + _edit.Selected.Length;
        _edit.Insert(MaxLength > 0 && room <= 0 ? "" : Clean(text, room));
        if (_edit.Text != before) Changed();
    }

    private string Clean(string text, int limit)
    {
        text = string.Concat(text.Where(Takes));
        if (MaxLength <= 0 || text.Length <= limit) return text;
        return text[..(char.IsHighSurrogate(text[limit - 1]) ? limit - 1 : limit)];
    }

    private bool Takes(char letter) =>
        letter == '\n' ? AllowsLines
        : Kind == InputKind.Number ? char.IsAsciiDigit(letter)
        : OnlyLettersAndDigits ? char.IsAsciiLetterOrDigit(letter) : !char.IsControl(letter);

    private void Changed()
    {
        Refresh();
        OnChange.Run();
    }

    private void MoveToPointer(bool select)
    {
        if (Label is not { } label || _edit.Text == "") return;
        var at = label.Transform.InversePoint(UIEvents.LastHitPoint);
        _edit.MoveTo(_window.From + label.Layout.NearestTo(at.X - label.TopLeft.X, label.TopLeft.Y - at.Y), select);
        Refresh();
    }

    private void Refresh()
    {
        if (Object is not { InWorld: true } || Label is not { } label) return;
        var shown = Kind == InputKind.Password ? new string('•', _edit.Text.Length) : _edit.Text;
        label.UseMarkup = false;
        label.Overflow = Overflow.Clamp;
        label.Alpha = shown == "" ? CaptionAlpha : 1;
        label.Text = shown == "" ? Caption : _window.Cut(shown, _edit.Caret, label, AllowsLines);
        ShowMarks(label);
    }

    private void ShowMarks(Label label)
    {
        if (!IsSelected && _marks == null) return;
        _marks ??= (label.Object.Find("marks") ?? new SceneObject("marks", label.Object)).GetOrAdd<TextMarks>();
        _marks.Object.SetActive(IsSelected);
        int Shown(int place) => Math.Clamp(place - _window.From, 0, label.Text.Length);
        if (_edit.Text == "") _marks.Show(label, 0, 0, 0);
        else _marks.Show(label, Shown(_edit.From), Shown(_edit.To), Shown(_edit.Caret));
    }
}
