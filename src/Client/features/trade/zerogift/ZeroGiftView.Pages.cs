using static com.game.module.Recharge.OfferState;

namespace com.game.module.ZeroGift;

// The offer, and the row of an instalment.
public sealed partial class ZeroGiftView
{
    /// <summary>Its time runs from when the list came: each list brings new records.</summary>
    private PZeroGift? counted;

    /// <summary>What has been earned or paid for can be claimed even after the offer has run out.</summary>
    private void ShowOffer(PZeroGift gift)
    {
        var (isDue, isOver) = (gift.state == Claimable, gift.remianTime == 0);
        timeLine.SetActive(!isOver);
        if (gift != counted)
            WhileOpen.CountDown(timeLeft, Deadline.In(gift.remianTime, ClockKind.Game), left => isOver ? Word("ZeroGiftView_100") : TimeUtil.GetCountdown(left));
        counted = gift;
        dot.SetActive(isDue);
        bottom_btn_get.isEnabled = isDue || !isOver;
        bottom_btn_get.label!.Text = Word(IsFree
            ? isOver ? "ZeroGiftView_600" : isDue ? "ZeroGiftView_200" : "ZeroGiftView_300"
            : isDue ? "ZeroGiftView_500" : isOver ? "ZeroGiftView_700" : "ZeroGiftView_400");
        itemGrid.Show(gift.zeroReward);
        itemBig.Show(gift.returnReward.Take(1));
        foreach (var slot in itemGrid.Slots.Concat(itemBig.Slots)) slot.setItemCount(slot.itemCount(), forceShow: true);
    }

    private void TakeOffer()
    {
        isOperation = true;
        if (Mode.GiftOf(currentType) is { state: Claimable }) Control.GetGiftZeroGetActiveRewardMsg(currentType);
        else if (IsFree) CloseView();
        else Control.GetGiftZeroBuyMsg(currentType);
    }

    private void ShowInstalment(ClaimRow row, PZeroReturn instalment)
    {
        row.Stripe();
        row.Text("nameLabel", instalment.num);
        row.Text("timeLabel", Word("ZeroGiftView_1400", instalment.day));
        row.Get<ItemContainer>("icon").Show(instalment.goodsId);
        row.Show("hhhd", instalment.state == Claimable);
        row.Show(ToClaim(instalment.state), () =>
        {
            isOperation = true;
            Control.GetGiftZeroGetReturnRewardMsg(currentType, instalment.day);
        });
        row.Text("btn_get/label", Word(instalment.state == Claimed ? "ZeroGiftView_1500" : "ZeroGiftView_1600"));
    }
}
