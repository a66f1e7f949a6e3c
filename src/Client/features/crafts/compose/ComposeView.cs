namespace com.game.module.Compose;

/// <summary>Three slots around what they will become. The first piece brings its like along.</summary>
[InTemplate(IdentifyMainView.Template, "Compose")]
public sealed partial class ComposeView : WorkTab<ComposeView>
{
    private const int Three = ComposeMode.Enough, FineQuality = 5, PopUpSeconds = 3;
    private const uint EquipmentSources = 100202, Crystals = 900004;

    [Child("info/equipInfo/item{0}", Three, From = 1)] private ItemContainer[] items;
    [Child("info/equipInfo/targeItem")] private ItemContainer target;
    [Child("info/consum/gold")] private ItemContainer consume1;
    [Child("info/consum/item")] private ItemContainer consume2;
    [Child("info/magicCrystal")] private Sprite magicCrystalIcon;
    [Child("info/label")] private Label magicCrystalNum;
    [Child] private Label tips;
    [Child("info/btn")] private Button btn;

    /// <summary>What lies in each slot.</summary>
    private readonly PGoods?[] placed = new PGoods?[Three];

    private uint openId;

    private static SimpleBagView Picker => SimpleBagView.Instance;
    private List<PGoods> Chosen => [.. placed.OfType<PGoods>()];
    private SysEquipVo? Kind => Chosen is [var first, ..] ? VoUtils.GetEquiptVo(first) : null;

    /// <param name="id">The instance id of a piece to start with, or 0.</param>
    public void OpenView(uint id)
    {
        openId = id;
        OpenView();
    }

    public bool FilterEquip(PGoods p) => GoodsConst.IsEquip(p.goodsId) && VoUtils.IsJobCanEquip(p)
        && (Kind is { } kind ? p.goodsId == kind.unikey && !Chosen.Exists(piece => piece.id == p.id) : ComposeMode.IsComposable(p));

    public bool showArrowRule(PGoods goods) =>
        RoleMode.Instance.equipList.Concat(GoodsMode.Instance.AllDic.Values)
            .Concat(DragonSpiritMode.Instance.DragonSpiritEquipList).Count(other => other.goodsId == goods.goodsId) >= Three;

    public void OnClickItem(PGoods? pg)
    {
        if (pg == null) return;
        if (Array.FindIndex(placed, piece => piece?.id == pg.id) is >= 0 and var slot) placed[slot] = null;
        else if (Chosen.Count == Three) Say("ComposeView_400");
        else if (Chosen.Exists(piece => piece.goodsId != pg.goodsId)) Say("ComposeView_300");
        else Place(Chosen.Count > 0
            ? [pg]
            : [pg, .. Picker.EquipList.Concat(Picker.DragonEquipList).Concat(Picker.BagEquipList).Where(like => like.goodsId == pg.goodsId && like.id != pg.id)]);
        Draw();
    }

    /// <summary>Starts with the first listed kind of which there are enough.</summary>
    public void AutoSelect()
    {
        var kind = Picker.PurpleEquipCountDic.FirstOrDefault(static kind => kind.Value >= Three).Key;
        Picker.ReLoad(false);
        OnClickItem(Picker.GetItem(kind));
    }

    public override void RegisterUpdateHandler() => WhileOpen.Listen(ComposeMode.Instance, OnResult, ComposeMode.ON_COMPOSE);

    protected override void Init()
    {
        foreach (var (index, slot) in items.Index())
        {
            slot.FindInChild<Button>("btn_add")!.onClick = static _ => GoodsGuideToGetView.Instance.OpenTheView(EquipmentSources);
            slot.FindInChild<Button>("btn_close")!.onClick = _ => OnClickItem(placed[index]);
        }
        magicCrystalIcon.SetItemIcon(BaseDataMgr.instance.getGoodsVo(Crystals)!.icon);
        btn.onClick = _ => OnCompose();
    }

