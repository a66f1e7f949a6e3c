using Lanternvale.PracticeServer;
using Lanternvale.PracticeServer.Map;

namespace Lanternvale.Roads;

/// <summary>What blows come to: buffs, reflections, links, fights among players, and death.</summary>
public sealed class HitRoads : FightingRoad
{
    private const uint
        TurnipPatch = 20001,
        Grumblecap = 1002,
        CellarRat = 1008,
        Sergeant = 1013,
        Boar = 1004;
    private const uint
        Stun = 100001,
        Poison = 100004,
        Unseen = 100010,
        Shield = 100056,
        SteadyHand = 110011,
        Dented = 100008;
    private const uint DoorKnocker = 24937, HedgehogBelt = 24938;

    public void A_new_body_is_as_faint_as_the_last_one()
    {
        AsVeteran(map: Meadow);
        Push(new BuffUpdateStateMsg_35_5 { type = GameConst.OBJ_TYPE_ROLE, objectId = Me.Id, state = 1u << GameConst.STATE_POS_HIDE });
        var me = AppMap.Instance.me!;
        Expect(() => me.Controller!.CurAlpha < 1);
        me.ReLoad();
        Until(() => me.isCreatedModeSucced);
        Expect(() => me.GoBase.GetAllBelow<MeshRenderer>(includeInactive: true).All(static mesh => mesh.Tint.A < 1));
    }

    public void Death_comes_to_who_stands_still_and_the_shield_of_revival_ends()
    {
        AsVeteran(map: TurnipPatch, level: 3, stage: static hero =>
        {
            hero.Set(GoodsConst.FUHUO_GOODS_ID, 0);
            hero.Set(HpMpFlowMode.hpgoods1, 0);
            hero.Record<BottleRules.Bottles>().Health = 0;
        });
        var rat = Summon(CellarRat).Monster!;
        rat.Hp = 50_000;
        rat.CurHp = 50_000;
        Me.CurHp = 5;
        Until(() => Me.CurHp == 0, 30);
        Strip("falls", 1.5f);
        Opened<CopyFailView>();
        Expect(() => Hero.IsFallen);
        Falls(() => Me.diamond + Me.bindingDiamond, () =>
        {
            Click("btn_relive");
            Confirm();
        });
        Expect(() => Me is { IsUnbeatable: true, CurHp: > 0 } && !Hero.IsFallen);
        Strip("risen", 1.2f);
        Expect(() => !Me.IsUnbeatable);
    }

    public void Death_in_the_field_is_for_the_server_to_say()
    {
        OnEmptyField();
        var bite = new Damage { skillVo = BaseDataMgr.instance.GetSysSkillBaseVo(80001), LockEnemy = AppMap.Instance.me };
        var biter = Summon(Sergeant);
        biter.Monster!.HurtFinal = (uint)Me.Hp * 2;
        Open(() => biter.Controller!.SkillController!.CheckDamage(bite, 0, isBullet: false, noBeAttackSound: false));
        Sent("13_28");
        Opened<ReviveView>();
        Expect(() => Hero.IsFallen && Me.CurHp == 0);
        Station("fallen");
        Click("btn_safe");
        Expect(() => Me.CurHp == Me.Hp && Hero.HealthLeft == Hero.Health);
    }

    public void Buffs_show_act_and_run_out()
    {
        OnEmptyField();
        Summon(Sergeant);
        Hero.GiveBuff(Stun);
        Expect(() => Me.isNoUseSkill() && IsSeen(Stun));
        Stays(() => Me.CurMp, () => Press(Key.K));
        NotSent("13_11");
        Until(() => !Me.isNoUseSkill() && !IsSeen(Stun), 3);

        Hero.GiveBuff(Stun);
        Hero.GiveBuff(Poison);
        Strip("stunned-and-poisoned", 1.5f, 3);
        Until(() => Me.BufferCount == 0, 6);
        Expect(() => Me.CurHp, Hero.HealthLeft);
        Expect(() => Me.Hp - Me.CurHp is 60 or 80 or 100);

        Press(Key.U);
        Expect(() => IsSeen(Shield) && Hero.Buffs.All.Count == 1);
        Station("shield");
        var whole = Me.BuffAbsorbValue;
        Expect(() => DamageCheck.Instance.CheckBuffAbsorb(50, Me, AppMap.Instance.me!) == 0);
        Hero.GiveBuff(SteadyHand); // the whole list comes again
        Expect(() => Me.BufferCount == 2 && Me.BuffAbsorbValue == whole - 50);
        Until(() => !IsSeen(Shield) && Hero.Buffs.All.Count == 1, 8);
    }

