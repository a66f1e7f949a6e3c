namespace com.game.module.Goods;

// What the tutorial may point at.
public sealed partial class GoodsView
{
    private const float SettlePace = 0.2f;

    /// <summary>What the lesson on using things looks for, in this order.</summary>
    private static readonly uint[] LessonGoods = [110002, 110000];

    /// <summary>The item to point at, and its tab.</summary>
    public uint GuideGoodsId;
    public GoodsMode.BagCategory GuideCategory;

    /// <summary>Called once, when that item's cell stands still in view.</summary>
    public Action? GuideCallback;

    /// <summary>The slot of that cell.</summary>
    public Button? GuideButton;

    public Button? GetGuideItem() =>
        LessonGoods.Select(goodsId => CellsInView.FirstOrDefault(cell => cell.item.GoodsId == goodsId)?.item).FirstOrDefault(static slot => slot != null);

    public BagItemView? GetFirstCanInheritEquip() => FirstOpenCell(static cell => cell.item.IsEquip && cell.identify is { ActiveSelf: true });

    public BagItemView? GetGoods(uint goodsId) => FirstOpenCell(cell => cell.item.GoodsId == goodsId);

    public void openOtherView(int panelId, bool closeSlefView)
    {
        if (!OpenLevelLimitManager.CheckOpenState(panelId, true)) return;
        if (closeSlefView) CloseView();
        UIGuideConst.openByUIGuideID(panelId);
    }

    protected override void OnAddCompleteEx(BagItemView cell)
    {
        if (GuideCallback == null || cell.pGoods?.goodsId != GuideGoodsId) return;
        GuideGoodsId = 0;
        GuideButton = cell.item;
        WhileOpen.Every(SettlePace, TellGuideWhenStill);
    }

    private BagItemView? FirstOpenCell(Func<BagItemView, bool> match) =>
        posDic.Values.Where(cell => !cell.isLock && match(cell)).MinBy(static cell => cell.pos);

    private int GuidedPage()
    {
        if (currentShowedCategory != GuideCategory || GuideGoodsId == 0) return 0;
        if (GoodsDic.Values.FirstOrDefault(goods => goods.goodsId == GuideGoodsId) is not { } guided) return 0;
        Log.Info($"pos:{guided.pos}");
        return (guided.pos - 1) / PageItemNum;
    }

    private void TellGuideWhenStill()
    {
        if (scrollView.IsSpringing) return;
        WhileOpen.Stop(TellGuideWhenStill);
        var guide = GuideCallback;
        GuideCallback = null;
        guide?.Invoke();
    }
}
