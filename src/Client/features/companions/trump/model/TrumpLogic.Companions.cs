namespace com.game.module.Trump;

/// <summary>One effect of a treasure's talent. What its figures mean depends on the effect's type.</summary>
public class TrumpSpecialEffectVo
{
    public int value, startEffect;
    public bool rotationForMain;
    public float effectTime;
    public int rate, intArg1, intArg2, intArg3;
    public string strArg = "";
    public int[] effects = [];
    public int skillId;
}

// Treasures as they fight beside their master.
public static partial class TrumpLogic
{
    private const int FirstEffect = 12, ManaForTheMaster = 32;
    private const uint FullHealth = 10_000;

    public static TrumpVo? CreateTrumpVOByPTrumpSetInfo(PTrumpActive setInfo) => GeneralActiveTrumpVo(setInfo);

    public static TrumpVo? GeneralActiveTrumpVo(PTrumpActive info)
    {
        var trump = new PTrump
        {
            trumpId = info.trumpId, star = info.star, grade = info.grade, fightPoint = info.fightPoint, normalSkills = info.normalSkills,
            talentSkill = info.talentSkills.FirstOrDefault(),
        };
        return GeneralActiveTrumpVo(new TrumpVo { attr = info.attr }, [trump], 0, isMine: true, isDead: false, 0);
    }

    /// <summary>Always alive and well, whatever the last four arguments say.</summary>
    public static TrumpVo? GeneralActiveTrumpVo(PTrump ptrump, TrumpVo? vo, uint petHp, bool isMine, bool isDead, uint mapId) =>
        GeneralActiveTrumpVo(vo, [ptrump], 0, isMine: true, isDead: false, 0);

    public static TrumpVo? GeneralActiveTrumpVo(List<PTrump> trumpList, uint petHp, bool isMine, bool isDead, uint mapId) =>
        GeneralActiveTrumpVo(null, trumpList, petHp, isMine, isDead, mapId);

    /// <summary>The first treasure of the list as a companion; none for a dead one where nobody revives it.</summary>
    public static TrumpVo? GeneralActiveTrumpVo(TrumpVo? result, List<PTrump> trumpList, uint petHp, bool isMine, bool isDead, uint mapId)
    {
        var map = Data.Find<SysMapVo>(mapId);
        if (trumpList is [] || isDead && map is null or { pet_revive: 0 }) return null;
        SetTrumpVo(trumpList[0], result ??= new(), 0);
        if (result.SysTrump is { } row) ParseSpecEffect(result, Data.Find<SysSkillBaseVo>(row.talent_skill));

        if (map is { type: 3, subtype: 7 })
            result.CurHp = (ulong)(Math.Min(LingBaoGroupMode.Instance.getPetHp(TRUMP_GROUP_TYPE.FENG_YUN_BANG, result.trumpId), FullHealth) * 0.0001f * result.Hp);
        else if (isDead) result.CurHp = 0;
        else if (petHp != 0) result.CurHp = petHp;
        BuffMode.Instance.SaveTrumpBaseAttr(result);
        return result;
    }

    /// <summary>Gives another player's record the treasures that fight beside it.</summary>
    public static void AddOtherTrumpList(PlayerVo? vo, List<PTrumpActive>? pList)
    {
        if (vo == null || pList == null) return;
        var group = vo.groupTrumpList[0];
        foreach (var companion in Companions(pList))
        {
            companion.CurHp = companion.Hp;
            group.Add(companion);
        }
        if (group is []) return;
        group.ForEach(vo.AddLingBaoVO);
        vo.currTrumpGroup = 0;
    }

    public static void AddPlayerVOTrumpList(PlayerVo? vo, List<PTrumpActive>? pList)
    {
        if (vo != null && pList != null) Companions(pList).ForEach(vo.AddLingBaoVO);
    }

    public static void ParseSpecEffect(TrumpVo trumpVo, SysSkillBaseVo? skill)
    {
        if (skill is { spcID: >= FirstEffect and < ManaForTheMaster }) SetSpecialEffect(trumpVo, EffectOf(skill), skill.spcID);
        else if (skill is { spcID: ManaForTheMaster, spcArg: [var mana, ..] }) trumpVo.addMasterMpRecover = (uint)(mana / 10_000f);
    }

    public static void SetSpecialEffect(TrumpVo trumpVo, TrumpSpecialEffectVo specEff, int specType)
    {
        trumpVo.trumpSpecialEffects.TryAdd(specType, []);
        trumpVo.trumpSpecialEffects[specType].Add(specEff);
    }

    private static List<TrumpVo> Companions(List<PTrumpActive> fielded) => [.. fielded.Select(CreateTrumpVOByPTrumpSetInfo).OfType<TrumpVo>()];

    /// <summary>With too few arguments an effect stays empty.</summary>
    private static TrumpSpecialEffectVo EffectOf(SysSkillBaseVo skill)
    {
        var (hasBuff, buff, level) = skill.buff_id is [var id, var lvl, ..] ? (true, id, lvl) : (false, 0, 0);
        return (skill.spcID, skill.spcArg) switch
        {
            (12, _) => new() { rate = skill.buff_condition, intArg1 = buff, intArg2 = level, strArg = hasBuff ? skill.name : "", intArg3 = skill.buff_target },
            (13, [var rate, var a, var b, ..]) => new() { rate = rate, intArg1 = a, intArg2 = b },
            (14 or 21 or 25, [var rate, var a, ..]) => new() { rate = rate, intArg1 = a },
            (15, [var a, var b, var c, var first, var second, ..]) => new() { intArg1 = a, intArg2 = b, intArg3 = c, effects = [first, second] },
            (16, var args) => new() { rate = skill.buff_condition, intArg1 = buff, intArg2 = level, intArg3 = args.FirstOrDefault() },
            (17, [var a, var b, var c, var effect, ..]) => new() { intArg1 = a, intArg2 = b, intArg3 = c, startEffect = effect },
            (18 or 30 or 31, [var a, var b, var c, ..]) => new() { intArg1 = a, intArg2 = b, intArg3 = c },
            (19, [var rate, var a, var b, var c, ..]) => new() { rate = rate, intArg1 = a, intArg2 = b, intArg3 = c },
            (20 or 27, [var a, var b, ..]) => new() { intArg1 = a, intArg2 = b },
            (22, [var rate, ..]) => new() { rate = rate },
            (23, [var a, var effect, ..]) => new() { intArg1 = a, startEffect = effect },
            (24 or 26, [var a, ..]) => new() { intArg1 = a },
            (28, _) => new() { skillId = skill.id, rotationForMain = true },
            (29, _) => new() { intArg1 = skill.data_fixed },
            _ => new(),
        };
    }
}
