using System.Collections;
using System.Numerics;
using com.world.bases.consts;

namespace com.world.bases;

// The body. It is loaded, taken over, and then dressed part by part, one in a frame, so that a crowd that arrives costs no frame much.
public partial class BaseDisplay
{
    /// <summary>Looks like a beginner, whatever its record says.</summary>
    private const int PlainMonster = 900002;

    private static readonly IWaitable AtOnce = Wait.Until(static () => true);

    private readonly LatestModel body = new();
    private readonly UsedAddress model = new(), modelTexture = new();

    /// <summary>Where the present body came from; the one that is on its way may come from elsewhere.</summary>
    private string bodyUrl = "";
    private Routine? CreateVoTask;
    private SceneObject? PendingCloth;

    public SceneObject? GoCloth { get; private set; }

    /// <summary>The actor has been built once.</summary>
    public bool isCreatedModeSucced { get; protected set; }

    /// <summary>The body is a fight spirit's, and whether that one bears a weapon.</summary>
    protected bool isSpirit, isSpiritWeapon;

    public bool modelLoaded { get => model.IsUsed; set => model.IsUsed = value; }
    public bool modelMLoaded { get => modelTexture.IsUsed; set => modelTexture.IsUsed = value; }

    public virtual void CreateMode(string? url)
    {
        isSpirit = false;
        isSpiritWeapon = false;
        var isPlain = Vo is MonsterVo { MonsterVO.id: PlainMonster };
        LoadBody(isPlain ? DisplayCreater.ModelUrl("Role", 100001) : url, isPlain ? DisplayCreater.TextureUrl("Role", 100001, 100001000) : Vo?.Mapping);
    }

    protected void LoadBody(string? url, string? texture)
    {
        StopBuild();
        model.Url = url;
        modelTexture.Url = texture;
        body.Load(url, texture, LoadModelCallBack, BodyMissing);
    }

    /// <summary>There is no such body.</summary>
    protected virtual void BodyMissing() { }

    public void LoadModelCallBack(SceneObject model)
    {
        StopBuild();
        if (!GoBase.Exists)
        {
            model.Destroy();
            return;
        }
        PendingCloth = model;
        CreateVoTask = Routines.Start(null, LoadModelCallBackRoutine(model));
    }

    /// <summary>Behind the loading view nobody waits for the next frame.</summary>
    private static object? NextStep => StartLoadingView.Existing is { IsOpened: true } ? AtOnce : null;

    private IEnumerator LoadModelCallBackRoutine(SceneObject model)
    {
        yield return null;
        if (!GoBase.Exists || !model.Exists)
        {
            Dispose(model);
            yield break;
        }
        Adopt(model);
        yield return NextStep;

        if (!GoBase.Exists || !model.Exists) yield break;
        TakeActions(model);
        Relation(model, GoBase);
        Fade(model);
        yield return NextStep;

        if (!GoBase.Exists) yield break;
        if (Type == DisplayType.MONSTER && this is MonsterDisplay monster) yield return monster.YieldAddScript(GoBase);
        else AddScript(GoBase);

        foreach (var step in (Action[])[AddHiddenShadow, AddWeapon, AddMask, AddFirstMount, AddWeaponStrenEffect, AddFashionStrenEffect, addOthersAfterLoadModel, Finish])
        {
            yield return NextStep;
            if (!GoBase.Exists) yield break;
            step();
        }
    }

    private void Adopt(SceneObject model)
    {
        if (GoCloth.Exists)
        {
            FreeBody();
            GoCloth.Destroy();
        }
        modelMLoaded = true;
        modelLoaded = true;
        GoCloth = model;
        PendingCloth = null;
        bodyUrl = this.model.Url ?? "";
        model.Name = Key;
        model.SetActive(false);
    }

    private void AddHiddenShadow()
    {
        AddFootShadow();
        ShowFootShadow(false);
    }

    private void AddFirstMount()
    {
        AddWing();
        canAddMount = true;
        AddMount(true);
    }

    /// <summary>All is on: the actor is shown, and whoever waited for it hears of it.</summary>
    private void Finish()
    {
        var isFirst = !isCreatedModeSucced;
        if (isFirst && Vo != null && Controller is not ActionControler { IsWalking: true }) Pos(Vo.X, Vo.Y); // who has set out stays on the way
        SetSortingOrder(true);
        var isShown = !IsUnwanted || MapControl.isCityMap; // in a city the whole root is hidden
        GoCloth?.SetActive(isShown);
        ShowFootShadow(isShown);
        if (isFirst) Vo?.ModelLoadCallBack?.Invoke(this);
        Controller?.ShowBuffEffect();
        if (!GoCloth.Exists) return;
        GoCloth.Transform.LocalPosition = Vector3.Zero;
        GoCloth.Get<PositionFollower>()?.Place();
        Enable = GoBase.ActiveInWorld;
        (Vo as BaseRoleVo)?.CheckFlagLimit();
        if (this is PlayerDisplay { Controller.GoName: null, playerVo: { FightSpirit: null } } player) PlayerMgr.InitPlayerHud(player);
        CreatedModeSucced();
        isCreatedModeSucced = true;
    }

    /// <summary>The actor is complete; also after each later change of the body.</summary>
    public virtual void CreatedModeSucced() { }

    /// <summary>The body is on, and so is all that everybody has.</summary>
    public virtual void addOthersAfterLoadModel() { }

    /// <summary>Gives the body another texture.</summary>
    public void ChangeModeTex(string? murl, Action<Texture?>? callback = null)
    {
        if (!GoCloth.Exists || string.IsNullOrEmpty(murl)) return;
        modelTexture.Url = murl;
        modelMLoaded = true;
        body.Retexture(GoCloth, murl, callback);
    }

    /// <summary>What must stay loaded for this actor, as it goes to another map.</summary>
    public List<AssetBundleLoader> GetResourceUrls()
    {
        string?[] urls = Vo == null ? []
            : [Vo.ClothUrl, Vo.Mapping, Vo.weaponUrl, Vo.weaponEffectUrl, Vo.wingModelUrl, Vo.wingMapping == "0" ? null : Vo.wingMapping, Vo.mountUrl, Vo.mountMapping];
        return [.. from url in urls where !string.IsNullOrEmpty(url)
                   select new AssetBundleLoader(AssetManager.getAssetBundleLoaderPath(url), url, typeof(EngineObject), cache: true, asynLoad: false)];
    }

    private void StopBuild()
    {
        CreateVoTask?.Stop();
        Dispose(PendingCloth);
        CreateVoTask = null;
        PendingCloth = null;
    }

    /// <summary>Keeps the body for the next actor that looks alike, and gives back what was in use.</summary>
    private void ParkBody()
    {
        body.Forget();
        if (GoCloth.Exists)
        {
            FreeBody();
            AssetManager.Instance.AddGCache(bodyUrl, GoCloth);
        }
        GoCloth = null;
        modelLoaded = false;
        modelMLoaded = false;
    }

    /// <summary>Takes from the body what belongs to this actor alone.</summary>
    private void FreeBody()
    {
        EffectMgr.Instance.ClearFoTarget(GoCloth!);
        GoCloth!.Get<PositionFollower>()?.Destroy();
        GoCloth.Get<ActionMgr>()?.Destroy();
        Controller?.ACTControler = null;
        if (_footShadowObject.Exists && _footShadowObject.IsUnder(GoCloth)) _footShadowObject.Destroy();
        ResetMountPoint();
    }
}
