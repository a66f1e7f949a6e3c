namespace com.game.module.MagicCrystalExchange;

/// <summary>One offer of the daily exchange: one or two things for another.</summary>
[InTemplate(ExchangeView.Url, "right/ScrollView/Grid/item")]
public sealed partial class ExchangeItem : ListRow
{
    private const byte Always = 0, Daily = 1;

    [Child] private ItemContainer item1, item2, targetItem;
    [Child] private Button btn;
    [Child] private Label name, label;

    public PDailyExchange? vo { get; private set; }

    public void SetData(PDailyExchange vo)
    {
        if (this.vo == null) BindWidgets();
        this.vo = vo;
        btn.onClick = OnExchange;
        UpdateView();
    }

    public void UpdateView()
    {
        if (vo == null) return;
        label.Text = vo.type == Always ? ""
            : MeVo.instance.Level < vo.lvlLimit ? Word("ExchangeView_600") + vo.lvlLimit
            : Word(vo.type == Daily ? "ExchangeView_700" : "ExchangeView_800", vo.count);
        btn.isEnabled = vo.type == Always || vo.count != 0;
        var isTwo = vo.costList.Count > 1;
        UpdateItem(item1, isTwo ? vo.costList[0] : null);
        UpdateItem(item2, vo.costList.ElementAtOrDefault(isTwo ? 1 : 0));
        UpdateItem(targetItem, vo.goodsId, vo.num, vo.bind);
        name.Text = GoodsNames.Coloured(vo.goodsId);
    }

    public void OnExchange(SceneObject go) => ExchangeControl.Instance.request2(vo!.id, 1);

    public static void UpdateItem(ItemContainer slot, PGoodsSimple? cost)
    {
        slot.SetActive(cost != null);
        if (cost != null) UpdateItem(slot, cost.id, cost.count, 0);
    }

    public static void UpdateItem(ItemContainer slot, uint goodsId, uint num, byte bind) => slot.Show(goodsId, num, bind);
}
