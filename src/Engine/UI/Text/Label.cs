using System.Numerics;

namespace Lanternvale.Engine.UI;

/// <summary>What a label does with a text that is larger than itself.</summary>
public enum Overflow
{
    /// <summary>Makes the letters smaller.</summary>
    Shrink,
    /// <summary>Leaves out the lines that do not fit.</summary>
    Clamp,
    /// <summary>The label's height follows the text.</summary>
    Height,
    /// <summary>Width and height follow the text, which only wraps at its own line breaks.</summary>
    Free,
}

public enum TextEffect { None, Shadow, Outline }

/// <summary>
/// Shows a text, with colours, styles and links written into it (see <see cref="Markup"/>). Its sizes are right as soon as the
/// text is set. Where the text stands in the label follows the pivot, unless an alignment is set.
/// </summary>
public class Label : Widget
{
    private const int SmallestFont = 6;

    private static readonly TextLayout Scratch = new();
    private readonly TextLayout _layout = new();
    private Font? _readWith;
    private bool _isRead, _isArranged;

    [Stored] public string Text { get; set => Reread(ref field, value ?? ""); } = "";

    /// <summary>None stands for <see cref="Font.Default"/>.</summary>
    [Stored] public Font? Font { get; set => Reread(ref field, value); }

    /// <summary>Sprites that stand for pieces of the text.</summary>
    [Stored] public BitmapFont? Symbols { get; set => Reread(ref field, value); }

    /// <summary>Off, tags are shown as they are written.</summary>
    [Stored] public bool UseMarkup { get; set => Reread(ref field, value); } = true;

    [Stored] public float LetterSpacing { get; set => Reread(ref field, value); }
    [Stored] public float LineSpacing { get; set => Reread(ref field, value); }
    [Stored] public int FontSize { get; set => Rearrange(ref field, value); } = 18;
    [Stored] public TextAlignment Alignment { get; set => Rearrange(ref field, value); }
    [Stored] public Overflow Overflow { get; set => Rearrange(ref field, value); }

    /// <summary>0 allows any number of lines.</summary>
    [Stored] public int MaxLines { get; set => Rearrange(ref field, value); }

    [Stored] public TextEffect Effect { get; set => Change(ref field, value); }
    [Stored] public Color EffectColor { get; set => Change(ref field, value); } = Color.Black;

    /// <summary>How far an outline or a shadow reaches, in interface units.</summary>
    [Stored] public float EffectSize { get; set => Change(ref field, value); } = 1;

    /// <summary>Colours the letters from top to bottom, on top of their own colour.</summary>
    [Stored] public bool Gradient { get; set => Change(ref field, value); }
    [Stored] public Color GradientTop { get; set => Change(ref field, value); } = Color.White;
    [Stored] public Color GradientBottom { get; set => Change(ref field, value); } = Color.White;

    /// <summary>On, its colours are drawn as they are given, also where they are hard to read; see <see cref="Legible"/>.</summary>
    [Stored] public bool KeepsColors { get; set => Change(ref field, value); }

    /// <summary>
    /// What its letters are made legible against: a dark outline, or else the widget beneath; with nothing beneath, the dark.
    /// None when they are drawn as they are.
    /// </summary>
    public Color? Backdrop =>
        KeepsColors || Gradient ? null
        : Effect != TextEffect.Outline ? Ground.Beneath(this) ?? Color.Black
        : Legible.IsDark(EffectColor) ? EffectColor : null;

    /// <summary>Somebody's own words, to be put into a marked-up text: they look the same, but none of them acts as a tag.</summary>
    public static string Verbatim(string? words)
    {
        const string unseen = "\u200B";
        var harmless = (words ?? "").Replace("[", "[" + unseen);
        return new Markup().Read($"[{harmless}]", 0) > 0 ? unseen + harmless : harmless; // the text around them may bring the brackets
    }

    public override int Width
    {
        get { if (IsLive) Arrange(); return base.Width; }
        set { base.Width = value; _isArranged = false; }
    }

    public override int Height
    {
        get { if (IsLive) Arrange(); return base.Height; }
        set { base.Height = value; _isArranged = false; }
    }

    /// <summary>The size of the text as it is shown.</summary>
    public Vector2 PrintedSize { get { Arrange(); return _layout.Size; } }

