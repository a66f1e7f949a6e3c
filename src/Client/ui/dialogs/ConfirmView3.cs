namespace com.game.module.Confirm;

/// <summary>The tower's question: on to the next floor? It shows the medal that waits there.</summary>
public sealed partial class ConfirmView3 : ConfirmView
{
    protected override string url => "UI/Confirm/ConfirmView3.assetbundle";
    protected override ViewLayer layerType => ViewLayer.TopLayer;
}
