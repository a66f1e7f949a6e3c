namespace com.game.module.LuckDraw;

/// <summary>The lucky draw.</summary>
[Unbuilt]
public sealed partial class LuckDrawView : BaseView<LuckDrawView>
{
    public int trumpCount, mountCount, elfCount;
}
