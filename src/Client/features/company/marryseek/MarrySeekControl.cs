namespace com.game.module.MarrySeek;

public sealed partial class MarrySeekControl : BaseControl<MarrySeekControl>
{
    private static MarrySeekMode Mode => MarrySeekMode.Instance;

    public void GetInfo() => Send(Module_123.write_123_1());
    public void Issue(string note) => Send(Module_123.write_123_2(note));
    public void Cancel() => Send(Module_123.write_123_3());
    public void Heartbeat(ulong id) => Send(Module_123.write_123_4(id));
    public void Choice(ulong id) => Send(Module_123.write_123_6(id));

    /// <param name="page">From 1; the list of all admirers sends its filter instead.</param>
    public void MyHeart(byte page) => SendAndWait(Module_123.write_123_5(page));

    public void MyFollow(byte page) => SendAndWait(Module_123.write_123_8(page));

    /// <summary>Takes the player's notice down once the question is answered with yes.</summary>
    internal void AskToWithdraw(string question) => MarryWords.Ask(Word(question), () =>
    {
        Cancel();
        GetInfo();
    });

    internal void AskToChoose(string question, PMarriageSeekingHeartbeat fan) => MarryWords.Ask(Word(question, Verbatim(fan.name)), () => Choice(fan.id));

    private void Fun_123_1(INetData data) => Mode.OnInfo(data.Read<MarriageSeekingInfoMsg_123_1>());

    private void Fun_123_2(INetData data)
    {
        if (Refused(data.Read<MarriageSeekingIssueMsg_123_2>().code)) return;
        MessageManager.Show(Word("MarrySeekControl_200"));
        Timers.After(0.2f, GetInfo);
    }

    private void Fun_123_3(INetData data)
    {
        if (Refused(data.Read<MarriageSeekingCancelMsg_123_3>().code)) return;
        MarrySeekMemberView.Existing?.CloseView();
        MessageManager.Show(Word("MarrySeekControl_100"));
    }

    private void Fun_123_4(INetData data) => IfGranted(data.Read<MarriageSeekingHeartbeatMsg_123_4>(), heartbeat => Mode.UpDateInfo(heartbeat.id));
    private void Fun_123_5(INetData data) => Mode.OnMyHeart(data.Read<MarriageSeekingMyHeartbeatMsg_123_5>());
    private void Fun_123_6(INetData data) => Refused(data.Read<MarriageSeekingChoiceMsg_123_6>().code);

    private void Fun_123_7(INetData data)
    {
        Mode.HasNewFans = true;
        MessageManager.Show(Word("MarrySeekControl_600"));
        Mode.OnHeartBeatTips();
    }

    private void Fun_123_8(INetData data) => Mode.OnMyFollow(data.Read<MarriageSeekingMyFollowMsg_123_8>());
}
