/*
 * Changes the element of a fine piece of gear for the price of an item. The picker hands the
 * chosen piece to selectEquip, and the tab shows it twice, once with each element it could get.
 * Work checks the item and sends a request, which does not name an element. The changed piece
 * comes back through UPDATE_ELEMENT_CHANGE, and OnChanged lays it out again.
 */
namespace com.game.module.ChangeElement;

/// <summary>Gives a fine piece one of the two elements that it does not have.</summary>
[InTemplate(IdentifyMainView.Template, "changeElement")]
public sealed partial class ChangeElementView : PieceTab<ChangeElementView>
{
    public const int Feature = UIGuideConst.UI_CHANGE_ELEMENT;
    private const byte Fire = 1, Thunder = 2, Ice = 3;

    [Child("left/equipLeft")] private ItemContainer equipLeft;
    [Child("left/equipRight")] private ItemContainer equipRight;

    public ChangeElementView() => costGoodsId = GoodsConst.CHANGE_ELEMENT_GOODSID;

    public override int panelID => Feature;

    protected override bool AutoBuyItem { get => IdentifyMode.Instance.AutoBuyItem; set => IdentifyMode.Instance.AutoBuyItem = value; }

    /// <param name="id">The instance id of a piece to start with; 0 takes the first in the bag.</param>
    public void OpenView(uint id)
    {
        // Must be set before the view opens, because selectOpenId reads it once the picker is
        // open.
        openId = id;
        OpenView();
    }

    public override void RegisterUpdateHandler()
    {
        base.RegisterUpdateHandler();
        WhileOpen.Listen<PGoods>(GoodsMode.Instance, GoodsMode.UPDATE_ELEMENT_CHANGE, OnChanged);
    }

    public override void selectEquip(PGoods pGoods)
    {
        base.selectEquip(pGoods);
        UpdateTargetEquip(pGoods);
    }

    public override void clear()
    {
        base.clear();
        UpdateTargetEquip(null);
    }

    public void selectOpenId()
    {
        // A given id is looked for in all three lists of the picker. If nothing is found, the tab
        // stays empty.
        var piece = openId == 0 ? Picker.BagEquipList.FirstOrDefault()
            : Picker.EquipList.Concat(Picker.BagEquipList).Concat(Picker.DragonEquipList).FirstOrDefault(listed => listed.id == openId);
        if (piece == null) return;
        // Keeps the id of the piece taken for 0, so that a later call finds the same one even if
        // the bag's order has changed.
        openId = piece.id;
        selectEquip(piece);
    }

    /// <summary>
    /// The piece must suit the player's job and have a colour above purple; one without equipment
    /// data is turned away.
    /// </summary>
    protected override bool Accepts(PGoods goods) => VoUtils.IsJobCanEquip(goods) && VoUtils.GetEquiptVo(goods) is { color: > GoodsConst.PURPLE };
    protected override uint ItemCost(PGoods piece) => IdentifyMode.Instance.GetItemCost(piece);
    protected override uint GoldCost(PGoods piece) => 0;

    protected override void HandleAfterOpenView()
    {
        autoBuy.Value = AutoBuyItem;
        // Clears before the picker opens, since the picker's callback selects a piece that a later
        // clear would wipe away.
        clear();
        Picker.OpenView(gameObject!, SimpleBagState.BAG_BODY, selectEquip, showRule, handleAfterOpen: selectOpenId,
            wanted: Word("ChangeElement.Wanted"), sources: GearSources.Orange);
    }

    protected override void Work(PGoods piece)
    {
        // Enough items send the request at once. With a cost of 3 and 2 in hand, the player is
        // shown where to get more if automatic buying is off, is asked first if its tips are on,
        // and otherwise the request goes out with the buying flag set.
        if (Holdings.Count(costGoodsId) >= ItemCost(piece)) Request();
        else if (!AutoBuyItem) GoodsGuideToGetView.Instance.OpenTheView(costGoodsId);
        else if (IdentifyMode.Instance.AutoBuyTips) MallMode.Instance.ShowAutoBuyView(costGoodsId, "Identify_Item", true, Request);
        else Request();

        void Request() => WhileOpen.Renew(btn,
            () => ChangeElementControl.Instance.ChangeElemen(GoodsConst.GetGoodsRepos(piece), piece.id, AutoBuyItem ? (byte)1 : (byte)0));
    }

    private void OnChanged(PGoods piece)
    {
        // News of a piece that is no longer the chosen one is ignored, as is all news while none
        // is chosen.
        if (piece.id != curEquip?.id) return;
        Lay(piece);
        UpdateTargetEquip(piece);
    }

    private void UpdateTargetEquip(PGoods? piece)
    {
        equipLeft.ShowQuietly(piece);
        equipRight.ShowQuietly(piece);
        // A null piece empties both sides and ends here; otherwise the first equip entry gives the
        // present element.
        if (piece?.equip is not [{ elemType: var element }, ..]) return;
        // Left and right never repeat the present element: Fire gives Thunder and Ice, Thunder
        // gives Fire and Ice, Ice gives Fire and Thunder.
        equipLeft.SetElement(element == Fire ? Thunder : Fire);
        equipRight.SetElement(element is Fire or Thunder ? Ice : Thunder);
    }
}
