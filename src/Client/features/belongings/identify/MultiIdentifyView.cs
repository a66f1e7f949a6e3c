namespace com.game.module.Identify;

/// <summary>Five rolls at once. The first card is what the piece has now; the candidates follow, best first.</summary>
public sealed partial class MultiIdentifyView : WindowView<MultiIdentifyView>
{
    private const byte Rolls = 5;

    [Child("grid/{0}", Rolls + 1)] private Button[] cards;
    [Child("itemCost")] private ItemContainer spItemCost;
    [Child("goldCost")] private ItemContainer spGoldCost;
    [Child("itemCost/cost")] private Label labelItemCost;
    [Child("goldCost/cost")] private Label labelGoldCost;
    [Child] private Button btnSubmit;
    [Child] private Button btnIdentify;
    private Item[] listItem = [];
    private List<EquipAppraiseArray> myList = [];
    private PGoods pgoods = null!;
    private int chosen;

    public override string url => "UI/Identify/MultiIdentifyView.assetbundle";
    public override bool IsShowMoney => true;

    private static IdentifyMode Mode => IdentifyMode.Instance;
    private PGoods Piece => GoodsConst.GetEquipPGoodsInfoById(pgoods.id) ?? pgoods;
    private uint ItemCost => Rolls * Mode.GetItemCost(pgoods);
    private ulong GoldCost => (ulong)Rolls * Mode.GetGoldCost(pgoods, IdentifyViewType.again);

    public void OpenView(PGoods pgoods)
    {
        this.pgoods = pgoods;
        OpenView();
    }

    public void SetList(List<PEquipAppraiseArray> list, uint equipId) => myList = Mode.Rank(list, equipId);

    public void setIdentifyInfo()
    {
        var piece = Piece;
        var asksServer = PowerChange.OnlyServerKnows(piece);
        SetList(Mode.CandidatesOf(piece.id), piece.id);
        listItem[0].SetInfo(piece.equip[0].appraiseAttr);
        foreach (var (row, candidate) in Candidates())
        {
            row.SetInfo(candidate?.list);
            if (candidate == null || asksServer) row.power.Hide();
            else row.power.Estimate(candidate.list, piece);
        }
        Choose(0);
        if (asksServer && myList.Count == Rolls) PowerChange.AskServer(piece);
    }

    public void setCost()
    {
        var have = Holdings.Count(IdentifyMode.SecondOpinion);
        labelItemCost.Text = $"{Coloured(have >= ItemCost, $"{have}")}/{ItemCost}";
        labelGoldCost.Text = Coloured(MeVo.instance.gold >= GoldCost, WorkCosts.Amount(GoldCost, "MultiIdentifyView_100"));

        static string Coloured(bool isCovered, string text) => ColorUtils.GetColorText(isCovered ? WorkCosts.Plenty : WorkCosts.Lacking, text);
    }

    public void UpdatePower(GoodsCalcSmeltFightMsg_5_36? msg)
    {
        if (msg is not { list.Count: > 0 }) return;
        foreach (var (row, candidate) in Candidates()) row.power.Show(msg, candidate);
    }

    public override void RegisterUpdateHandler()
    {
        WhileOpen.Listen(Mode, setIdentifyInfo, IdentifyMode.UPDATE_APPRAISE_INFO);
        WhileOpen.Listen<GoodsCalcSmeltFightMsg_5_36>(GoodsMode.Instance, GoodsMode.UPDATE_CALCSEMELTFIGHT, UpdatePower);
    }

    protected override void Init()
    {
        listItem = [.. cards.Select(static card => new Item(card))];
        foreach (var (index, card) in cards.Index()) card.onClick = _ => Choose(index);
        spItemCost.Show(IdentifyMode.SecondOpinion);
        spGoldCost.Show(GoodsConst.GOLD_GOODS_ID);
        btnIdentify.onClick = onIdentify;
        btnSubmit.onClick = onSubmit;
    }

    protected override void HandleAfterOpenView() => setIdentifyInfo();

    protected override void Fill()
    {
        if (GoodsConst.GetEquipPGoodsInfoById(pgoods.id) == null) CloseView();
        else setCost();
    }

    private IEnumerable<(Item, EquipAppraiseArray?)> Candidates() => listItem.Skip(1).Select((row, rank) => (row, myList.ElementAtOrDefault(rank)));

    /// <summary>An empty card cannot be chosen.</summary>
    private void Choose(int row)
    {
        if (row > myList.Count) return;
        chosen = row;
        foreach (var (index, item) in listItem.Index()) item.Choose(index == row);
    }

    private void onIdentify(SceneObject go)
    {
        if (GoodsConst.isGoldEnough(GoldCost, null) && WorkCosts.Demand(IdentifyMode.SecondOpinion, ItemCost))
            WhileOpen.Renew(btnIdentify, () => IdentifyControl.Instance.Identify(Piece, false, Rolls));
    }

    private void onSubmit(SceneObject go)
    {
        if (chosen > 0) IdentifyControl.Instance.AppraiseSave(Piece, myList[chosen - 1].index);
    }

    private sealed class Item(Button card)
    {
        public readonly PowerChange power = new(card.FindInChild<Label>("power")!);

        public void SetInfo(List<PEquipAppraise>? list) => card.FindInChild<Label>("attr")!.Text = list == null ? "" : GoodsConst.getEquipAttrStr(list);

        public void Choose(bool value)
        {
            card.FindInChild<Sprite>("background")!.SpriteName = value ? "diban05" : "diban04";
            card.SetActive("gou", value);
        }
    }
}
