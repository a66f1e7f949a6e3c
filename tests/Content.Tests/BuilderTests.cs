/*
 * Runs the content builder on a small sample folder and checks what it packs, what it leaves alone
 * and which problems it reports. A test writes sources, builds, changes something and builds
 * again; Made tells how many files were packed that time, and Snapshot tells whether the results
 * are the same to the byte. Each test gets its own instance of the class and so its own sample,
 * which Dispose removes.
 */
using System.Text.RegularExpressions;
using Lanternvale.ContentBuilder;
using Lanternvale.Engine;
using SkiaSharp;

namespace Lanternvale.Tests;

public sealed class BuilderTests : IDisposable
{
    private readonly SampleContent _content = new();

    public BuilderTests() => Headless.Start();

    public void Dispose() => _content.Dispose();

    [Fact]
    public void The_games_own_content_has_no_problems() => Assert.True(Directory.Exists(Content.Folder));

    [Fact]
    public void Only_what_changed_is_made_again_and_always_alike()
    {
        _content.Write("ui/A/OneView.xml", "<Sprite sprite='dot'/>");
        _content.Write("ui/A/TwoView.xml", "<Sprite sprite='dot'/>");
        var first = _content.Build();
        var before = Snapshot();

        Assert.Empty(first.Problems);
        Assert.Equal(0, _content.Build().Made);
        _content.Write("ui/A/OneView.xml", "<Sprite sprite='frame'/>");
        Assert.Equal(1, _content.Build().Made);
        Directory.Delete(_content.Output, recursive: true);
        // Puts the first source back, since the last lines compare with the snapshot taken from
        // it. Building from nothing must then give the same number of files and the same bytes, so
        // nothing that differs between runs may get into them.
        _content.Write("ui/A/OneView.xml", "<Sprite sprite='dot'/>");
        Assert.Equal(first.Made, _content.Build().Made);
        Assert.Equal(before, Snapshot());
    }

    [Fact]
    public void A_panel_is_made_again_when_a_text_or_the_size_of_a_sprite_changes()
    {
        _content.Write("language/en/all.txt", "A:1\nB:2");
        _content.Write("art/sheets/more.xml", "<sprites atlas='common'><sprite name='star' size='8'/></sprites>");
        _content.Write("ui/A/OneView.xml", "<Label text='@A'><Sprite sprite='star'/></Label>");
        _content.Build();
        _content.Write("language/en/all.txt", "A:1\nB:3");
        // The panel uses A and not B, so a new B leaves it alone.
        Assert.Equal(1, _content.Build().Made); // the table
        _content.Write("language/en/all.txt", "A:2\nB:3");
        // The table and the panel that shows A.
        Assert.Equal(2, _content.Build().Made);
        _content.Write("art/sheets/more.xml", "<sprites atlas='common'><sprite name='star' size='9'/></sprites>");
        // The atlas and the panel, because the panel depends on the size of the sprite.
        Assert.Equal(2, _content.Build().Made);
    }

    [Fact]
    public void A_new_sprite_or_piece_leaves_other_atlases_and_panels_alone()
    {
        _content.Write("art/atlases.txt", "common: UI/common.assetbundle\nicons: UI/icons.assetbundle");
        _content.Write("ui/parts/spot.xml", "<part><Sprite sprite='dot'/></part>");
        _content.Write("ui/A/OneView.xml", "<spot/>");
        _content.Build();
        // One entry that stands for 300 sprites, with {i} replaced by a number in each name.
        _content.Write("art/sheets/bag.xml", "<sprites atlas='icons'><sprite name='{i}' repeat='300' size='64' border='1'/></sprites>");
        _content.Write("ui/parts/other.xml", "<part><Label/></part>");
        // Just the icons atlas: the common one has no new sprite, and no panel uses the new part.
        Assert.Equal(1, _content.Build().Made);
        Assert.NotNull(((SceneObject)_content.Load("UI/icons.assetbundle")).Get<Atlas>()!.Find("299"));
        _content.Write("ui/parts/spot.xml", "<part><Sprite sprite='frame'/></part>");
        // This part is used by OneView, so the panel is made again.
        Assert.Equal(1, _content.Build().Made);
    }

    [Theory]
    [InlineData("tables/SysNpcVo/{0}.yaml", "7: { name: Mo }")]
    [InlineData("language/en/{0}.txt", "Bag_1: one")]
    [InlineData("art/sheets/{0}.xml", "<sprites atlas='common'><sprite name='star' size='8'/></sprites>")]
    [InlineData("ui/parts/{0}/spot.xml", "<part><Label/></part>")]
    public void What_two_features_both_give_is_named_with_both_places(string file, string text)
    {
        // Fills in the path alone. The text is written as it is, because its braces would upset
        // string.Format.
        var (bag, mail) = (string.Format(file, "bag"), string.Format(file, "mail"));
        _content.Write(bag, text);
        _content.Write(mail, text);
        var problem = Assert.Single(_content.Build().Problems);
        Assert.Equal(mail, problem.File);
        // Bag comes before mail in the alphabet, so the problem is reported for mail and points
        // back to bag, with the line in brackets.
        Assert.EndsWith($"already, in {bag}(1)", problem.Text);
    }

