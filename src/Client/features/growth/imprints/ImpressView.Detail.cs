namespace com.game.module.FightAwake;

// The selected imprint, and what its next level gives and takes.
public sealed partial class ImpressView
{
    [Child] private SceneObject showRight, none;
    [Child] private Button btn_Up, btn_Replace;
    [Child("showRight/itemRight/icon")] private ItemContainer icon;
    [Child("showRight/itemRight/lv")] private Label title;
    [Child("showRight/itemRight/property")] private Label property;
    [Child("showRight/bottom/Curproperty")] private Label Curproperty;
    [Child("showRight/bottom/Nextproperty")] private Label Nextproperty;
    [Child("showRight/bottom/bg2")] private SceneObject costArea;
    [Child("showRight/bottom/bg2/needExpLabel")] private Label needExpLabel;
    [Child("showRight/bottom/bg2/needIcon")] private Sprite needIcon;

    /// <summary>None while an empty slot is selected.</summary>
    public PImprint? CurrentPGoods { get; private set; }

    public void UpdateRightItem(PImprint? goods)
    {
        CurrentPGoods = goods;
        showRight.SetActive(goods != null);
        none.SetActive(goods == null);
        btn_Up.isEnabled = goods == null || !Imprint.IsHighest(goods);
        if (goods == null) return;

        var (kind, attribute) = (goods.goodsId, Imprint.AttributeOf(goods.goodsId));
        icon.Show(kind);
        title.Text = $"{attribute} Lv{goods.lvl}";
        title.Color = GoodsConst.GetColor(kind);
        property.Text = Imprint.Line(kind, goods.lvl);
        Curproperty.Text = $"{attribute} +{Imprint.ValueAt(kind, goods.lvl)}";
        Nextproperty.Text = Imprint.IsHighest(goods) ? Word("ImpressView_800") : $"{Imprint.ValueAt(kind, goods.lvl + 1)}";
        var cost = Imprint.IsHighest(goods) ? null : Imprint.CostOf(goods);
        costArea.SetActive(cost != null);
        needExpLabel.Text = $"[{(Mode.CanRaise(goods) ? "09C600" : "FF0001")}]{Mode.EssenceNum}/{cost}[-]";
    }

    private void WireDetail()
    {
        needIcon.ShowIconOf(GoodsConst.IMPRESS_ESSENC);
        btn_Replace.onClick = static _ => ImpressBagView.Instance.OpenView();
        btn_Up.onClick = _ => Upgrade();
    }

    private void Upgrade()
    {
        if (CurrentPGoods is not { } worn) MessageManager.Show(Word("ImpressView_700"));
        else if (Mode.CanRaise(worn)) ImpressControl.Instance.GetImprintUpgrade(Mode.CurPFightSpirit.fsLvl, worn.pos);
        else if (Imprint.CostOf(worn) != null) GoodsGuideToGetView.Instance.OpenTheView(GoodsConst.IMPRESS_ESSENC);
    }
}
