namespace com.game.module.LuckDraw;

/// <summary>What the pools hold for the player's calling.</summary>
public sealed partial class TreasurePreviewView : BaseView<TreasurePreviewView>
{
    public enum moneyType : byte { diamond = 1, equip, elf }

    [Child("items/grid")] private RowList grid;
    [Child("toggleMoney/diamon")] private Toggle tog_diam;
    [Child("toggleMoney/equip")] private Toggle tog_equip;
    [Child("toggleMoney/elf")] private Toggle tog_elf;

    private moneyType curMoneyType = moneyType.equip;

    public override string url => "UI/LuckDraw/TreasurePreviewView.assetbundle";
    public override ViewLayer layerType => ViewLayer.TopLayer;
    public override bool isDestroy => true;

    private Toggle[] Tabs => [tog_diam, tog_equip, tog_elf];

    /// <summary>Also while its template is on the way.</summary>
    public void SetOpenType(byte openType)
    {
        curMoneyType = (moneyType)openType;
        if (isInited) HandleAfterOpenView();
    }

    protected override void Init()
    {
        foreach (var (index, tab) in Tabs.Index())
            tab.OnChange.Add(() =>
            {
                if (tab.Value) updateItems((moneyType)(index + 1));
            });
    }

    protected override void HandleAfterOpenView()
    {
        Tabs.ElementAtOrDefault((int)curMoneyType - 1)?.Value = true;
        updateItems(curMoneyType);
    }

    protected override void HandleBeforeCloseView() => LuckDrawView.ComeBack();

    private void updateItems(moneyType mType)
    {
        curMoneyType = mType;
        grid.ShowGoods(BaseDataMgr.instance.GetDataListByType<SysTreasurePreview>()
            .Where(row => row.type == (byte)mType && row.subtype == MeVo.instance.job).Select(static row => row.id));
    }
}
