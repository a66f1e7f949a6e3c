namespace com.game.module.Advance;

/// <summary>A companion's attempts: a single one asks before buying as the loop does, and the loop ends where the missing item can be had.</summary>
public class CompanionBox : AdvanceBox
{
    public CompanionBox(SceneObject root, IAdvanceTrack track, WishWords words) : base(root, track, words) =>
        FindInChild<Toggle>("ckb_danxuan_gou")!.OnChange.Add(() =>
        {
            if (!BuysMissing) Stop();
        });

    protected override void Once(TrackStage stage) => Step(stage);

    protected override void Step(TrackStage stage)
    {
        if (HasItems || BuysMissing) base.Step(stage);
        else ShowSources(stage);
    }
}
