namespace Lanternvale.Engine;

/// <summary>Draws the world as it stands: camera by camera, and for each the renderers that it sees, back to front.</summary>
public static class Painter
{
    private static readonly List<Camera> Cameras = [];
    private static readonly List<Renderer> Seen = [];

    public static void Draw()
    {
        Cameras.Clear();
        Cameras.AddRange(Camera.Live);
        StableSort.By(Cameras, static camera => camera.Depth);
        foreach (var camera in Cameras) Draw(camera);
    }

    private static void Draw(Camera camera)
    {
        Seen.Clear();
        foreach (var renderer in Renderer.Live)
            if (camera.Sees(renderer.Object.Layer)) Seen.Add(renderer);
        StableSort.By(Seen, static renderer => renderer.SortingOrder);

        var graphics = App.Graphics;
        graphics.Begin(new(camera.View, camera.Projection, camera.Target, camera.Viewport, camera.Clear, camera.ClearColor, camera.Lighting));
        foreach (var renderer in Seen)
        {
            try { renderer.CallDraw(graphics, camera); }
            catch (Exception error) { Log.Exception(error, $"drawing {renderer}"); }
        }
        graphics.End();
    }
}
