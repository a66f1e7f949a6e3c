using Lanternvale.PracticeServer;

namespace Lanternvale.Roads;

[Spared("InfoView/btn_fight", Because = "it leaves the town")]
public sealed class AdventureRoads : DungeonRoad
{
    private const uint Wayside = 61007;

    private static AdventureMode Mode => AdventureMode.Instance;

    public void Wounds_and_time_carry_over_and_a_chest_bars_the_way()
    {
        AsVeteran();
        Click("container/btn_lilian");
        Click("Today");
        Click("btnUc", beside: "Long Way Round");
        Reads("remainTime", "15:00");
        Hold("grid/2/chest");
        See("tip/gold");
        Station("trail");
        Release();
        Click("grid/1");
        Reads("InfoView/name", "(1/15)");
        Station("stage");
        Fight();
        Wait(2);
        Station("fight");
        Stays(() => Hero.Record<AdventureRules.Trail>().Passed, static () => Mode.Sweep(0)); // not past the one who stands there
        Refused(No.NotNow);
        Me.CurHp = Me.Hp / 2;
        Mode.vsPlayerAttr.CurHp = 0;
        Sent("40_3");
        AdventureControl.Instance.ChallengeFail(0);
        Arrive(Town, seconds: 15);
        Expect(() => Mode.CurHp > 0 && Mode.CurHp < Me.Hp * 0.6 && Mode.RemainTime is > 0 and < AdventureRules.Seconds);
        Dead("grid/2");
        Rises(() => Me.gold, () => Click("grid/1/chest"));
        Station("chest");
        Click("ChestView/btn_close");

        Click("grid/2");
        Fight();
        Expect(() => Me.CurHp < Me.Hp * 0.7);
        Advance(TimeSpan.FromSeconds(AdventureRules.Seconds));
        Arrive(Town, seconds: 15);
        Confirm("back on your feet");
        Refused(AdventureRules.TrailIsOver);
        Hero.Record<AdventureRules.Trail>().Time = 60;
        Click("btn_addlife");
        Falls(() => Hero.Count(Currency.Diamonds), () => Confirm("back on your feet"));
        Click("btn_addlife");
        Toast("AdventureMainView_1100");
        Mode.RemainTime = 0;
        Click("grid/2");
        Click("btn_fight");
        Toast("AdventureInfoView_300");
    }

    public void A_refused_result_is_sent_again_and_a_long_time_is_capped()
    {
        AsVeteran();
        Open(UIGuideConst.UI_GUIDE_ADVENTURE);
        Click("grid/1");
        Expect(() => Find<TrumpContainer>("treasures/slot0").trumpVo != null);
        Fight();
        Expect(() => Mode.vsPlayerAttr.HasLingBao);
        Mode.IsReported = true;
        Push(new AdventureResultMsg_40_3 { code = AdventureRules.Spent.Code });
        Refused(AdventureRules.Spent);
        MapControl.Instance.ChangeDungeonLeftTime(100_000);
        Mode.vsPlayerAttr.CurHp = 0;
        Sent("40_3");
        Expect(() => Mode.RemainTime == ushort.MaxValue);
    }

    public void A_fight_can_be_won_after_a_lost_link_that_took_its_report()
    {
        AsVeteran();
        Open(UIGuideConst.UI_GUIDE_ADVENTURE);
        Click("grid/1");
        Fight();
        Open(() => Hero.Session!.Drop());
        Until(static () => !AppNet.main.connected, Soon);
        Mode.vsPlayerAttr.CurHp = 0; // which nobody hears of
        Until(static () => AppNet.main.connected, 20);
        Wait(2);
        Arrive(0);
        Mode.vsPlayerAttr.CurHp = 0;
        Arrive(Town, seconds: 15);
        Expect(() => Hero.Record<AdventureRules.Trail>().Passed, 1);
    }

    public void The_level_that_opens_the_trail_marks_it()
    {
        AsBeginner(level: 29);
        Hero.SetLevel(30);
        Expect(() => Mode.SortActiveAdventures is [{ status: AdventureMode.Open }, ..]);
    }

    public void The_trail_is_swept_and_begun_anew()
    {
        AsVeteran(stage: static hero => hero.Set(100238, 1));
        Open(UIGuideConst.UI_GUIDE_ADVENTURE);
        Click("grid/1");
        Click("btn_one");
        Click("grid/1/chest");
        Click("ChestView/btn_close");
        Gone("grid/4");
        Click("grid/2");
        Reads("sweep/all", "14");
        Click("btn_all");
        Falls(() => Hero.Count(Currency.Diamonds), () => Confirm("70 diamonds"));
        Wait(2);
        Station("swept");
        Click("grid/15");
        Gone("btn_fight");
        Click("InfoView/btn_close");

        Click("btn_reset");
        Confirm("AdventureMainView_400");
        Reads("restTimes", "1");
        Gone("grid/4");
        Wait(2);
        Station("anew");
        Click("btn_reset");
        Cancel("Pay 50 ");
    }

    private void Fight()
    {
        Click("btn_fight");
        Arrive(Wayside);
        Until(() => Mode.vsPlayerAttr.Controller?.AiController?.IsAi == true, 5);
        Mode.vsPlayerAttr.Controller!.AiController!.SetAi(false);
    }

    private void Opens(AdventureMainView _) => Open<AdventureView>();

    private void Opens(AdventureInfoView _)
    {
        Open<AdventureView>();
        Click("grid/1");
    }

    private void Opens(AdventureShowChestView _)
    {
        Open<AdventureView>();
        See("grid/1");
        AdventureShowChestView.Instance.Show(4000, 30, [new() { goodsId = 100002, num = 2 }]);
    }
}
