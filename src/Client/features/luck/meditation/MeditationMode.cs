namespace com.game.module.Meditation;

/// <summary>What standing still in a town has brought. Both updates come with their news as the parameter.</summary>
public sealed partial class MeditationMode : BaseMode<MeditationMode>
{
    public const byte UPDATE_INFO = 111, UPDATE_STATE = 112;
    public const uint Longest = 12 * 3600;

    /// <summary>None until the server has told.</summary>
    public MeditationInfoMsg_83_1? MeditationInfo { get; private set; }

    public bool IsOnMeditation { get; private set; }

    /// <summary>More meditation would bring nothing.</summary>
    public static bool IsFull => Instance.MeditationInfo?.time >= Longest;

    public override bool ShowTips => IsFull;

    /// <summary>One for every ten minutes begun, counted in whole minutes.</summary>
    public static uint PriceOf(uint seconds) => (seconds / 60 + 9) / 10;

    public void UpDateMeditationInfo(MeditationInfoMsg_83_1 msg) => DataUpdateWithParam(UPDATE_INFO, MeditationInfo = msg);

    public void UpDateState(bool isOn) => DataUpdateWithParam(UPDATE_STATE, IsOnMeditation = isOn);
}

internal sealed class MeditationNotice() : NoticeButton(Notice.meditationTips)
{
    protected override bool IsWanted => MeditationMode.Instance.ShowTips;

    protected override void Open() => MeditationView.Instance.OpenView();
}
