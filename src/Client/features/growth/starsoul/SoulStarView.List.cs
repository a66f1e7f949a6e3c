/*
 * Pages through the souls, filters them and keeps track of the chosen one. updateList clamps the
 * page, fills the slots and makes sure that a slot is chosen if there is a soul to choose; Select
 * changes the choice and updateRefineGoods passes it to the tab and the board. What a tap does
 * depends on winType: it opens tips, toggles a material or chooses the soul to work on. FollowBag
 * and FollowLock answer changes in SoulStarMode.
 */
namespace com.game.module.StarSoul;

// The list of souls: its pages, its filter, and the one that is chosen.
public sealed partial class SoulStarView
{
    [Child("rightList/Grid/item{0}", SoulStarMode.PER_PAGE, From = 1)] private ItemContainer[] items;
    [Child("rightList/page")] private Label page;
    [Child("rightList/btnLeft")] private Button btnLeft;
    [Child("rightList/btnRight")] private Button btnRight;
    [Child("rightList/btn_filterstar")] private Button btnFilter;
    [Child("rightList/screeningTips")] private SceneObject filter;
    [Child("rightList/screeningTips/items")] private RowList filterEntries;
    [Child("rightList/screeningTips/mask")] private UIWidgetContainer filterMask;

    private int curPage = 1;
    private byte CurSubType;
    /// <summary>
    /// Can differ from what curSelectItem holds: after a page turn the soul stays chosen although
    /// no slot on the new page shows it.
    /// </summary>
    private PGoods? curSelectedGoods;

    public ItemContainer? curSelectItem { get; private set; }

    private bool ListsSetSouls => winType is WindowType.soulStarFumo or WindowType.soulStarCarve;
    private bool IsEnchanting => winType == WindowType.soulStarFumo;
    private int MaxPage => ListsSetSouls ? Mode.getFumoMaxPage(IsEnchanting) : Mode.getMaxPage();

    public void onItemClick(ItemContainer? item)
    {
        if (item?.GoodsInfo is not { } soul) return;
        Select(item);
        // Tabs that work on a soul show it, the strengthening tab toggles it as a material, and
        // otherwise it is put on. A tap on the soulStar tab opens tips and does not come here by
        // itself.
        if (WorksOnSoul) updateRefineGoods();
        else if (winType == WindowType.soulStarStren) ToggleMaterial(soul);
        else PutOn(soul);
    }

    private void InitList()
    {
        btnLeft.onClick = _ => TurnPage(-1);
        btnRight.onClick = _ => TurnPage(1);
        btnFilter.onClick = _ => OpenFilter();
        filterMask.onClick = _ => filter.SetActive(false);
        foreach (var slot in items)
        {
            var hold = slot.Object.Add<SimpleRepeatButton>();
            hold.onRepeatPress = (_, _) => setItemTipsOpen(slot);
            hold.onRelease = (_, _) =>
            {
                if (slot.SetTipsClose()) GoodsTipsView.Existing?.CloseView();
            };
        }
    }

    private void updateList()
    {
        // The bag or the filter may have shrunk the list: page 3 of 2 becomes page 2.
        curPage = Math.Min(curPage, MaxPage);
        page.Text = $"{curPage}/{MaxPage}";
        var souls = ListsSetSouls ? Mode.getFumoSoulListByPage(curPage, IsEnchanting) : Mode.getSoulListByPage(curPage);
        // Slots beyond the last soul get null, which clears them.
        foreach (var (index, slot) in items.Index()) Fill(slot, souls?.ElementAtOrDefault(index));
        // A slot that still holds a soul stays chosen, even if that is now another soul; callers
        // that follow a certain soul must select it again afterwards. Otherwise the first slot is
        // taken, or none on an empty page.
        if (curSelectItem?.GoodsInfo != null) return;
        Select(items[0].GoodsInfo == null ? null : items[0]);
        Frame(true);
    }

    private void Fill(ItemContainer slot, PGoods? soul)
    {
        slot.ShowQuietly(soul);
        slot.SetBind(false);
        slot.setSoulEffect(soul?.Soul.carveColor ?? 0);
        slot.SetActive("selectIcon", soul != null && IsMaterial(soul));
        slot.SetActive("lock", soul?.Soul.isLocked == true && winType != WindowType.soulStar);
        slot.SetActive("equiped", soul != null && ListsSetSouls && Mode.IsEquiped(soul));
        // An empty slot gets no handler, so showItemBagTips can rely on a soul being there.
        slot.onClick = soul == null ? null : _ => showItemBagTips(slot);
        if (soul != null) slot.Get<SimpleRepeatButton>()!.SetData(soul);
    }

