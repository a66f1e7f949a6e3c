namespace com.game.module.RedPackets;

/// <summary>Who has grabbed what in this round.</summary>
[InTemplate(RedPacketReplayRoomView.Template, "result")]
public sealed partial class SubResultView : SubRedPacketReplayBaseView<SubResultView>
{
    [Child("redpacket/total")] private Label labelTotal;
    [Child("redpacket/getNum")] private Label labelGetNum;
    [Child("redpacket/items")] private RowList listPlayer;

    private string nameBest = "";

    protected override bool CountsDown => false;

    public void UpdateInfo((uint totalAmount, byte num, List<PChainPlayer> list) round)
    {
        var shown = round.list.Take(SubReadyView.PLAYERS_MAX).ToList();
        (labelTotal.Text, labelGetNum.Text) = (Word("SubResultView_100", round.totalAmount), Word("SubResultView_200", round.list.Count, round.num));
        listPlayer.Show(shown, static (row, player) =>
        {
            row.Text("name", Verbatim(player.name));
            row.Text("num", player.grabSilver);
        });
        if (shown.MaxBy(static player => player.grabSilver) is { grabSilver: > 0 } best) nameBest = best.name;
        if (round.list.Count == round.num) labelCd.Text = Word("SubResultView_300", Verbatim(nameBest));
    }

    protected override void setCdText(bool read) => labelCd.Text = "";
}
