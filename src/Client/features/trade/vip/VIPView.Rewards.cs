namespace com.game.module.Vip;

// With these a script turns the gift for sale into a reward that is claimed. The window itself uses none of them.
public sealed partial class VIPView
{
    private bool IsReached => MeVo.instance.vip >= currentShownVipLevel;

    public void initItems()
    {
        if (showGiftVo is { } gift) GiftSlots.Show(items, gift, Slots);
    }

    public void SetButtonStatus()
    {
        var isClaimed = IsReached && Model.awardState.Contains((byte)currentShownVipLevel);
        btnGet.isEnabled = !isClaimed;
        btnGet.label!.Text = IsReached ? Word(isClaimed ? "FirstPayView_500" : "FirstPayView_400") : FirstPayView.Invitation((uint)currentShownVipLevel);
    }

    public void onGetClicked(SceneObject? go)
    {
        if (IsReached)
        {
            Mall.nextipGiftVo = showGiftVo;
            MallControl.Instance.GetFirstPayReward((byte)currentShownVipLevel);
            if (Model.canGet is [.., var highest]) updateVipDescription(highest);
        }
        else if (!LoginMode.Instance.PaymentOpened) MessageManager.Show(Word("FirstPayView_100"));
        else
        {
            Mall.isPay = true;
            MallMainView.Instance.OpenView();
            CloseView();
        }
    }

    /// <summary>A place for scripts, when the reward of a level has been claimed.</summary>
    public void updateAwardState(byte vipLevel) { }

    public void UpdateHHHD1() => ShowArrowDots(Model.canGet.ConvertAll(static level => (int)level));
}