    public void Buffs_are_seen_on_the_next_map_too()
    {
        const uint warmBread = 3;
        OnEmptyField();
        Rises(() => Me.AttPMax, () => Hero.GiveBuff(warmBread));
        Hero.SendTo(new Spot(Hero.Town));
        Arrive(Hero.Town);
        Expect(() => IsSeen(warmBread));
    }

    public void Buffs_of_the_fight_each_have_a_look()
    {
        OnEmptyField();
        var bearers = BaseDataMgr.instance.GetDataListByType<SysBuffVo>().Where(static buff => buff.effect is > 32000 and < 32020).DistinctBy(static buff => buff.effect)
            .Select((buff, i) => (Buff: buff, Bearer: Summon(Sergeant, i % 6 * 1.8f - 4.5f, i / 6 * 2.6f - 3.4f))).ToList();
        foreach (var (buff, bearer) in bearers)
        {
            BuffMode.Instance.AddBuff(buff, bearer, false);
            bearer.Monster!.Buffer[0].endTime += 60;
        }
        Expect(() => bearers.TrueForAll(static one => IsSeen((uint)one.Buff.id)));
        Wait(3);
        Station("all");
    }

    public void Passives_dent_the_enemy_and_prick_back()
    {
        OnEmptyField(wearing: [DoorKnocker, HedgehogBelt]);
        var boar = Summon(Boar).Monster!;
        var beast = Hero.Place!.Beasts[0];
        beast.Foe = Hero;
        Until(() => boar.CurHp < boar.Hp, 30);
        Strip("reflected", 0.5f, 3);
        Expect(() => beast.Hp == boar.CurHp && boar.Hp - boar.CurHp <= Me.Hp - Me.CurHp);
        Hero.Place.Fell(beast, Hero);

        var sergeant = Summon(Sergeant).Monster!;
        StrikeUntil(() => sergeant.GetBuffForBuffId(Dented)?.pBuff.overlap == 3);
        Expect(() => sergeant.GetBuffForBuffId(Stun) != null && Hero.Place.Beasts[^1].IsHeld);
        Station("rung");
    }

    public void Link_joins_three_enemies_and_moves_on_after_a_kill()
    {
        OnEmptyField(job: 2);
        MonsterDisplay[] enemies = [Summon(Grumblecap, 2, 2), Summon(Sergeant, -2.5f), Summon(Sergeant, 0, -2.5f), Summon(Sergeant, 3, -1)];
        Press(Key.I);
        Expect(() => Linked().SequenceEqual(enemies[..3]));
        Strip("beams", 2);
        Expect(() => enemies[0].Monster!.CurHp == 0 && Linked().SequenceEqual(enemies[1..]));
        Expect(() => enemies.All(static enemy => enemy.Monster!.CurHp < enemy.Monster.Hp));
        Expect(() => !EffectMgr.Instance.IsEffectPlaying(UrlUtils.GetSkillEffectUrl("31231")));

        static IEnumerable<ActionDisplay?> Linked() =>
            EffectMgr.Instance.MainEffectRoot.GetBelow<LinkSkill>()?.linkActionDisplays.Where(static link => link.effectObj != null)
                .Select(static link => link.actionDisplay) ?? [];
    }

    public void Whirl_pulls_and_the_server_knows_where_to()
    {
        OnEmptyField();
        var boar = Summon(Boar, 2.8f);
        Press(Key.I);
        Sent("13_29");
        Expect(() => Away(boar) < 1.2f && Math.Abs(Hero.Place!.Beasts[0].Tile.X - Hero.X) <= 2);
    }

