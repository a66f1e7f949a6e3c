/*
 * Fills the picker's grid with the pieces of the tab that is on and turns a click into a pick.
 * Refill finds the tab's list and Fill draws it, then lets PickByItself tap the default piece. Tap
 * either picks at once or opens the piece's tip, whose button picks; both ways end in Pick, which
 * notes where the piece lies and calls the panel back.
 */
namespace com.game.module.Workshop;

// The picker's slots, and what a click on one does.
public sealed partial class SimpleBagView
{
    /// <summary>
    /// Item ids are unsigned, so Nothing, -1, matches no piece.
    /// </summary>
    private const int Columns = 3, LeastCells = 15, Nothing = -1, TheFirst = 0;

    [Child] private SceneObject equipList;
    [Child("equipList/grid")] private RowList cells;
    private int defaultSelectGoodsId = Nothing;
    private ItemContainer? oldItem;
    private bool isPickingByItself;

    public List<PGoods>? CurList { get; set; }

    /// <summary>The caption of the tip's button that picks a piece, if not the usual one; an empty one leaves it out.</summary>
    public string? BtnName { get; set; }

    /// <summary>An item id that is picked whenever it is shown; 0 picks the first piece, once.</summary>
    public void SetDefaultSelect(int goodsId) => defaultSelectGoodsId = goodsId;

    public ItemContainer? GetFirstOneItem() => gameObject != null && CurList is { Count: > 0 } ? cells[0].Get<ItemContainer>("") : null;

    private void Refill()
    {
        if (shown is { } tab) Fill(GetListByType(tab)!);
    }

    private void Fill(List<PGoods> list)
    {
        if (gameObject == null) return;
        Highlight(null);
        // Sorts the tab's own list in place, so that cell and list indexes agree when PickByItself
        // uses them.
        if (sort != null) list.Sort(sort);
        CurList = list;
        // Rounds up to whole rows, but not below 15 cells: 16 pieces give 18 cells, 4 give 15.
        // Cells past the end of the list get null and show empty.
        var count = Math.Max(LeastCells, (list.Count + Columns - 1) / Columns * Columns);
        cells.Show(Enumerable.Range(0, count).Select(index => list.ElementAtOrDefault(index)), (cell, goods) =>
        {
            var slot = cell.Get<ItemContainer>("");
            slot.ShowQuietly(goods);
            slot.setGemEffect(goods);
            slot.onClick = goods == null ? null : _ => Tap(slot, goods);
            cell.Show("arrow", goods != null && showArrowRule?.Invoke(goods) == true);
        });
        // A list emptied by the panel's own removals keeps its slots, since that does not mean the
        // player lacks such pieces.
        ShowWanted(list.Count == 0 && Wanted != "" && !isTrimmed);
        PickByItself(list);
    }

    private void ShowWanted(bool isWanting)
    {
        wantingWords.Text = Wanted;
        wanting.SetActive(isWanting);
        equipList.SetActive(!isWanting);
    }

    /// <summary>Whoever hears of a pick usually has the slots filled again, which must not pick once more.</summary>
    private void PickByItself(List<PGoods> list)
    {
        // With an empty list this is -1 even for TheFirst, so that wish waits for a later fill.
        var index = list.FindIndex(goods => defaultSelectGoodsId == TheFirst || goods.goodsId == defaultSelectGoodsId);
        if (index < 0 || isPickingByItself) return;
        // Cleared before the tap, so that a new default set by the callback is not wiped out.
        if (defaultSelectGoodsId == TheFirst) defaultSelectGoodsId = Nothing;
        isPickingByItself = true;
        try { Tap(cells[index].Get<ItemContainer>(""), list[index]); }
        finally { isPickingByItself = false; }
    }

    private void Tap(ItemContainer slot, PGoods goods)
    {
        if (curState == SimpleBagState.BAG_BODY_GEM) Highlight(slot);
        if (!clickShowTips)
        {
            Pick(goods);
            return;
        }
        var caption = BtnName ?? Word("SimpleBagView_100");
        if (caption != "") EquiptTipsView.Instance.AddFuncBtns(caption, _ => Pick(goods));
        EquiptTipsView.Instance.OpenViewByVo(goods, caption == "" ? EquiptTipsState.NoBtns : EquiptTipsState.FuncBtns, PopupRule.A_AutoRule, slot.Object);
    }

    private void Pick(PGoods goods)
    {
        EquiptTipsView.Existing?.CloseView();
        if (selectItemCallback == null) return;
        // Set before the callback, which may read it. A constellation piece leaves the previous
        // value standing.
        CurPos = curType switch
        {
            ShowType.Body => GoodsConst.REPOS_EQUIP, ShowType.Bag => GoodsConst.REPOS_BAGEQUIP, ShowType.Dragon => GoodsConst.REPOS_DragonSpirit, _ => CurPos,
        };
        selectItemCallback(goods);
    }

    private void Highlight(ItemContainer? slot)
    {
        oldItem?.spriteHightlight.Object.SetActive(false);
        oldItem = slot;
        slot?.spriteHightlight.Object.SetActive(true);
    }
}