    /// <summary>The text with its tags, and with a line break wherever the label ends a line.</summary>
    public string ProcessedText { get { Arrange(); return _layout.WithBreaks(); } }

    /// <summary>The size that another text would have in this label's letters, with no other line breaks than its own.</summary>
    public Vector2 Measure(string text)
    {
        if (UsedFont.IsDestroyed) return Vector2.Zero;
        Scratch.Read(text, Style);
        Scratch.Break(FontSize);
        return Scratch.Size;
    }

    /// <summary>What a link tag at this place of the world carries; nothing where there is no link.</summary>
    public string? LinkAt(Vector3 world)
    {
        Arrange();
        var local = Transform.InversePoint(world);
        var from = TopLeft;
        var row = (int)MathF.Floor((from.Y - local.Y) / _layout.LinePitch);
        if (row < 0 || row >= _layout.Lines.Length) return null;
        var line = _layout.Lines[row];
        foreach (ref readonly var letter in _layout.Letters[line.First..line.End])
            if (local.X - from.X >= letter.X && local.X - from.X < letter.X + letter.Width) return _layout.LinkOf(letter);
        return null;
    }

    internal TextLayout Layout { get { Arrange(); return _layout; } }

    /// <summary>Where the first line begins, in the label's space.</summary>
    internal Vector2 TopLeft
    {
        get
        {
            var area = LocalArea;
            var free = area.W - area.Y - _layout.Size.Y;
            return new(area.X, area.W - ((int)Pivot / 3) switch { 0 => 0, 1 => free / 2, _ => free });
        }
    }

    protected override void Fill(GeometryBuilder geometry)
    {
        Arrange();
        if (!UsedFont.IsDestroyed) new TextPainter(this, geometry).Paint();
    }

    /// <summary>A template's label keeps the size that it was given: its text is arranged in the copies.</summary>
    private bool IsLive => Object is { InWorld: true };

    private Font UsedFont => Font ?? Font.Default;

    internal TextStyle Style => new(UsedFont, Symbols, UseMarkup, LetterSpacing, LineSpacing);

    private void Reread<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value)) return;
        _isRead = false;
        Rearrange(ref field, value);
    }

    private void Rearrange<T>(ref T field, T value)
    {
        _isArranged = false;
        Change(ref field, value);
    }

    private void Arrange()
    {
        if (Object is { InWorld: false }) return; // a template is not shown, and may be made on any thread
        var font = UsedFont;
        if (_isArranged && font == _readWith) return;
        _isArranged = true;
        if (!_isRead || font != _readWith) _layout.Read(font.IsDestroyed ? "" : Text, Style);
        _isRead = true;
        _readWith = font;
        Fit(MaxLines > 0 ? MaxLines : int.MaxValue);
        _layout.Align(Alignment == TextAlignment.Automatic ? (TextAlignment)((int)Pivot % 3 + 1) : Alignment, base.Width);
    }

    private void Fit(int maxLines)
    {
        switch (Overflow)
        {
            case Overflow.Free:
                _layout.Break(FontSize, maxLines: maxLines);
                base.Width = (int)MathF.Ceiling(_layout.Size.X);
                base.Height = (int)MathF.Ceiling(_layout.Size.Y);
                break;
            case Overflow.Height:
                _layout.Break(FontSize, base.Width, maxLines);
                base.Height = (int)MathF.Ceiling(_layout.Size.Y);
                break;
            case Overflow.Clamp:
                _layout.Break(FontSize, base.Width, maxLines);
                _layout.KeepLines(Math.Max(1, (int)(base.Height / _layout.LinePitch)));
                break;
            default:
                Shrink(maxLines);
                break;
        }
    }

    /// <summary>A label that has room for only one line does not wrap: its letters get smaller until the line fits.</summary>
    private void Shrink(int maxLines)
    {
        var oneLine = maxLines == 1 || base.Height < FontSize + TextLayout.HeightOfLine(FontSize, Style);
        for (var size = FontSize; ; size--)
        {
            _layout.Break(size, oneLine ? float.MaxValue : base.Width);
            var height = _layout.Size.Y - _layout.LinePitch + size; // the room below the last line may stick out
            var fits = _layout.Size.X <= base.Width + 0.5f && height <= base.Height && _layout.Lines.Length <= maxLines && !_layout.CutsWord;
            if (fits || size <= SmallestFont) return;
        }
    }
}
