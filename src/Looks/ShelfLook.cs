/*
 * Wires a page whose belt, table and questions answer clicks, and then checks it by playing a
 * visitor. Fill connects the parts: a clicked item asks the belt to centre it, and the belt's
 * OnCentered callback writes the item's name into a label. A clicked question goes to Unfold,
 * which shows or hides its answer and asks the layout to place everything again. Try runs as a
 * frame-by-frame routine, so its waits give the belt and the layout time to move before it reads
 * positions.
 */
using System.Collections;
using Lanternvale.Engine;
using Lanternvale.Engine.UI;

namespace Lanternvale.Looks;

/// <summary>What puts other things in their places: a belt that keeps one item in the middle, a table, a stack that unfolds, corners.</summary>
public sealed class ShelfLook() : PageLook("ShelfView")
{
    private CenterOnChild Belt => Find<CenterOnChild>("goods");

    protected override void Fill()
    {
        // CenteredObject is read when the callback runs, so the label names the item that is
        // centred at that moment.
        Belt.OnCentered.Add(() => Find<Label>("chosen").Text = $"The {Belt.CenteredObject!.Name} it is.");
        foreach (var item in Belt.Object.Children) item.Get<UIWidgetContainer>()!.onClick = Belt.CenterOn;
        foreach (var question in Questions.Object.Children) question.Get<UIWidgetContainer>()!.onClick = Unfold;
    }

    public override IEnumerable Try(Visitor visitor)
    {
        for (var frame = 0; frame < 30; frame++) yield return null;
        yield return visitor.Click(Find<Sprite>("moth").Transform.Position);
        // The belt needs these frames to bring the moth to the middle; the position check below
        // allows only 0.01 of difference.
        for (var frame = 0; frame < 40; frame++) yield return null;
        visitor.Expect(Find<Label>("chosen").Text == "The moth it is.");
        visitor.Expect(Math.Abs(Find<Sprite>("moth").Transform.Position.X - Find<Sprite>("tray").Transform.Position.X) < 0.01f);

        var below = Find<Sprite>("who").Transform;
        var before = below.LocalPosition.Y;
        yield return visitor.Click(Find<Sprite>("why").Transform.Position);
        // Unfold only raises a flag on the layout, so one more frame passes before the new
        // position is read.
        yield return null;
        visitor.Expect(below.LocalPosition.Y < before - 30);

        // Positions count from the middle of the view, so a view of 1000 by 600 expects the corner
        // at (470, 270), 30 units in from both edges.
        var corner = Find<Sprite>("top right").Transform.LocalPosition;
        visitor.Expect(corner.X == UIRoot.ViewSize.X / 2 - 30 && corner.Y == UIRoot.ViewSize.Y / 2 - 30);
    }

    private UIVerticalLayout Questions => Find<UIVerticalLayout>("questions");

    private void Unfold(SceneObject question)
    {
        // Each question needs a child named "more", which holds its answer.
        var answer = question.Find("more")!;
        answer.SetActive(!answer.ActiveSelf);
        Questions.repositionNow = true;
    }
}
