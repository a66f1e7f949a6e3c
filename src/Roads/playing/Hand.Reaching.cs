/*
 * Turns a widget, a text link, an actor or a point on the ground into the pixel where the pointer
 * should go. Each Reach hands trip.Await a check that returns the obstacle still in the way, or
 * null once there is none, and leaves the pixel in spot. The Aim methods only look, while Reach
 * for a widget may also turn the wheel through ScrollTo, which lets frames pass.
 */
namespace Lanternvale.Roads;

// Where a press meets what is meant, or why there is no such place.
internal sealed partial class Hand
{
    private const float Patience = 5, UnitsPerTurn = 90;

    /// <summary>What never comes to rest is pressed after so many frames all the same.</summary>
    private const int RestlessFrames = 30;

    /// <param name="forDragging">Whatever lies within it will do, since drags and the wheel are handed upwards.</param>
    public Vector2 Reach(Wanted wanted, bool forDragging = false)
    {
        Vector2? before = null;
        var (spot, moved) = (Vector2.Zero, 0);
        trip.Await(Patience, () =>
        {
            if (wanted.Find() is not { } found) return wanted.WhyNotFound();
            ScrollTo(found);
            if (Aim(found, forDragging, out spot) is { } obstacle) return $"{Screen.PathOf(found)} {obstacle}";
            // The first try has nothing to compare with, so two tries must agree to within a
            // pixel. Tries that find it moving add up without being reset: 30 are refused, and the
            // 31st is taken as it is.
            var rests = before is { } last && Vector2.Distance(last, spot) < 1;
            before = spot;
            return rests || ++moved > RestlessFrames ? null : $"{Screen.PathOf(found)} does not stand still";
        });
        return spot;
    }

    /// <summary>What is in the way of a press; nothing when there is a place for it.</summary>
    public static string? Aim(SceneObject widget, bool forDragging, out Vector2 spot)
    {
        spot = default;
        if (!UIEvents.Enabled) return "cannot be pressed: the interface takes no input";
        if (Touchable.Of(widget) is not { } box) return "is dead: nothing there takes the pointer";
        if (!box.Enabled) return "is dead: it is disabled";
        if (!forDragging && !Touchable.Listens(box.Object)) return $"is dead: nobody listens to {Screen.NameOf(box.Object)}";

        // A press must meet the collider itself, but a drag may start on anything within the
        // widget, if the collider lies in it.
        var target = forDragging && box.Object.IsUnder(widget) ? widget : box.Object;
        var area = Screen.AreaOf(target);
        // Areas that do not overlap come out of Cut with their edges crossed, which IsEmpty reads
        // as nothing left.
        var seen = Screen.Cut(area, Screen.WindowOf(target));
        if (Screen.IsEmpty(seen))
            return Screen.IsEmpty(area) ? "has no size" : Screen.IsEmpty(Screen.Cut(area, Screen.Whole)) ? "is off the screen" : "lies outside its list's window";
        foreach (var tried in Screen.Spots(seen))
        {
            spot = tried;
            if (UIEvents.At(spot) is { } met && (met == target || forDragging && met.IsUnder(target))) return null;
        }
        // The middle speaks for all 49 places tried, so one cover is named even if several lie
        // there.
        return UIEvents.At(Screen.Spots(seen).First()) is { } cover ? $"is covered by {Screen.PathOf(cover)}" : "is not met by the pointer";
    }

