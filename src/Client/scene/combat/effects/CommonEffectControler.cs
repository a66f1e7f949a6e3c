namespace com.world.bases;

/// <summary>A copy of an effect, and the bundle that it keeps from being let go.</summary>
public sealed record TempVo(CommonEffectControler controler, string url);

/// <summary>On an effect that somebody has copied for itself: keeps its template at hand until the first new map after its end.</summary>
public partial class CommonEffectControler : Component
{
    private static readonly List<TempVo> controlers = [];

    public string url
    {
        get;
        set
        {
            AssetManager.Instance.retainUrl(field = value);
            controlers.Add(new(this, value));
        }
    } = "";

    public static void DoGameObject(SceneObject obj, string url) => obj.GetOrAdd<CommonEffectControler>().url = url;

    [At(ClearingScene.CommonEffects)]
    public static void IntervalUpdate()
    {
        foreach (var ended in controlers.Where(static kept => kept.controler.IsDestroyed)) AssetManager.Instance.releaseUrl(ended.url, unload: false);
        controlers.RemoveAll(static kept => kept.controler.IsDestroyed);
    }
}
