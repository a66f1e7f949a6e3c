namespace com.game.Public.core;

/// <summary>The pattern for new panels: copy it, name the template, fill in what the panel needs and drop the rest.</summary>
public sealed class TemplateBaseView : WindowView<TemplateBaseView>
{
    public override string url => "";

    protected override void Init() { }
    protected override void HandleAfterOpenView() { }
    protected override void HandleBeforeCloseView() { }
    public override void Destroy() { }
}
