/*
 * Sends the team's requests on following and leaving as messages of module 50. No state changes
 * here when they are sent, and QuitTeam alone sends nothing.
 */
namespace com.game.module.Team;

[Unbuilt]
public sealed partial class TeamControl : BaseControl<TeamControl>
{
    public void QuitTeam() { }
    public void CallFollow() => AppNet.gameNet.send(Module_50.write_50_24());
    public void CallOffFollow() => AppNet.gameNet.send(Module_50.write_50_25());
    public void FollowLeader() => AppNet.gameNet.send(Module_50.write_50_26());
    public void ExitFollow() => AppNet.gameNet.send(Module_50.write_50_27());
    public void OutTeam(byte opt) => AppNet.gameNet.send(Module_50.write_50_30(opt));
}
