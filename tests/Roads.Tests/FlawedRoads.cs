/*
 * Holds short roads that use the helpers of Road on test views: a press in a dialog that may carry
 * a planted flaw, a scroll to a far row, a click on a link, and a road that leaves changed state
 * behind.
 */
using Lanternvale.Roads;

namespace Lanternvale.Tests;

public sealed class FlawedRoads : Road
{
    /// <summary>
    /// The outcome depends on the flaw last set with FlawedView.Plant, which the dialog consults in
    /// Init and again when btn_ok is pressed.
    /// </summary>
    public void Clicking()
    {
        AsBeginner();
        Open<FlawedView>();
        Click("btn_ok");
    }

    public void A_row_far_down_is_scrolled_to()
    {
        AsBeginner();
        Open(() => AssetManager.Instance.LoadAsset<SceneObject>("UI/Sample/ListSampleView.assetbundle", template => SceneObject.Copy(template!, ViewTree.go).SetLayer(Layers.TopUI)));
        var list = Find<ScrollView>("ListSampleView");
        var last = list.Object.GetAllBelow<Button>()[^1];
        var isPressed = false;
        last.onClick = _ => isPressed = true;
        // Rows may share a name, so the last one is picked by its place among its namesakes,
        // counted from zero: of 20 it is number 19.
        Click(last.Name, nth: Count(last.Name) - 1);
        Expect(() => isPressed && list.Position.Y > 0.5f);
    }

    public void A_link_is_clicked()
    {
        AsBeginner();
        var view = Open<FlawedView>();
        var (label, heard) = (view.FindInChild<Label>("title1")!, "");
        label.Text = "[url=one]Ada[/url] waves to [url=two]Bea[/url]";
        WidgetBounds.FitCollider(label.Object);
        // LinkAt turns the point of the last hit into the value of the url tag, so the click on
        // the shown text Bea is heard as two.
        label.Object.Add<UIWidgetContainer>().onClick = _ => heard = label.LinkAt(UIEvents.LastHitPoint);
        ClickLink("Bea");
        Expect(() => heard, "two");
    }

    public void Leaving_a_mess()
    {
        AsBeginner();
        // The clean state is checked before it is spoilt, so the road fails if the traces of an
        // earlier run are still there. Nothing here puts the three changes back.
        Expect(() => ConfirmView2.NotTipsList.Count == 0 && Main.frameGap == 2 && ChangeNameView.Existing == null);
        ConfirmView2.NotTipsList.Add("mess");
        Main.frameGap = 3;
        Open<ChangeNameView>();
    }
}
