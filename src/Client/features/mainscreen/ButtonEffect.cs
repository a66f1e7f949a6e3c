using System.Numerics;

namespace com.game.module.main;

/// <summary>Holds one interface effect below a widget. However often it is asked for, it is loaded and shown once.</summary>
public sealed class ButtonEffect : Component
{
    /// <summary>The ring around a button that wants to be clicked.</summary>
    public static readonly Look Glow = new("30060", new(2, 5, 0));

    private SceneObject? shown;
    private bool isWanted, isLoading;

    public sealed record Look(string Id, Vector3 Place = default, string Name = "effect", Vector3? Scale = null);

    public void Set(bool isOn, Look look)
    {
        isWanted = isOn;
        if (!isOn && shown.Exists) shown.Destroy();
        if (!isOn) shown = null;
        else if (!shown.Exists && !isLoading) Load(look);
    }

    /// <summary>Plays it from its beginning.</summary>
    public void Replay()
    {
        shown?.SetActive(false);
        shown?.SetActive(true);
    }

    private void Load(Look look)
    {
        isLoading = true;
        var url = UrlUtils.GetUIEffectUrl(look.Id);
        AssetManager.Instance.LoadAsset<SceneObject>(url, template =>
        {
            isLoading = false;
            if (template == null || !isWanted || IsDestroyed) return;
            shown = SceneObject.Copy(template, Object);
            shown.Name = look.Name;
            shown.SetLayer(Object.Layer);
            (shown.Transform.LocalPosition, shown.Transform.LocalScale) = (look.Place, look.Scale ?? template.Transform.LocalScale);
            shown.SetActive(true);
        });
    }
}
