using System.Numerics;

namespace Lanternvale.Engine.UI;

public delegate void UpdateHandler(UIFollowTarget follower);

/// <summary>Keeps an interface object over the place where a camera shows something of the world. It hides while that is off screen.</summary>
public class UIFollowTarget : Component
{
    private static readonly Vector3 _farAwayPos = new(-1000, 0, 0);
    private bool mIsVisible;

    public Transform? target;
    /// <summary>Shows the target; found by its layer when not set.</summary>
    public Camera? gameCamera;
    /// <summary>Shows the follower; found by its layer when not set.</summary>
    public Camera? uiCamera;
    /// <summary>Keeps the follower hidden wherever its target is.</summary>
    public bool disableIfInvisible;
    /// <summary>Called after each placing.</summary>
    public UpdateHandler? handler;

    public void SetVisible(bool visible)
    {
        mIsVisible = visible;
        foreach (var child in Object.Children) child.SetActive(visible);
    }

    /// <summary>Places the follower now. It does so by itself after the steps of every frame.</summary>
    public void Place()
    {
        if (target == null || target.Object.IsDestroyed) { Object.Destroy(); return; }
        if (!FindCamera(ref gameCamera, target.Object.Layer)) return;

        var seen = gameCamera!.WorldToViewport(target.Position);
        var isVisible = !disableIfInvisible && (seen.Z > 0 || gameCamera.Orthographic) && seen is { X: > 0 and < 1, Y: > 0 and < 1 };
        if (isVisible != mIsVisible) SetVisible(isVisible);
        if (isVisible)
        {
            if (!FindCamera(ref uiCamera, Object.Layer)) return;
            var depth = uiCamera!.WorldToViewport(Transform.Position).Z;
            Transform.Position = uiCamera.ViewportToWorld(seen with { Z = depth });
            handler?.Invoke(this);
        }
        else Transform.Position = _farAwayPos;
        OnUpdate(isVisible);
    }

    protected virtual void OnUpdate(bool visible) { }

    protected override void OnStart()
    {
        if (target == null)
        {
            Log.Error("Expected to have 'target' set to a valid transform");
            Enabled = false;
            return;
        }
        FindCamera(ref gameCamera, target.Object.Layer);
        FindCamera(ref uiCamera, Object.Layer);
        SetVisible(false);
    }

    protected override void OnLateStep() => Place();

    private static bool FindCamera(ref Camera? camera, int layer)
    {
        if (!camera.Exists) camera = Camera.ForLayer(layer);
        return camera != null;
    }
}
