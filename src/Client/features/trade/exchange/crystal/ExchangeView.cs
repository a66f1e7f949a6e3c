namespace com.game.module.MagicCrystalExchange;

/// <summary>The crystal exchange: its types at the left, the trades of one of them at the right.</summary>
public sealed partial class ExchangeView : WindowView<ExchangeView>
{
    public const string Url = "UI/MagicCrystalExchange/ExchangeView.assetbundle";
    private const uint FirstType = 1, TypeOrderedByGoods = 3, LastEquipment = 99999, LongBalance = 100000;
    private const float ScrollDelay = 0.3f, ScrollPerPlace = 0.145f;

    [Child("left/grid")] private RowList types;
    [Child("right/ScrollView")] private ScrollView scrollView;
    [Child("right/ScrollView/Grid")] private RowList grid;
    [Child("right/label")] private Label crystals;

    private uint type = FirstType;
    private float scrollValue;
    private bool fromBag;

    public override string url => Url;
    public override bool IsShowMoney => true;
    public override int panelID => UIGuideConst.UI_GUILD_EXCHANGE;

    private static ExchangeMode Mode => ExchangeMode.Instance;

    /// <param name="goodsId">Equipment to scroll towards: the last digit of its id is its place on the body. 0 for none.</param>
    public void OpenView(uint type, uint goodsId)
    {
        this.type = type;
        if (goodsId is >= 1 and <= LastEquipment) scrollValue = goodsId % 10 == 0 ? 1 : goodsId % 10 - 1;
        OpenView();
    }

    /// <summary>Always on the first type. The bag steps aside meanwhile, unless the window may not open.</summary>
    public void OpenViewFromBag(uint type)
    {
        OpenView(Mode.GetExchangeTypes().FirstOrDefault()?.type ?? FirstType, 0);
        fromBag = IsOpened;
        if (fromBag) GoodsView.Existing?.StepAside();
    }

    public override void RegisterUpdateHandler()
    {
        WhileOpen.Listen(Mode, ListCame, ExchangeMode.UPDATE_EXCHANGE_INFO);
        WhileOpen.Listen(Mode, DataUpdatedWithParam);
    }

    /// <summary>A trade that is sold out keeps its row until the list is drawn again.</summary>
    public void DataUpdatedWithParam(object sender, int code, object? param)
    {
        if (code != ExchangeMode.UPDATE_EXCHANGE_ITEM || param is not PDailyExchange changed) return;
        for (var i = 0; i < grid.Count; i++)
            if (grid[i] is ExchangeItem row && row.vo?.id == changed.id) row.SetData(changed);
    }

    /// <summary>The lists of the day before are worth nothing.</summary>
    protected override void AskServer()
    {
        Mode.ClearCache();
        ExchangeControl.Instance.request1((ushort)type);
    }

    protected override void HandleAfterOpenView()
    {
        types.Show(Mode.GetExchangeTypes(), (TypeItem tab, SysExchangeCrystalTypeVo row) =>
        {
            tab.SetData(row);
            tab.OnClick(() =>
            {
                if (row.type != type) Select(row.type);
            });
        });
        Mark();
    }

    protected override void HandleBeforeCloseView()
    {
        Mode.ClearCache();
        if (!fromBag || GoodsView.Existing is not { IsOpened: true, gameObject: { } hidden }) return;
        hidden.SetActive(true);
        MoneyView.Instance.OpenView();
    }

    [Guide(UIGuideConst.UI_GUILD_EXCHANGE)]
    private static void Lead() => Instance.OpenView(FirstType, 0);

    [At(Moment.Ready)]
    private static void OfferAsSource() => CommonMode.Sources[UIGuideConst.UI_GUILD_EXCHANGE] = static (goodsId, source, _) =>
    {
        if (source.parm1 < 1) CommonMode.Instance.OpenPanel(UIGuideConst.UI_GUILD_EXCHANGE);
        else Instance.OpenView((uint)source.parm1, goodsId);
    };

    private void Select(uint chosen)
    {
        type = chosen;
        scrollValue = 0;
        Mark();
        if (Mode.GetExchangeInfo(type) is { } known) UpdateRight(known);
        else
        {
            grid.Clear();
            ExchangeControl.Instance.request1((ushort)type);
        }
    }

    private void Mark() => types.Selected = Mode.GetExchangeTypes().FindIndex(row => row.type == type);

    private void ListCame()
    {
        if (Mode.GetExchangeInfo(type) is { } list) UpdateRight(list);
    }

    private void UpdateRight(List<PDailyExchange> list)
    {
        grid.Show(type == TypeOrderedByGoods ? list.OrderBy(static entry => entry.goodsId) : list.AsEnumerable(),
            static (ExchangeItem row, PDailyExchange entry) => row.SetData(entry));
        grid.ScrollToStartIfNew();
        if (scrollValue != 0) WhileOpen.After(ScrollDelay, ScrollToPiece);
    }

    private void ScrollToPiece()
    {
        scrollView.Position = new(0, Math.Min(scrollValue * ScrollPerPlace, 1));
        scrollValue = 0;
    }

    protected override void Fill()
    {
        var balance = MeVo.instance.magicCrystal;
        crystals.Text = balance > LongBalance ? StringUtils.InTenThousands(balance, "ExchangeView_900") : $"{balance}";
    }
}

/// <summary>The tab of one type.</summary>
[InTemplate(ExchangeView.Url, "left/grid/item")]
public sealed partial class TypeItem : ListRow
{
    [Child] private Sprite icon;
    [Child] private Label label;

    public void SetData(SysExchangeCrystalTypeVo vo)
    {
        icon.SetItemIcon(vo.icon);
        label.Text = vo.name;
    }
}
