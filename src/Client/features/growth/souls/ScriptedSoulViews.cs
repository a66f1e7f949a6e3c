namespace com.game.module.Souls;

// Eating, hunting and exchanging have no panels in the game itself. These are shells for scripts to fill.

public sealed class SoulEatView : BaseView<SoulEatView>
{
    public void OpenTheView(PSoul data) { }
    public void ClickOnMove(object? Mine, object? btn, byte types, PSoul _Soul) { }
    public void OnEatCallBack() { }
}

public sealed class SoulHuntView : BaseView<SoulHuntView>;

public sealed class SoulExchangeView : BaseView<SoulExchangeView>;

public sealed class SoulMonsterItem;
