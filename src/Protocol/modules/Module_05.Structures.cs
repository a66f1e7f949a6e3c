namespace PCustomDataType;

// Module 5: what its messages carry

/// <summary>An item instance.</summary>
public partial class PGoods : BaseProto
{
    /// <summary>The instance; goodsId is the kind of item.</summary>
    public uint id;
    public uint goodsId;
    public ushort count;
    /// <summary>Equipment position when worn, else the slot.</summary>
    public byte pos;
    public uint expire;
    public ushort energy;
    public uint auctionTime, praise;
    /// <summary>One record for equipment, else empty.</summary>
    public List<PEquip> equip;
    public byte set, bind;
    public ushort durability;
    public string durabilityName;
    public byte star;
    /// <summary>When the repair ends; 0 when none runs.</summary>
    public uint durabilityTime;
    /// <summary>Suit id; 0 for none.</summary>
    public byte prefix;
    /// <summary>One record for a star soul, else empty.</summary>
    public List<PStarSoul> starSoul;
    public ushort imprintLvl;
}

public partial class PEquip : BaseProto
{
    public byte pos, transLvl, transExp;
    public uint fightPoint;
    public byte wingLvl;
    public List<PKeyValue> wingAttr;
    public List<PEquipAppraise> appraiseAttr;
    /// <summary>Base value, then special value.</summary>
    public List<uint> ringStrenAttr;
    public byte elemType;
}

/// <summary>How far an equipment position has been developed.</summary>
public partial class PEquipPos : BaseProto
{
    public byte pos;
    public ushort stren;
    public byte strenRate, grade;
    public ushort refine;
    public byte refineGrade, luck;
    public uint luckExp;
    /// <summary>One item id for each hole; 0 for an empty one.</summary>
    public List<uint> gemList;
    public List<PPolish> polishAttrs;
    public List<PMarks> marks;
    public ushort starSoulLvl;
    public uint starSoulExp;
    public List<PEquipStarSoul> equipStarSoul;
}

/// <summary>An item kind and a count; id is no instance here.</summary>
public partial class PGoodsSimple : BaseProto { public uint id, count; public byte bind; }

public partial class PEquipAppraise : BaseProto
{
    public byte type;
    public bool isPerc;
    /// <summary>Hundredths of a percent when isPerc.</summary>
    public uint val;
    public byte color;
}

public partial class PStarSoul : BaseProto
{
    public bool isLocked;
    public byte smeltLvl;
    public uint proAdd;
    public List<PEquipAppraise> smeltAttr;
    public byte carveColor;
}

public partial class PEquipStarSoul : BaseProto
{
    public uint id, goodsId;
    public byte pos, smeltLvl;
    public List<PEquipAppraise> smeltAttr;
    public uint proAdd;
    public byte carveColor;
}

public partial class PMarks : BaseProto { public byte pos; public ushort markId; public byte lvl; }
public partial class PPolish : BaseProto { public byte slot, isUpgrade; public List<uint> polish, polishTmp; }
public partial class PRingAttr { public byte type; public uint percVal, fixedVal; }

public partial class PShopItem : BaseProto
{
    public byte pos, type;
    public uint goodsId;
    public ushort num, count, countLimit;
    public byte priceType;
    public uint price;
}

public partial class PNpcShopGoods : BaseProto
{
    public ushort id;
    public uint goodsId;
    public ushort num;
    public byte priceType;
    public uint price;
}

public partial class PRecycleItem : BaseProto
{
    public byte pos;
    public uint chipId;
    public ushort chipNum;
    public uint rewardGoods;
    public ushort rewardNum, count;
}

public partial class PDiamGoods : BaseProto { public uint id, remain; }
public partial class PDrawReward { public uint goodsId, num; }
public partial class PSeed { public uint id, num; }
public partial class PFarmLog { public uint time, id; public string name; public byte type; public uint goodsid, num; }

public partial class PFarmSimple
{
    public uint id;
    public string name;
    public byte lvl;
    public uint exp, fullExp;
    public byte status;
}

public partial class PLand
{
    public byte pos, color;
    public uint seedId, remainTime, num;
    public bool canSteal;
    public byte status;
}

public partial class PLimitShop : BaseProto { public uint time; public List<PLimitShopItem> list; }

public partial class PLimitShopItem : BaseProto
{
    public byte pos;
    public uint count, goodsId;
    public byte moneyType;
    public uint money, discount;
}
