using System.Numerics;

namespace com.game.Public.UICommon;

// Texts that run from right to left through a window of their own.
public sealed partial class LabelColorAutoChangeUtils
{
    private const float NameSeconds = 5, ChatSeconds = 7;
    private const string ChatWindow = "Panel";

    private static void ScrollChatLine(Label label, int width, int height, bool isMe, bool isBubbles, bool isSoundLen)
    {
        var free = width - (isBubbles ? 80 : 30);
        var window = Window(label);
        window.Depth = (label.Object.Parent?.Parent?.Parent?.Get<Panel>()?.Depth ?? -1) + 1;
        window.ClipCenter = Vector2.Zero;
        window.ClipSize = new(free, height);
        window.ClipOffset = new(free / 2 * (isMe ? -1 : 1), -8);
        window.Transform.LocalPosition = new(isMe ? isBubbles ? -125 : -72.5f : 60, -30, 0);
        Scroll(label, ChatSeconds, label.PrintedSize.X, isSoundLen ? -13 : 0);
    }

    private static void ScrollName(Label label)
    {
        var window = Window(label);
        window.Depth = 10;
        window.ClipCenter = Vector2.Zero;
        window.ClipSize = new(label.Width, 40);
        Scroll(label, NameSeconds, label.Width + 5, 0);
    }

    private static Panel Window(Label label)
    {
        var window = label.Object.Parent!.GetOrAdd<Panel>();
        window.Clipped = true;
        window.ClipSoftness = Vector2.One;
        return window;
    }

    private static void Scroll(Label label, float seconds, float reach, float height)
    {
        var tween = label.Object.GetOrAdd<PositionTween>();
        tween.From = new(reach, height, 0);
        tween.To = new(-reach, height, 0);
        tween.Duration = seconds;
        tween.Style = PlayStyle.Loop;
        tween.Begin();
    }

    /// <summary>A line of the chat may lie straight in a panel of the chat, which stays.</summary>
    private static void StopScrolling(Label label, bool isChat = false)
    {
        if (label.Get<PositionTween>() is { } tween)
        {
            tween.Destroy();
            if (!isChat || label.Object.Parent?.Name == ChatWindow) label.Object.Parent?.Get<Panel>()?.Destroy();
        }
        label.Transform.LocalPosition = default;
    }
}
