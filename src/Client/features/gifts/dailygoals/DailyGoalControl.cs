namespace com.game.module.DailyGoals;

public sealed partial class DailyGoalControl : BaseControl<DailyGoalControl>
{
    private static DailyGoalMode Mode => DailyGoalMode.Instance;

    /// <summary>Buys a plan of the month card's panel.</summary>
    public void Send_29_114(uint id) => SendOnce(Module_29.write_29_114(id));

    private void Fun_29_114(INetData data) => IfGranted(data.Read<GiftRechargeBuyBuyMsg_29_114>(), _ => Mode.OnMouthCard());
    private void Fun_44_1(INetData data) => Mode.UpdateInfo(data.Read<DailyGoalInfoMsg_44_1>().goalInfo);

    private void Fun_44_2(INetData data)
    {
        if (Mode.dailyGoalList == null) Mode.GetInfoFromSever();
        else Mode.UpdateInfo(data.Read<DailyGoalUpdateMsg_44_2>().goalInfo);
    }

    private void Fun_44_3(INetData data) => IfGranted(data.Read<DailyGoalGetRewardMsg_44_3>(), message => Mode.UpdateReward(message.id));

    private void Fun_44_4(INetData data)
    {
        var message = data.Read<DailyGoalFindBackInfoMsg_44_4>();
        Mode.GetExp_Exp = message.exp;
        Mode.GetExp_Diam = message.diam;
        Mode.GetExp_Coin = message.coin;
        Mode.showExpTips = message.exp != 0;
        Mode.DataUpdate(DailyGoalMode.UPDATE_GETEXP);
    }

    private void Fun_44_5(INetData data)
    {
        var message = data.Read<DailyGoalDoFindBackMsg_44_5>();
        if (Refused(message.code)) return;
        Mode.showExpTips = false;
        Mode.OnGetExp(message.type, message.cost, message.exp);
    }

    private void Fun_48_1(INetData data) => Mode.UpdateGrowInfo(data.Read<GrowTaskInfoMsg_48_1>().taskList);

    private void Fun_48_2(INetData data)
    {
        if (Mode.growTaskList == null) Mode.GetGrowInfoFromSever();
        else Mode.UpdateGrowInfo(data.Read<GrowTaskUpdateMsg_48_2>().updateList);
    }

    private void Fun_48_3(INetData data) => IfGranted(data.Read<GrowTaskGetRewardMsg_48_3>(), message => Mode.UpdateGrowReward(message.id));
}
