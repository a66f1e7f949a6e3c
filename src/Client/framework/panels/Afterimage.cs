using System.Numerics;

namespace com.game.Public.core;

/// <summary>Takes the touches that were meant for a panel which has just gone by itself, unless another window has come since.</summary>
internal sealed class Afterimage : Component
{
    private double until;
    private IView[] before = [];

    public static void Leave(SceneObject panel, float seconds)
    {
        var image = new SceneObject("afterimage", panel.Parent) { Layer = panel.Layer };
        image.Add<Panel>().Depth = panel.Get<Panel>()?.Depth ?? 0;
        var afterimage = image.Add<Afterimage>();
        afterimage.until = Clock.RealTime + seconds;
        afterimage.before = [.. ViewManager.openViewList];
        foreach (var touchable in panel.GetAllBelow<BoxCollider>()) Copy(touchable, image);
    }

    protected override void OnStep()
    {
        if (Clock.RealTime >= until || ViewManager.IsReadingBeside(before)) Object.Destroy();
    }

    private static void Copy(BoxCollider touchable, SceneObject image)
    {
        var corner = image.Transform.InversePoint(touchable.Transform.Point(touchable.Center - touchable.Size / 2));
        var opposite = image.Transform.InversePoint(touchable.Transform.Point(touchable.Center + touchable.Size / 2));
        var copy = image.Add<BoxCollider>();
        copy.Center = (corner + opposite) / 2;
        copy.Size = Vector3.Abs(opposite - corner);
    }
}
