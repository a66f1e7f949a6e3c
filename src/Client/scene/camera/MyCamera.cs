using System.Numerics;

namespace com.world.bases;

/// <summary>
/// The camera of the scene: it looks down on the map from a fixed corner, eases to the size that the place asks for, and follows the player so
/// that the map's picture never leaves a gap at the edge of the screen. The other parts of the class follow, and play the camera's shows.
/// </summary>
public sealed partial class MyCamera : Component
{
    /// <summary>How far it stands from what it looks at.</summary>
    public const float Behind = 100;

    private const float PerSpeaker = 0.5f, PerTown = 0.8f, PerOther = 0.875f;
    private const float FarLayerAt = 300, SizeSpeed = 0.5f, SizeSpeedToSpeaker = 2.5f;
    private const int BehindAll = -1000;

    private static float _mainCameraSize = 4;

    /// <summary>The camera of the present scene.</summary>
    public static MyCamera? Instance { get; private set; }

    /// <summary>It follows nobody while the scene shakes.</summary>
    public static bool stopMove { get; set; }

    /// <summary>The dialog may name somebody to look at from near.</summary>
    private static Transform? Speaker =>
        NpcDialogView.Existing is { npcDisPlayTf: { Object.IsDestroyed: false } speaker } dialog && dialog.npcDisPlay != Vector3.Zero ? speaker : null;

    /// <summary>Reads the size that the present map asks for; sets the one that all sizes are shares of.</summary>
    public static float MainCameraSize
    {
        get
        {
            if (Speaker != null) return _mainCameraSize * PerSpeaker;
            var map = MapParser.Instance.MapVo;
            var share = map?.type is MapTypeConst.CITY_MAP or MapTypeConst.WILD_BOSS_MAP or MapTypeConst.MARRY_MAP_TYPE or MapTypeConst.GUILD_MAP_TYPE
                ? PerTown
                : PerOther;
            return _mainCameraSize * share * ZoomOf(map);
        }
        set => _mainCameraSize = value;
    }

    public Camera MainCamera => field ??= Object.GetOrAdd<Camera>();
    public Camera? UiCamera => Camera.ForLayer(Layers.UI);
    public Camera? ModelCamera => Camera.ForLayer(Layers.Model);

    /// <summary>Whom it follows.</summary>
    public Transform? MeTransform { get; set; }

    public bool IsRuning { get; set; }

    public float OrthographicSize { get => MainCamera.Size; set => MainCamera.Size = value; }

    private static Transform? Hero => AppMap.Instance.me?.GoBase is { IsDestroyed: false } root ? root.Transform : null;

    protected override void OnCreate() => Instance = this;

    protected override void OnDestroy()
    {
        if (Instance == this) Instance = null;
    }

    /// <summary>Begins to follow the player, whose body has just come.</summary>
    public void Init()
    {
        if (Speaker == null) MeTransform = Hero;
        DerpOrthographicSize();
        InitPos();
    }

    /// <summary>Goes to where the player will be.</summary>
    public void CreateInit(Vector3 myPosition, bool isForce)
    {
        MeTransform = null;
        DerpOrthographicSize();
        InitMap();
        Move(myPosition, true, false, isForce, 0);
    }

    /// <summary>The player has come to another map: the camera is there at once.</summary>
    public void InitPos()
    {
        toNormal();
        InitMap();
        OrthographicSize = MainCameraSize * ZoomOf(MapParser.Instance.MapVo);
        if (Speaker == null) MeTransform ??= Hero;
        if (MeTransform is { Object.IsDestroyed: false } followed) Transform.Position = followed.Position - Transform.Forward * Behind;
        IsRuning = true;
        stopMove = false;
        if ((MeTransform ?? (Speaker == null ? AppMap.Instance.me?.Controller?.Transform : null)) is { Object.IsDestroyed: false } target)
            Move(target.Position, true, false, false, 0);
    }

    /// <summary>Turns the far layer to the camera and puts it behind everything.</summary>
    public void InitMap()
    {
        _farLayer1 = MapParser.Instance.FarLayer1;
        if (_farLayer1 == null || MapParser.Instance.mapDataVo is not { } map) return;
        _farLayer1.Rotation = Transform.Rotation;
        _farLayer1.Object.Get<WorldSprite>()?.SortingOrder = BehindAll;
        _farLayer1.Position = _farLayer1.Direction(new(map.offsetX / 100f, map.offsetY / 100f, FarLayerAt));
    }

    /// <summary>One step towards the size that the place asks for.</summary>
    public void DerpOrthographicSize()
    {
        var speed = Speaker != null && MeTransform == Speaker ? SizeSpeedToSpeaker : SizeSpeed;
        OrthographicSize = float.Lerp(OrthographicSize, MainCameraSize, Math.Clamp(Clock.Delta * speed, 0, 1));
    }

    protected override void OnStep()
    {
        if (MapParser.Instance.MapVo != null) DerpOrthographicSize();
        if (!IsRuning) return;
        if (MeTransform is not { Object.IsDestroyed: false }) MeTransform = Speaker ?? Hero;
        if (MeTransform != null) Move(MeTransform.Position, true, false, false, 0);
    }

    private static float ZoomOf(SysMapVo? map) => (map?.zoom ?? 100) * 0.01f;
}
