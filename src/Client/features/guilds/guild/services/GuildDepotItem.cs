namespace com.game.module.Guild;

/// <summary>One slot of the depot.</summary>
public sealed class GuildDepotItem : Component
{
    public Action<PGuildItem>? OnClickHandler;

    public PGuildItem? pItem { get; private set; }

    public void SetInfo(PGuildItem? entry, bool isSelected, bool isBatchMode)
    {
        pItem = entry;
        var item = Get<ItemContainer>()!;
        if (entry == null) item.Clear();
        else item.Show(entry.goodsId, 1, entry.bind);
        item.isCanShowTips = false;
        item.onClick = _ => OnItemClick();
        Object.Get<Button>("deltag")!.onClick = _ => OnDelClick();
        Object.Find("selected")!.SetActive(isSelected);
        Object.Find("uptips")!.SetActive(entry is { auctionPrice: not 0 });
        Object.Find("deltag")!.SetActive(isBatchMode && entry is { auctionNum: 0 });
    }

    private void OnItemClick()
    {
        if (pItem != null) OnClickHandler?.Invoke(pItem);
    }

    private void OnDelClick()
    {
        if (pItem is not { } entry) return;
        GoodsConst.GetNameColor(entry.goodsId, out var name, out string color);
        Lifetime.Around(Object)!.Choose(Word("GuildDepotItem_100", ColorUtils.GetColorText(color, name)),
            () => GuildMode.Instance.DelGuildDepotItem(entry.id), tick: ConfirmCommands.DelGuildDepotItem);
    }
}
