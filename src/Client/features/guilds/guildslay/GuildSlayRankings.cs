/*
 * Shows the two paged rankings, guilds and members, on one shared base. AskServer requests the
 * first page, the answer goes into a list and page counters in GuildSlayMode, and UpdateRank hands
 * that list to the rows. The rows also get the request for more, as long as pages remain. Each
 * ranking has its own list and counters, so reading one does not move the other.
 */
namespace com.game.module.GuildSlay;

/// <summary>One of the hunt's two rankings. It comes in pages, and each opening begins with the first. Whoever has read on keeps his place.</summary>
public abstract class SlayRanking<T> : BaseView<T> where T : SlayRanking<T>, new()
{
    protected static GuildSlayMode Mode => GuildSlayMode.Instance;
    protected static GuildSlayControl Control => GuildSlayControl.Instance;
    protected RowList Rows => FindInChild<RowList>("ScrolView/grid")!;

    public abstract void UpdateRank();

    protected override void Fill()
    {
        UpdateRank();
        Rows.ScrollToStartIfNew();
    }
}

/// <summary>The guilds by the harm they have done.</summary>
[InTemplate(GuildSlayView.Template, "rank")]
public sealed class GuildSlayRankView : SlayRanking<GuildSlayRankView>
{
    /// <summary>
    /// The last argument loads more rows: on page 2 of 5 it is the request, on page 5 of 5 it is
    /// null. It is null too at 0 of 0, before any answer.
    /// </summary>
    public override void UpdateRank() => Rows.Show(
        Mode.rankList, static (GuildSlayRankItem row, PGuildSlayRank guild) => row.SetInfo(guild), Mode.Page < Mode.PageSum ? Control.GetRankList : null);

    /// <summary>
    /// With the page back at 0, AskServer no longer takes the reader to be further on, and asks
    /// again.
    /// </summary>
    public override void RegisterUpdateHandler() => Mode.Page = 0;

    protected override void AskServer()
    {
        // Beyond page 1 the player has read on. Asking for the first page now would empty the
        // list, since AddPage clears it for any page below 2.
        if (Mode.Page > 1) return;
        Mode.Page = 0;
        Control.GetRankList();
    }

    protected override void HandleAfterOpenView() => GuildSlayView.Instance.ShowBottom(true);
}

/// <summary>The members of the player's guild.</summary>
public sealed class GuildSlayPersonalRankView : SlayRanking<GuildSlayPersonalRankView>
{
    public override string url => "UI/GuildSlay/GuildSlayPersonalRankView.assetbundle";
    public override ViewLayer layerType => ViewLayer.TopUILabyer;
    public override bool isDestroy => true;

    public override void UpdateRank() => Rows.Show(
        Mode.PersonalRankList, static (GuildSlayPersonalRankItem row, PGuildSlayPersonalRank member) => row.SetInfo(member),
        Mode.Personal_Page < Mode.Personal_PageSum ? Control.GetPersonalRank : null);

    public override void RegisterUpdateHandler() => Mode.Personal_Page = 0;

    protected override void AskServer()
    {
        // The same rule as for the guilds, on the members' own counter.
        if (Mode.Personal_Page > 1) return;
        Mode.Personal_Page = 0;
        Control.GetPersonalRank();
    }
}

/// <summary>
/// Fills the columns that both rankings share; each row type then adds its own.
/// </summary>
public abstract class SlayRankRow : ListRow
{
    protected void Fill(int place, string name, uint damage)
    {
        Place(place);
        Text("name", Verbatim(name));
        Text("damage", damage);
        Stripe();
    }
}

public sealed class GuildSlayRankItem : SlayRankRow
{
    public void SetInfo(PGuildSlayRank guild)
    {
        Fill(guild.pos, guild.name, guild.damage);
        Text("server", $"S{guild.serverId}");
        // The row must have a "badge" child. Its signs are reused when the row is filled for
        // another guild.
        GuildSlayMode.Instance.SetGuildBadge(FindChild("badge")!, guild.badge);
    }
}

public sealed class GuildSlayPersonalRankItem : SlayRankRow
{
    public void SetInfo(PGuildSlayPersonalRank member)
    {
        Fill(member.rank, member.name, member.damage);
        Text("post", GuildMode.Instance.GetPositionStr(member.guildPos));
    }
}
