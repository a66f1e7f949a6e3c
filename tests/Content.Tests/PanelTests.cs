/*
 * Builds small panels from XML and checks the objects, the layout and the error messages that come
 * out. SampleContent writes and builds the source, and Open hands back a placed copy whose parts
 * are looked up by path. The test for mistakes calls Build itself, because Open accepts no
 * problems. A new instance, and so a new content folder, serves each test case.
 */
using System.Numerics;
using Lanternvale.Engine;
using Lanternvale.Engine.UI;

namespace Lanternvale.Tests;

public sealed class PanelTests : IDisposable
{
    private readonly SampleContent _content = new();

    public PanelTests() => Headless.Start();

    public void Dispose() => _content.Dispose();

    [Fact]
    public void A_name_may_be_a_path_and_the_object_stays_where_it_is_written()
    {
        var panel = _content.Open("""
            <box size="400,300">
              <Sprite name="bg/plate/title" at="10,20" sprite="dot"/>
              <Sprite name="bg" at="-100,50" sprite="dot"/>
              <Sprite name="bg/close" at="30,40" sprite="dot"/>
            </box>
            """);
        // The slashes nest the objects, so only bg is a direct child, although it is written after
        // one of its own descendants. Positions still count from the box: bg/close lands on 30,40,
        // which is 130,-10 as seen from bg.
        Assert.Single(panel.Children);
        Assert.Equal([new(10, 20, 0), new(-100, 50, 0), new(30, 40, 0)], new[] { "bg/plate/title", "bg", "bg/close" }.Select(path => panel.Find(path)!.Transform.Position));
    }

    [Fact]
    public void An_element_is_an_object_with_components_and_values()
    {
        // The file receives a backslash and an n, not a line break; the label's text must have the
        // real break.
        _content.Write("language/en/all.txt", "Greet: Hello\\nyou");
        var atlas = (SceneObject)AtlasAfter(() => _content.Open("""
            <box with="Panel" size="400,300">
              <Toggle name="tog" mark="light" size="40,20">
                <Sprite name="light" sprite="frame" active="no"/>
              </Toggle>
              <Label name="lab" text="@Greet" color="FF0000" align="left" Panel.depth="7"/>
            </box>
            """), out var panel);

        var toggle = panel.Get<Toggle>("tog")!;
        var light = panel.Get<Sprite>("tog/light")!;
        var label = panel.Get<Label>("lab")!;
        Assert.Equal(("Hello\nyou", new Color(1, 0, 0), TextAlignment.Left), (label.Text, label.Color, label.Alignment));
        Assert.Equal(7, panel.Get<Panel>("lab")!.Depth);
        Assert.Same(light.Object, toggle.Mark);
        Assert.Equal(new Vector3(40, 20, 0), toggle.Get<BoxCollider>()!.Size);
        // The sheet gives frame a border and a size of 20, and the sprite takes both its sliced
        // kind and its width from there.
        Assert.Equal((SpriteKind.Sliced, 20, false), (light.Kind, light.Width, light.Object.ActiveSelf));
        Assert.Same(atlas.Get<Atlas>(), light.Atlas);
    }

