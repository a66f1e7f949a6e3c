/*
 * Shows a star soul's name, attributes and stars, with one button that depends on where it was
 * pressed. SetItemView names the place, SetItemId (sudoku) or SetItemInfo (bag) supplies what the
 * button passes on, and openViewByGoods stores the goods and opens the view. The window type in
 * SoulStarView and the place together pick the label, while the place alone picks the action.
 */
namespace com.game.module.Tips;

/// <summary>
/// Starting at 1 leaves 0 for a place that was not set; the button then does nothing but close.
/// </summary>
public enum SoulStartOpenFrom { bag = 1, sudoku = 2 }

/// <summary>A star soul, with the one thing that can be done with it where it was pressed.</summary>
public sealed partial class SoulStarTipsView : TipView<SoulStarTipsView>
{
    [Child("icon")] private ItemContainer goodsIcon;
    [Child("name")] private Label itemName;
    [Child] private Label baseAttr, attachAttr;
    [Child("used/label")] private Label btn_lable;
    [Child("stars/{0}", 8)] private SceneObject[] stars;
    [Child] private Button used, btn_close;
    [Child] private Sprite tipsbg;

    private PGoods p;
    private SoulStartOpenFrom next;
    private ItemContainer? itemInfo;
    private uint soulId;

    public override string url => "UI/SoulStar/SoulStarTipsView.assetbundle";
    public override ShowTweenType isShowTween => ShowTweenType.SCALE;
    protected override Sprite Frame => tipsbg;

    public void openViewByGoods(PGoods p, float clickX, float clickY)
    {
        this.p = p;
        OpenAt(popupRule, clickX, clickY);
    }

    public void SetItemView(SoulStartOpenFrom next) => this.next = next;

    public void SetItemInfo(ItemContainer itemInfo) => this.itemInfo = itemInfo;

    public void SetItemId(uint soulId) => this.soulId = soulId;

    protected override void Init()
    {
        used.onClick = _ =>
        {
            if (next == SoulStartOpenFrom.sudoku) SoulStarView.Instance.onSoulClick(soulId);
            else if (next == SoulStartOpenFrom.bag) SoulStarView.Instance.onItemClick(itemInfo);
        };
        // Comes after the assignment above, which would replace a handler put on the button
        // earlier.
        CloseOn(used, btn_close);
    }

    protected override void HandleAfterOpenView()
    {
        // Goods without a star soul get a blank one, so that level and color can be read below.
        var (mode, soul) = (SoulStarMode.Instance, p.starSoul.FirstOrDefault() ?? new());
        var item = BaseDataMgr.instance.GetDataById<SysItemVo>(p.goodsId);
        mode.DataUpdateWithParam(SoulStarMode.ON_POP_TIP, null);
        goodsIcon.ShowKind(p.goodsId);
        goodsIcon.GoodsInfo = p;
        goodsIcon.updateGoodsSprite();
        goodsIcon.clearSoulStar();
        goodsIcon.setSoulEffect(soul.carveColor);
        itemName.Text = mode.GetSoulName(p);
        attachAttr.Text = mode.getSmeltPropDesc(p);
        // The attr text supplies only the type, though it must hold at least two numbers; the
        // amount comes from Carved.
        baseAttr.Text = StringUtils.GetStringToInt(item?.attr) is [var type, _, ..]
            ? $"{VoUtils.GetRoleAttr(type)}：{mode.Carved(p.goodsId, soul.smeltLvl, soul.carveColor)}" : "";
        var count = int.TryParse(item?.value, out var number) ? number : 0;
        // A value of 5 lights stars 0 to 4; text that is no number lights none.
        foreach (var (i, star) in stars.Index()) star.SetActive(i < count);
        ShowAction();
    }

    protected override void SelfAdaptive() => transform!.LocalPosition = next == SoulStartOpenFrom.sudoku ? new(100, 46, 0) : new(50, 20, 0);

    private void ShowAction()
    {
        // Refining gives the same label for either place. In a window other than these two there
        // is no key, and the button is hidden.
        var key = (SoulStarView.Instance.winType, next) switch
        {
            (WindowType.soulStarRefine, _) => "SoulStarTipsView_300",
            (WindowType.soulStar, SoulStartOpenFrom.bag) => "SoulStarTipsView_400",
            (WindowType.soulStar, SoulStartOpenFrom.sudoku) => "SoulStarTipsView_500",
            _ => null,
        };
        used.SetActive(key != null);
        if (key != null) btn_lable.Text = Word(key);
    }
}
