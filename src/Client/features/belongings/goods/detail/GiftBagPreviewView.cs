namespace com.game.module.Goods;

/// <summary>What may be in a box.</summary>
public sealed partial class GiftBagPreviewView : BaseView<GiftBagPreviewView>
{
    private const int ByJob = 5;

    [Child("items")] private RowList grid;

    private List<uint> list_IdAndCounts = [];

    public override string url => "UI/Preview/GiftBagPreviewView.assetbundle";
    public override ViewLayer layerType => ViewLayer.TopLayer;
    public override bool isDestroy => true;

    public static List<uint> getGoodsAndEquipList(uint id)
    {
        if (!GoodsConst.isShowPreview(id) || BaseDataMgr.instance.getGoodsVo(id) is not { } gift) return [];
        var contents = gift.subtype == ByJob ? Rewards.ForJob(StringUtils.GetValueListFromString2(gift.show)) : gift.show;
        return [.. StringUtils.GetArrayStringToInt(contents).Select(static goodsId => (uint)goodsId)];
    }

    public void OpenView(uint id)
    {
        list_IdAndCounts = getGoodsAndEquipList(id);
        OpenView();
    }

    public void updateItems()
    {
        grid.Show(list_IdAndCounts, static (row, goodsId) => setInfo(row.Object, goodsId));
        grid.ScrollToStartIfNew();
    }

    public static void setInfo(SceneObject go, uint goodsId)
    {
        go.Get<ItemContainer>("icon")!.Show(goodsId);
        go.Get<Label>("name")!.Text = GoodsNames.Coloured(goodsId);
    }

    protected override void HandleAfterOpenView() => updateItems();
}
