/*
 * Holds two reward windows of the rift: the guilds' ranking, requested from the server and drawn
 * from GuildRiftMode, and the fighters' brackets, read from the game's own tables. Both cut a
 * row's rewards to MostGoods.
 */
namespace com.game.module.GuildRift;

/// <summary>The guilds' ranking, with what each place is given.</summary>
public sealed partial class GuildRiftRankView : WindowView<GuildRiftRankView>
{
    internal const int MostGoods = 4;

    [Child("ScrollView/tb")] private RowList guilds;

    public override string url => "UI/GuildRift/GuildRiftRank.assetbundle";

    protected override void AskServer() => GuildRiftControl.Instance.RequestRankGuild();

    protected override void Fill() => guilds.Show(GuildRiftMode.Instance.GuildRanks ?? [], static (row, guild) =>
    {
        row.Place(guild.rank);
        row.Text("server", RoleMode.Instance.GetServerName((ushort)guild.score));
        row.Text("name", Verbatim(guild.name));
        // A rank without a row in the table gets an empty strip.
        row.Get<RewardStrip>("items").Show(BaseDataMgr.instance.Find<SysGuildRiftRank>(guild.rank)?.reward.Take(MostGoods) ?? []);
        row.Stripe();
    });
}

/// <summary>What the fighters are given by their places.</summary>
public sealed partial class GuildRiftRewardView : WindowView<GuildRiftRewardView>
{
    [Child("list/tb")] private RowList brackets;

    public override string url => "UI/GuildRift/GuildRiftReward.assetbundle";

    protected override void HandleAfterOpenView()
    {
        var all = BaseDataMgr.instance.GetDataListByType<SysGuildRiftRewardVo>();
        brackets.Show(all, (row, bracket) =>
        {
            // A row names just the last rank of its bracket, so the first is taken from the row
            // before, and the rows must come in rising order. Ranks 1, 2 and 5 read "1", "2" and
            // "3-5". Row 0 has none before it, hence the 0.
            var lastRank = row.Index == 0 ? 0 : all[row.Index - 1].rank;
            row.Text("num", lastRank == 0 || lastRank + 1 == bracket.rank ? $"{bracket.rank}" : $"{lastRank + 1}-{bracket.rank}");
            row.Get<RewardStrip>("items").Show(bracket.reward.Take(GuildRiftRankView.MostGoods));
            row.Stripe();
        });
    }
}
