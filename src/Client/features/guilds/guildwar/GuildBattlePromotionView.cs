/*
 * Shows the second stage from the lists in GuildBattleMode, and lets a player whose guild still
 * has a totem enter the field. Two timers run while it is open: one asks the server for the lists
 * and the head count, the other redraws only the turn line and the button. Fill draws everything,
 * the turn line included.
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

    protected override void Init()
    {
        rule.onClick = static _ => RulesView.instance.ShowWindow(RulesPage);
        matchButton.onClick = static _ =>
        {
            // The head count is asked for before the scene is changed.
            Control.GetGuildEnterNum();
            MapMode.Instance.changeScene(MapTypeConst.GUILDPROMOTION);
        };
    }

    protected override void AskServer() => WhileOpen.Every(AskEvery, AskForLists, first: 0);

    protected override void HandleAfterOpenView() => WhileOpen.Every(1, ShowTurn);

    protected override void Fill()
    {
        var totems = Mode.Totems;
        // The player's place and score come from his own entry among the fighters; without one
        // both read 0.
        var own = Mode.Fighters.FindLast(static fighter => fighter.id == MeVo.instance.Id);
        // Everything stays hidden until the totems have been told, so that no empty lists are
        // seen.
        gameObject!.SetActive(totems != null);
        ShowTurn();
        leftGrid.Show(Mode.Fighters, static (row, fighter) => Fill(row, fighter.name, fighter.score));
        rightGrid.Show(totems ?? [], static (row, totem) => Fill(row, totem.guildName, totem.hp));
        myNum.Text = $"{own?.pos ?? 0}";
        myJifen.Text = $"{own?.score ?? 0}";
        labCount.Text = $"{Mode.EnterNum}/{MAXNUM}";
        // With no totem list yet the comparison gives null == true, which is false. The head count
        // and the button are thus only for guilds that are in the totem list.
        var isInIt = totems?.Exists(static totem => totem.guildId == MeVo.instance.guildId) == true;
        labCount.Object.SetActive(isInIt);
        matchButton.SetActive(isInIt);
    }

    private static void AskForLists()
    {
        Control.GetGuildWarRoleRank();
        Control.GetGuildWarTotemRank();
        Control.GetGuildEnterNum();
    }

    private void ShowTurn()
    {
        // A waiting guild sees its turn, so round 2 shows "22:00-22:20", and round 0 clears the
        // line. Otherwise a running stage shows the time left, and with neither the label keeps
        // its text.
        if (GuildBattleMode.IsReady) labelTurnInfo.Text = Mode.Round == 0 ? "" : Word("GuildBattlePromotionView_100", Mode.Round, Mode.GetTurnTime(Mode.Round));
        else if (GuildBattleMode.IsPromotionStart)
            labelTurnInfo.Text = Word("GuildBattlePromotionView_200") + TimeUtil.GetTimeMmss(Deadline.At(Mode.BattlePromotionEndTime).SecondsLeft);
        // Entering takes a running stage and a guild that is not waiting for its turn.
        matchButton.isEnabled = !GuildBattleMode.IsReady && GuildBattleMode.IsPromotionStart;
    }

    private static void Fill(ListRow row, string name, uint figure)
    {
        // The place is the position in the list, counted from 1, so both lists must arrive already
        // sorted. Fighters pass their score as the figure and totems their hp.
        row.Place(row.Index + 1, medal: "background");
        row.Text("name", Verbatim(name));
        row.Text("zhanli", figure);
        row.Stripe();
    }
}
