/*
 * Carries the camp's messages, all of module 115, between the server and CampMode. Each Send
 * method asks, and the Fun method with the same number takes the answer and passes it to Mode,
 * which keeps the data for the windows. Answers that carry only a code go to Refused and change
 * nothing in Mode. Requests go out by Send, SendAndWait or SendOnce, so a new one has to choose
 * among them.
 */
namespace com.game.module.Camp;

public sealed partial class CampControl : BaseControl<CampControl>
{
    private static CampMode Mode => CampMode.Instance;

    /// <summary>The player's record in the camp.</summary>
    [At(FirstEntry.Camp)]
    public void Send115_1() => SendAndWait(Module_115.write_115_1());

    /// <summary>Joins a camp; with 0 the server chooses.</summary>
    public void Send115_2(byte camp) => SendAndWait(Module_115.write_115_2(camp));

    /// <summary>
    /// The answer goes to UpdateChangeCamp in Mode.
    /// </summary>
    public void Send115_3() => Send(Module_115.write_115_3());

    /// <summary>Who holds a post.</summary>
    public void Send115_4() => SendAndWait(Module_115.write_115_4());

    /// <summary>
    /// The answer holds only a code, so Mode does not learn the new note from it.
    /// </summary>
    public void Send115_5(string note) => Send(Module_115.write_115_5(note));

    /// <summary>Both camps' scores.</summary>
    public void Send115_6() => Send(Module_115.write_115_6());

    /// <summary>Goes over to the other camp.</summary>
    public void Send115_7() => SendOnce(Module_115.write_115_7());

    /// <summary>The members by their credit.</summary>
    public void Send115_8() => Send(Module_115.write_115_8());

    /// <summary>Last week's result.</summary>
    public void Send115_9() => Send(Module_115.write_115_9());

    /// <summary>How the war stands.</summary>
    public void Send115_21() => Send(Module_115.write_115_21());

    /// <summary>Hands in all of one kind of <see cref="WarGoods"/>.</summary>
    public void Send115_22(byte type) => SendOnce(Module_115.write_115_22(type));

    /// <summary>The player's tickets.</summary>
    public void Send115_30() => Send(Module_115.write_115_30());

    [At(FirstEntry.CampDetails)]
    private void AskForDetails()
    {
        // The war and the tickets have separate messages, so both are asked for on entry.
        Send115_21();
        Send115_30();
    }

    private void Fun_115_1(INetData data) => Mode.UpdateCampInfo(data.Read<CampInfoMsg_115_1>());
    /// <summary>
    /// Mode is told only when the choice was granted, and reads nothing from the message itself.
    /// </summary>
    private void Fun_115_2(INetData data) => IfGranted(data.Read<CampSelectMsg_115_2>(), _ => Mode.UpdateCampSelect());
    private void Fun_115_3(INetData data) => Mode.UpdateChangeCamp(data.Read<CampUpdateMsg_115_3>());
    private void Fun_115_4(INetData data) => Mode.UpdateCampRank(data.Read<CampRankMsg_115_4>());
    private void Fun_115_5(INetData data) => Refused(data.Read<CampModifyNoteMsg_115_5>().code);
    private void Fun_115_6(INetData data) => Mode.UpdateCampScore(data.Read<CampScoreInfoMsg_115_6>());
    /// <summary>
    /// Success changes nothing in Mode here; a camp update arrives by 115_3.
    /// </summary>
    private void Fun_115_7(INetData data) => Refused(data.Read<CampChangeMsg_115_7>().code);
    private void Fun_115_8(INetData data) => Mode.UpdateCampCreditRank(data.Read<CampCreditRankMsg_115_8>());
    private void Fun_115_9(INetData data) => Mode.UpdateLastWeek(data.Read<CampLastResultMsg_115_9>());
    private void Fun_115_21(INetData data) => Mode.UpdateCampWarInfo(data.Read<CampKitchenInfoMsg_115_21>());

    private void Fun_115_22(INetData data)
    {
        var handedIn = data.Read<CampKitchenCollectMsg_115_22>();
        // Any flag other than 0 selects the second wording; amount and credit fill either one.
        MessageManager.Show(Word(handedIn.flag != 0 ? "CampControl_200" : "CampControl_100", handedIn.num, handedIn.credit));
        Mode.UpdateCampKitchenCollect(handedIn);
        // The answer tells only of this hand-in, so the state of the war is asked for again, after
        // Mode has taken the result.
        Send115_21();
    }

    /// <summary>
    /// No Send method here asks for this one. DoubleHelpingsButton counts down to the time that
    /// Mode holds.
    /// </summary>
    private void Fun_115_23(INetData data) => Mode.UpdateCampKitchenDoubleTime(data.Read<CampKitchenDoubleMsg_115_23>().time);
    private void Fun_115_30(INetData data) => Mode.UpdateCampTicke(data.Read<CampTicketMsg_115_30>().num);
}
