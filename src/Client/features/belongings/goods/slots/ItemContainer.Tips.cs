namespace com.game.module.Goods;

// The tip that tells of the item: for equipment it opens on a click, for anything else while the slot is pressed.
public sealed partial class ItemContainer
{
    private const float LongPress = 0.35f;

    public bool isShowTipsForLongPress, isCanShowTips = true, equipTipsModeClick = true;

    /// <summary>The buttons of the equipment tip.</summary>
    public EquiptTipsState equiptTipsState;

    private bool _tipsActive = true, isShowTipNow;
    private int i_TipsStyle;
    private Timer? pendingTip;

    /// <summary>Whether filling the slot gives it a tip.</summary>
    public void setTipsActive(bool value) => _tipsActive = value;

    /// <summary>Only medals have styles.</summary>
    public void SetTipsStyle(int v) => i_TipsStyle = v;

    public void TryOpenTips()
    {
        if (!isCanShowTips) return;
        if (isShowTipsForLongPress) Timers.Replace(ref pendingTip, LongPress, ShowGoodsTipsNow);
        else ShowGoodsTipsNow();
    }

    public void ShowGoodsTipsNow()
    {
        isShowTipNow = true;
        TipsManager.Instance.ShowGoodsTips(GoodsId, this, PopupRule.A_AutoRule, _goodsInfo, i_TipsStyle);
    }

    /// <summary>The press has ended. Tells whether it had opened a tip.</summary>
    public bool SetTipsClose()
    {
        CancelTips();
        var wasShown = isShowTipNow;
        isShowTipNow = false;
        return wasShown;
    }

    private void CancelTips() => pendingTip?.Cancel();

    private void BindTips()
    {
        if (_tipsActive) TipsManager.Instance.openTipsByGoodsId(GoodsId, this, PopupRule.A_AutoRule);
    }
}
