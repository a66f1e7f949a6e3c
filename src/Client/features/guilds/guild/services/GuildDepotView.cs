namespace com.game.module.Guild;

/// <summary>What the guild owns. Members bid their devotion for it; the president may throw out what nobody wants.</summary>
[Guide(UIGuideConst.UI_GUILD_DEPOT)]
public sealed partial class GuildDepotView : GuildWindow<GuildDepotView>
{
    private const int SlotsAtOnce = 15;

    [Child("left/content/grid")] private ItemAsynCreater creater;
    [Child("left/content/grid/item")] private SceneObject pattern;
    [Child("left/btn_batch")] private Button btnBatchDel;
    [Child("right/picture")] private ItemContainer picture;
    [Child("right/name")] private Label labName;
    [Child("right/tip")] private Label labTip;
    [Child("right/bids")] private Label labBids;
    [Child("right/price/value")] private Label labPrice;
    [Child("right/held/value")] private Label labHeld;
    [Child("right/btn_bid")] private Button btnBid;
    [Child("right/help")] private Button help;

    private readonly List<GuildDepotItem> slots = [];

    /// <summary>What lies in each slot, made yet or not. A deleted entry leaves a gap until the next whole list.</summary>
    private List<PGuildItem?> entries = [];
    private int slotsOrdered;
    [OfPlayer] private static uint selectId;

    public override string url => "UI/Guild/GuildDepotView.assetbundle";
    public override int panelID => UIGuideConst.UI_GUILD_DEPOT;

    public bool IsBatchMode
    {
        get;
        private set => btnBatchDel.label!.Text = Word((field = value) ? "GuildDepotView_200" : "GuildDepotView_300");
    }

    private PGuildItem? Selected => entries.Find(entry => entry?.id == selectId);

    public void ShowDepotItem()
    {
        if (Mode.DepotItems is not { } stock) return;
        entries = [.. stock.Take(Mode.MaxDepotItemNum())];
        if (Selected == null) selectId = entries.FirstOrDefault()?.id ?? 0;
        for (; slotsOrdered < Mode.MaxDepotItemNum(); slotsOrdered++)
            if (slotsOrdered < SlotsAtOnce) creater.Add<GuildDepotItem>(OnItemCreateComplete);
            else creater.AddAsyn<GuildDepotItem>(OnItemCreateComplete);
        Refresh();
    }

    protected override void Init()
    {
        creater.itemTemplete = pattern;
        pattern.SetActive(false);
        TextTipsView.ExplainAt(help, Word("GuildDepotView_BidHelp"));
        btnBid.onClick = _ => BidOnClick();
        btnBatchDel.onClick = _ =>
        {
            IsBatchMode = !IsBatchMode;
            Refresh();
        };
    }

    protected override void AskServer() => Mode.GetDepotInfo();

    protected override void HandleAfterOpenView()
    {
        WhileOpen.Listen(Mode, ShowDepotItem, GuildMode.UPDATE_DEPOT_ITEM);
        WhileOpen.Listen(Mode, SetSelectItem, GuildMode.UPDATE_DEVOTION);
        WhileOpen.Listen(Mode, EmptyDeleted, GuildMode.UPDATE_DELETE_DEPOT_ITEM);
        IsBatchMode = false;
        btnBatchDel.SetActive(Mode.CheckPresident());
        Refresh();
    }

    private void OnItemCreateComplete(GuildDepotItem slot)
    {
        slots.Add(slot);
        slot.OnClickHandler = ShowSelectItem;
        ShowSlot(slots.Count - 1);
        creater.Reposition();
    }

    private void ShowSelectItem(PGuildItem entry)
    {
        selectId = entry.id;
        Refresh();
    }

    private void EmptyDeleted()
    {
        entries = entries.ConvertAll(static entry => entry?.id == Mode.DelDepotItemId ? null : entry);
        Refresh();
    }

    private void Refresh()
    {
        for (var i = 0; i < slots.Count; i++) ShowSlot(i);
        SetSelectItem();
    }

    private void ShowSlot(int index)
    {
        var entry = entries.ElementAtOrDefault(index);
        slots[index].SetInfo(entry, isSelected: entry?.id == selectId, IsBatchMode);
    }

    private void SetSelectItem()
    {
        var entry = Selected;
        var (name, color, desc, price) = Describe(entry?.goodsId ?? 0);
        if (entry == null) picture.Clear();
        else picture.Show(entry.goodsId, 1, entry.bind);
        labName.Text = ColorUtils.GetEquipColor(color, name);
        labTip.Text = desc;
        labPrice.Text = $"{price}";
        labHeld.Text = $"{Mode.Devotion}";
        labBids.Text = entry == null ? "" : Word("GuildDepotView_400", entry.auctionNum);
        btnBid.isEnabled = entry is { auctionPrice: 0 };
        btnBid.label!.Text = Word(entry is { auctionPrice: not 0 } ? "GuildDepotView_500" : "GuildDepotView_600");
    }

    private static (string Name, int Color, string Desc, long Price) Describe(uint goodsId) =>
        BaseDataMgr.instance.Find<SysItemVo>(goodsId) is { } item ? (item.name, item.color, item.desc, item.min_price)
        : BaseDataMgr.instance.Find<SysEquipVo>(goodsId) is { } gear ? (gear.name, gear.color, gear.desc, gear.min_price) : ("", 1, "", 0);

    /// <summary>The price is the server's to name.</summary>
    private void BidOnClick()
    {
        if (Selected is { } entry) Mode.DepotAuctionItem(entry.id, 0);
    }
}
