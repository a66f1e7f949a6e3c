namespace com.game.module.Workshop;

// What the picker lists. But for the gems, the entries are the very records that the bag and the body hold.
public sealed partial class SimpleBagView
{
    private List<PGoods> equipGemList = [];

    /// <summary>The panel that asks has taken something out, and lists anew by itself.</summary>
    private bool isTrimmed;

    public List<PGoods> EquipList { get; set; } = [];
    public List<PGoods> BagEquipList { get; set; } = [];
    public List<PGoods> ConstellationEquipList { get; set; } = [];
    public List<PGoods> DragonEquipList { get; set; } = [];

    private static List<PGoods> Worn => RoleMode.Instance.equipList;
    private static List<PGoods> OnStars => ConstellationMode.Instance.equipList;
    private static List<PGoods> OnDragon => DragonSpiritMode.Instance.DragonSpiritEquipList;

    /// <summary>How many pieces there are of each kind, as the last <see cref="ReLoad"/> or <see cref="ReloadSimple"/> counted them.</summary>
    public Dictionary<uint, int> PurpleEquipCountDic { get; private set; } = [];

    /// <param name="isLoadData">Only the lists are made anew, not the slots.</param>
    public void ReLoad(bool isLoadData)
    {
        if (gameObject == null) return;
        isTrimmed = false;
        EquipList = Listed(Worn);
        BagEquipList = Listed(GoodsMode.Instance.AllDic.Values);
        ConstellationEquipList = Listed(OnStars);
        DragonEquipList = Listed(OnDragon);
        BagEquipList.Sort(GoodsMode.Instance.CompareEquip);
        PurpleEquipCountDic = EquipList.Concat(BagEquipList).Concat(DragonEquipList).CountBy(static piece => piece.goodsId).ToDictionary();
        equipGemList = Listed(RoleMode.Instance.equipPos.SelectMany(static place => place.gemList).Select(static gem => new PGoods { goodsId = gem, count = 1 }));
        if (!isLoadData) Refill();
    }

    /// <summary>What comes into the bag, or goes, is followed.</summary>
    protected override void Fill()
    {
        var inBag = Listed(GoodsMode.Instance.AllDic.Values);
        if (!isTrimmed && !inBag.ToHashSet().SetEquals(BagEquipList)) ReLoad(isLoadData: false);
    }

    public void AddItem(PGoods goods)
    {
        var home = Worn.Contains(goods) ? EquipList : GoodsMode.Instance.AllDic.ContainsValue(goods) ? BagEquipList
            : OnStars.Contains(goods) ? ConstellationEquipList : OnDragon.Contains(goods) ? DragonEquipList : null;
        if (home == null || !showRule(goods)) return;
        home.Add(goods);
        if (home == CurList) Refill();
    }

    /// <param name="isReborn">A worn piece and one of the constellation never go together: taking one hides the others.</param>
    public void RemoveItem(PGoods goods, bool isReborn)
    {
        isTrimmed = true;
        var home = Array.Find([EquipList, BagEquipList, ConstellationEquipList, equipGemList, DragonEquipList], list => list.Remove(goods));
        if (isReborn && home == EquipList) ConstellationEquipList.Clear();
        if (isReborn && home == ConstellationEquipList) EquipList.Clear();
        if (home != null && shown is { } tab && home == GetListByType(tab)) Refill();
    }

    public void UpdateCurItem(PGoods goods)
    {
        RemoveItem(goods, isReborn: true);
        Refill();
    }

    public void ChangeFromGoodsId(uint goodsId)
    {
        isTrimmed = true;
        foreach (var list in GetAllList()) list.RemoveAll(goods => goods.goodsId != goodsId);
        if (gameObject != null) cells.ScrollToStartIfNew();
    }

    /// <param name="id">An item id.</param>
    public PGoods? GetItem(uint id) => BagEquipList.Find(goods => goods.goodsId == id);

    public List<PGoods>[] GetAllList() => [BagEquipList, EquipList, ConstellationEquipList, DragonEquipList];

    public List<PGoods>? GetListByType(ShowType type) => type switch
    {
        ShowType.Body => curState == SimpleBagState.BAG_BODY_GEM ? equipGemList : EquipList,
        ShowType.Bag => BagEquipList,
        ShowType.Constellation => ConstellationEquipList,
        ShowType.Dragon => DragonEquipList,
        _ => null,
    };

    // What composing knows, under the names that scripts use here.
    public Dictionary<uint, int> ComposeDic => ComposeMode.Instance.Counts;
    public void ReloadSimple() => PurpleEquipCountDic = ComposeMode.Instance.Counts;
    public bool ReComposeDic() => ComposeMode.Instance.CanCompose;
    public bool MyShowRule(PGoods goods) => ComposeMode.IsComposable(goods);

    private List<PGoods> Listed(IEnumerable<PGoods> source) => [.. source.Where(showRule.Invoke)];
}
