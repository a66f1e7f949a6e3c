namespace com.game.module.Tasks;

/// <summary>The arrow stands beside the tracker, so it would still peep in when the tracker has slid off the screen.</summary>
public sealed partial class TrackerArrow : Component
{
    protected override void OnStep()
    {
        if (MapControl.Instance.MyCamera?.UiCamera is { } camera) Object.Children[0].SetActive(camera.WorldToViewport(Transform.Position).X > 0);
    }
}
