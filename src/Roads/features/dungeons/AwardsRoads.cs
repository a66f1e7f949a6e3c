using Lanternvale.PracticeServer;

namespace Lanternvale.Roads;

[Excused("is cut off by the edge of the screen", Because = "the cards slide in from there")]
public sealed class AwardsRoads : DungeonRoad
{
    private const uint Cloth = 100012, Turnip = 500121;

    public void An_award_is_doubled_for_diamonds()
    {
        AsVeteran(stage: static hero => hero.Set(Currency.Diamonds, 9));
        Win(Paddock);
        var turnips = InBag(Turnip);
        See("btn_double");
        Station("no-cards");
        Click("btn_double");
        Cancel("CopyAwardView_1600");
        NotSent("8_24");

        Hero.Set(Currency.Diamonds, 10);
        Expect(() => Me.diamond == 10);
        Click("btn_double");
        Expect(() => Me.diamond == 0 && InBag(Turnip) == turnips + 2 * 5);
        Arrive(Town);
    }

    public void Cards_that_nobody_touches_turn_by_themselves()
    {
        AsVeteran();
        Win(Millpond, seconds: 200);
        Until(() => IsShown("CopyAwardView_1900") || IsShown("That is all"), 15);
        Expect(() => Count("kapai"), 2);
        Arrive(Town);
        Sent("8_24");
    }

    /// <summary>The prize has been paid on the way out.</summary>
    public void An_award_goes_when_the_hero_is_called_away()
    {
        AsVeteran();
        Win(TurnipPatch);
        Hero.SendTo(Hero.World.Places[Meadow]);
        Arrive(Meadow);
        Wait(14);
        Expect(() => !IsOpen<CopyAwardView>() && Me.mapId == Meadow);
    }

    public void A_hero_in_a_pets_shape_wins_in_its_own()
    {
        AsVeteran();
        EnterEmpty(Paddock);
        CastTalent(SwapPlaces);
        See("jineng_change");
        WinAsItself();
    }

    public void A_hero_in_disguise_wins_without_it()
    {
        const uint Mayor = 100001;
        AsVeteran();
        EnterEmpty(Paddock);
        DisplayCreater.SetMeVoChange(Me, Mayor, null);
        Open(() => AppMap.Instance.me!.ChangeBody(Me, true, 0, 1));
        Wait(1);
        WinAsItself();
    }

    public void The_spirit_goes_before_the_win()
    {
        AsVeteran();
        EnterEmpty(Paddock);
        Me.FightSpirit = new() { lvl = 1, skills = [10001] };
        WinAsItself();
    }

    public void A_team_sees_who_dealt_what()
    {
        AsVeteran();
        TeamCopyMode.Instance.teamCopyRateList =
            [new() { id = 7, name = "Odette", damage = 48200, grade = 4 }, new() { id = Me.Id, name = Me.Name!, damage = 31000, grade = 3 }];
        Hero.SendTo(new PracticeServer.Map.Instance(Server.World, 42999) { ShowsAward = true, Reward = [Item(Cloth)] });
        Arrive(42999);
        Dungeon.Win();
        Reads("pinji", "S");
        See("CopyAwardView/btn_close");
        Station("team");
        Expect(() => Count("zan"), 1);
        Click("zan");
        Sent("49_15");
        Gone("zan");
    }

    public void A_script_shows_a_result_that_closes_by_itself()
    {
        AsVeteran();
        Enter(TurnipPatch);
        Open(() => Opens(BattlelResultView.Instance));
        Reads("lab_val2", "3");
        Station("result");
        Closed<BattlelResultView>(seconds: 12);
    }

    private void WinAsItself()
    {
        Dungeon.Win();
        Opened<CopyAwardView>(seconds: 3);
        Expect(() => Me is { ChangedBody: false, FightSpirit: null } && !AwardControl.Instance.bWaitPlayWinAnim);
        Click("CopyAwardView/btn_close");
        Arrive(Town);
        See("jineng/btn_bigjineng");
        Opened<CopyMainView>().CloseView();
        Rises(() => Here.X, () => Hold(Key.D, 0.5f));
    }

    private static void Opens(CopyAwardView _) => AwardControl.Instance.testFunction();

    private static void Opens(BattlelResultView view)
    {
        var result = new BattleResultViewVO(1, "The bridge is ours until somebody wants it back.") { reward = [new() { key = Cloth, val = 2 }] };
        result.addVal("Struck down", "12");
        result.addVal("Fallen", "3");
        ViewTree.battle.SetActive(true);
        view.OpenViewByVO(result, null);
    }
}
