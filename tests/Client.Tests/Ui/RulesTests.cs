/*
 * Opens the rules window in a running client and checks that its frame follows the height of the
 * text up to a limit.
 */
using com.game.module.Rules;
using Lanternvale.Engine.UI;

namespace Lanternvale.Tests.Ui;

public class RulesTests
{
    [Fact]
    public void The_window_grows_with_its_text_and_tells_once_that_it_is_closed()
    {
        using var game = Screen.Open();
        var (rules, closed) = (RulesView.instance, 0);
        rules.ShowWindow("Soup", "Do not stir.", () => closed++);
        game.Pass(0.2f);
        var (text, frame) = (rules.FindInChild<Label>("tip/tip")!, rules.FindInChild<Sprite>("bg")!);
        Assert.Equal(("Do not stir.", text.Height + 150), (text.Text, frame.Height));

        rules.ShowWindow("Soup", string.Join('\n', Enumerable.Repeat("Stir.", 40)), () => closed++);
        // Forty lines and the 150 around them would pass 450, so the frame stops there.
        Assert.Equal(450, frame.Height);
        rules.CloseView();
        rules.CloseView();
        // Two openings and two closings, yet one call in all.
        Assert.Equal(1, closed);
    }
}
