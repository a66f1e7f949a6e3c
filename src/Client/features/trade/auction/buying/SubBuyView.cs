using static com.game.module.Auction.AuctionMode;

namespace com.game.module.Auction;

/// <summary>The offers of all players: a page of the server's listing, a search result, or those that the player watches.</summary>
[InTemplate(AuctionView.Url, "buyView")]
public sealed partial class SubBuyView : BaseView<SubBuyView>
{
    /// <summary>A search result is paged here; of a listing the server sends each page.</summary>
    public enum Opr { Search, Normal }

    public const byte NO_TYPE = 0, NO_SUBTYPE = 0, NO_FILTER = 0, NO_JOB = 0;
    private const byte FirstOrder = 1, OtherOrder = 2;

    [Child("itemView/items/1/grid")] private RowList rows;
    [Child("money")] private Label labelMoney;
    [Child("buyLimit")] private Label labelBuyLimit;
    [Child] private Button btnBuy, btnAttention, btnRecharge, rule, search;
    [Child] private SceneObject notBuy;

    public Opr opr = Opr.Normal;
    public byte curTag, curType, curSubType, curScreening, curOrder = FirstOrder, job;
    private bool isFirst = true, isAttentionGoods;

    private static AuctionMode Mode => AuctionMode.Instance;
    private static AuctionControl Control => AuctionControl.Instance;

    /// <param name="curType">Categories are numbered by their places, from 1.</param>
    public void OpenView(byte curType)
    {
        this.curType = curType;
        OpenView();
    }

    public void SetTag(Tag tag)
    {
        if ((byte)tag != curTag) opr = Opr.Normal;
        btnBuy.SetActive(tag == Tag.Buy);
        notBuy.SetActive(tag != Tag.Buy);
        curTag = (byte)tag;
    }

    public void GetDefaultInfo(byte typeIndex) => Control.GetAuctionInfo((byte)Tag.Buy, TypeAt(typeIndex), NO_SUBTYPE, NO_FILTER, FirstOrder, NO_JOB, 1);

    public void getAuctionInfo()
    {
        opr = Opr.Normal;
        Control.GetAuctionInfo(curTag, curType, curSubType, curScreening, curOrder, job, curPage);
    }

    public override void RegisterUpdateHandler()
    {
        WhileOpen.Listen(Mode, ShowListing, UPDATE_AUCTION_INFO);
        WhileOpen.Listen(Mode, ShowWatched, UPDATE_ATTENTION_INFO);
        WhileOpen.Listen(Mode, AskAgain, UPDATE_BUY_SUCCESS);
        WhileOpen.Listen(Mode, DataUpdatedWithParam);
    }

    public void DataUpdatedWithParam(object sender, int code, object? param)
    {
        if (code != UPDATE_ATTENTION || param is not AttentionVo change) return;
        if (isAttentionGoods) Control.GetAttentionInfo();
        else if (rows.Offers().FirstOrDefault(row => row.Data!.id == change.itemId) is { Data: { } offer } row)
        {
            offer.isAttention = change.type == (byte)AttentionType.Attention;
            offer.attentionNum = offer.isAttention ? offer.attentionNum + 1 : Math.Max(offer.attentionNum, 1) - 1;
            row.AttentionChange();
        }
    }

    protected override void Init()
    {
        btnBuy.onClick = _ => onBuy();
        btnAttention.onClick = static _ => Control.GetAttentionInfo();
        search.onClick = static _ => AuctionSearchView.Instance.OpenView();
        rule.onClick = static _ => RulesView.instance.ShowWindow(UIGuideConst.AUCTION_BUY_LIMIT);
        btnRecharge.onClick = static _ =>
        {
            ViewManager.CloseAllView(force: false);
            MallMainView.Instance.OpenView();
        };
        InitPaging();
        InitHeaders();
    }

    protected override void HandleAfterOpenView()
    {
        WhileOpen.Every(1, rows.CountDown);
        if (opr == Opr.Search) return;
        curPage = 1;
        if (!isFirst) AskAgain();
        else if (Mode.listAttention.Count > 0) ShowWatched();
        else
        {
            curType = TypeAt(curType);
            setScreeningData(NO_FILTER, Word("SubBuyView_800"));
            ShowListing();
        }
        isFirst = false;
    }

    protected override void HandleBeforeCloseView() => opr = Opr.Normal;

    private static byte TypeAt(byte typeIndex) => Mode.listTypeInfo.ElementAtOrDefault(typeIndex - 1)?.type ?? NO_TYPE;

    protected override void Fill()
    {
        labelMoney.Text = $"{MeVo.instance.diamond}";
        labelBuyLimit.Text = $"{Mode.BuyLimit}";
    }

    /// <summary>The offers may be others by now, so none stays chosen.</summary>
    public void Renew()
    {
        rows.Selected = -1;
        AskAgain();
    }

    private void AskAgain()
    {
        if (isAttentionGoods) Control.GetAttentionInfo();
        else if (opr == Opr.Search && listSearch is [var found, ..]) Control.Search(curTag, found.goodsId);
        else getAuctionInfo();
    }

    private void ShowListing()
    {
        setPage(Mode.pageCur, Mode.pageSum);
        updateInfo(Mode.listAuction);
    }

    private void ShowWatched()
    {
        setPage(1, 1);
        updateInfo(Mode.listAttention);
    }

    private void updateInfo(List<PAuctionHouse> list)
    {
        isAttentionGoods = list == Mode.listAttention;
        rows.Show(list.Take(LIMIT), (AuctionItemView row, PAuctionHouse offer) =>
        {
            row.Data = offer;
            row.OnClick(() => rows.Selected = row.Index);
            row.OnClick("iconAttention", () => Control.Attention(offer.id, (byte)(offer.isAttention ? AttentionType.Cancel : AttentionType.Attention)));
        });
        ShowCategories();
    }

    private void onBuy()
    {
        if (rows.Offers().ElementAtOrDefault(rows.Selected)?.Data is not { } offer)
        {
            MessageManager.Show(Word("Auction.ChooseFirst"));
            return;
        }
        Mode.buyGoodsId = offer.goodsId;
        Control.Buy(offer.id);
    }
}
