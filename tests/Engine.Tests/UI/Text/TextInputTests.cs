/*
 * Checks typing, editing and display in a text field, driven by simulated keys. The constructor
 * builds a field with a label under it and selects it, since only a selected field receives the
 * keyboard. Type and Press change the headless input and run frames, after which tests read the
 * field's text, the clipboard or the part the label shows.
 */
using Lanternvale.Engine;
using Lanternvale.Engine.UI;

namespace Lanternvale.Tests.UI;

public class TextInputTests
{
    private readonly HeadlessInput _person = Headless.Start().Input;
    private readonly TextInput _input;
    private readonly Label _label;
    private int _changes;

    public TextInputTests()
    {
        var panel = UIRoot.Create().Object.AddPanel("panel");
        _input = new SceneObject("input", panel.Object).Add<TextInput>();
        _label = new SceneObject("label", _input.Object).Add<Label>();
        // Together with the height of 22 this leaves room for a single line, so longer texts have
        // to scroll.
        _label.Width = 200;
        _label.Height = 22;
        _label.Pivot = Pivot.Left;
        _input.OnChange.Add(() => _changes++);
        _input.Select();
    }

    /// <summary>
    /// The text is there for one frame only; left in place, the next step would type it again.
    /// </summary>
    private void Type(string text)
    {
        _person.TypedText = text;
        App.Step();
        _person.TypedText = "";
    }

    /// <summary>
    /// The keys go down together, which makes combinations with Control work. The second frame
    /// without keys lets the same key count as a new press next time.
    /// </summary>
    private void Press(params Key[] keys)
    {
        foreach (var key in keys) _person.Held.Add(key);
        App.Step();
        _person.Held.Clear();
        App.Step();
    }

    /// <summary>
    /// The emoji needs two chars, so with "ab" it would exceed the limit of 3. In the last case the
    /// limit counts what is left after filtering: é and 灯 are dropped although they are letters,
    /// and "aB12" fills the four places.
    /// </summary>
    [Theory]
    [InlineData(InputKind.Text, false, 0, "ab\r\ncd", "abcd")]
    [InlineData(InputKind.Text, true, 0, "ab\r\ncd", "ab\ncd")]
    [InlineData(InputKind.Text, false, 3, "灯笼谷里", "灯笼谷")]
    [InlineData(InputKind.Text, false, 3, "ab😀", "ab")] // half a character is none
    [InlineData(InputKind.Number, false, 0, "-12a3", "123")]
    [InlineData(InputKind.Password, false, 4, "a-B é1灯23", "aB12", true)]
    public void Takes_only_what_is_allowed(InputKind kind, bool lines, int limit, string typed, string expected, bool plain = false)
    {
        _input.Kind = kind;
        _input.AllowsLines = lines;
        _input.MaxLength = limit;
        _input.OnlyLettersAndDigits = plain;
        Type(typed);
        Assert.Equal(expected, _input.Text);
        _input.Text = "";
        // Text set by code passes the same filter as typed text. Typing, emptying and setting make
        // one change each, hence 3.
        _input.Text = typed;
        Assert.Equal(expected, _input.Text);
        Assert.Equal(3, _changes);
    }

    [Fact]
    public void Keys_move_select_cut_and_paste()
    {
        Type("one two three");
        Press(Key.Control, Key.Left);
        Press(Key.Control, Key.Shift, Key.Left);
        Press(Key.Control, Key.X);
        Assert.Equal(("one three", "two "), (_input.Text, _person.Clipboard));
        Press(Key.Home);
        // Pasting gives "two one three" with the caret after the first space. Delete then takes
        // the "o" and Backspace the space, so the dash lands between "two" and "ne".
        Press(Key.Control, Key.V);
        Press(Key.Delete);
        Press(Key.Backspace);
        Type("-");
        Assert.Equal("two-ne three", _input.Text);
        Press(Key.Control, Key.A);
        Type("x");
        Assert.Equal("x", _input.Text);
    }

    [Fact]
    public void A_full_field_still_takes_what_replaces_a_selection()
    {
        _input.MaxLength = 4;
        Type("abcd");
        Type("e");
        // Selecting the "d" frees one place, so of "xyz" only the "x" fits.
        Press(Key.Shift, Key.Left);
        Type("xyz");
        Assert.Equal("abcx", _input.Text);
    }

    [Fact]
    public void Shows_the_part_around_the_caret_a_caption_or_dots()
    {
        _input.Caption = "Your name";
        Assert.Equal("Your name", _label.Text);
        Type("The longest name that anyone ever gave to a teapot");
        Assert.EndsWith("teapot", _label.Text);
        // The lower bound makes sure that the visible part fills most of the label's 200 units.
        Assert.InRange(_label.PrintedSize.X, 150, 200);
        Press(Key.Home);
        Assert.StartsWith("The longest", _label.Text);

        _input.Kind = InputKind.Password;
        _input.Text = "[b]x";
        // One dot for each of the four characters, so the tag is not read as markup. Copying from
        // a password leaves the clipboard empty.
        Assert.Equal("••••", _label.Text);
        Press(Key.Control, Key.A);
        Press(Key.Control, Key.C);
        Assert.Equal("", _person.Clipboard);
    }

    [Fact]
    public void A_long_letter_scrolls_with_the_caret()
    {
        _input.AllowsLines = true;
        // Room for two lines. The caret at the end shows the last two, and three steps up bring
        // the first line back into view.
        _label.Height = 44;
        Type("one\ntwo\nthree\nfour");
        Assert.Equal("three\nfour", _label.Text);
        Press(Key.Up);
        Press(Key.Up);
        Press(Key.Up);
        Assert.Equal("one\ntwo", _label.Text);
        Press(Key.Enter);
        Assert.Equal(5, _input.Text.Split('\n').Length);

        // Once the field is no longer selected, the label shows the text from its beginning.
        UIEvents.Selected = null;
        Assert.StartsWith("one", _label.Text);
    }

    [Fact]
    public void While_it_has_the_keyboard_keys_do_not_walk()
    {
        _person.Held.Add(Key.D);
        App.Step();
        Assert.Equal(0, Input.Horizontal);
        _input.Object.Destroy();
        // The key is still held, and walking resumes without another frame as soon as the field is
        // gone.
        Assert.Equal(1, Input.Horizontal);
    }
}
