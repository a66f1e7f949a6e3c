namespace com.game.module.Goods;

// Making something better of a material.
public sealed partial class GoodsDetailView
{
    /// <summary>The guide id of compounding, among the sources of an item.</summary>
    private const int Compounding = 1001;

    [Child("background/lblMerge")] private Label lblMerge;
    [Child("background/lblCount")] private Label lblCount;
    [Child("background/MergeCost")] private SceneObject mergeCost;
    [Child("background/MergeCost/lblPrice")] private Label lblPrice;

    /// <summary>None for what cannot be compounded.</summary>
    private Recipe? recipe;

    /// <summary>What it makes hangs in the wardrobe already.</summary>
    private bool IsOwn;

    public bool CanMerge => recipe != null && curCanUseMaxCount > 0;

    /// <summary>Shows the stack as a material, if it is one.</summary>
    public bool CheckIsMerge(PGoods goods)
    {
        if (sysItemVo.cost != 1 || (recipe = Recipe.Of(sysItemVo)) is not { } made) return false;
        var stock = GoodsMode.Instance.getGoodsCountInBag(goods.goodsId);
        lblMerge.Text = ColorConst.Color4Text(Word("GoodsDetailView_1400"))
            + (stock < made.Need ? ColorConst.RedText($"{made.Need}") : ColorConst.GreenText($"{made.Need}"))
            + ColorConst.Color4Text(Word("GoodsDetailView_1500")) + GoodsNames.Coloured(made.Product);
        var isDress = GoodsConst.isClosetDebris(goods.goodsId) && stock > made.Need; // one of each is all that anybody needs
        IsOwn = isDress && ClosetMode.Instance.IsOwnById(made.Product);
        Offer(isDress ? 1 : made.TimesFrom(stock));
        return true;
    }

    public void OncompoundClisked(SceneObject go)
    {
        if (recipe is not { } made || currentUseCount == 0) return;
        var unbound = GoodsMode.Instance.getGoodsCountInBag(Goods.goodsId, 0);
        if (unbound > 0 && unbound < currentUseCount * made.Need)
            WhileOpen.Ask(Word("GoodsDetailView_2700"), OncompoundClisked);
        else OncompoundClisked();
    }

    public void OncompoundClisked()
    {
        if (recipe is not { } made) return;
        GoodsControl.Instance.combineGoods(made.Order, (uint)currentUseCount, Goods.bind == 1);
        GoodsMode.Instance.mergeGoodsId = Goods.goodsId;
    }

    [At(Moment.Ready)]
    private static void OfferAsSource() => CommonMode.Sources[Compounding] = static (product, _, _) => ShowMaterialOf(product);

    private static void ShowMaterialOf(uint product)
    {
        if (StringUtils.GetArrayStringToInt(BaseDataMgr.instance.getGoodsVo(product)?.formula ?? "") is not [var material, ..]) return;
        if (GoodsMode.Instance.GetPGoodsByGoodsId((uint)material) is { } stack) Instance.OpenView(stack, isGuideCompound: true);
        else MessageManager.Show(Word("CommonMode_100"));
    }
}
