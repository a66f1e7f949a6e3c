namespace com.world.bases;

/// <summary>Keeps a player behind the lover on the lover's mount. It sits there as the lover does.</summary>
public partial class FollowLovePlayer : Component
{
    private const double Pause = 0.5;

    private PlayerDisplay? lover;
    private SceneObject? to;
    private int state = -1;
    private double nextTime;

    public PlayerDisplay? player { get; set; }

    protected override void OnStep()
    {
        if (Clock.Time > nextTime)
        {
            nextTime = Clock.Time + Pause;
            if (lover == null)
            {
                lover = AppMap.Instance.GetPlayer(player?.playerVo?.loveId ?? 0);
                return;
            }
            SitAsLover();
        }
        if (to.Exists) Follow(to);
        else if (lover?.GoMount is { IsDestroyed: false } mount) to = mount.Find(lover.Vo?.mountBonePath1);
    }

    /// <summary>From now on the player's own controller has no say.</summary>
    private void SitAsLover()
    {
        if (lover?.Controller?.ACTControler is not { } model || model.State == state) return;
        if (player?.Controller is not { ACTControler: { } mine } controler) return;
        controler.Enabled = false;
        mine.MountAnimation = model.MountAnimation;
        mine.MountType = model.MountType;
        if (model.CurClipName is { } clip) mine.SetImmediately(clip);
        state = mine.State;
    }

    private void Follow(SceneObject seat)
    {
        if (player is not { GoBase: { IsDestroyed: false } root }) return;
        root.Transform.Position = seat.Transform.Position;
        if (lover is { GoBase: { IsDestroyed: false } body }) root.Transform.Rotation = body.Transform.Rotation;
    }
}
