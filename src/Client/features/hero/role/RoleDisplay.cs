using System.Numerics;
using com.world.bases.consts;

namespace com.game.module.Role;

/// <summary>A folder of models.</summary>
public enum ModelType { Pet, Role, Monster, Npc, Trap, Teleport, Load }

/// <summary>A player's look in a panel. The panel owns it: it puts the root where it belongs, and disposes of it in the end.</summary>
public partial class RoleDisplay : BaseDisplay
{
    /// <summary>For <see cref="CreateRole"/>: with the weapon, or with empty hands.</summary>
    public const int Armed = 1, Unarmed = 2;

    private const float Size = 170, Tilt = -15, RunAfter = 0.5f;
    private const string Run = "run", AnyModel = "10004";

    /// <summary>Is handed the root, once, when the body is there.</summary>
    protected Action<SceneObject>? modelControl;

    private bool needSetAngles = true;
    private ClipAnimation? running;
    private Timer? runTimer;
    private SceneObject? fittedWing;

    /// <param name="roleType">The calling.</param>
    /// <param name="needSetAngles">What the callback hangs the root below is tilted, so that the figure is seen a little from above.</param>
    public void CreateRole(
        int roleType, uint weaponId, byte weaponStar, uint fashionId, byte fashionStar, uint wingId, byte wingStart,
        Action<SceneObject>? loadInitCallBack, int param = Armed, bool needSetAngles = true, uint maskId = 0, bool isshowMask = false)
    {
        if (LookOf(roleType, param == Unarmed ? 0 : weaponId, weaponStar, fashionId, fashionStar, wingId, wingStart) is not { } look) return;
        if (param == Unarmed) look.weaponUrl = look.weaponEffectUrl = null; // number 0 would bring the calling's first weapon
        if (isshowMask) look.MaskId = maskId;
        modelControl = loadInitCallBack;
        this.needSetAngles = needSetAngles;
        look.ModelLoadCallBack = LoadModelCallBack;
        SetVo(look, true);
    }

    /// <summary>Loads the template of a bare model.</summary>
    public void CreateModel(ModelType type, string id, LoadAssetFinish<SceneObject> loadInitCallBack)
    {
        var name = id == "0" ? AnyModel : id;
        AssetManager.Instance.LoadAsset($"Model/{type}/{name}/Model/{name}.assetbundle", loadInitCallBack);
    }

    /// <summary>Takes the figure out of sight.</summary>
    public void RemoveModel() => GoBase.Transform.LocalPosition = new(2000, 2000, 0);

    public void MountShowRun() => Timers.Replace(ref runTimer, RunAfter, PlayRun);

    public void PlayRun()
    {
        if (GoMount?.GetBelow<ClipAnimation>() is not { } clips || clips[Run] is not { } run) return;
        running = clips;
        SetRun();
        Timers.Replace(ref runTimer, run.Length, SetRun);
    }

    public void SetRun()
    {
        if (running.Exists) running.Play(Run);
    }

    /// <summary>A figure in a panel has nothing that moves it.</summary>
    public override void AddScript(SceneObject go)
    {
        go.SetLayer(Layers.Mode);
        go.SetParent(ViewTree.go);
        Place(go, new(Vo!.X, Vo.Y, 0), Size);
        go.SetParent(null, keepWorldPose: true);
        HandOver(go);
        if (needSetAngles && go.Exists) go.Parent?.Transform.LocalEuler = new(Tilt, 0, 0);
    }

    public virtual void LoadModelCallBack(BaseDisplay temp) => FitWing();

    public override void LoadWingCallBack(SceneObject model)
    {
        base.LoadWingCallBack(model);
        FitWing();
    }

    public override void Dispose()
    {
        modelControl = null;
        runTimer?.Cancel();
        base.Dispose();
    }

    protected static DisplayVo? LookOf(int job, uint weaponId, byte weaponStar, uint fashionId, byte fashionStar, uint wingId, byte wingStar)
    {
        if (BaseDataMgr.instance.GetSysRoleBaseInfo((uint)job) is not { } calling)
        {
            Log.Error($"there is no calling {job} to show");
            return null;
        }
        return new()
        {
            Type = DisplayType.ROLE_MODE, job = (byte)job, ModelID = calling.Model, ClothUrl = $"Model/Role/{calling.Model}/Model/{calling.Model}.assetbundle",
            WeaponId = weaponId, WeaponStar = weaponStar, fashionId = fashionId, FashionStar = fashionStar, WingId = wingId, WingStar = wingStar,
        };
    }

    protected static void Place(SceneObject root, Vector3 at, float size)
    {
        root.Transform.LocalPosition = at;
        root.Transform.LocalRotation = Quaternion.Identity;
        root.Transform.LocalScale = new(size);
    }

    protected void HandOver(SceneObject root)
    {
        var owner = modelControl;
        modelControl = null;
        owner?.Invoke(root);
    }

    /// <summary>Sparks do not grow with what they hang on: they are given the figure's size, once for each pair of wings.</summary>
    private void FitWing()
    {
        if (!GoWing.Exists || GoWing.Parent == null || GoWing == fittedWing) return;
        fittedWing = GoWing;
        ChangeEffectScale(GoWing);
    }
}
