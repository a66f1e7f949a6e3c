/*
 * Wires a notice with links and a guest book to one reply label, and checks both. Clicks on the
 * notice look up the link under the last hit point, and a submitted entry is thanked and then
 * cleared. Both handlers answer through Say, which is also where Try reads the outcome.
 */
using System.Collections;
using System.Numerics;
using Lanternvale.Engine;
using Lanternvale.Engine.UI;

namespace Lanternvale.Looks;

/// <summary>All that labels and text inputs can do: a newspaper with links to follow and a guest book to sign.</summary>
public sealed class TextLook() : PageLook("TextView")
{
    protected override void Fill()
    {
        var (notice, book) = (Find<Label>("notice"), Find<TextInput>("book"));
        // LinkAt gives null where no link lies under the pointer, and the other sentence is said
        // then.
        notice.Get<UIWidgetContainer>()!.onClick = _ =>
            Say(notice.LinkAt(UIEvents.LastHitPoint) is { } link ? $"You followed {link}." : "There is no link at that place.");
        book.onSubmit = _ =>
        {
            // The thanks quote the book's text, so they must come before the text is emptied.
            Say($"“{book.Text}” Thank you!");
            book.Text = "";
        };
    }

    public override IEnumerable Try(Visitor visitor)
    {
        // From the notice's top left corner this goes 14 units right and 10 down, onto the first
        // letters; UnitSize turns view units into world units.
        var firstLetters = new Vector3(14, -10, 0) * UIRoot.UnitSize;
        yield return visitor.Click(Find<Label>("notice").WorldCorners.TopLeft + firstLetters);
        visitor.Expect(Find<Label>("reply").Text == "You followed roleName#Goldie.");

        // The click comes first so that the typed letters have an input to go to.
        yield return visitor.Click(Find<TextInput>("book").Transform.Position);
        yield return visitor.Type("Lovely moths!");
        yield return visitor.Press(Key.Enter);
        visitor.Expect(Find<Label>("reply").Text == "“Lovely moths!” Thank you!");
        visitor.Expect(Find<TextInput>("book").Text == "");
    }

    private void Say(string text) => Find<Label>("reply").Text = text;
}
