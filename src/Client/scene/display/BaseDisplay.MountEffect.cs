/*
 * Hangs a copied effect on the mount's saddle bone, or on the mount itself when no such bone is
 * found; AddMount calls this each time it seats the rider.
 */
using System.Numerics;

namespace com.world.bases;

// What surrounds a mount that has grown.
public partial class BaseDisplay
{
    private readonly LatestModel mountShine = new();

    public SceneObject? GoMountStrenEffect { get; private set; }

    private SceneObject? Saddle => Vo?.mountBonePath is { Length: > 0 } path ? GoMount?.Find(path) : null;

    public void AddMountStrenEffect()
    {
        if (!GoMount.Exists) return;
        DisposeMountStrenEffect();
        if (Vo is not { mountEffect: not 0 and var number }) return;
        mountShine.LoadTemplate($"Effect/Zuoqi/{number}.assetbundle", template =>
        {
            // The mount may have gone while the template was loading.
            if (!GoMount.Exists) return;
            GoMountStrenEffect = SceneObject.Copy(template);
            HangOn(Saddle ?? GoMount, GoMountStrenEffect, Vector3.One);
            // Comes after hanging, because the fitting reads the parent's layer and the world
            // scale.
            ChangeEffectScale(GoMountStrenEffect);
        });
    }

    public void DisposeMountStrenEffect()
    {
        mountShine.Forget();
        Dispose(GoMountStrenEffect);
        GoMountStrenEffect = null;
    }
}
