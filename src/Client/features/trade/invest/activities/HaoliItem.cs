using static com.game.module.Invest.InvestPlanMode;

namespace com.game.module.Invest;

/// <summary>One tier of a super gift. Its button buys it, or claims what was paid for.</summary>
[InTemplate(InvestPlanMainView.Url, "haoli/items/grid/item")]
public sealed partial class HaoliItem : ListRow
{
    private const int Slots = 4;

    [Child("condition")] private Label labName;
    [Child("value")] private Label labPrice;
    [Child("email")] private Label labNumTip;
    [Child] private RewardStrip rewards;
    [Child("btn_get")] private Button btnGet;
    [Child] private SceneObject sellout;

    private PSuperGift gift = null!;
    private PSuperGiftData giftData = null!;

    private string productName => gift.subdesc.Split('|', StringSplitOptions.RemoveEmptyEntries).ElementAtOrDefault(giftData.index) ?? Word("HaoliItem_300");

    public void SetData(PSuperGift gift, PSuperGiftData data)
    {
        this.gift = gift;
        giftData = data;
        labName.Text = productName;
        labPrice.Text = data.value + Word(gift.type == BUY_TYPE_DIAMAND ? "HaoliItem_100" : "HaoliItem_200");
        labNumTip.Text = Word("HaoliItem_400", data.vip, Math.Max(0, data.limit - data.count), data.limit);
        sellout.SetActive(data.count > data.limit);
        btnGet.SetActive(data.count <= data.limit);
        btnGet.label!.Text = Word(data.state == STATE_CAN_BUY ? "HaoliItem_500" : "HaoliItem_600");
        rewards.Show(data.reward.Take(Slots));
    }

    public void GetOnClick(SceneObject? go)
    {
        if (giftData.state != STATE_CAN_BUY || gift.type != BUY_TYPE_PAY)
            InvestPlanControl.Instance.GetHaoliReward(gift.id, giftData.index);
        else if (giftData.count < giftData.limit) GoToPay();
        else MessageManager.ShowError(Word("HaoliItem_700"));
    }

    public void GoToPay() => PayView.Instance.GoToPay((int)giftData.value, (int)giftData.value, "1", productName, false);

    /// <summary>One after the other.</summary>
    public void RewardOk()
    {
        foreach (var reward in giftData.reward) CommonNewItemsAlertView.Instance.Show([reward]);
    }

    /// <summary>A place for scripts, when a tier has been paid for.</summary>
    public void BuyOk() { }

    protected override void Init() => btnGet.onClick = GetOnClick;
}
