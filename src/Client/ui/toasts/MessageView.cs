using System.Numerics;

namespace com.game.manager;

/// <summary>One line of a message. The newest lies above all others, and above the dialogs.</summary>
public sealed class MessageView : Component
{
    public const int HEIGHT = 33;

    private const float ErrorSeconds = 2;
    private static int Index = 900000;

    private Label Content => Object.Get<Label>("ContentLabel")!;

    public string Text => Content.Text;

    public void Show(string? message, MessageManager.ShowType type)
    {
        SetText(message);
        var (rise, seconds) = type == MessageManager.ShowType.FAST ? (25, 0.8f) : (70, 1.5f);
        PositionTween.Begin(Object, seconds, Transform.LocalPosition + new Vector3(0, rise, 0)).OnFinished.Set(OnMessageShowComplete);
    }

    /// <summary>A new error takes the place of the old one at once, and has its own full time.</summary>
    public void ShowError(string? message)
    {
        Object.SetActive(true);
        SetText(message).Color = ColorConst.RED_COLOR;
        Get<Panel>()!.Alpha = 1;
        var fade = AlphaTween.Begin(Object, ErrorSeconds, 0);
        fade.Easing = Easing.QuartEaseIn; // most of the time is for reading
        fade.OnFinished.Set(onErrorEnd);
    }

    private void OnMessageShowComplete() => MessageManager.HasRisen(this);

    private void onErrorEnd() => Object.SetActive(false);

    private Label SetText(string? message)
    {
        Object.SetLayer(Layers.TopUI);
        Get<Panel>()!.Depth = ++Index;
        Content.Text = message ?? "";
        return Content;
    }
}
