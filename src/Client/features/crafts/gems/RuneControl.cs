namespace com.game.module.Gems;

public sealed partial class RuneControl : BaseControl<RuneControl>
{
    public const byte InlayAll = 1, RemoveAll = 2, ComposeAll = 3;

    private static RuneMode Mode => RuneMode.Instance;

    /// <param name="stoneid">The instance id of a gem in the bag.</param>
    public void request14_21(uint id, uint stoneid) => SendOnce(Module_14.write_14_21(id, stoneid));

    /// <param name="stoneid">The item id of a gem that is set.</param>
    public void request14_22(uint id, uint stoneid) => SendOnce(Module_14.write_14_22(id, stoneid));

    public void request14_23(uint id, uint stoneid, uint upgradeid) => SendOnce(Module_14.write_14_23(id, stoneid, upgradeid));

    public void OnOneKey(uint id, byte opt, List<POneKeyGemUpgrade> gemList) => SendOnce(Module_14.write_14_24(id, opt, gemList));

    private void Fun_14_21(INetData data) => IfGranted(data.Read<SmeltInlayMsg_14_21>(), _ => Mode.runeTakeOnSuccse());
    private void Fun_14_22(INetData data) => IfGranted(data.Read<SmeltRemoveMsg_14_22>(), _ => Mode.runeTakeOffSuccse());
    private void Fun_14_23(INetData data) => IfGranted(data.Read<SmeltGemUpgradeMsg_14_23>(), _ => Mode.runeUpSuccse());

    private void Fun_14_24(INetData data)
    {
        var reply = data.Read<SmeltOneKeyGemMsg_14_24>();
        if (Refused(reply.code)) return;
        if (reply.opt == ComposeAll) MessageManager.Show(Word("RuneControl_100"));
        Mode.DataUpdate(RuneMode.UPDATE_CODE_4);
    }
}
