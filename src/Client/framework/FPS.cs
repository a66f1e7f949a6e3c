using System.Globalization;

namespace com.game.Public.core;

/// <summary>What developers see in a corner over everything: the frame rate, and below it the lines of <see cref="ClientLog.Log"/>.</summary>
public sealed class FPS : Component
{
    private const int Margin = 8;
    private Label label = null!;

    protected override void OnStart()
    {
        var corner = new SceneObject("FPS", Viewport.go) { Layer = Layers.TopUI };
        corner.Add<Panel>().Depth = int.MaxValue;
        label = corner.Add<Label>();
        (label.Pivot, label.Overflow, label.Effect) = (Pivot.TopLeft, Overflow.Free, TextEffect.Outline);
        var anchor = corner.Add<Anchor>();
        (anchor.Side, anchor.Offset) = (Pivot.TopLeft, new(Margin, -Margin));
    }

    protected override void OnStep()
    {
        if (Clock.Frame % Main.targetFrame != 0) return;
        label.Text = string.Create(CultureInfo.InvariantCulture, $"{Main.FPS:0}\n[ff0000]{string.Join('\n', ClientLog.Lines)}");
    }
}
