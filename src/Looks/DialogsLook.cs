/*
 * Gives each kind of message or dialog a button on one page, and has the dialogs report back
 * through the page's "says" label. Show starts the client, copies the page into the view tree and
 * wires the buttons with On. Answer makes the callbacks that the dialogs receive, so the label
 * tells which way a dialog ended. Try presses some of the buttons and checks the message count,
 * the label and the visibility of the dialogs.
 */
using System.Collections;
using com.game.manager;
using com.game.module.Confirm;
using com.game.module.LevelUp;
using com.game.module.Rules;
using com.game.module.Waiting;
using com.game.Public.core;
using Lanternvale.Engine;
using Lanternvale.Engine.UI;

namespace Lanternvale.Looks;

/// <summary>All that the game says by itself: passing messages, questions, rules, the waiting view.</summary>
public sealed class DialogsLook : Look
{
    private SceneObject _page = null!;

    /// <summary>
    /// Looked up at each use, so it works only once Show has made the page.
    /// </summary>
    private Label Says => _page.Get<Label>("says")!;

    public override void Show()
    {
        LiveClient.Start();
        _page = SceneObject.Copy(InterfaceArt.Template("Look/DialogsView"), ViewTree.go);
        On("btn_toast", () => MessageManager.Show("The kettle sends its regards."));
        On("btn_error", () => MessageManager.ShowError("Your bag is full of other people's umbrellas."));
        On("btn_level", LevelUpEffect.Instance.OpenView);
        On("btn_ask", () => ConfirmMgr.Instance.ShowCommonAlert("A moth would like to sit on your lantern. May it?",
            "", Answer("The moth is delighted."), "", Answer("The moth sits down anyway.")));
        On("btn_weighty",
            () => ConfirmMgr.Instance.ShowSelectOneAlertDelay("Throw the only map into the fire? Take your time.", "", Answer("It was a good map."), "Throw"));
        On("btn_memory", () => ConfirmMgr.Instance.ShowOkCancelAlert2("Feed the well a coin?", "well", Answer("The well says thank you.")));
        On("btn_hurry", () =>
        {
            // The countdown is set before the alert is shown; its callback and that of the button
            // write different texts, which tells a late end from a timely one.
            ConfirmMgr.Instance.SetDownTime(6, Answer("Too late: the soup is cold."));
            ConfirmMgr.Instance.ShowOkAlert("The soup is getting cold!", "", Answer("Just in time."), "Eat");
        });
        On("btn_rules", () => RulesView.instance.ShowWindow("Soup",
            string.Join("\n\n",
                Enumerable.Range(1, 9).Select(i => $"{i}. Whoever stirs the soup may not also guard it. Exceptions need a note from the cook, and a spoon."))));
        On("btn_wait", () => WaitingView.Instance.OpenView(true, "Looking for the other glove..."));
    }

    public override IEnumerable Try(Visitor visitor)
    {
        yield return Wait(10);
        yield return Press(visitor, "btn_toast");
        visitor.Expect(MessageManager.ItemCount == 1);

        yield return Press(visitor, "btn_ask");
        yield return Wait(10);
        // The view is kept in a local so that the same dialog can be checked after the click.
        var dialog = ConfirmMgr.Instance.CurrentConfirmView!;
        yield return visitor.Click(dialog.btnOk.Transform.Position);
        visitor.Expect(!dialog.visible && Says.Text == "The moth is delighted.");

        yield return Press(visitor, "btn_rules");
        yield return Wait(10);
        visitor.Expect(RulesView.instance.FindInChild<Sprite>("bg")!.Height == 450);
        yield return visitor.Click(RulesView.instance.FindChild("btn_close")!.Transform.Position);
        visitor.Expect(!RulesView.instance.view!.ActiveSelf);
    }

    private void On(string name, Action action) => _page.Get<Button>(name)!.onClick = _ => action();

    /// <summary>
    /// Only builds the action; the label changes when a dialog calls it.
    /// </summary>
    private Action Answer(string text) => () => Says.Text = text;

    private IEnumerable Press(Visitor visitor, string name) => visitor.Click(_page.Find(name)!.Transform.Position);

    /// <summary>
    /// The numbers mean nothing, only their count does: Wait(10) yields ten steps.
    /// </summary>
    private static IEnumerable Wait(int frames) => Enumerable.Range(0, frames);
}
