namespace com.game.module.Souls;

/// <summary>The one effect that an object holds. Asking for the same one again loads nothing.</summary>
public sealed class SoulEffect(SceneObject parent, float scale = 1)
{
    private SceneObject? shown;
    private string effectId = "";

    /// <param name="id">Empty for none.</param>
    public void Show(string id)
    {
        if (id == effectId)
        {
            shown?.SetActive(true);
            return;
        }
        Clear();
        if ((effectId = id) == "") return;
        var url = UrlUtils.GetUIEffectUrl(id);
        AssetManager.Instance.LoadAsset<SceneObject>(url, template =>
        {
            if (template != null && parent.Exists && effectId == id && shown == null) Put(template, url);
        });
    }

    /// <summary>One that is still on its way is given up.</summary>
    public void Hide()
    {
        if (shown == null) Clear();
        else shown.SetActive(false);
    }

    public void Clear()
    {
        shown?.Destroy();
        (shown, effectId) = (null, "");
    }

    private void Put(SceneObject template, string url)
    {
        shown = SceneObject.Copy(template, parent);
        CommonEffectControler.DoGameObject(shown, url);
        shown.SetLayer(parent.Layer);
        (shown.Name, shown.Transform.LocalPosition) = (effectId, default);
        shown.Transform.LocalScale *= scale;
        shown.Add<UIRQControl>().bg = parent.Parent!.GetBelow<Widget>();
        shown.SetActive(true);
    }
}
