/*
 * Fills one guild's line and ties its clicks to selecting the guild or applying to it.
 */
namespace com.game.module.Guild;

/// <summary>One line of the list of guilds.</summary>
public sealed class GuildItem : ListRow
{
    public void SetGuildInfo(PGuildBase info)
    {
        Text("fmlname", Verbatim(info.name));
        Text("guildid", info.id);
        // Without a level row the sum is null and the limit stays blank, as in "12/".
        Text("num", $"{info.memberNum}/{GuildMode.LevelOf(info)?.max_member + GuildConst.MAX_TRAINEE_NUM}");
        Text("owner", Verbatim(info.ownerName));
        Text("level", info.lvl);
        Stripe();
        OnClick(() => GuildJoinView.Instance.SelectGuildItem(info));
        OnClick("btn_join", () => GuildMode.Instance.JoinGuild(info.id));
    }
}
