using System.Collections;
using System.Numerics;
using Lanternvale.Engine;
using Lanternvale.Engine.UI;

namespace Lanternvale.Looks;

/// <summary>All that labels and text inputs can do, on one sheet.</summary>
public sealed class TextLook : Look
{
    private static readonly Color Ink = Color.Bytes(74, 53, 40), Pale = Color.Bytes(140, 116, 92), Ember = Color.Bytes(150, 62, 22);

    private SceneObject _sheet = null!;
    private Label _notice = null!, _reply = null!;
    private TextInput _guestBook = null!;

    public override void Show()
    {
        _sheet = new("text", UIRoot.Create().Object);
        _sheet.Add<Panel>();
        Add<Paper>("paper", 0, 0, paper => (paper.Width, paper.Height) = (920, 600));
        Headline();
        Columns();
        Sizes();
        Plates();
        GuestBook();
        Figures();
    }

    public override IEnumerable Try(Visitor visitor)
    {
        yield return visitor.Click(_notice.Transform.Point(new(12, -8, 0)));
        visitor.Expect(_reply.Text.Contains("roleName#Marigold"));

        yield return visitor.Click(_guestBook.Transform.Position);
        yield return visitor.Type("Lovely moths!");
        yield return visitor.Press(Key.Enter);
        visitor.Expect(_reply.Text.Contains("Lovely moths!"));
        visitor.Expect(_guestBook.Text == "");
    }

    private void Headline()
    {
        Write("title", -430, 288, 500, "The Lanternvale Gazette", title =>
        {
            (title.FontSize, title.Effect, title.EffectSize, title.EffectColor) = (40, TextEffect.Outline, 2, Ember);
            (title.Gradient, title.GradientTop, title.GradientBottom, title.Color) = (true, Color.Bytes(255, 250, 214), Color.Bytes(255, 190, 84), Color.White);
        });
        Write("date", 130, 268, 300, "Evening edition · price: one ₩ or a good story", date =>
            (date.FontSize, date.Alignment, date.Color) = (14, TextAlignment.Right, Pale));
    }

    private void Columns()
    {
        Column(-430, "Wrapped",
            "The lamplighters ask everyone to [b]please[/b] stop feeding the moths. They are already the size of geese, and last night one of them left with a hat.");
        Column(-135, "Justified",
            "Rain is promised for the upper terraces. Bring a coat, a friend, or a very large leaf; the bridge keeper rents out leaves at a [i]fair[/i] price.",
            TextAlignment.Justified);
        Column(160, "Coloured",
            "Found: [2F8A00]a green scarf[-], [0079B5]a blue one[-] and [A626C6]a purple one with [D95400]orange[-] tassels[-]. The [s]owner[/s] [u]octopus[/u] may call at [Bo] the baker's.");

        Write("chinese", -430, 50, 280, "灯笼谷的夜市今晚开张。热汤、风筝和会唱歌的茶壶，应有尽有；迷路的客人请跟着萤火虫走。");
        Write("korean", -135, 50, 280, "등불 골짜기의 야시장이 오늘 밤 열립니다. 따뜻한 국과 노래하는 주전자가 기다리고 있어요.");
        _notice = Write("notice", 160, 50, 270,
            "[[url=roleName#Marigold][0079B5]Marigold[-][/url]] seeks two brave souls and one cook. Pay: $ 25 a day. [url=openview#311][2F8A00][u]Join her party[/u][-][/url]",
            notice => notice.Symbols = Coin());
        _notice.Object.Add<UIWidgetContainer>().onClick = _ => Answer(_notice.LinkAt(UIEvents.LastHitPoint) is { } link ? $"You followed {link}." : "No link there.");
        WidgetBounds.FitCollider(_notice.Object);
    }

    private void Sizes()
    {
        var x = -430;
        foreach (var size in new[] { 12, 14, 16, 18, 20, 24, 28, 32, 36 })
        {
            // One line of writing: the letters' feet stand on the same height.
            var label = Write($"size {size}", x, -76 + (int)MathF.Round(size * 0.94f), 0, size == 12 ? "Small but readable" : $"Size {size}", label =>
                (label.FontSize, label.Overflow) = (size, Overflow.Free));
            x += label.Width + 19;
        }
    }

    private void Plates()
    {
        Plate(-352, "Level 42", Color.Bytes(179, 93, 16), TextEffect.Outline);
        Plate(-176, "Ready!", Color.Bytes(70, 110, 34), TextEffect.Outline);
        Plate(0, "Soft shadow", Color.Bytes(60, 50, 90), TextEffect.Shadow);
        Plate(176, "Long words shrink to fit", Color.Bytes(143, 96, 47), TextEffect.Outline);
        Plate(352, "1,234,567", Color.Bytes(160, 30, 20), TextEffect.Outline);
    }

