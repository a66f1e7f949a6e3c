/*
 * Checks how the on-screen stick turns a dragged knob into a direction and how its base follows
 * the finger. The constructor nests outer, base, joystick and button, with PadJoystick on the
 * innermost. A test imitates a drag in a fixed order: OnPress(true), move the knob, SetPosition,
 * then OnPress(false). PadJoystick.IsPressed is static and shared by all sticks.
 */
using System.Numerics;
using com.world.bases;
using Lanternvale.Engine;

namespace Lanternvale.Tests.Scene;

public class JoystickTests
{
    private readonly SceneObject outer = new("outer");
    private readonly PadJoystick stick;

    public JoystickTests()
    {
        Headless.Start();
        outer = new("outer");
        var knob = new SceneObject("button", new SceneObject("joystick", new SceneObject("base", outer)));
        stick = knob.Add<PadJoystick>();
        stick.radius = 50;
        App.Step();
    }

    /// <summary>
    /// The base sits two levels above the knob.
    /// </summary>
    private Vector3 Base => stick.Transform.Parent!.Parent!.LocalPosition;

    /// <summary>
    /// With a radius of 50, a pull of 30 stays inside and leaves the base alone. A pull of 100 is
    /// 50 too far: the knob is held at 50 and the base moves the other 50. A pull of 500 still
    /// moves the base by only 50. The direction has length 1, or is zero when the knob is not
    /// moved.
    /// </summary>
    [Theory]
    [InlineData(30, 0, 30, 0, 0, 0, 1, 0)]
    [InlineData(0, -100, 0, -50, 0, -50, 0, -1)]      // twice as far takes the base along
    [InlineData(0, -500, 0, -50, 0, -50, 0, -1)]      // but never more than one radius at once
    [InlineData(0, 0, 0, 0, 0, 0, 0, 0)]
    public void The_knob_stays_in_its_circle(float x, float y, float knobX, float knobY, float baseX, float baseY, float wayX, float wayY)
    {
        stick.OnPress(true);
        stick.Transform.LocalPosition = new(x, y, 0);
        stick.SetPosition();
        Assert.Equal((new Vector3(knobX, knobY, 0), new Vector3(baseX, baseY, 0), new Vector2(wayX, wayY)), (stick.Transform.LocalPosition, Base, stick.position));
        stick.OnPress(false);
        Assert.Equal((Vector3.Zero, Vector3.Zero, Vector2.Zero, false), (stick.Transform.LocalPosition, Base, stick.position, PadJoystick.IsPressed));
    }

    [Theory]
    [InlineData(false, 175, 150)]
    [InlineData(true, 245, 220)]
    public void A_stick_is_dragged_only_so_far(bool isBattle, float mostX, float mostY)
    {
        stick.IsBattleJoystick = isBattle;
        stick.OnPress(true);
        // One call moves the base by at most a radius, so it takes several to reach the limit; 20
        // are plenty.
        for (var i = 0; i < 20; i++)
        {
            stick.Transform.LocalPosition = new(300, 300, 0);
            stick.SetPosition();
        }
        // In battle mode the outermost object travels instead of the base, and its limits are 70
        // larger on both axes.
        Assert.Equal(new(mostX, mostY, 0), isBattle ? outer.Transform.LocalPosition : Base);
        outer.SetActive(false);
        Assert.False(PadJoystick.IsPressed); // it went away under the finger
    }

    [Fact]
    public void Nobody_holds_a_stick_that_is_switched_off()
    {
        stick.Enabled = false;
        stick.Transform.Parent!.Parent!.LocalPosition = new(9, 9, 0);
        stick.OnPress(true);
        Assert.False(PadJoystick.IsPressed);
        // A release still puts the base back from (9, 9) to its middle, though the press before it
        // was ignored.
        stick.OnPress(false);
        Assert.Equal(Vector3.Zero, Base);
    }
}
