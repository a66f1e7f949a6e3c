namespace com.game.module.Role;

// What the player wears. There are several sets; fashion, wings and the wedding ring belong to all of them.
public sealed partial class RoleMode
{
    private const byte Fire = 1, Thunder = 2, Ice = 3;
    private const int SuitKinds = 4, PiecesOfASuit = 6, NearlyBroken = 10;

    /// <summary>What the player wears, of all sets.</summary>
    public List<PGoods> equipList = [];

    /// <summary>What the player wears, or has taken off since he came.</summary>
    private readonly HashSet<uint> wornOnce = [];

    /// <summary>How far each place of equipment has been developed.</summary>
    public List<PEquipPos> equipPos = [];

    /// <summary>The player has changed clothes; the bag then asks anew what its equipment would be worth.</summary>
    public bool ReplaceEquipt { get; set; }

    /// <summary>The player has been seen with a weapon once.</summary>
    public bool m_isWeapon { get; private set; }

    /// <summary>Until then nobody is seen with one. It may lie in a set that rests.</summary>
    public bool HasHadWeapon => m_isWeapon || IsWeapon() || equipList.Exists(static piece => piece.pos == GoodsConst.POS_WEAPON);

    public int FireEquipNum => Count(GetCurEquipSetList(0), Fire);
    public int IceEquipNum => Count(GetCurEquipSetList(0), Ice);
    public int ThunderEquipNum => Count(GetCurEquipSetList(0), Thunder);

    /// <summary>What is worn in a set, and what belongs to every set. 0 is the set that the player has on.</summary>
    public List<PGoods> GetCurEquipSetList(byte set)
    {
        var wanted = set == 0 ? MeVo.instance.EquipSet : set;
        return equipList.FindAll(goods => goods.set == wanted
            || goods.pos is GoodsConst.POS_FASHION or GoodsConst.POS_WING or GoodsConst.POS_MARRY_RING);
    }

    /// <summary>The kind of suit that is worn and the number of its pieces; two zeros for none.</summary>
    public int[] GetSuitInfo()
    {
        var worn = GetCurEquipSetList(0);
        for (var kind = 1; kind <= SuitKinds; kind++)
            if (worn.Count(goods => goods.prefix == kind) is var pieces and >= PiecesOfASuit) return [kind, pieces];
        return [0, 0];
    }

    public PEquipPos? GetEquipPos(byte pos) => equipPos.Find(place => place.pos == pos);

    public PGoods? getEquipById(uint id) => equipList.Find(goods => goods.id == id);

    /// <summary>What comes back from the body is no new piece.</summary>
    internal bool HasWorn(uint id) => wornOnce.Contains(id);

    public PGoods? getEquipByGoodsId(uint goodsId) => equipList.Find(goods => goods.goodsId == goodsId);

    public PGoods? getEquipByPos(uint pos, byte set = 0) => GetCurEquipSetList(set).Find(goods => goods.pos == pos);

    public List<PGoods> getCommonEquipList() =>
        GetCurEquipSetList(0).FindAll(static goods => !GoodsConst.isFashion(goods.goodsId) && GoodsConst.IsCommonEquip(goods.equip.FirstOrDefault()));

    public bool IsWeapon()
    {
        var isArmed = getEquipByPos(GoodsConst.POS_WEAPON) != null;
        m_isWeapon |= isArmed;
        return isArmed;
    }

    public int CompareByIdFunc(PGoods a, PGoods b) => a.id.CompareTo(b.id);

    public bool Check(List<PGoods> list) => list.Count > PiecesOfASuit;

    public void UpdateEquipsInfo(List<PGoods> list, byte repos)
    {
        if (repos != GoodsConst.REPOS_EQUIP) return;
        list.ForEach(Wear);
        ReplaceEquiptFun();
        UpdateEquipSkillList();
        DataUpdate(UPDATE_EQUIP);
        SoulStarMode.Existing?.clearEquipInfos();
    }

    public void deleteEquip(List<uint> ids, byte repos)
    {
        if (repos != GoodsConst.REPOS_EQUIP) return;
        equipList.RemoveAll(goods => ids.Contains(goods.id));
        SoulStarMode.Existing?.clearEquipInfos();
        UpdateEquipSkillList();
    }

    /// <summary>A known place keeps its record, for features hold on to it.</summary>
    public void UpdateEquipInfo(List<PEquipPos> info)
    {
        foreach (var place in info)
            if (GetEquipPos(place.pos) is { } known) Overwrite(known, place);
            else equipPos.Add(place);
        SoulStarMode.Existing?.clearEquipInfos();
        DataUpdate(UPDATE_EQUIP);
    }

    public void UpdateEquipSkillList()
    {
        var skills = MeVo.instance.equipSkillList;
        skills.Clear();
        skills.AddRange(GetCurEquipSetList(0).Select(static goods => (uint)VoUtils.GetEquiptSkillID(goods)).Where(static id => id != 0));
        DataUpdate(UPDATE_EQUIP);
        AppMap.Instance.me?.Controller?.passiveSkillController?.Init();
    }

    public void ReplaceEquiptFun() => ReplaceEquipt |= !MapMode.IsChangingScene;

    private void Wear(PGoods goods)
    {
        if (getEquipById(goods.id) is { } before)
        {
            equipList.Remove(before);
            if (goods.count != 0 && before.durability > NearlyBroken && goods.durability <= NearlyBroken) WarnOfWear(goods);
        }
        if (goods.count == 0) return;
        equipList.Add(goods);
        wornOnce.Add(goods.id);
    }

    private static void WarnOfWear(PGoods goods)
    {
        if (VoUtils.GetEquiptVo(goods) is { } row) MessageManager.Show(Word("RoleMode_100", ColorUtils.GetEquipColor(row.color, row.name)));
    }

    private static int Count(List<PGoods> worn, byte element) => worn.Count(goods => goods.equip is [var piece, ..] && piece.elemType == element);

    private static void Overwrite(PEquipPos known, PEquipPos fresh)
    {
        known.stren = fresh.stren;
        known.strenRate = fresh.strenRate;
        known.grade = fresh.grade;
        known.refine = fresh.refine;
        known.refineGrade = fresh.refineGrade;
        known.luck = fresh.luck;
        known.luckExp = fresh.luckExp;
        known.starSoulLvl = fresh.starSoulLvl;
        known.starSoulExp = fresh.starSoulExp;
        Refill(known.gemList, fresh.gemList);
        Refill(known.polishAttrs, fresh.polishAttrs);
        Refill(known.marks, fresh.marks);
        Refill(known.equipStarSoul, fresh.equipStarSoul);
    }

    private static void Refill<T>(List<T> list, List<T> from)
    {
        list.Clear();
        list.AddRange(from);
    }
}
