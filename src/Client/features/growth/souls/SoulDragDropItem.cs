namespace com.game.module.Souls;

/// <summary>Marks a slot on which souls may be dropped.</summary>
public sealed class SoulDragDropSurface : Component;

/// <summary>Tells where a soul was dropped. The <see cref="DragItem"/> beside it carries the soul, and always brings it home: the rest is the server's.</summary>
public sealed class SoulDragDropItem : Component, IInputEvents
{
    public Action<SceneObject>? onDragSoulEnd;

    public bool isOnDrop => Get<DragItem>() is { IsCarried: true };

    public void Allow(bool canBeCarried) => Get<DragItem>()?.Enabled = canBeCarried;

    /// <summary>The one below the pointer hears of a drop, and tells the one that is carried.</summary>
    public void OnDrop(SceneObject dragged) => dragged.Get<SoulDragDropItem>()?.OnDragDropRelease(Object);

    public void OnDragDropRelease(SceneObject? surface)
    {
        if (isOnDrop && surface?.GetAbove<SoulDragDropSurface>() is { } marker) onDragSoulEnd?.Invoke(marker.Object);
    }
}
