using System.Numerics;

namespace Lanternvale.Engine;

/// <summary>
/// Draws the world as it stands: camera by camera, and for each the renderers that it sees. Solid ones go first and from the front,
/// which spares painting what they hide; the others follow from the back.
/// </summary>
public static class Painter
{
    private static readonly List<Camera> Cameras = [];
    private static readonly List<Renderer> Seen = [];
    private static readonly List<Place> Order = [];
    private static readonly List<Renderer> Queued = [], Following = [];
    private static int _nextQueued;

    /// <summary>Where a renderer comes in a camera's drawing.</summary>
    private readonly record struct Place(int SortingOrder, Stage Stage, float Turn, int Index) : IComparable<Place>
    {
        public int CompareTo(Place other)
        {
            var by = SortingOrder.CompareTo(other.SortingOrder);
            if (by == 0) by = Stage - other.Stage;
            if (by == 0) by = Turn.CompareTo(other.Turn);
            return by != 0 ? by : Index.CompareTo(other.Index);
        }
    }

    private enum Stage { Placeless, Solid, SeeThrough }

    /// <summary>How often the world has been drawn.</summary>
    public static int Drawings { get; private set; }

    public static void Draw()
    {
        Drawings++;
        foreach (var renderer in Renderer.Live) renderer.IsSeen = false;
        Cameras.Clear();
        Cameras.AddRange(Camera.Live);
        StableSort.By(Cameras, static camera => camera.Depth);
        foreach (var camera in Cameras) Draw(camera);
    }

    private static void Draw(Camera camera)
    {
        var (view, projection) = (camera.View, camera.Projection);
        Choose(camera, new(view * projection), view);

        var graphics = App.Graphics;
        graphics.Begin(new(view, projection, camera.Target, camera.Viewport, camera.Clear, camera.ClearColor, camera.Lighting));
        foreach (var place in Order) Draw(Seen[place.Index], graphics, camera);
        DrawQueued(int.MaxValue, graphics, camera);
        graphics.End();
    }

    /// <summary>Draws what waits for its turn between the widgets, up to a queue number.</summary>
    internal static void DrawQueued(int upTo, IGraphics graphics, Camera camera)
    {
        while (_nextQueued < Queued.Count && Queued[_nextQueued].Queue <= upTo) Draw(Queued[_nextQueued++], graphics, camera);
        var isFirst = true;
        for (var i = 0; i < Following.Count; i++)
        {
            if (!Following[i].OverWidget!.IsDrawnBefore(upTo)) continue;
            if (isFirst) graphics.ForgetDepth(); // a figure in the window behind cuts nothing off
            isFirst = false;
            Draw(Following[i], graphics, camera);
            Following.RemoveAt(i--);
        }
    }

    private static void Draw(Renderer renderer, IGraphics graphics, Camera camera)
    {
        try { renderer.CallDraw(graphics, camera); }
        catch (Exception error) { Log.Exception(error, $"drawing {renderer}"); }
    }

    private static void Choose(Camera camera, Sight sight, Matrix4x4 view)
    {
        Seen.Clear();
        Order.Clear();
        Queued.Clear();
        Following.Clear();
        _nextQueued = 0;
        foreach (var renderer in Renderer.Live)
        {
            if (!camera.Sees(renderer.Object.Layer)) continue;
            var (center, radius) = renderer.Reach;
            if (radius > 0 && !sight.Reaches(center, radius)) continue;
            renderer.IsSeen = true;
            if (renderer.OverWidget != null) { Following.Add(renderer); continue; }
            if (renderer.Queue > 0) { Queued.Add(renderer); continue; }
            var distance = Vector3.Transform(center, view).Z;
            var (stage, turn) = radius <= 0 ? (Stage.Placeless, 0) : renderer.IsSolid ? (Stage.Solid, distance) : (Stage.SeeThrough, -distance);
            Order.Add(new(renderer.SortingOrder, stage, turn, Seen.Count));
            Seen.Add(renderer);
        }
        Order.Sort();
        StableSort.By(Queued, static renderer => renderer.Queue);
    }
}
