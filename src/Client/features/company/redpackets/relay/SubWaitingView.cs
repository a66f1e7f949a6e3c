namespace com.game.module.RedPackets;

/// <summary>Somebody else is about to send.</summary>
[InTemplate(RedPacketReplayRoomView.Template, "waiting")]
public sealed partial class SubWaitingView : BaseSubView<SubWaitingView>
{
    [Child("round")] private Label labelRound;
    [Child("give")] private Label labelGive;

    /// <param name="turn">The round, who sends, their name, the ingots.</param>
    public void UpdateInfo(Tuple_Old<ushort, ulong, string, uint> turn)
    {
        var sender = ColorUtils.GetColorText("[009CED]", turn.item3 == "" ? Word("SubWaitingView_300") : Verbatim(turn.item3));
        labelRound.Text = Word("SubWaitingView_100", turn.item1);
        labelGive.Text = ColorUtils.GetColorText("[5b3818]", Word("SubWaitingView_200", sender, turn.item4));
    }
}
