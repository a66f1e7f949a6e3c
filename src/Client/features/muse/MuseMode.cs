/*
 * Keeps an inviter's id and name and a flag for tips; InviteKnightReply does nothing.
 */
namespace com.game.module.Muse;

[Unbuilt]
public sealed partial class MuseMode : BaseMode<MuseMode>
{
    public bool havTips { get; set; }
    public ulong inviteMuseID { get; set; }
    public string inviteMuseName { get; set; } = "";
    public void InviteKnightReply(ulong museId) { }
}
