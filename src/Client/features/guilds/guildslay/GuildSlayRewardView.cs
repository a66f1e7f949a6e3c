/*
 * Lists the reward bands from the game's data table and marks the one the player's guild stands
 * in. Fill takes the guild's badge from GuildSlayMode, and UpdateRank compares it with each row's
 * position while GuildSlayRewardItem writes the row.
 */
namespace com.game.module.GuildSlay;

/// <summary>What each band of the ranking is given; the own guild's is marked.</summary>
[InTemplate(GuildSlayView.Template, "reward")]
public sealed partial class GuildSlayRewardView : BaseView<GuildSlayRewardView>
{
    [Child("bands/grid")] private RowList bands;

    /// <param name="myBadge">0 counts as the last band.</param>
    public void UpdateRank(byte myBadge)
    {
        var all = BaseDataMgr.instance.GetDataListByType<SysGuildSlayRankRewardVo>();
        bands.Show(all, (GuildSlayRewardItem row, SysGuildSlayRankRewardVo band) =>
        {
            row.SetInfo(band);
            // Rows count from 0 and badges from 1, so badge 3 marks the row at index 2. It is set
            // on each row, false as well, so that a reused row loses its old mark.
            row.IsMy = row.Index + 1 == (myBadge == 0 ? all.Count : myBadge);
        });
    }

    protected override void HandleAfterOpenView() => GuildSlayView.Instance.ShowBottom(true);

    protected override void Fill() => UpdateRank(GuildSlayMode.Instance.MyRank?.badge ?? 0);
}

public sealed class GuildSlayRewardItem : ListRow
{
    private const int ByShare = 2, MostGoods = 4;

    public bool IsMy { set => Show("mine", value); }

    public void SetInfo(SysGuildSlayRankRewardVo band)
    {
        Text("name", band.name);
        // A first number of 2 makes the second a percentage: [2, 10] reads "~10%", while other
        // kinds show the bare number.
        Text("places", Word("GuildSlayRewardItem_100") + (band.rank[0] == ByShare ? $"~{band.rank[1]}%" : $"{band.rank[1]}"));
        GuildSlayMode.Instance.SetGuildBadge(FindChild("badge")!, (byte)band.id);
        Get<RewardStrip>("items").Show(band.goods.Take(MostGoods));
        Stripe();
    }
}
