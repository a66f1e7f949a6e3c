namespace com.game.module.Marks;

public sealed partial class MarkControl : BaseControl<MarkControl>
{
    private static MarkMode Mode => MarkMode.Instance;

    public void request13(uint id) => Send(Module_14.write_14_13(id));

    /// <summary>Summons.</summary>
    public void request14(uint id) => SendAndWait(Module_14.write_14_14(id));

    public void ReqSmeltCallMarkTen(uint id) => SendAndWait(Module_14.write_14_30(id));

    /// <summary>Recycles.</summary>
    public void request15(uint id) => SendOnce(Module_14.write_14_15(id));

    /// <summary>Sets.</summary>
    public void request16(uint id, byte pos) => SendOnce(Module_14.write_14_16(id, pos));

    /// <summary>Upgrades.</summary>
    public void request17(uint id, byte pos) => SendOnce(Module_14.write_14_17(id, pos));

    [At(RoleEntered.Marks, FirstEntry.Marks, Moment.NewDay)]
    private void AskForAll() => request13(0);

    private void Fun_14_13(INetData data)
    {
        var state = data.Read<SmeltMarksMsg_14_13>();
        Mode.updateMarksInfo(state.marks, state.remainTime, state.price);
    }

    private void Fun_14_14(INetData data)
    {
        var reply = Awaited<SmeltCallMarkMsg_14_14>(data);
        if (HasSummoned(reply.code)) Mode.summomMarkSucced(reply.id, reply.markId, reply.remainTime, reply.price);
    }

    private void Fun_14_15(INetData data)
    {
        var reply = Awaited<SmeltRecycleMarkMsg_14_15>(data);
        if (!Refused(reply.code)) Mode.recycleMarkSucced(reply.id);
    }

    private void Fun_14_16(INetData data) => IfGranted(data.Read<SmeltInlayMarkMsg_14_16>(), reply => Mode.embedSucced(reply.id));
    private void Fun_14_17(INetData data) => IfGranted(data.Read<SmeltUpgradeMarkMsg_14_17>(), _ => Mode.markUpSucced());
    private void Fun_14_18(INetData data) => Mode.setWakanValue(data.Read<SmeltSoulMsg_14_18>().soul);

    private void Fun_14_30(INetData data)
    {
        var reply = Awaited<SmeltCallMarkTenMsg_14_30>(data);
        if (!HasSummoned(reply.code)) return;
        Mode.summomMarkSucced(reply.id, reply.markId, reply.remainTime, reply.price);
        MessageManager.Show(Word("MarkControl_100") + reply.time + Word("MarkControl_200") + reply.markSoul);
    }

    private static bool HasSummoned(ushort code)
    {
        if (code != 0) MarkView.Existing?.updateCallback = null;
        return !Refused(code);
    }
}
