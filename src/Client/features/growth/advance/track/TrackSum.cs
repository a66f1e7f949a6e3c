namespace com.game.module.Advance;

/// <summary>What a track gives: its star, the pills, the skills and what is worn.</summary>
public static class TrackSum
{
    /// <summary>Attack, both defences and health lead every list. What follows them is in hundredths of a percent.</summary>
    public const int PlainRows = 4;

    private const float Whole = 10_000;

    /// <summary>Pairs of an attribute and what each point of talent adds to it.</summary>
    public static int[][] TalentPairs(uint pill) =>
        [.. StringUtils.GetArrayStringToInt2(AttributeText(pill)).Where(static pair => pair.Length >= 2)];

    /// <summary>By how many ten-thousandths each point of growth raises all that talent gives.</summary>
    public static int GrowthRate(uint pill) => StringUtils.GetArrayStringToInt(AttributeText(pill)).FirstOrDefault();

    public static float Grown(int rate, uint grow, uint talent, int perPoint) => rate / Whole * grow * talent * perPoint;

    public static Dictionary<PropertyConst, int> Total(TrackStage stage, TrackState now, IEnumerable<KeyValuePair<PropertyConst, int>> worn)
    {
        var sum = new Dictionary<PropertyConst, int>();
        var rate = GrowthRate((uint)stage.GrowthPill.FirstOrDefault());
        foreach (var pair in stage.Attributes(now.Star)) Add((int)pair[0], (int)pair[1]);
        foreach (var pair in TalentPairs((uint)stage.TalentPill.FirstOrDefault()))
            Add(pair[0], (int)now.Talent * pair[1] + (int)Grown(rate, now.Grow, now.Talent, pair[1]));
        foreach (var skill in SkillsOf(now)) Add(skill.key, skill.value);
        foreach (var (attribute, value) in worn) Add((int)attribute, value);
        return sum;

        void Add(int attribute, int value) => sum[(PropertyConst)attribute] = sum.GetValueOrDefault((PropertyConst)attribute) + value;
    }

    /// <summary>The first star of a stage, row by row. Pills and pieces count for a row by their place in the list, not by their attribute.</summary>
    /// <param name="isAhead">The stage has not been reached: the skill that it brings is counted too.</param>
    public static float[] ByPlace(TrackStage shown, TrackStage present, TrackState now, List<PGoods> worn, bool isAhead)
    {
        var talent = TalentPairs((uint)present.TalentPill.FirstOrDefault());
        var rate = GrowthRate((uint)present.GrowthPill.FirstOrDefault());
        var skills = SkillsOf(now);
        if (isAhead && shown.Brings is { } coming && Skill(coming.val) is { } skill) skills.Add(skill);
        return [.. shown.Attributes(1).Select((pair, row) =>
        {
            float value = pair[1] + skills.Where(one => one.key == pair[0]).Sum(static one => one.value);
            if (row >= PlainRows) return value;
            if (talent.ElementAtOrDefault(row) is [_, var perPoint, ..]) value += perPoint * now.Talent + Grown(rate, now.Grow, now.Talent, perPoint);
            return value + (float)worn.Where(piece => piece.pos == PlainRows - row).Sum(piece => TrackPiece.Starred(OfPiece(piece, row, isAhead), piece));
        })];
    }

    /// <summary>A row of <see cref="ByPlace"/>.</summary>
    public static string Written(float value, int row) =>
        row < PlainRows ? StringUtils.Text(value, "G7") : StringUtils.Text(value / 100, "G7") + "%";

    /// <summary>The share of the last step from star to star that the wish value has already brought, row by row.</summary>
    /// <param name="before">The stage below, whose last star comes before this one's first.</param>
    public static uint[] Gains(TrackStage stage, TrackStage? before, int star, uint wish)
    {
        var below = star > 1 ? stage.Attributes(star - 1) : before?.Stars.LastOrDefault() ?? [];
        var share = (float)wish / stage.WishCap(star);
        return [.. stage.Attributes(star).Select((pair, row) => (uint)(share * Math.Max(0, (long)pair[1] - (below.ElementAtOrDefault(row)?[1] ?? 0))))];
    }

    private static uint OfPiece(PGoods piece, int row, bool isAhead) => VoUtils.GetEquiptVo(piece) is not { } kind ? 0 : row switch
    {
        0 => isAhead && kind.att_p_max != 0 ? kind.att_p_max : TrackPiece.Extra(kind),
        1 => kind.def_p,
        2 => kind.def_m,
        _ => kind.hp,
    };

    private static List<SysSkillBaseVo> SkillsOf(TrackState now) => [.. now.Skills.Select(static slot => Skill(slot.val)).OfType<SysSkillBaseVo>()];

    private static SysSkillBaseVo? Skill(uint id) => BaseDataMgr.instance.Find<SysSkillBaseVo>(id);

    private static string AttributeText(uint item) => BaseDataMgr.instance.Find<SysItemVo>(item)?.attr ?? "";
}
