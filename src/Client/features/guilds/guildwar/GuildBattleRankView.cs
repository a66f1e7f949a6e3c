/*
 * Asks for the last war's ranking on opening and draws the guilds from GuildBattleMode.LastWar.
 * For each row getRewardVo finds the prize for that place, and GuildWarRankItem cuts the prize
 * texts into goods.
 */
namespace com.game.module.GuildWar;

/// <summary>Between two wars: the best eight guilds of the last, and what their places are worth.</summary>
public sealed partial class GuildBattleRankView : WindowView<GuildBattleRankView>
{
    private const int MaxCount = 8;

    [Child] private Button rule;
    [Child("scrollView/tb")] private RowList rankList;

    public override string url => "UI/GuildBattle/GuildBattleRank.assetbundle";

    /// <summary>Of the bracket that the player's level lies in.</summary>
    public static SysGuildRankRewardVo? getRewardVo(int pos)
    {
        var rows = BaseDataMgr.instance.GetDataListByType<SysGuildRankRewardVo>();
        // The bracket is chosen among the distinct levels in the table, so a new bracket needs
        // only new rows there.
        var bracket = GameConst.GetLevelFromList(MeVo.instance.Level, [.. rows.Select(static row => row.level).Distinct()]);
        // Place and bracket must both fit: place 3 takes the row with id 3 at the bracket's level.
        // Null if there is none.
        return rows.FirstOrDefault(row => row.id == pos && row.level == bracket);
    }

    protected override void Init() => rule.onClick = static _ => RulesView.instance.ShowWindow(UIGuideConst.UI_GUIDE_GUILD_BATTLE);

    protected override void AskServer() => GuildBattleControl.Instance.GetGuildWarRank();

    protected override void Fill() => rankList.Show(
        GuildBattleMode.Instance.LastWar.Where(static guild => guild.pos is >= 1 and <= MaxCount).OrderBy(static guild => guild.pos),
        static (GuildWarRankItem row, PGuildWarRank guild) => row.SetInfo(guild, getRewardVo(guild.pos)));
}

public sealed class GuildWarRankItem : ListRow
{
    private const int MostGoods = 3;

    public void SetInfo(PGuildWarRank rank, SysGuildRankRewardVo? reward)
    {
        Place(rank.pos);
        Stripe();
        Text("name", Verbatim(rank.name));
        // Without a reward both strips are given nothing, which also clears what a row may have
        // shown before.
        Get<RewardStrip>("reward").Show(Pairs(reward?.goods_extra).Take(1));
        Get<RewardStrip>("items").Show(Pairs(reward?.goods).Take(MostGoods));
    }

    /// <summary>
    /// Numbers go in twos, one pair to a good: 7, 5, 8, 3 becomes [7, 5] and [8, 3].
    /// </summary>
    private static IEnumerable<int[]> Pairs(string? text) => text == null ? [] : StringUtils.GetArrayStringToInt(text).Chunk(2);
}
