namespace com.game.module.main;

/// <summary>The bar of functions at the top.</summary>
[Unbuilt]
public sealed partial class MainTopGongNengView : BaseView<MainTopGongNengView>
{
    public void ShowView(bool isShown) { }
}
