namespace com.game.module.Muse;

/// <summary>This week's whole ranking, with what the first ten will get.</summary>
[InTemplate(MuseView.Template, "starsLeagueView/museRankView")]
public sealed partial class MuseRankView : MusePage<MuseRankView>
{
    private const int Rewarded = 10;

    [Child("title/label")] private Label lab_title;
    [Child("describe/num")] private Label lab_describe;
    [Child("describe/desc")] private SceneObject desc;
    [Child("scrollView/grid")] private RowList grid;

    public void UpdateRank(List<PMuseRank> list, byte type)
    {
        var ofMuses = type == (byte)MuseStarsLeageView.OpenType.Muse;
        var rewardList = BaseDataMgr.instance.GetDataListByType<SysMuseReward>().Take(Rewarded).Select(row => ofMuses ? row.muse_rank : row.rich_rank).ToList();
        (lab_describe.Text, lab_title.Text) = ofMuses ? (Word("MuseRankView_100"), Word("MuseRankView_200")) : (Word("MuseRankView_300"), Word("MuseRankView_400"));
        desc.SetActive(ofMuses);
        grid.Show(list, (row, entry) => ShowEntry(row, entry, rewardList.ElementAtOrDefault(row.Index)),
            more: Mode.rankPage < Mode.rankSumPage ? () => Mode.RefreshRank(type, (byte)(Mode.rankPage + 1)) : null);
        if (Mode.rankPage == 1) grid.ScrollToStartIfNew();
    }

    private static void ShowEntry(ListRow row, PMuseRank entry, int[]? reward)
    {
        Alternate(row);
        row.Text("rank", entry.pos);
        row.Text("name", Verbatim(entry.name));
        row.Text("server", $"S{entry.servId}");
        row.Text("num", entry.hot);
        row.Show("item", reward != null);
        if (reward is [var item, var count, ..]) ShowPrize(row.Get<ItemContainer>("item"), new() { key = (uint)item, val = (uint)count });
    }
}
