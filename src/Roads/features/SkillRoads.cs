namespace Lanternvale.Roads;

[Quiet("13_35")]
public sealed class SkillRoads : Road
{
    private const uint Soup = 100125, Meadow = 10001;

    private static SkillMode Skills => SkillMode.Instance;

    public void A_new_level_announces_its_skill_or_its_feature()
    {
        AsBeginner(level: 3);
        Hero.SetLevel(4);
        Reads("skillTitle/name", Skills.CurrentSkills()[1]!.name);
        Station("skill");
        Closed<SkillOpenView>();

        Hero.SetLevel(OpenLevelLimitManager.GetOpenLevel(UIGuideConst.UI_HALIDOM));
        See("featureTitle");
        Station("feature");
        Closed<SkillOpenView>();

        Open(() => SkillOpenView.Instance.OpenTheView(SkillOpenView.Skill.Skill2, isSkill: true));
        Click("SkillOpenView/mask");
        Closed<SkillOpenView>(seconds: 0.7f);
    }

    public void Skills_are_learned_one_by_one_and_all_at_once()
    {
        AsVeteran();
        Expect(() => Skills.dataInit);
        ShowTips();
        Station("tips");
        Falls(() => Me.gold, () => Click("btn_learn"));
        Expect(() => Skills.CurrentSkills()[1]!.skill_lvl, 2);
        Click("btn_close");

        Rises(() => Skills.CurrentSkills()[2]!.skill_lvl, () => SkillControl.Instance.OneKeyLearnSkill(Me.skills[2]));
        SkillControl.Instance.OnSkillAllUpClick();
        Expect(() => Skills.CurrentSkills().Skip(1).All(static skill => !SkillViewLogic.IsConditionEnough(skill!) || skill!.next == 0));
        Expect(() => Me.skills.SequenceEqual(Hero.Skills));

        Rises(() => Me.refinePoint, () => SkillControl.Instance.ReqBuyRefinePoint(40));
        Toast("40");
        Rises(() => Me.refineSkills[0], () => SkillControl.Instance.UpgradeRefineSkill(Me.refineSkills[0], false));
    }

    public void A_skill_beyond_the_level_cannot_be_learned()
    {
        AsBeginner();
        ShowTips();
        Reads("roleLevel/state", "SkillTipsView.NotEnough");
        Dead("btn_learn");
        Station("too-young");
        Stays(() => Me.skills[1], () => SkillControl.Instance.LearnSkill(Me.skills[1]));
        Refused(No.Level);
    }

    public void Potions_heal_and_cool_down_together()
    {
        AsVeteran(map: Meadow, stage: hero => hero.Give(Item(Soup, 2)));
        Falls(() => Me.CurHp, () => Hero.Hurt(Hero.Health / 2));
        Rises(() => Me.CurHp, () => Skills.UseRecoverItem(Soup, isAuto: false));
        Expect(() => Skills.IsUseEatCDByGoodsID(Soup + 3));
        Skills.UseRecoverItem(Soup, isAuto: false);
        Refused(No.TooSoon);

        Me.CurMp = 0;
        Rises(() => Me.CurMp, () => SkillControl.Instance.ReqUseMpBottle(1));
        Toast("Mana restored: 100");
    }

    public void Others_cast_where_the_server_says_and_their_wounds_show()
    {
        AsVeteran(map: Meadow);
        var (alder, isolde) = (Cast["Alder"], Cast["Isolde"]);
        Until(() => AppMap.Instance.GetPlayer(alder.Id)?.Controller != null && AppMap.Instance.GetPlayer(isolde.Id)?.Controller != null);
        var (caster, victim) = (AppMap.Instance.GetPlayer(alder.Id)!, AppMap.Instance.GetPlayer(isolde.Id)!);
        var (x, y) = ((ushort)(Here.X * 100 + 150), (ushort)(Here.Z * 100));
        Push(new SkillPullToMySideMsg_13_29 { list = [new() { type = 2, id = isolde.Id, x = x + 150u, y = y }] });
        Push(new SkillUseSyncMsg_13_11 { type = 2, id = alder.Id, skillId = alder.Skills[1], x = x, y = y, angle = 9000, targetX = (ushort)(x + 150), targetY = y });
        Expect(() => Math.Abs(caster.GoBase.Transform.Position.X - x / 100f) < 0.5f && caster.Controller!.ACTControler!.State != ActionState.IDLE);
        Push(new SkillDropHpMsg_13_13 { type = 2, roleId = isolde.Id, dropHp = 4321, actorType = 2, actorId = alder.Id });
        Expect(() => Floats("4321"));
        Strip("cast");

        Expect(() => !Skills.CheckEmenyByFightMode(Me, victim.playerVo!));
        RoleMode.Instance.SetPKMode((byte)FightMode.ALL);
        Expect(() => Skills.CheckEmenyByFightMode(Me, victim.playerVo!));
        Stays(() => Me.pkMode, () => RoleMode.Instance.SetPKMode(99));
        Refused(No.SuchThing);
    }

    private static void Opens(SkillOpenView view) => view.OpenTheView(SkillOpenView.Skill.Skill1, isSkill: true);

    private void Opens(SkillTipsView _) => ShowTips();

    private void ShowTips()
    {
        AssetManager.Instance.LoadAsset<SceneObject>(
            SkillTipsView.Instance.url, static template => SkillTipsView.Instance.OpenView(Skills.CurrentSkills()[1]!, SceneObject.Copy(template!, ViewTree.go)));
        See("btn_learn");
    }
}