    /// <summary>
    /// Positions are centres measured from the middle of the 400x300 box, with y upwards. In the
    /// first row 380 is left inside the padding; a takes 50 and the gap 20, so b gets 310 and its
    /// centre is -190 + 70 + 155 = 35. In the column 290 is left after a and is shared 2 to 1,
    /// giving 193 and 97. With the pivot TopLeft the position is that corner instead of the centre.
    /// </summary>
    [Theory]
    [InlineData("<row pad='10,0' gap='20'><Sprite name='a' size='50,10'/><Sprite name='b' size='*,10'/></row>", "a -165,0 50x10; b 35,0 310x10")]
    [InlineData("<column align='end'><Sprite name='a' size='50,10'/><Sprite name='b' size='60,2*'/><Sprite name='c' size='60,*'/></column>", "a 5,145 50x10; b 0,43 60x193; c 0,-102 60x97")]
    [InlineData("<row pack='apart'><Sprite name='a' sprite='dot'/><Sprite name='b' sprite='dot'/></row>", "a -195,0 10x6; b 195,0 10x6")]
    [InlineData("<cells columns='2' cell='30,20' gap='4'><Sprite name='{i}' repeat='3' sprite='dot'/></cells>", "0 -17,12 10x6; 1 17,12 10x6; 2 -17,-12 10x6")]
    [InlineData("<Sprite name='a' sprite='dot' at='top right 5,8'/><Sprite name='b' sprite='dot' at='7,-9'/>", "a 190,139 10x6; b 7,-9 10x6")]
    [InlineData("<Sprite name='a' fill='10,20,30,40' pivot='TopLeft'/><Sprite name='b' size='50%,6' at='bottom'/>", "a -190,130 360x240; b 0,-147 200x6")]
    public void Lines_cells_and_sides_place_the_children(string xml, string places)
    {
        var panel = _content.Open($"<box with='Panel' size='400,300'>{xml}</box>");
        Assert.Equal(places, string.Join("; ", panel.GetAllBelow<Widget>().Select(widget =>
            FormattableString.Invariant($"{widget.Name} {widget.Transform.LocalPosition.X:0},{widget.Transform.LocalPosition.Y:0} {widget.Width}x{widget.Height}"))));
    }

    [Fact]
    public void A_piece_takes_parameters_settings_and_children()
    {
        // The attributes of part are parameters with their defaults. Here wide=10 gives 10 * 2 + 4
        // = 24, the bare text Hi fills text, and the nested sprite goes where children stands.
        // grey is no parameter and so reaches the piece's root sprite, while the empty text of b
        // drops its label.
        _content.Write("ui/parts/plate.xml", """
            <part text="none" wide="40">
              <Sprite sprite="frame" size="{wide * 2 + 4},20">
                <box name="inside"><children/></box>
                <Label name="label" text="{text}" if="{text}"/>
              </Sprite>
            </part>
            """);
        var panel = _content.Open("<box><plate name='a' wide='10' grey='yes'>Hi<Sprite name='own'/></plate><plate name='b' text=''/></box>");

        var sprite = panel.Get<Sprite>("a")!;
        Assert.Equal((24, true, "Hi"), (sprite.Width, sprite.Grey, panel.Get<Label>("a/label")!.Text));
        Assert.NotNull(panel.Find("a/inside/own"));
        Assert.Null(panel.Find("b/label"));
    }

    [Theory]
    [InlineData("<Sprit/>", "no component or piece called 'Sprit'")]
    [InlineData("<Sprite colour='FFFFFF'/>", "'Sprite' has no value 'colour'; it has Enabled, Width")]
    [InlineData("<row gapp='4'><Sprite/></row>", "<row> without a name only makes room and has no 'gapp'")]
    [InlineData("<Sprite sprite='dott'/>", "no atlas has a sprite 'dott'")]
    [InlineData("<Sprite color='reddish'/>", "'reddish' is no colour")]
    [InlineData("<Sprite kind='Slyced'/>", "kind is one of Simple, Sliced")]
    [InlineData("<Sprite size='30'/>", "a size is written as width,height")]
    [InlineData("<Toggle mark='nobody'/>", "there is no object 'nobody'")]
    [InlineData("<Label text='@Nothing'/>", "no text with the key 'Nothing'")]
    [InlineData("<Label text='{what}'/>", "'what' in '{what}' is no number known here")]
    [InlineData("<Label", "")]
    public void Mistakes_are_named_with_file_and_line(string xml, string text)
    {
        _content.Write("ui/Test/TestView.xml", $"<box>\n\n{xml}</box>");
        var problem = Assert.Single(_content.Build().Problems);
        Assert.Equal(("ui/Test/TestView.xml", 3), (problem.File, problem.Line));
        Assert.Contains(text, problem.Text);
    }

    /// <summary>
    /// The panel has to be opened first, since that builds the atlas bundle too. The step after
    /// loading lets the panel's sprites receive the atlas.
    /// </summary>
    private EngineObject AtlasAfter(Func<SceneObject> open, out SceneObject panel)
    {
        panel = open();
        var atlas = _content.Load("UI/Common/common.assetbundle");
        App.Step();
        return atlas;
    }
}
