namespace com.game.module.Auction;

// The headers above the offers: a filter and a calling to choose from a list, and the order of the prices.
public sealed partial class SubBuyView
{
    private const byte Equipment = 1, Materials = 2, Gems = 3;

    /// <summary>By calling, after one for all of them: the words in the list and those on the header.</summary>
    private static readonly (string Choice, string Header)[] Jobs =
    [
        ("SubBuyView_900", "SubBuyView_1300"), ("SubBuyView_1000", "SubBuyView_1400"), ("SubBuyView_1100", "SubBuyView_1500"),
        ("SubBuyView_1200", "SubBuyView_1600"),
    ];

    [Child("grid")] private Grid headers;
    [Child("grid/itemName")] private Button itemName;
    [Child("grid/itemName/label")] private Label labelScreening;
    [Child("grid/profession")] private Button profession;
    [Child("grid/profession/label")] private Label labelprofession;
    [Child("grid/price")] private Button goPrice;
    [Child("grid/price/Sprite")] private SceneObject orderArrow;
    [Child] private SceneObject screeningTips, professionTips, watched;

    /// <summary>From a search until a category is chosen.</summary>
    private bool hasAllHeaders;

    private void InitHeaders()
    {
        itemName.onClick = _ => updateScreening();
        profession.onClick = _ => onProfession();
        goPrice.onClick = _ => onChangeOrder();
        foreach (var popUp in (SceneObject[])[screeningTips, professionTips]) popUp.Get<UIWidgetContainer>("mask")!.onClick = _ => popUp.SetActive(false);
    }

    private void UpdateTypeTable()
    {
        var type = isAttentionGoods ? NO_TYPE : hasAllHeaders ? Equipment : curType;
        profession.SetActive(type is Equipment);
        itemName.SetActive(type is Equipment or Materials);
        goPrice.SetActive(type is Equipment or Materials or Gems);
        watched.SetActive(isAttentionGoods);
        headers.Reposition();
    }

    private void onChangeOrder()
    {
        if (opr != Opr.Normal) return;
        curOrder = curOrder == FirstOrder ? OtherOrder : FirstOrder;
        orderArrow.Transform.LocalEuler = new(0, 0, curOrder == FirstOrder ? 180 : 0);
        getAuctionInfo();
    }

    private void setScreeningData(byte filter, string name)
    {
        curScreening = filter;
        labelScreening.Text = name;
    }

    private void updateScreening()
    {
        List<PAuctionHouseFilter> filters =
            [new() { type = curType, filter = NO_FILTER, name = Word("SubBuyView_2200") }, .. Mode.listScreeningInfo.Where(filter => filter.type == curType)];
        Offer(screeningTips, filters.Select(static filter => filter.name), chosen => setScreeningData(filters[chosen].filter, filters[chosen].name));
    }

    private void onProfession() => Offer(professionTips, Jobs.Select(static words => Word(words.Choice)), chosen =>
    {
        job = (byte)chosen;
        labelprofession.Text = Word(Jobs[chosen].Header);
    });

    private void Offer(SceneObject popUp, IEnumerable<string> choices, Action<int> take)
    {
        popUp.SetActive(true);
        popUp.Get<RowList>("items")!.Show(choices, (row, choice) =>
        {
            row.Text("name", choice);
            row.OnClick(() =>
            {
                popUp.SetActive(false);
                take(row.Index);
                AskFromTheStart();
            });
        });
    }
}
