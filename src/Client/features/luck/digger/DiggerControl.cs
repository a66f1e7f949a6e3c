namespace com.game.module.Digger;

public sealed partial class DiggerControl : BaseControl<DiggerControl>
{
    private static DiggerModle Mode => DiggerModle.Instance;

    private void Fun_67_1(INetData data) => Mode.GetDiggerInfo(data.Read<DiggerInfoMsg_67_1>());
    private void Fun_67_2(INetData data) => IfGranted(data.Read<DiggerDoMsg_67_2>(), Mode.GetListDiggerResult);

    private void Fun_67_3(INetData data)
    {
        var reply = data.Read<DiggerShakeTreeMsg_67_3>();
        if (Refused(reply.code)) return;
        GoldShower.Play();
        CommonNewItemsAlertView.Instance.Show(reply.reward);
    }

    private void Fun_67_4(INetData data) => IfGranted(data.Read<DiggerGetRewardMsg_67_4>(), _ => Mode.getRewardAfter());

    private void Fun_67_5(INetData data)
    {
        var count = data.Read<DiggerOpenBoxTimesMsg_67_5>();
        Mode.UpdateBoxTimes(count.times, count.doubleLimitTimes);
    }

    private void Fun_67_6(INetData data)
    {
        var reply = data.Read<DiggerOpenBoxMsg_67_6>();
        if (!Refused(reply.code)) CommonNewItemsAlertView.Instance.Show(reply.reward);
    }

    /// <summary>For having helped in a hidden dungeon.</summary>
    private void Fun_67_7(INetData data)
    {
        var thanks = data.Read<DiggerJoinMysteryRewardMsg_67_7>();
        if (thanks.times >= thanks.maxTimes)
        {
            Lifetimes.Player.Tell(Word("DiggerControl_200", thanks.maxTimes), ShowReward);
            return;
        }
        ShowReward();
        MessageManager.Show(Word("DiggerControl_300", thanks.maxTimes - thanks.times));

        void ShowReward()
        {
            if (thanks.reward is not []) CommonNewItemsAlertView.Instance.Show(thanks.reward);
        }
    }
}
