namespace com.game.module.Love;

// Declaring, parting and calling: the messages that lead to a question.
public sealed partial class LoveControl
{
    private const int SecondsToAnswer = 10;

    public void CallLover()
    {
        if (LoveMode.Lover is { isOnline: 0 }) MessageManager.ShowError(Word("LoveControl_1600"));
        else Lifetimes.Map.Ask(Word("LoveControl_1700", $"[009CED]{Verbatim(Me.loveName)}[-]", Mode.CallCount),
            RequestCallLover, Word("LoveControl_1800"), null, Word("LoveControl_1900"));
    }

    public void SystemLoveBreak()
    {
        Lifetimes.Player.Choose(Word("LoveControl_2000"), () => SayGoodBye(FreeParting, isForce: false), Word("LoveControl_2100"), null, Word("LoveControl_2200"));
        request77_22();
        ShowLoveBreakTips = false;
    }

    internal void OfferForcedParting(string words) => Lifetimes.Map.Ask(words, () => SayGoodBye(NormalParting, isForce: true));

    private void Fun_77_1(INetData data) => IfGranted(data.Read<LoveExpressMsg_77_1>(), _ => MessageManager.Show(Word("LoveControl_500")));

    private void Fun_77_2(INetData data)
    {
        var reply = Awaited<LoveBreakUpMsg_77_2>(data);
        if (reply.flag == Yes) OfferForcedParting(Word("LoveControl_600", LoveMode.Cost(PriceConst.PartingCost(isForced: true))));
        else Refused(reply.code);
    }

    private void Fun_77_3(INetData data) => Refused(data.Read<LoveAnwserRequestMsg_77_3>().code);

    private void Fun_77_4(INetData data)
    {
        var request = data.Read<LovePushRequestMsg_77_4>();
        if (request.type == Declaration) Mode.AddLoveReq(request);
        else if (request.type == Parting) Mode.ShowGoodByeReq(request);
    }

    private void Fun_77_5(INetData data)
    {
        var answer = data.Read<LovePushAnwserMsg_77_5>();
        switch (answer)
        {
            case { type: Declaration, isAgree: false }: MessageManager.Show(Verbatim(answer.role.name) + Word("LoveControl_700")); break;
            case { type: Declaration, isActor: true }: Mode.CacheLoveEffect(answer.role, null, false); break;
            case { type: Declaration }: Mode.PlayLoverEffect(answer.role, null, false); break;
            case { type: Parting, isAgree: false }: Mode.IsForceParted(answer); break;
            case { type: Parting }:
                MessageManager.Show(Word("LoveControl_800") + Verbatim(answer.role.name) + Word("LoveControl_900"));
                Me.loveState = LoveState.SingleDog;
                Me.loveId = 0;
                Me.loveName = "";
                break;
        }
    }

    private void Fun_77_14(INetData data)
    {
        var call = data.Read<LoveCallMsg_77_14>();
        if (Refused(call.code)) return;
        if (call.id == Me.Id) MessageManager.Show(Word("LoveControl_1000"));
        else if (MapMode.IsChangingScene) MapMode.Instance.changeMapFunc = AskToCome;
        else AskToCome();
    }

    private void AskToCome() =>
        Questions.PassOn(Word("LoveControl_1100"), AnswerCall, Word("LoveControl_1200"), Word("LoveControl_1300"), buttons: ConfirmView.AlertTypeEnum.Common);

    private void AnswerCall(bool comes)
    {
        if (comes) MapMode.LeaveFor(Come, Stay); else Stay();
    }

    /// <summary>And gives up the way that he was on.</summary>
    private void Come()
    {
        AutoRoad.ClearRoadPath();
        RequestCallLoverAnswer(Yes);
    }

    private void Stay() => RequestCallLoverAnswer(No);

    private void Fun_77_15(INetData data)
    {
        var reply = data.Read<LoveAnswerCallMsg_77_15>();
        if (!Refused(reply.code) && reply.answer == No) MessageManager.Show(Word("LoveControl_1400"));
    }

    private void Fun_77_16(INetData data)
    {
        var other = data.Read<LoveRecommendMsg_77_16>();
        Mode.visitor = new(other.id, other.name);
    }

    private void Fun_77_22(INetData data) => ShowLoveBreakTips = data.Read<LoveBreakUpTipsMsg_77_22>().show == Yes;
    private void Fun_77_37(INetData data) => Refused(data.Read<LoveLoveDungeonCallMsg_77_37>().code);

    /// <summary>The partner waits at the dungeon's door. The dialog counts down and closes by itself, without an answer.</summary>
    private void Fun_77_38(INetData data) => Questions.PassOn(Word("LoveControl_3000"), follows =>
    {
        if (follows) MapMode.LeaveFor(GoIn, StayOut); else StayOut();
    }, Word("LoveControl_3100"), Word("LoveControl_3200"), seconds: SecondsToAnswer);

    private void GoIn()
    {
        ReturnCallLove(Yes);
        EnterLoveEnterLoveDungeon();
    }

    private void StayOut() => ReturnCallLove(No);

    private void Fun_77_39(INetData data)
    {
        if (data.Read<LoveLoveDungeonCallReplyMsg_77_39>().reply == Yes) EnterLoveEnterLoveDungeon();
        else MessageManager.Show(Word("LoveControl_2900"));
    }
}
