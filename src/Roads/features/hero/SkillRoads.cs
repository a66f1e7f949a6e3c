namespace Lanternvale.Roads;

[Quiet("13_35")]
[Spared("SkillTipsView", Because = "its owner shows it, not the view manager; the roads here press it")]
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
        FliesTo("jineng/btn_jineng1");
        Stays(static () => Questions.Current, () => Press(Key.Back)); // it was meant for the card
        Closed<SkillOpenView>();
        Wait(1);

        Hero.SetLevel(OpenLevelLimitManager.GetOpenLevel(UIGuideConst.UI_HALIDOM));
        See("featureTitle");
        Station("feature");
        FliesTo("horizontal/btn_halidomActive");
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
        Expect(() => AppMap.Hero!.SkillController!.SkillAt(SkillController.Skill1), Me.skills[1]); // the next cast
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

    public void Potions_heal_in_a_dungeon_too()
    {
        const uint turnipPatch = 20001;
        AsVeteran(stage: static hero => hero.Give(Item(Soup)));
        Open(() => Hero.SendTo(new PracticeServer.Map.Instance(Hero.World, turnipPatch) { Waves = [] }));
        Arrive(turnipPatch);
        Me.CurHp = Me.Hp - 300; // too little to sip for
        Rises(() => Me.CurHp, () => Skills.UseRecoverItem(Soup, isAuto: false));
    }

    public void Bottles_top_the_player_up_by_the_percent()
    {
        AsVeteran(map: Meadow);
        var bottle = new PBottle { type = 2, n = 3, sum = 1000 };
        HpMpFlowMode.Instance.RoleUseBottlelist = [bottle];
        Me.CurMp = 0;
        Until(() => bottle.n == 0, seconds: 5);
        Expect(() => Me.CurMp > 0);
        NotSent("5_19");
    }

    public void Refills_for_a_dry_bottle_are_ordered_only_by_leave()
    {
        AsBeginner(map: Meadow, level: 20, stage: static hero => hero.Record<BottleRules.Bottles>().Health = 0);
        Hero.Set(Currency.Gold, 550);
        SystemSettingMode.Instance.AutoBuyHp = true;
        ShopMode.Instance.Infos.Clear();
        Wait(2);
        NotSent("5_19"); // nobody sells it
        SystemSettingMode.Instance.AutoBuyHp = false;
        ShopMode.Instance.Infos.Add(new() { id = 1, goodsId = HpMpFlowMode.hpgoods1, price = 100 });
        Wait(2);
        NotSent("5_19"); // however poor
        SystemSettingMode.Instance.AutoBuyHp = true;
        Sent("5_19");
    }

    public void Others_cast_where_the_server_says_and_their_wounds_show()
    {
        AsVeteran(map: Meadow);
        var (wilmot, nan) = (Cast["Wilmot"], Cast["Nan"]);
        var (caster, victim) = (Meet(wilmot, -2), Meet(nan, 3));
        var (x, y) = ((ushort)(Here.X * 100 + 100), (ushort)(Here.Z * 100 - 100));
        Push(new SkillUseSyncMsg_13_11 { type = 2, id = wilmot.Id, skillId = wilmot.Skills[1], x = x, y = y, angle = 9000, targetX = (ushort)(x + 150), targetY = y });
        Expect(() => Math.Abs(caster.GoBase.Transform.Position.X - x / 100f) < 0.5f && caster.Controller!.ACTControler!.State != ActionState.IDLE);
        Push(new SkillPullToMySideMsg_13_29 { list = [new() { type = 2, id = nan.Id, x = x + 120u, y = y }] });
        Expect(() => Math.Abs(victim.GoBase.Transform.Position.X - (x + 120) / 100f) < 0.1f);
        nan.Hurt(432, by: wilmot);
        Expect(() => Floats("432"));
        Strip("cast");

        Expect(() => !Skills.CheckEmenyByFightMode(Me, victim.playerVo!));
        RoleMode.Instance.SetPKMode((byte)FightMode.ALL);
        Expect(() => Skills.CheckEmenyByFightMode(Me, victim.playerVo!));
        Stays(() => Me.pkMode, () => RoleMode.Instance.SetPKMode(99));
        Refused(No.SuchThing);
    }

    public void Bars_tell_friend_from_foe()
    {
        AsVeteran(map: Meadow);
        var nan = Cast["Nan"];
        var other = Meet(nan, 3, stays: 60);
        Expect(() => Bar(), "gwxt_1");
        RoleMode.Instance.SetPKMode((byte)FightMode.ALL);
        Expect(() => Bar(), "gwxt");
        RoleMode.Instance.SetPKMode((byte)FightMode.PEACE);
        Expect(() => Bar(), "gwxt_1");
        Push(new SkillBackKillFlagMsg_13_34 { type = 1, id = nan.Id });
        Expect(() => Bar(), "gwxt");

        string Bar() => other.Controller!.GoHealth!.Get<Sprite>("health/foreground")!.SpriteName;
    }

    public void What_others_gain_and_lose_in_a_fight_shows_on_them()
    {
        AsVeteran(map: Meadow);
        var (edda, nan) = (Cast["Edda"], Cast["Nan"]);
        var other = Meet(edda, -2, stays: 60);
        Meet(nan, 3, stays: 60);
        Push(new SkillAbsorbHpMsg_13_15 { rid = edda.Id, addHp = 321 });
        Expect(() => Floats("321"));
        Push(new SkillSyncMpMsg_13_18 { id = edda.Id, mp = 50 });
        Expect(() => other.playerVo!.CurMp, 50u);
        Push(new SkillChangeOtherMpMsg_13_19 { rid = edda.Id, op = 2, mp = 77 });
        Expect(() => other.playerVo!.CurMp == 0 && Floats("77"));
        Push(new SkillBackKillFlagMsg_13_34 { type = 1, id = edda.Id });
        Expect(() => Skills.CheckEmenyByFightMode(Me, other.playerVo!));

        var hero = AppMap.Instance.me!;
        Me.AddDancerVo(Me.dancerVo = new() { dancerId = 1 });
        hero.ResetDancerDisplay();
        Until(() => hero.dancerDisplay is { isCreatedModeSucced: true });
        Push(new SkillDropHpMsg_13_13 { type = 2, roleId = nan.Id, actorType = 2, actorId = edda.Id, dropHp = 5 });
        Wait(0.2f);
        Expect(() => hero.dancerDisplay!.attackMasterDisplay == null); // a quarrel among strangers is none of hers
        Push(new SkillDropHpMsg_13_13 { type = 2, roleId = Me.Id, actorType = 2, actorId = edda.Id, dropHp = 5 });
        Expect(() => hero.dancerDisplay!.attackMasterDisplay == other);

        var wilmot = Cast["Wilmot"];
        var owner = Meet(wilmot, 2, stays: 60);
        Until(() => owner.PetList is [{ Controller: not null }]);
        var (pet, kind) = (owner.PetList[0], Rows<SysTrumpVo>().MinBy(static row => row.unikey)!);
        var far = pet.Place + new Vector3(0, 0, -3);
        var (x, y) = ((ushort)(far.X * 100), (ushort)(far.Z * 100));
        Hero.Send(new SkillUseSyncMsg_13_11
        {
            type = 3, id = wilmot.Id, petId = kind.unikey, skillId = kind.normal_skill[0], x = x, y = y, targetX = (ushort)(x + 100), targetY = y,
        });
        Expect(() => Vector3.Distance(pet.Place, far) < 0.5f);
        Expect(() => ActionState.IsAttack(pet.Controller!.ACTControler!.State));
    }

    private void FliesTo(string button)
    {
        var icon = Find("card/show").Transform;
        var goal = MainView.Instance.gameObject!.GetAllBelow<Button>(includeInactive: true).Find(one => Screen.PathOf(one.Object).EndsWith(button))!.Transform;
        Until(() => Vector2.Distance(icon.Position.AsVector2(), goal.Position.AsVector2()) < 0.1f, 3);
    }

    private static void Opens(SkillOpenView view) => view.OpenTheView(SkillOpenView.Skill.Skill1, isSkill: true);

    private void ShowTips()
    {
        AssetManager.Instance.LoadAsset<SceneObject>(
            SkillTipsView.Instance.url, static template => SkillTipsView.Instance.OpenView(Skills.CurrentSkills()[1]!, SceneObject.Copy(template!, ViewTree.go)));
        See("btn_learn");
        foreach (var part in new[] { "bottom", "topright" })
            MainView.Instance.gameObject!.Find(part)!.SetActive(false); // no window owns the tips here, so they lie under the main screen
    }
}
