/*
 * Checks how questions from different places share one dialog: the newest is shown, the older ones
 * wait beneath it, and each gets exactly the answer meant for it. A question belongs to a
 * lifetime, whose end answers or withdraws it, even while it is hidden. The table test drives the
 * queue alone through short scripts, the others tap the real dialog, and the last two go through
 * the older calls of ConfirmMgr. Answers are noted in one list, so their order is checked along
 * with their number.
 */
using com.game.module.Confirm;
using com.game.Public.core;
using Lanternvale.Engine;
using Lanternvale.Engine.UI;

namespace Lanternvale.Tests.Ui;

public class ConfirmTests
{
    /// <summary>
    /// xUnit makes a new instance for each test and each row, so this begins empty every time.
    /// </summary>
    private readonly List<string> _heard = [];

    /// <summary>
    /// A step is a question with its place, "map:a", with the seconds to answer, "map:a3", or stopping time, "map:a*"; an answer; the end of a place,
    /// "map."; seconds that pass, "2s"; or "?", which notes what is asked. Answers are heard as a+, a- or, when it is too late, a!.
    /// </summary>
    [Theory]
    [InlineData("map:a map:b ? yes ? no ?", "b b+ a a- nothing")]
    [InlineData("panel:a map:b panel. ? yes", "a- b b+")]
    [InlineData("map:a panel:b panel. ? map.", "b- a a-")]
    [InlineData("player:a map. ? player. ?", "a a- nothing")]
    [InlineData("map:a3 map:b 2s yes ? 2s ?", "b+ a a! nothing")]
    [InlineData("map:a3 map:b 4s ? cross", "a! b b-")]
    [InlineData("map:a9 map:b2 3s ? yes", "b! a a+")]
    [InlineData("map:a map:a yes ?", "a+ nothing")]
    [InlineData("map:a panel:a yes ? no", "a+ a a-")]
    [InlineData("map:a* map:b* ? yes ? map. ?", "b* b+ a* a- nothing")]
    [InlineData("map:a* panel:b3 9s cross ?", "b- a*")]
    public void Each_question_waits_for_its_own_answer(string steps, string heard)
    {
        // The rows show that seconds run for a hidden question too: in "map:a3 map:b 2s yes ? 2s
        // ?" a is covered for the first two seconds and is late within the next two. Asking the
        // same text again in the same place leaves one question, while the same text from another
        // place is a second one. In the last row a stops time, so the 3 seconds of b survive a
        // wait of 9.
        using var game = Screen.Open();
        var panel = new Lifetime();
        foreach (var step in steps.Split(' ')) Take(step);
        Assert.Equal(heard, string.Join(' ', _heard));
        // Clears what a row has left open, after the comparison, so answers given now do not
        // count. No question may remain and time must flow again.
        Lifetimes.Map.End();
        Assert.Null(Questions.Current);
        Assert.False(Clock.IsStopped);

        void Take(string step)
        {
            // Steps without a place, such as "yes", fall through to the panel here, which they
            // then don't use.
            var place = step.StartsWith("map", StringComparison.Ordinal) ? Lifetimes.Map : step.StartsWith("player", StringComparison.Ordinal) ? Lifetimes.Player : panel;
            switch (step)
            {
                case "yes": Questions.Current!.Agree(); break;
                case "no" or "cross": Questions.Current!.Refuse(); break;
                case "?": _heard.Add((Questions.Current?.Text[..1] ?? "nothing") + (Clock.IsStopped ? "*" : "")); break;
                // Matches exactly two characters, a single digit and an s, so a row can wait 9
                // seconds at most.
                case [var seconds, 's']:
                    // One frame more than the seconds need, so a deadline that falls on the last
                    // frame has surely passed: 2s is 2 * FramesPerSecond + 1 steps.
                    for (var frame = 0; frame <= (seconds - '0') * Clock.FramesPerSecond; frame++) App.Step();
                    break;
                case [.., '.']: place.End(); break;
                default: Ask(place, step[(step.IndexOf(':') + 1)..]); break;
            }
        }
    }

