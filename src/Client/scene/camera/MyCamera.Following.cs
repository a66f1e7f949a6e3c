using System.Numerics;

namespace com.world.bases;

// Following, and the edges of the map.
public sealed partial class MyCamera
{
    private const float
        Speed = 3,
        SpeedToSpeaker = 2,
        Step = 0.6f,
        AnchorAt = 500,
        PixelsPerUnit = 100;

    private Transform? _farLayer1;

    /// <summary>Whom it followed at the last step, at what size and in what shape of window; the zero vector lets the next step work anew.</summary>
    private Vector3 mePosition;
    private float tempOrthographicSize, tempAspect;

    /// <summary>Where it wants to be, and where the edge of the map held it last.</summary>
    private Vector3 cameraPositon, lastPoint;

    public void Reset() => mePosition = Vector3.Zero;

    /// <summary>
    /// One step towards a place; true when there is nothing left to do. Centred, it leaves the edges of the map alone; forced, it is there at
    /// once, lifted by a height.
    /// </summary>
    public bool Move(Vector3 position, bool isLerp, bool center, bool force, float jumpY)
    {
        if (stopMove && !force) return false;
        TurnFarLayer();
        if (!force && cameraPositon.IsNear(Transform.Position) && mePosition.IsNear(position)
            && tempOrthographicSize == OrthographicSize && tempAspect == MainCamera.Aspect) return true;

        mePosition = position;
        tempOrthographicSize = OrthographicSize;
        tempAspect = MainCamera.Aspect;
        cameraPositon = position - Transform.Forward * Behind;
        Transform.Position = NextPlace(isLerp, force, jumpY);
        if (_farLayer1 == null || center) mePosition = Vector3.Zero;
        else KeepInside(_farLayer1);
        PlaceAnchor();
        return false;
    }

    private void TurnFarLayer()
    {
        if (_farLayer1 is not { Object.IsDestroyed: false }) _farLayer1 = MapParser.Instance.FarLayer1;
        _farLayer1?.Rotation = Transform.Rotation;
    }

    private Vector3 NextPlace(bool isLerp, bool force, float jumpY)
    {
        var at = Transform.Position;
        if (Vector3.DistanceSquared(at, cameraPositon) < 0.00001f) return cameraPositon;
        if (force) return cameraPositon + Vector3.UnitY * jumpY;
        var speed = Speaker != null && MeTransform == Speaker ? SpeedToSpeaker : Speed;
        return isLerp ? at.Blend(cameraPositon, Clock.Delta * speed) : at.Towards(cameraPositon, Step);
    }

    /// <summary>
    /// Where the picture ends within the screen, the camera is moved back; a picture smaller than the screen lies at its left and lower edge.
    /// Held at an edge, the camera counts as being where it wants to be.
    /// </summary>
    private void KeepInside(Transform picture)
    {
        var (size, middle) = (MapParser.Instance.MapWh, MainCamera.WorldToScreen(picture.Position));
        var pixels = 2 * PixelsPerUnit * OrthographicSize / MainCamera.PixelHeight;
        var dx = Overhang(middle.X * pixels - size.X / 2, size.X, pixels * MainCamera.PixelWidth);
        var dy = Overhang(middle.Y * pixels - size.Y / 2, size.Y, 2 * PixelsPerUnit * OrthographicSize);
        if (dx == 0 && dy == 0) return;
        Transform.Position += (Transform.Right * dx + Transform.Up * dy) / PixelsPerUnit;
        if (lastPoint.IsNear(Transform.Position)) cameraPositon = lastPoint;
        lastPoint = Transform.Position;
    }

    /// <summary>How far a picture that begins at some place must be moved to cover the view, along one side.</summary>
    private static float Overhang(float begin, float length, float view) =>
        length <= view || begin > 0 ? begin : begin + length < view ? begin + length - view : 0;

    private void PlaceAnchor()
    {
        if (MapParser.Instance.CameraTransform is not { Object.IsDestroyed: false } anchor) return;
        var middle = new Vector3((int)MainCamera.PixelWidth / 2, (int)MainCamera.PixelHeight / 2, 0);
        anchor.Position = MainCamera.ScreenToWorld(middle) + Transform.Forward * AnchorAt;
    }
}
