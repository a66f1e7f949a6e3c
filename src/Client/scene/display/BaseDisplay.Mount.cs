using System.Numerics;
using com.world.bases.consts;

namespace com.world.bases;

// The mount stands where the actor is; the body follows its saddle. Whoever rides puts the weapon away.
public partial class BaseDisplay
{
    private readonly LatestModel mount = new();

    /// <summary>Mounts wait until the body has come so far.</summary>
    private bool canAddMount;

    /// <summary>The size for which the particles of this mount were last fitted; 0 before that.</summary>
    private float mountRadio;

    /// <summary>Some maps have no mounts. Panels show them all the same.</summary>
    public bool IsCheckShowMount { get; set; } = true;

    public SceneObject? GoMount { get; private set; }

    private bool IsOnForeignLegs => Vo is { ChangedBody: true, ChangedTriggerType: GameConst.CHANGE_TRIGGER_CARD_BUFF };

    private bool CanRide => (!IsCheckShowMount || MapParser.Instance.IsShowMount) && !IsOnForeignLegs;

    public void CreateMount(string? modelUrl, string? mappingUrl)
    {
        if (Spirit != null || IsCheckShowMount && !CanRide) return;
        DisposeMount(modelUrl, mappingUrl);
        if (!string.IsNullOrEmpty(modelUrl) && !string.IsNullOrEmpty(mappingUrl)) mount.Load(modelUrl, mappingUrl, LoadMountCallBack);
    }

    public void LoadMountCallBack(SceneObject model)
    {
        Dispose(GoMount);
        if (!GoBase.Exists || Vo is not { mountUrl.Length: > 0, mountMapping.Length: > 0 })
        {
            model.Destroy();
            GoMount = null;
            return;
        }
        GoMount = model;
        mountRadio = 0;
        AddMount(true);
    }

    /// <summary>Puts the rider into the saddle. With a reset the mount's particles are fitted to its size.</summary>
    public void AddMount(bool reset)
    {
        if (IsOnForeignLegs) return;
        CheckWingVisibleAndRemove();
        if (GoBase.Exists && !NoBeFind) GoCloth?.SetLayer(GoBase.Layer);
        if (!canAddMount || !GoMount.Exists || !GoBase.Exists || !GoCloth.Exists || !CanRide)
        {
            if (GoMount.Exists) GoMount.SetActive(false);
            return;
        }
        PlaceMount(GoMount);
        Ride(GoMount, GoCloth);
        FitParticles(GoMount, reset);
        GoMount.SetActive(!IsUnwanted);
        if (this is PlayerDisplay player && Vo != null)
        {
            player.ShowEffectMountStar = true;
            player.SetEffectMountStar(Vo.MountStar);
        }
        AddMountStrenEffect();
        HideRiderAtParties();
    }

    private void PlaceMount(SceneObject mount)
    {
        var scale = GoBase.Layer == Layers.Default ? mount.Transform.LocalScale : new(Vo!.MountRatio / 100f);
        HangOn(GoBase, mount, scale);
        mount.Name = Type == DisplayType.GuildTemperance ? GoCloth!.Name : "mount";
    }

    private void Ride(SceneObject mount, SceneObject body)
    {
        var seat = body.GetOrAdd<PositionFollower>();
        seat.To = Saddle?.Transform;
        if (ActionsNow is { } actions)
        {
            actions.MountAnimation = mount.GetBelow<ClipAnimation>(includeInactive: true);
            actions.MountType = Vo!.mountType;
            if (!HasOtherShape) GoOn(actions);
        }
        ShowHideWeapon(false);
        seat.Place();
        (this as PlayerDisplay)?.InitNameObj();
    }

    /// <summary>The particles take the mount's size; what they took before is undone.</summary>
    private void FitParticles(SceneObject mount, bool reset)
    {
        var scale = mount.Transform.WorldScale.X;
        var before = mountRadio > 0 ? mountRadio : 1;
        foreach (var emitter in mount.GetAllBelow<ParticleEmitter>(includeInactive: true))
        {
            if (reset)
            {
                emitter.StartSize = emitter.StartSize / before * scale;
                emitter.StartSpeed = emitter.StartSpeed / before * scale;
            }
            emitter.Restart();
        }
        mountRadio = scale;
    }

    /// <summary>Changes the mount. 0 for speed or size keeps what the record says.</summary>
    public void ChangeMount(uint mountId, byte mountGrade, uint mountSpeed = 0, uint _mountRadio = 0, bool resetReplace = false)
    {
        if (Vo is not { } vo || IsCheckShowMount && !MapParser.Instance.IsShowMount || IsOnForeignLegs) return;
        var (model, texture) = (vo.mountUrl, vo.mountMapping);
        vo.OrgMountGrade = mountGrade;
        vo.MountGrade = mountGrade;
        vo.OrgMountId = mountId;
        vo.MountId = mountId;
        if (_mountRadio != 0) vo.MountRatio = _mountRadio;
        if (mountSpeed != 0) vo.MountSpeed = mountSpeed / GameConst.PROB_FULL_F;
        if (model != vo.mountUrl || resetReplace || !GoMount.Exists && texture != vo.mountMapping) CreateMount(vo.mountUrl, vo.mountMapping);
        else if (texture != vo.mountMapping) ChangeMountModeTex(vo.mountMapping);
    }

    public void ChangeMountModeTex(string? murl)
    {
        if (!GoMount.Exists || string.IsNullOrEmpty(murl)) return;
        mount.Retexture(GoMount, murl, null);
        AddMount(true);
    }

    /// <summary>Takes the mount away. The rider gets off, unless the next one is named.</summary>
    public void DisposeMount(string? modelUrl, string? mappingUrl)
    {
        var isNextNamed = !string.IsNullOrEmpty(modelUrl) && !string.IsNullOrEmpty(mappingUrl);
        if (GoMount.Exists)
        {
            (this as PlayerDisplay)?.ShowEffectMountStar = false;
            DropMount();
            if (GoCloth.Exists) GoCloth.Transform.Position = GoBase.Transform.Position;
            if (!isNextNamed) GetOff();
        }
        mount.Forget();
        if (isNextNamed) return;
        ShowHideWeapon(true);
        CheckWingVisibleAndRemove();
    }

    private void GetOff()
    {
        GoCloth?.Get<PositionFollower>()?.Destroy();
        if (ActionsNow is { } actions)
        {
            actions.MountAnimation = null;
            GoOn(actions);
        }
        (this as PlayerDisplay)?.InitNameObj();
    }

    /// <summary>The same action, as it looks on or off the mount.</summary>
    private static void GoOn(ActionMgr actions) => actions.SetImmediately(actions.State == ActionState.RUN ? "run" : "idel");

    /// <summary>At parties only the mounts are seen.</summary>
    private void HideRiderAtParties()
    {
        if (MapParser.Instance.IsPartyMap && GoMount is { IsDestroyed: false, ActiveSelf: true }) GoCloth?.SetLayer(Layers.Transparent);
    }

    private void DropMount()
    {
        mount.Forget();
        DisposeMountStrenEffect();
        Dispose(GoMount);
        GoMount = null;
    }

    /// <summary>Another body has bones of its own.</summary>
    public void ResetMountPoint() => TransWeaponBack = TransWeaponHand = TransWingBack = TransMaskBack = null;
}
