namespace com.world.bases;

/// <summary>
/// Loads what one part of an actor looks like. Loads end in any order, and only what was asked for last is wanted: everything else is
/// let go when it arrives.
/// </summary>
internal sealed class LatestModel
{
    private int asked;

    /// <summary>From now on nothing is wanted that was asked for before.</summary>
    public void Forget() => asked++;

    /// <summary>Begins a request; the answer tells whether it is still the last one.</summary>
    public Func<bool> Ask()
    {
        var mine = ++asked;
        return () => mine == asked;
    }

    /// <summary>Loads a model with its texture; its own one when there is none. Who cannot do without it says what comes in its place.</summary>
    public void Load(string? model, string? texture, Action<SceneObject> take, Action? missing = null)
    {
        var isWanted = Ask();
        if (string.IsNullOrEmpty(model)) return;
        BatchLoader.LoadUnit(model, texture == "" ? null : texture, loaded =>
        {
            if (!isWanted()) loaded?.Destroy();
            else if (loaded != null) take(loaded);
            else missing?.Invoke();
        });
    }

    /// <summary>Loads another texture for a model that is shown.</summary>
    public void Retexture(SceneObject model, string texture, Action<Texture?>? done)
    {
        var isWanted = Ask();
        AssetManager.Instance.LoadAsset<EngineObject>(texture, loaded =>
        {
            if (!isWanted() || !model.Exists) return;
            BatchLoader.setModelTexture(model, loaded as Texture);
            done?.Invoke(loaded as Texture);
        });
    }

    /// <summary>Loads a template that everybody shares.</summary>
    public void LoadTemplate(string url, Action<SceneObject> take)
    {
        var isWanted = Ask();
        AssetManager.Instance.LoadAsset<SceneObject>(url, loaded =>
        {
            if (isWanted() && loaded != null) take(loaded);
        });
    }
}

/// <summary>An address of which the actor holds one use while it shows what lies there. Another address gives the old one's use back.</summary>
internal sealed class UsedAddress
{
    public string? Url
    {
        get;
        set
        {
            IsUsed = false;
            field = value;
        }
    }

    public bool IsUsed
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            if (value) AssetManager.Instance.retainUrl(Url);
            else AssetManager.Instance.releaseUrl(Url);
        }
    }
}
