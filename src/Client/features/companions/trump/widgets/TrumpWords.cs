namespace com.game.module.Trump;

/// <summary>What the panels of treasures write and show alike.</summary>
internal static class TrumpWords
{
    public const byte AsTreasure = (byte)ItemType.Trump;

    public static string Line(PropertyConst attribute, object value) => $"{VoUtils.GetRoleAttr((int)attribute)}：{value}\n";

    /// <summary>What a treasure's training gives, raised by its stars.</summary>
    public static IEnumerable<(PropertyConst Attribute, uint Value)> Trained(this TrumpVo trump)
    {
        var plus = TrumpLogic.GetSysTrumpStarByID((int)trump.trumpId, trump.pTrump!.star)?.plus ?? 0;
        return from trained in trump.pTrump.train ?? []
            let value = (uint)(VoUtils.GetFactor(trained.key) * trained.val)
            select ((PropertyConst)trained.key, value + (uint)(plus / 10_000f * value));
    }

    /// <summary>The server tells the attributes only of a treasure that is out. Of any other, panels show what it has been trained to.</summary>
    public static Dictionary<PropertyConst, ulong> Attributes(this TrumpVo trump)
    {
        var sum = new Dictionary<PropertyConst, ulong>(trump.AllAtts);
        if (trump.attr != null) return sum;
        var known = trump.pTrump!.train is [_, ..] ? trump.Trained()
            : (trump.SysTrump?.att ?? []).Select(static first => ((PropertyConst)first[0], (uint)(VoUtils.GetFactor(first[0]) * first[1])));
        foreach (var (attribute, value) in known) sum[attribute] = sum.GetValueOrDefault(attribute) + value;
        return sum;
    }

    /// <summary>The attributes that a treasure has, but for two that mean nothing to a player.</summary>
    public static IEnumerable<KeyValuePair<PropertyConst, ulong>> Told(this TrumpVo trump) =>
        trump.Attributes().Where(static one => one.Value != 0 && one.Key is not (PropertyConst.revenge or PropertyConst.combo));

    /// <summary>The record names no talent of its own, but the server's does.</summary>
    public static SysSkillBaseVo? Talent(this TrumpVo trump) =>
        BaseDataMgr.instance.Find<SysSkillBaseVo>(trump.talentSkill != 0 ? trump.talentSkill : trump.pTrump?.talentSkill ?? 0);

    /// <summary>A treasure, or a figure of the track; without a pose, as its row says. One that stands there already in the same look stays as it is.</summary>
    public static void ShowTreasure(this ModelStage stage, TrumpVo trump, StagePose? pose = null)
    {
        if (stage.Display?.Vo is TrumpVo standing && (standing.trumpId, standing.resGrade) == (trump.trumpId, trump.resGrade)) return;
        var likeness = TrumpLogic.CreatePTrump(trump.trumpId, 1, trump.pTrump!.star, 0); // the record itself goes on growing
        stage.Show(ready => Exhibits.Pet(likeness, ready), pose ?? PoseOf(trump));
    }

    /// <summary>Fills the cells "skill1" and so on, and hides those that are left over.</summary>
    /// <param name="tell">What a tap on a cell does, given the skill and its place from 1.</param>
    public static void ShowSkills(this SceneObject cells, TrumpVo trump, bool greysClosed = false, Action<TrumpNormalSkillVo, int>? tell = null)
    {
        for (var place = 1; cells.Find($"skill{place}") is { } cell; place++)
        {
            var (skill, number) = (trump.normalSkillList.ElementAtOrDefault(place - 1), place);
            cell.SetActive(skill != null);
            if (skill == null) continue;
            TrumpLogic.setSkillItem(skill.skillInfo, cell, greysClosed && !skill.isOpen, false);
            cell.Get<UIWidgetContainer>()!.onClick = tell == null ? null : _ => tell(skill, number);
        }
    }

    private static StagePose? PoseOf(TrumpVo trump) => trump switch
    {
        { SysAdvance: { } figure } => new(figure.model_radio, figure.show_angle),
        { SysTrump: { model_ratio: [_, ..] sizes } row } => new(
            TrumpView.ModelDisplayScale(row.id) * sizes[Math.Min(trump.resGrade, sizes.Length - 1)], row.show_angle, TrumpView.ModelDisplayYOffset(row.id)),
        _ => null,
    };
}
