using com.game.module.Map;

namespace Lanternvale.Roads;

[Excused("a new sign-in with GoldHitView: GoldHitView/GoldHitMainView/", Because = "the sweep has had this part open in town, where no player sees it")]
public sealed class GoldHitRoads : AdventuringRoad
{
    private const uint Glade = 0;

    public void The_tree_is_shaken_bare_and_watered()
    {
        AsVeteran();
        Join("Money Tree");
        Reads("wenzi/cishu", "6");
        Wait(1);
        Station("entry");
        Click("btn_enter");
        Arrive(Glade);
        Reads("Left/lefttime", "06:3");
        Until(() => GoldHitMode.Instance.nGold > 100, 40);
        Station("shaking");
        Until(IsOpen<GoldHitJieSuan>, 120);
        See("GoldHit.Success");
        Expect(() => GoldHitMode.Instance.nGold is >= 800 and <= 1600);
        Station("bare");
        Click("btn_sy");
        Arrive(Town);
        Closed<GoldHitView>();

        Hero.Set(Currency.Diamonds, 0);
        Open(GoldHitMode.Guide);
        Reads("lengque/lefttime", "09:5");
        Click("btn_jiasu");
        Station("question");
        Click("btn_queding");
        Refused(No.Diamonds);
        Gone("btn_enter");
        Hero.Give(Diamonds(10));
        Click("btn_jiasu");
        Click("btn_queding");
        Reads("wenzi/cishu", "5");
        Click("btn_enter");
        Arrive(Glade);
        Click("GoldHitMainView/btn_close");
        Confirm("BattleView_600");
        Arrive(Meadow);
        Closed<GoldHitView>();
    }

    public void Who_waits_goes_in_as_soon_as_the_way_is_shown()
    {
        AsVeteran();
        Hero.Record<MoneyTreeRules.Tree>().GrownAt = Hero.Clock.Now + 6;
        Open(GoldHitMode.Guide);
        See("btn_jiasu");
        Until(() => IsShown("btn_enter"), 6);
        Click("btn_enter");
        Arrive(Glade);
    }

    public void The_time_runs_out()
    {
        AsVeteran();
        Open(GoldHitMode.Guide);
        Click("btn_enter");
        Arrive(Glade);
        Opened<GoldHitMainView>();
        Expect(() => !MapControl.Instance.CanPlayCopyStory(Glade)); // 0 is also what a task without a dungeon names
        Open<MapView>();
        Expect(() => SubCurMapView.Instance.gameObject!.Children.Any(static child => child.Find("Stages") != null));
        Station("map");
        Click("MapView/btnClose");
        Advance(TimeSpan.FromSeconds(401));
        See("GoldHit.ChallengeFailure");
        Reads("nr/shijian", "06:40");
        Closed<CopyFailView>();
        Station("late");
        Click("btn_sy");
        Arrive(Town);
    }
}
