using Lanternvale.PracticeServer.Map;
using Lanternvale.ProtocolMirror;

namespace Lanternvale.Roads;

public sealed class LoveRoads : LoveRoad
{
    private const uint Crystal = GoodsConst.LOVE_CRYSTAL, Meadow = 10001, Lair = 11001;

    public void A_declaration_is_accepted_and_the_couple_is_shown()
    {
        AsSingle();
        Linnet.Ask(new Request_77_1 { roleId = Hero.Id });
        Click("tips/reqLoveTips");
        See("Linnet");
        Hero.SendTo(new PracticeServer.Map.Spot(Meadow));
        Arrive(Meadow); // which is no answer
        Expect(() => Questions.Current == null);
        Click("tips/reqLoveTips");
        Cast["Tobias"].Ask(new Request_77_1 { roleId = Hero.Id });
        Station("asked");
        Confirm("Linnet");
        Expect(() => !ViewTree.uiCamera.Enabled);
        var isDisturbed = false;
        Turns.Await(() => isDisturbed = true);
        TaskControl.Instance.DrawData = new() { type = 2, list = [Rewards.One(100001, 3)] };
        Open(TaskControl.Instance.FinishTaskAfter);
        Wait(2);
        Station("circling");
        Opened<LoverNoticeView>(seconds: 10);
        Wait(2);
        Station("couple");
        Expect(() => !isDisturbed);
        Closed<TaskDrawView>();
        TaskControl.Instance.DrawData = null;
        Until(() => ViewTree.uiCamera.Enabled, 10);
        Toast("You and Linnet are a couple now.");
        Closed<LoverNoticeView>();
        Expect(() => Me.loveId == Linnet.Id && Camera.Main!.Enabled && Viewport.go.ActiveSelf);

        Gone("tips/reqLoveTips"); // Tobias is too late
        Push(new LoveRecommendMsg_77_16 { id = Cast["Corin"].Id, name = "Corin" });
        Click("tips/reqLoveTips");
        See("Corin");
        Hero.SendTo(new PracticeServer.Map.Spot(Hero.Town));
        Arrive(Hero.Town);
        Click("tips/reqLoveTips");
        Confirm("Corin");
        Opened<CommunityLiuYanView>();
    }

    public void Who_finds_a_partner_hears_no_more_of_another()
    {
        AsSingle();
        Cast["Tobias"].Ask(new Request_77_1 { roleId = Hero.Id });
        Click("tips/reqLoveTips");
        See("Tobias");
        Push(new LoveRecommendMsg_77_16 { id = Cast["Corin"].Id, name = "Corin" });
        Expect(() => Love.visitor != null);
        Hero.Couple(Linnet, LoveState.Love);
        Expect(() => Questions.Current == null);
        Gone("tips/reqLoveTips");
    }

    public void Nobody_is_turned_down_by_silence()
    {
        AsSingle();
        var hero = Hero;
        Linnet.Ask(new Request_77_1 { roleId = hero.Id });
        Click("tips/reqLoveTips");
        See("Linnet");
        Press(Key.Back);
        Click("tips/reqLoveTips"); // she waits
        See("Linnet");
        NotSent("77_3");
        Open(() => AppNet.main.ShowSDKLoginView(true));
        Opened<LoginView>(20);
        Expect(() => hero.Record<LoveRules.Heart>().Suitors.Count, 1);
    }

    public void Who_has_asked_twice_is_answered_once()
    {
        AsSingle();
        for (var i = 0; i < 2; i++) Linnet.Ask(new Request_77_1 { roleId = Hero.Id });
        Click("tips/reqLoveTips");
        Linnet.Ask(new Request_77_1 { roleId = Hero.Id });
        Click("LoveMode_1300");
        Gone("tips/reqLoveTips");
    }

    public void Who_was_not_answered_asks_again_at_the_next_visit()
    {
        AsSingle();
        Linnet.Ask(new Request_77_1 { roleId = Hero.Id });
        See("tips/reqLoveTips");
        SignInAgain();
        Click("tips/reqLoveTips");
        See("Linnet");
    }

    public void Who_declares_waits_for_the_answer_and_plays_the_scene_by_a_click()
    {
        AsSingle();
        Open(() => Love.SayLove(Cast["Hesper"].Id, "Hesper"));
        Confirm("Hesper");
        Toast("LoveControl_500");
        Toast("Hesper has said no");
        Open(FriendView.Instance.OpenView);
        Click("ckb_friend");
        Click(Linnet.Name);
        Click("btn_sayLove");
        Confirm("Linnet");
        Gone("btn_sayLove");
        Open(FriendView.Instance.CloseView);
        See("tips/reqLoveTips");
        Expect(() => ViewTree.uiCamera.Enabled);
        Click("tips/reqLoveTips");
        Opened<LoverNoticeView>(seconds: 10);
    }

