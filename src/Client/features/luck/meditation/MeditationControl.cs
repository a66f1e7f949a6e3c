namespace com.game.module.Meditation;

public sealed partial class MeditationControl : BaseControl<MeditationControl>
{
    public const byte ForFree = 1, ForGold = 2;

    private static MeditationMode Mode => MeditationMode.Instance;

    public void GetMeditationInfo() => Send(Module_83.write_83_1());

    public void CallStartMeditation() => Send(Module_83.write_83_2());

    public void CallStopMeditation() => Send(Module_83.write_83_3());

    public void GetReward(byte type) => SendAndWait(Module_83.write_83_4(type));

    /// <summary>The player walks: an open window closes first, and only the next time does the meditation end.</summary>
    public void Rise()
    {
        if (MeditationView.Existing is { IsOpened: true } window) window.CloseView();
        else CallStopMeditation();
    }

    private void Fun_83_1(INetData data) => Mode.UpDateMeditationInfo(data.Read<MeditationInfoMsg_83_1>());
    private void Fun_83_2(INetData data) => IfGranted(data.Read<MeditationStartMsg_83_2>(), _ => Mode.UpDateState(true));
    private void Fun_83_3(INetData data) => IfGranted(data.Read<MeditationStopMsg_83_3>(), _ => Mode.UpDateState(false));

    private void Fun_83_4(INetData data)
    {
        var paid = data.Read<MeditationGetRewardMsg_83_4>();
        if (!Refused(paid.code)) MessageManager.Show(Word("MeditationControl_100", RoleMode.Instance.GetWorldExpAdd(paid.exp), paid.spirit));
    }

    private void Fun_83_5(INetData data) => Mode.UpDateState(data.Read<MeditationStateMsg_83_5>().state == 1);
}
