namespace com.game.module.RedPackets;

/// <summary>It is the player's turn to send.</summary>
[InTemplate(RedPacketReplayRoomView.Template, "giving")]
public sealed partial class SubGivingView : SubRedPacketReplayBaseView<SubGivingView>
{
    [Child("redpacket/round")] private Label labelRound;
    [Child("redpacket/num")] private Label labelNum;
    [Child("redpacket/ingot")] private Label labelIngot;
    [Child("redpacket/btnGive")] private Button btnGive;

    /// <param name="turn">The round, the shares, the ingots.</param>
    public void UpdateInfo(Tuple_Old<ushort, byte, uint> turn)
    {
        labelRound.Text = Word("SubGivingView_1000", turn.item1);
        labelNum.Text = $"{turn.item2}";
        labelIngot.Text = $"{turn.item3}";
    }

    public void IngotLack()
    {
        if (Mode.Ingot >= RedPacketReplayMode.INGOT_LIMIT_MIN) return;
        WhileOpen.Choose(Word("SubGivingView_700"), static () => Control.Exchange(RedPacketReplayControl.ExchangeType.Diam2Ingot, RedPacketReplayMode.INGOT_LIMIT_MIN),
            Word("SubGivingView_800"), null, Word("SubGivingView_900"));
    }

    protected override void init() => btnGive.onClick = static _ => Control.Giving();

    protected override void setCdText(bool read) => labelCd.Text = read ? Word("SubGivingView_1100") : Word("SubGivingView_1200", cdNum);
}
