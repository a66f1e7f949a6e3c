using static com.game.module.Constellation.ConstellationMode;

namespace com.game.module.Constellation;

/// <summary>Two pages of slots, what their pieces give together, and the bag to fill them from.</summary>
[Guide(UIGuideConst.UI_GUILD_CONSTELLATION)]
public sealed partial class ConstellationView : WindowView<ConstellationView>
{
    private const int OnFirstPage = 24, OnSecondPage = 12, Pages = 2, OwnGear = 1;

    [Child] private SceneObject picker;
    [Child("svGrid/grid")] private CenterOnChild centerOnChild;
    [Child("svGrid/grid/0/{0}", OnFirstPage)] private ItemContainer[] firstPage;
    [Child("svGrid/grid/1/{0}", OnSecondPage)] private ItemContainer[] secondPage;
    [Child("page/{0}/highlight", Pages)] private SceneObject[] pageMarks;
    [Child("scrollView/attrs")] private RowList attrs;

    private ConstellationSlot[] ordinary = [], extraGrids = [];
    private ConstellationSlot chosen = null!;

    public override string url => "UI/Constellation/ConstellationView.assetbundle";
    public override bool IsShowMoney => true;
    public override int panelID => UIGuideConst.UI_GUILD_CONSTELLATION;

    private static ConstellationMode Mode => ConstellationMode.Instance;
    private IEnumerable<ConstellationSlot> Slots => ordinary.Concat(extraGrids);

    /// <summary>Fine gear of the player's own calling, with nothing left to find out about it.</summary>
    public static bool ShowRule(PGoods goods) =>
        IdentifyPGoods.RowOf(goods) is { goods_price: >= ConstellationMode.LeastPotential, type: OwnGear } row
            && row.job == MeVo.instance.job && !IdentifyPGoods.CanAndNotIdentify(goods);

    public bool ShowArrowRule(PGoods goods) => Mode.HasRoomAndPiece && !Mode.equipList.Exists(piece => piece.goodsId == goods.goodsId);

    public int Comparison(PGoods x, PGoods y) => GoodsConst.CalcEquipFightPoint(y, null, 1).CompareTo(GoodsConst.CalcEquipFightPoint(x, null, 1));

    public void BagSelectCallBack(PGoods goods) => ConstellationControl.Instance.SetGoods(ConstellationControl.Hang, goods.id, chosen.Number);

    public override void RegisterUpdateHandler()
    {
        WhileOpen.Listen(Mode, GoOn, UPDATE_LIST);
        WhileOpen.Listen(Mode, TakeExtra, UPDATE_EXTRA_COUNT);
    }

    public void ResetList()
    {
        GoOn();
        Fill();
    }

    public void updateExtraList()
    {
        TakeExtra();
        Fill();
    }

    public void ResetPropertys() => attrs.Show(GearAttributes.Lines(Mode.GetPropertys()), (row, line) => row.Text("", setAttrTextColor(line.Name, line.Value)));

    public string setAttrTextColor(string attrName, string attrValue) => ColorUtils.SetTextColor(attrName + "：", attrValue, "", "");

    public void setPage(byte page)
    {
        foreach (var (index, mark) in pageMarks.Index()) mark.SetActive(index == page);
    }

    protected override void Init()
    {
        centerOnChild.OnFinished.Add(() => setPage(byte.Parse(centerOnChild.CenteredObject!.Name)));
        ItemContainer[] items = [.. firstPage, .. secondPage];
        ConstellationSlot[] slots =
            [.. items.Select(static (item, index) => index < OrdinarySlots ? new ConstellationSlot(item, index + 1) : new ExtraGrid(item, index + 1))];
        foreach (var slot in slots) slot.Item.onClick = _ => OnClickItem(slot);
        ordinary = slots[..OrdinarySlots];
        extraGrids = slots[OrdinarySlots..];
        chosen = slots[0];
        setPage(0);
    }

    protected override void HandleAfterOpenView()
    {
        SimpleBagView.Instance.OpenView(picker, SimpleBagState.BAG, BagSelectCallBack, ShowRule, clickShowTips: true, showArrowRule: ShowArrowRule, sort: Comparison,
            wanted: Word("Constellation.Wanted"), sources: GearSources.Orange);
        Mode.IsShowView = true;
        TakeOrdinary();
        TakeExtra();
    }

    protected override void Fill()
    {
        foreach (var slot in Slots) slot.Show();
        MarkChosen();
        ResetPropertys();
    }

    protected override void HandleBeforeCloseView() => SimpleBagView.Existing?.CloseView();

    /// <summary>A piece has been hung up or taken back.</summary>
    private void GoOn()
    {
        SimpleBagView.Existing?.ReLoad(false);
        TakeOrdinary();
    }

    private void TakeOrdinary() => chosen = Array.Find(ordinary, static slot => slot.IsFree) ?? chosen;

    private void TakeExtra() => chosen = chosen.IsFree ? chosen : Array.Find(extraGrids, static slot => slot.IsFree) ?? chosen;

    /// <summary>Whichever locked slot is tapped, it is the next one that is offered.</summary>
    private void OnClickItem(ConstellationSlot slot)
    {
        if (slot is ExtraGrid { IsLock: true })
        {
            var question = Word("ConstellationView_600", ExtraGrid.Prices.ElementAtOrDefault(Mode.ExtraCount));
            WhileOpen.Ask(question, ConstellationControl.Instance.BuySlot);
            return;
        }
        Choose(slot);
        if (slot.Piece is { } piece) OnItemTips(slot, piece);
    }

    private void Choose(ConstellationSlot slot)
    {
        if (!slot.IsOpen && slot.Piece == null) return;
        chosen = slot;
        MarkChosen();
    }

    private void MarkChosen()
    {
        foreach (var slot in Slots) slot.Item.spriteHightlight.Object.SetActive(slot == chosen);
        SimpleBagView.Instance.BtnName = Word(chosen.Piece == null ? "ConstellationView_300" : "ConstellationView_400");
    }

    private static void OnItemTips(ConstellationSlot slot, PGoods piece)
    {
        EquiptTipsView.Instance.AddFuncBtns(Word("ConstellationView_500"), _ =>
        {
            EquiptTipsView.Instance.CloseView();
            ConstellationControl.Instance.SetGoods(ConstellationControl.TakeBack, piece.id, slot.Number);
        });
        EquiptTipsView.Instance.OpenViewByVo(piece, EquiptTipsState.FuncBtns, PopupRule.A_AutoRule, slot.Item.Object);
    }
}
