/*
 * Measures the interface engine with no game behind it. MeasureCopy comes first with a start and a
 * root of its own; Run then starts the engine again and builds its panels from two made-up
 * sprites. The small panel is hidden and shown for one figure and destroyed before the large one
 * is built, so the steady figure covers the large panel alone.
 */
using Lanternvale.ContentBuilder;
using Lanternvale.Engine;
using Lanternvale.Engine.UI;

namespace Lanternvale.Bench;

/// <summary>Opening a panel of 200 widgets that was open before, and a steady main screen of 400, without a window.</summary>
public static class PanelBench
{
    public static void Run()
    {
        MeasureCopy();
        Headless.Start();
        var root = UIRoot.Create().Object;
        var atlas = new SceneObject("art").Add<Atlas>();
        atlas.Texture = new("art", 64, 64);
        atlas.Sprites = [new("frame", 0, 0, 16, 16, new(4, 4, 4, 4)), new("icon", 16, 0, 16, 16)];

        var panel = Make(root, atlas, buttons: 50);
        Frame();
        // Each timed run holds two frames, one with the panel hidden and one with it back, so the
        // cost of hiding is in the figure as well.
        Figure.Print("panel.open", Figure.BestOf(20, () =>
        {
            panel.SetActive(false);
            Frame();
            panel.SetActive(true);
            Frame();
        }), "ms");
        panel.Destroy();

        Make(root, atlas, buttons: 100);
        // These frames take the work of building the panel, which would otherwise fall into the
        // steady figure.
        for (var i = 0; i < 100; i++) Frame();
        Figure.Print("panel.steady", Figure.BestOf(100, Frame), "ms");
    }

    /// <summary>The bag, from its template into the running interface.</summary>
    private static void MeasureCopy()
    {
        Headless.Start();
        var template = (SceneObject)Bundle.Open(Path.Combine(Content.Folder, "UI/Bag/BagView.assetbundle")).Main!;
        var root = UIRoot.Create().Object;
        // Destroying the copy is timed too, and it keeps the root from filling up over the 30
        // runs.
        Figure.Print("panel.copy", Figure.BestOf(30, () => SceneObject.Copy(template, root).Destroy()), "ms");
    }

    private static void Frame()
    {
        App.Step();
        App.Draw();
    }

    /// <summary>Buttons of four widgets each.</summary>
    private static SceneObject Make(SceneObject root, Atlas atlas, int buttons)
    {
        var panel = new SceneObject("panel", root);
        panel.Add<Panel>();
        for (var i = 0; i < buttons; i++)
        {
            var button = new SceneObject($"button {i}", panel);
            // Twenty buttons to a row, 45 apart: button 25 is column 5 of row 1 and lies at -205,
            // -155.
            button.Transform.LocalPosition = new(i % 20 * 45 - 430, i / 20 * 45 - 200, 0);
            button.Add<BoxCollider>().Size = new(40, 40, 0);
            // Three sprites and the label below make the four widgets. Background and highlight
            // share the sliced frame, whose borders of 4 keep their size when it is stretched from
            // 16 to 40.
            foreach (var part in (string[])["background", "highlight", "icon"])
            {
                var sprite = new SceneObject(part, button).Add<Sprite>();
                sprite.Atlas = atlas;
                sprite.SpriteName = part == "icon" ? part : "frame";
                sprite.Width = 40;
                sprite.Height = 40;
                sprite.Kind = part == "icon" ? SpriteKind.Simple : SpriteKind.Sliced;
            }
            new SceneObject("label", button).Add<Label>().Text = $"Item {i}";
            button.Add<Button>();
        }
        return panel;
    }
}
