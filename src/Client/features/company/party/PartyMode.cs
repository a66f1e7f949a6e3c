namespace com.game.module.Party;

/// <summary>The dance party: fifteen rounds, each a time to dress and a time to dance.</summary>
public sealed partial class PartyMode : BaseMode<PartyMode>
{
    public const uint Map = 97103, Ticket = 100121;
    /// <summary>All come with a parameter.</summary>
    public const int UPDATE_STATE = 1, UPDATE_FIREWORKSINFO = 2, UPDATE_CHANGETIME = 3;

    public const byte Closed = 0, Dressing = 1, Dancing = 2, LastRound = 15;

    private double endTime;

    public BallStateMsg_94_1? State { get; private set; }
    public BallFireworksInfoMsg_94_3? MarryFireworksInfoMsg { get; private set; }

    public bool IsStart => State is { state: not Closed };

    /// <summary>The seconds that are left of this phase.</summary>
    public float Countdown => (float)Math.Max(0, endTime - Clock.WallTime);

    public void UpdateState(BallStateMsg_94_1 msg)
    {
        State = msg;
        endTime = Clock.WallTime + msg.countdown;
        ExperienceMode.Instance.UpdateActBtn(UIGuideConst.UI_GUIDE_PARTY, IsStart);
        DataUpdateWithParam(UPDATE_STATE, msg);
    }

    public void UpdateFireworksInfo(BallFireworksInfoMsg_94_3 msg) => DataUpdateWithParam(UPDATE_FIREWORKSINFO, MarryFireworksInfoMsg = msg);

    public void UpdateChangeTime(int time) => DataUpdateWithParam(UPDATE_CHANGETIME, time);
}

public sealed partial class PartyControl : BaseControl<PartyControl>
{
    private static PartyMode Mode => PartyMode.Instance;

    public void UseFireworks() => SendOnce(Module_94.write_94_4());

    private void Fun_94_1(INetData data) => Mode.UpdateState(data.Read<BallStateMsg_94_1>());

    private void Fun_94_2(INetData data)
    {
        var look = data.Read<BallBestImageMsg_94_2>();
        Turns.Bring(() =>
        {
            if (MapParser.Instance.IsPartyMap) PartyWinView.Instance.OpenView(look.list, look.isBest); // it may have had to wait
        }, anywhere: true);
    }

    private void Fun_94_3(INetData data) => Mode.UpdateFireworksInfo(data.Read<BallFireworksInfoMsg_94_3>());

    private void Fun_94_4(INetData data) => Refused(data.Read<BallUseFireworksMsg_94_4>().code);

    private void Fun_94_5(INetData data) => MarryMode.Instance.UseFireworks();

    private void Fun_94_6(INetData data) => Mode.UpdateChangeTime(data.Read<BallRoundBeginCountdownMsg_94_6>().time);
}

internal sealed class PartyButton() : FeatureButton(BarButton.btn_party)
{
    protected override bool IsWanted => PartyMode.Instance.IsStart;
}
