namespace com.game.Public.core;

/// <summary>The pattern for new panels: copy it, name the template, fill in what the panel needs and drop the rest.</summary>
public sealed class TemplateBaseView : BaseView<TemplateBaseView>
{
    public override string url => "";
    public override bool isDestroy => true;
    public override ViewLayer layerType => ViewLayer.MiddleLayer;

    protected override void Init() { }
    protected override void HandleAfterOpenView() { }
    protected override void HandleBeforeCloseView() { }
    public override void Destroy() { }
}
