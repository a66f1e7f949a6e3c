/*
 * Shows one entry of the list and keeps the data behind it for the page. One of the three Set
 * methods fills a row: each goes through the private Show for name, icon and level, then sets lock
 * and dot by its own rules. The page later reads skillVO, petVO, IconName and IsLock from the
 * chosen row.
 */
namespace com.game.module.Skill;

/// <summary>A skill, a refinement or a pet in the window's list.</summary>
[InTemplate(SkillNewView.Template, "rightBG/panel/gr_skillList/item")]
public sealed partial class SkillViewListItem : ListRow
{
    [Child] private SceneObject spr_lock;
    [Child] private SceneObject spr_hhhd;
    [Child] private Sprite spr_icon;
    [Child("gr_nameContainer/lab_petName")] private Label lab_petName;
    [Child("gr_nameContainer/lab_skillName")] private Label lab_skillName;
    [Child] private SceneObject background;
    [Child] private SceneObject highlight;

    /// <summary>A <see cref="SysSkillBaseVo"/> or a <see cref="SysSkillRefineVo"/>.</summary>
    public object? skillVO { get; private set; }

    public TrumpVo? petVO { get; private set; }

    /// <summary>
    /// The widgets themselves hold these two states; there is no field beside them to keep in step.
    /// </summary>
    public bool CanUpGrade { get => spr_hhhd.ActiveSelf; set => spr_hhhd.SetActive(value); }
    public bool IsLock { get => spr_lock.ActiveSelf; set => spr_lock.SetActive(value); }

    internal uint? SkillId => skillVO switch { SysSkillBaseVo skill => (uint)skill.id, SysSkillRefineVo refinement => refinement.id, _ => null };
    internal string IconName => spr_icon.SpriteName;

    public void SetInfo(SkillViewType viewType, SysSkillBaseVo skillVO)
    {
        Show(skillVO, skillVO.name, skillVO.icon, skillVO.skill_lvl);
        IsLock = !SkillViewLogic.IsLevelEnough(skillVO);
        // The level comes from the next row, the price from the present one. Without a next row
        // there is no dot.
        CanUpGrade = NextOf(skillVO) is { } next && SkillViewLogic.IsLevelEnough(next) && SkillViewLogic.IsMoneyEnough(skillVO);
    }

    public void SetRefineInfo(SkillViewType viewType, SysSkillRefineVo skillVO)
    {
        var (level, guild) = (MeVo.instance.Level, GuildMode.Instance);
        Show(skillVO, skillVO.name, skillVO.icon, skillVO.skill_lvl);
        IsLock = level < skillVO.lvl;
        // At the last level NextOf gives null and the comparison is false, so no dot. Devotion
        // must cover the cost and also lie above totalDevotionLimit; being equal to that limit is
        // not enough.
        CanUpGrade = level >= NextOf(skillVO)?.lvl && guild.Devotion >= skillVO.refine_point && guild.Devotion > guild.totalDevotionLimit;
    }

    /// <param name="petVO">None for a pet that the player does not have.</param>
    public void SetPetInfo(SkillViewType viewType, SysTrumpVo sysVo, TrumpVo? petVO)
    {
        // A pet that is not owned looks up id 0. Without a talent, level and icon stay empty.
        var talent = BaseDataMgr.instance.Find<SysSkillBaseVo>(petVO?.pTrump?.talentSkill ?? 0);
        Show(talent, sysVo.name, talent?.icon, talent?.skill_lvl);
        // Only after Show, which clears petVO.
        this.petVO = petVO;
        IsLock = petVO == null;
        CanUpGrade = false;
    }

    public void ResetView() => petVO = null;

    public void SetHighLightState(bool val)
    {
        highlight.SetActive(val);
        background.SetActive(!val);
    }

    /// <summary>
    /// Callers take null, when no row has the next id, as the last level.
    /// </summary>
    internal static SysSkillBaseVo? NextOf(SysSkillBaseVo skill) => BaseDataMgr.instance.Find<SysSkillBaseVo>((uint)skill.next);

    internal static SysSkillRefineVo? NextOf(SysSkillRefineVo skill) => BaseDataMgr.instance.Find<SysSkillRefineVo>(skill.next);

    private void Show(object? skill, string name, long? icon, int? level)
    {
        // A row may be filled again for another page, so a pet left from before must go; otherwise
        // the row would still carry it.
        ResetView();
        skillVO = skill;
        lab_petName.Text = name;
        lab_skillName.Text = level == null ? "" : $"Lv.{level}";
        spr_icon.SpriteName = $"{icon}";
    }
}
