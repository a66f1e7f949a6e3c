using static com.game.module.Auction.AuctionMode;

namespace com.game.module.Auction;

/// <summary>The auction house. It stays hidden until the server has told all that the first page needs.</summary>
public sealed partial class AuctionView : WindowView<AuctionView>
{
    public const string Url = "UI/Auction/AuctionView.assetbundle";

    private static readonly int[] Needed = [UPDATE_SCREENING_INFO, UPDATE_SELL_ID, UPDATE_ATTENTION_INFO, UPDATE_AUCTION_INFO];

    [Child] private Button psw;
    [Child("toggles/buy")] private Toggle toggleBuy;
    [Child("toggles/sell")] private Toggle toggleSell;
    [Child] private SceneObject buyView, sellView;

    private readonly HashSet<int> awaited = [.. Needed];
    private TabHost tabs;

    /// <summary>The category to begin with, counted from 1.</summary>
    private byte typeIndex = 1;

    public override string url => Url;
    public override bool IsShowMoney => true;

    private static AuctionMode Mode => AuctionMode.Instance;
    private static AuctionControl Control => AuctionControl.Instance;

    public void OpenView(byte typeIndex)
    {
        this.typeIndex = typeIndex;
        OpenView();
    }

    public override void RegisterUpdateHandler()
    {
        WhileOpen.Listen(Mode, DataUpdated);
        WhileOpen.Listen(Mode, DataUpdatedWithParam);
    }

    public override void DataUpdated(object sender, int code)
    {
        if (!awaited.Remove(code)) return;
        if (code is UPDATE_SCREENING_INFO or UPDATE_ATTENTION_INFO) ChooseFirstList();
        if (awaited.Count == 0) Appear();
    }

    public void DataUpdatedWithParam(object sender, int code, object? param)
    {
        if (code != UPDATE_SEARCH || param is not SearchVo found || awaited.Count > 0) return;
        SubBuyView.Instance.updateSearch(found);
        if (found.tag == (byte)Tag.Buy) tabs.Show(toggleBuy);
    }

    public void setPsw()
    {
        var isStillOpen = WhileOpen.Ticket();
        Control.requestPswInfo(() =>
        {
            if (!isStillOpen()) return;
            if (Mode.isSetPsw) AuctionPswChange.Instance.OpenView();
            else AuctionPasswordSetting.Instance.OpenView();
        });
    }

    protected override void Init()
    {
        psw.onClick = _ => setPsw();
        tabs = new(WhileOpen, null, new(toggleBuy, TabPage.Of<SubBuyView>(buyView, OpenBuying)), new(toggleSell, TabPage.Of<SubSellView>(sellView)));
    }

    /// <summary>Once it has appeared, only for what may have changed.</summary>
    protected override void AskServer()
    {
        Control.GetBuyLimit();
        if (awaited.Count == 0)
        {
            if (SubBuyView.Existing is { IsOpened: true } offers) offers.Renew();
            return;
        }
        awaited.UnionWith(Needed);
        Control.GetScreening();
        Control.GetSellIds();
        Control.GetAttentionInfo();
        Control.requestPswInfo(null);
    }

    protected override void HandleAfterOpenView()
    {
        if (awaited.Count == 0) // it was open already
        {
            tabs.Show(toggleBuy);
            return;
        }
        gameObject!.SetActive(false);
        WaitingView.Instance.Hold(this);
    }

    [Guide(UIGuideConst.AUCTION_BUY_LIMIT), Guide(UIGuideConst.UI_PAIMAI_XY)]
    private static void Lead(int guide, object? _) => Instance.OpenView(guide == UIGuideConst.UI_PAIMAI_XY ? (byte)3 : (byte)1);

    /// <summary>Watched offers come first. Without any it is a listing, and to ask for that the categories must be known.</summary>
    private void ChooseFirstList()
    {
        if (awaited.Contains(UPDATE_SCREENING_INFO) || awaited.Contains(UPDATE_ATTENTION_INFO)) return;
        if (Mode.listAttention.Count > 0) awaited.Remove(UPDATE_AUCTION_INFO);
        else SubBuyView.Instance.GetDefaultInfo(typeIndex);
    }

    private void Appear()
    {
        gameObject!.SetActive(true);
        WaitingView.Instance.Release(this);
        tabs.Show(toggleBuy);
        if (LocalVarManager.GetBool(LocalVarConst.GUIDE_AUTION)) return;
        LocalVarManager.SetBool(LocalVarConst.GUIDE_AUTION, true);
        GuideScriptManager.Instance.BeginScript(GuideType.GuideAuction);
    }

    private void OpenBuying(SubBuyView page)
    {
        page.SetTag(Tag.Buy);
        if (page.curType != SubBuyView.NO_TYPE) typeIndex = page.curType;
        page.OpenView(typeIndex);
    }
}