    [Fact]
    public void The_dialog_shows_the_last_question_and_lets_an_answer_ask_the_next()
    {
        using var game = Screen.Open();
        Lifetimes.Map.Ask("first", Answer("first"));
        Lifetimes.Map.Ask("second", Answer("second"), "Go", Answer("no")); // the template is still on its way
        // Time for the template to arrive. Both questions were asked before there was a dialog,
        // and only the newer may appear.
        game.Pass(0.2f);
        var dialog = ConfirmMgr.Instance.CurrentConfirmView!;
        Assert.Equal(("second", "Go"), (dialog.labTips.Text, dialog.btnOk.label!.Text));
        // The cross refuses "second", which uncovers "first" in the same dialog without a new
        // request.
        game.Tap(dialog.view!.Get<Button>("tanchuang1/btn_close")!);
        Assert.Equal((true, "first"), (dialog.visible, dialog.labTips.Text));
        game.Tap(dialog.btnOk);
        Assert.False(dialog.visible);

        // The answer asks a new question while its own is being closed. The dialog has to stay up
        // with "fourth", so closing must not come after the answer and hide it.
        Lifetimes.Map.Ask("third", () => Lifetimes.Player.Tell("fourth", Answer("fourth")));
        game.Tap(dialog.btnOk);
        Assert.Equal((true, "fourth"), (dialog.visible, dialog.labTips.Text));
        game.Tap(dialog.btnOk);
        Assert.Equal(["no", "first", "fourth"], _heard);

        // Other gives the second button a deed of its own. The end of the map therefore runs
        // neither Yes nor Other, and the count of 4 below proves that this first "choose" left no
        // answer.
        Lifetimes.Map.Ask(new("choose") { Yes = Answer("left"), Other = Answer("right") });
        Lifetimes.Map.End(); // the second button's deed is no way out
        Lifetimes.Map.Ask(new("choose") { Yes = Answer("left"), Other = Answer("right") });
        game.Tap(dialog.view!.Get<Button>("tanchuang1/btn_quxiao")!);
        Assert.Equal("right", _heard[^1]);
        Assert.Equal(4, _heard.Count);
    }

    /// <summary>A suitor is not turned down by a gate, by Escape or because somebody signs out.</summary>
    [Fact]
    public void What_another_player_asks_is_answered_by_a_button_alone()
    {
        // PassOn gets two endings: the answer with true or false from a button, and "open" for a
        // question that goes away unanswered. The end of the map causes neither, Dismiss and the
        // end of the player cause "open", and the second button gives False.
        using var game = Screen.Open();
        Ask();
        Lifetimes.Map.End();
        Assert.True(Questions.Current!.Dismiss());
        Ask();
        Lifetimes.Player.End();
        Assert.Null(Questions.Current);
        Ask();
        game.Pass(0.2f);
        game.Tap(ConfirmMgr.Instance.CurrentConfirmView!.view!.Get<Button>("tanchuang1/btn_quxiao")!);
        Assert.Equal(["open", "open", "False"], _heard);

        void Ask() => Questions.PassOn("Marry me?", agrees => _heard.Add($"{agrees}"), "Yes", "No", Answer("open"));
    }

    [Fact]
    public void Only_a_ticked_yes_is_remembered()
    {
        // The tick is kept under its name and only together with a yes. A ticked refusal is
        // forgotten, so "spend" is asked again; after a ticked yes it is answered at once without
        // the dialog. "sell" has another name and is still asked.
        using var game = Screen.Open();
        void Ask(string name) => Lifetimes.Map.Ask("Sure?", Answer(name), tick: name);

        Ask("spend");
        game.Pass(0.2f);
        var dialog = ConfirmMgr.Instance.CurrentConfirmView!;
        var box = dialog.view!.GetBelow<Toggle>()!;
        var cancel = dialog.view!.Get<Button>("tanchuang1/btn_quxiao")!;
        game.Tap(box);
        game.Tap(cancel);
        Ask("spend");
        Assert.True(dialog.visible);
        Assert.False(box.Value); // each question begins unticked
        game.Tap(box);
        game.Tap(dialog.btnOk);

        Ask("spend");
        Assert.False(dialog.visible);
        Ask("sell");
        Assert.True(dialog.visible);
        Assert.Equal(["spend", "spend"], _heard);
    }

