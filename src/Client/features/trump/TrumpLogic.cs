namespace com.game.module.Trump;

/// <summary>The rules of magic treasures.</summary>
public static partial class TrumpLogic
{
    /// <summary>Works out a treasure's attributes from its training and its equipment, when the server has not sent them.</summary>
    [Unbuilt]
    public static Action<TrumpVo> calcTrumpAllProperty { get; set; } = static _ => { };

    /// <summary>Gives a player's record the treasures that fight beside it.</summary>
    [Unbuilt]
    public static Action<PlayerVo, List<PTrumpActive>> AddOtherTrumpList { get; set; } = static (_, _) => { };

    /// <summary>A treasure's record, made from little.</summary>
    public static TrumpVo CreateTrumpVo(uint trumpId, byte grade, byte star, byte transfer) =>
        new() { Id = trumpId, pTrump = new() { trumpId = trumpId, grade = grade, star = star } };

    private static ILookup<int, SysTrumpStar>? stars;

    /// <summary>The frame of a treasure's slot.</summary>
    public static string GetTrumpColorBorder(int quality) =>
        "frame_item_" + quality switch { > 11 => "Y", > 7 => "O", > 4 => "P", > 1 => "B", _ => "G" };

    public static SysTrumpStar? GetSysTrumpStarByID(int id, int star)
    {
        stars ??= BaseDataMgr.instance.GetDataListByType<SysTrumpStar>().ToLookup(static row => row.id);
        return stars[id].FirstOrDefault(row => row.lvl == star);
    }

    /// <summary>Every skill that a treasure can learn; open are those that it knows.</summary>
    public static List<TrumpNormalSkillVo> CreateTrumpNormalSkillList(PTrump trump)
    {
        var skills = BaseDataMgr.instance.GetSysTrump(trump.trumpId)?.normal_skill
            ?? BaseDataMgr.instance.GetSysTrumpAdvance(trump.trumpId)?.normal_skill ?? [];
        return [.. skills.Select(id => new TrumpNormalSkillVo { id = id, isOpen = trump.normalSkills.Contains(id) })];
    }

    [Unbuilt] public static bool IsOwn(SysTrumpVo trump) => false;
    [Unbuilt] public static TrumpVo CreateTrumpVo(PTrump trump) => new() { Id = trump.trumpId, pTrump = trump };
    [Unbuilt] public static TrumpVo CreateTrumpVo(PTrumpSnapshot pTrumpShot) => CreateTrumpVo(pTrumpShot.trumpId, 1, 0, 0);
    [Unbuilt] public static string GetPetName(uint trumpID) => BaseDataMgr.instance.GetSysTrump(trumpID)?.name ?? "";
}

/// <summary>One effect of a treasure's talent.</summary>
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
