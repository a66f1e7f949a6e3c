namespace com.game.Public.core;

/// <summary>What most panels are: a window in the middle band, thrown away when it closes.</summary>
public abstract class WindowView<T> : BaseView<T> where T : WindowView<T>, new()
{
    public override ViewLayer layerType => ViewLayer.MiddleLayer;
    public override bool isDestroy => true;
}