    protected override void HandleAfterOpenView()
    {
        Array.Clear(placed);
        Picker.OpenView(gameObject!, SimpleBagState.BAG_BODY_DRAGON, OnClickItem, FilterEquip, handleAfterOpen: selectOpenId, showArrowRule: showArrowRule,
            wanted: Word("ComposeView.Wanted"), sources: EquipmentSources);
    }

    protected override void HandleBeforeCloseView() => Picker.CloseView();

    private void selectOpenId() =>
        OnClickItem(Picker.EquipList.Concat(Picker.BagEquipList).Concat(Picker.ConstellationEquipList).FirstOrDefault(piece => piece.id == openId));

    private void Place(List<PGoods> pieces)
    {
        foreach (var piece in pieces.Take(Three - Chosen.Count)) placed[Array.IndexOf(placed, null)] = piece;
    }

    private void Empty()
    {
        Array.Clear(placed);
        Draw();
    }

    /// <summary>What has left the bag leaves its slot.</summary>
    protected override void Fill()
    {
        foreach (var (index, piece) in placed.Index())
            if (piece != null && GoodsConst.GetEquipPGoodsInfoById(piece.id) == null) placed[index] = null;
        Draw();
    }

    private void Draw()
    {
        foreach (var (slot, piece) in items.Zip(placed))
        {
            slot.Show(piece);
            slot.SetActive("btn_add", piece == null);
            slot.SetActive("btn_close", piece != null);
        }
        target.Show(Kind is { target: not 0 } kind ? GoodsConst.BuildEquipPGoodsInfo((uint)kind.target, Chosen.Max(static piece => piece.prefix), 0, 0, null) : null);
        tips.Text = Chosen.Count switch
        {
            0 => Word("ComposeView_100"),
            Three => Word("ComposeView_700"),
            _ when !IsLow(upToGrade: 3) => Word("ComposeView_900"),
            1 => Word("ComposeView_500"),
            _ => Word("ComposeView_600"),
        };
        ShowCosts();
        Picker.Wanted = Chosen.Count == Three ? "" : Word("ComposeView.Wanted");
        Picker.ReLoad(false);
    }

    private void ShowCosts()
    {
        magicCrystalNum.Text = $"{Me.magicCrystal}";
        foreach (var (index, slot) in ((ItemContainer[])[consume1, consume2]).Index())
        {
            var cost = Kind?.spend.ElementAtOrDefault(index);
            slot.Object.SetActive(cost != null);
            if (cost is not [var id, var amount]) continue;
            var have = GoodsConst.GetItemVO((uint)id);
            var text = (have.itemType == ItemVo.Money ? "" : $"{have.num}/") + (index == 0 ? WorkCosts.Amount((ulong)amount, "ComposeView_1000") : $"{amount}");
            slot.ShowWith((uint)id, WorkCosts.Coloured(have.num >= amount, text));
        }
    }

    /// <summary>Of a low piece two are enough to try.</summary>
    private bool IsLow(int upToGrade) => Kind is { color: < FineQuality } kind && kind.grade <= upToGrade;

    private void OnCompose()
    {
        var lacking = Kind?.spend.Take(2).FirstOrDefault(static cost => GoodsConst.GetAmount((uint)cost[0]) < (ulong)cost[1]);
        if (Chosen.Count == 0) Say("ComposeView_100");
        else if (Chosen.Count == Three && lacking != null) GoodsGuideToGetView.Instance.OpenTheView((uint)lacking[0]);
        else if (Chosen.Count == Three || Chosen.Count == 2 && IsLow(upToGrade: 2)) ComposeControl.Instance.RequestCompose(Chosen, 0, GoodsConst.REPOS_BAGEQUIP);
        else Say("ComposeView_200");
    }

    private void OnResult()
    {
        Empty();
        var id = ComposeMode.Instance.m_NewEquipID;
        if ((GoodsMode.Instance.GetPGoodsById(id) ?? RoleMode.Instance.getEquipById(id)) is not { } made) return;
        CommonNewItemsAlertView.Instance.addOneGoods(made.goodsId, 1, 0, (int)id);
        CommonNewItemsAlertView.Instance.addComplete(PopUpSeconds);
    }
}
