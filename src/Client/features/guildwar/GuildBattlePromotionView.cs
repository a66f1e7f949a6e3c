/*
 * Shows the fighters' ranks, the totems, the number of entrants and the time of the current turn.
 * Opening hides the window, asks for all three lists and sets two timers, one to ask again and one
 * to redraw the turn. The answers come back as updates of GuildBattleMode, which ShowList sorts
 * out. The totem list has a double role: it makes the window visible, and it opens the way in for
 * a guild that is on it.
 */
namespace com.game.module.GuildWar;

/// <summary>The war in its second stage: the best fighters, the totems, and the way onto the field.</summary>
public sealed partial class GuildBattlePromotionView : WindowView<GuildBattlePromotionView>
{
    private const int MAXNUM = 30, RulesPage = 192, AskEvery = 5;

    [Child] private Button rule;
    [Child("btn_match")] private Button matchButton;
    [Child("left/container/oncenter")] private RowList leftGrid;
    [Child("right/container/oncenter")] private RowList rightGrid;
    [Child("count")] private Label labCount;
    [Child("my/num")] private Label myNum;
    [Child("my/jifen")] private Label myJifen;
    [Child("turnInfo")] private Label labelTurnInfo;

    public override string url => "UI/GuildBattle/GuildBattlePromotion.assetbundle";
    public override ViewType viewType => ViewType.CityView;

    private static GuildBattleMode Mode => GuildBattleMode.Instance;
    private static GuildBattleControl Control => GuildBattleControl.Instance;

    public override void RegisterUpdateHandler()
    {
        // ShowTurn hears only the codes that change the turn; ShowList is registered without codes
        // and picks out its own news.
        WhileOpen.Listen(Mode, ShowTurn, GuildBattleMode.UPDATE_ROUND, GuildBattleMode.UPDATE_PROMOTION_START, GuildBattleMode.UPDATE_IS_READY);
        WhileOpen.Listen(Mode, ShowList);
    }

    protected override void Init()
    {
        rule.onClick = static _ => RulesView.instance.ShowWindow(RulesPage);
        matchButton.onClick = static _ =>
        {
            Control.GetGuildEnterNum();
            MapMode.Instance.changeScene(MapTypeConst.GUILDPROMOTION, false, 0, 0, 0, null);
        };
        // The count and the match button stay hidden until a totem list names the player's guild.
        ShowWayIn(false);
    }

    protected override void HandleAfterOpenView()
    {
        gameObject!.SetActive(false); // until the totems are known
        AskForLists();
        WhileOpen.Every(AskEvery, AskForLists);
        ShowTurn();
        // The text holds a time that runs, so it is redrawn each second even when no news comes.
        WhileOpen.Every(1, ShowTurn);
    }

    private static void AskForLists()
    {
        Control.GetGuildWarRoleRank();
        Control.GetGuildWarTotemRank();
        Control.GetGuildEnterNum();
    }

    private void ShowTurn()
    {
        // Being ready goes before a started promotion. Round 0 leaves the text blank; a later
        // round shows its number and time. Otherwise a started promotion shows what is left until
        // its end, and with neither the old text stays.
        if (GuildBattleMode.IsReady) labelTurnInfo.Text = Mode.Round == 0 ? "" : Word("GuildBattlePromotionView_100", Mode.Round, Mode.GetTurnTime(Mode.Round));
        else if (GuildBattleMode.IsPromotionStart)
            labelTurnInfo.Text = Word("GuildBattlePromotionView_200") + TimeUtil.GetTimeMmss(Deadline.At(Mode.BattlePromotionEndTime).SecondsLeft);
        // The field can be entered only after the promotion has started and while IsReady is
        // false.
        matchButton.isEnabled = !GuildBattleMode.IsReady && GuildBattleMode.IsPromotionStart;
    }

    private void ShowList(object sender, int code, object? param)
    {
        // The number of entrants is known by its code, and 12 shows as "12/30". The two lists are
        // known by their type.
        if (code == GuildBattleMode.UPDATE_ENTERNUM) labCount.Text = $"{param}/{MAXNUM}";
        else if (param is List<PGuildWarRoleRank> fighters) ShowFighters(fighters);
        else if (param is List<PGuildWarTotemRank> totems) ShowTotems(totems);
    }

    private void ShowFighters(List<PGuildWarRoleRank> fighters)
    {
        leftGrid.Show(fighters, static (row, fighter) => Fill(row, fighter.name, fighter.score));
        // A player who is not among the ranked fighters gets null here, and both labels then show
        // 0.
        var own = fighters.FindLast(static fighter => fighter.id == MeVo.instance.Id);
        (myNum.Text, myJifen.Text) = ($"{own?.pos ?? 0}", $"{own?.score ?? 0}");
    }

    private void ShowTotems(List<PGuildWarTotemRank> totems)
    {
        // Ends the hiding begun in HandleAfterOpenView; without a totem list the window would stay
        // unseen.
        gameObject!.SetActive(true);
        rightGrid.Show(totems, static (row, totem) => Fill(row, totem.guildName, totem.hp));
        // Only a guild with a totem in the list gets the count and the button.
        if (totems.Exists(static totem => totem.guildId == MeVo.instance.guildId)) ShowWayIn(true);
    }

    private void ShowWayIn(bool isShown)
    {
        labCount.Object.SetActive(isShown);
        matchButton.SetActive(isShown);
    }

    private static void Fill(ListRow row, string name, uint figure)
    {
        // Index starts at 0 and places at 1.
        row.Place(row.Index + 1, medal: "background");
        row.Text("name", Verbatim(name));
        row.Text("zhanli", figure);
        row.Stripe();
    }
}
