namespace com.game.module.Love;

// The skills that a couple feeds.
public sealed partial class LoveMode
{
    private List<PartnerSkillVO>? partnerSkills;
    private bool needCheckShowSkillTip;

    /// <summary>The skills that the server has named for display.</summary>
    public List<uint> showSkills { get; set; } = [];

    public bool ShowSkillTip
    {
        get
        {
            if (needCheckShowSkillTip) checkLoveSkillTip();
            return field;
        }
        set;
    }

    public bool isOpenLoveSkill() =>
        OpenLevelLimitManager.CheckOpenState(UIGuideConst.UI_LOVESKILL, false) && GameConfig.isFuncOpen(UIGuideConst.UI_LOVESKILL) && !Me.IsSingleDog;

    /// <summary>All of them, in the order in which they unlock.</summary>
    public List<PartnerSkillVO> getPartnerSkills() => partnerSkills ??=
        [.. BaseDataMgr.instance.GetDataListByType<SysPartnerSkillVo>().OrderBy(static row => (row.qinmi, row.id)).Select(static row => new PartnerSkillVO(row))];

    /// <summary>An empty list locks them all again.</summary>
    public void updatePartnerSkills(List<PLoveSkill> list)
    {
        if (list is []) partnerSkills = null;
        foreach (var skill in list) SkillOf(skill.id)?.updatePSkill(skill);
        DataUpdateWithParam(UPDATE_SKILL_LIST, null);
        checkLoveSkillTip();
    }

    public void updatePartnerSkill(List<PLoveSkill> list)
    {
        foreach (var skill in list)
        {
            if (SkillOf(skill.id) is not { } entry) continue;
            entry.updatePSkill(skill);
            DataUpdateWithParam(UPDATE_SKILL_ITEM, entry);
        }
        checkLoveSkillTip();
    }

    public void updatePartnerSkillProgress(byte id, uint sum)
    {
        SkillOf(id)?.updateProgress(sum);
        DataUpdateWithParam(UPDATE_SKILL_FEED_SUM, null);
        checkLoveSkillTip();
    }

    public void updateShowSkill(List<uint> skillids)
    {
        showSkills = skillids;
        DataUpdate(UPDATE_SKILL_SHOW);
    }

    public void OnGoodsUpdate(object sender, int code) => needCheckShowSkillTip |= code == GoodsMode.UPDATE_GOODS;

    public void checkLoveSkillTip()
    {
        needCheckShowSkillTip = false;
        if (isOpenLoveSkill()) ShowSkillTip = getPartnerSkills().Exists(static skill => skill.canUpgrade || skill.canFeed);
    }

    private PartnerSkillVO? SkillOf(byte id) => getPartnerSkills().Find(skill => skill.id == id);
}
