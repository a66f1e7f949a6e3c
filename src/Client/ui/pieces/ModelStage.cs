using System.Numerics;

namespace com.game.Public.UICommon;

/// <summary>How a model stands on a stage.</summary>
/// <param name="Scale">Interface units for one of the model's; 0 makes it as large as the stage has room for.</param>
/// <param name="Angle">180 faces the player.</param>
/// <param name="Height">Above the floor.</param>
public sealed record StagePose(float Scale = 0, float Angle = 180, float Height = 0)
{
    /// <summary>To the right of the stand.</summary>
    public float Aside { get; init; }

    /// <summary>Degrees forwards and sideways.</summary>
    public float Tilt { get; init; }
    public float Lean { get; init; }
}

/// <summary>
/// Shows one model between the widgets of a panel, to be turned by dragging: the piece "stage". A model that arrives after another
/// was chosen is dropped, and the stage is cleared when its view closes.
/// </summary>
public sealed class ModelStage : Component
{
    private const string Idle = "idel";
    private readonly LatestModel latest = new();
    private readonly StagedRenderers renderers = new();
    private SceneObject? turntable;
    private Timer? acting;

    /// <summary>What stands here or is on its way, and what is to follow its arrival.</summary>
    private object? subject;
    private Action<SceneObject>? arrived;

    /// <summary>Where the model's feet are.</summary>
    [Stored] public SceneObject Stand { get; set; }

    /// <summary>The model is drawn just above this widget, and fitted into it.</summary>
    [Stored] public Widget Backdrop { get; set; }

    /// <summary>None until it has arrived.</summary>
    public SceneObject? Model { get; private set; }

    public BaseDisplay? Display { get; private set; }

    /// <summary>As the player has turned the model; none stands here facing the player.</summary>
    public float Angle => turntable?.Transform.LocalEuler.Y ?? new StagePose().Angle;

    /// <summary>What stands here already stays as the player has turned it.</summary>
    public void Show(string modelUrl, string? textureUrl = null, StagePose? pose = null, Action<SceneObject>? shown = null)
    {
        arrived = shown;
        if (Equals(subject, (modelUrl, textureUrl, pose)))
        {
            if (Model.Exists) shown?.Invoke(Model);
            return;
        }
        Begin();
        subject = (modelUrl, textureUrl, pose);
        latest.Load(modelUrl, textureUrl, model =>
        {
            Place(model, pose);
            if (model.GetBelow<ClipAnimation>() is { } clips && clips.Clips.Any(static clip => clip.Name == Idle)) clips.Play(Idle);
            arrived?.Invoke(model);
        });
    }

    /// <summary>A monster, mount or companion by the model and print of its row.</summary>
    public void ShowMonster(object model, object print, StagePose? pose = null, Action<SceneObject>? shown = null) =>
        Show(DisplayCreater.ModelUrl("Monster", model), DisplayCreater.TextureUrl("Monster", model, print), pose, shown);

    /// <summary>A monster by its row, which also says how much larger than others it is.</summary>
    /// <param name="size">The scale of a monster of usual size; 0 fits it to the stage.</param>
    public void StandMonster(uint monsterId, float size = 0, Color? tint = null, float angle = 180, Action<SceneObject>? shown = null)
    {
        if (BaseDataMgr.instance.getSysMonsterVo(monsterId) is not { } row)
        {
            Clear();
            return;
        }
        var body = UrlUtils.monsterModeUrl($"{row.res}", row.model_url);
        var print = UrlUtils.monsterMappingUrl($"{row.res}", row.print, row.model_url);
        Show(body, print, new(size * row.model_radio / 100, angle), model =>
        {
            if (tint is { } color) Tint(color);
            shown?.Invoke(model);
        });
    }

    public void Tint(Color color) => ModelEffectManager.ShowSpriteColorEffect(Model, color);

    /// <summary>For something that the player lacks. It ends when the model leaves the stage.</summary>
    public void Grey(bool isGrey)
    {
        if (!Model.Exists) return;
        foreach (var body in Model.GetAllBelow<MeshRenderer>(includeInactive: true)) body.Material.Grey = isGrey ? 1 : 0;
    }

