/*
 * Three rankings built on RankListView, which TopListView hosts in its role, pet and guild slots
 * and picks by rank type. The base class stores type before it calls ShowHeadings, Fill and
 * ShowDetails, and the switches in RoleRankView rest on that order. The first number of an entry's
 * data is the value shown, and for several types also the key of the table row that names the
 * model. Without such a row the stage stays empty or shows the player, depending on the type.
 */
using static com.game.module.Ranks.RankMode;

namespace com.game.module.Ranks;

/// <summary>The rankings of players. Where they are ranked by a companion, that stands on the stage.</summary>
[InTemplate(TopListView.Template, "role")]
public sealed partial class RoleRankView : RankListView<RoleRankView>
{
    private const float Hovering = 50;

    [Child("right/fenlei/zhanli")] private Label valueTitle;
    [Child("left/zl")] private Label power;

    protected override string TimeKey => "RoleRankView_500";

    /// <summary>
    /// FIGHT has no arm of its own and takes the last one, as does a type that is not listed. The
    /// range covers 25 to 28.
    /// </summary>
    protected override void ShowHeadings() => valueTitle.Text = Word(type switch
    {
        LEVEL => "RoleRankView_200",
        BATTLE => "RoleRankView_300",
        CHARM => "RoleRankView_400",
        COPY => "RoleRankView_600",
        WIND => "RoleRankView_700",
        MOUNT => "RoleRankView_800",
        SPRITES => "RoleRankView_1100",
        >= SHENBING and <= HUANLING => "RoleRankView_1000",
        FLOWER_SEND => "RoleRankView_410",
        FLOWER_RECEIVE => "RoleRankView_411",
        REDPACKET => "RoleRankView_412",
        ROTTENEGGS => "RoleRankView_413",
        _ => "RoleRankView_100",
    });

    protected override void Fill(ListRow row, PRank entry, PRankRole who, Color ink)
    {
        Write(row, "zhanli", type switch
        {
            LEVEL => RoleRebornMode.GetRebornAndLv((int)ValueOf(entry)),
            BATTLE => RowOf<SysThroughVo>(entry)?.name,
            SPRITES => $"{ValueOf(entry)}",
            _ => StringUtils.formatFight(ValueOf(entry)),
        }, ink);
        UIUtils.SetVipSprite(row.Get<Sprite>("vip"), who.vip);
        row.Text("vipLabel", ShowsVip && who.vip != 0 ? who.vip : null);
    }

    protected override void ShowDetails(PRank entry, PRankRole who)
    {
        ShowNameOf(who);
        power.Text = $"{who.fightpoint}";
        switch (type)
        {
            // The id is the second number here: data [5000, 12] looks up elf 12. With fewer than
            // two numbers, or an id of 0, this case does not match and default shows the player.
            case SPRITES when entry.data is [_, not 0 and var id, ..]:
                if (BaseDataMgr.instance.Find<SysElfVo>((uint)id) is { } elf) stage.ShowMonster(elf.model, elf.print, new(Height: Hovering));
                break;
            case DANCER:
                // The row is sought inside the case, so without one the stage stays as empty as
                // Select left it.
                if (RowOf<SysDancerAdvanceVo>(entry) is { } dancer) stage.ShowMonster(dancer.dancer, dancer.dancer_res, Pose(dancer.show_angle));
                break;
            case SPELLBOOK:
                if (RowOf<SysSpellbook>(entry) is { } book) stage.ShowMonster(book.model, book.model_res, Pose(book.show_angle, Hovering), LeafThrough);
                break;
            case HUANLING:
                if (RowOf<SysFightAwakeVo>(entry) is { } spirit) stage.ShowMonster(spirit.model, spirit.res, Pose(spirit.show_angle));
                break;
            // Here the lookup is part of the guard, so a mount without a table row falls through
            // to default and the player's figure is shown.
            case MOUNT when RowOf<SysMountAdvance>(entry) is { } mount:
                stage.ShowMonster(mount.mount, mount.mount_res, Pose(mount.show_angle));
                break;
            default:
                ShowFigureOf(who);
                break;
        }
    }

    private static void LeafThrough(SceneObject book)
    {
        // A model need not have the clip, so its name is looked for before it is played.
        if (book.GetBelow<ClipAnimation>() is { } clips && clips.Clips.Any(static clip => clip.Name == "show")) clips.Play("show");
    }
}

/// <summary>The ranking of pets, by their stage.</summary>
[InTemplate(TopListView.Template, "pet")]
public sealed partial class PetRankView : RankListView<PetRankView>
{
    [Child] private SceneObject tipstalent;

    protected override string TimeKey => "PetRankView_300";

    /// <summary>
    /// The base Init is not called, so btn_show gets no handler from it; the button is hidden to
    /// match.
    /// </summary>
    protected override void Init()
    {
        btn_show.SetActive(false);
        TrumpSkillTips.Instance.init(tipstalent);
    }

    protected override void Fill(ListRow row, PRank entry, PRankRole who, Color ink)
    {
        Write(row, "petName", RowOf<SysTrumpAdvance>(entry)?.name, ink);
        Write(row, "zhanli", ValueOf(entry), ink);
    }

    protected override void ShowDetails(PRank entry, PRankRole who)
    {
        // The same value is sought in two tables. If SysTrumpAdvance lacks it, SysTrumpVo serves,
        // provided trump_res has an element, of which the first is used; the name then stays
        // empty.
        var advanced = RowOf<SysTrumpAdvance>(entry);
        chosenName.Text = advanced?.name ?? "";
        if (advanced != null) stage.ShowMonster(advanced.trump, advanced.trump_res, Pose(advanced.show_angle));
        else if (RowOf<SysTrumpVo>(entry) is { trump_res: [var print, ..] } plain) stage.ShowMonster(plain.model, print, Pose(plain.show_angle));
    }
}

/// <summary>The ranking of guilds, each shown by its leader.</summary>
[InTemplate(TopListView.Template, "guild")]
public sealed partial class GuildRankView : RankListView<GuildRankView>
{
    [Child("left/guildName")] private Label guildName;

    protected override string TimeKey => "GuildRankView_100";

    /// <summary>
    /// A player whose guildId is 0 has no guild that could be ranked, and gets a text that says
    /// something other than the usual one.
    /// </summary>
    protected override string Unranked() => MeVo.instance.guildId == 0 ? Word("GuildRankView_200") : base.Unranked();

    protected override void Fill(ListRow row, PRank entry, PRankRole who, Color ink)
    {
        Write(row, "guildName", Verbatim(entry.guildName), ink);
        Write(row, "zhanli", StringUtils.formatFight(ValueOf(entry)), ink);
    }

    protected override void ShowDetails(PRank entry, PRankRole who)
    {
        ShowNameOf(who);
        ShowFigureOf(who);
        guildName.Text = Verbatim(entry.guildName) + Word("GuildRankView_300");
    }
}
