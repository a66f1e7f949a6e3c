/*
 * Turns an order into a running effect. Slow orders wait in effectVos until Update takes one out
 * and sends it back through CreateInternalEffect as a fast one; fast orders use the cached
 * template or load it. Both ways end in EffectLoaded, which gets a holder from GetHierEffectObj,
 * poses it and hands the order to its controler. An order that can't be shown goes to GiveUp, so
 * its callbacks still run. The queue and effectDictionary are shared with the methods that find
 * and end effects.
 */
using System.Numerics;

namespace com.world.bases;

// From an order to a running effect: the queue, the template and the holder.
public sealed partial class EffectMgr
{
    private const int MostHolders = 21, BeingLoaded = 1;

    private readonly List<Effect> effectVos = [];
    private readonly Dictionary<string, SceneObject> effectDictionary = [];
    /// <summary>
    /// Holds only key strings, built once per path and index, so that the search in FreeKey need
    /// not join them again. Whether a key is taken is decided by effectDictionary.
    /// </summary>
    private readonly Dictionary<string, string[]> keysOfPaths = [];

    public SceneObject MainEffectRoot => field.Exists ? field : field = NewRoot("MainEffectRoot", Layers.Default);

    private SceneObject uiEffectRoot => field.Exists ? field : field = NewRoot("UIEffectRoot", Layers.UIEffect);

    /// <summary>
    /// Index 0 adds nothing, so the first holder's key is the path itself; with 21 holders the last
    /// key ends in "_20".
    /// </summary>
    public static string GetSuffix(int n) => n < 1 ? "" : $"_{n}";

    public void CreateEffect(Effect vo, bool isFast)
    {
        if (vo.URL.AsSpan().Trim() is "" or "0") GiveUp(vo);
        else CreateInternalEffect(vo, false, isFast);
    }

    public void CreateInternalEffect(Effect vo, bool isCache, bool isFast)
    {
        if (!isFast)
        {
            // Kept on the order because Update starts it later and must pass the same choice on.
            vo.EnterFrameUpdateCache = isCache;
            effectVos.Add(vo);
        }
        else if (AssetManager.Instance.TryGetCached(vo.URL, out var template)) EffectLoaded(template as SceneObject, vo, isCache);
        else Load(vo, isCache);
    }

    private void Load(Effect vo, bool isCache)
    {
        try { AssetManager.Instance.LoadAsset<SceneObject>(vo.URL, template => EffectLoaded(template, vo, isCache), isFast: true); }
        catch (Exception error)
        {
            Log.Error("CreateEffect error, exception is: " + error);
            GiveUp(vo);
        }
    }

    [At(EveryFrame.Effects)]
    private static void Step() => Instance.Update();

    /// <summary>Starts the first order whose template is not on its way already.</summary>
    public void Update()
    {
        // An order whose template is still loading is passed over and keeps its place: with A
        // loading and B not, B starts now.
        var next = effectVos.FindIndex(static vo => AssetManager.Instance.GetResourceState(vo.URL) != BeingLoaded);
        if (next < 0) return;
        var vo = effectVos[next];
        // Taken out before it starts, since callbacks run from there may change the queue and make
        // the index wrong.
        effectVos.RemoveAt(next);
        CreateInternalEffect(vo, vo.EnterFrameUpdateCache, true);
    }

    public void EffectLoaded(SceneObject? effectObj, Effect effectVo, bool isCache)
    {
        if (!effectObj.Exists || GetHierEffectObj(effectVo, effectObj, isCache) is not { } holder)
        {
            GiveUp(effectVo);
            return;
        }
        holder.SetActive(false);
        holder.Transform.Euler = effectVo.EulerAngles;
        holder.Transform.Position = effectVo.BasePosition;
        holder.Transform.Move(effectVo.Offset);
        if (effectVo.Zoom > 0) holder.Transform.LocalScale = new(effectVo.Zoom);

        var controler = holder.Get<EffectControler>()!;
        // Enabled is what FreeKey reads: a parked holder stays disabled and can be taken, a
        // playing one is busy.
        controler.Enabled = !isCache;
        if (!isCache) controler.SetVo(effectVo);
        TellCreated(effectVo, holder);
        // The created callback may have ended the effect or put another order on this controler,
        // so it is asked again whose it is.
        if (controler.Effect == effectVo) controler.RestartParticles();
    }

