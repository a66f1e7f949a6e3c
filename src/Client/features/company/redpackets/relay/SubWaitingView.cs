namespace com.game.module.RedPackets;

/// <summary>Somebody else is about to send.</summary>
[InTemplate(RedPacketReplayRoomView.Template, "waiting")]
public sealed partial class SubWaitingView : BaseSubView<SubWaitingView>
{
    [Child("round")] private Label labelRound;
    [Child("give")] private Label labelGive;

    public void UpdateInfo((ushort round, ulong roleId, string name, uint ingot) turn)
    {
        var sender = ColorUtils.GetColorText("[009CED]", turn.name == "" ? Word("SubWaitingView_300") : Verbatim(turn.name));
        labelRound.Text = Word("SubWaitingView_100", turn.round);
        labelGive.Text = ColorUtils.GetColorText("[5b3818]", Word("SubWaitingView_200", sender, turn.ingot));
    }
}
