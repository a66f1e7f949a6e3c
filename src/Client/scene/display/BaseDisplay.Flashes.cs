using System.Collections;

namespace com.world.bases;

// Colours that pass over the body: after a hit, and before a great attack.
public partial class BaseDisplay
{
    /// <summary>How long each colour of a hit stays, in frames.</summary>
    private static readonly (Color Color, int Frames)[] Hit =
        [(ColorConst.BeAttackStep1Color, 2), (ColorConst.BeAttackStep2Color, 4), (ColorConst.BeAttackStep1Color, 2)];

    private Routine? StartShowModelBeAttackedEffectTask;
    private Color _warnStartColor, _warnEndColor;
    private double _warnStartTime;
    private float _timeLength;

    /// <summary>The body flashes; a new hit begins anew.</summary>
    public void StartShowModelBeAttackedEffect()
    {
        StopFlash();
        StartShowModelBeAttackedEffectTask = Routines.Start(null, ShowModelBeAttackedEffect());
    }

    public IEnumerator ShowModelBeAttackedEffect()
    {
        foreach (var (color, frames) in Hit)
            for (var frame = 0; frame < frames; frame++)
            {
                ModelEffectManager.ShowSpriteColorEffect(GoCloth, color);
                yield return null;
            }
        EndModelColorEffect();
        yield return null;
    }

    public void EndModelColorEffect() => ModelEffectManager.RemoveSpriteColorEffect(GoCloth);

    /// <summary>The flat white of bodies that are drawn as sprites.</summary>
    public void ShowWhiteColor() => ModelEffectManager.ShowPuleColor(GoCloth);

    public void RemoveWhiteColor() => ModelEffectManager.RemovePuleColor(GoCloth);

    /// <summary>Lets the body flicker between two colours.</summary>
    public void StartShowWarningEffect(Color startColor, Color endColor, float timeLength)
    {
        _warnStartColor = startColor;
        _warnEndColor = endColor;
        _timeLength = timeLength;
        _warnStartTime = Clock.Time;
        Routines.Start(null, ShowWarningEffect());
    }

    public IEnumerator ShowWarningEffect()
    {
        while (Clock.Time - _warnStartTime < _timeLength && GoCloth.Exists)
        {
            ModelEffectManager.ShowSpriteColorEffect(GoCloth, new(
                Randomizer.Range(_warnStartColor.R, _warnEndColor.R), Randomizer.Range(_warnStartColor.G, _warnEndColor.G),
                Randomizer.Range(_warnStartColor.B, _warnEndColor.B), Randomizer.Range(_warnStartColor.A, _warnEndColor.A)));
            yield return null;
        }
        EndModelColorEffect();
        yield return null;
    }

    private void StopFlash()
    {
        StartShowModelBeAttackedEffectTask?.Stop();
        StartShowModelBeAttackedEffectTask = null;
    }
}
