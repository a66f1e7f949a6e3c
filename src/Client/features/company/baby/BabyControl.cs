namespace com.game.module.Baby;

public sealed partial class BabyControl : BaseControl<BabyControl>
{
    private static BabyMode Mode => BabyMode.Instance;

    [At(FirstEntry.Baby, EnterLoveHome.Baby)]
    public void GetBabyInfo() => SendAndWait(Module_77.write_77_6());

    public void Feed(byte type) => SendAndWait(Module_77.write_77_8(type));

    public void GetReward(byte level) => SendAndWait(Module_77.write_77_9(level));

    private void Fun_77_6(INetData data) => Mode.UpdataBabyInfo(data.Read<LoveBabyInfoMsg_77_6>());
    private void Fun_77_7(INetData data) => Mode.UpdataBabyLevel(data.Read<LoveUpdateBabyLevelMsg_77_7>());

    private void Fun_77_8(INetData data)
    {
        var reply = data.Read<LoveFeedBabyMsg_77_8>();
        if (Refused(reply.code)) return;
        Mode.OnFeedOK(reply.type);
        if (BaseDataMgr.instance.GetDicByType<SysLoveBabyRrainVo>()?.GetValueOrDefault(reply.type) is SysLoveBabyRrainVo food) // not every design file has the table
            MessageManager.Show(Word("BabyControl_100", food.exp));
    }

    private void Fun_77_9(INetData data) => IfGranted(data.Read<LoveBabyLevelRewardMsg_77_9>(), reply => Mode.UpdataReward(reply.level));
}
