/*
 * Shows the result message that GuildBattleControl hands over. The overload of OpenView stores the
 * message and then opens the window, and HandleAfterOpenView draws from the stored one.
 */
namespace com.game.module.GuildWar;

/// <summary>How the war has ended for the player and the guild. Closing it leaves the field.</summary>
public sealed partial class GuildBattleResultView : WindowView<GuildBattleResultView>, IEndsWithMap
{
    [Child] private Button btn_close;
    [Child] private Label title;
    [Child] private Label myTitle;
    [Child("topList/grid")] private RowList topList;
    [Child] private RewardStrip items;

    /// <summary>
    /// Begins as an empty message and not as null, so the field can be read before any result has
    /// come.
    /// </summary>
    private GuildWarResultMsg_55_19 data = new();

    public override string url => "UI/GuildBattle/GuildBattlelResultView.assetbundle";

    public void OpenView(GuildWarResultMsg_55_19 data)
    {
        // Must be set before opening, since drawing reads the field and takes no argument.
        this.data = data;
        OpenView();
    }

    protected override void Init() => btn_close.onClick = _ =>
    {
        CloseView();
        // Leaving the fight applies only on the promotion map; elsewhere the button just closes
        // the window.
        if (MapParser.Instance.IsGuildPromotionMap) GuildControl.LeaveFight();
    };

    protected override void HandleAfterOpenView()
    {
        myTitle.Text = Word("GuildBattlelResultView_100", $"[09C600]{data.score}[-]", data.pos);
        topList.Show(data.list, static (row, totem) =>
        {
            row.Place(totem.pos);
            row.Text("name", Verbatim(totem.guildName));
            row.Text("hp", totem.hp);
            row.Stripe();
        });
        // The heading depends on the own guild's place among the totems: 1 and 2 have their own
        // words and all others share a third. If the guild is not in the list, the title is not
        // written.
        if (data.list.Find(static totem => totem.guildId == MeVo.instance.guildId) is { } own)
            title.Text = Word("GuildBattlelResultView_200")
                + Word(own.pos switch { 1 => "GuildBattlelResultView_300", 2 => "GuildBattlelResultView_400", _ => "GuildBattlelResultView_500" });
        items.Show(data.reward);
    }
}
