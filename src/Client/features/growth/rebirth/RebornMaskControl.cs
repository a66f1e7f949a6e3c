namespace com.game.module.Rebirth;

/// <summary>What gathering and feeding bring about, and new souls, the server tells unasked.</summary>
public sealed partial class RebornMaskControl : BaseControl<RebornMaskControl>
{
    private static RebornMaskMode Mode => RebornMaskMode.Instance;

    [At(FirstEntry.RebornMask)]
    public void RequestRebirthMaskInfoMsg() => Send(Module_128.write_128_1());

    public void RequestRebirthMaskActiveMsg(byte lvl) => Send(Module_128.write_128_2(lvl));

    public void RequestRebirthMaskFeedMsg(byte lvl, byte type) => SendOnce(Module_128.write_128_3(lvl, type));

    /// <param name="lvl">0 takes off the one that is worn.</param>
    public void RequestRebirthMaskPutOnMsg(byte lvl) => Send(Module_128.write_128_5(lvl));

    private void Fun_128_1(INetData data) => Mode.UpdateRebirthMaskInfoMsg(data.Read<RebirthMaskInfoMsg_128_1>().list);

    private void Fun_128_2(INetData data) => Refused(data.Read<RebirthMaskActiveMsg_128_2>().code);

    private void Fun_128_3(INetData data) => Mode.UpdateRebirthMaskFeedMsg(Refused(data.Read<RebirthMaskFeedMsg_128_3>().code));

    private void Fun_128_4(INetData data) => Mode.UpdateRebirthMaskUpdateMsg(data.Read<RebirthMaskUpdateMsg_128_4>().list);

    private void Fun_128_5(INetData data)
    {
        var reply = data.Read<RebirthMaskPutOnMsg_128_5>();
        if (!Refused(reply.code)) Mode.UpdateRebirthMaskPutOnMsg(reply.putonLvl, reply.takeoffLvl);
    }
}
