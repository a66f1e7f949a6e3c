using System.Numerics;

namespace com.world.bases;

/// <summary>The guardian sprite glides after its master as on a short leash.</summary>
public partial class GuardBaseController : Component
{
    private const float dis = 1, Slack = 0.1f, moveLerp = 2.8f;

    [NotStored] public GuardVo? guardVo;
    [NotStored] public BaseControler? baseControler;
    [NotStored] public ActionMgr? actionMgr;

    protected override void OnStep()
    {
        if (guardVo?.MasterDisplay is not { GoCloth.IsDestroyed: false } master) return;
        var leash = Transform.Position - master.Place;
        var isTaut = leash.Length() > dis + Slack;
        actionMgr?.SetState(isTaut ? ActionState.RUN : ActionState.IDLE);
        if (!isTaut) return;
        var goal = master.Place + Vector3.Normalize(leash) * dis;
        Transform.LookAt(goal);
        Transform.Position = Vector3.Lerp(Transform.Position, goal, moveLerp * Clock.Delta);
    }
}

/// <summary>The glow of a companion's body: as large as the body is, and out when it is not wanted.</summary>
public partial class GuardEffectControler : Component
{
    private readonly List<(ParticleEmitter Light, float Size, float Speed)> Particles = [];
    private float scale;
    private bool visible = true;

    protected override void OnCreate()
    {
        foreach (var light in Object.GetAllBelow<ParticleEmitter>(includeInactive: true))
        {
            light.Stop();
            Particles.Add((light, light.StartSize, light.StartSpeed));
        }
        SetVisible(visible);
    }

    public void SetVisible(bool value)
    {
        visible = value;
        foreach (var (light, _, _) in Particles) light.Object.SetActive(value);
    }

    protected override void OnStep()
    {
        var now = MathF.Round(Transform.WorldScale.X, 2);
        if (now == scale) return;
        scale = now;
        foreach (var (light, size, speed) in Particles)
        {
            light.Clear();
            light.StartSize = size * scale;
            light.StartSpeed = speed * scale;
            light.Restart();
        }
    }
}
