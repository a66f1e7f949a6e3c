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

    public uint getBetOkNum(PRandomBoss boss) => boss.betBoss.Contains(boss.bornBoss) ? boss.betRate : 0u;

    public void setBetTxt(PRandomBoss boss)
    {
        var chosen = boss.betBoss is [] ? Word("BossHistoryView_300") : string.Join("、 ", boss.betBoss.Select(BossRandomMode.NameOf));
        lbl_title.Text = ColorConst.YELLOW + Word("BossHistoryView_100", boss.id);
        lbl_txt.Text += $"{Word("BossHistoryView_200")}{ColorConst.GreenText(chosen)}\n{Word("BossHistoryView_400")}{boss.betRate}\n\n"
            + $"{Word("BossHistoryView_500")}{ColorConst.YellowText(BossRandomMode.NameOf(boss.bornBoss))}\n"
            + $"{Word("BossHistoryView_600")}{getBetOkNum(boss)}\n"
            + $"{Word("BossHistoryView_700")}{boss.betBoss.Count * boss.betRate - getBetOkNum(boss)}";
    }

    protected override void HandleAfterOpenView()
    {
        lbl_txt.Text = "";
        if (BossRandomMode.Instance is var mode && mode.Listed(mode.id) is { } boss) setBetTxt(boss);
    }
}
