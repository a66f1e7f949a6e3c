namespace com.game.Public.UICommon;

/// <summary>
/// Draws what stands on a stage among the widgets, also a weapon or wing that comes later. Bodies are used again in the scene, so
/// whatever leaves the stage gets back what was changed.
/// </summary>
internal sealed class StagedRenderers
{
    private readonly Dictionary<Renderer, (int Layer, Widget? OverWidget)> before = [];
    private readonly List<Renderer> present = [];
    private readonly List<BoxCollider> switchedOff = [];

    public void Keep(SceneObject root, int layer, Widget backdrop)
    {
        present.Clear();
        root.Collect(present, includeInactive: true);
        foreach (var renderer in before.Keys)
            if (!present.Contains(renderer)) Release(renderer);
        foreach (var renderer in present)
        {
            before.TryAdd(renderer, (renderer.Object.Layer == layer ? Layers.Default : renderer.Object.Layer, renderer.OverWidget));
            renderer.Object.Layer = layer;
            renderer.OverWidget = backdrop;
        }
    }

    public void SwitchOff(BoxCollider collider)
    {
        if (collider.Enabled) switchedOff.Add(collider);
        collider.Enabled = false;
    }

    public void Release()
    {
        foreach (var renderer in before.Keys) Release(renderer);
        foreach (var collider in switchedOff)
            if (collider.Exists) collider.Enabled = true;
        switchedOff.Clear();
    }

    private void Release(Renderer renderer)
    {
        if (before.Remove(renderer, out var own) && renderer.Exists) (renderer.Object.Layer, renderer.OverWidget) = own;
    }
}