    public void Partings_are_asked_about()
    {
        AsLover(100);
        Push(new LovePushRequestMsg_77_4 { type = 2, roleId = Linnet.Id, name = Linnet.Name });
        Cancel();
        Sent("77_3");
        Push(new LovePushAnwserMsg_77_5 { type = 2, role = Linnet.Portrait() });
        See("does not want to part");
        Cancel();
        Push(new LoveBreakUpTipsMsg_77_22 { show = 1 });
        Click("tips/sysLoveBreakTips");
        Sent("77_22");
        Cancel();
        Gone("tips/sysLoveBreakTips");
        Push(new LovePushAnwserMsg_77_5 { type = 2, isAgree = true, role = Linnet.Portrait() });
        Toast("You and Linnet have parted.");
        Expect(() => Me is { IsSingleDog: true, loveId: 0, loveName: "" });
    }

    public void What_partners_ask_ends_with_the_couple()
    {
        AsLover(100);
        Push(new LoveBreakUpTipsMsg_77_22 { show = 1 });
        Push(new MarryPushRequestMsg_61_4 { type = MarryMode.Divorce, roleId = Linnet.Id, name = Linnet.Name });
        See("tips/sysLoveBreakTips");
        Click("marryTips");
        Push(new MarryPushRequestMsg_61_4 { type = MarryMode.Divorce, roleId = Linnet.Id, name = Linnet.Name });
        See("marryTips");
        Hero.Part();
        Expect(() => Questions.Current == null);
        Gone("marryTips");
        Gone("tips/sysLoveBreakTips");
    }

    public void Rungs_are_claimed_as_the_two_grow_closer()
    {
        AsLover(900);
        Open(LoveView.Instance.OpenView);
        See("tab_marry/hhhd");
        See("progress/3/1/full");
        Gone("progress/3/2/full");
        Rises(() => Hero.Count(Crystal), () => Click("info/1"));
        Open(Opened<CommonNewItemsAlertView>().CloseView);
        See("tags/1");
        Station("ladder");
        Click("info/6");
        Open(Opened<GoodsTipsView>().CloseView);

        Hero.GrowCloser(Linnet, 3000);
        Reads("flower/Label", "3900");
        Click("info/5");
        Reads("info/5/txt", "3344");
        Push(new LoveGetLoveIntimateMsg_77_13 { code = LoveRules.HadIt.Code, id = 4 });
        Refused(LoveRules.HadIt);
        Reads("info/4/txt", "LoveIntimateRewardView_200");
        Click("flower/add");
        Open(Opened<FlowerView>().CloseView);

        Open(LoveIntimateRewardView.Instance.OpenView);
        Station("alone");
        Click("btn_close");
        Open(LoveIntimateRewardView.Instance.RequestDataAndOpenView);
        Click("info/3");
        Closed<LoveView>();
        Opened<NpcDialogView>(seconds: 40);
        Click("Proposals");
        Reads("btn_list", "Linnet");
        Station("proposal");
        Click("btn_propose");
        Confirm("Linnet");
        Expect(() => Me.IsMarry);
    }

    public void Tasks_done_by_both_fill_hearts_and_earn_a_prize()
    {
        AsLover(100, stage: static hero => LoveTaskRules.Finish(hero.Partner()!, Row<SysLoveTaskVo>(1)));
        Open(() => LoveView.Instance.OpenView(LoveViewType.LoveTask, null));
        Expect(() => Find<Sprite>("Grid/item0/xin") is { FillAmount: 0.5f, Inverted: true });
        Hero.Ask(new Request_76_5 { roleId = Linnet.Id });
        Hero.Ask(new Request_77_25 { id = 1, num = 1 });
        Hero.Did(new Strengthened(1));
        Expect(() => Find<Sprite>("Grid/item4/xin") is { FillAmount: 0.5f, Inverted: false });
        Reads("lab_finishNum", "3");
        See("tab_task/hhhd");
        Station("three");
        Rises(() => Hero.Count(Crystal), () => Click("prize3/item"));
        Open(Opened<CommonNewItemsAlertView>().CloseView);
        See("prize3/taken");
        Gone("tab_task/hhhd");
        Click("btn_lovezy");
        Opened<CommunityView>();
    }

