/*
 * Fills a screen with 100 slots of four widgets each, as a load for the interface. Open makes the
 * root and the panel, then calls Fill, which makes one shared atlas and has AddSlot build a slot
 * at each place that PlaceOf gives. AddSlot puts some bars into _moving, and OnStep changes their
 * fill at every step.
 */
using System.Numerics;
using Lanternvale.Engine;
using Lanternvale.Engine.UI;

namespace Lanternvale.Looks.Scenery;

/// <summary>A main screen as full as the game's: slots of four widgets around its edges, some bars always moving.</summary>
internal sealed class BusyScreen : Component
{
    private static readonly Color[] Colors = [Color.Bytes(222, 120, 84), Color.Bytes(120, 170, 96), Color.Bytes(96, 140, 200), Color.Bytes(226, 184, 84)];

    private const int Slots = 100;
    private readonly List<Sprite> _moving = [];

    public static void Open()
    {
        var panel = new SceneObject("main screen", UIRoot.Create().Object).Add<Panel>();
        panel.Object.Add<BusyScreen>().Fill();
    }

    protected override void OnStep()
    {
        // The sine is brought from -1..1 to 0..1. Adding i shifts each bar by one radian, so they
        // do not move in step.
        for (var i = 0; i < _moving.Count; i++)
            _moving[i].FillAmount = 0.5f + 0.5f * (float)Math.Sin(Clock.Time * 2 + i);
    }

    private void Fill()
    {
        var atlas = Object.Add<Atlas>();
        atlas.Texture = BuiltInPictures.SoftDisc;
        // "plain" is a 4 by 4 cut from the middle of the disc, so bars and grounds can share the
        // disc's texture.
        atlas.Sprites = [new("disc", 0, 0, 64, 64), new("plain", 30, 30, 4, 4)];
        // Slot 0 lies at (-437, 294) and slot 79 at (437, -244). From 80 on, each four slots share
        // a height, two at each side, so slot 99 lies at (437, -44).
        for (var i = 0; i < Slots; i++) AddSlot(atlas, i, PlaceOf(i));
    }

    /// <summary>Two rows at the top, two at the foot, the rest in columns at both sides.</summary>
    private static Vector2 PlaceOf(int i) => i switch
    {
        < 40 => new(i % 20 * 46 - 437, 294 - i / 20 * 50),
        < 80 => new(i % 20 * 46 - 437, -294 + (i - 40) / 20 * 50),
        _ => new((i % 4 < 2 ? -437 : 391) + i % 2 * 46, 180 - (i - 80) / 4 * 56),
    };

    private void AddSlot(Atlas atlas, int index, Vector2 place)
    {
        var slot = new SceneObject("slot", Object);
        slot.Transform.LocalPosition = new(place, 0);
        AddSprite(slot, atlas, "plain", 0, 42, 42, 0, Color.Bytes(48, 38, 50, 200));
        AddSprite(slot, atlas, "disc", 1, 38, 38, 4, Colors[index % Colors.Length]);
        var bar = AddSprite(slot, atlas, "plain", 2, 38, 4, -17, Color.Bytes(255, 236, 170));
        (bar.Kind, bar.FillStyle) = (SpriteKind.Filled, FillStyle.Horizontal);
        // Every tenth slot has a moving bar, 10 of the 100; the other bars are left alone after
        // this.
        if (index % 10 == 0) _moving.Add(bar);

        var count = new SceneObject("count", slot).Add<Label>();
        (count.Depth, count.FontSize, count.Overflow, count.Text) = (3, 12, Overflow.Free, (index * 37 % 99 + 1).ToString());
        count.Transform.LocalPosition = new(0, -8, 0);
    }

    private static Sprite AddSprite(SceneObject slot, Atlas atlas, string name, int depth, int width, int height, float y, Color color)
    {
        var sprite = new SceneObject(name, slot).Add<Sprite>();
        (sprite.Atlas, sprite.SpriteName, sprite.Depth, sprite.Width, sprite.Height, sprite.Color) = (atlas, name, depth, width, height, color);
        sprite.Transform.LocalPosition = new(0, y, 0);
        return sprite;
    }
}
