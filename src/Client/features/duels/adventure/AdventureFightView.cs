namespace com.game.module.Adventure;

/// <summary>The opponent of a stage. The clock runs on the adventure's own time, and who lets it run out has lost.</summary>
[InBattle(BattleNode.Adventure), InTemplate(BattleView.Template, "BattleView/" + BattleNodes.Rival)]
public sealed partial class AdventureFightView : RivalPanel<AdventureFightView>
{
    private bool isSend;

    protected override bool IsItsMap => MapParser.Instance.MapVo is { type: MapTypeConst.SPECIAL_MAP, subtype: MapTypeConst.ADVENTURE_COPY };
    protected override PlayerVo Rival => AdventureMode.Instance.vsPlayerAttr;

    protected override void HandleAfterOpenView()
    {
        base.HandleAfterOpenView();
        AdventureMode.Instance.IsReported = false; // it opens again when a lost link is back, and the report may have gone with it
        MapControl.Instance.ChangeDungeonLeftTime(AdventureMode.Instance.RemainTime);
    }

    protected override void OnTimeLeft(int seconds)
    {
        if (seconds <= 0 && !isSend) AdventureControl.Instance.ChallengeFail(0);
        isSend = seconds <= 0;
    }
}
