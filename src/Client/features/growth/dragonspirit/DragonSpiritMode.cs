namespace com.game.module.DragonSpirit;

/// <summary>Under each orange or finer piece that the player wears, the dragon wears a lesser one.</summary>
public sealed partial class DragonSpiritMode : ReminderMode<DragonSpiritMode>
{
    public const int UPDATE_CODE_1 = 1, UPDATE_CODE_2 = 2;
    public const byte Dress = 1, Demount = 2;

    /// <summary>The panel shows an arrow somewhere.</summary>
    public bool isUp;

    /// <summary>Which page the dragon tab shows: the spirit (1) or the vein (2).</summary>
    public int OpenId { get; set; } = RoleView.SpiritPage;

    public List<PGoods> DragonSpiritEquipList { get; } = [];

    /// <summary>The last success.</summary>
    public GoodsDragonSpiritActionMsg_5_34? msgDemountOrDress { get; private set; }

    /// <summary>The places that were open and empty when the dot was last worked out.</summary>
    public List<byte> poss { get; } = [];

    public static IEnumerable<byte> Places => Enumerable.Range(1, WornPlaces.Count).Select(static place => (byte)place);

    /// <summary>The place that its kind belongs in.</summary>
    public static byte PlaceOf(PGoods piece) => (byte)(VoUtils.GetEquiptVo(piece)?.pos ?? 0);

    public static bool IsUnlocked(byte place) => GoodsConst.GetEquipBuyPos(place) is { color: >= GoodsConst.ORANGE };

    /// <summary>What the bag has for a place, under the piece that is worn there.</summary>
    public static List<PGoods> CandidatesFor(byte place) =>
        GoodsConst.GetEquipBuyPos(place) is { } worn ? DragonSpiritView.GetEquip(place, (byte)worn.color, worn.grade) : [];

    public PGoods? PieceAt(byte place) => DragonSpiritEquipList.Find(piece => PlaceOf(piece) == place);

    /// <summary>The bag has something for an empty place, or something better for a filled one.</summary>
    public bool CanImprove(byte place) => IsUnlocked(place) && CandidatesFor(place).Exists(Beats);

    public bool Beats(PGoods candidate) => PieceAt(PlaceOf(candidate)) is not { } piece
        || DragonSpiritView.FightValueCC(candidate) > DragonSpiritView.FightValueCC(piece);

    /// <summary>What has gone makes room first, for its successor may come in the same message.</summary>
    public void UpdataDragonSpiritEquip(List<PGoods> goodsInfo)
    {
        foreach (var piece in goodsInfo.OrderBy(static piece => piece.count != 0))
        {
            Vacate(PlaceOf(piece));
            if (piece.count != 0) DragonSpiritEquipList.Add(piece);
        }
        DataUpdate(UPDATE_CODE_1);
    }

    public void RemoveEquipInfo(List<uint> goodsId)
    {
        DragonSpiritEquipList.RemoveAll(piece => goodsId.Contains(piece.id));
        DataUpdate(UPDATE_CODE_1);
    }

    public void UpdateDemountOrDress(GoodsDragonSpiritActionMsg_5_34 msgDemountOrDress)
    {
        this.msgDemountOrDress = msgDemountOrDress;
        if (msgDemountOrDress.actionType == Demount) Vacate(msgDemountOrDress.pos);
        DataUpdate(UPDATE_CODE_2);
    }

    protected override bool HasReminder() => CheckHHHd();

    public bool CheckHHHd()
    {
        if (!OpenLevelLimitManager.CheckOpenState(UIGuideConst.UI_DRAGONSPIRIT, false)) return false;
        poss.Clear();
        poss.AddRange(Places.Where(place => IsUnlocked(place) && PieceAt(place) == null));
        return Places.Any(CanImprove);
    }

    public void UpdateTips(PGoods goods)
    {
        if (IdentifyPGoods.IsIdentify(goods) && PieceAt(PlaceOf(goods)) is { } piece) isUp = VoUtils.GetEquiptVo(piece)?.grade < VoUtils.GetEquiptVo(goods)?.grade;
    }

    [At(Moment.Ready)]
    private static void KeepStore() =>
        FeatureStores.Keep(FeatureStore.DragonSpiritMode, static goods => Instance.UpdataDragonSpiritEquip(goods), static ids => Instance.RemoveEquipInfo(ids));

    [At(MainDot.DragonSpirit), RedDot("ckb_DragonSpirit")]
    private static bool HasNews() => Instance.ShowTips;

    private void Vacate(byte place) => DragonSpiritEquipList.RemoveAll(piece => PlaceOf(piece) == place);
}

internal sealed class DragonSpiritNotice() : NoticeButton(Notice.DragonSpiritTips)
{
    protected override bool IsWanted => DragonSpiritMode.Instance.ShowTips;
}
