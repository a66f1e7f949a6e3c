namespace com.game.module.Advance;

/// <summary>A companion's attempts: a single one asks before buying as the loop does, and the loop ends where the missing item can be had.</summary>
public class CompanionBox : AdvanceBox
{
    public CompanionBox(SceneObject root, IAdvanceTrack track, WishWords words) : base(root, track, words) =>
        FindInChild<Toggle>("ckb_danxuan_gou")!.OnChange.Add(() =>
        {
            if (!BuysMissing) Stop();
        });

    /// <summary>A loop that has used up the items just stops.</summary>
    public bool EndsQuietly { get; init; }

    protected override void Once(TrackStage stage)
    {
        if (HasItems || BuysMissing) base.Step(stage);
        else ShowSources(stage);
    }

    protected override void Step(TrackStage stage)
    {
        if (EndsQuietly) base.Step(stage);
        else Once(stage);
    }
}
