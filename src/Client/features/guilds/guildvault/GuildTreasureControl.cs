/*
 * Sends the vault's three requests and passes each answer on to GuildTreasureMode, which stores it
 * and tells the views.
 */
namespace com.game.module.GuildVault;

public sealed partial class GuildTreasureControl : BaseControl<GuildTreasureControl>
{
    /// <summary>Asks how the race stands.</summary>
    [At(RoleEntered.GuildVault)]
    public void Send_126_1() => Send(Module_126.write_126_1());

    /// <summary>Signs the guild up.</summary>
    public void Send_126_2() => Send(Module_126.write_126_2());

    /// <summary>Asks who has done most harm.</summary>
    public void Send_126_3() => Send(Module_126.write_126_3());

    private void Fun_126_1(INetData data) => GuildTreasureMode.Instance.OnInfo(data.Read<GuildVaultInfoMsg_126_1>());
    /// <summary>
    /// Goes through IfGranted because OnSign announces success; the other two answers are handed
    /// over directly.
    /// </summary>
    private void Fun_126_2(INetData data) => IfGranted(data.Read<GuildVaultSignMsg_126_2>(), GuildTreasureMode.Instance.OnSign);
    private void Fun_126_3(INetData data) => GuildTreasureMode.Instance.OnRank(data.Read<GuildVaultRankMsg_126_3>());
}
