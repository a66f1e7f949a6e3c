namespace com.game.module.Elf;

/// <summary>
/// The player's elves. An "id" names one owned elf, an "elfId" its kind. Team and store hold separate records of the same elves:
/// replies edit those of the store, and the team is asked for again.
/// </summary>
public sealed partial class ElfMode : BaseMode<ElfMode>
{
    /// <summary>Levels that each star allows.</summary>
    public const int ELF_LVL_MAX = 25;
    public const int ELF_GROUP_SIZE = 6, Leader = 1, TopStar = 6, EquipSlots = 4;

    /// <summary>Qualities.</summary>
    public const byte N = 1, R = 2, SR = 3, SSR = 4;

    /// <summary>An elf's state.</summary>
    public const byte Free = 0, InTeam = 1, Attached = 2;

    public const int
        UPDATE_ELF_ELFLIST = 1,
        UPDATE_ELF_STORE = 2,
        UPDATE_ELF_LVL = 3,
        UPDATE_ELF_ADVANCE = 4,
        UPDATE_ELF_STAR = 5,
        UPDATE_ELF_ACTICE = 7,
        UPDATE_ELF_GENERATE = 8,
        UPDATE_ELF_STORE_PART = 9,
        UPDATE_ELF_DESTROY = 12,
        UPDATE_ELF_EARN_LIST = 14,
        UPDATE_ELF_EARN_FIGURE = 15,
        UPDATE_ELF_EARN_SOUL = 16,
        UPDATE_ELF_EARN_COMBINE = 17,
        UPDATE_ELF_EARN_SkillList = 18,
        UPDATE_ELF_EARN_SkillOn = 19;

    /// <summary>The team; none while the team page waits for it.</summary>
    public List<PElf>? m_elfList { get; set; } = [];

    public List<PElf> m_ElfStoreList { get; private set; } = [];

    /// <summary>What elves are fed with.</summary>
    public uint[] m_goodslist { get; } = [GoodsConst.ELF_GOODS_LVLUP];

    /// <summary>The kinds that the player has ever had; none until the catalogue has asked.</summary>
    public ElfEarnListMsg_110_14? m_Earn { get; private set; }

    private IEnumerable<PElf> Team => m_elfList ?? [];

    public static SysElfVo? KindOf(uint elfId) => BaseDataMgr.instance.GetDataById<SysElfVo>(elfId);

    public static int QualityOf(PElf elf) => KindOf(elf.elfId)?.qlty ?? 0;

    public static uint LevelCap(PElf elf) => (uint)elf.star * ELF_LVL_MAX;

    public PElf? GetElfByID(uint id) => m_ElfStoreList.Find(elf => elf.id == id);

    public PElf? GetElfByElfID(uint elfId) => m_ElfStoreList.Find(elf => elf.elfId == elfId);

    /// <summary>All of them, whatever the quality; see <see cref="OfQuality"/>.</summary>
    public List<PElf> GetElfStroeList(int qlty) => m_ElfStoreList;

    /// <param name="qlty">0 for all.</param>
    public IEnumerable<PElf> OfQuality(int qlty) => m_ElfStoreList.Where(elf => qlty == 0 || QualityOf(elf) == qlty);

    /// <summary>Those of a quality that are neither in the team, nor attached, nor away: the only ones that may be used up or attached.</summary>
    public IEnumerable<PElf> Spare(int qlty) => OfQuality(qlty).Where(static elf => elf is { state: Free, isAdventure: 0 });

    public PElf? GetElfGroupByPos(uint pos) => m_elfList?.Find(elf => elf.pos == pos);

    public PElf? GetElfGroupByID(uint ID) => m_elfList?.Find(elf => elf.id == ID);

    public bool IsElfGroupById(int id) => GetElfGroupByID((uint)id) != null;

    public bool IsElfGroupByElfid(int id) => Team.Any(elf => elf.elfId == (uint)id);

    public bool IsMember(PElf elf) => GetElfGroupByID(elf.id) != null;

    public bool HasEarned(uint elfId) => m_Earn?.list.Contains(elfId) == true;

    /// <summary>The kinds of which the bag holds soul pieces, and how many.</summary>
    /// <param name="q">A quality, or 0 for all.</param>
    public List<KeyValuePair<SysElfVo, int>> GetElfSoulList(byte q) =>
    [
        .. BaseDataMgr.instance.GetDataListByType<SysElfVo>().Where(kind => q == 0 || kind.qlty == q)
            .Select(static kind => KeyValuePair.Create(kind, Holdings.Count((uint)kind.soul_id))).Where(static pieces => pieces.Value > 0),
    ];

    public List<PGoods> GetEquip(byte pos) => GoodsMode.Instance.GetEquipListByTypePos(GoodsConst.EquipType.GuardEquip, pos);

    /// <summary>Puts an elf into the first free place of the team after this one, and tells which.</summary>
    public uint AutoActiveElf(PElf vo, uint pos)
    {
        if (m_elfList is not { Count: < ELF_GROUP_SIZE }) return pos;
        for (var place = pos + 1; place <= ELF_GROUP_SIZE; place++)
        {
            if (GetElfGroupByPos(place) != null) continue;
            ElfControl.Instance.Send_110_7(vo.id, 1, (byte)place);
            return place;
        }
        return pos;
    }
}