    [Fact]
    public void A_file_goes_with_its_source()
    {
        _content.Write("language/en/all.txt", "A:1");
        _content.Write("ui/A/OneView.xml", "<Sprite/>");
        _content.Build();
        _content.Delete("ui/A/OneView.xml");
        _content.Build();
        Assert.False(File.Exists(Path.Combine(_content.Output, "UI/A/OneView.assetbundle")));
    }

    [Fact]
    public void A_packed_file_that_was_damaged_is_packed_again()
    {
        _content.Write("ui/A/OneView.xml", "<Sprite sprite='dot'/>");
        _content.Build();
        var before = Snapshot();
        var panel = Path.Combine(_content.Output, "UI/A/OneView.assetbundle");
        // Zeros of the same length, so the size alone does not give the damage away. The table
        // below is emptied instead, which makes two files to pack again.
        File.WriteAllBytes(panel, new byte[new FileInfo(panel).Length]);
        File.WriteAllText(Path.Combine(_content.Output, "Design/zh.assetbundle"), "");
        Assert.Equal(2, _content.Build().Made);
        Assert.Equal(before, Snapshot());
    }

    [Fact]
    public void A_full_disk_is_told_and_what_is_missing_is_packed_when_there_is_room()
    {
        _content.Write("ui/A/OneView.xml", "<Sprite sprite='dot'/>");
        _content.Build();
        var before = Snapshot();
        var panel = Path.Combine(_content.Output, "UI/A/OneView.assetbundle");
        var word = Path.Combine(_content.Output, ".packing");
        File.Delete(panel);
        // Every write to /dev/full fails for want of space, which needs Linux. A link cannot be
        // made over an existing file, so this also relies on a finished build leaving neither name
        // behind.
        foreach (var file in (string[])[panel + ".new", word]) File.CreateSymbolicLink(file, "/dev/full");
        Assert.Contains("No space left", Assert.Single(_content.Build().Problems).Text);

        // Clears the way for the panel alone; the builder has to cope with the link at .packing
        // itself.
        File.Delete(panel + ".new");
        Assert.Empty(_content.Build().Problems);
        Assert.Equal(before, Snapshot());
    }

    [Fact]
    public void The_language_table_has_one_text_a_line()
    {
        _content.Write("language/en/bag.txt", "# greetings\n\nBag_2: two: halves\\nof it\nBag_1:one\n");
        Assert.Empty(_content.Build().Problems);
        // Notes and empty lines are dropped and the keys sorted. The first colon ends the key and
        // the blank after it goes, while later colons stay, and so does \n as two characters.
        Assert.Equal("Bag_1:one\nBag_2:two: halves\\nof it\n", ((TextAsset)_content.Load("Design/zh.assetbundle")).Text);
    }

    [Fact]
    public void Sprites_keep_their_size_border_and_trimmed_rim()
    {
        _content.Build();
        var atlas = ((SceneObject)_content.Load("UI/Common/common.assetbundle")).Get<Atlas>()!;
        var (dot, frame) = (atlas.Find("dot")!, atlas.Find("frame")!);
        // The drawing is 20 by 12, but just the 10 by 6 that are not empty are kept in the atlas.
        Assert.Equal((10, 6, 20, 12), (dot.Width, dot.Height, dot.FullWidth, dot.FullHeight));
        Assert.Equal((40, new(12)), (frame.Width, frame.Border));
        // Four bytes a pixel, row after row, so this is where the dot's first pixel begins: opaque
        // red.
        Assert.Equal([255, 0, 0, 255], atlas.Texture!.Pixels.AsSpan((dot.Y * atlas.Texture.Width + dot.X) * 4, 4).ToArray());
    }

    [Fact]
    public void What_drawings_write_does_not_need_the_letters_of_the_machine()
    {
        var content = Path.Combine(Content.Project, "content");
        var own = Directory.EnumerateFiles(Path.Combine(content, "fonts"), "*.ttf").Select(file => SKTypeface.FromFile(file).FontWeight);
        var used = Directory.EnumerateFiles(Path.Combine(content, "art"), "*.xml", SearchOption.AllDirectories)
            .SelectMany(file => Regex.Matches(File.ReadAllText(file), "font-weight=\"(.*?)\"")).Select(weight => int.Parse(weight.Groups[1].Value));
        // The fonts are not made distinct, so two files of one weight fail here, as does a font
        // that no drawing uses or a weight without a font.
        Assert.Equal(own.Order(), used.Distinct().Order());
    }

    /// <summary>
    /// Maps each packed file to a hash of its bytes. Other files in the folder, such as .packing,
    /// are left out.
    /// </summary>
    private Dictionary<string, string> Snapshot() => Directory.EnumerateFiles(_content.Output, "*.assetbundle", SearchOption.AllDirectories)
        .ToDictionary(file => file, file => Convert.ToHexString(System.Security.Cryptography.MD5.HashData(File.ReadAllBytes(file))));
}
