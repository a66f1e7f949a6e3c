namespace com.game.module.AutoKill;

/// <summary>The night watch: a field of one's own, where the monsters come by themselves and up to four friends may join.</summary>
public sealed partial class MPAutomaticKillMode : BaseMode<MPAutomaticKillMode>
{
    public const int MostGuests = 4;
    /// <summary>With the new value.</summary>
    public const int UPDATE_ISMYCOPYMAP = 1;

    public bool BeInvite { get; set; }
    public ulong inviteId { get; private set; }
    public string inviteName { get; private set; } = "";

    public bool isMyCopyMap
    {
        get;
        set
        {
            field = value;
            DataUpdateWithParam(UPDATE_ISMYCOPYMAP, value);
        }
    }

    public void OnInvite(DungeonHangInviteMsg_8_53 msg)
    {
        BeInvite = true;
        inviteId = msg.inviteId;
        inviteName = msg.inviteName;
    }

    [At(EnterScene.AutoKill)]
    private void LeaveField() => isMyCopyMap = false;
}

internal sealed class WatchNotice() : NoticeButton(Notice.mpakTips)
{
    private static MPAutomaticKillMode Mode => MPAutomaticKillMode.Instance;

    protected override bool IsWanted => Mode.BeInvite;

    protected override void Open()
    {
        Mode.BeInvite = false;
        var asked = Mode.inviteId; // another friend may ask meanwhile
        Lifetimes.Player.Ask(Word("MainBottomView_200", Verbatim(Mode.inviteName)), () => MapMode.LeaveFor(() => MPAutomaticKillControl.Instance.SendEnter(asked)));
    }
}
