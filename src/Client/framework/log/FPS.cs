using System.Globalization;

namespace com.game.Public.core;

/// <summary>What developers see in a corner over everything: the frame rate, and below it the lines of <see cref="ClientLog.Log"/>.</summary>
public sealed class FPS : Component
{
    private const int Margin = 8, LineHeight = 18;
    private static readonly Color Red = new(1, 0, 0);

    protected override void OnStep()
    {
        DebugScreen.Text(Main.FPS.ToString("0", CultureInfo.InvariantCulture), Margin, Margin, Color.White);
        foreach (var (i, line) in ClientLog.Lines.Index()) DebugScreen.Text(line, Margin, Margin + (i + 1) * LineHeight, Red);
    }
}
