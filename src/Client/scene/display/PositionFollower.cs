namespace com.world.bases;

/// <summary>Keeps its object where another one is, in the same frame's pose: a rider on the saddle.</summary>
public sealed class PositionFollower : Component
{
    public Transform? To { get; set; }

    public void Place()
    {
        if (To is { Object.IsDestroyed: false }) Transform.Position = To.Position;
    }

    protected override void OnLateStep() => Place();
}
