/*
 * Writes out the bet on the boss that BossRandomMode.id points at. The record is built from the
 * day's list at each opening, and HandleAfterOpenView empties the text first because setBetTxt
 * appends to it.
 */
namespace com.game.module.SummonedBoss;

/// <summary>The player's bet on the chosen boss, and what has come of it.</summary>
public sealed partial class BossHistoryView : BaseView<BossHistoryView>
{
    [Child("scroll/txt")] private Label lbl_txt;
    [Child("scroll/title")] private Label lbl_title;

    public override string url => "UI/SummonBoss/BossHistoryView.assetbundle";
    public override ViewLayer layerType => ViewLayer.TopUILabyer;
    public override ViewType viewType => ViewType.CityView;
    public override bool isDestroy => true;

    /// <summary>
    /// A hit earns the rate once, however many were chosen, and a miss earns 0. setBetTxt takes
    /// this off the total to get the comforts: three choices at rate 5 give 15 - 5 = 10 after a hit
    /// and 15 after a miss.
    /// </summary>
    public uint getBetOkNum(BOSSHistoryVo record) => record.list_betBoss.Contains(record.boren_boss) ? record.bet_rateNum : 0u;

    public void setBetTxt(BOSSHistoryVo record)
    {
        var chosen = record.list_betBoss is [] ? Word("BossHistoryView_300") : string.Join("、 ", record.list_betBoss.Select(BossRandomMode.NameOf));
        lbl_title.Text = ColorConst.YELLOW + Word("BossHistoryView_100", record.id);
        lbl_txt.Text += $"{Word("BossHistoryView_200")}{ColorConst.GreenText(chosen)}\n{Word("BossHistoryView_400")}{record.bet_rateNum}\n\n"
            + $"{Word("BossHistoryView_500")}{ColorConst.YellowText(BossRandomMode.NameOf(record.boren_boss))}\n"
            + $"{Word("BossHistoryView_600")}{getBetOkNum(record)}\n"
            + $"{Word("BossHistoryView_700")}{record.list_betBoss.Count * record.bet_rateNum - getBetOkNum(record)}";
    }

    protected override void HandleAfterOpenView()
    {
        lbl_txt.Text = "";
        // With no listed boss of that id the text stays empty.
        if (BossRandomMode.Instance is var mode && mode.dictHistory.TryGetValue(mode.id, out var record)) setBetTxt(record);
    }
}
