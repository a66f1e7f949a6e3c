namespace Lanternvale.Roads;

/// <summary>What the hero does by itself.</summary>
public sealed class AutoFightRoads : DungeonRoad
{
    private const uint Mothwood = 10002, Cellars = 20011, Market = 20091, CellarRat = 1008;

    private static MeAiController Mind => (MeAiController)MyBody.AiController!;

    public void Auto_hunts_with_skills_until_a_key_is_pressed()
    {
        AsBeginner(map: Meadow, level: 12, stage: At(OnMeadow(14, 11)));
        Open(() => BattleView.Instance.CallEntrust(null)); // no button of the screen has it
        Expect(() => BattleMode.Instance.IsAutoSystem);
        Until(() => Me.CurMp < Me.Mp);
        Strip("auto", 2.4f);
        Until(() => Hero.Done<Slain>().Ever >= 3);
        Press(Key.J);
        Expect(() => !Mind.IsAi && !BattleMode.Instance.IsAutoSystem);
    }

    public void Auto_goes_on_after_a_tap_on_the_ground_and_ends_with_a_direction_key()
    {
        OnEmptyField();
        Open(() => BattleView.Instance.CallEntrust(null));
        Tap(Here + Up * 2);
        Expect(() => Mind.IsAi && BattleMode.Instance.IsAutoSystem);
        Hold(Key.D, 0.5f);
        Expect(() => !Mind.IsAi && !BattleMode.Instance.IsAutoSystem);
    }

    public void Auto_by_halves_gives_way_to_a_tap_for_five_seconds()
    {
        AsBeginner(map: DrillYard, level: 5, stage: At(InYard(42, 35)));
        Click("btn_daguai");
        Until(() => ActionState.IsAttack(MyBody.ACTControler!.State));
        Expect(() => Mind.TargetDisplay is { havInfo: true, effect: not null });
        Station("target");

        WalkTo(InYard(26, 36));
        Tap(Here + Up * 2);
        Wait(4.5f);
        Expect(() => !BattleMode.Instance.IsHalfAutoSystem && Mind.IsShouDong);
        Until(() => BattleMode.Instance.IsHalfAutoSystem, 1);
        Until(() => ActionState.IsAttack(MyBody.ACTControler!.State), 20);
    }

    public void Auto_by_halves_begins_with_the_first_bite_in_a_dungeon()
    {
        AsBeginner(map: Cellars, level: 8);
        var rat = Summon(CellarRat);
        Until(() => BattleMode.Instance.IsHalfAutoSystem, 15);
        Strip("cellar", 2.4f);
        Until(() => !rat.IsAlive, 30);
    }

    public void Auto_stays_off_where_it_was_stopped_and_for_whoever_fights_by_the_keys()
    {
        AsBeginner(map: Cellars, level: 8);
        Summon(CellarRat);
        Until(() => BattleMode.Instance.IsHalfAutoSystem, 15);
        Click("btn_daguai");
        Open(MapControl.Instance.PostSortStoryStop); // a story lays the screen out anew
        Falls(() => Me.CurHp, () => Wait(6));
        Expect(() => !BattleMode.Instance.IsHalfAutoSystem);

        EnterEmpty(Millpond);
        Until(() => BattleMode.Instance.IsHalfAutoSystem, 5);
        Click("btn_daguai");
        Press(Key.J);
        EnterEmpty(Cellars);
        Summon(CellarRat);
        Falls(() => Me.CurHp, () => Wait(6));
        Expect(() => !BattleMode.Instance.IsHalfAutoSystem);
    }

    public void A_charmed_hero_strikes_the_charmer_and_nobody_nearer()
    {
        const uint smitten = 100033, sergeant = 1013;
        AsBeginner(map: DrillYard, level: 20, stage: At(InYard(30, 23)));
        var (near, charmer) = (Summon(sergeant, -1.5f).Monster!, Summon(sergeant, 4));
        var mana = Me.CurMp;
        Open(() => BuffMode.Instance.AddBuff(smitten, 1, AppMap.Instance.me, false, charmer));
        Until(() => charmer.Monster!.CurHp < charmer.Monster.Hp, 4);
        Expect(() => Me.IsCharm() && near.CurHp == near.Hp && Me.CurMp >= mana);
        Until(() => !Me.IsCharm(), 5);
    }

    public void The_plain_fighter_of_scripts_steps_up_and_strikes()
    {
        const uint sergeant = 1013;
        OnEmptyField();
        var (enemy, stood) = (Summon(sergeant, 5).Monster!, Here);
        var plain = MyBody.Object.Add<PlayerAiController>();
        plain.MeController = MyBody;
        Stays(() => Here, () => Wait(1));
        Open(() => plain.SetAi(true));
        Until(() => enemy.CurHp < enemy.Hp, 6);
        Expect(() => Apart(stood, Here) > 2);
    }

    public void Idle_beginners_walk_to_their_next_task()
    {
        AsBeginner();
        TaskModel.Instance.isAutoTask = true;
        Mind.ResetAutoTaskTime(0);
        Stays(() => Here, () => Wait(4));
        Until(() => MyBody.IsWalking, 2);
    }

    public void Whoever_steers_by_the_keys_stands_until_he_clicks_a_task()
    {
        AsBeginner();
        TaskModel.Instance.isAutoTask = true;
        Hold(Key.D, 0.3f);
        Stays(() => Here, () => Wait(12));
        See("task/guide");
        Station("offered");
        Click("btn_renwu");
        Until(() => MyBody.IsWalking, 2);
        Gone("task/guide");
    }

    public void Idle_heroes_sit_down_and_get_up_for_a_tap()
    {
        AsBeginner(map: Meadow, level: 20, stage: At(OnMeadow(23, 9)));
        Wait(25);
        Expect(() => !Me.isOnlineHook());
        Until(() => Me.isOnlineHook(), 10);
        Expect(() => MyBody.ACTControler!.State, ActionState.UIONLINEHOOK);
        Station("sits");
        Tap(Here + Right * 2);
        Expect(() => !Me.isOnlineHook());

        foreach (var key in (Key[])[Key.J, Key.K, Key.Space, Key.D])
        {
            Wait(1);
            Click("btn_onLineHook");
            Expect(() => MyBody.ACTControler!.State, ActionState.UIONLINEHOOK);
            Hold(key, 0.3f);
            Expect(() => !Me.isOnlineHook() && MyBody.ACTControler!.State != ActionState.UIONLINEHOOK);
        }
    }

    public void A_hero_on_the_watch_does_not_sit_down()
    {
        AsBeginner(map: Meadow, level: 20, stage: At(OnMeadow(23, 9)));
        Click("btn_daguai");
        AppMap.Instance.monsterList.ForEach(static monster => monster.Monster!.CurHp = 0);
        for (var waited = 0; waited < 35; waited++)
        {
            Wait(1);
            Expect(() => !Me.isOnlineHook());
        }
    }

    public void Idle_veterans_go_hunting()
    {
        AsVeteran(map: Mothwood, level: 151);
        Wait(290);
        Expect(() => !BattleMode.Instance.IsHalfAutoSystem);
        Until(() => BattleMode.Instance.IsHalfAutoSystem, 420); // the card of an event that begins starts the five minutes anew
        Until(() => Hero.Done<Slain>().Ever > 0);
    }

    public void Idle_heroes_meditate_in_a_city()
    {
        AsBeginner(map: Market, level: 24);
        Opened<MailView>().CloseView();
        Hold(Key.D, 0.2f);
        Wait(55);
        NotSent("83_2");
        Wait(5);
        Sent("83_2");
    }
}
