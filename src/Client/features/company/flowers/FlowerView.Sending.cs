namespace com.game.module.Flowers;

// The dialog: how many, and with which words. What the bag lacks is bought, one at a time.
public sealed partial class FlowerView
{
    private const int VipForBuying = 4;

    [Child] private SceneObject alert;
    [Child("alert/title")] private Label alertTitle;
    [Child("alert/inp_msg")] private TextInput inp_msg;
    [Child("alert/flowerNum/label")] private Label labCount;
    [Child("alert/slider")] private Slider slider;
    [Child("alert/btn_send")] private Button btn_send;
    [Child("alert/btn_add")] private Button btn_add;
    [Child("alert/btn_cut")] private Button btn_cut;
    [Child("alert/btn_close")] private Button btnCloseAlert;

    private SliderCount FloNum = null!;
    private FlowerType sendFlowerType;

    private uint flowerId => FlowerMode.FlowerDic[sendFlowerType];
    private int FloCountInBag => GoodsMode.Instance.getGoodsCountInBag(flowerId);

    private void InitAlert()
    {
        FloNum = new(labCount, slider, btn_cut, btn_add);
        alert.SetActive(false);
        btnCloseAlert.onClick = _ => alert.SetActive(false);
        btn_send.onClick = _ => onAlertSendClick();
    }

    private void btnClick(FlowerType kind)
    {
        sendFlowerType = kind;
        if (FloCountInBag == 0)
        {
            OfferToBuy(() => sendFlower(useGoods: false, 1, ""));
            return;
        }
        alert.SetActive(true);
        alertTitle.Text = Word("FlowerView_800", GoodsNames.Plain(flowerId), Verbatim(Mode.TargetFlowerInfo.name));
        inp_msg.Caption = Word(kind == FlowerType.eggs ? "FlowerView_1400" : "FlowerView_100");
        FloNum.Offer(FloCountInBag, 1);
    }

    private void onAlertSendClick()
    {
        if (FloCountInBag > 0) onSendFlower(useGoods: true, FloNum.Value);
        else if (MeVo.instance.vip >= VipForBuying) OfferToBuy(() => onSendFlower(useGoods: false, 1));
        else WhileOpen.Choose(Word("FlowerView_900", Mode.getFlowerPrice(sendFlowerType), VipForBuying), goToVip, Word("FlowerView_1000"));
    }

    private void OfferToBuy(ClickCallback buy) =>
        WhileOpen.Choose(Word("FlowerView_1100", Mode.getFlowerPrice(sendFlowerType)), buy, tick: ConfirmCommands.Flower_send_by_diam);

    /// <summary>Who types nothing sends the words that the field suggests.</summary>
    private void onSendFlower(bool useGoods, int count)
    {
        sendFlower(useGoods, count, ChatView.FilterContent((inp_msg.Text == "" ? inp_msg.Caption : inp_msg.Text).Replace("\n", "")));
        alert.SetActive(false);
    }

    private void sendFlower(bool useGoods, int count, string say) => FlowerControl.Instance.request3(roleId, useGoods, (byte)sendFlowerType, (uint)count, say);

    private void goToVip()
    {
        VIPView.Instance.OpenView(0);
        CloseView();
    }
}
