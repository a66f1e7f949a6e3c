using com.game.module.test;

namespace com.game.module.RefinePlace;

/// <summary>The manor's furnace. What it does is told in the script "refineplace".</summary>
[Guide(UIGuideConst.UI_GUIDE_ZIFU)]
public sealed class ZiFuView : ScriptPanel<ZiFuView>
{
    public ZiFuView() => AskScriptsFor(nameof(ZiFuView));
}
