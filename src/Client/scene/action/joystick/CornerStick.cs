using System.Numerics;

namespace com.world.bases;

/// <summary>The joystick in the corner of the scene. The main screen brings its own; until there is one, this is it.</summary>
[Unbuilt]
public static class CornerStick
{
    private static readonly Vector3 Place = new(150, 140, 0);
    private static SceneObject? corner;

    public static void Show()
    {
        if (!corner.Exists)
        {
            corner = new("corner", ViewTree.go);
            corner.Add<Anchor>().Side = Pivot.BottomLeft;
        }
        JoystickView.Instance.OpenView(corner.Transform, Place);
    }
}
