/*
 * Loads wings, hangs them on the back bone, and decides whether they and their light are seen.
 * CreateWing starts the load, LoadWingCallBack keeps the model, and AddWing attaches it once the
 * body exists, linking its animation to the body's actions. ChangeWing picks the cheapest way to a
 * new look: a load, a texture or just the light. CheckWingVisible judges map, spirit and mount,
 * and AddMount and DisposeMount ask for that check again.
 */
using System.Numerics;

namespace com.world.bases;

// Wings hang on the back. Most mounts leave no room for them.
public partial class BaseDisplay
{
    private const string WingBone = Chest + "wing_back";

    private readonly LatestModel wing = new();

    public SceneObject? GoWing { get; protected set; }
    public SceneObject? TransWingBack { get; private set; }

    /// <summary>The light of awakened wings is wanted.</summary>
    public bool IsShowWingEffect
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            ShowWingEffect(value);
        }
    } = true;

    public void CreateWing(string? modelUrl, string? mappingUrl)
    {
        DropWing();
        if (!string.IsNullOrEmpty(modelUrl) && !string.IsNullOrEmpty(mappingUrl)) wing.Load(modelUrl, mappingUrl, LoadWingCallBack);
    }

    public virtual void LoadWingCallBack(SceneObject model)
    {
        Dispose(GoWing);
        if (!GoBase.Exists)
        {
            model.Destroy();
            return;
        }
        GoWing = model;
        if (!GoCloth.Exists) model.SetActive(false); // it waits for the back
        AddWing();
        // AddWing may have dropped the wings for want of a bone; ShowWingEffect then finds none
        // and returns null.
        ShowWingEffect(IsShowWingEffect);
    }

    public void AddWing()
    {
        if (!GoWing.Exists || !GoCloth.Exists) return;
        TransWingBack ??= GoCloth.Find(WingBone);
        if (TransWingBack == null)
        {
            DropWing();
            return;
        }
        // Wings keep their own scale, unlike masks and weapons, which are hung with a scale of
        // one.
        HangOn(TransWingBack, GoWing, GoWing.Transform.LocalScale);
        if (ActionsNow is { } actions)
        {
            actions.WingAnimation = GoWing.GetBelow<ClipAnimation>(includeInactive: true);
            // Without a record, job 1 is assumed.
            actions.WingRole = Vo?.job ?? 1;
            actions.WingPlay();
        }
        CheckWingVisibleAndRemove();
    }

    /// <summary>Changes the wings, only their texture, or only whether they are awakened.</summary>
    public void ChangeWing(uint wingId, byte wingStar, bool resetReplace = false)
    {
        if (Vo is not { } vo) return;
        var (model, texture) = (vo.wingModelUrl, vo.wingMapping);
        vo.OrgWingId = wingId;
        vo.WingId = wingId;
        vo.WingStar = wingStar;
        // The record already holds the new wings, but a changed body does not get them now.
        if (vo.ChangedBody) return;
        // The texture differs and no wings are there to take it, so the model must be loaded even
        // if its address is the same.
        var isOnItsWay = !GoWing.Exists && texture != vo.wingMapping;
        if (model != vo.wingModelUrl || resetReplace || isOnItsWay) CreateWing(vo.wingModelUrl, vo.wingMapping);
        else if (texture == vo.wingMapping) ShowWingEffect(IsShowWingEffect);
        else ChangeWingModeTex(vo.wingMapping, _ => ShowWingEffect(IsShowWingEffect));
    }

    public virtual void ChangeWingModeTex(string? murl, Action<Texture?>? callback = null)
    {
        if (GoWing.Exists && !string.IsNullOrEmpty(murl)) wing.Retexture(GoWing, murl, callback);
    }

    /// <summary>Shows the light of the wings if they are awakened, and answers it; nothing for wings without one.</summary>
    public SceneObject? ShowWingEffect(bool show)
    {
        if (Vo == null || !GoWing.Exists || GoWing.Find("wing_effect") is not { } light) return null;
        // Both the wish and the awakened state, judged from wing id and star, are needed.
        var isShown = show && DisplayCreater.getWingAwakenEffectId(Vo.WingId, Vo.WingStar);
        light.SetActive(isShown);
        // Every emitter on the wings is switched along with the light, including those outside it.
        foreach (var emitter in GoWing.GetAllBelow<ParticleEmitter>(includeInactive: true)) emitter.Object.SetActive(isShown);
        return light;
    }

    public bool CheckWingVisible()
    {
        if (MapParser.Instance.IsMarryMap || isSpirit) return false;
        // Wings are hidden for a mount whose record says is_wing is false. A mount without a
        // record, or a map that shows no mounts, leaves them visible.
        if (!MapParser.Instance.IsShowMount || BaseDataMgr.instance.Find<SysMount>(Vo?.MountId ?? 0) is not { is_wing: false }) return true;
        // On such a mount, wings still show if their wardrobe record has is_show_anyway.
        return BaseDataMgr.instance.Find<SysWardrobeVo>(Vo!.WingId) is { is_show_anyway: true };
    }

    public void CheckWingVisibleAndRemove()
    {
        if (GoWing.Exists) GoWing.SetActive(CheckWingVisible());
    }

    /// <summary>What the body does.</summary>
    private ActionMgr? ActionsNow => GoCloth?.Get<ActionMgr>() ?? Controller?.ACTControler;

    private void DropWing()
    {
        // Forgets the load as well as the model, since new wings may still be on their way.
        wing.Forget();
        Dispose(GoWing);
        GoWing = null;
    }
}
