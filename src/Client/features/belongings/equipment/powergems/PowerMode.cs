namespace com.game.module.Equipment;

/// <summary>The two lists of power gems that can be asked for.</summary>
public enum PowerBagPos : byte { bag = 1, equip = 2 }

/// <summary>The power gems in their bag and in the five holes of each part. A gem's <c>repos</c> is its part, or 0 in the bag.</summary>
public sealed class PowerMode : ReminderMode<PowerMode>
{
    /// <summary>The bag has changed; the inlaid gems have; one was inlaid; a part was filled.</summary>
    public const int
        UPDATE_CODE_1 = 1,
        UPDATE_CODE_1_2 = 2,
        UPDATE_CODE_4 = 4,
        UPDATE_CODE_5 = 5,
        UPDATE_ADD_ITEM = 520;

    public const int InBag = 0, Parts = 8, Holes = 5;

    /// <summary>The level gates of the parts follow this one.</summary>
    private const int GateBeforeParts = 75;

    public List<PPower> bagList { get; set; } = [];

    public Dictionary<uint, List<PPower?>> booldPowerDic =>
        field ??= Enumerable.Range(1, Parts).ToDictionary(static part => (uint)part, static _ => new List<PPower?>(new PPower?[Holes]));

    private IEnumerable<PPower> Inlaid => booldPowerDic.Values.SelectMany(static holes => holes).OfType<PPower>();

    public PPower? GetBagPowerById(uint id) => bagList.Find(gem => gem.id == id);

    public PPower? GetBagPowerByPowerId(uint powerId) => bagList.Find(gem => gem.powerId == powerId);

    public int GetBagPowerIndexById(uint id) => bagList.FindIndex(gem => gem.id == id);

    public PPower? GetEquipPowerById(uint id) => Inlaid.FirstOrDefault(gem => gem.id == id);

    public List<uint> GetEquipEmbedIdList(uint booldId) => [.. HolesOf(booldId).OfType<PPower>().Select(static gem => gem.powerId)];

    public uint GetBooldPowerTotalValue() => (uint)Inlaid.Sum(static gem => gem.fight);

    public bool equipCanEmbed(uint booldId) => HolesOf(booldId).Where((gem, index) => powerHoleCanEmbed(gem, index + 1)).Any();

    /// <summary>No panel inlays gems, so no hole asks for one: its dot would lead nowhere.</summary>
    public bool powerHoleCanEmbed(PPower? vo, int holeIndex) => false;

    public bool GetPartsUpTipShow(PGoods parts) => VoUtils.GetEquiptVo(parts) is { } row && WantsGem(row.pos);

    protected override bool HasReminder() => checkPowerTips();

    public bool checkPowerTips() => Enumerable.Range(1, Parts).Any(WantsGem);

    public void UpdateAllBagData(List<PPower> list)
    {
        bagList = list;
        SortBag();
    }

    public void UpdateEquipedPower(List<PPower> list)
    {
        EmptyHoles(static _ => true);
        list.ForEach(Inlay);
        DataUpdate(UPDATE_CODE_1_2);
    }

    /// <summary>Gems that are new, have grown or have moved.</summary>
    public void UpdatePartData(List<PPower> list)
    {
        foreach (var gem in list)
        {
            bagList.RemoveAll(other => other.id == gem.id);
            EmptyHoles(other => other.id == gem.id && other.repos != gem.repos);
            if (gem.repos == InBag) bagList.Add(gem);
            else Inlay(gem);
        }
        SortBag();
        DataUpdate(UPDATE_CODE_1_2);
    }

    public void DeletePowerData(PowerRemoveMsg_56_3 msg)
    {
        if (msg.repos != InBag)
        {
            msg.list.ForEach(RemoveEquipPowerById);
            DataUpdate(UPDATE_CODE_1_2);
            return;
        }
        bagList.RemoveAll(gem => msg.list.Contains(gem.id));
        DataUpdate(UPDATE_CODE_1);
        SortBag();
    }

    public void RemoveEquipPowerById(uint id) => EmptyHoles(gem => gem.id == id);

    public void embedSucced() => DataUpdate(UPDATE_CODE_4);

    public void embedAllSucced() => DataUpdate(UPDATE_CODE_5);

    /// <summary>The strongest first.</summary>
    public static int PowerSort(PPower a, PPower b) => (b.fight, a.id).CompareTo((a.fight, b.id));

    private bool WantsGem(int part) => OpenLevelLimitManager.CheckOpenState(GateBeforeParts + part, false) && equipCanEmbed((uint)part);

    private List<PPower?> HolesOf(uint part) => booldPowerDic.GetValueOrDefault(part) ?? [];

    private void SortBag()
    {
        bagList.Sort(PowerSort);
        DataUpdate(UPDATE_CODE_1);
    }

    /// <summary>A gem keeps its hole, or takes the first free one of its part.</summary>
    private void Inlay(PPower gem)
    {
        var holes = HolesOf(gem.repos);
        var hole = holes.FindIndex(other => other?.id == gem.id) is >= 0 and var own ? own : holes.IndexOf(null);
        if (hole >= 0) holes[hole] = gem;
        else Log.Error($"power gem {gem.id} finds no hole in part {gem.repos}");
    }

    private void EmptyHoles(Predicate<PPower> isMeant)
    {
        foreach (var holes in booldPowerDic.Values)
            for (var i = 0; i < holes.Count; i++)
                if (holes[i] is { } gem && isMeant(gem)) holes[i] = null;
    }
}
