namespace com.game.module.Cornucopia;

public sealed partial class GitCornucopiaControl : BaseControl<GitCornucopiaControl>
{
    private static GitCornucopiaMode Mode => GitCornucopiaMode.Instance;

    public void Send_29_70() => SendAndWait(Module_29.write_29_70());

    /// <param name="index">The box's threshold.</param>
    public void Send_29_71(uint id, uint index) => SendAndWait(Module_29.write_29_71(id, index));

    public void Send_29_74() => Send(Module_29.write_29_74());

    /// <param name="type">The day.</param>
    public void Send_29_75(uint id, byte type, uint index) => SendAndWait(Module_29.write_29_75(id, type, index));

    [At(FirstEntry.Cornucopia)]
    private void AskForBoth()
    {
        Send_29_70();
        Send_29_74();
    }

    private void Fun_29_70(INetData data) => Mode.UpdateInfo(data.Read<GiftCornucopiaInfoMsg_29_70>());
    private void Fun_29_71(INetData data) => IfGranted(data.Read<GiftCornucopiaRewardMsg_29_71>(), Mode.UpdateReward);
    private void Fun_29_74(INetData data) => Mode.UpdateRecharge(Awaited<GiftRechargeGiftMsg_29_74>(data));
    private void Fun_29_75(INetData data) => IfGranted(data.Read<GiftRechargeGiftRewardMsg_29_75>(), Mode.UpdateRechargeReward);
}
