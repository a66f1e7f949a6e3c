namespace com.game.module.Muse;

/// <summary>A muse asks the player to be her knight.</summary>
internal sealed class MuseNotice() : NoticeButton(Notice.museTips)
{
    private static MuseMode Mode => MuseMode.Instance;

    protected override bool IsWanted => Mode.havTips;

    protected override void Open()
    {
        Mode.havTips = false;
        var asked = Mode.inviteMuseID; // another muse may ask meanwhile
        Lifetimes.Player.Ask(Word("MainBottomView_500", Verbatim(Mode.inviteMuseName)),
            () => Mode.InviteKnightReply(asked), Word("MainBottomView_600"), null, Word("MainBottomView_700"));
    }
}
