namespace com.game.module.Auction;

// Pages are turned by their buttons, or by drawing the blank sheet above or below the offers into the middle.
public sealed partial class SubBuyView
{
    [Child("itemView")] private ScrollView pages;
    [Child("itemView/items")] private CenterOnChild centerChild;
    [Child("itemView/items/0")] private SceneObject sheetBefore;
    [Child("itemView/items/1")] private SceneObject sheet;
    [Child("itemView/items/2")] private SceneObject sheetAfter;
    [Child("page/page")] private Label labelPage;
    [Child("page/btnLeft")] private Button btnLeft;
    [Child("page/btnRight")] private Button btnRight;

    public byte curPage = 1, sumPage;
    private List<PAuctionHouse> listSearch = [];

    public void updateSearch(SearchVo vo)
    {
        if (Mode.listTypeInfo.Exists(category => category.type == vo.type))
        {
            curType = vo.type;
            curSubType = NO_SUBTYPE;
        }
        if (Mode.listScreeningInfo.FindLast(filter => filter.filter == vo.filter) is { } its) setScreeningData(its.filter, its.name);
        var isSame = opr == Opr.Search && vo.items is [var found, ..] && found.goodsId == listSearch.FirstOrDefault()?.goodsId; // one of them has been bought
        sumPage = (byte)Math.Min(Math.Ceiling(vo.items.Count / (double)AuctionMode.LIMIT), byte.MaxValue);
        opr = Opr.Search;
        hasAllHeaders = true;
        listSearch = vo.items;
        markedSubType = vo.subType;
        curPage = isSame ? Math.Min(curPage, sumPage) : (byte)1;
        updateSearchInfo();
    }

    public void onBtnLeft()
    {
        if (curPage > 1) TurnTo(curPage - 1);
    }

    public void onBtnRight()
    {
        if (curPage < sumPage) TurnTo(curPage + 1);
    }

    private void InitPaging()
    {
        btnLeft.onClick = _ => onBtnLeft();
        btnRight.onClick = _ => onBtnRight();
        centerChild.OnFinished.Add(onCenterFinish);
    }

    private void TurnTo(int page)
    {
        curPage = (byte)page;
        if (opr == Opr.Normal) getAuctionInfo();
        else updateSearchInfo();
    }

    private void updateSearchInfo()
    {
        setPage(curPage, sumPage);
        updateInfo([.. listSearch.Skip((curPage - 1) * AuctionMode.LIMIT).Take(AuctionMode.LIMIT)]);
    }

    private void setPage(byte cur, byte sum)
    {
        curPage = cur;
        sumPage = sum;
        labelPage.Text = $"{cur}/{Math.Max(cur, sum)}";
        sheetBefore.SetActive(cur > 1);
        sheetAfter.SetActive(cur < sum);
    }

    /// <summary>The sheet with the rows takes the place of the blank one, and is blank itself until it has the new page.</summary>
    private void onCenterFinish()
    {
        if (centerChild.CenteredObject is not { } blank || blank == sheet) return;
        pages.MoveRelative(blank.Transform.LocalPosition - sheet.Transform.LocalPosition);
        centerChild.CenterOn(sheet);
        if (!blank.ActiveSelf) return; // another list has come meanwhile, without that page
        rows.Clear();
        if (blank == sheetBefore) onBtnLeft();
        else onBtnRight();
    }
}
