namespace com.game.module.Contracts;

public sealed partial class ContractControl : BaseControl<ContractControl>
{
    private static ContractMode Mode => ContractMode.Instance;

    [At(FirstEntry.Contracts)]
    public void ReqContractInfo() => Send(Module_86.write_86_1());

    /// <param name="useGoods">Spends the level's item; otherwise diamonds.</param>
    public void ReqContractDo(bool useGoods, byte type, byte lvl) => SendAndWait(Module_86.write_86_2(useGoods, type, lvl));

    /// <summary>Has the steps of a plan merged, the first one first.</summary>
    public void ReqComposite(List<POneKeyGemUpgrade> list) => SendAndWait(Module_14.write_14_31(list));

    private void Fun_86_1(INetData data) => Mode.SetContracts(data.Read<ContractInfoMsg_86_1>().list);

    private void Fun_86_2(INetData data)
    {
        var reply = data.Read<ContractDoMsg_86_2>();
        if (!Refused(reply.code)) Mode.SetSigned(new() { type = reply.type, lvl = reply.lvl, n = reply.n });
    }

    private void Fun_14_31(INetData data)
    {
        Refused(data.Read<SmeltOneKeyMergeMsg_14_31>().code);
    }
}
