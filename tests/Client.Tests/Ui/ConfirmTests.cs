using com.game.module.Confirm;
using Lanternvale.Engine.UI;

namespace Lanternvale.Tests.Ui;

public class ConfirmTests
{
    private readonly List<string> _answers = [];

    private Action Answer(string text) => () => _answers.Add(text);

    [Fact]
    public void A_newer_question_takes_the_place_of_the_older_one()
    {
        using var game = Screen.Open();
        ConfirmMgr.Instance.ShowOkCancelAlert("first", "", Answer("first"));
        ConfirmMgr.Instance.ShowSelectOneAlert("second", "", Answer("second"), "Go"); // the template is still on its way
        game.Pass(0.2f);
        var dialog = ConfirmMgr.Instance.CurrentConfirmView!;
        Assert.Equal(("second", "Go"), (dialog.labTips.Text, dialog.btnOk.label!.Text));

        ConfirmMgr.Instance.ShowOkCancelAlert("third", "", () =>
        {
            Assert.False(dialog.visible);
            ConfirmMgr.Instance.ShowOkAlert("fourth", "", Answer("fourth")); // asked by an answer, it stays
        });
        game.Tap(dialog.btnOk);
        Assert.Equal((true, "fourth"), (dialog.visible, dialog.labTips.Text));
        game.Tap(dialog.btnOk);
        Assert.Equal(["fourth"], _answers);
        Assert.False(dialog.visible);
    }

    [Fact]
    public void A_question_closed_before_it_could_appear_does_not_appear()
    {
        using var game = Screen.Open();
        ConfirmMgr.Instance.ShowOkAlert("gone", "", null).CloseView();
        game.Pass(0.2f);
        Assert.False(ConfirmMgr.Instance.CurrentConfirmView!.visible);
    }

    [Fact]
    public void Only_a_ticked_yes_is_remembered()
    {
        using var game = Screen.Open();
        ConfirmView2.NotTipsList.Clear();
        void Ask(string word) => ConfirmMgr.Instance.ShowOkCancelAlert2("Sure?", word, Answer(word));

        Ask("spend");
        game.Pass(0.2f);
        var dialog = ConfirmMgr.Instance.CurrentConfirmView!;
        var (box, cancel) = (dialog.view!.GetBelow<Toggle>()!, dialog.view!.Get<Button>("tanchuang1/btn_quxiao")!);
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
        Assert.Equal(["spend", "spend"], _answers);
    }

    [Fact]
    public void Who_does_not_answer_in_time_gets_the_default()
    {
        using var game = Screen.Open();
        ConfirmMgr.Instance.SetDownTime(6, Answer("late"));
        var dialog = ConfirmMgr.Instance.ShowOkAlert("Hurry", "", Answer("ok"));
        game.Pass(0.2f);
        Assert.StartsWith("Hurry", dialog.labTips.Text);
        Assert.Contains("5", dialog.labTips.Text);
        game.Pass(4.7f);
        Assert.Contains("1", dialog.labTips.Text);
        game.Pass(0.4f);
        Assert.Equal((false, false), (dialog.visible, ConfirmMgr.Instance.isDowtTime));

        ConfirmMgr.Instance.SetDownTime(6, Answer("late again"));
        ConfirmMgr.Instance.ShowOkAlert("Hurry", "", Answer("ok"));
        game.Tap(dialog.btnOk);
        game.Pass(7);
        Assert.Equal(["late", "ok"], _answers);
    }

    [Fact]
    public void A_weighty_yes_has_to_wait()
    {
        using var game = Screen.Open();
        ConfirmMgr.Instance.ShowSelectOneAlertDelay("Burn it?", "", Answer("burnt"), "Burn");
        game.Pass(0.2f);
        var dialog = ConfirmMgr.Instance.CurrentConfirmView!;
        Assert.Equal("Burn(3)", dialog.btnOk.label!.Text);
        game.Tap(dialog.btnOk);
        Assert.Empty(_answers);
        game.Pass(3.2f);
        Assert.Equal("Burn", dialog.btnOk.label!.Text);
        game.Tap(dialog.btnOk);
        Assert.Equal(["burnt"], _answers);

        ConfirmMgr.Instance.ShowSelectOneAlertDelay("Again?", "", null);
        dialog.CloseView();
        ConfirmMgr.Instance.ShowOkAlert("Quick", "", null);
        Assert.True(dialog.btnOk.isEnabled);
        dialog.CloseView();
    }
}