    /// <summary>Leaves the frame unlit: a tap lights it only where a tab works on the chosen soul.</summary>
    private void Select(ItemContainer? slot)
    {
        // The frame goes out before curSelectItem changes, because Frame acts on the slot that is
        // chosen at that moment.
        Frame(false);
        curSelectItem = slot;
        curSelectedGoods = slot?.GoodsInfo;
    }

    private void Frame(bool isLit) => curSelectItem?.spriteHightlight.Object.SetActive(isLit);

    /// <summary>
    /// Compares ids, since a merge into the bag can replace the PGoods object of the same soul.
    /// </summary>
    private ItemContainer? SlotOf(PGoods? soul) => soul == null ? null : Array.Find(items, slot => slot.GoodsInfo?.id == soul.id);

    private void updateRefineGoods()
    {
        // Read from the slot again, as the slot may have been refilled since it was chosen.
        // subView must be set, which holds where WorksOnSoul has been checked.
        curSelectedGoods = curSelectItem?.GoodsInfo;
        Frame(curSelectedGoods != null);
        subView!.updateView(curSelectedGoods);
        ShowAlone(curSelectedGoods);
    }

    /// <summary>The chosen soul stays chosen while another page is shown.</summary>
    private void TurnPage(int by)
    {
        // The soul is remembered first, because updateList may choose another one.
        var (chosen, isSorted) = (curSelectedGoods, ResetSort());
        // Wraps at both ends: with 4 pages, back from 1 gives (0 - 1 + 4) % 4 + 1 = 4, and on from
        // 4 gives (3 + 1 + 4) % 4 + 1 = 1. MaxPage must be at least 1.
        var next = (curPage - 1 + by + MaxPage) % MaxPage + 1;
        if (next == curPage && !isSorted) return;
        curPage = next;
        updateList();
        if (!WorksOnSoul || chosen == null) return;
        Frame(false);
        curSelectedGoods = chosen;
        // If the soul is not on this page no frame is lit, and the tab goes on showing the soul.
        if (SlotOf(chosen) is not { } slot) return;
        Select(slot);
        updateRefineGoods();
    }

    private void FollowBag()
    {
        var chosen = WorksOnSoul ? curSelectedGoods : null;
        // Goes to the page where the chosen soul is now; a result of 0 or less keeps the current
        // page.
        if (chosen != null && (ListsSetSouls ? Mode.getFumoPageById(chosen.id, IsEnchanting) : Mode.getPageById(chosen.id)) is > 0 and var its) curPage = its;
        updateList();
        if (SlotOf(chosen) is { } slot) Select(slot);
        if (WorksOnSoul) updateRefineGoods();
    }

    private void FollowLock(PGoods soul)
    {
        // Touches the one slot that shows the soul; if it is on another page, Fill draws the mark
        // when that page is shown.
        if (winType is not (WindowType.soulStar or WindowType.soulStarCarve)) SlotOf(soul)?.SetActive("lock", soul.Soul.isLocked);
    }

    private void OpenFilter()
    {
        filter.SetActive(true);
        filterEntries.Show(SoulStarMode.SubTypeNames, (row, name) =>
        {
            row.Text("name", name);
            row.Show("di", row.Index == CurSubType);
            // The row's index is used as the subtype, so the order of SubTypeNames matters.
            row.OnClick(() => onClickSubTypeItem((byte)row.Index));
        });
    }

    private void onClickSubTypeItem(byte subType)
    {
        filter.SetActive(false);
        curPage = 1;
        CurSubType = subType;
        // The filter must be set before updateList reads the pages.
        Mode.UpdateFilterType(subType);
        updateList();
        RefreshTab();
    }

    private void showItemBagTips(ItemContainer slot)
    {
        // A long press shows the tips; the click that ends it must not toggle the material as
        // well.
        if (winType == WindowType.soulStarStren && slot.Get<SimpleRepeatButton>()!.WasHeld) return;
        if (winType != WindowType.soulStar)
        {
            onItemClick(slot);
            return;
        }
        var tips = SoulStarTipsView.Instance;
        tips.SetItemView(SoulStartOpenFrom.bag);
        tips.SetItemInfo(slot);
        tips.openViewByGoods(slot.GoodsInfo!, 0, 0);
    }

    private void setItemTipsOpen(ItemContainer slot)
    {
        if (winType == WindowType.soulStarStren) slot.TryOpenTips();
    }
}
