/*
 * Checks how labels turn text into lines, sizes, colours and links. Add builds a label on a shared
 * panel, and tests read the measured sizes, the processed text or the geometry made by App.Draw.
 * Sizes follow an assignment at once, while vertex colours need a drawing first. With the default
 * font settings a line is 22 high and a Chinese letter 18 wide, and many expected numbers are
 * multiples of these.
 */
using System.Numerics;
using Lanternvale.Engine;
using Lanternvale.Engine.UI;

namespace Lanternvale.Tests.UI;

public class LabelTests
{
    private readonly Headless _platform = Headless.Start();
    private readonly Panel _panel = UIRoot.Create().Object.AddPanel("panel");

    /// <summary>
    /// Keeps the colours as written, so that tests can compare them exactly; the one about dark
    /// letters switches this off again.
    /// </summary>
    private Label Add(string text, Overflow overflow = Overflow.Free, int width = 100)
    {
        var label = new SceneObject("label", _panel.Object).Add<Label>();
        label.Overflow = overflow;
        label.Width = width;
        label.Text = text;
        label.KeepsColors = true;
        return label;
    }

    /// <summary>The colour of each drawn letter.</summary>
    private static string Colors(Label label)
    {
        App.Draw();
        var colors = new List<string>();
        // A letter has four vertices of one colour, so the first is enough. The mask drops the top
        // byte, and red sits in the lowest one, so a tag [0000FF] reads as FF0000 here.
        for (var i = 0; i < label.Geometry.VertexCount; i += 4) colors.Add($"{label.Geometry.Vertices[i].Color & 0xFFFFFF:X6}");
        return string.Join(" ", colors);
    }

    [Fact]
    public void Dark_letters_on_nothing_are_drawn_light_and_light_ones_as_they_are()
    {
        var label = Add("[5b3818]a[-][09C600]b");
        label.KeepsColors = false;
        // Read as blue, green, red: the dark brown must come out with full red and high green and
        // blue, while 09C600 only appears with its bytes turned round.
        Assert.Matches("^[C-F].[D-F].FF 00C609$", Colors(label));
    }

    [Fact]
    public void Words_that_were_out_of_sight_while_the_window_changed_its_size_come_back()
    {
        var label = Add("Moths");
        new SceneObject("other", _panel.Object.Parent!.AddPanel("other").Object).Add<Label>().Text = "Lamps";
        // Two frames in sight, two out of sight at double and normal size, then one in sight
        // again. The other label stays visible throughout, so letters are still being drawn while
        // this one is hidden.
        foreach (var (alpha, size) in ((float, int)[])[(1, 1), (1, 1), (0, 2), (0, 1), (1, 1)])
        {
            _panel.Alpha = alpha;
            _platform.Graphics.Width = 960 * size;
            _platform.Graphics.Height = 640 * size;
            App.Step();
            App.Draw();
        }
        // A run that still pointed at a texture the glyph atlas has given up would fail here.
        Assert.All(label.Geometry.Runs, run => Assert.Contains(run.Texture, GlyphAtlas.Textures));
    }

    /// <summary>
    /// Compares widths with the same text typed in narrow marks. The colon gains a space after a
    /// word but not between the digits of a time, and the brackets gain theirs on the outside.
    /// </summary>
    [Theory]
    [InlineData("Health：12", "Health: 12")]
    [InlineData("24：59", "24:59")]
    [InlineData("one，two", "one, two")]
    [InlineData("(+12)【Silk】worn", "(+12) [Silk] worn")]
    public void A_wide_mark_beside_latin_letters_is_set_narrow(string text, string asIf) =>
        Assert.Equal(Add(asIf).PrintedSize.X, Add(text).PrintedSize.X, tolerance: 1.5);

    /// <summary>
    /// In the first case an invisible character stands between bracket and letter and must not hide
    /// the Latin neighbour. In the second a Latin letter touches one bracket and a Chinese one the
    /// other, and both must still be treated alike.
    /// </summary>
    [Theory]
    [InlineData("【\u200Bdecade】worn", "[\u200Bdecade] worn")]
    [InlineData("【Wren小】", "《Wren小》")]
    public void Wide_brackets_are_set_alike_at_both_ends(string text, string asIf) =>
        Assert.Equal(Add(asIf).PrintedSize.X, Add(text).PrintedSize.X, tolerance: 1.5);

    /// <summary>
    /// The tags work as a stack: [-] returns to the colour before, and one too many is ignored, so
    /// "d" and "e" are both white. [B] is no tag, so its three characters are printed in green.
    /// </summary>
    [Theory]
    [InlineData("[0000FF]a[-]b", "FF0000 FFFFFF")]
    [InlineData("[0000fF]a[00FF00]b[-]c[-]d[-]e", "FF0000 00FF00 FF0000 FFFFFF FFFFFF")]
    [InlineData("[0000FF]a[00FF00]b", "FF0000 00FF00")]
    [InlineData("[00FF00][B]", "00FF00 00FF00 00FF00")]
    public void Colour_tags_nest_and_need_no_end(string text, string expected) => Assert.Equal(expected, Colors(Add(text)));

