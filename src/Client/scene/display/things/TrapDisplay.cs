/*
 * Sets up a trap from its SysTrapVo row: SetVo scales the object, and AddScript adds a controller,
 * the effect, the name, the angle and the clip. A TrapController is added just for traps that need
 * one; it receives the record, the base controller and, once loaded, the effect object. Effect,
 * name and clip come after a delay, so their callbacks check that their target is still there.
 * Dispose lets go of the TrapController before the base cleans up.
 */
using System.Collections;
using System.Numerics;

namespace com.world.bases;

/// <summary>A trap, or something else on the map that waits for whoever comes near: seen as a model or as an effect.</summary>
public partial class TrapDisplay : ActionDisplay
{
    private const float Milliseconds = 1000;

    public TrapController? trapController { get; private set; }

    public TrapVo? GetTrapVo() => Vo as TrapVo;

    private SysTrapVo? Row => GetTrapVo()?.SysTrapVo;

    public override void SetVo(DisplayVo vo, bool reset)
    {
        // The base is told to reset whatever the caller passed. The scale that follows is a
        // percentage: a model_radio of 120 gives 1.2.
        base.SetVo(vo, true);
        if (Row is { } row) GoBase.Transform.LocalScale = new(row.model_radio * 0.01f);
    }

    public override void AddScript(SceneObject go)
    {
        // A body that already has a controller is left alone, so running this again adds no second
        // effect or name.
        if (go.Get<BaseControler>() != null || Row is not { } row) return;
        var controler = Control(go.Add<BaseControler>());
        if (GetTrapVo() is { NeedControlScript: true } trap)
        {
            // This has to stand before AddDisplay, because EffectCreateCallback hands the effect
            // to trapController and drops it while that is null.
            trapController = go.GetOrAdd<TrapController>();
            trapController.trapVo = trap;
            trapController.SetCenterController(controler);
        }
        if (row.type is 1 or 2 or 4 or 5) AddDisplay(go);
        BoxCollider = GoCloth?.Get<BoxCollider>();
        if (row.show_name) controler.StartRoutine(showName());
        GoCloth?.Transform.LocalScale = Vector3.One;
        GoBase.Transform.Rotation = Angles.FromEuler(new(0, row.angle, 0));
        var clips = GoCloth?.Get<ClipAnimation>();
        Timers.After(1, () => { if (clips.Exists) clips.Play(row.action); });
    }

    /// <summary>Shows the trap as an effect.</summary>
    public void AddDisplay(SceneObject go)
    {
        // The row gives the delay in milliseconds and the effect takes seconds, so 1500 becomes
        // 1.5.
        if (Row is { } row)
            EffectMgr.Instance.CreateSkillEffect(new()
            {
                URL = UrlUtils.GetMainEffectUrl($"{row.res}"), Target = go, NeedCache = true, AutoDestroy = true,
                CreatedCallback = EffectCreateCallback, DelayTime = row.delay / Milliseconds,
            }, checkCache: false, exec: false);
    }

    public void EffectCreateCallback(SceneObject? obj)
    {
        if (obj != null) trapController?.SetEffectObject(obj);
    }

    public IEnumerator showName()
    {
        yield return Wait.Seconds(1);
        // The trap may have been disposed of during the wait, hence the second look at Controller.
        if (Controller != null) Controller.GoName = HudView.Instance?.AddItem(Row?.name ?? "", PointAt("name", 0).Transform, HudView.Type.Npc, 18);
    }

    public override void Dispose()
    {
        trapController?.Dispose();
        trapController = null;
        base.Dispose();
    }
}