    public void Shadow_fights_on_while_its_master_is_unseen()
    {
        OnEmptyField(job: 3);
        var target = Summon(Sergeant, 2).Monster!;
        Press(Key.K);
        Expect(() => AppMap.Instance.followList.Count, 1);
        Wait(1);
        Press(Key.O);
        Expect(() => Me.isHide());
        Falls(() => Hero.Place!.Beasts[0].Hp, () => Strip("shadow", 2));
        Expect(() => target.CurHp, Hero.Place!.Beasts[0].Hp);
        Press(Key.J);
        Expect(() => !Me.isHide() && Me.GetBuffForBuffId(Unseen) == null);
    }

    public void Midsummer_calls_a_helper_who_does_not_stay()
    {
        OnEmptyField(job: 2);
        Summon(Sergeant, 2);
        Press(Key.O);
        Expect(() => AppMap.Instance.MonsterNumber, 2);
        Strip("helper", 3);
        Until(() => AppMap.Instance.MonsterNumber == 1, 15);
    }

    public void Players_are_struck_only_by_who_has_chosen_to_and_hit_back()
    {
        OnEmptyField(keepsFolk: true);
        var folk = Hero.Place!.Folk[0];
        folk.Stay(600);
        var other = folk.Hero;
        Hero.SetLevel(other.Level); // or the first answer would end the quarrel
        Hero.Heal(Hero.Health);
        Until(() => AppMap.Instance.GetPlayer(other.Id)?.Controller is ActionControler { IsWalking: false });
        var seen = AppMap.Instance.GetPlayer(other.Id)!;
        WalkTo(seen.GoBase.Transform.Position, 1.5f);
        Stays(() => other.HealthLeft, () => Press(Key.J));

        Click("lab_mode");
        Click("mode2");
        Expect(() => Me.pkMode == (byte)FightMode.ALL);
        StrikeUntil(() => other.HealthLeft < other.Health);
        Strip("quarrel", 2.4f);
        Expect(() => Me.CurHp < Me.Hp && Me.CurHp == Hero.HealthLeft && seen.playerVo!.CurHp == other.HealthLeft);

        other.HealthLeft = 1;
        StrikeUntil(() => other.IsFallen);
        Toast(other.Name);
        Expect(() => StateOf(seen), ActionState.DEATH);
        Until(() => seen.playerVo!.CurHp > 0 && StateOf(seen) != ActionState.DEATH, 15);
    }

    public void Players_cast_nothing_on_a_half_safe_tile()
    {
        AsBeginner(level: 25);
        Expect(() => MapParser.Instance.isHalf_Safe(Here.X, Here.Z));
        Stays(() => Me.CurMp, () => Press(Key.K));
        NotSent("13_11");
    }

    public void Global_buff_of_a_charm_raises_the_rate_and_outlasts_a_death()
    {
        AsVeteran(map: Meadow, stage: static hero =>
        {
            At(OnMeadow(23, 9))(hero);
            hero.Outfit[0].stren = 60;
        });
        var bonuses = GlobalBuffMode.Instance;
        Expect(() => bonuses.ToAddString(bonuses.GetStrengthenRateAdd(40)), "");
        Hero.Give(Verbs.Item(SteadyHand));
        ClickInBag(SteadyHand);
        Click("btn_use");
        Expect(() => bonuses.ToAddString(bonuses.GetStrengthenRateAdd(40)), "[09C600] +5%[-]");
        Open(GoodsView.Instance.CloseView);
        ClickInMenu("btn_lianbaolu");
        Click("SimpleEquipList/1");
        Reads("Sprite/rate", "+ 5%");
        Station("rate");
        Click("btn_close");
        Hero.Fall();
        Click("btn_safe");
        Expect(() => Me.CurHp > 0 && bonuses.GetStrengthenRateAdd(40) == 5);
        Server.World.Advance(TimeSpan.FromMinutes(31));
        Expect(() => bonuses.GetStrengthenRateAdd(40), 0);
    }

    private static bool IsSeen(uint buff) =>
        EffectMgr.Instance.IsEffectPlaying(UrlUtils.GetMainEffectUrl($"{BaseDataMgr.instance.GetSysBuffVo(buff, 1)!.effect}"));
}
