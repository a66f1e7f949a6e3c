/*
 * Shows short messages in a running client and reads them back from the viewport through Lines,
 * which gives the text, height and depth of each line still there. Ordinary lines stack downwards,
 * while an error has one place of its own at 30.
 */
using com.game.manager;
using com.game.Public.core;
using Lanternvale.Engine.UI;

namespace Lanternvale.Tests.Ui;

public class ToastTests
{
    private static List<(string Text, float Y, int Depth)> Lines => [.. Viewport.go.GetAllBelow<MessageView>()
        .Select(line => (line.Object.Get<Label>("ContentLabel")!.Text, MathF.Round(line.Transform.LocalPosition.Y), line.Get<Panel>()!.Depth))];

    [Fact]
    public void Lines_begin_below_one_another_and_an_empty_one_leaves_no_gap()
    {
        using var game = Screen.Open();
        MessageManager.Show("one", MessageManager.ShowType.FAST);
        MessageManager.Show("");
        MessageManager.Show("three");
        // Each line sits 33 below the one before, and the empty text takes its step as well.
        Assert.Equal([("one", -33f), ("", -66f), ("three", -99f)], Lines.Select(line => (line.Text, line.Y)));
        Assert.Equal(Lines.Select(line => line.Depth).Order(), Lines.Select(line => line.Depth));
        game.Pass(0.9f);
        // The FAST line is gone after 0.9 s, the others by 1.7 s.
        Assert.Equal(["", "three"], Lines.Select(line => line.Text));
        game.Pass(0.8f);
        MessageManager.Show("alone");
        Assert.Equal([("alone", -33f)], Lines.Select(line => (line.Text, line.Y)));
    }

    [Fact]
    public void An_error_takes_the_place_of_the_last_one_and_has_its_own_time()
    {
        using var game = Screen.Open();
        MessageManager.ShowError("first");
        game.Pass(1.5f);
        MessageManager.ShowError("second");
        // The new error begins fully opaque, however far the first had faded.
        Assert.Equal(1, Viewport.go.GetBelow<MessageView>()!.Get<Panel>()!.Alpha);
        game.Pass(1.5f);
        // The second is now 1.5 s old and the first would be 3. At 2.1 s the second has to be gone
        // too.
        Assert.Equal([("second", 30f)], Lines.Select(line => (line.Text, line.Y)));
        game.Pass(0.6f);
        Assert.Empty(Lines);
    }

    [Fact]
    public void A_line_that_is_taken_back_leaves_the_next_error_in_its_place()
    {
        using var game = Screen.Open();
        MessageManager.Show("no longer true");
        MessageManager.Withdraw("no longer true");
        MessageManager.ShowError("stays");
        // Long enough for an ordinary line to end, so the end of the withdrawn one must not take
        // the error along.
        game.Pass(1.7f);
        Assert.Equal([("stays", 30f)], Lines.Select(line => (line.Text, line.Y)));
    }
}
