namespace com.game.module.main;

/// <summary>Hides a label while its line is outside a band of the screen; for long lists of chat lines.</summary>
public sealed class PanelHide : Component
{
    private Camera? gameCamera;
    private bool hasStarted;

    public Label? label;

    /// <summary>From 0 at the foot of the screen to 1 at its top.</summary>
    public float minY, maxY;

    public bool visible { get; private set; }

    protected override void OnLateStep()
    {
        // A new line has not found its place in its first frame.
        if (!hasStarted)
        {
            hasStarted = true;
            return;
        }
        gameCamera ??= Camera.ForLayer(Object.Layer);
        visible = gameCamera?.WorldToViewport(Transform.Position).Y is { } y && y >= minY && y <= maxY;
        label?.Object.SetActive(visible);
    }
}
