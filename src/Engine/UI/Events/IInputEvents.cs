using System.Numerics;

namespace Lanternvale.Engine.UI;

/// <summary>
/// What the interface tells the components of an object that is touched, pointed at or holds the keyboard. Drags and the wheel go to
/// the nearest object upwards that takes them, so a list scrolls when one of its rows is dragged.
/// </summary>
public interface IInputEvents
{
    void OnPress(bool pressed) { }
    void OnClick() { }
    void OnDoubleClick() { }
    void OnHover(bool over) { }

    /// <summary>The object gains or loses the keyboard.</summary>
    void OnSelect(bool selected) { }

    /// <summary>Text typed while selected.</summary>
    void OnInput(string text) { }

    /// <summary>A key that went down, or repeats while held, while selected.</summary>
    void OnKey(Key key) { }

    void OnSubmit() { }

    bool TakesScroll => false;
    void OnScroll(float delta) { }

    /// <summary>Asked once, when a press has moved a little: which way, in pixels.</summary>
    bool TakesDrag(Vector2 way) => false;
    void OnDragStart() { }

    /// <summary>Movement in pixels since the last call.</summary>
    void OnDrag(Vector2 delta) { }
    void OnDragEnd() { }

    /// <summary>Another object was dragged here and let go.</summary>
    void OnDrop(SceneObject dragged) { }
}
