/*
 * Creates the effects that follow an actor for a strengthened weapon or fashion. Each Add method
 * drops the old effect, checks the record for an id, a star and an effect name, and hands over to
 * Shine, which asks EffectMgr for the effect and stores it when it comes. Visibility depends on
 * the request, on Enable and on IsUnwanted together. ChangeEffectScale is a helper that the mount
 * and weapon effects use too.
 */
namespace com.world.bases;

// What shines around an actor whose weapon or fashion has been strengthened.
public partial class BaseDisplay
{
    private readonly LatestModel weaponShine = new(), fashionShine = new();

    public SceneObject? GoWeaponStrenEffect { get; private set; }
    public SceneObject? GoFashionStrenEffect { get; private set; }

    private bool CanShine => !MapParser.Instance.IsMarryMap && !isSpirit;

    public void AddWeaponStrenEffect()
    {
        if (!CanShine) return;
        DisposeWeaponStrenEffect();
        if (Vo is { WeaponId: not 0, WeaponStar: not 0, WeaponStrenEffectId.Length: > 0 } vo)
            Shine(vo.WeaponStrenEffectId, GoBase, weaponShine, effect => GoWeaponStrenEffect = effect);
    }

    public void AddFashionStrenEffect()
    {
        if (!CanShine) return;
        DisposeFashionStrenEffect();
        // This effect follows the body and so needs one here, while the weapon's follows GoBase.
        if (Vo is { fashionId: not 0, FashionStar: not 0, FashionStrenEffectId.Length: > 0 } vo && GoCloth != null)
            Shine(vo.FashionStrenEffectId, GoCloth, fashionShine, effect => GoFashionStrenEffect = effect);
    }

    public void DisposeWeaponStrenEffect()
    {
        weaponShine.Forget();
        End(GoWeaponStrenEffect);
        GoWeaponStrenEffect = null;
    }

    public void DisposeFashionStrenEffect()
    {
        fashionShine.Forget();
        End(GoFashionStrenEffect);
        GoFashionStrenEffect = null;
    }

    public void SetFashionEffectVisible(bool isShow)
    {
        // A request to show is not enough: with Enable off, or the actor unwanted, both effects
        // stay hidden.
        var isShown = isShow && _Enable && !IsUnwanted;
        if (GoFashionStrenEffect.Exists) GoFashionStrenEffect.SetActive(isShown);
        if (GoWeaponStrenEffect.Exists) GoWeaponStrenEffect.SetActive(isShown);
    }

    /// <summary>Lets an effect follow the actor, unless the body has gone, or has changed, by the time it comes.</summary>
    private void Shine(string effectId, SceneObject target, LatestModel latest, Action<SceneObject?> keep)
    {
        if (GoCloth is not { IsDestroyed: false } body) return;
        // Taken before the request and asked again on arrival, together with the body remembered
        // above, because both can change in between.
        var isWanted = latest.Ask();
        EffectMgr.Instance.CreateMainFollowEffect(effectId, target, autoDestroy: false, createdCallBack: effect =>
        {
            if (effect == null) return;
            if (!isWanted() || GoCloth != body)
            {
                End(effect);
                return;
            }
            keep(effect);
            // Once the effect has played, the field is emptied so that it does not go on pointing
            // to it.
            effect.Get<EffectControler>()?.Effect?.PlayedCallback = () => keep(null);
            effect.SetActive(_Enable && !IsUnwanted);
        });
    }

    private static void End(SceneObject? effect)
    {
        if (effect.Exists) effect.Get<EffectControler>()?.Clear(true);
    }

    /// <summary>Particles do not grow with the model: this fits them to its size, and lets them begin anew.</summary>
    protected static List<ParticleEmitter> ChangeEffectScale(SceneObject effect)
    {
        if (effect.Parent is { } parent) effect.SetLayer(parent.Layer);
        var scale = effect.Transform.WorldScale.X;
        var emitters = effect.GetAllBelow<ParticleEmitter>(includeInactive: true);
        foreach (var emitter in emitters)
        {
            // Meant for a fresh copy, since a second call would multiply again. At scale 1.5 a
            // size of 2 becomes 3; at -1.5 the size is still 3, but a speed of 2 becomes -3.
            emitter.StartSize *= MathF.Abs(scale);
            emitter.StartSpeed *= scale;
            emitter.Restart();
        }
        return emitters;
    }
}
