namespace Lanternvale.Roads;

// What a player does: only with the pointer and the keys.
public abstract partial class Road
{
    private Hand Hand => Trip.Hand;

    /// <summary>Clicks a widget, as soon as it is there; one that lies outside its list's window is scrolled to.</summary>
    /// <param name="what">Its name ("btn_ok"), with those of any objects above it ("row2/btn_ok"); else its text, or the key of its text.</param>
    /// <param name="beside">Of several, the one nearest to this text or name: the button of a certain row.</param>
    /// <param name="nth">Of several, this one, from 0.</param>
    protected void Click(string what, string? beside = null, int nth = 0) => Act(() => Hand.Click(Hand.Reach(new Wanted(what, beside, nth))));

    protected void Click(SceneObject widget) => Act(() => Hand.Click(Hand.Reach(new Wanted(widget))));

    /// <summary>Clicks right into the middle of a picture, whatever takes the press there.</summary>
    protected void ClickPicture(string what, string? beside = null) => Act(() =>
    {
        var picture = Find(what, beside);
        Hand.ScrollTo(picture);
        Hand.Click(Screen.Spots(Screen.AreaOf(picture)).First());
    });

    protected void DoubleClick(string what, string? beside = null, int nth = 0) => Act(() => Hand.Click(Hand.Reach(new Wanted(what, beside, nth)), times: 2));

    /// <summary>Clicks the link in a text whose words or payload hold <paramref name="link"/>.</summary>
    protected void ClickLink(string link) => Act(() => Hand.Click(Hand.ReachLink(link)));

    /// <summary>Presses a widget and stays on it, until <see cref="Release"/>.</summary>
    protected void Hold(string what, string? beside = null, int nth = 0) => Act(() => Hand.Down(Hand.Reach(new Wanted(what, beside, nth))));

    protected void Hold(string what, float seconds)
    {
        Hold(what);
        Wait(seconds);
        Hand.Up();
        Trip.Settle();
    }

    /// <summary>Lets go of the pointer and of all keys.</summary>
    protected void Release() => Act(Hand.Up);

    /// <summary>Drags from the middle of a widget so many units of the interface to the right and up, and stays there for a while.</summary>
    protected void Drag(string what, float right, float up, float seconds = 0) => Act(() =>
    {
        var from = Hand.Reach(new Wanted(what), forDragging: true);
        Hand.Drag(from, from + new Vector2(right, up) * UIRoot.PixelsPerUnit, seconds);
    });

    protected void Drag(string what, string onto) => Act(() =>
    {
        var to = Hand.Reach(new Wanted(onto), forDragging: true);
        Hand.Drag(Hand.Reach(new Wanted(what), forDragging: true), to, 0);
    });

    /// <summary>Clicks a slider at a part of its length, from 0 to 1.</summary>
    protected void Slide(string what, float to) => Act(() =>
    {
        Hand.Reach(new Wanted(what));
        var area = Screen.AreaOf(Find(what));
        Hand.Click(new(float.Lerp(area.X + 1, area.Z - 1, to), (area.Y + area.W) / 2));
    });

    /// <summary>Turns the wheel over a list, towards its end; backwards with less than 0.</summary>
    protected void Scroll(string what, float turns) => Act(() => Hand.Wheel(Hand.Reach(new Wanted(what), forDragging: true), turns));

    /// <summary>Clicks into a field and types over what it holds.</summary>
    protected void Type(string field, string text) => Act(() =>
    {
        Hand.Click(Hand.Reach(new Wanted(field)));
        if (UIEvents.Selected?.Get<TextInput>() == null) Fail($"'{field}' takes no text");
        Hand.Press(Key.Control, Key.A);
        Hand.Press(Key.Backspace);
        Hand.Type(text);
    });

    /// <summary>Types into whatever was pressed last.</summary>
    protected void Type(string text) => Act(() => Hand.Type(text));

    /// <summary>Presses keys together and lets go.</summary>
    protected void Press(params Key[] keys) => Act(() => Hand.Press(keys));

    /// <summary>Keeps a key down, until <see cref="Release"/>.</summary>
    protected void Hold(Key key) => Act(() => Hand.Down(key));

    protected void Hold(Key key, float seconds) => Act(() =>
    {
        Hand.Down(key);
        Wait(seconds);
        Hand.Up();
    });

    /// <summary>Taps somebody in the scene, who must be in the picture and not behind the interface or somebody else.</summary>
    protected void Tap(BaseDisplay? actor) => Act(() => Hand.Click(Hand.Reach(actor ?? throw new RoadFailure("nobody is there to be tapped"))));

    /// <summary>Taps the ground.</summary>
    protected void Tap(Vector3 place) => Act(() => Hand.Click(Hand.Reach(place)));

    /// <summary>Walks by taps on the ground until the hero is so near a place, or on another map.</summary>
    protected void WalkTo(Vector3 place, float near = 1) => Act(() => new Walker(Trip).WalkTo(place, near));

    /// <summary>Says yes to the question on the screen, which holds these words.</summary>
    protected void Confirm(string words = "") => Answer(words, "btn_queding");

    protected void Cancel(string words = "") => Answer(words, "btn_quxiao");

    protected void Wait(float seconds) => Trip.Wait(seconds);

    private void Answer(string words, string button)
    {
        Trip.Await(Soon, () => ConfirmMgr.Instance.CurrentConfirmView is not { visible: true } dialog ? "no question is asked"
            : Words.Holds(dialog.labTips.Text, words) ? null : $"the question is \"{Words.Plain(dialog.labTips.Text)}\", without {Words.Quote(words)}");
        Click(ConfirmMgr.Instance.CurrentConfirmView!.FindChild("tanchuang1/" + button)!);
    }
}
