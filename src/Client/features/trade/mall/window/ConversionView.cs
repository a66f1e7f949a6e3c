using static com.game.consts.StoreShopConst;

namespace com.game.module.Mall;

/// <summary>The mall's page of stores: a tab for each currency that is won by playing.</summary>
[InTemplate(MallShopView.Url, "duihuan")]
public sealed partial class ConversionView : BaseView<ConversionView>
{
    /// <summary>By the number in the name of each one's toggle.</summary>
    private static readonly (int Toggle, StoreType Store)[] Stores =
    [
        (1, StoreType.SHOPTYPE_ARENA), (2, StoreType.SHOPTYPE_PVPDUEL), (3, StoreType.SHOPTYPE_WANGXIANTAI), (4, StoreType.SHOPTYPE_YUANZHENG),
        (6, StoreType.SHOPTYPE_LIVENESS), (7, StoreType.SHOPTYPE_CTD), (8, StoreType.SHOPTYPE_CAMP), (9, StoreType.SHOPTYPE_MOJING),
    ];

    [Child("tab/scrollview/Grid")] private Grid column;
    [Child] private SceneObject StoreView;

    private TabHost tabs;
    private StoreType openType = StoreType.SHOPTYPE_PVPDUEL;

    /// <summary>The item to point at in the next store that is shown. It is set before the mall's window exists.</summary>
    [OfPlayer] public static uint goodsid { get; set; }

    public void OpenView(StoreType shopType)
    {
        openType = shopType;
        OpenView();
    }

    public override void Clear()
    {
        StoreShopView.Existing?.Clear();
        base.Clear();
    }

    public override void Destroy() => StoreShopView.Existing?.Clear();

    protected override void Init() =>
        tabs = new(WhileOpen, null, [.. Stores.Select(tab => new Tab(ToggleOf(tab.Toggle), TabPage.Of<StoreShopView>(StoreView, view => Show(view, tab.Store))))]);

    protected override void HandleAfterOpenView()
    {
        foreach (var (toggle, store) in Stores) ToggleOf(toggle).SetActive(IsOffered(store));
        column.Reposition();
        // The general store and the guild's have no tab, and are shown all the same to whoever asks for them.
        if (Array.FindIndex(Stores, tab => tab.Store == openType) is not (>= 0 and var index)) Show(StoreShopView.Instance, openType);
        else if (IsOffered(openType)) tabs.Show(index);
    }

    protected override void HandleBeforeCloseView() => StoreShopView.Existing?.CloseView();

    private Toggle ToggleOf(int number) => column.FindInChild<Toggle>($"toggle{number}")!;

    private static bool IsOffered(StoreType store) => store switch
    {
        StoreType.SHOPTYPE_CTD => GameConfig.isFuncOpen(UIGuideConst.UI_GUIDE_CROSS_TEAM_DUEL),
        StoreType.SHOPTYPE_CAMP => OpenLevelLimitManager.CheckOpenState(UIGuideConst.UI_CampConvert, false) && GameConfig.isFuncOpen(UIGuideConst.UI_CampConvert),
        _ => true,
    };

    private static void Show(StoreShopView view, StoreType store)
    {
        view.goodsid = goodsid;
        goodsid = 0;
        view.OpenView(store);
    }
}
