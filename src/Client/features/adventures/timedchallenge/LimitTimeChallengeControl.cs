namespace com.game.module.TimedChallenge;

public sealed partial class LimitTimeChallengeControl : BaseControl<LimitTimeChallengeControl>
{
    [At(FirstEntry.TimedChallenge)]
    public void RequestDungeonUnlimitChallengeMsg() => Send(Module_8.write_8_64());

    public void BuyTime() => SendOnce(Module_8.write_8_67());

    private void Fun_8_64(INetData data) => LimitTimeChallengeMode.Instance.UpdateDungeonUnlimitChallengeMsg(data.Read<DungeonUnlimitChallengeMsg_8_64>());

    private void Fun_8_67(INetData data) => Refused(data.Read<DungeonUnlimitChallengeBuyTimeMsg_8_67>().code);
}
