namespace com.game.module.MagicLoop;

public sealed partial class MagicLoopControl : BaseControl<MagicLoopControl>
{
    /// <summary>No refusal, but bad luck: the item is spent.</summary>
    public const ushort AwakeningFailed = 10608;

    private static MagicLoopMode Mode => MagicLoopMode.Instance;

    public void requestMagicLoopInfo() => SendAndWait(Module_106.write_106_1());

    /// <param name="autoBuys">The cost items that the player has agreed to buy.</param>
    public void requestMagicLoopUpgrade(ushort loopId, byte pointId, List<uint> autoBuys) => SendAndWait(Module_106.write_106_2(loopId, pointId, autoBuys));

    public void requestMagicLoopUnlock(ushort loopId) => SendOnce(Module_106.write_106_3(loopId));

    public void requestAwaken(ushort id, byte pointId, bool autoBuy) => SendOnce(Module_106.write_106_4(id, pointId, autoBuy));

    private void Fun_106_1(INetData data) => Mode.UpdateMagicLoopInfo(data.Read<MagicLoopInfoMsg_106_1>().list);

    private void Fun_106_2(INetData data)
    {
        var reply = data.Read<MagicLoopUpgradeMsg_106_2>();
        if (!Refused(reply.code)) Mode.UpdateMagicLoopUpgrade(reply.id, reply.updatePointList);
    }

    /// <summary>The loop itself comes with the list.</summary>
    private void Fun_106_3(INetData data) => Refused(data.Read<MagicLoopUnlockMsg_106_3>().code);

    private void Fun_106_4(INetData data)
    {
        var reply = data.Read<MagicLoopAwakeMsg_106_4>();
        if (reply.code == AwakeningFailed) MessageManager.ShowError(Word("MagicLoopControl_200"));
        else if (!Refused(reply.code)) Mode.UpdateMagicLoopUpgrade(reply.id, reply.updatePointList);
    }
}
