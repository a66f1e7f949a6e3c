using System.Numerics;

namespace com.world.bases;

// An order may resize and turn what it is shown with. The next one finds everything as the template had it.
public partial class EffectControler
{
    private (Quaternion Turn, Vector3 Scale) original = (Quaternion.Identity, Vector3.One);

    /// <summary>The emitters, with the size and speed that the template gave their particles.</summary>
    public Dictionary<ParticleEmitter, (float Size, float Speed)> Particles { get; } = [];

    private SceneObject? Copy => Object.Children is [var first, ..] ? first : null;

    /// <summary>Takes note of a fresh copy of the template.</summary>
    internal void Remember()
    {
        if (Copy is not { } copy) return;
        effectTime = copy.GetOrAdd<EffectTime>();
        original = (copy.Transform.LocalRotation, copy.Transform.LocalScale);
        foreach (var emitter in copy.GetAllBelow<ParticleEmitter>(includeInactive: true)) Particles[emitter] = (emitter.StartSize, emitter.StartSpeed);
    }

    internal void Restore()
    {
        isLoop = false;
        Transform.LocalRotation = Quaternion.Identity;
        Transform.LocalScale = Vector3.One;
        if (Copy?.Transform is { } copy)
        {
            copy.LocalPosition = Vector3.Zero;
            copy.LocalRotation = original.Turn;
            copy.LocalScale = original.Scale;
        }
        ScaleParticles(1);
    }

    /// <summary>Particles do not grow with their object: this makes them so many times as large and as fast as the template's.</summary>
    public void ScaleParticles(float factor)
    {
        foreach (var (emitter, (size, speed)) in Particles)
        {
            emitter.StartSize = size * factor;
            emitter.StartSpeed = speed * factor;
        }
    }

    /// <summary>Hides the effect; it begins anew when it is shown.</summary>
    public void Reset(bool isResetParticlesSpeed)
    {
        Object.SetActive(false);
        if (isResetParticlesSpeed) ScaleParticles(1);
        RestartParticles();
    }

    internal void RestartParticles()
    {
        foreach (var emitter in Particles.Keys)
            if (emitter.Exists) emitter.Restart();
    }

    /// <summary>A target in a panel is seen by another camera and has another size than in the scene.</summary>
    private void TakeLayerOf(SceneObject target)
    {
        if (Object.Layer == target.Layer || Camera.ForLayer(target.Layer) == null) return;
        var scale = target.Transform.WorldScale.X;
        Object.SetLayer(target.Layer);
        Transform.LocalScale = new(scale);
        ScaleParticles(scale);
        RestartParticles();
    }
}
