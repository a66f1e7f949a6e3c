namespace com.game.module.Wardrobe;

/// <summary>A small window over the wardrobe, which lies in the wardrobe's template.</summary>
public abstract class ClosetPopup<T> : BaseView<T> where T : ClosetPopup<T>, new()
{
    public override ViewLayer layerType => ViewLayer.TopLayer;
    public override ViewType viewType => ViewType.CityView;

    protected static ClosetMode Mode => ClosetMode.Instance;
}