    private void GuestBook()
    {
        Add<Paper>("field", -270, -200, field => (field.Width, field.Height, field.Color) = (320, 36, Color.Bytes(255, 252, 242)));
        _guestBook = new SceneObject("guest book", _sheet).Add<TextInput>();
        _guestBook.Transform.LocalPosition = new(-270, -200, 0);
        _guestBook.Object.Add<BoxCollider>().Size = new(320, 36, 0);
        Write("label", -418, -200, 296, "", label => (label.Pivot, label.Height) = (Pivot.Left, 24)).Object.SetParent(_guestBook.Object, keepWorldPose: true);
        (_guestBook.Caption, _guestBook.MaxLength) = ("Sign the guest book", 60);
        _guestBook.onSubmit = _ =>
        {
            Answer($"“{_guestBook.Text}” Thank you!");
            _guestBook.Text = "";
        };
        _reply = Write("reply", -90, -189, 520, "Click a link above, or write something.", reply => reply.Color = Pale);
    }

    private void Figures()
    {
        var font = _sheet.Add<BitmapFont>();
        font.Inks = ["1_=FFFFFF A8A8B0 3C3C48", "2_=F0FFC0 5CC02A 1D4A0E", "3_=FFE0B0 F03A28 5A0A08", "5_=E8F8FF 3C9CF0 10305C", "6_=FFF8C8 FFB020 6A3404"];
        var x = -430;
        foreach (var (code, text) in new[] { ("3_", "-1283"), ("2_", "+560"), ("6_", "Critical 9999!"), ("5_", "-42"), ("1_", "Miss") })
        {
            var label = Write(text, x, -230, 0, string.Concat(text.Select(letter => code + letter)), label =>
                (label.Overflow, label.Symbols, label.LetterSpacing, label.FontSize, label.Font) = (Overflow.Free, font, 2, 36, new("heavy", "Latin: Lato-Black.ttf | segoeuib.ttf")));
            x += label.Width + 40;
        }
    }

    private void Answer(string text) => _reply.Text = text;

    private void Column(int x, string heading, string text, TextAlignment alignment = TextAlignment.Left)
    {
        Write(heading, x, 218, 280, heading, label => (label.FontSize, label.Color) = (22, Ember));
        Write(heading + " text", x, 186, 275, text, label => label.Alignment = alignment);
    }

    private void Plate(int x, string text, Color color, TextEffect effect)
    {
        Add<Paper>("plate", x, -134, plate => (plate.Width, plate.Height, plate.Color) = (156, 44, Color.Lerp(color, Color.White, 0.25f)));
        Add<Label>(text, x, -134, label =>
            (label.Width, label.Height, label.FontSize, label.Text, label.Effect, label.EffectColor) = (140, 30, 20, text, effect, color));
    }

    private Label Write(string name, int x, int y, int width, string text, Action<Label>? style = null) => Add<Label>(name, x, y, label =>
    {
        (label.Pivot, label.Overflow, label.Width, label.Color, label.Text) = (Pivot.TopLeft, Overflow.Height, width, Ink, text);
        style?.Invoke(label);
    });

    private T Add<T>(string name, int x, int y, Action<T> set) where T : Widget, new()
    {
        var widget = new SceneObject(name, _sheet).Add<T>();
        widget.Transform.LocalPosition = new(x, y, 0);
        set(widget);
        return widget;
    }

    /// <summary>A font of a single sprite: a gold coin for "$".</summary>
    private BitmapFont Coin()
    {
        const int size = 40;
        var texture = new Texture("coin", size, size);
        for (var i = 0; i < size * size; i++)
        {
            var (x, y) = (i % size - size / 2 + 0.5f, i / size - size / 2 + 0.5f);
            var far = MathF.Sqrt(x * x + y * y);
            var gold = Color.Lerp(Color.Bytes(255, 222, 110), Color.Bytes(226, 150, 30), Math.Clamp((far > 13 ? 1 : 0) + y / size, 0, 1));
            BitConverter.TryWriteBytes(texture.Pixels.AsSpan(i * 4), gold.WithAlpha(Math.Clamp(size / 2 - far, 0, 1)).Pack());
        }
        var atlas = _sheet.Add<Atlas>();
        (atlas.Texture, atlas.PixelsPerUnit, atlas.Sprites) = (texture, 2, [new("$", 0, 0, size, size)]);
        var font = _sheet.Add<BitmapFont>();
        font.Atlas = atlas;
        return font;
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