    /// <summary>Turns the wheel once, if the widget lies outside the window of a list.</summary>
    public void ScrollTo(SceneObject widget)
    {
        // Goes from the innermost list outwards and turns one list per call; the next try of Reach
        // measures again and turns further if needed.
        for (var list = widget.Parent?.GetAbove<ScrollView>(); list != null; list = list.Object.Parent?.GetAbove<ScrollView>())
        {
            if (list.Panel is not { Clipped: true } panel) continue;
            var (window, area) = (Screen.AreaOf(panel.Transform, panel.ViewArea), Screen.AreaOf(widget));
            var (middle, aim) = (Screen.Spots(window).First(), Screen.Spots(area).First());
            var isVertical = list.Movement != ScrollMovement.Horizontal;
            // Only the middle of the widget has to be inside, and only along the way the list
            // moves.
            if (isVertical ? aim.Y > window.Y && aim.Y < window.W : aim.X > window.X && aim.X < window.Z) continue;
            if (Screen.Spots(window).Where(spot => UIEvents.At(spot) is { } met && (met == list.Object || met.IsUnder(list.Object)))
                .Take(1).ToList() is not [var over]) continue;
            // With 2 pixels to a unit, a widget 360 pixels below the middle needs 360 / 2 / 90 = 2
            // turns, which Wheel passes on as -2.
            Wheel(over, (isVertical ? middle.Y - aim.Y : aim.X - middle.X) / UIRoot.PixelsPerUnit / UnitsPerTurn);
            return;
        }
    }

    public Vector2 ReachLink(string link)
    {
        var spot = Vector2.Zero;
        trip.Await(Patience, () =>
        {
            var obstacle = $"no text has a link with \"{link}\"";
            foreach (var label in Screen.Panels.SelectMany(static panel => panel.GetAllBelow<Label>()).Where(Screen.IsShown))
            {
                if (Links.PlaceOf(label, link) is not { } place) continue;
                spot = Screen.PixelOf(place);
                var met = UIEvents.At(spot);
                // What the pointer meets must listen, and must be a direct child of the label or
                // of an object above the label.
                if (met != null && Touchable.Listens(met) && met.Parent is { } around && (around == label.Object || label.Object.IsUnder(around))) return null;
                obstacle = $"the link in {Screen.PathOf(label.Object)} " + (met == null ? "does not take the pointer" : $"is covered by {Screen.PathOf(met)}");
            }
            return obstacle;
        });
        return spot;
    }

    public Vector2 Reach(BaseDisplay actor)
    {
        var spot = Vector2.Zero;
        trip.Await(Patience, () =>
        {
            var body = Picking.Live.Find(box => box.Object.Name == actor.Key);
            if (body == null) return $"{actor.Key} has no body that can be tapped";
            string? obstacle = null;
            // Shares of the body's height, counted from its centre: on a body 2 high, 0.3 lies 0.6
            // above it. All stay within the half that the body reaches either way.
            foreach (var height in (float[])[0, 0.3f, -0.3f, 0.45f])
            {
                // The interface and the screen's edges are checked first, then whether another
                // body of the scene is met instead.
                obstacle = Aim(body.Transform.Point(body.Center + new Vector3(0, height * body.Size.Y, 0)), out spot)
                    ?? (Picking.At(Camera.Main!, spot)?.Object is var met && met == body.Object ? null : $"is behind {met?.Name}");
                if (obstacle == null) return null;
            }
            return $"{actor.Key} {obstacle}";
        });
        return spot;
    }

    public Vector2 Reach(Vector3 ground)
    {
        var spot = Vector2.Zero;
        // The height given is dropped: (3, 5, 7) is sought at (3, 0, 7).
        trip.Await(Patience, () => Aim(ground with { Y = 0 }, out spot) is { } obstacle ? $"the ground at {ground} {obstacle}" : null);
        return spot;
    }

    /// <summary>The same for a place of the scene.</summary>
    public static string? Aim(Vector3 place, out Vector2 spot)
    {
        spot = Camera.Main?.WorldToScreen(place).AsVector2() ?? default;
        if (Camera.Main == null) return "is not seen: a panel fills the screen";
        if (spot.X < 0 || spot.Y < 0 || spot.X >= Screen.Whole.Z || spot.Y >= Screen.Whole.W) return "is off the screen";
        return UIEvents.At(spot) is { } cover ? $"is covered by {Screen.PathOf(cover)}" : null;
    }
}
