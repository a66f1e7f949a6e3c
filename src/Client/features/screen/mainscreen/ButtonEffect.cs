using System.Numerics;

namespace com.game.module.main;

/// <summary>
/// Holds one interface effect on a widget. However often it is asked for, it is loaded and shown once; another takes its place. It is drawn
/// among the widgets, and rests while its host is faded or scrolled out of sight.
/// </summary>
public sealed class ButtonEffect : Component
{
    /// <summary>The ring around a button that wants to be clicked.</summary>
    public static readonly Look Glow = new(EffectId.UI_FIRST_PAY, new(0, 5, 0));

    private readonly StagedRenderers renderers = new();
    private SceneObject? shown;
    private Widget? ground;
    private Panel? panel;
    private Look? wanted;

    /// <param name="Unit">Most effects are made for a unit of half the screen's height, some for that of the interface.</param>
    public sealed record Look(string Id, Vector3 Place = default, string Name = "effect", float Width = 1, float Unit = 320);

    /// <param name="id">None for no effect.</param>
    public static void Show(SceneObject host, string? id, float unit) =>
        host.GetOrAdd<ButtonEffect>().Set(!string.IsNullOrEmpty(id), new(id ?? "", Name: id ?? "", Unit: unit));

    public void Set(bool isOn, Look look)
    {
        if ((isOn ? look : null) == wanted) return;
        wanted = isOn ? look : null;
        shown?.Destroy();
        shown = null;
        if (isOn) Load(look);
    }

    /// <summary>Plays it from its beginning, which it does whenever it comes into sight.</summary>
    public void Replay() => shown?.SetActive(false);

    protected override void OnLateStep()
    {
        const float mostCutOff = 12;
        if (shown == null) return;
        ground ??= Object.GetBelow<Widget>() ?? Object.GetAbove<Widget>()!;
        panel ??= Panel.Above(Object)!;
        var isSeen = panel.FinalAlpha > 0.5f && (!panel.Clipped || DistanceFromMiddle(panel) < (panel.ClipSize.Y - ground.Height) / 2 + mostCutOff);
        shown.SetActive(isSeen);
        if (isSeen) renderers.Keep(shown, Object.Layer, ground);
    }

    private float DistanceFromMiddle(Panel window) =>
        MathF.Abs(window.Transform.InversePoint(Transform.Position).Y - window.ClipCenter.Y - window.ClipOffset.Y);

    private void Load(Look look)
    {
        var url = UrlUtils.GetUIEffectUrl(look.Id);
        AssetManager.Instance.LoadAsset<SceneObject>(url, template =>
        {
            if (template == null && wanted == look) wanted = null; // whoever asks again has it tried again
            if (template == null || wanted != look || shown != null || IsDestroyed) return;
            shown = SceneObject.Copy(template, Object);
            shown.SetActive(false);
            shown.Name = look.Name;
            CommonEffectControler.DoGameObject(shown, url);
            shown.Transform.LocalPosition = look.Place;
            shown.Transform.LocalScale = new Vector3(look.Width, 1, 1) * look.Unit;
        });
    }
}
