namespace com.game.module.FightAwake;

/// <summary>One of a stage's slots: locked, empty, or with an imprint.</summary>
internal sealed class ImpressItemLeft
{
    private readonly SceneObject root;
    private readonly ItemContainer icon;
    private bool isLocked;

    public ImpressItemLeft(SceneObject root, Action select)
    {
        this.root = root;
        icon = root.Get<ItemContainer>("icon")!;
        icon.setTipsActive(false);
        icon.onClick = _ =>
        {
            if (!isLocked) select();
        };
    }

    public void SetSuo(bool state)
    {
        isLocked = state;
        root.Find("suo")!.SetActive(state);
    }

    /// <param name="canshowUp">The bag holds something for this slot, should it be empty.</param>
    public void SetDate(PImprint? goods, bool canshowUp)
    {
        var level = root.Get<Label>("lvl")!;
        level.Object.SetActive(goods != null);
        root.Find("up")!.SetActive(goods == null ? canshowUp : ImpressMode.Instance.CanRaise(goods));
        if (goods == null)
        {
            icon.Clear();
            return;
        }
        icon.ShowKind(goods.goodsId);
        var isPlain = BaseDataMgr.instance.getGoodsVo(goods.goodsId)?.color == GoodsConst.WHITE; // whose ink is too dark for the plate
        level.Text = $"Lv{goods.lvl}";
        level.Color = isPlain ? Color.White : GoodsConst.GetColor(goods.goodsId);
    }

    public void Mark(bool isSelected) => root.Find("Select")!.SetActive(isSelected && !isLocked);
}
