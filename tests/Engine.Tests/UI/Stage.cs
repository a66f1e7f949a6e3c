/*
 * Gives interface tests a scene and a simulated hand. The hand methods change the headless input
 * and then run App.Step, since input takes effect only when a frame reads it. Pointer position and
 * button state persist between calls, so a press lasts until Release and moving in between is a
 * drag.
 */
using System.Numerics;
using Lanternvale.Engine;
using Lanternvale.Engine.UI;

namespace Lanternvale.Tests.UI;

/// <summary>An interface root with a window on it, and a hand that points, presses and drags.</summary>
internal sealed class Stage
{
    /// <summary>
    /// Initialisers run from top to bottom, so the platform has started before the root is created,
    /// and the constructor then hangs the window on that root.
    /// </summary>
    public Headless Platform { get; } = Headless.Start();
    public UIRoot Root { get; } = UIRoot.Create();
    public Panel Window { get; }

    public Stage() => Window = AddPanel("window", Root.Object);

    public Panel AddPanel(string name, SceneObject parent, int depth = 0)
    {
        var panel = new SceneObject(name, parent).Add<Panel>();
        panel.Depth = depth;
        return panel;
    }

    public SceneObject Add(string name, float x = 0, float y = 0, SceneObject? parent = null)
    {
        var added = new SceneObject(name, parent ?? Window.Object);
        added.Transform.LocalPosition = new(x, y, 0);
        return added;
    }

    /// <summary>A widget that can be touched, with a component on it.</summary>
    public T AddTouchable<T>(string name, float x = 0, float y = 0, int width = 100, int height = 40, SceneObject? parent = null) where T : Component, new()
    {
        var added = Add(name, x, y, parent);
        var sprite = added.Add<Sprite>();
        sprite.Width = width;
        sprite.Height = height;
        // The collider gets the sprite's size, so what can be touched matches what is drawn. The
        // component T comes last and finds both in place.
        added.Add<BoxCollider>().Size = new(width, height, 0);
        return added.Add<T>();
    }

    /// <summary>
    /// Projects through the camera that draws the target's layer and fails if there is none. The
    /// offsets are interface units and are turned into pixels.
    /// </summary>
    public static Vector2 PixelOf(SceneObject target, float unitsRight = 0, float unitsUp = 0)
    {
        var at = Camera.ForLayer(target.Layer)!.WorldToScreen(target.Transform.Position);
        return new Vector2(at.X, at.Y) + new Vector2(unitsRight, unitsUp) * UIRoot.PixelsPerUnit;
    }

    public void Point(Vector2 pixels) { Platform.Input.Pointer = pixels; App.Step(); }

    public void Press(Vector2 pixels)
    {
        Platform.Input.Pointer = pixels;
        Platform.Input.PointerHeld = true;
        App.Step();
    }

    public void Release()
    {
        Platform.Input.PointerHeld = false;
        App.Step();
    }

    /// <summary>
    /// Touches whatever lies on top at the target's centre, which need not be the target.
    /// </summary>
    public void Click(SceneObject target)
    {
        Press(PixelOf(target));
        Release();
    }

    /// <summary>Presses on an object and moves by some interface units in steps, without letting go.</summary>
    public void Drag(SceneObject target, float unitsRight, float unitsUp, int steps = 4)
    {
        // Taken once before the press, so the path stays straight even if the target follows the
        // pointer. With 300 units and 4 steps, each step moves 75.
        var from = PixelOf(target);
        Press(from);
        for (var i = 1; i <= steps; i++) Point(from + new Vector2(unitsRight, unitsUp) * UIRoot.PixelsPerUnit * i / steps);
    }

    public void Wait(float seconds)
    {
        // A fraction of a frame counts as a whole one: 1.5 frames give two steps.
        for (var i = 0; i < seconds * Clock.FramesPerSecond; i++) App.Step();
    }
}
