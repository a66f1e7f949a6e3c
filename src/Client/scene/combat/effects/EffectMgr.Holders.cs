namespace com.world.bases;

// Finding effects, and ending them.
public sealed partial class EffectMgr
{
    public SceneObject? GetEffectGameObject(string? key) => string.IsNullOrEmpty(key) ? null : effectDictionary.GetValueOrDefault(key);

    public SceneObject? GetMainEffectGameObject(string effectId, int index = 0) => Holder(UrlUtils.GetMainEffectUrl(effectId), index);
    public SceneObject? GetSkillEffectGameObject(string effectId, int index = 0) => Holder(UrlUtils.GetSkillEffectUrl(effectId), index);
    public SceneObject? GetUIEffectGameObject(string effectId, int index = 0) => Holder(UrlUtils.GetUIEffectUrl(effectId), index);
    public SceneObject? GetStorySceneEffectGameObject(string effectId, int index = 0) => Holder(UrlUtils.GetStorySceneEffectUrl(effectId), index);

    private SceneObject? Holder(string url, int index) => GetEffectGameObject(url + GetSuffix(index));

    /// <summary>Nothing of the path is left, not even a parked holder.</summary>
    public bool IsEffectStopped(string url) => !IsWaiting(url) && !HoldersOf(url).Any();

    public bool IsStoryMovieEffectStopped(string effectId) => IsEffectStopped(UrlUtils.GetStoryMovieEffectUrl(effectId));

    public bool IsEffectPlaying(string url) => IsWaiting(url) || HoldersOf(url).Any(static holder => holder is { IsDestroyed: false, ActiveSelf: true });

    private bool IsWaiting(string url) => effectVos.Exists(vo => vo.URL == url);

    private IEnumerable<SceneObject> HoldersOf(string url) =>
        from entry in effectDictionary where entry.Key.StartsWith(url, StringComparison.Ordinal) select entry.Value;

    /// <summary>Forgets a holder that went with its scene.</summary>
    public void CheckEffectNull(string effectUrl)
    {
        if (effectDictionary.TryGetValue(effectUrl, out var holder) && !holder.Exists) effectDictionary.Remove(effectUrl);
    }

    // ---- ending --------------------------------------------------------------------------------------------------------

    /// <summary>Forgets the holder of a key, and the orders that wait for that path. Nobody is told.</summary>
    public void RemoveEffect(string? effectUrl, bool needDestroy)
    {
        if (string.IsNullOrEmpty(effectUrl)) return;
        effectVos.RemoveAll(vo => vo.URL == effectUrl);
        if (effectDictionary.Remove(effectUrl, out var holder) && needDestroy) holder.Destroy();
    }

    /// <summary>A holder has been destroyed from outside. Orders that wait for its path are none the worse for that.</summary>
    internal void Forget(SceneObject holder, string key)
    {
        if (effectDictionary.GetValueOrDefault(key) == holder) effectDictionary.Remove(key);
    }

    /// <summary>Ends all effects and keeps no holder. Nobody is told.</summary>
    public void Clear()
    {
        foreach (var controler in Running(static _ => true)) controler.Clear(false);
        foreach (var holder in effectDictionary.Values.ToArray()) holder.Destroy();
        effectDictionary.Clear();
        effectVos.Clear();
    }

    [At(ClearingScene.Effects, Relogin.Effects)]
    private static void ForgetAll()
    {
        Instance.Clear();
        Instance.Id = "";
    }

    /// <summary>Ends what a caster has begun.</summary>
    public void Clear(SkillController? skillController)
    {
        if (skillController != null) End(vo => vo.SkillController == skillController);
    }

    /// <summary>Ends what follows an object.</summary>
    public void ClearFoTarget(SceneObject? target)
    {
        if (target != null) End(vo => vo.Target == target);
    }

    public void RemoveAllSkillEffect() => Remove(static vo => vo.SkillController != null);

    public void RemoveAllUIEffect() => Remove(static vo => vo.UIEffect);

    private void End(Predicate<Effect> match)
    {
        foreach (var controler in Running(match))
            if (controler.Effect is { } vo && match(vo)) controler.Clear(true); // an earlier one's callback may have ended and reused it
        effectVos.RemoveAll(match);
    }

    private void Remove(Predicate<Effect> match)
    {
        foreach (var controler in Running(match)) controler.Object.Destroy();
        effectVos.RemoveAll(match);
    }

    private List<EffectControler> Running(Predicate<Effect> match)
    {
        List<EffectControler> found = [];
        foreach (var holder in effectDictionary.Values)
            if (holder.Get<EffectControler>() is { Effect: { } vo } controler && match(vo)) found.Add(controler);
        return found;
    }
}