    /// <summary>The model does something, and then stands idle again.</summary>
    public void PlayOnce(string clip)
    {
        if (Model?.GetBelow<ClipAnimation>() is not { } clips || clips.Clips.FirstOrDefault(one => one.Name == clip) is not { } deed) return;
        clips.Play(clip);
        Timers.Replace(ref acting, deed.Length, () => clips.Play(Idle));
    }

    public void ShowRole(
        int job, uint weapon = 0, uint fashion = 0, uint wing = 0, byte weaponStar = 0, uint mask = 0, StagePose? pose = null,
        byte fashionStar = 0, byte wingStar = 0) =>
        Show(ready =>
        {
            var role = new RoleDisplay();
            role.CreateRole(job, weapon, weaponStar, fashion, fashionStar, wing, wingStar, ready, needSetAngles: false, maskId: mask, isshowMask: mask != 0);
            return role;
        }, pose);

    /// <summary>Any actor with all that it wears, which the stage owns from now on.</summary>
    /// <param name="create">Makes the display, which hands its root to the callback when its body is there.</param>
    public void Show(Func<Action<SceneObject>, BaseDisplay> create, StagePose? pose = null, Action<SceneObject>? shown = null)
    {
        Begin();
        var isWanted = latest.Ask();
        Display = create(root =>
        {
            if (!isWanted()) return;
            root.Transform.LocalScale = Vector3.One;
            Place(root, pose);
            if (Display != null) shown?.Invoke(root);
        });
        if (Model != null) shown?.Invoke(Model); // it was there at once
    }

    public void Clear()
    {
        latest.Forget();
        acting?.Cancel();
        Grey(false);
        renderers.Release();
        Display?.Dispose();
        turntable?.Destroy();
        Display = null;
        Model = null;
        turntable = null;
        subject = null;
    }

    protected override void OnLateStep()
    {
        if (turntable != null) renderers.Keep(turntable, Stand.Layer, Backdrop);
    }

    protected override void OnDestroy() => Clear();

    private void Begin()
    {
        Lifetime.Around(Object)?.AtEnd(this, Clear);
        Clear();
    }

    private void Place(SceneObject model, StagePose? pose)
    {
        pose ??= new();
        turntable ??= new("turntable", Stand);
        Get<DragToRotate>()?.Target = turntable.Transform;
        Model = model;
        model.SetParent(turntable);
        model.Transform.LocalPosition = Vector3.Zero;
        model.Transform.LocalRotation = Quaternion.Identity;
        foreach (var collider in model.GetAllBelow<BoxCollider>(includeInactive: true)) renderers.SwitchOff(collider);
        var table = turntable.Transform;
        table.LocalPosition = new(pose.Aside, pose.Height, 0);
        table.LocalEuler = new(pose.Tilt, pose.Angle, pose.Lean);
        table.LocalScale = new(pose.Scale > 0 ? pose.Scale : FittingScale(model, table, pose.Height));
    }

    /// <summary>As large as it can be without touching the top or, however it is turned, the sides.</summary>
    private float FittingScale(SceneObject model, Transform table, float raised)
    {
        const float headroom = 0.82f, largest = 260;
        var (tall, wide) = (0.01f, 0.01f);
        foreach (var body in model.GetAllBelow<MeshRenderer>(includeInactive: true)) // a role is hidden until it is dressed
            foreach (var vertex in body.Mesh?.Vertices ?? [])
            {
                var at = table.InversePoint(body.Transform.Point(vertex.Position));
                tall = Math.Max(tall, at.Y);
                wide = Math.Max(wide, new Vector2(at.X, at.Z).Length());
            }
        var top = Stand.Transform.InversePoint(Backdrop.WorldCorners.TopLeft).Y - raised;
        return Math.Min(largest, Math.Min(headroom * top / tall, Backdrop.Width / 2f / wide));
    }
}
