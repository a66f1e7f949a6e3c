using System.Numerics;

namespace com.world.bases;

/// <summary>A joystick for scenes without the main screen. It appears under the finger, wherever its area is touched.</summary>
public sealed partial class JoystickView : BaseView<JoystickView>
{
    [Child("range")] private Button btnRange;
    [Child("joystick/button")] private Button btnJoystick;

    private PadJoystick joystick;
    private Transform tfParent;
    private Vector3 lastPos, pos;
    private Transform? parent;

    /// <summary>Holds the panel at its place: the stick moves the panel itself about.</summary>
    private SceneObject? holder;

    public override string url => "UI/Joystick/Joystick.assetbundle";
    public override ViewLayer layerType => ViewLayer.NoneLayer;
    public override bool waiting => false;

    /// <summary>Without a place the joystick does not open.</summary>
    public override void OpenView() { }

    public void OpenView(Transform parent, Vector3 pos)
    {
        this.parent = parent;
        this.pos = pos;
        base.OpenView();
    }

    public void SetRangeActive(bool value) => btnRange.SetActive(value);

    protected override void Init()
    {
        joystick = btnJoystick.Object.GetOrAdd<PadJoystick>();
        tfParent = btnJoystick.Transform.Parent!;
        lastPos = tfParent.LocalPosition;
        btnRange.onPress = onRangeClick;
        btnRange.onDrag = onRangeDrag;
    }

    protected override void HandleAfterOpenView()
    {
        if (parent is not { Object.IsDestroyed: false } || gameObject is not { } panel) return;
        if (!holder.Exists) holder = new("joystick", parent.Object);
        holder.SetParent(parent.Object);
        holder.Transform.LocalPosition = pos;
        panel.SetParent(holder);
        panel.Transform.LocalPosition = default;
    }

    public override void Update()
    {
        if (AppMap.Instance.me?.Controller is MeControler hero) hero.MoveDirAngle = PadJoystick.IsPressed ? joystick.position : default;
    }

    private void onRangeClick(SceneObject go, bool pressed)
    {
        var touch = pressed ? UIEvents.CurrentTouch : null;
        if (touch != null && Camera.ForLayer(Layers.UI) is { } camera)
            tfParent.LocalPosition = transform!.InversePoint(camera.ScreenToWorld(new(touch.Position, 0))) with { Z = lastPos.Z };
        joystick.OnPress(touch != null);
        if (touch == null) tfParent.LocalPosition = lastPos;
        btnJoystick.SetHighLightState(touch != null);
    }

    private void onRangeDrag(SceneObject go, Vector2 delta) => joystick.OnDrag(delta);
}
