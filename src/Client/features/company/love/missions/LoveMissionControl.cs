namespace com.game.module.Love;

public sealed partial class LoveMissionControl : BaseControl<LoveMissionControl>
{
    private static LoveMissionMode Mode => LoveMissionMode.Instance;

    [At(FirstEntry.LoveTasks)]
    public void GetLoveTaskInfo() => Send(Module_77.write_77_11());

    public void ReqGetReward(byte id) => SendAndWait(Module_77.write_77_21(id));

    private void Fun_77_11(INetData data) => Mode.UpdateTask(data.Read<LoveLoveTaskMsg_77_11>());

    private void Fun_77_20(INetData data) => Mode.UpdatePropressReward(data.Read<LoveTaskProgressRewardInfoMsg_77_20>().list);

    private void Fun_77_21(INetData data)
    {
        var reply = data.Read<LoveGetTaskProgressRewardMsg_77_21>();
        if (Refused(reply.code)) return;
        foreach (var reward in Mode.GetLoveMissionReward())
            if (reward[0] == reply.progressId) CommonNewItemsAlertView.Instance.addOneGoods(reward[1], reward[2]);
        CommonNewItemsAlertView.Instance.addComplete();
        Mode.AddProgressReward(reply.progressId);
    }
}
