namespace com.world.bases;

/// <summary>Marks an effect that an actor keeps for itself with the bundle that it came from.</summary>
public partial class CommonEffectControler : Component
{
    public string Url { get; private set; } = "";

    public static void DoObject(SceneObject obj, string url) => obj.GetOrAdd<CommonEffectControler>().Url = url;
}
