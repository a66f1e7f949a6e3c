namespace com.game.module.Mail;

/// <summary>The open letter, with what lies in it.</summary>
[InTemplate(MailView.Template, "left")]
public sealed partial class MailAttachmentView : BaseView<MailAttachmentView>
{
    [Child("bg/btn_close")] private Button btn_close;
    [Child] private Button btn_queding;
    [Child("Money/lingshi/value")] private Label diamonds;
    [Child("Money/gold/value")] private Label gold;
    [Child] private ScrollView content;
    [Child("content/contentLabel")] private Label contentLabel;
    [Child("bg/biaoti/title")] private Label title;
    [Child("Rewards/item_{0}", MailConst.ATTACHITEM_COUNT)] private ItemContainer[] slots;

    private MailGetInfoMsg_12_2 getInfo = new();

    public void setItemInfo(MailGetInfoMsg_12_2 info, bool resetScrollView)
    {
        var isOther = info.mailId != getInfo.mailId;
        getInfo = info;
        title.Text = info.title;
        contentLabel.Text = info.content;
        diamonds.Text = $"{info.diam}";
        gold.Text = $"{info.gold}";
        setReward(info.mailAttachList);
        btn_queding.SetActive(info is not { diam: 0, arena: 0, gold: 0, mailAttachList: [] });
        if (resetScrollView && isOther) content.ResetPosition();
    }

    protected override void Init()
    {
        btn_close.onClick = _ => CloseView();
        btn_queding.onClick = _ => MailMode.Instance.AcceptReward(getInfo.mailId);
    }

    protected override void HandleAfterOpenView() => MailMode.Instance.MailInfoVo.IsOpenAttachView = true;

    protected override void HandleBeforeCloseView() => MailMode.Existing?.MailInfoVo.IsOpenAttachView = false;

    private void setReward(List<PGoodsSimple> goods)
    {
        foreach (var (index, slot) in slots.Index())
        {
            slot.SetActive(index < goods.Count);
            if (index >= goods.Count) slot.Clear();
            else
            {
                slot.setTipsActive(!GoodsConst.IsTrump(goods[index].id));
                slot.Show(goods[index]);
            }
        }
    }
}
