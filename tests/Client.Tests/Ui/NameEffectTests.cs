/*
 * Checks the effects that LabelColorAutoChangeUtils runs on labels: colours that change over time
 * and a long line that scrolls. An effect is added under a number, advances as the game passes
 * time, and is ended by Update with 0 or by Remove, after which the label must have its own text,
 * colour and place again.
 */
using com.game.Public.core;
using com.game.Public.UICommon;
using Lanternvale.Engine;
using Lanternvale.Engine.UI;
using Lanternvale.Tests.Framework;

namespace Lanternvale.Tests.Ui;

public class NameEffectTests
{
    /// <summary>
    /// The yellow is none of the colours expected below, so its return shows that the label's own
    /// colour was remembered.
    /// </summary>
    private static Label Name(string text)
    {
        var label = new SceneObject("name", new SceneObject("plate", ViewTree.go)).Add<Label>();
        label.Text = text;
        label.Color = new(1, 1, 0);
        return label;
    }

    [Fact]
    public void Colours_run_through_a_name_until_it_gets_its_own_back()
    {
        using var game = new Game();
        var effects = LabelColorAutoChangeUtils.Instance;
        var running = Name("Wick");
        var cycling = Name("Posy");
        var gone = Name("Moss");
        // Kind 3 colours letter by letter through markup in the text, kind 1 changes the colour of
        // the whole label.
        effects.Add(running, 7, 3, "Wick");
        effects.Add(cycling, 8, 1, "");
        effects.Add(gone, 9, 1, "");
        // Destroyed while its effect is still registered; the passes below must get over it and go
        // on with the others.
        gone.Object.Destroy();

        game.Pass(1.1f);
        Assert.Equal("[00D124]W[-][1094E9]i[-][DA08F3]c[-][FF0870]k[-]", running.Text);
        Assert.Equal(Color.Bytes(0, 209, 36), cycling.Color);
        // A second later the colours have moved on by one letter: W now has the 1094E9 that i had
        // before.
        game.Pass(1);
        Assert.StartsWith("[1094E9]W[-]", running.Text);

        effects.Update(7, 0, "Wick");
        effects.Update(8, 0, "Posy");
        Assert.Equal(("Wick", new Color(1, 1, 0), new Color(1, 1, 0)), (running.Text, running.Color, cycling.Color));
        // Long enough for another change of colour, so an effect that was only reset and not
        // removed would show.
        game.Pass(1.1f);
        Assert.Equal("Wick", running.Text);
    }

    [Fact]
    public void A_long_line_of_the_chat_runs_through_its_bubble()
    {
        using var game = new Game();
        var line = Name("A very long line that no bubble could ever hold");
        LabelColorAutoChangeUtils.Instance.Add(line, 100, 300, 40, isMe: true);
        game.Pass(1);
        var early = line.Transform.LocalPosition.X;
        game.Pass(1);
        Assert.True(line.Transform.LocalPosition.X < early);
        // The effect needs a panel above the line to clip it; a width of 300 leaves 270 for the
        // text.
        Assert.Equal(270, line.Object.Parent!.Get<Panel>()!.ClipSize.X);

        LabelColorAutoChangeUtils.Instance.Remove(line, 100);
        // Back at 0 and still there a second later, so the scrolling has ended as well.
        game.Pass(1);
        Assert.Equal(0, line.Transform.LocalPosition.X);
    }
}
