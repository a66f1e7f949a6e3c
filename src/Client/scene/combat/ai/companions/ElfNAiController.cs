using System.Numerics;

namespace com.world.bases;

/// <summary>The elf glides after its master, flutters about while the hero stands, and shows off now and then.</summary>
public partial class ElfNAiController : Component
{
    private const float
        moveLerp = 0.8f,
        dispe = 2.5f,
        Spheretime = 8,
        disrandom = 2,
        sp = 0.04f,
        Arrived = 0.1f,
        TrailPause = 0.5f;
    private const int Tries = 20;

    private double uishowtime = 10, nextWander;
    private Timer? trailShows;

    /// <summary>Where it flutters to.</summary>
    private Vector3 vecrandom;

    [NotStored] public ElfNVo? m_ElfNVo;
    [NotStored] public BaseControler? baseControler;
    [NotStored] public ActionMgr? m_actionMgr;

    protected override void OnStep()
    {
        if (m_actionMgr is not { IsDestroyed: false, animation: { } clips } || m_ElfNVo?.m_MasterDisplay is not { GoCloth.IsDestroyed: false } master) return;
        if (!MapParser.Instance.IsZiFuFight && Follower.IsLeftBehind(Transform, master.GoBase.Transform)) JumpTo(master.Place);
        else if (Clock.Time > uishowtime) ShowOff(clips);
        else
        {
            if (!clips.IsPlayingClip(ActionState.NAME_UISHOW)) clips.Play(ActionState.NAME_IDLE);
            if (Vector3.Distance(Transform.Position, master.Place) > dispe) GlideTo(master.Place);
            else if (AppMap.Instance.me?.Controller is ActionControler { IsWalking: false }) Wander(master.Place);
            else nextWander = Clock.Time + Spheretime;
        }
    }

    /// <summary>The trail is put out meanwhile, or it would draw a line across the map.</summary>
    private void JumpTo(Vector3 master)
    {
        var trail = m_ElfNVo!.ElfNInfo is { } row ? baseControler?.Me?.GoCloth?.Find(row.bone_path) : null;
        trail?.SetActive(false);
        vecrandom = Transform.Position = Ground.FreeNear(master) is { } free ? free with { Y = Transform.Position.Y } : master;
        Timers.Replace(ref trailShows, TrailPause, () =>
        {
            if (trail.Exists) trail.SetActive(true);
        });
    }

    private void ShowOff(ClipAnimation clips)
    {
        uishowtime = Clock.Time + Randomizer.Range(10, 30);
        clips.Stop();
        clips.Play(ActionState.NAME_UISHOW);
    }

    private void GlideTo(Vector3 master)
    {
        Transform.Face(master);
        vecrandom = Transform.Position;
        Transform.Position = Vector3.Lerp(vecrandom, master, moveLerp * Clock.Delta);
    }

    private void Wander(Vector3 master)
    {
        if (vecrandom == Vector3.Zero || Clock.Time > nextWander)
        {
            nextWander = Clock.Time + Spheretime;
            vecrandom = (master + FarOffset()) with { Y = Randomizer.Range(1f, 2f) };
            Transform.Face(vecrandom);
        }
        var way = vecrandom - Transform.Position;
        if (way.Length() > Arrived) Transform.Position += Ground.Unit(way) * sp;
    }

    /// <summary>A place about the master that lies well away from another one drawn first, if chance allows.</summary>
    private static Vector3 FarOffset()
    {
        Vector3 first = Draw(), offset = Draw();
        for (var i = 1; i < Tries && Ground.Distance(first, offset) < disrandom; i++) offset = Draw();
        return offset;

        static Vector3 Draw() => Randomizer.PointOnSphere() * Randomizer.Range(1f, 2f);
    }
}

/// <summary>The spellbook hangs below its master's elf, or at the shoulder of a master who has none.</summary>
public partial class SpellbookAiController : AiControllerBase
{
    private static readonly Vector3 Below = new(0, -0.2f, 0), Shoulder = new(0.7f, 1.3f, -0.3f);

    [NotStored] public SpellbookVo? m_SpellbookVo;
    [NotStored] public BaseControler? baseControler;
    [NotStored] public ActionMgr? m_actionMgr;

    protected override void OnLateStep()
    {
        if (m_SpellbookVo?.m_MasterDisplay?.m_ElfNDisplay?.GoBase is { IsDestroyed: false, Transform: var elf })
        {
            Transform.Position = elf.Position + Below;
            Transform.Rotation = elf.Rotation;
        }
        else if (m_SpellbookVo?.m_MasterDisplay?.GoBase is { IsDestroyed: false, Transform: var master })
        {
            Transform.Position = master.Position + Vector3.Transform(Shoulder, master.Rotation);
            Transform.Rotation = master.Rotation;
        }
    }
}
