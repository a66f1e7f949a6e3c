using System.Collections;
using System.Numerics;
using Lanternvale.Engine;
using Lanternvale.Engine.UI;

namespace Lanternvale.Looks;

/// <summary>All that labels can do, on one sheet.</summary>
public sealed class TextLook : Look
{
    private static readonly Color Ink = Color.Bytes(74, 53, 40), Pale = Color.Bytes(140, 116, 92), Ember = Color.Bytes(150, 62, 22);

    private SceneObject _sheet = null!;
    private Label _notice = null!;

    public override void Show()
    {
        _sheet = new("text", UIRoot.Create().Object);
        _sheet.Add<Panel>();
        Add<Paper>("paper", 0, 0, paper => (paper.Width, paper.Height, paper.Pivot) = (920, 600, Pivot.Center));

        Write("title", -430, 286, 500, "The Lanternvale Gazette", title =>
        {
            (title.FontSize, title.Effect, title.EffectSize, title.EffectColor) = (40, TextEffect.Outline, 2, Ember);
            (title.Gradient, title.GradientTop, title.GradientBottom, title.Color) = (true, Color.Bytes(255, 250, 214), Color.Bytes(255, 190, 84), Color.White);
        });
        Write("date", 130, 268, 300, "Evening edition · price: one ₩ or a good story", date =>
            (date.FontSize, date.Alignment, date.Color) = (14, TextAlignment.Right, Pale));

        Column(-430, "Wrapped",
            "The lamplighters ask everyone to [b]please[/b] stop feeding the moths. They are already the size of geese, and last night one of them left with a hat.");
        Column(-135, "Justified",
            "Rain is promised for the upper terraces. Bring a coat, a friend, or a very large leaf; the bridge keeper rents out leaves at a [i]fair[/i] price.",
            TextAlignment.Justified);
        Column(160, "Coloured",
            "Found: [09C600]a green scarf[-], [009CED]a blue one[-] and [dc36ff]a purple one with [FF6600]orange[-] tassels[-]. The [s]owner[/s] [u]octopus[/u] may call at [Bo] the baker's.");

        Write("chinese", -430, 12, 280, "灯笼谷的夜市今晚开张。热汤、风筝和会唱歌的茶壶，应有尽有；迷路的客人请跟着萤火虫走。");
        Write("korean", -135, 12, 280, "등불 골짜기의 야시장이 오늘 밤 열립니다. 따뜻한 국과 노래하는 주전자가 기다리고 있어요.");
        _notice = Write("notice", 160, 12, 270,
            "[[url=roleName#Marigold][009CED]Marigold[-][/url]] is looking for two brave souls and one cook. [url=openview#311][09C600][u]Join her party[/u][-][/url]");

        Write("sizes", -430, -92, 860, "Small print stays readable, even at 12", small => (small.FontSize, small.Color) = (12, Pale));
        for (var (size, x) = (14, -430); size <= 34; x += size * 5 + 12, size += 4)
            Write($"size {size}", x, -112, 300, $"Size {size}", label => label.FontSize = size);

        Plate(-370, "Level 42", Color.Bytes(179, 93, 16), TextEffect.Outline);
        Plate(-190, "Ready!", Color.Bytes(70, 110, 34), TextEffect.Outline);
        Plate(-10, "Soft shadow", Color.Bytes(40, 30, 60), TextEffect.Shadow);
        Plate(170, "Shrinks if need be", Color.Bytes(143, 96, 47), TextEffect.Outline);
        Plate(350, "1,234,567", Color.Bytes(160, 30, 20), TextEffect.Outline);
    }

    public override IEnumerable Try(Visitor visitor)
    {
        visitor.Expect(_notice.Height > _notice.FontSize * 2);
        visitor.Expect(_notice.LinkAt(_notice.Transform.Point(new(12, -8, 0))) == "roleName#Marigold");
        yield return null;
    }

    private void Column(int x, string heading, string text, TextAlignment alignment = TextAlignment.Left)
    {
        Write(heading, x, 212, 280, heading, label => (label.FontSize, label.Color) = (22, Ember));
        Write(heading + " text", x, 180, 275, text, label => label.Alignment = alignment);
    }

    private Label Write(string name, int x, int y, int width, string text, Action<Label>? style = null) => Add<Label>(name, x, y, label =>
    {
        (label.Pivot, label.Overflow, label.Width, label.Color, label.Text) = (Pivot.TopLeft, Overflow.Height, width, Ink, text);
        style?.Invoke(label);
    });

    private void Plate(int x, string text, Color color, TextEffect effect)
    {
        Add<Paper>("plate", x, -230, plate => (plate.Width, plate.Height, plate.Color) = (150, 44, Color.Lerp(color, Color.White, 0.35f)));
        Add<Label>(text, x, -230, label =>
            (label.Width, label.Height, label.FontSize, label.Text, label.Effect, label.EffectColor) = (134, 30, 20, text, effect, color));
    }

    private T Add<T>(string name, int x, int y, Action<T> set) where T : Widget, new()
    {
        var widget = new SceneObject(name, _sheet).Add<T>();
        widget.Transform.LocalPosition = new(x, y, 0);
        set(widget);
        return widget;
    }

    /// <summary>A plain sheet, a little darker towards its foot.</summary>
    private sealed class Paper : Widget
    {
        public Paper() => Color = Color.Bytes(250, 240, 218);

        protected override void Fill(GeometryBuilder geometry)
        {
            var area = LocalArea;
            var (high, low) = (Color.Pack(), Color.Lerp(Color, Color.Bytes(214, 184, 140), 0.35f).Pack());
            geometry.Quad(
                new(new(area.X, area.Y, 0), Vector2.Zero, low), new(new(area.X, area.W, 0), Vector2.Zero, high),
                new(new(area.Z, area.W, 0), Vector2.Zero, high), new(new(area.Z, area.Y, 0), Vector2.Zero, low));
        }
    }
}