    [Fact]
    public void Scripts_ask_as_they_always_did()
    {
        using var game = Screen.Open();
        // The time is set before the alert that it applies to. A 6 shows 5 after 0.2 seconds and 1
        // after 4.9, and the dialog has closed itself after 5.3.
        ConfirmMgr.Instance.SetDownTime(6, Answer("late"));
        var dialog = ConfirmMgr.Instance.ShowOkAlert("Hurry", "", Answer("ok"));
        game.Pass(0.2f);
        Assert.StartsWith("Hurry", dialog.labTips.Text);
        Assert.Contains("5", dialog.labTips.Text);
        game.Pass(4.7f);
        Assert.Contains("1", dialog.labTips.Text);
        game.Pass(0.4f);
        Assert.Equal((false, false), (dialog.visible, ConfirmMgr.Instance.isDowtTime));

        ConfirmMgr.Instance.ShowSelectOneAlertDelay("Burn it?", "", Answer("burnt"), "Burn");
        game.Pass(0.2f);
        Assert.Equal("Burn(3)", dialog.btnOk.label!.Text);
        // This tap comes while the button still counts and must do nothing; "burnt" is heard once,
        // from the tap after the count.
        game.Tap(dialog.btnOk);
        game.Pass(3.2f);
        Assert.Equal("Burn", dialog.btnOk.label!.Text);
        game.Tap(dialog.btnOk);
        Assert.Equal(["late", "burnt"], _heard);

        // Closed in the middle of its delay, this alert must not leave the button locked for the
        // next one.
        ConfirmMgr.Instance.ShowSelectOneAlertDelay("Again?", "", null);
        dialog.CloseView();
        ConfirmMgr.Instance.ShowOkAlert("Quick", "", null);
        Assert.True(dialog.btnOk.isEnabled);
        dialog.CloseView();
    }

    [Fact]
    public void The_last_request_of_a_script_counts_also_on_the_next_map()
    {
        using var game = Screen.Open();
        // The second call takes the place of the first, so one click answers everything and
        // "first" is never heard. Unlike a question asked through Lifetimes.Map, it outlives the
        // end of the map.
        ConfirmMgr.Instance.ShowOkCancelAlert("Go?", "", Answer("first"));
        ConfirmMgr.Instance.ShowOkCancelAlert("Go?", "", Answer("second"));
        Lifetimes.Map.End();
        var dialog = ConfirmMgr.Instance.CurrentConfirmView!;
        dialog.OkOnClick();
        Assert.Null(Questions.Current);
        Assert.Same(dialog, ConfirmMgr.Instance.CurrentConfirmView); // a script may close it once more
        dialog.CloseView();

        ConfirmMgr.Instance.SetDownTime(1, Answer("late"));
        // A window fetched by GetNextView and shown directly has to obey the time set before it,
        // just as the alerts do.
        ConfirmMgr.Instance.GetNextView("", 0).ShowWindow("Hurry", "", Answer("ok"));
        game.Pass(1.2f);
        Assert.Equal(["second", "late"], _heard);
    }

    /// <summary>
    /// Makes the callback that notes its text when it is called, so a test can see which answers
    /// came, how often and in what order.
    /// </summary>
    private Action Answer(string text) => () => _heard.Add(text);

    private void Ask(Lifetime place, string named)
    {
        var name = named[..1];
        // Only a name of two characters with no star has seconds: "a3" gives 3, while "a" and "a*"
        // give 0, which sets no limit.
        var question = place.Ask(new(name)
        {
            Yes = Answer($"{name}+"), No = Answer($"{name}-"), Late = Answer($"{name}!"), Seconds = named is [_, var seconds and not '*'] ? seconds - '0' : 0,
        });
        // Time is stopped for as long as the question is open, not just while it is on top, and
        // starts again when the question is gone.
        if (named.EndsWith('*')) question.WhileAsked.StopTime();
    }
}