    /// <summary>
    /// A text counts as plain if it measures the same with markup switched off. Near misses such as
    /// a G among the hex digits or a link tag that is never closed must stay visible.
    /// </summary>
    [Theory]
    [InlineData("[b]x[/b]y[i][u][s]", false)]
    [InlineData("[url=a#b]x[/url]y", false)]
    [InlineData("[type]  Lv.5", true)]
    [InlineData("[3-2]Forest", true)]
    [InlineData("[12345G]", true)]
    [InlineData("[#12345]", true)]
    [InlineData("[url=open", true)]
    [InlineData("[", true)]
    public void Only_tags_are_hidden(string text, bool isPlain)
    {
        var plain = Add(text);
        plain.UseMarkup = false;
        Assert.Equal(isPlain, Add(text).PrintedSize == plain.PrintedSize);
    }

    [Fact]
    public void Sizes_follow_the_text_at_once()
    {
        var label = Add("one two", Overflow.Height, 1000);
        // The cast cuts off the fraction and the 1 makes up for it, so "one two" just fits and the
        // next word has to wrap.
        label.Width = (int)label.Measure("one two").X + 1;
        Assert.Equal(22, label.Height);
        label.Text = "one two [FF0000]three[-]\nfour";
        Assert.Equal(66, label.Height);
        Assert.Equal("one two\n[FF0000]three[-]\nfour", label.ProcessedText);

        // Feeding the wrapped text back in must not wrap it further, so the three lines stay at 3
        // * 22 = 66.
        label.Text = label.ProcessedText;
        Assert.Equal(66, label.Height);
        label.MaxLines = 2;
        Assert.Equal(44, label.Height);
        label.Overflow = Overflow.Free;
        Assert.Equal((int)MathF.Ceiling(label.PrintedSize.X), label.Width);
        // Trailing spaces count when measuring, unlike the space at which a line is broken.
        Assert.True(label.Measure("one   ").X > label.Measure("one").X);
    }

    /// <summary>
    /// Five letters would fit on the first line, but the comma would then open the second, so the
    /// letter before it moves down too. In the second case the Latin word stays whole and the space
    /// at the break is dropped.
    /// </summary>
    [Theory]
    [InlineData("春眠不觉晓，处处闻啼鸟", 5, "春眠不觉\n晓，处处闻\n啼鸟")] // no line begins with a comma
    [InlineData("春 abc", 2, "春\nabc")]
    public void Chinese_breaks_between_any_letters(string text, int lettersInLine, string expected) =>
        Assert.Equal(expected, Add(text, Overflow.Height, 18 * lettersInLine).ProcessedText);

    [Fact]
    public void A_text_too_large_for_its_label_shrinks_or_loses_lines()
    {
        var label = Add("a rather long line of text", Overflow.Shrink, 120);
        label.Height = 22;
        Assert.Equal(1, label.Layout.Lines.Length);
        // The lower bound catches a text that shrinks much further than the width of 120 asks for.
        Assert.InRange(label.PrintedSize.X, 60, 120);

        label.Overflow = Overflow.Clamp;
        // Clamping keeps the letter size and drops the lines that do not fit, leaving one of 22.
        Assert.Equal(22, label.PrintedSize.Y);
        Assert.Equal((120, 22), (label.Width, label.Height));
    }

    [Fact]
    public void A_link_is_found_under_its_own_letters_only()
    {
        var label = Add("go [url=findPath#7][b]home[/b][/url] now\n[url=x]there[/url]");
        label.Pivot = Pivot.TopLeft;
        label.Transform.LocalPosition = new(30, 40, 0);
        // Aims 3 units into the letter that follows the given text. With the top left pivot Y runs
        // downwards from 0, so -10 hits the first line, -30 the second and -50 lies below both.
        string? At(string before, float y) => label.LinkAt(label.Transform.Point(new(label.Measure(before).X + 3, y, 0)));
        Assert.Equal([null, "findPath#7", null, "x", null], [At("", -10), At("go ", -10), At("go [b]home[/b] ", -10), At("", -30), At("", -50)]);
    }

