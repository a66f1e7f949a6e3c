namespace Lanternvale.Roads;

public sealed class QuizRoads : Road
{
    private static QuizMode Mode => QuizMode.Instance;

    private string RightButton => QuizRules.QuestionOf(Server.World).bingo == 1 ? "label/A" : "label/B";

    public void Questions_are_answered_on_foot()
    {
        AsVeteran();
        AdvanceTo(QuizRules.Hours.In(Server.World).Closes + 1);
        Gone("btn_act_49");
        Open(UIGuideConst.UI_GUIDE_QUIZ);
        Toast("ExperienceMode_200");
        Open(QuizMode.GoThere);
        Refused(QuizRules.NotRunning);

        AdvanceTo(QuizRules.Hours.In(Server.World).Opens - 15);
        Click("btn_act_49");
        Arrive(QuizMode.Map);
        Reads("question/Countdown", "until the first question");
        Station("gathering");
        var start = Here;
        Question(1);
        Click(RightButton);
        Until(() => Find<Sprite>($"{RightButton}/bg").SpriteName == "zhuangshixian5", 6);
        Station("question");
        Until(() => Mode.bingoNum == 1, 20);
        Strip("verdict", 0.8f);
        Toast("right");
        Reads("container/gold", $"{QuizRules.ForRight}");
        Reads("container/rank", "1");

        Question(2);
        Click(RightButton == "label/A" ? "label/B" : "label/A");
        Until(() => Mode.wrongNum == 1, 20);
        Toast("wrong");
        Question(3);
        Open(() => AutoRoad.moveTo((ActionControler)AppMap.Instance.me!.Controller!, start, 0, endCallback: null, isTile: false)); // in neither ring
        Until(() => Mode.wrongNum == 2 && Mode.myRank > 1, 20);
        var stood = Here;
        Click("container/follow");
        Reads("follow/label", "QuizFightView_2300");
        Until(() => Vector3.Distance(Here, stood) > 2, 5);
        Question(4);
        Click("label/A");
        Reads("follow/label", "QuizFightView_2200");
        Click("rank/btn_open");
        Expect(() => Find("rank/btn_open").Parent!.Find("container")!.Transform.LocalPosition.X, -190);

        AdvanceTo(QuizRules.Hours.In(Server.World).Closes);
        Closed<QuizFightView>();
        Opened<GoddessLightView>();
        Station("result");
        Expect(() => Mode.totalGold >= QuizRules.ForRight + QuizRules.ForTrying && !Mode.IsQuizState);
        Arrive(Hero.Town);
    }

    public void A_latecomer_joins_in_and_leaves()
    {
        AsVeteran();
        AdvanceTo(QuizRules.Hours.In(Server.World).Opens + 3 * QuizRules.PerQuestion);
        Click("btn_act_49");
        Arrive(QuizMode.Map);
        Question(4);
        Expect(() => Mode.wrongNum, 3);
        Click("quit/btn_quit");
        See("QuizFightView_100");
        Press(Key.Enter);
        Arrive(Hero.Town);
        Closed<QuizFightView>();
        See("btn_beibao");

        Open(static () => Opens(QuizRewardView.Instance));
        Reads("RemainTime/Value", "7/30 (23%)");
        Station("reward");
    }

    public void What_passes_runs_above_the_question_one_after_the_other()
    {
        AsVeteran();
        AdvanceTo(QuizRules.Hours.In(Server.World).Opens + 3 * QuizRules.PerQuestion);
        ChatMode.Instance.DataUpdateWithParam(ChatMode.UPDATE_MAIN_CHAT_LABA, "Somebody in town has a long story to tell, and tells it to the end.");
        See("ChatLaBaView/content");
        Click("btn_act_49");
        Arrive(QuizMode.Map);
        Question(4);
        Station("begun in town");
        Expect(() => IsAboveQuestion("ChatLaBaView/content"));
        Gone("ChatLaBaView/content", seconds: 20); // somebody may be selling something
        NoticeMode.Instance.AddNotice(2, "Odette has found a very large turnip.");
        ChatMode.Instance.DataUpdateWithParam(ChatMode.UPDATE_MAIN_CHAT_LABA, "It is said to be looking back.");
        foreach (var (strip, other) in new[] { ("NoticeView/content", "ChatLaBaView/content"), ("ChatLaBaView/content", "NoticeView/content") })
        {
            See(strip, seconds: 10);
            Wait(1.5f);
            Station(strip.Split('/')[0]);
            Expect(() => !IsShown(other) && IsAboveQuestion(strip));
        }

        Open<MailView>();
        NoticeMode.Instance.AddNotice(2, "Odette has lost it again.");
        Click("MailView/btn_close");
        Wait(1);
        See("ChatLaBaView/content");
        if (IsShown("NoticeView/content")) Fail("a notice runs into the loudspeaker's text once a window has closed");
    }

    private bool IsAboveQuestion(string strip) => Screen.AreaOf(Find(strip)).Y >= Screen.AreaOf(Find("question/label")).W;

    private static void Opens(QuizRewardView view) => view.OpenView(new() { bingoNum = 7, gold = 11600 });

    private void AdvanceTo(uint time) => Advance(TimeSpan.FromSeconds(Hero.Clock.Until(time)));

    private void Question(int number) => Until(() => IsShown("label/num") && Text("label/num") == $"{number}/30", 25);
}
