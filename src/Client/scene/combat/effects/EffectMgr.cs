using System.Numerics;

namespace com.world.bases;

/// <summary>Creates the visual effects of the scene and lets go of them.</summary>
public sealed partial class EffectMgr
{
    private readonly List<EffectControler> living = [];

    public static EffectMgr Instance { get; } = new();

    public void CreateMainEffect(
        string effectId, Vector3 pos, bool autoDestroy = true, Action? playedCallBack = null, bool needCache = true, float lastTime = 0,
        float baseY = 0, Action<SceneObject?>? createdCallback = null, bool isAbsUrl = false, bool needRotation = true) => Create(new()
    {
        URL = UrlOf(effectId, isAbsUrl), BasePosition = pos, AutoDestroy = autoDestroy, PlayedCallback = playedCallBack, NeedCache = needCache,
        LastTime = lastTime, CreatedCallback = createdCallback, NeedRotationForMain = needRotation,
    });

    /// <summary>An effect that stays with its target, and ends with it.</summary>
    public void CreateMainFollowEffect(
        string effectId, SceneObject target, Vector3 offset = default, bool autoDestroy = true, Action? playedCallBack = null,
        Action<SceneObject?>? createdCallBack = null, bool needCache = true, bool isAbsUrl = false, bool rotationForMain = false) => Create(new()
    {
        URL = UrlOf(effectId, isAbsUrl), Target = target, BasePosition = target.Transform.Position, Offset = offset, AutoDestroy = autoDestroy,
        PlayedCallback = playedCallBack, CreatedCallback = createdCallBack, NeedCache = true, NeedRotationForMain = rotationForMain,
    });

    public void CreateSkillEffect(Effect vo, bool checkCache, bool exec) => Create(vo);

    /// <summary>Ends what a caster has begun.</summary>
    public void Clear(SkillController? skillController)
    {
        if (skillController != null) ClearWhere(effect => effect.SkillController == skillController);
    }

    /// <summary>Ends all effects of a name.</summary>
    public void RemoveEffect(string effectUrl, bool needDestroy)
    {
        foreach (var controler in living.ToArray())
            if (controler.Object.Name == effectUrl) controler.Clear(true);
    }

    /// <summary>Ends what follows an object.</summary>
    public void ClearFoTarget(SceneObject target) => ClearWhere(effect => effect.Target == target);

    /// <summary>Ends what stands somewhere on the map; what follows somebody stays as long as that one.</summary>
    public void ClearPlaces() => ClearWhere(static effect => effect.Target is null or { IsDestroyed: true });

    internal void Forget(EffectControler controler) => living.Remove(controler);

    private void ClearWhere(Predicate<Effect> match)
    {
        foreach (var controler in living.ToArray())
            if (match(controler.Effect)) controler.Clear(true);
    }

    private void Create(Effect order)
    {
        if (order.URL == "") return;
        AssetManager.Instance.LoadAsset<SceneObject>(order.URL, template =>
        {
            if (template == null || order.Target is { IsDestroyed: true }) return;
            var made = new SceneObject(order.URL);
            SceneObject.Copy(template, made);
            var controler = made.Add<EffectControler>();
            living.Add(controler);
            controler.Begin(order);
            order.CreatedCallback?.Invoke(made);
        });
    }

    private static string UrlOf(string effectId, bool isAbsUrl) => isAbsUrl ? effectId : UrlUtils.GetMainEffectUrl(effectId);
}
