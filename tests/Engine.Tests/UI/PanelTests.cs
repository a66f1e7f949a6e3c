/*
 * Checks how panels gather widgets into draw calls and in what order other renderers come between
 * them. Tests place pictures with the PanelBuilding helpers, and DrawCalls runs one frame and
 * reads the counter of the headless graphics. Widgets can share a call when they have one texture
 * and nothing with another texture lies between them, so the count reveals both the batching and
 * what was left out.
 */
using System.Numerics;
using Lanternvale.Engine;
using Lanternvale.Engine.UI;

namespace Lanternvale.Tests.UI;

public class PanelTests
{
    private readonly Headless _platform = Headless.Start();
    private readonly Panel _panel = UIRoot.Create().Object.AddPanel("panel");

    /// <summary>
    /// Steps first so that changes are taken up, then resets the counters, so that only what
    /// App.Draw does is counted.
    /// </summary>
    private int DrawCalls()
    {
        App.Step();
        _platform.Graphics.ResetCounters();
        App.Draw();
        return _platform.Graphics.DrawCalls;
    }

    [Fact]
    public void Widgets_with_one_picture_share_a_draw_call_unless_another_lies_between()
    {
        var (wood, glass) = (new Texture("wood", 4, 4), new Texture("glass", 4, 4));
        var first = _panel.Object.AddPicture(wood, x: 0);
        var middle = _panel.Object.AddPicture(glass, x: 200);
        // The two wooden pictures share a call across the glass one, because at 0, 200 and 400
        // none of them overlap.
        var last = _panel.Object.AddPicture(wood, x: 400);
        Assert.Equal(2, DrawCalls());

        middle.Transform.LocalPosition = new(350, 0, 0); // now the last one lies over it
        Assert.Equal(3, DrawCalls());
        // Depth 5 lifts the glass above both wooden pictures, which can then share a call again.
        middle.Depth = 5;
        Assert.Equal(2, DrawCalls());

        glass.Unload();
        Assert.Equal(1, DrawCalls());
        first.Object.Destroy();
        last.Object.SetActive(false);
        Assert.Equal(0, DrawCalls());
    }

    [Fact]
    public void A_widget_follows_its_object_to_another_panel()
    {
        var widget = _panel.Object.AddPicture(new Texture("wood", 4, 4), x: 0);
        var other = _panel.Object.Parent!.AddPanel("other");
        widget.Object.SetParent(other.Object);
        // Holds right after SetParent, without a frame in between.
        Assert.Same(other, widget.Panel);
        Assert.Equal([widget], other.Widgets);
        Assert.Empty(_panel.Widgets);

        other.Enabled = false; // the panel goes, its object stays: nothing above draws the widget
        Assert.Equal(0, DrawCalls());
        other.Enabled = true;
        Assert.Equal(1, DrawCalls());
    }

    [Fact]
    public void A_hidden_widget_leaves_the_picture_although_somebody_has_asked_for_the_widgets_first()
    {
        var widget = _panel.Object.AddPicture(new Texture("wood", 4, 4), x: 0);
        Assert.Equal(1, DrawCalls());
        widget.Object.SetActive(false);
        // Reading the list must not use up the news that a widget has gone; otherwise the drawing
        // that follows would still show the old picture.
        Assert.Empty(_panel.Widgets);
        Assert.Equal(0, DrawCalls());
    }

    [Fact]
    public void A_sprite_that_the_atlas_lacks_is_told_once()
    {
        var told = new List<string>();
        void Note(string text, string stack, LogKind kind) => told.Add(text);
        Log.Written += Note;
        // Two sprites ask for the missing "lamp" but give one message, the empty name gives none,
        // and only "moth" is drawn.
        foreach (var name in (string[])["lamp", "lamp", "", "moth"])
        {
            var sprite = new SceneObject("icon", _panel.Object).Add<Sprite>();
            // The first round adds the atlas to the panel's object and later rounds find it there,
            // which is why the message calls it 'panel'.
            sprite.Atlas = _panel.Get<Atlas>() ?? _panel.Object.Add<Atlas>();
            sprite.SpriteName = name;
            sprite.Atlas.Texture ??= new("art", 4, 4);
            sprite.Atlas.Sprites = [new("moth", 0, 0, 4, 4)];
        }
        Assert.Equal(1, DrawCalls());
        Log.Written -= Note;
        Assert.Equal(["the atlas 'panel' has no sprite 'lamp' for 'icon'"], told);
    }

