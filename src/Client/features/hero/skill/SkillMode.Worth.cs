namespace com.game.module.Skill;

// What the skills are worth, and whether one of them can be raised.
public sealed partial class SkillMode
{
    /// <summary>Skills of this level are not pressed on the player any more; nor are any while the purse holds less than this.</summary>
    public const int NormalSkillTipsLvMax = 150;
    private const ulong GoldToSpare = 100000;

    public override bool ShowTips => CheckNormalSkillRedPoint() || CheckRefineSkillRedPoint();

    public bool CheckNormalSkillRedPoint() =>
        OpenLevelLimitManager.CheckOpenState(UIGuideConst.UI_GUIDE_SKILL_NORMAl, false) && Me.gold >= GoldToSpare
        && CurrentSkills().Exists(static skill => skill is { lvl: < NormalSkillTipsLvMax } && Row(skill.next) is { } next && SkillViewLogic.IsConditionEnough(next));

    public bool CheckRefineSkillRedPoint() =>
        OpenLevelLimitManager.CheckOpenState(UIGuideConst.UI_GUIDE_SKILL_REFINE, false) && GuildMode.Instance.Devotion > GuildMode.Instance.totalDevotionLimit
        && Me.refineSkills.Exists(static id => Refinement(id) is { } now && Refinement(now.next) is { } next
            && Me.Level >= next.lvl && GuildMode.Instance.Devotion >= now.refine_point);

    public bool CheckPetSkillRedPoint() => TrumpMode.Instance.AllTrumps.Any(pet =>
        Row(pet.pTrump?.talentSkill ?? 0) is { } now && Row(now.next) is { } next && Me.Level >= next.lvl && petSkillPoint >= now.point);

    /// <summary>The second number, which counts for every level of the player unless the first is 0.</summary>
    public uint parseFightPoint(uint[]? pair) => pair is [var perLevel, var points, ..] ? points * (perLevel != 0 ? (uint)Me.Level : 1) : 0;

    public uint GetNomalSkillFightPoint() => (uint)CurrentSkills().Sum(skill => parseFightPoint(skill?.extra_fight_point));

    public uint GetRefineSkillFightPoint()
    {
        var (sum, attributes) = (0u, new Dictionary<PropertyConst, int>());
        foreach (var row in Me.refineDic.Values)
            if (row.att is [var attribute, var value, ..]) GoodsConst.AddProperyDic(attributes, (PropertyConst)attribute, (int)value);
            else sum += parseFightPoint(row.extra_fight_point);
        return attributes.Count == 0 ? sum : sum + GoodsConst.CalcFightPoint(attributes, true);
    }

    private static SysSkillRefineVo? Refinement(uint id) => id == 0 ? null : BaseDataMgr.instance.GetDataById<SysSkillRefineVo>(id);
}
