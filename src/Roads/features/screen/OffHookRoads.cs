using static Lanternvale.PracticeServer.Rules.OffHookRules;

namespace Lanternvale.Roads;

[Excused("a new sign-in with OffHookTip", Because = "it tells how long the player was away the last time")]
public sealed class OffHookRoads : Road
{
    private static OffHookMode Mode => OffHookMode.Instance;

    public void What_was_found_in_a_long_absence_is_collected_after_signing_in()
    {
        AsVeteran(stage: AwayFor(3 * 3600));
        Until(static () => OffHookTip.Existing?.gameObject is { ActiveInWorld: true }, 8);
        Expect(() => UIEvents.PassesAnythingBy); // it may have come up under the pointer
        Reads("container/time2", "3");
        Expect(() => Mode.info is { remainTime: <= 7 * 3600 } info && (info.lvlNext, info.expNext).CompareTo((info.lvlPre, info.expPre)) > 0);
        Station("welcome-back");
        var find = Mode.info!.goods[^1].key;
        Rises(() => InBag(find), () => Click("btn_get"));
        Closed<OffHookTip>();
        Expect(() => Mode.info.goods.Count, 0);
    }

    public void The_reminder_can_be_declined_and_leads_to_the_window()
    {
        AsVeteran(stage: AwayFor(1801));
        Opened<OffHookTip>(seconds: 8);
        Click("isshow");
        Click("btn_go");
        Opened<OffHookView>();
        Expect(() => !Hero.Record<Idling>().Reminds);
        Hero.Record<Idling>().Last.hookTime = 7200;
        Open(OffHookControl.Instance.RequsetOffHookInfo); // as at the next sign-in
        Wait(6);
        Closed<OffHookTip>();
    }

    public void Time_and_bonuses_are_added_until_they_are_full()
    {
        AsVeteran(stage: static hero =>
            (hero.Record<Idling>().Stored, hero.Record<Idling>().Bonuses[0].val) = (OffHookMode.MAX_TIME - 2 * 7200, OffHookMode.MAX_TIME - 2 * 3600));
        Wait(7);
        Closed<OffHookTip>();
        Click("btn_welfare");
        Click("btn_hook");
        Reads("left/use_count", "2/3");
        Reads("2/numSelect/use_count", "0/0");
        Click("2/numSelect/btn_use");
        Toast("OffHookView_100");

        Rises(() => Find<Sprite>("expBg/exp").FillAmount, () => Click("left/btn_use"));
        Reads("left/use_count", "0/1");
        Click("left/btn_use");
        Toast("OffHookView_200");
        NotSent("5_4");

        Reads("2/numSelect/use_count", "1/2");
        Click("2/numSelect/btn_increase");
        Click("2/numSelect/btn_increase");
        Reads("2/numSelect/use_count", "2/2");
        Wait(2);
        Station("window");
        Click("2/numSelect/btn_use");
        Expect(() => Mode.GetItemAddRemainTime(Candle), OffHookMode.MAX_TIME);
        Click("3/numSelect/btn_use");
        Click("GoodsGuideToGetView/btn_close");

        Click("btn_search");
        Station("finds");
        Click("AwardPreview/btn_close");
        Click("btn_getReward");
        Click("btn_close2");
        Opened<MoneyView>();
    }

    public void Of_a_stack_of_hammocks_as_many_are_hung_up_as_there_is_time_for()
    {
        AsVeteran(stage: static hero => hero.Record<Idling>().Stored = OffHookMode.MAX_TIME - 7200);
        ClickInBag(Hammock);
        Click("btn_use");
        Expect(() => (InBag(Hammock), Hero.Record<Idling>().Stored), (2, OffHookMode.MAX_TIME));
    }

    public void The_rate_is_told_stretch_by_stretch_and_never_beyond_the_stored_time()
    {
        AsVeteran();
        Me.vip = 0;
        Open(UIGuideConst.UI_HOOK);
        Push(new RoleOffHookInfoMsg_3_57 { remainTime = 3600, expBase = 100, expAdd = [new() { key = Candle, val = 600 }, new() { key = Lantern, val = 1200 }] });
        Click("btn_detail");
        Expect(() => Rates, "0-10:400 10-20:300 20-60:100");
        Station("rates");
        Click("EffectDetail/btn_close");
        Click("btn_getReward");
        Toast("OffHookView_400");

        Push(new RoleOffHookUpdateMsg_3_56 { time = new() { key = 0, val = 900 } });
        Expect(() => Rates, "0-10:400 10-15:300");
        Expect(() => Mode.GetMaxAddUseCount(Lantern), 0u);
        See("left/btn_use/hhhd");
        Push(new RoleOffHookUpdateMsg_3_56 { time = new() { key = 0, val = OffHookMode.MAX_TIME + 1 } });
        Expect(Mode.GetCanMaxUseCount, 0u);
    }

    public void Leaving_the_game_hangs_up_the_hammocks()
    {
        AsVeteran();
        Open(() => ConfirmQuitView.Instance.OpenView("", static () => { }));
        Reads("tip2", "3/3");
        Rises(() => Hero.Record<Idling>().Stored, () => Click("btn_queding"));
    }

    private static string Rates => string.Join(' ', System.Text.RegularExpressions.Regex.Matches(Words.Plain(Mode.GetHookRateDesc()), @"(\d+-\d+)\D+(\d+)/min")
        .Select(static line => $"{line.Groups[1]}:{line.Groups[2]}"));

    private static Action<Hero> AwayFor(uint seconds) => hero => hero.LastSeen = hero.Clock.Now - seconds;
}
