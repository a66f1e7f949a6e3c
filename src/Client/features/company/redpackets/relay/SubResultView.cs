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

    /// <param name="round">The ingots, the shares, who has grabbed.</param>
    public void UpdateInfo(Tuple_Old<uint, byte, List<PChainPlayer>> round)
    {
        var (num, list) = (round.item2, round.item3);
        var shown = list.Take(SubReadyView.PLAYERS_MAX).ToList();
        labelTotal.Text = Word("SubResultView_100", round.item1);
        labelGetNum.Text = Word("SubResultView_200", list.Count, num);
        listPlayer.Show(shown, static (row, player) =>
        {
            row.Text("name", Verbatim(player.name));
            row.Text("num", player.grabSilver);
        });
        if (shown.MaxBy(static player => player.grabSilver) is { grabSilver: > 0 } best) nameBest = best.name;
        if (list.Count == num) labelCd.Text = Word("SubResultView_300", Verbatim(nameBest));
    }

    protected override void setCdText(bool read) => labelCd.Text = "";
}
