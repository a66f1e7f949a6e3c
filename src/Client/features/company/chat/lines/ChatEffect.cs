namespace com.game.module.Chat;

/// <summary>Gives each letter of a plain text the next of six colours, and moves them on every second.</summary>
public sealed class ChatEffect : Component
{
    private static readonly string[] colorStr = ["[00D124]", "[1094E9]", "[DA08F3]", "[FF0870]", "[FF0000]", "[FBFF50]"];

    public Label? label;
    public string? s;

    private int index;
    private double UpdateTime;

    public bool isColorChange
    {
        get;
        set
        {
            if (field = value) UpdateChatColor();
        }
    }

    public static string Paint(string text, int step) =>
        string.Concat(PiecesOf(text).Select((piece, place) => $"{colorStr[(step + place) % colorStr.Length]}{piece}[-]"));

    public void UpdateChatColor()
    {
        if (s == null || label == null) return;
        label.Color = Color.White;
        label.Text = Paint(s, index++);
        UpdateTime = Clock.Time;
    }

    protected override void OnStep()
    {
        if (isColorChange && Clock.Time - UpdateTime > 1) UpdateChatColor();
    }

    /// <summary>Letters; but a face's code and the two halves of a rare character stay together.</summary>
    private static IEnumerable<string> PiecesOf(string text)
    {
        const int code = 4;
        for (int at = 0, length; at < text.Length; at += length)
        {
            var isFace = text[at] == '/' && at + code <= text.Length && ChatMode.Instance.emoDic.ContainsKey(text.Substring(at + 1, code - 1));
            length = isFace ? code : char.IsSurrogatePair(text, at) ? 2 : 1;
            yield return text.Substring(at, length);
        }
    }
}
