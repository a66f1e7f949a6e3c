namespace com.game.module.Medicine;

/// <summary>Each kind of medicine raises one attribute for good, level by level, but never beyond the player's own level.</summary>
public sealed class MedicineMode : BaseMode<MedicineMode>
{
    public const int UPDATE_MEDICINE_LIST = 1, UPDATE_MEDICINE = 2, MEDICINE_INDEX_ATTRID = 0, MEDICINE_INDEX_ATTRVALUE = 1;
    private const float Gathering = 0.1f;

    private bool _ShowTips;
    private Timer? refresh;

    /// <summary>By kind; none until the server has told.</summary>
    public List<PMedicine>? medicineInfos { get; private set; }

    /// <summary>The record that the last upgrade has replaced.</summary>
    public PMedicine? oldMedicine { get; private set; }

    public uint totalFightValue { get; private set; }

    public static int MaxLevel => BaseDataMgr.instance.CountOf<SysMedicineGrowUpVo>();

    public override bool ShowTips => _ShowTips && OpenLevelLimitManager.CheckOpenState(UIGuideConst.UI_GUIDE_MEDICINE, false);

    public static List<PGoods> InBag(byte type) => GoodsMode.Instance.GetPGoodsByTypeNew(GoodsMode.GoodsType.Medicine, type);

    public void UpdateMedicineList(MedicineInfoMsg_39_1 msg)
    {
        totalFightValue = msg.fightPoint;
        medicineInfos = [.. msg.list.OrderBy(static medicine => medicine.type)];
        checkMedicineTips();
        DataUpdate(UPDATE_MEDICINE_LIST);
    }

    /// <summary>A burst of replies is told as one change.</summary>
    public void UpgradeMedicine(uint fightPoint, List<PMedicine> medicines)
    {
        totalFightValue = fightPoint;
        foreach (var medicine in medicines)
            if (medicineInfos?.FindIndex(known => known.type == medicine.type) is >= 0 and var index)
            {
                oldMedicine = medicineInfos[index];
                medicineInfos[index] = medicine;
            }
        Timers.Replace(ref refresh, Gathering, DelayUpdateView);
    }

    /// <summary>-1 for a level that does not exist.</summary>
    public int GetMedicineValueByIndex(int level, byte type, int index) => Level(level) is not { } row ? -1
        : (int)(type switch { 1 => row.hurt, 2 => row.att_max, 3 => row.def_p, 4 => row.def_m, _ => [] }).ElementAtOrDefault(index);

    /// <summary>What it takes to pass a level; -1 for one that does not exist.</summary>
    public int GetMedicineExp(int level) => (int?)Level(level)?.exp ?? -1;

    public PMedicine? GetMedicineByType(byte type) => medicineInfos?.Find(medicine => medicine.type == type);

    /// <summary>What taking all of a kind from the bag would bring.</summary>
    /// <param name="exp">How much of it would be taken in.</param>
    /// <param name="addAttr">The attribute's value afterwards.</param>
    public bool CheckUpgradeMedicine(PMedicine medicine, byte type, out long exp, out int addLevel, out int addAttr, bool showTips)
    {
        exp = 0;
        addLevel = 0;
        addAttr = 0;
        var obstacle = medicine.lvl >= MeVo.instance.Level ? "MedicineMode_100" : InBag(type).Count == 0 ? "MedicineMode_200" : null;
        if (obstacle != null && showTips) MessageManager.Show(Word(obstacle));
        if (obstacle != null) return false;

        var offered = InBag(type).Sum(static stack => ExpOf(stack.goodsId) * stack.count);
        var (level, left) = ((int)medicine.lvl, medicine.exp + offered);
        while (CanPass(level) && left >= GetMedicineExp(level)) left -= GetMedicineExp(level++);
        exp = CanPass(level) ? offered : Math.Max(0, offered - left);
        addLevel = level - medicine.lvl;
        addAttr = GetMedicineValueByIndex(level, type, MEDICINE_INDEX_ATTRVALUE);
        return true;

        bool CanPass(int level) => level < MeVo.instance.Level && GetMedicineExp(level) != -1;
    }

    public void checkMedicineTips() =>
        _ShowTips = medicineInfos?.Exists(kind =>
            kind.lvl < MaxLevel && CheckUpgradeMedicine(kind, kind.type, out _, out var levels, out _, false) && levels > 0) == true;

    private void DelayUpdateView()
    {
        checkMedicineTips();
        DataUpdate(UPDATE_MEDICINE);
        oldMedicine = null;
    }

    [At(MainDot.Medicine)]
    private bool CanRise() => ShowTips;

    private static long ExpOf(uint item) => long.TryParse(BaseDataMgr.instance.getGoodsVo(item)?.other, out var exp) ? exp : 0;

    private static SysMedicineGrowUpVo? Level(int level) => BaseDataMgr.instance.Find<SysMedicineGrowUpVo>((uint)level);
}
