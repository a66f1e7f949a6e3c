namespace com.world.bases;

/// <summary>The camera that follows the player.</summary>
public sealed partial class MyCamera : Component
{
    public static MyCamera? Current { get; private set; }

    /// <summary>It follows nobody while the scene shakes.</summary>
    public static bool stopMove { get; set; }

    public bool IsRuning { get; set; }

    public float OrthographicSize { get => Get<Camera>()!.Size; set => Get<Camera>()!.Size = value; }

    protected override void OnCreate() => Current = this;
}