    public void What_a_partner_did_yesterday_does_not_count_today()
    {
        AsLover(100, stage: static hero => LoveTaskRules.Finish(hero.Partner()!, Row<SysLoveTaskVo>(1)));
        Advance(TimeSpan.FromDays(1));
        Expect(() => LoveTaskRules.Tasks(Hero).list is []);
    }

    public void The_lover_is_called_into_the_wild()
    {
        AsLover(300);
        Expect(() => !Love.CanUseCallLover());
        Open(LoveView.Instance.OpenView);
        Click("info/2");
        Expect(() => Love.CanUseCallLover());
        Click("btnClose");
        Hero.SendTo(new PracticeServer.Map.Spot(Lair));
        Arrive(Lair);
        Click("CallLover/btn_call");
        Confirm("today: 3");
        Toast("LoveControl_1000");
        Expect(() => AppMap.Instance.GetPlayer(Linnet.Id) != null && Love.CallCount == 2);

        Push(new LoveCallMsg_77_14 { id = Linnet.Id });
        Click("tanchuang1/btn_close");
        NotSent("77_15"); // he has not said no
        Push(new LoveCallMsg_77_14 { id = Linnet.Id });
        Cancel();
        Sent("77_15");
        LoveMode.Lover!.isOnline = 0;
        Click("CallLover/btn_call");
        Toast("LoveControl_1600");
    }

    public void Whoever_was_about_to_leave_for_elsewhere_goes_to_his_partner_instead()
    {
        const uint dungeon = 20011, meadow = 10001;
        AsLover(300, stage: static hero => hero.Partner()!.Record<LoveRules.Heart>().Rungs.Add(2));
        Open(() => MapMode.Instance.changeScene(dungeon));
        Arrive(dungeon);
        Linnet.SendTo(new Spot(meadow));
        Click("container/btn_exit");
        Linnet.Ask(new Request_77_14());
        Confirm("LoveControl_1100");
        Confirm("BattleView_600");
        Arrive(meadow);
    }

    public void The_cottage_has_a_screen_of_its_own()
    {
        AsLover(600);
        OpenTab("tab_zone");
        Click("btnHome");
        Arrive(LoveMode.ID_MAP);
        Opened<LoveMainView>();
        Closed<MainView>();
        Sent("77_6");
        Reads("head/relation", "Devoted");
        Expect(() => BabyMode.Instance.BabyInfo is { level: 1 });
        Wait(3);
        Station("home");
        Tap(AppMap.Instance.GetNpcDisplay(104001)!);
        Open(Opened<NpcDialogView>(seconds: 10).CloseView);
        Station("housekeeper");
        Open(() => BabyControl.Instance.Feed(2));
        Open(() => BabyControl.Instance.GetReward(1));
        Expect(() => BabyMode.Instance.BabyInfo is { exp: 60, feedTimes: 1, awardLevels: [1] });

        Click("btnBaby");
        Toast("LoveMainView.Asleep");
        Click("btnMount");
        Click("The Courting Mossback");
        Station("mounts");
        Click("btn_buy");
        Falls(() => Me.diamond, () => Confirm("520"));
        Reads("btn_buy", "DoubleMountView_200");
        Click("btn_buy");
        Expect(() => Me.MountId, LoveHomeRules.CourtingMount);
        Reads("btn_buy", "DoubleMountView_100");
        Click("btn_close");
        Click("btnFirstTime");
        See("Your first mount for two: The Courting Mossback.");
        Station("log");
        Click("btn_close");
        Click("btnReturn");
        Arrive(10000);
        Closed<LoveMainView>();
        Opened<MainView>();
    }

    public void Large_figures_count_down()
    {
        AsVeteran();
        CountDownView.Instance.OpenView(3); // no deed: the count would be over before the game had come to rest
        Reads("lab_ds", "3");
        Reads("lab_ds", "2");
        Closed<CountDownView>();
    }

    private static void Opens(CountDownView view) => view.OpenView(60);

    private void Opens(LoveMainView _)
    {
        if (Hero.Level < 20) Hero.SetLevel(20);
        Expect(() => Me.Level >= 20);
        Hero.Couple(Linnet, LoveState.Love);
        if (!Love.InLoveScene()) Open(() => Hero.SendTo(new Spot(LoveMode.ID_MAP)));
        Arrive(LoveMode.ID_MAP);
    }
}
