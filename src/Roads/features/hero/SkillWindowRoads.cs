namespace Lanternvale.Roads;

public sealed class SkillWindowRoads : Road
{
    private static SkillNewView Window => SkillNewView.Instance;

    private static SysSkillBaseVo Skill(int place) => SkillMode.Instance.CurrentSkills()[place]!;

    public void Skills_rise_one_by_one_and_all_at_once()
    {
        AsVeteran();
        ClickInMenu("btn_jineng");
        See("SkillViewNormal_1200");
        Station("mastered");
        Click("btn_upgrade");
        Toast("SkillViewLogic_100");

        Click(Skill(1).name);
        Station("skill");
        var left = Me.gold - (ulong)Skill(1).beiley;
        Rises(() => Me.FightPoint, () => Rises(() => Skill(1).skill_lvl, () => Click("btn_upgrade")));
        Expect(() => Me.gold, left);
        Reads("SkillView/lab_skillName", $"Lv.{Skill(1).skill_lvl} {Skill(1).name}");

        Click(Skill(2).name);
        var price = ulong.Parse(Text("price").Split(' ')[1]);
        left = Me.gold - price;
        Rises(() => Skill(2).skill_lvl, () => Click("btn_oneKeyupgrade"));
        Expect(() => Me.gold, left);
        Toast("SkillNewView_100");
        Expect(() => Window.selectItemView!.skillVO == Skill(2));
        Gone("chb_normalSkill/hhhd");
        Click(Skill(4).name);
        Station("all");
    }

    public void A_skill_that_rose_as_the_link_broke_can_be_raised_further()
    {
        AsVeteran();
        ClickInMenu("btn_jineng");
        Click(Skill(1).name);
        var level = Skill(1).skill_lvl;
        LoseAnswer<SkillStudyMsg_13_5>(() => Click("btn_upgrade"));
        Expect(() => Skill(1).skill_lvl, level + 1);
        Click(Skill(1).name);
        Rises(() => Skill(1).skill_lvl, () => Click("btn_upgrade"));
    }

    public void Practice_is_paid_with_devotion_and_the_pets_page_is_empty()
    {
        AsVeteran(job: 2);
        Open(() => UIGuideConst.openByUIGuideID2(UIGuideConst.UI_GUIDE_SKILL_REFINE, 2111));
        Reads("SkillView/lab_skillName", "Lv.1 Steady Flame");
        Gone("btn_oneKeyupgrade");
        See("chb_practiceSkill/hhhd");
        Station("practice");
        Click("btn_upgrade");
        Reads("SkillView/lab_skillName", "Lv.2 Steady Flame");
        Reads("labelvalue", "1900");
        Click("Long Rounds");
        Station("attribute");

        Click("chb_petSkill");
        See("SkillNewView.None");
        See("SkillNewView.NoSkill");
        Station("pets");
        Gone("btn_upgrade");
        Click("chb_normalSkill");
        See("btn_upgrade");
    }

    public void Youth_and_an_empty_purse_are_refused()
    {
        AsBeginner(level: 17, stage: static hero => hero.Set(Currency.Gold, 0));
        ClickInMenu("btn_jineng");
        Click("chb_practiceSkill");
        Toast("20");
        Expect(() => Window.skillViewType, SkillViewType.Normal);

        Click(Skill(4).name);
        Dead("btn_upgrade");
        Station("locked");
        Click(Skill(1).name);
        Click("btn_oneKeyupgrade");
        Toast("SkillViewLogic_500");
        NotSent("13_35");
        Stays(() => Skill(1).id, () => Click("btn_upgrade"));
        Refused(No.Gold);
    }
}
