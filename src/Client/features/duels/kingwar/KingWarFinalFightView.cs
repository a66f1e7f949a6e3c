namespace com.game.module.KingWar;

/// <summary>The player's record in the finals, and the count-out at their end.</summary>
[InBattle(BattleNode.KingWarFinals), InTemplate(BattleView.Template, "BattleView/KingWarView")]
public sealed partial class KingWarFinalFightView : BrawlPanel<KingWarFinalFightView>
{
    private const byte AtTheEntrance = 3;
    private const float DropsFrom = 3, DropSeconds = 0.2f;

    [Child("timeover")] private Label labOver;

    protected override bool IsItsMap => MapParser.Instance.IsKingWarFinals;
    protected override FightCountdown Countdown { get; } = new() { ReviveType = AtTheEntrance, ReviveWords = "PVPLuanDouBattleView_500" };
    protected override string RecordPath => "";

    private static KingWarMode Mode => KingWarMode.Instance;

    public override void RegisterUpdateHandler() => WhileOpen.Listen(Mode, ShowEnd, KingWarMode.UPDATE_CODE_1);

    protected override void HandleAfterOpenView()
    {
        base.HandleAfterOpenView();
        labOver.Object.SetActive(false);
        Welcome();
    }

    protected override void Fill()
    {
        var record = Mode.FightInfo;
        ShowRecord(record.roleNum, record.score, FormattableString.Invariant($"{record.hurtAdd / 100f:F1}%"), record.kill, record.assist, record.dead);
    }

    private void ShowEnd()
    {
        if (Mode.state != KingWarState.finalsEnd) return;
        labOver.Text = Word("KingWarFinalFightView_100");
        labOver.Object.SetActive(true);
        TweenUtils.AddTweenScaleComponent(labOver.Object, new(DropsFrom), new(1), DropSeconds, true);
        CountOut();
    }
}
