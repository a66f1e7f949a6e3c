using System.Numerics;

namespace Lanternvale.Engine.UI;

/// <summary>
/// The top of the interface. Everything below it is laid out in interface units: the window always shows at least 960 by 640
/// of them, in proportion, whatever its size. Brings the cameras of the interface's layers, which see two world units from
/// bottom to top.
/// </summary>
public sealed class UIRoot : Component
{
    public const int DesignWidth = 960, DesignHeight = 640;

    /// <summary>What the window shows, in interface units.</summary>
    public static Vector2 ViewSize
    {
        get
        {
            var aspect = (float)App.Graphics.Width / App.Graphics.Height;
            var height = Math.Max(DesignHeight, DesignWidth / aspect);
            return new(height * aspect, height);
        }
    }

    /// <summary>How many pixels of the window one interface unit takes.</summary>
    public static float PixelsPerUnit => App.Graphics.Height / ViewSize.Y;

    /// <summary>The length of one interface unit in the world.</summary>
    public static float UnitSize => 2 / ViewSize.Y;

    /// <summary>Makes an interface root with its cameras.</summary>
    public static UIRoot Create(string name = "uiroot")
    {
        var root = new SceneObject(name) { Layer = Layers.UI };
        return root.Add<UIRoot>();
    }

    protected override void OnCreate()
    {
        FitWindow();
        UIEvents.Reset();
        AddCamera("ui camera", 10, Layers.UI);
        AddCamera("viewport camera", 30, Layers.Viewport);
        AddCamera("top camera", 40, Layers.TopUI);
    }

    /// <summary>The interface hears of the input before anything below it steps.</summary>
    protected override void OnStep()
    {
        FitWindow();
        UIEvents.Step();
    }

    protected override void OnDestroy() => UIEvents.Reset();

    private void FitWindow() => Transform.LocalScale = new(UnitSize);

    private void AddCamera(string name, int depth, int layer)
    {
        if (Object.Find(name) != null) return;
        var camera = new SceneObject(name, Object) { Layer = layer }.Add<Camera>();
        camera.Transform.Position = Transform.Position - new Vector3(0, 0, 50);
        camera.Depth = depth;
        camera.Mask = Layers.Mask(layer);
        camera.Far = 200;
    }
}
