namespace com.game.module.Tips;

/// <summary>A pop-up before all panels that stands beside what was pressed, and is as large as its frame.</summary>
public abstract class TipView<T> : BaseView<T> where T : TipView<T>, new()
{
    public override ViewLayer layerType => ViewLayer.TopUILabyer;
    public override bool IsAdaptive => true;
    public override ViewTraits traits => ViewTraits.LeavesKeys;

    protected abstract Sprite Frame { get; }

    /// <summary>It stays when the finger lifts, and so needs its close button.</summary>
    protected bool Stays => popupRule == PopupRule.B_ManualRule;

    protected override float GetPanelWidth() => Frame.Width;
    protected override float GetPanelHeight() => Frame.Height;

    protected void OpenAt(PopupRule rule, float x, float y)
    {
        popupRule = rule;
        SetClickWorldPos(x, y);
        OpenView();
    }

    protected void CloseOn(params ReadOnlySpan<UIWidgetContainer> widgets)
    {
        foreach (var widget in widgets) widget.onClick += _ => CloseView();
    }

    /// <summary>Lets the frame end at a height of the tip, and keeps the whole in the middle.</summary>
    protected void EndFrameAt(float y)
    {
        var height = (int)MathF.Ceiling(Frame.Transform.Y - y);
        var rise = (height - Frame.Height) / 2f;
        Frame.Height = height;
        foreach (var child in gameObject!.Children) child.Transform.Y += rise;
    }
}

/// <summary>What the tips do with their widgets again and again.</summary>
internal static class TipLayout
{
    extension(Transform place)
    {
        public float Y { get => place.LocalPosition.Y; set => place.LocalPosition = place.LocalPosition with { Y = value }; }
    }

    /// <summary>Where a label ends that hangs from its top.</summary>
    public static float Bottom(this Label label) => label.Transform.Y - label.Height;

    public static void Light(this Sprite[] stars, int lit)
    {
        foreach (var (i, star) in stars.Index()) star.SpriteName = i < lit ? "star02" : "star01";
    }

    public static string InQuality(this string name, int quality) => StringUtils.Format(GoodsConst.ConvertColorFormat(quality, true), name);

    /// <summary>The slot of a tip shows a kind of goods, and has no tip of its own.</summary>
    public static void ShowKind(this ItemContainer slot, uint goodsId)
    {
        slot.setTipsActive(false);
        slot.setGoods(goodsId, 0);
        slot.SetBind(0);
        slot.updateGoodsSprite();
    }
}
