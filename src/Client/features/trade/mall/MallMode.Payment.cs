namespace com.game.module.Mall;

// What the player has paid for with real money, and the gifts for the first times.
public sealed partial class MallMode
{
    public enum FirstPayStatus { CANNOT = 1, CANGET, HASGET }

    private const int MonthCard = 2, FirstPayTaken = 3, FirstChargeStages = 3;

    /// <summary>The amounts that have been bought; each is the key of its row.</summary>
    public List<uint> moneyList { get; private set; } = [];

    public int mouthCardLeftDay { get; private set; }

    /// <summary>The stores' product codes by price.</summary>
    private List<PKeyString> goodsCodeInfo = [], goodsCodeInfo2 = [];

    /// <summary>A payment has come in during this run: offers stop popping up.</summary>
    public bool IsPay { get; set; }

    /// <summary>The recharge window is to open on its tab for topping up.</summary>
    public bool isPay { get; set; }

    public int isGetFirstPay { get; private set; } = 1;

    /// <summary>The VIP gift to show or claim next; that of level 0 is the gift for the first payment.</summary>
    public SysVipGiftVo? nextipGiftVo { get; set; }

    public GiftInitalChargeMsg_29_76? m_InitalInfo { get; private set; }

    /// <summary>The player has pressed the main screen's button for the first payment.</summary>
    public bool ClickFirstPay { get; set; }

    /// <summary>A month card alone is no first payment.</summary>
    public bool IsFirstPay => moneyList switch
    {
        [] => false,
        [var only] => BaseDataMgr.instance.Find<SysPay>(only)?.type != MonthCard,
        _ => true,
    };

    public FirstPayStatus firstPayStatus => m_InitalInfo switch
    {
        { active: [_, ..] } => FirstPayStatus.CANGET,
        { done.Count: >= FirstChargeStages } => FirstPayStatus.HASGET,
        _ => FirstPayStatus.CANNOT,
    };

    public override bool ShowTips => firstPayStatus == FirstPayStatus.CANGET;
    public bool ShowEffect => firstPayStatus == FirstPayStatus.CANNOT && !ClickFirstPay;

    /// <summary>The levels that have a gift, in the order in which they are shown.</summary>
    public List<uint> vipGiftLevels => field ??= VipGifts.ConvertAll(static gift => gift.level);

    private static List<SysVipGiftVo> VipGifts => [.. BaseDataMgr.instance.GetDataListByType<SysVipGiftVo>()];

    [At(RoleEntered.PayInfo)]
    public void ApplyPlayerPayInfo() => Send(Module_45.write_45_3());

    [At(FirstEntry.MallGoodsCodes)]
    public void ApplyGoodsCode() => Send(Module_45.write_45_5());

    public string GetGoodsCode(int price) =>
        (MallMainView.currSelectPayMode == MallMainView.OtherPayMode ? goodsCodeInfo2 : goodsCodeInfo).Find(code => code.key == price)?.val ?? "";

    public void UpdatePayInfo(PayPayGoodsInfoMsg_45_3 message)
    {
        moneyList = message.moneyList;
        mouthCardLeftDay = message.monthCardDays;
        DataUpdate(UPDATE_PAY_INFO);
    }

    public void UpdateGoodsCodes(PayPayCodeMsg_45_5 message)
    {
        goodsCodeInfo = message.info1;
        goodsCodeInfo2 = message.info2;
        if (!AppStart.IsDebug()) Main.MySDKManager.SetGoodsCode(new Json { ["goodscodes"] = Json.List(goodsCodeInfo.Select(static code => (Json)code.val)) }.ToString());
    }

    public void UpdateFirstPay(int state)
    {
        isGetFirstPay = RechangeAddMode.Instance.isGetFirstPay = state;
        RechangeAddMode.Instance.DataUpdate(RechangeAddMode.UPDATENEW_INFO);
        if (state == FirstPayTaken) PassFirstPayGift(); else nextipGiftVo = VipGifts.FirstOrDefault();
        DataUpdate(UPDATE_FIRST_PAY_INFO);
    }

    public void VipUp()
    {
        if (nextipGiftVo == null || nextipGiftVo == VipGifts.FirstOrDefault()) return;
        PassFirstPayGift();
        DataUpdate(UPDATE_FIRST_PAY_INFO);
    }

    public void GiftClaimed()
    {
        if (nextipGiftVo is { level: 0 }) CommonGetTreasureView.Instance.OpenGodWeapon(() =>
        {
            if (nextipGiftVo != null) VIPView.Instance.OpenView(0);
        });
        DataUpdate(UPDATE_FIRST_PAY_REWARD);
    }

    public void UpdateInitalInfo(GiftInitalChargeMsg_29_76 message)
    {
        m_InitalInfo = message;
        DataUpdate(UPDATE_INITAL_INFO);
    }

    public void StageClaimed(byte id)
    {
        if (m_InitalInfo == null) return;
        m_InitalInfo.done.Add(id);
        m_InitalInfo.active.Remove(id);
        DataUpdate(UPDATE_INITAL_INFO);
    }

    private void PassFirstPayGift() => nextipGiftVo = VipGifts.Find(static gift => gift.level > 0) ?? nextipGiftVo;
}