    /// <summary>
    /// Notes how many draw calls came before its own. Since DrawCalls resets the counter, this is
    /// its place within the frame, and -1 means it was not drawn.
    /// </summary>
    private sealed class Sparkle : Renderer
    {
        public int DrawnAfter = -1;
        protected override void Draw(IGraphics graphics, Camera camera) => DrawnAfter = ((HeadlessGraphics)graphics).DrawCalls;
    }

    [Fact]
    public void An_effect_is_drawn_just_above_the_widget_behind_it()
    {
        _panel.Object.AddPicture(new Texture("wood", 4, 4), x: 0);
        var slot = _panel.Object.AddPicture(new Texture("slot", 4, 4), x: 0);
        _panel.Object.AddPicture(new Texture("number", 4, 4), x: 0);
        var sparkle = new SceneObject("sparkle", slot.Object).Add<Sparkle>();
        var control = sparkle.Object.Add<UIRQControl>();
        DrawCalls();
        DrawCalls();
        // The three pictures lie on one spot with different textures, so each costs a call. A
        // count of 2 means after the wood and the slot and before the number.
        Assert.Equal((slot, 2), (control.bg, sparkle.DrawnAfter));

        // A value set by hand overrides the place taken from the widget, and just one call now
        // precedes the effect.
        control.SpecifiedRQ = 3001;
        DrawCalls();
        Assert.Equal(1, sparkle.DrawnAfter);
    }

    [Fact]
    public void A_model_follows_its_widget_from_the_first_drawing_on()
    {
        var first = _panel.Object.AddPicture(new Texture("wood", 4, 4), x: 0);
        var backdrop = _panel.Object.AddPicture(new Texture("light", 4, 4), x: 0);
        _panel.Object.AddPicture(new Texture("name", 4, 4), x: 0);
        var model = new SceneObject("model", backdrop.Object).Add<Sparkle>();
        // Gives the model its widget's layer, so that the same camera draws both.
        model.Object.Layer = backdrop.Object.Layer;
        model.OverWidget = backdrop;
        DrawCalls();
        Assert.Equal(2, model.DrawnAfter);

        // With one picture fewer below the backdrop the model must move down from 2 to 1 within
        // the same frame.
        first.Enabled = false;
        DrawCalls();
        Assert.Equal(1, model.DrawnAfter);
    }

    [Fact]
    public void Steady_panels_allocate_nothing()
    {
        var wood = new Texture("wood", 4, 4);
        for (var i = 0; i < 400; i++) _panel.Object.AddPicture(wood, x: i);
        // These frames let buffers grow to their final size before the measurement starts.
        for (var i = 0; i < 3; i++) DrawCalls();
        var before = GC.GetAllocatedBytesForCurrentThread();
        for (var i = 0; i < 10; i++)
        {
            // Moving the panel keeps the frames from being mere repeats. The limit is exactly
            // zero, so even a small allocation in DrawCalls itself would break the test.
            _panel.Transform.LocalPosition = new(i, 0, 0);
            DrawCalls();
        }
        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);
    }
}

/// <summary>
/// Short ways to build a scene, shared with the label and text input tests.
/// </summary>
internal static class PanelBuilding
{
    public static Panel AddPanel(this SceneObject parent, string name) => new SceneObject(name, parent).Add<Panel>();

    /// <summary>
    /// Sets no size, so the pictures keep their default one, which is wide enough for two of them
    /// 50 units apart to overlap.
    /// </summary>
    public static Picture AddPicture(this SceneObject parent, Texture texture, float x)
    {
        var picture = new SceneObject("picture", parent).Add<Picture>();
        picture.Texture = texture;
        picture.Transform.LocalPosition = new(x, 0, 0);
        return picture;
    }
}
