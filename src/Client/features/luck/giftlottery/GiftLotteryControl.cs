namespace com.game.module.GiftLottery;

public sealed partial class GiftLotteryControl : BaseControl<GiftLotteryControl>
{
    private static GiftLotteryMode Mode => GiftLotteryMode.Instance;

    public void RequestGiftLotteryBasicInfo() => Send(Module_29.write_29_96());

    /// <summary>A new list leads to its first lottery: whoever is about to buy in another stays there.</summary>
    [At(FirstEntry.GiftLottery)]
    private void AskUnlessShown()
    {
        if (GiftLotteryView.Existing is not { IsOpened: true }) RequestGiftLotteryBasicInfo();
    }

    public void RequestGiftLotteryDrawInfo() => Send(Module_29.write_29_97(Mode.curId));
    public void RequestGiftLotteryDraw(byte times) => SendAndWait(Module_29.write_29_98(Mode.curId, times));
    public void RequestGiftLotteryJoinInfo(byte page) => Send(Module_29.write_29_99(Mode.curId, page));

    private void Fun_29_96(INetData data) => Mode.UpdateGiftLotteryBasicInfoMsg(data.Read<GiftLotteryBasicInfoMsg_29_96>());
    private void Fun_29_97(INetData data) => Mode.UpdateGiftLotteryDrawInfoMsg(data.Read<GiftLotteryDrawInfoMsg_29_97>());
    private void Fun_29_98(INetData data) => IfGranted(data.Read<GiftLotteryDrawMsg_29_98>(), _ => Mode.UpdateGiftLotteryDrawMsg());
    private void Fun_29_99(INetData data) => IfGranted(data.Read<GiftLotteryJoinInfoMsg_29_99>(), Mode.UpdateGiftLotteryJoinInfoMsg);
}

internal sealed class GiftLotteryButton() : FeatureButton(BarButton.btn_GiftLottery)
{
    protected override bool IsWanted => GiftLotteryMode.Instance.ShowGiftLottery;

    protected internal override void Tick() => LongCountDown(GiftLotteryMode.Instance.GiftLotteryBasicInfoMsg.expire);
}
