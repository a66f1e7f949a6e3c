namespace com.game.module.Tips;

// Doors for tips that downloaded scripts bring: they replace these methods, and show panels of their own.

/// <summary>Passed on to the script as a number.</summary>
public enum PowerTipsType;

public sealed class PowerTipsView : BaseView<PowerTipsView>
{
    public void openViewByPPower(PPower power, PopupRule rule, float clickX, float clickY, int type) { }
}

public sealed class SoulTipsView : BaseView<SoulTipsView>
{
    public void openView(object? Mine, PSoul data, PopupRule rule, uint repos, uint SysType, float clickX, float clickY) { }
}

public sealed class TipsView : Singleton<TipsView>;

public sealed class TabView : BaseView<TabView>;
