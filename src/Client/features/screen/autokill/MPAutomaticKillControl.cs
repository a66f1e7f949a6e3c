namespace com.game.module.AutoKill;

public sealed partial class MPAutomaticKillControl : BaseControl<MPAutomaticKillControl>
{
    private static MPAutomaticKillMode Mode => MPAutomaticKillMode.Instance;

    /// <summary>Opens a field; in it, calls more friends.</summary>
    public void SendDungeon(List<ulong> friendIds)
    {
        SendAndWait(Module_8.write_8_52(friendIds));
        if (friendIds.Count > 0) MessageManager.Show(Word("MPAutomaticKillControl_100"));
    }

    public void SendEnter() => SendEnter(Mode.inviteId);

    internal void SendEnter(ulong inviteId) => Send(Module_8.write_8_54(inviteId));

    private void Fun_8_52(INetData data)
    {
        Refused(Awaited<DungeonHangDungeonMsg_8_52>(data).code);
    }

    private void Fun_8_53(INetData data) => Mode.OnInvite(data.Read<DungeonHangInviteMsg_8_53>());

    private void Fun_8_54(INetData data) => Refused(data.Read<DungeonHangEnterMsg_8_54>().code);

    private void Fun_8_55(INetData data) => Mode.isMyCopyMap = data.Read<DungeonHangOwnerMsg_8_55>().isSelf == 1;
}
