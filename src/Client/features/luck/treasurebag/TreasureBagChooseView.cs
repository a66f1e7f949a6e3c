namespace com.game.module.TreasureBag;

/// <summary>The player fills the bag, by hand or by chance. It lies in the bag's window, and forgets the choice when it closes.</summary>
[InTemplate("UI/TreasureBag/TreasureBagView.assetbundle", "ChooseView")]
public sealed partial class TreasureBagChooseView : BaseView<TreasureBagChooseView>
{
    public enum Color { green = 2, purple = 4, orange = 5, red = 6 }

    [Child] private Button btn_return, btn_ok, btn_oneKey;
    [Child("redGrid/{0}", 5)] private ItemContainer[] grid_red;
    [Child("orangeGrid/{0}", 5)] private ItemContainer[] grid_orange;
    [Child("purpleGrid/{0}", 10)] private ItemContainer[] grid_purple;
    [Child("greenGrid/{0}", 10)] private ItemContainer[] grid_green;
    [Child("chooseRed")] private ItemContainer go_selectRed;
    [Child("chooseOrange/{0}", BagChoice.MostOrange)] private ItemContainer[] grid_selectOrange;
    [Child("chooseGreen/{0}", BagChoice.MostLower)] private ItemContainer[] grid_selectGreen;

    private readonly BagChoice choice = new();

    public override ViewLayer layerType => ViewLayer.MiddleLayer;

    private static TreasureBagMode Mode => TreasureBagMode.Instance;

    public static PTreaBagSelect PtreaBagSelectFactory(Color color, List<PGoodsSimple> list) => new() { color = (byte)color, goodsList = list };

    protected override void Init()
    {
        btn_return.onClick = _ => CloseView();
        btn_ok.onClick = _ => OnOkClick();
        btn_oneKey.onClick = _ =>
        {
            choice.PickAtRandom(Mode.Candidates);
            UpdateAllSelect();
        };
    }

    protected override void HandleAfterOpenView()
    {
        WhileOpen.Listen(Mode, ClearData, TreasureBagMode.UPDATE_CHOOSEIINFO, TreasureBagMode.UPDATE_RESET);
        ClearData();
    }

    private void ClearData()
    {
        choice.Clear();
        UpdateAllSelect();
    }

    private void UpdateAllSelect()
    {
        Fill([go_selectRed], choice.Of(Color.red), PutBack);
        Fill(grid_selectOrange, choice.Of(Color.orange), PutBack);
        Fill(grid_selectGreen, choice.Lower, PutBack);
        UpdateInfo();
    }

    private void UpdateInfo()
    {
        foreach (var (color, slots) in new[] { (Color.red, grid_red), (Color.orange, grid_orange), (Color.purple, grid_purple), (Color.green, grid_green) })
        {
            var candidates = Mode.Candidates(color);
            Fill(slots, candidates, (_, goods) => ItemOnClick(goods, color));
            foreach (var (slot, goods) in slots.Zip(candidates)) slot.IsGray = choice.Holds(goods);
        }
    }

    /// <summary>A click chooses, so the tip comes with a long press.</summary>
    private static void Fill(ItemContainer[] slots, List<PGoodsSimple> goods, Action<ItemContainer, PGoodsSimple> click)
    {
        foreach (var (i, slot) in slots.Index())
        {
            slot.isShowTipsForLongPress = true;
            if (i < goods.Count) slot.Show(goods[i]);
            else slot.Clear();
            slot.onClick = i < goods.Count ? _ => click(slot, goods[i]) : null;
        }
    }

    private void ItemOnClick(PGoodsSimple goods, Color color)
    {
        if (!choice.HasRoomFor(color)) MessageManager.Show(Word("TreasureBagView_900"));
        else if (choice.Holds(goods)) MessageManager.Show(Word("TreasureBagView_1200"));
        else
        {
            choice.Add(color, goods);
            UpdateAllSelect();
        }
    }

    /// <summary>The others keep their places for now.</summary>
    private void PutBack(ItemContainer slot, PGoodsSimple goods)
    {
        choice.Remove(goods);
        slot.Clear();
        slot.onClick = null;
        UpdateInfo();
    }

    private void OnOkClick()
    {
        if (!choice.IsComplete)
        {
            MessageManager.Show(Word("TreasureBagView_700"));
            return;
        }
        var groups = choice.Groups;
        WhileOpen.Ask(Word("TreasureBagView_800"), () =>
        {
            TreasureBagControl.Instance.write_120_3(false, groups);
            CloseView();
        });
    }
}
