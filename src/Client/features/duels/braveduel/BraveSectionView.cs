namespace com.game.module.BraveDuel;

/// <summary>A list with a tab for each section, and the player's own standing below: the piece "brave-sections".</summary>
public abstract partial class BraveSectionView<T> : WindowView<T> where T : BraveSectionView<T>, new()
{
    [Child("function/{0}", 5)] private Toggle[] toggles;
    [Child("reward/panel/grid")] protected RowList grid;
    [Child("bottom/area")] private Label section;
    [Child("bottom/rank")] private Label rank;

    protected static BraveDuelMode Mode => BraveDuelMode.Instance;

    /// <summary>That of the open tab; 0 for none.</summary>
    protected int Section => Array.FindIndex(toggles, static tab => tab.Value) + 1;

    protected static IEnumerable<SysBraveDuelRankVo> RewardsOf(int section) =>
        BaseDataMgr.instance.GetDataListByType<SysBraveDuelRankVo>().Where(row => row.section == section);

    protected abstract void ShowRows();

    protected abstract string RankOf(BraveDuelInfoMsg_111_2 mine);

    protected override void Init()
    {
        foreach (var (i, tab) in toggles.Index())
        {
            tab.Value = Mode.braveDuelInfo?.section == i + 1;
            tab.OnChosen(() =>
            {
                ShowRows();
                grid.ScrollToStartIfNew();
            });
        }
    }

    protected override void Fill()
    {
        (section.Text, rank.Text) = Mode.braveDuelInfo is { } mine
            ? (mine.section == 0 ? Word("TrumpFightReward_100") : Word("TrumpFightReward_200", mine.section), RankOf(mine))
            : ("", "");
        ShowRows();
    }
}

/// <summary>The longest streaks of each section.</summary>
public sealed class BraveDuelRankView : BraveSectionView<BraveDuelRankView>
{
    public override string url => "UI/BraveDuel/BraveDuelRankView.assetbundle";

    protected override void AskServer()
    {
        BraveDuelControl.Instance.GetBraveDuelInfo();
        BraveDuelControl.Instance.GetRank();
    }

    protected override string RankOf(BraveDuelInfoMsg_111_2 mine) => mine.winPos == 0 ? Word("TrumpFightReward_300") : $"{mine.winPos}";

    protected override void ShowRows() => grid.Show(Mode.rankList.Where(entry => entry.section == Section), static (row, entry) =>
    {
        row.Stripe();
        row.Text("rank", entry.rank);
        row.Text("name", Verbatim(entry.name));
        row.Text("sever", $"S{entry.servId}");
        row.Text("win", entry.data);
        row.Get<RewardStrip>("items").Show(RewardsOf(entry.section).FirstOrDefault(reward => reward.rank_id == entry.rank)?.reward ?? []);
    });
}

/// <summary>What the points of a day bring in each section.</summary>
public sealed class BraveDuelRewardView : BraveSectionView<BraveDuelRewardView>
{
    private const uint ByPoints = 2;

    public override string url => "UI/BraveDuel/BraveDuelRewardView.assetbundle";

    protected override void AskServer() => BraveDuelControl.Instance.GetBraveDuelInfo();

    protected override string RankOf(BraveDuelInfoMsg_111_2 mine) =>
        RewardsOf(mine.section).FirstOrDefault(row => row.rank_id == mine.rankId) is { rank: [_, var figure, ..] }
            ? Word("BraveDuelRewardView_200", figure)
            : Word("BraveDuelRewardView_100");

    protected override void ShowRows() => grid.Show(RewardsOf(Section).Where(static reward => reward.rank is [ByPoints, _, ..]), static (row, reward) =>
    {
        row.Stripe();
        row.Text("rank", Word("BraveDuelRewardView_300", reward.rank[1]));
        row.Get<RewardStrip>("items").Show(reward.reward);
    });
}
