namespace com.game.module.Goods;

/// <summary>One cell of a store: a slot that may be locked, with marks for what is new, better, unidentified, composable or of no use now.</summary>
public sealed class BagItemView : Component
{
    private const int LockSize = 30;

    private SceneObject? xin, uptips, mask, hecheng;
    private bool isDrawn;

    /// <summary>What a click does; a locked cell offers to be opened instead.</summary>
    public Action<BagItemView>? OnClickHandler { get; set; }

    public ItemContainer item { get; private set; } = null!;
    public PGoods? pGoods { get; private set; }

    /// <summary>The mark on equipment that can be identified.</summary>
    public SceneObject? identify { get; private set; }

    /// <summary>Its place in the store, from 1.</summary>
    public int pos { get; set; }

    /// <summary>Takes the place of the usual click.</summary>
    public VoidDelegate? onClick { set => InitBagItem().item.onClick = value; }

    public bool isLock
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            InitBagItem().item.spriteIcon.Width = item.spriteIcon.Height = value ? LockSize : ItemContainer.IconSize;
            if (pGoods == null) DrawGround();
        }
    }

    public BagItemView InitBagItem()
    {
        if (item != null) return this;
        item = Object.GetOrAdd<ItemContainer>().initContainer();
        item.setTipsActive(false);
        item.onClick = OnItemClick;
        xin = Mark("xin");
        uptips = Mark("uptips");
        identify = Mark("identify");
        mask = Mark("mask");
        hecheng = Mark("hecheng");
        return this;
    }

    public void SetInfo(PGoods? vo)
    {
        InitBagItem();
        if (vo != pGoods || !isDrawn) Draw(vo);
        UpdateInfo();
    }

    public void UpdateInfo()
    {
        mask?.SetActive(pGoods != null && IsShaded(pGoods));
        uptips?.SetActive(GoodsConst.CompareOnBodyEquipt(pGoods));
        hecheng?.SetActive(pGoods != null && GoodsMode.Instance.ShowCombinTips(pGoods.goodsId));
    }

    public void OnItemClick(SceneObject go)
    {
        if (isLock) GoodsView.Instance.BagItemData(pos);
        else OnClickHandler?.Invoke(this);
        if (pGoods == null) return;
        GoodsControl.Instance.HasGoodsInfo.Add(pGoods.id);
        HideNewMark();
    }

    public void HideNewMark() => xin?.SetActive(false);

    protected override void OnCreate() => InitBagItem();

    /// <summary>The bag has a toggle for players who want all shaded that is of no use.</summary>
    private static bool IsShaded(PGoods goods)
    {
        var onlyUsable = GoodsView.Existing?.tog_canUse is { Value: true, Object.ActiveSelf: true };
        if (BaseDataMgr.instance.getGoodsVo(goods.goodsId) is { } row) return onlyUsable && !row.filter;
        if (VoUtils.GetEquiptVo(goods) is not { } equip) return onlyUsable;
        return onlyUsable ? !GoodsMode.IsWorthWearing(goods) : MeVo.instance.Level < equip.lvl;
    }

    private void Draw(PGoods? goods)
    {
        pGoods = goods;
        isDrawn = true;
        var isUnidentified = goods != null && IdentifyPGoods.CanAndNotIdentify(goods);
        item.buttonType = goods == null ? ButtonType.None : ButtonType.Toggle;
        item.SetCD(0);
        item.clearStrenEffect();
        item.Show(goods);
        xin?.SetActive(goods is { goodsId: < GoodsMode.GoodsId } && !GoodsControl.Instance.HasGoodsInfo.Contains(goods.id));
        identify?.SetActive(isUnidentified);
        if (goods == null)
        {
            item.SetHighLightState(false);
            DrawGround();
            return;
        }
        item.setGemEffect(goods);
        if (isUnidentified && VoUtils.IsJobCanEquip(goods)) item.setMaskColor(ColorConst.GRAY_COLOR);
    }

    private void DrawGround() => ItemManager.Instance.InitItem(item, isLock ? ItemManager.LOCK_ICON : ItemManager.EMPTY_ICON);

    private SceneObject? Mark(string name)
    {
        var mark = Object.Find(name);
        mark?.SetActive(false);
        return mark;
    }
}
