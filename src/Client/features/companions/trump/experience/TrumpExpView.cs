/*
 * Lets the player feed experience items to treasures by tapping or holding a row. Opening fills
 * ownGoodsDic from the bag; each step of a TrumpExpItem then calls UseExp, which asks the row for
 * the size of the step and moves that many from ownGoodsDic to operateDic. Requests go out only in
 * HandleBeforeCloseView, one for each pair of treasure and item.
 */
namespace com.game.module.Trump;

public enum TrumpExpViewOpenType { NONE, BY_GOODSID, BY_TRUMPID }

/// <summary>Feeds experience items to treasures. It only counts while it is open, and hands the sums over when it closes.</summary>
[Guide(UIGuideConst.UI_GUIDE_FABAO_EXP)]
public sealed partial class TrumpExpView : BaseView<TrumpExpView>
{
    private const byte FromTheBag = 1;

    [Child("window/btn_close")] private Button btnClose;
    [Child("tab/ckb_lingbao")] private Toggle ckb_lingbao;
    [Child("window/TrumpsScrollView")] private ScrollView trumpScrollView;
    [Child("window/TrumpsScrollView/Grid")] private RowList trumpGrid;
    [Child("window/GoodsScrollView/Grid")] private RowList goodsGrid;

    /// <summary>What is left of each item, and how much of it each treasure has had.</summary>
    private readonly Dictionary<uint, int> ownGoodsDic = [];
    /// <summary>
    /// Steps of 1 and 2 of item 3 for treasure 7 add up to one entry of 3.
    /// </summary>
    private readonly Dictionary<(uint Trump, uint Item), int> operateDic = [];

    /// <summary>
    /// Read only with BY_GOODSID, as the key of the item to select.
    /// </summary>
    private uint idData;
    private TrumpExpViewOpenType openType;
    /// <summary>
    /// The size of the last step, whichever row took it.
    /// </summary>
    private int useNum;

    public override string url => "UI/Trump/TrumpExp.assetbundle";
    public override ViewLayer layerType => ViewLayer.HighLayer;
    public override ViewType viewType => ViewType.CityView;
    public override bool isDestroy => true;

    internal float ScrolledTo => trumpScrollView.Transform.LocalPosition.Y;

    private static List<SysItemVo> Items => TrumpLogic.SysTrumpExpGoods;

    public void Show(uint id, TrumpExpViewOpenType openType)
    {
        idData = id;
        this.openType = openType;
        OpenView();
    }

    public void disableTrumpScroll(bool value) => trumpScrollView.Enabled = !value;

    /// <summary>One step of a hold.</summary>
    public void UseExp(TrumpExpItem row, TrumpVo trump)
    {
        // Selected is -1 when no item could be chosen, which gives null here and ends the hold
        // like an item that has run out.
        if (Items.ElementAtOrDefault(goodsGrid.Selected)?.unikey is not { } item || ownGoodsDic[item] == 0)
        {
            row.expUseFinished();
            MessageManager.Show(Word("TrumpExpView_200"));
            return;
        }
        // If the last step took 4 and 3 are left, the row goes down to single items once it has
        // been held for over 2 seconds.
        if (ownGoodsDic[item] < useNum) row.useNumber = false;
        // The row never takes more than it is offered, so the remaining count cannot fall below 0.
        useNum = row.CheckUseExp(ownGoodsDic[item]);
        ownGoodsDic[item] -= useNum;
        operateDic[(trump.trumpId, item)] = operateDic.GetValueOrDefault((trump.trumpId, item)) + useNum;
        goodsGrid[goodsGrid.Selected].Get<ItemContainer>("item").labelNumber.Text = $"{ownGoodsDic[item]}";
    }

    /// <summary>The second tab has no list of its own: it leaves the rows as they are.</summary>
    protected override void Init()
    {
        btnClose.onClick = _ => CloseView();
        ckb_lingbao.OnChange.Add(SetTrumpList);
    }

    protected override void HandleAfterOpenView()
    {
        // Must come first: ShowItem fills ownGoodsDic, which the selection below reads.
        goodsGrid.Show(Items, ShowItem);
        var named = openType == TrumpExpViewOpenType.BY_GOODSID ? Items.FindIndex(item => item.unikey == idData) : -1;
        // A named item is selected even when none of it is held. Otherwise the first item in stock
        // is taken, or -1 if there is none.
        goodsGrid.Selected = named >= 0 ? named : Items.FindIndex(item => ownGoodsDic[item.unikey] > 0);
        SetTrumpList();
    }

    protected override void HandleBeforeCloseView()
    {
        foreach (var ((trump, item), count) in operateDic) TrumpControl.Instance.SendUseTrumpExpItem(FromTheBag, trump, item, (ushort)count);
        // Without this, the next closing would send the same counts again.
        operateDic.Clear();
    }

    private void SetTrumpList()
    {
        if (!ckb_lingbao.Value) return;
        trumpGrid.Show(TrumpMode.Instance.GetAllLingBao(), (TrumpExpItem row, TrumpVo trump) => row.SetTrumpInfo(this, trump));
        trumpGrid.ScrollToStartIfNew();
        guideButton = trumpGrid.Count > 0 ? trumpGrid[0].Get<Button>("head") : null;
    }

    private void ShowItem(ListRow row, SysItemVo item)
    {
        var slot = row.Get<ItemContainer>("item");
        slot.setTipsActive(false);
        // Also stores the held count in ownGoodsDic, which starts the counting afresh for this
        // opening.
        slot.ShowWith(item.unikey, $"{ownGoodsDic[item.unikey] = Holdings.Count(item.unikey)}");
        row.Text("name", ColorUtils.GetGoodsColorName(item));
        slot.onClick = _ => goodsGrid.Selected = row.Index;
        row.OnClick(() => goodsGrid.Selected = row.Index);
        var hold = slot.Object.GetOrAdd<SimpleRepeatButton>();
        hold.onRepeatPress = (_, _) =>
        {
            // The tip appears at the selected row, or at this one when nothing is selected.
            var at = (goodsGrid.Selected >= 0 ? goodsGrid[goodsGrid.Selected] : row).Transform.Position;
            GoodsTipsView.Instance.openViewByGoodsId(item.unikey, PopupRule.A_AutoRule, at.X, at.Y);
        };
        hold.onRelease = static (_, _) => GoodsTipsView.Existing?.CloseView();
        hold.SetData(item);
    }
}
