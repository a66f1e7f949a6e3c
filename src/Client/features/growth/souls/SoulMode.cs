namespace com.game.module.Souls;

/// <summary>The kinds of slot. In messages the holes of a place go by the number of that place.</summary>
public enum SoulRepos : byte { bag = 0, role = 1, all = 99, locked = 100, Eat = 120 }

/// <summary>The player's souls: those in the holes of each place of the outfit, and those in the soul bag.</summary>
public sealed partial class SoulMode : ReminderMode<SoulMode>
{
    public const int
        UPDATE_1 = 1,
        UPDATE_8 = 8,
        UPDATE_9 = 9,
        UPDATE_10 = 10,
        UPDATE_13 = 13,
        UPDATE_16 = 16,
        UPDATE_17 = 17,
        UPDATE_18 = 18;
    public const int
        Feature = UIGuideConst.UI_SOUL,
        SoulExpType = 100,
        SoulBagCapacity = 10,
        SoulRoleCapacity = 8,
        SoulLockCapacity = 5,
        SoulMaxLvl = 10;

    public const byte
        SoulInEquipLeft = 150,
        SoulInEquipRight = 151,
        SoulInEatViewLeft = 152,
        SoulInEatViewRight = 153,
        SoulHurtView = 154,
        SoulInEatViewMain = 155;

    public static int i_bagSize = 200;

    /// <summary>By repository, all that the server has told.</summary>
    public readonly Dictionary<int, List<PSoul>> m_AllSoulInfo = [];

    /// <summary>By place, what it told last.</summary>
    public readonly Dictionary<byte, List<PSoul>> equipListInfo = [];

    public readonly Dictionary<SoulRepos, List<PSoul>> DicAllSoul = [];
    public readonly List<PSoul> EatList = [];
    public List<PSoul> BagSoulList = [];
    public SoulGameObject[] m_EquipSoulList = [], m_BagSoulList = [];

    public uint m_SoulCrystal, m_SoulChip;
    public byte m_curLightSoulMonster;
    public int m_CatchCost;
    public ushort m_CatchSize, m_CatchMax;

    // For the panels that a script may bring.
    public static bool isInit;
    public int EatPos;
    public uint MustCost;
    public SoulItem? obj;

    /// <summary>Of the souls that were listed last.</summary>
    public uint fightPoint { get; private set; }

    public void InitConfig()
    {
        m_CatchCost = (int)(BaseDataMgr.instance.Find<SysPriceVo>(PriceConst.SOUL_CATCH)?.diam.FirstOrDefault() ?? 0);
        foreach (var repos in (SoulRepos[])[SoulRepos.bag, SoulRepos.locked, SoulRepos.role, SoulRepos.Eat]) DicAllSoul[repos] = [];
    }

    public List<PSoul> SoulsIn(int repos) => m_AllSoulInfo.GetValueOrDefault(repos) ?? [];

    public void UpdateSoulList(SoulInfoMsg_81_1 msg)
    {
        if (!m_AllSoulInfo.TryAdd(msg.repos, msg.list))
        {
            SoulsIn(msg.repos).RemoveAll(known => msg.list.Exists(soul => soul.id == known.id));
            SoulsIn(msg.repos).AddRange(msg.list);
        }
        if (msg.repos != (byte)SoulRepos.bag) fightPoint = PowerOf(msg.list);
        ListChanged(msg.repos);
    }

    public void UpdateMainSoulInfo(SoulInfoMsg_81_1 msg)
    {
        if (msg.repos == (byte)SoulRepos.bag)
        {
            msg.list.Sort(HighestFirst);
            DataUpdateWithParam(UPDATE_17, BagSoulList = msg.list);
        }
        else if (GoodsConst.IsCommonEquip(msg.repos))
        {
            equipListInfo[msg.repos] = msg.list;
            DataUpdateWithParam(UPDATE_18, equipListInfo);
        }
    }

    public void RemoveSoul(SoulDeleteMsg_81_2 msg)
    {
        SoulsIn(msg.repos).RemoveAll(soul => msg.list.Contains(soul.id));
        if (msg.repos == (byte)SoulRepos.role) fightPoint = GetFightPoint(msg.repos);
        ListChanged(msg.repos);
    }

    public void UpdateSoulCrystal(uint num)
    {
        m_SoulCrystal = num;
        DataUpdate(UPDATE_8);
    }

    public void UpdateSoulChip(uint num)
    {
        m_SoulChip = num;
        DataUpdate(UPDATE_9);
    }

    public void UpdateSoulMonsterId(byte id)
    {
        m_curLightSoulMonster = id;
        DataUpdate(UPDATE_10);
    }

    public void UpdateCatchTimes(SoulCatchTimesMsg_81_13 msg)
    {
        m_CatchSize = msg.times;
        m_CatchMax = msg.maxTimes;
        DataUpdate(UPDATE_13);
    }

    public void UpdateSoulUpMsg() => DataUpdateWithParam(UPDATE_16, null);

    private static int HighestFirst(PSoul a, PSoul b) => b.soulId.CompareTo(a.soulId);

    private void ListChanged(byte repos)
    {
        SoulsIn(repos).Sort(HighestFirst);
        DataUpdateWithParam(UPDATE_1, repos);
    }
}
