using System.Numerics;

namespace Lanternvale.Engine.UI;

/// <summary>A press of the pointer, from going down to coming up. Places are pixels from the bottom left.</summary>
public sealed class Touch
{
    public Vector2 Start { get; internal set; }
    public Vector2 Position { get; internal set; }

    /// <summary>Movement in the last frame.</summary>
    public Vector2 Delta { get; internal set; }

    /// <summary>What lay under the pointer when it went down; none where there was no interface.</summary>
    public SceneObject? Pressed { get; internal set; }

    /// <summary>What takes the drag, once the pointer has moved.</summary>
    public SceneObject? Dragged { get; internal set; }

    public bool HasMoved { get; internal set; }

    /// <summary>Coming up over the same object makes a click, unless someone has called it off.</summary>
    public bool IsClick { get; private set; } = true;

    public void CancelClick() => IsClick = false;

    internal void Begin(Vector2 at, SceneObject? pressed)
    {
        Start = at;
        Position = at;
        Delta = default;
        Pressed = pressed;
        Dragged = null;
        HasMoved = false;
        IsClick = true;
    }
}
