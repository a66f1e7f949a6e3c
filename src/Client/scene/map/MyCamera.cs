namespace com.world.bases;

/// <summary>The camera that follows the player.</summary>
public sealed partial class MyCamera : Component
{
    public static MyCamera? Current { get; private set; }

    public bool IsRuning { get; set; }

    protected override void OnCreate() => Current = this;
}
