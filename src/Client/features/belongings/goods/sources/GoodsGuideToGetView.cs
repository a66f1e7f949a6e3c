namespace com.game.module.Goods;

/// <summary>Where an item is to be had, how good each place is for it, and the way there.</summary>
public sealed partial class GoodsGuideToGetView : BaseView<GoodsGuideToGetView>
{
    private const uint Nowhere = 1000;
    private const byte LimitedPage = 2;
    private const int Stars = 5;

    public uint goodsId;

    [Child] private Label msg;
    [Child("main")] private RowList showMsges;

    /// <summary>What a shop shows: the goods, or one of the sort.</summary>
    private uint example;

    /// <summary>The shop's page of the source that the player chose.</summary>
    private byte pagetype;

    public override string url => "UI/Bag/GoodsGuideToGetView.assetbundle";
    public override ViewLayer layerType => ViewLayer.TopUILabyer;
    public override bool isDestroy => true;

    public static List<GuideSourceItemVO> GetGoodsData(uint goodsId) =>
    [
        .. StringUtils.GetArrayStringToInt2(BaseDataMgr.instance.Find<SysGuideProduct>(goodsId)?.guide_to ?? "")
            .Where(static source => source.Length >= 2)
            .Select(static source => new GuideSourceItemVO((uint)source[0], source[1])
                { parm1 = source.ElementAtOrDefault(2), parm2 = source.ElementAtOrDefault(3) }),
    ];

    public void OpenTheView(uint goodsId)
    {
        this.goodsId = example = goodsId;
        OpenView();
    }

    /// <summary>For a whole sort of things, of which a shop is to show one.</summary>
    public void OpenForSort(uint sort, uint example)
    {
        OpenTheView(sort);
        this.example = example;
    }

    /// <summary>For a shop that has opened: goes on to the item's own offer.</summary>
    public void OpenShowBuyItemView()
    {
        if (MallMode.Instance.GetPLimitgoods(pagetype, example) is { } offer) MallView.Instance.buyView?.OpenView(offer, pagetype);
    }

    /// <summary>The same among the limited offers, if the player may buy it now.</summary>
    public void OpenShowBuyLimitView()
    {
        if (MallMode.Instance.GetPLimitgoods(LimitedPage, goodsId) is not { } offer || MeVo.instance.vip <= offer.vipLimit) return;
        var now = ServerTime.Instance.Timestamp;
        if (offer is { saleType: >= 2 and <= 5, count: 0 } || offer.startTime != 0 && (now < offer.startTime || now > offer.endTime)) return;
        MallView.Instance.buyView?.OpenView(offer, LimitedPage);
    }

    /// <summary>Lower keys stand for a whole sort of things.</summary>
    private const uint LeastItemId = 1000;

    protected override void Fill()
    {
        msg.Text = ColorConst.Color1Text(Word("GoodsGuideToGetView_200")) + (goodsId < LeastItemId ? Word("GoodsGuideToGetView.More") : GoodsNames.Coloured(goodsId))
            + ColorConst.Color1Text(Word("GoodsGuideToGetView_300"));
        showMsges.Show(GetGoodsData(goodsId).Where(static source => source.id != Nowhere && FeatureOf(source) != null), ShowSource);
    }

    private static SysGuideLimitVo? FeatureOf(GuideSourceItemVO source) => BaseDataMgr.instance.GetDataById<SysGuideLimitVo>(source.id);

    private void ShowSource(ListRow row, GuideSourceItemVO source)
    {
        var feature = FeatureOf(source)!;
        row.Text("name", feature.name);
        row.Text("lvl", $"Lv.{feature.lvl}");
        row.Show("btn_go", MeVo.instance.Level >= feature.lvl);
        row.OnClick("btn_go", () => Go(source));
        for (var star = 1; star <= Stars; star++) row.Icon($"stars/{star}", star <= source.star ? "star07" : "star03");
    }

    private void Go(GuideSourceItemVO source)
    {
        pagetype = (byte)source.parm1;
        CloseView();
        CommonMode.Instance.OpenGoodsGuidePanel((int)source.id, OpenShowBuyItemView, goodsId, source);
    }
}
