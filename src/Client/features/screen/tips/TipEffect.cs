namespace com.game.module.Tips;

/// <summary>A glow that a tip loads once and keeps.</summary>
internal static class TipEffect
{
    /// <param name="isWanted">Asked when the effect has come.</param>
    public static void Load(string id, SceneObject parent, Func<bool> isWanted, Action<SceneObject> adjust)
    {
        var url = UrlUtils.GetUIEffectUrl(id);
        AssetManager.Instance.LoadAsset<SceneObject>(url, template =>
        {
            if (!isWanted() || template == null || !parent.Exists) return;
            var effect = SceneObject.Copy(template, parent);
            CommonEffectControler.DoGameObject(effect, url);
            effect.Transform.LocalPosition = default;
            effect.Transform.LocalRotation = System.Numerics.Quaternion.Identity;
            effect.SetLayer(parent.Layer == Layers.UI ? Layers.Viewport : Layers.TopUI);
            adjust(effect);
            effect.SetActive(true);
        });
    }
}