    [Fact]
    public void The_longest_symbol_wins_and_scales_with_the_letters()
    {
        var atlas = _panel.Object.Add<Atlas>();
        atlas.Texture = new("figures", 64, 32);
        atlas.Sprites = [new("3_1", 0, 0, 10, 20), new("3_12", 10, 0, 30, 20), new("smile", 40, 0, 20, 20)];
        var font = _panel.Object.Add<BitmapFont>();
        font.Atlas = atlas;
        font.NaturalFontSize = 20;
        font.Texts = ["3_1", "3_12", ":)=smile"];

        var label = Add("3_123_1:)");
        label.Symbols = font;
        label.FontSize = 40;
        // The text reads as "3_12", "3_1" and ":)", with widths 30, 10 and 20. A font size of 40
        // on a natural size of 20 doubles them, which gives 120.
        Assert.Equal(2 * (30 + 10 + 20), label.Width);
        Assert.Equal("FFFFFF FFFFFF FFFFFF", Colors(label));
        atlas.Texture.Unload();
        label.Text += "!";
        Assert.Equal(4, Colors(label).Split(' ').Length); // the sprites are gone, but nothing fails
    }

    [Fact]
    public void An_ink_code_colours_one_letter_and_is_not_seen()
    {
        var font = _panel.Object.Add<BitmapFont>();
        font.Inks = ["3_=0000FF 0000FF 00FF00"];
        var label = Add("3_4x3_");
        label.Symbols = font;
        label.UseMarkup = false;
        // The code before the 4 takes no room, but the one at the end has no letter to colour and
        // is printed as it stands.
        Assert.Equal(label.Measure("4x").X + label.Measure("3").X + label.Measure("_").X, label.PrintedSize.X, 0.01f);
        // The rim is a quad of its own and comes first, then the inked 4. The x is white again,
        // since a code reaches no further than one letter.
        Assert.Equal("00FF00 FF0000 FFFFFF FFFFFF FFFFFF", Colors(label)); // the rim lies below all letters
    }

    [Fact]
    public void A_label_whose_font_is_gone_draws_nothing()
    {
        var label = Add("hello");
        label.Font = new("own", "Latin: Lato-Medium.ttf | DejaVuSans.ttf");
        App.Draw();
        Assert.Equal(1, _platform.Graphics.DrawCalls);
        label.Font.Unload();
        label.Text = "hello again";
        App.Step();
        _platform.Graphics.ResetCounters();
        App.Draw();
        Assert.Equal(0, _platform.Graphics.DrawCalls);

        label.Font = null; // its letters are found anew in the other font
        // The counter was not reset after the drawing that gave 0, so the 1 belongs to this
        // drawing alone.
        App.Draw();
        Assert.Equal(1, _platform.Graphics.DrawCalls);
    }

    [Fact]
    public void A_missing_font_is_named_and_replaced()
    {
        var messages = new List<string>();
        void Note(string text, string stack, LogKind kind) => messages.Add(text);
        Log.Written += Note;
        var label = Add("hello");
        label.Font = new("own", "Elvish: NoSuchFile.ttf");
        Assert.True(label.Width > 0);
        Log.Written -= Note;
        // Exactly one message may come, and it has to name the file; the label still gets a width
        // from a substitute.
        Assert.Contains("NoSuchFile.ttf", Assert.Single(messages));
    }

    [Fact]
    public void Copies_of_a_label_look_alike()
    {
        var label = Add("some [FF0000]longer[-] text", Overflow.Height, 90);
        label.FontSize = 24;
        label.LineSpacing = 3;
        label.Pivot = Pivot.TopRight;
        var copy = SceneObject.Copy(label.Object, _panel.Object).Get<Label>()!;
        Assert.Equal((label.Width, label.Height, label.PrintedSize), (copy.Width, copy.Height, copy.PrintedSize));
    }

    [Fact]
    public void A_template_keeps_its_sizes_as_written_and_its_copies_fit_their_text()
    {
        var label = SceneObject.CreateTemplate("label").Add<Label>();
        label.Overflow = Overflow.Height;
        label.Text = "short";
        // Still the default height: a template is not fitted to its text, although its overflow
        // asks for that. The copy in the scene shrinks to one line of 22.
        Assert.Equal(100, label.Height);
        Assert.Equal(22, SceneObject.Copy(label.Object, _panel.Object).Get<Label>()!.Height);
    }

    [Fact]
    public void A_number_that_changes_every_frame_allocates_nothing()
    {
        // The strings are made ahead, so building them is not part of the measurement.
        var numbers = Enumerable.Range(0, 300).Select(i => $"{i * 7}").ToArray();
        var label = Add("");
        label.Effect = TextEffect.Outline;
        label.Alignment = TextAlignment.Center;
        void Count()
        {
            foreach (var number in numbers)
            {
                label.Text = number;
                App.Draw();
            }
        }
        // The first round fills whatever is kept for later use. The second may then allocate at
        // most 1000 bytes over 300 changes, far less than one small object for each.
        Count();
        var before = GC.GetAllocatedBytesForCurrentThread();
        Count();
        Assert.InRange(GC.GetAllocatedBytesForCurrentThread() - before, 0, 1000);
    }
}
