namespace com.game.module.Trump;

/// <summary>The rule book of magic treasures. It keeps nothing of the player, and the server has the last word. Here: records and rows.</summary>
public static partial class TrumpLogic
{
    public const byte
        TrumpSkillMaxLv = 100,
        MaxEvlove = 25,
        MaxQuality = 15,
        NormalSkillCount = 3,
        LearnSkillMax = 8;
    public const uint TalentSkillOpenLv = 0;

    public static readonly byte[] NormalSkillOpenQuality = [0, 1, 2];

    private static ILookup<int, SysTrumpStar>? m_TrumpStar;

    public enum TitleType { Normal, GodPet, All }

    public static List<SysTrumpVo> SysTrumps { get; set; } = [];

    public static int AllNum => SysTrumps.Count;

    public static List<SysItemVo> SysTrumpExpGoods => field ??= [.. Data.GetDataListByType<SysItemVo>().Where(GoodsConst.isTrumpExpItem)];

    private static BaseDataMgr Data => BaseDataMgr.instance;

    public static void InitConfig() => SysTrumps = [.. Data.GetDataListByType<SysTrumpVo>()];

    /// <summary>With all its skills. The figures of the track count as treasures whose id is their stage.</summary>
    public static PTrump CreatePTrump(uint trumpId, byte grade, byte star, byte transLvl) => new()
    {
        trumpId = trumpId, grade = grade, star = star, transLvl = transLvl, normalSkills = [.. NormalSkillsOf(trumpId)],
        talentSkill = Data.GetSysTrump(trumpId)?.talent_skill ?? Data.GetSysTrumpAdvance(trumpId)?.talent_skill ?? 0,
    };

    public static TrumpVo CreateTrumpVo(uint trumpId, byte grade, byte star, byte transLvl) => CreateTrumpVo(CreatePTrump(trumpId, grade, star, transLvl));

    /// <param name="roleId">0 for the player.</param>
    public static TrumpVo CreateTrumpVo(PTrump trump, ulong roleId = 0)
    {
        var vo = new TrumpVo();
        SetTrumpVo(trump, vo, roleId);
        return vo;
    }

    /// <summary>A snapshot says too little for a record.</summary>
    public static PTrump? CreatePTrump(PTrumpSnapshot snapshot) => null;

    public static TrumpVo? CreateTrumpVo(PTrumpSnapshot snapshot) => null;

    /// <summary>Enough for a slot and a tip: a fresh treasure of that kind and grade, with the snapshot's power.</summary>
    public static TrumpVo LikenessOf(PTrumpSnapshot snapshot)
    {
        var trump = CreatePTrump(snapshot.trumpId, snapshot.grade, 0, 0);
        trump.fightPoint = snapshot.fightPoint;
        return CreateTrumpVo(trump);
    }

    public static void SetTrumpVo(PTrump ptrump, TrumpVo vo, ulong roleId)
    {
        vo.PlayerRoleId = roleId != 0 ? roleId : MeVo.instance.Id;
        vo.Id = ptrump.trumpId;
        vo.pTrump = ptrump;
        if (vo.attr == null) vo.fight = ptrump.fightPoint;
        if ((vo.SysTrump?.name ?? vo.SysAdvance?.name) is { } name) vo.Name = name;
        else Log.Info("宠物id出错");
    }

    public static SysTrumpStar? GetSysTrumpStarByID(int id, int star)
    {
        m_TrumpStar ??= Data.GetDataListByType<SysTrumpStar>().ToLookup(static row => row.id);
        return m_TrumpStar[id].FirstOrDefault(row => row.lvl == star);
    }

    /// <summary>A star without a row lies beyond every grade.</summary>
    public static int GetTrumpGroupByIDStar(uint id, int star) => GetSysTrumpStarByID((int)id, star)?.grade ?? int.MaxValue;

    public static SysTrumpVo? GetSysTrumpVoBySoulId(uint soulId) => SysTrumps.Find(row => row.soul_id == soulId);

    public static byte GetTopoNeedEvlove(byte targetQuality) => (byte)(targetQuality < 6 ? 0 : targetQuality - 2);

    public static int SortTrump(TrumpVo a, TrumpVo b) => a.pTrump!.fightPoint.CompareTo(b.pTrump!.fightPoint);

    /// <summary>Every skill that a treasure can learn; open are those that it knows.</summary>
    public static List<TrumpNormalSkillVo> CreateTrumpNormalSkillList(PTrump trump) =>
        [.. NormalSkillsOf(trump.trumpId).Select(id => new TrumpNormalSkillVo { id = id, isOpen = trump.normalSkills.Contains(id) })];

    /// <summary>Two empty places for a treasure that can be transformed.</summary>
    public static List<TrumpNormalSkillVo> CreateTrumpTransSkillList(PTrump trump) =>
        Data.GetSysTrump(trump.trumpId)?.rebirth_cost is [not 0, ..] ? [new(), new()] : [];

    public static int GetPetLearnSkillHoleCount(byte title) => Math.Min(LearnSkillMax, title + 4);

    // A single treasure needs no equipment.

    public static int CheckEquip(PTrump pet, int num) => 0;
    public static uint GetNeedEquip(PTrump trump, int num) => 0;
    public static int[]? GetPetNeedEquips(uint type, uint grade) => null;

    private static uint[] NormalSkillsOf(uint trumpId) => Data.GetSysTrump(trumpId)?.normal_skill ?? Data.GetSysTrumpAdvance(trumpId)?.normal_skill ?? [];
}

public static class TrumpTitleConstant
{
    public const int
        JING = 1,
        MU = 2,
        SHUI = 3,
        HUO = 4,
        TU = 5,
        XUANXI = 6;
}
