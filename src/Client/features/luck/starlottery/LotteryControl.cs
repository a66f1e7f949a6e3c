namespace com.game.module.StarLottery;

/// <summary>The game never makes it, and its numbers belong to the exchange. The handlers are there for a script to replace.</summary>
[At]
public sealed partial class LotteryControl : BaseControl<LotteryControl>
{
    private void Fun_16_1(INetData data) { }

    [AddedLater]
    private void Fun_16_2(INetData data) { }

    [AddedLater]
    private void Fun_16_3(INetData data) { }
}
