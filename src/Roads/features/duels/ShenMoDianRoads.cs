using Lanternvale.PracticeServer;

namespace Lanternvale.Roads;

[Spared("ShenMoDianView/btn_challenge", Because = "it leaves the town")]
public sealed class ShenMoDianRoads : DungeonRoad
{
    private const uint Hall = 62000;

    private static ShenMoDianMode Mode => ShenMoDianMode.Instance;

    public void A_keeper_keeps_its_wounds_until_it_is_beaten()
    {
        AsVeteran();
        Click("container/btn_lilian");
        Click("Today");
        Click("btnUc", beside: "Gods and Ghouls");
        Reads("floor", "Floor 3 ");
        Wait(1);
        Station("floor");
        Begin();
        var usual = Me.HurtAddPerP;
        var wounded = Mode.vsPlayerAttr.CurHp = Mode.vsPlayerAttr.Hp / 3;
        Until(() => Hero.Record<HallRules.Climb>().Wounds > 0, 7);
        Station("fight");
        Click("container/btn_exit");
        Confirm("ArenaFightView.surrenderEnsure");
        Arrive(Town, seconds: 15);
        Reads("bonus", "2.5%");
        Opened<MoneyView>();
        Expect(() => Find<ProgressBar>("keeperHp").Value < 0.5f);

        Begin();
        Expect(() => Mode.vsPlayerAttr.CurHp <= wounded);
        Expect(() => Me.HurtAddPerP, usual + 250);
        Mode.vsPlayerAttr.IsUnbeatable = false;
        Until(() => Away(Mode.challenger!) < 5, 10);
        StrikeUntil(() => Mode.IsBattleEnd, 60);
        Until(() => IsOpen<CommonNewItemsAlertView>() && MapParser.Instance.MapId == Town, 20); // it closes by itself before the town comes to rest
        Until(() => !IsOpen<CommonNewItemsAlertView>(), 10);
        Reads("floor", "Floor 4 ");
        Click("btn_left");
        See("killed");
        Gone("btn_challenge");
        Station("beaten");
        Click("first/head");
        Opened<OtherInfoView>();
    }

    public void Looking_at_other_ladders_changes_nothing_in_the_fight()
    {
        AsVeteran();
        Open(UIGuideConst.UI_SHEN_MO_DIAN);
        Begin();
        Me.IsUnbeatable = true;
        var keeper = Mode.vsPlayerAttr;
        Open(UIGuideConst.UI_SHEN_MO_DIAN);
        Click("btn_left");
        Reads("floor", "Floor 2 ");
        Click("ShenMoDianView/btn_close");

        ArenaMode.Instance.ApplyArenaInfo();
        Until(() => ArenaMode.Instance.challengerList.Count > 0, 5);
        var rival = ArenaMode.Instance.challengerList[0];
        ArenaMode.Instance.ApplyStartChallenge(rival.roleId, rival.rank, isSkip: true);
        Until(() => IsOpen<DamageInfoView>(), 10);
        Click("NewRankTips/mask");
        Wait(1);
        Expect(() => MapParser.Instance.MapId == Hall && IsOpen<ArenaFightView>() && Mode.challenger!.Controller!.AiController!.IsAi);

        Expect(() => Mode.vsPlayerAttr == keeper);
        keeper.IsUnbeatable = false;
        StrikeUntil(() => Mode.IsBattleEnd, 60);
        Expect(() => Hero.Record<HallRules.Climb>().Beaten, (byte)3);
    }

    public void A_keepers_treasure_fights_beside_it_and_its_fall_decides_nothing()
    {
        AsVeteran(stage: static hero => hero.Record<HallRules.Climb>().Beaten = 30);
        Open(UIGuideConst.UI_SHEN_MO_DIAN);
        See("slot0/sld_hp");
        Wait(1);
        Station("with a treasure");
        Click("btn_left");
        See("pets/slot0");
        Gone("slot0/sld_hp");
        Click("btn_right");
        Begin();
        Me.IsUnbeatable = true;
        var pet = Mode.vsPlayerAttr.lingBaoList[0];
        Until(() => Mode.challenger!.GetPetDisplay() is { Controller: not null } display && Away(display) < 6, 15);
        Station("both fight");
        DirectHit.Kill(pet.Controller);
        Until(() => pet.Controller?.ACTControler?.State == ActionState.DEATH, 5);
        Wait(2);
        Expect(() => !Mode.IsBattleEnd);
    }

    public void Without_attempts_the_door_stays_shut_until_one_is_bought()
    {
        AsVeteran(stage: static hero => hero.Daily("hall").Use(HallRules.AttemptsADay));
        Open(UIGuideConst.UI_SHEN_MO_DIAN);
        Reads("floor", "Floor 3 ");
        Push(new ChallengeGodInfoMsg_64_1 { code = 2 });
        Reads("floor", "Floor 3 ");
        Click("btn_challenge");
        Refused(No.TimesLeft);
        Open(UIGuideConst.UI_SHEN_MO_DIAN);
        Click("ShenMoDianView/btn_add");
        Falls(() => Hero.Count(Currency.Diamonds), () => Confirm("Pay 20 "));
        Reads("attempts", "1/6");
        Begin();
        Advance(TimeSpan.FromSeconds(121));
        Arrive(Town, seconds: 15);
        Reads("attempts", "0/6");
    }

    /// <summary>The hero fights by itself, so the keeper is spared until a road wants it beaten.</summary>
    private void Begin()
    {
        Click("btn_challenge");
        Arrive(Hall);
        Mode.vsPlayerAttr.IsUnbeatable = true; // before the hero, who fights at once, can strike
        Until(() => Mode.challenger?.Controller?.AiController?.IsAi == true, 10);
    }
}
