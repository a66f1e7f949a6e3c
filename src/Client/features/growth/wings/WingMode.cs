/*
 * Answers what is known of wings owned one by one, from wingInfo and the configuration tables.
 * While wingInfo is null the queries fall back to 0, null or false, so callers need no check of
 * their own. InitConfig fills the two id lists from the stage table and has to run before they
 * hold anything. Listeners hear of changes through DataUpdate, which updateData and
 * NeedReCheckTips call.
 */
namespace com.game.module.Wings;

/// <summary>Wings that are owned one by one. No message fills this record; while it is empty nothing is owned.</summary>
public sealed class WingMode : BaseMode<WingMode>
{
    public const int
        UPDATE_CODE_1 = 1,
        UPDATE_CODE_2 = 2,
        UPDATE_CODE_3 = 3,
        UPDATE_CODE_4 = 4,
        UPDATE_CODE_5 = 5,
        UPDATE_CODE_6 = 6,
        UPDATE_CODE_7 = 7,
        UPDATE_CODE_8 = 8,
        UPDATA_RED_TIPS = 100;

    /// <summary>
    /// Compared with an item's subtype in FindOwnWingAll: 1 is searched in growList by key, 2 in
    /// changeList by id.
    /// </summary>
    private const int Grown = 1, Changed = 2;
    private const byte OnTheBack = 12;

    public WingInfoMsg_51_2? wingInfo { get; set; }
    public List<uint> WingAdvancedIdList { get; private set; } = [];
    public List<uint> WingChangeIdList { get; private set; } = [];

    public int Level => wingInfo?.level ?? 0;

    /// <summary>The look of the present wings; 0 for none.</summary>
    public uint Present => wingInfo?.growList.FirstOrDefault()?.key ?? 0;

    /// <summary>
    /// Setting true notifies listeners even when it was true already; setting false is silent. The
    /// initial true goes straight to the backing field, so construction raises no update.
    /// </summary>
    public bool NeedReCheckTips
    {
        get;
        set
        {
            field = value;
            if (value) DataUpdate(UPDATA_RED_TIPS);
        }
    } = true;

    /// <summary>
    /// Reading this writes false to NeedReCheckTips and returns that false, so even a glance at it
    /// clears the flag.
    /// </summary>
    public override bool ShowTips => NeedReCheckTips = false;

    public void InitConfig()
    {
        // Several stages may share one look, so rows with wings 5, 5, 7 give the list 5, 7.
        WingAdvancedIdList = [.. BaseDataMgr.instance.GetDataListByType<SysWingGrowVo>().Select(static row => (uint)row.wing).Distinct()];
        // A second list rather than a second reference, so that changing one leaves the other
        // alone.
        WingChangeIdList = [.. WingAdvancedIdList];
    }

    public PKeyValue? FindOwnWing(uint wingId) => wingInfo?.growList.Find(owned => owned.key == wingId);

    /// <summary>
    /// 0 means either that the wings are not owned or that their val is 0; FindOwnWing tells the
    /// two apart.
    /// </summary>
    public byte GetWingStar(uint wingId) => (byte)(FindOwnWing(wingId)?.val ?? 0);

    public int GetGrowWingCount() => wingInfo?.growList.Count ?? 0;

    public bool FindOwnWingAll(uint wingId) => BaseDataMgr.instance.Find<SysEquipVo>(wingId)?.subtype switch
    {
        Changed => wingInfo?.changeList.Contains(wingId) == true,
        Grown => FindOwnWing(wingId) != null,
        _ => false,
    };

    /// <summary>Attack and both defences, as the stage's first star gives them.</summary>
    public List<PKeyValue> GetWingGrowAttrs(uint lv)
    {
        // An unknown stage, or one without stars, leaves this empty, and the three values below
        // become 0.
        var star = BaseDataMgr.instance.Find<SysWingGrowVo>(lv)?.att.FirstOrDefault() ?? [];
        return [Pair(PropertyConst.att_max), Pair(PropertyConst.def_p), Pair(PropertyConst.def_m)];

        // Each entry of a star is a key followed by its value. A property the star lacks still
        // yields a pair, with 0, so the result has three pairs with different keys, as
        // ToDictionary in CreateSimpleWing requires.
        PKeyValue Pair(PropertyConst key) => new() { key = (uint)key, val = Array.Find(star, pair => pair[0] == (uint)key)?[1] ?? 0 };
    }

    /// <summary>Wings of a stage, to be shown as an item.</summary>
    public PGoods CreateSimpleWing(uint goodsId, uint lv)
    {
        var pairs = GetWingGrowAttrs(lv);
        var power = GoodsConst.CalcFightPoint(pairs.ToDictionary(static pair => (PropertyConst)pair.key, static pair => (int)pair.val), true);
        return new() { goodsId = goodsId, pos = OnTheBack, count = 1, equip = [new() { wingAttr = pairs, fightPoint = power }] };
    }

    public void updateData() => DataUpdate(UPDATE_CODE_2);
}
