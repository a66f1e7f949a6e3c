/*
 * Shows the running record and the time left in a melee, a practice melee or the guild war, as the
 * current map decides. RegisterUpdateHandler listens to one source of events, and
 * HandleAfterOpenView lays out the panel with resetUi, draws the record already held and then
 * refreshes the clock. Later events redraw the record, raise a title banner or begin the count
 * out. IsGuildWar is read afresh at each step, so listeners, layout and data agree only while the
 * map stays the same.
 */
namespace com.game.module.Melee;

/// <summary>The record of a melee, also of the one that the client plays alone, and of the guild war's with two lines more.</summary>
[InBattle(BattleNode.Melee), InTemplate(BattleView.Template, "BattleView/LuanDouInfoView")]
public sealed partial class PVPLuanDouBattleView : BrawlPanel<PVPLuanDouBattleView>
{
    private const float BelowTheGuild = -65.5f, FoldedX = -381, FoldSeconds = 0.2f;

    [Child] private SceneObject container;
    [Child] private Button btnLeft;
    [Child("container/lab_guildRank")] private Label labelGuildRank;
    [Child("container/lab_guildScore")] private Label labelGuildScore;
    [Child("container/lab_time")] private Label lab_time;
    [Child("container/Sprite/Label")] private Label Lab_fubenName;
    [Child("container/leftBG")] private Sprite bg;

    /// <summary>
    /// True means unfolded, with the container at X 0. FunctionMenuSwitch receives it by reference
    /// and flips it.
    /// </summary>
    private bool isOpen = true;

    protected override bool IsItsMap => MapParser.Instance.IsLuanDou || IsGuildWar;
    protected override FightCountdown Countdown { get; } = new();
    protected override string RecordPath => "container/";

    private static bool IsGuildWar => MapParser.Instance.IsGuildPreBattleMap;
    private static PVPLuanDouMode Mode => PVPLuanDouMode.Instance;

    /// <summary>Each map hears only of its own event: both may be running.</summary>
    public override void RegisterUpdateHandler()
    {
        if (IsGuildWar)
        {
            var war = GuildBattleMode.Instance;
            WhileOpen.Listen(war, updateGuildBattleInfo, GuildBattleMode.UPDATE_REAL_RECORD);
            WhileOpen.Listen(war, gameOver, GuildBattleMode.UPDATE_PRE_BATTLE_END);
            WhileOpen.Listen(war, () => UpdateTitle(war.PreBattleTitle), GuildBattleMode.UPDATE_PRE_BATTLE_TITLE);
            return;
        }
        WhileOpen.Listen(Mode, UpdateBattleInfo, PVPLuanDouMode.UPDATE_BATTLE_INFO);
        WhileOpen.Listen(Mode, () => UpdateTitle(Mode.MyTitle), PVPLuanDouMode.UPDATE_TITLE);
        // On the practice map the exit event is not listened for, so it does not lead to gameOver
        // there.
        if (!MapParser.Instance.IsLuanDouMini) WhileOpen.Listen(Mode, gameOver, PVPLuanDouMode.LUANDOU_EXIT);
    }

    public void UpdateBattleInfo()
    {
        // Without a record the labels keep the text they have. A hurtAdd of 15 is written as 15%.
        if (Mode.battleInfo is { } record) ShowRecord(record.roleNum, record.score, $"{record.hurtAdd}%", record.kill, record.assist, record.dead);
    }

    public void updateGuildBattleInfo()
    {
        if (GuildBattleMode.Instance.RealRecord is not { } record) return;
        ShowRecord(record.roleNum, record.score, $"{record.hurtAdd}%", record.kill, record.assist, record.dead);
        // These two lines are written only here, since resetUi hides their labels outside the
        // guild war.
        Write("lab_guildRank", "PVPLuanDouBattleView_1500", record.guildRank);
        Write("lab_guildScore", "PVPLuanDouBattleView_1600", record.guildScore);
    }

    public void UpdateTitle(int title) => PVPLuanDouKillAlert.Instance.OpenView(title);

    public void gameOver()
    {
        // The banner closes itself 2.8 seconds after opening, while CountOut waits only the base
        // panel's 2 seconds, so the countdown begins during the banner's last moments.
        PVPLuanDouKillAlert.Instance.OpenView(Word("PVPLuanDouBattleView_700"));
        CountOut();
    }

    public void resetUi()
    {
        labelGuildRank.Object.SetActive(IsGuildWar);
        labelGuildScore.Object.SetActive(IsGuildWar);
        (bg.Width, bg.Height) = IsGuildWar ? (335, 152) : (275, 122);
        // Outside the guild war the time label takes the place of the hidden guild score label.
        // Only Y changes; the other coordinates are kept.
        lab_time.Transform.LocalPosition = lab_time.Transform.LocalPosition with { Y = IsGuildWar ? BelowTheGuild : labelGuildScore.Transform.LocalPosition.Y };
        Lab_fubenName.Text = Word(IsGuildWar ? "PVPLuanDouBattleView_1800" : MapParser.Instance.IsLuanDouMini ? "Melee.PracticeTitle" : "PVPLuanDouBattleView_1700");
    }

    protected override void Init() => btnLeft.onClick = _ => FunctionMenuSwitch(container, ref isOpen, btnLeft.Object);

    protected override void HandleAfterOpenView()
    {
        // The base call starts the revive countdown and the mana trickle; without it this panel
        // would have neither.
        base.HandleAfterOpenView();
        resetUi();
        if (IsGuildWar) updateGuildBattleInfo();
        else
        {
            if (MapParser.Instance.IsLuanDouMini) Welcome("Melee.Practice"); else Welcome();
            UpdateBattleInfo();
        }
        // Called directly so that the label is filled on opening, whatever the timer's first tick
        // does.
        ShowTime();
        WhileOpen.Every(1, ShowTime);
    }

    protected override void FunctionMenuSwitch(SceneObject container, ref bool isOpen, SceneObject btnLeft)
    {
        // Flipped before the tween reads it: the first press makes it false, and the container
        // slides from X 0 to -381 in 0.2 seconds.
        isOpen = !isOpen;
        btnLeft.Transform.Turn(new(0, 0, 180));
        PositionTween.Begin(container, FoldSeconds, container.Transform.LocalPosition with { X = isOpen ? 0 : FoldedX });
    }

    /// <summary>
    /// Worked out from the end timestamp on each tick, so late ticks do not add up to a wrong time.
    /// </summary>
    private void ShowTime() => lab_time.Text = Word("PVPLuanDouBattleView_1900") + TimeUtil.GetTimeMmss(Deadline.At(MapMode.EndTimestamp).SecondsLeft);
}
