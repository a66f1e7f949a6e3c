/*
 * Plain data classes that MemoryPack turns into bytes and back, through code it generates into the
 * other half of each partial class. There are two roots: SightRecord holds roles, which hold pets,
 * battle info, loves and spirits; BagRecord holds goods, which hold equipment and star souls.
 * MemoryPack writes the fields in the order of their declaration and stores no names, so reader
 * and writer must agree on order and types. No field has an initializer: strings and lists are
 * null until someone fills them.
 */
#nullable disable
using MemoryPack;

namespace Lanternvale.Bench;

// The same fields as the protocol classes, for MemoryPack to carry.

[MemoryPackable] public partial class SightRecord { public List<MapRoleRecord> roles; }
[MemoryPackable] public partial class BagRecord { public byte repos; public List<GoodsRecord> goodsInfo; }

[MemoryPackable]
public partial class MapRoleRecord
{
    /// <summary>
    /// Renaming a field leaves the bytes as they are; moving one or changing its type does not.
    /// </summary>
    public ulong id;
    public string name;
    public byte sex;
    public ushort level;
    public byte job;
    public uint mapId;
    /// <summary>
    /// Fields that share a declaration are written one after the other, x before y, as if each had
    /// its own line.
    /// </summary>
    public ushort x, y;
    public ulong hp, hpFull;
    public List<uint> buffList;
    public uint state, weapon;
    public List<uint> titleList;
    public byte camp, vip;
    public ulong fightPoint;
    public uint fashion;
    public byte weaponStar, fashionStar;
    public uint wing;
    public byte wingAwakeLevel;
    /// <summary>
    /// A list goes out as its length and then each record in turn, and a null list is kept apart
    /// from an empty one.
    /// </summary>
    public List<MapPetRecord> petList;
    public List<BattleInfoRecord> battleInfo;
    public byte guard, loveState;
    public ulong loveId;
    public string loveName;
    public uint mountId;
    public byte mountGrade;
    public uint guildId;
    public string guildName;
    public byte guildPosition;
    public ushort stageLevel, medal;
    public byte nameBeautify;
    public List<MapLoveRecord> loveInfo;
    public byte fameLvl;
    public uint collect, score, mountSpeed;
    public byte mountStar;
    public ushort suitRefine, servId;
    public byte achieveLvl;
    public uint cbPet;
    public List<WorkFightSpiritRecord> fightSpirit;
    public ushort evil;
    public byte campGroup;
    public ushort elfId;
    public byte dancerLvl;
    public List<uint> elfSkill;
    public string dancerName;
    public byte rebirthMaskLvl;
}

[MemoryPackable]
public partial class MapPetRecord
{
    public ulong roleId;
    public uint trumpId;
    public byte grade;
    /// <summary>
    /// These are uint, while the role's own hp is ulong: a value above 4,294,967,295 fits there but
    /// not here.
    /// </summary>
    public uint hp, hpFull;
}

[MemoryPackable] public partial class BattleInfoRecord { public OtherDefAttrRecord attr; }

[MemoryPackable]
public partial class OtherDefAttrRecord
{
    public byte attType;
    public ulong hp;
    public uint mp;
    public ulong hpFull;
    /// <summary>
    /// One run of uints from mpFull to defPoison. A name put in the middle shifts the place of all
    /// that follow it.
    /// </summary>
    public uint mpFull, defP, defM, dodge, flex, hurtReP, hurtReM, hurtRe, defVertigo, defFireWall, defThunder,
        defIceFrost, defSilence, defCharm, defFreeze, speed, hurtReFireWall, hurtReThunder, hurtReIceFrost, defSlow,
        defWeak, defArmorBreak, defRestrain, defBlind, defChain, defDistube, defPierce, defParalyze, defSleep,
        defImmobilize, defDisarm, defSuppress, defCurse, defNoHeal, defWound, defSpellBreak, defSeal, defCut, defBurn,
        defPoison;
    /// <summary>
    /// This ulong stands between two runs of uint; joining the runs into one declaration would
    /// change the byte order.
    /// </summary>
    public ulong fightPoint;
    public uint fatal, defFatal;
}

[MemoryPackable]
public partial class MapLoveRecord
{
    public ulong id;
    public string name;
    public byte vip, job;
    public List<uint> titleList;
    public uint weapon, fashion, wing;
    public byte wingAwakeLevel, guard;
    public string guildName;
    public byte guildPosition;
    public ushort medal;
    public byte nameBeautify;
}

[MemoryPackable] public partial class WorkFightSpiritRecord { public byte lvl; public List<uint> skills; }

[MemoryPackable]
public partial class GoodsRecord
{
    public uint id, goodsId;
    public ushort count;
    public byte pos;
    public uint expire;
    public ushort energy;
    public uint auctionTime, praise;
    public List<EquipRecord> equip;
    public byte set, bind;
    public ushort durability;
    public string durabilityName;
    public byte star;
    public uint durabilityTime;
    public byte prefix;
    public List<StarSoulRecord> starSoul;
    public ushort imprintLvl;
}

[MemoryPackable]
public partial class EquipRecord
{
    public byte pos, transLvl, transExp;
    public uint fightPoint;
    public byte wingLvl;
    public List<KeyValueRecord> wingAttr;
    public List<EquipAppraiseRecord> appraiseAttr;
    public List<uint> ringStrenAttr;
    public byte elemType;
}

[MemoryPackable]
public partial class StarSoulRecord
{
    public bool isLocked;
    public byte smeltLvl;
    public uint proAdd;
    /// <summary>
    /// Shares its element type with appraiseAttr in EquipRecord, so a change to EquipAppraiseRecord
    /// alters the bytes of both lists.
    /// </summary>
    public List<EquipAppraiseRecord> smeltAttr;
    public byte carveColor;
}

[MemoryPackable] public partial class KeyValueRecord { public uint key, val; }

[MemoryPackable]
public partial class EquipAppraiseRecord
{
    public byte type;
    public bool isPerc;
    public uint val;
    public byte color;
}
