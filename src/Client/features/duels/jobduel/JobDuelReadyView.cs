namespace com.game.module.JobDuel;

/// <summary>Stands in the fight until its last three seconds are counted.</summary>
public sealed class JobDuelReadyView : BaseView<JobDuelReadyView>
{
    public override string url => "UI/JobDuel/JobDuelReadyView.assetbundle";
    public override bool isDestroy => true;
}