    /// <summary>A holder for the order, parked or new, with the template's copy as its only child; nothing when all of the path are busy.</summary>
    public SceneObject? GetHierEffectObj(Effect effectVo, SceneObject effectObj, bool isCache)
    {
        if (FreeKey(effectVo.URL, isCache) is not { } key) return null;
        effectVo.DictKey = key;
        // Without NeedCache the holder gets no parent, and so stays outside the two roots that
        // survive a scene change.
        var root = !effectVo.NeedCache ? null : effectVo.UIEffect ? uiEffectRoot : MainEffectRoot;
        if (effectDictionary.TryGetValue(key, out var holder))
        {
            holder.SetParent(root);
            holder.GetOrAdd<EffectControler>().Restore();
        }
        else effectDictionary[key] = holder = NewHolder(key, root, effectObj);
        holder.SetLayer(effectVo.UIEffect ? Layers.UIEffect : Layers.Default);
        // The copy is turned and not the holder, whose own angles EffectLoaded sets afterwards.
        if (effectVo.NeedRotationForMain && Camera.Main is { } camera && holder.Children is [var copy, ..])
            copy.Transform.Rotation = camera.Transform.Rotation;
        return holder;
    }

    /// <summary>
    /// Gives the first key that has no holder or, for an order to be played, a parked one. Caching
    /// doesn't count parked holders as free: with "u" and "u_1" parked, playing gets "u" but
    /// caching gets "u_2". Null means that all 21 are taken.
    /// </summary>
    private string? FreeKey(string url, bool isCache)
    {
        if (!keysOfPaths.TryGetValue(url, out var keys)) keysOfPaths[url] = keys = new string[MostHolders];
        for (var i = 0; i < keys.Length; i++)
        {
            var key = keys[i] ??= url + GetSuffix(i);
            // Drops a holder that no longer exists, which would otherwise keep its key taken.
            CheckEffectNull(key);
            if (!effectDictionary.TryGetValue(key, out var holder)) return key;
            if (holder.Get<EffectControler>() is not { } controler || !controler.Enabled && !isCache) return key;
        }
        return null;
    }

    private static SceneObject NewHolder(string key, SceneObject? root, SceneObject template)
    {
        var holder = new SceneObject(key, root);
        holder.SetActive(false);
        // The copy sits at the holder's origin, so that the holder's position alone decides where
        // the effect stands.
        SceneObject.Copy(template, holder, keepPose: true).Transform.LocalPosition = Vector3.Zero;
        holder.Children[0].GetOrAdd<ActionEventController>();
        holder.Add<EffectControler>().Remember();
        return holder;
    }

    private static SceneObject NewRoot(string name, int layer) => new(name) { Layer = layer, SurvivesSceneChange = true };

    /// <summary>Nothing can be shown, but whoever waits for the effect's end, such as a warning monster, must not wait for ever.</summary>
    private static void GiveUp(Effect vo)
    {
        TellCreated(vo, null);
        if (vo.PlayedCallback is { } played) Timers.After(vo.LastTime, played);
    }

    /// <summary>
    /// Clears the callback before calling it, so that it runs once at most, even if it leads back
    /// to the same order.
    /// </summary>
    private static void TellCreated(Effect vo, SceneObject? holder)
    {
        var created = vo.CreatedCallback;
        vo.CreatedCallback = null;
        created?.Invoke(holder);
    }

    public void ResetParticleSystem(SceneObject effectObj)
    {
        foreach (var emitter in effectObj.GetAllBelow<ParticleEmitter>(includeInactive: true)) emitter.Restart();
    }

    /// <summary>Lets go of the templates that nobody uses.</summary>
    public void IntervalUpdate() => AssetManager.Instance.intervalRemoveAsset(effectDictionary.Keys);
}
