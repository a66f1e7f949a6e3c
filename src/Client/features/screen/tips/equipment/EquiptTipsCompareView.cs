namespace com.game.module.Tips;

/// <summary>A piece from the bag as it would be in the place of the worn one, beside that.</summary>
public sealed class EquiptTipsCompareView : TipComparison<EquiptTipsCompareView, EquiptTipsView>
{
    private PGoods bagGoodsSource;
    private byte curSet;

    public override string url => "UI/Tips/EquipmentTips/EquiptTipsCompareView.assetbundle";

    public void OpenView(PGoods bagGoods, byte set)
    {
        bagGoodsSource = bagGoods;
        curSet = set;
        OpenView();
    }

    public void SetToLayerViewport() => gameObject?.SetLayer(Layers.Viewport);

    protected override void Open(EquiptTipsView bag, EquiptTipsView worn)
    {
        var roleGoods = RoleMode.Instance.getEquipByPos((byte)(VoUtils.GetEquiptVo(bagGoodsSource)?.pos ?? 0), curSet);
        var bagGoods = (roleGoods ?? bagGoodsSource).DeepCopy();
        GoodsConst.CopyEquipAttr(bagGoods, bagGoodsSource);
        if (roleGoods != null) worn.OpenViewByVo(roleGoods, EquiptTipsState.BagShowCompare, PopupRule.A_AutoRule);
        bag.OpenViewByVo(bagGoods, EquiptTipsState.BagShowCompare, PopupRule.A_AutoRule);
    }
}
