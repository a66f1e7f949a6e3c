using System.Numerics;

namespace com.world.bases;

/// <summary>Lets the player turn a model in a panel by dragging, and change what it does by tapping. Templates put it on the model.</summary>
public class ModelControl : UIWidgetContainer
{
    private const int States = 3;
    private const float DegreesPerUnit = -0.5f;
    private const string Parameter = "State", Standing = "stand";

    private int state;

    /// <summary>What turns; without it the component's own object.</summary>
    public Transform? target;

    [Stored] public float speed { get; set; } = 1;

    public override void OnClick()
    {
        Choose((state + 1) % States);
        base.OnClick();
    }

    public override void OnDrag(Vector2 delta)
    {
        if (Get<ClipAnimation>()?.IsPlayingClip(Standing) == true)
        {
            UIEvents.CurrentTouch?.CancelClick();
            var turned = target ?? Transform;
            turned.LocalRotation = Quaternion.CreateFromAxisAngle(Vector3.UnitY, DegreesPerUnit * speed * delta.X * Angles.ToRadians) * turned.LocalRotation;
        }
        base.OnDrag(delta);
    }

    protected override void OnStep()
    {
        if (Input.PointerWentDown) Choose(Randomizer.Range(0, 2));
    }

    private void Choose(int next)
    {
        state = next;
        Get<Animator>()?.SetInteger(Parameter, next);
    }
}

/// <summary>Marks models whose element can change.</summary>
public class ChangeElementMode : Component;

public class ColorPreds
{
    public const string
        BLUE = "Blue",
        GREEN = "Green",
        ORANGE = "Orange",
        YELLOW = "Yellow",
        RED = "Red",
        OTHERS = "Others";
}

public class WordPreds
{
    public const string CRIT = "0", DODGE = "1", PARRAY = "2";
}
