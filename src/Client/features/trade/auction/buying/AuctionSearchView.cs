namespace com.game.module.Auction;

/// <summary>Finds a kind of goods by a part of its name; the server then sends its offers to the auction window.</summary>
public sealed partial class AuctionSearchView : BaseView<AuctionSearchView>
{
    [Child("items/grid")] private RowList grid;
    [Child("searchInput")] private TextInput input;
    [Child("toggles/job")] private Toggle toggleJob;
    [Child] private SceneObject hint;

    public override string url => "UI/Auction/AuctionSearchView.assetbundle";
    public override ViewLayer layerType => ViewLayer.TopUILabyer;
    public override bool isDestroy => true;

    public override void RegisterUpdateHandler() => WhileOpen.Listen(AuctionMode.Instance, update, AuctionMode.UPDATE_SELL_ID);

    public void update()
    {
        if (input.Text == "") return;
        hint.SetActive(false);
        grid.Show(AuctionMode.Instance.listId.Where(id => NameIfWanted(id)?.Contains(input.Text, StringComparison.Ordinal) == true), (row, id) =>
        {
            row.Get<ItemContainer>("icon").Show(id);
            row.Text("name", GoodsNames.Plain(id));
            row.OnClick(() => onSearch(id));
        });
        grid.ScrollToStartIfNew();
    }

    protected override void Init()
    {
        toggleJob.OnChange.Add(update);
        input.OnChange.Add(update);
    }

    private string? NameIfWanted(uint goodsId)
    {
        if (!GoodsConst.IsEquip(goodsId)) return BaseDataMgr.instance.Find<SysItemVo>(goodsId)?.name;
        return BaseDataMgr.instance.Find<SysEquipVo>(goodsId) is { } gear && (!toggleJob.Value || gear.job == MeVo.instance.job) ? gear.name : null;
    }

    private void onSearch(uint goodsId)
    {
        AuctionControl.Instance.Search((byte)AuctionMode.Tag.Buy, goodsId);
        CloseView();
    }
}
