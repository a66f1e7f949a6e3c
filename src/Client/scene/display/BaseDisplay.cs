using System.Numerics;

namespace com.world.bases;

/// <summary>
/// An actor as it is seen: a root in the scene with a body, and what the body wears. The other parts of the class load the body and put
/// on its weapon, wing, mask, mount and fashion. Give it a record with <see cref="SetVo"/>; end it with <see cref="Dispose()"/>.
/// </summary>
public partial class BaseDisplay
{
    public BaseDisplay() => GoBase = new(GetType().Name);

    public DisplayVo? Vo { get; protected set; }

    /// <summary>The root of all that is seen of the actor. It no longer exists when the actor has left the scene.</summary>
    public SceneObject GoBase { get; }

    /// <summary>What moves the actor. It comes with the first body.</summary>
    public BaseControler? Controller { get; set; }

    /// <summary>The actor takes part in the scene.</summary>
    public bool IsUsing { get; set; }

    /// <summary>Nobody can find the actor or aim at it.</summary>
    public bool NoBeFind { get; set; }

    /// <summary>A monster that is still being born is left alone.</summary>
    public bool IsBorning { get; set; }

    public virtual string SortingLayer => "Player";

    public int Type => Vo?.Type ?? 0;

    public string Key => Vo?.Key ?? "";

    public DisplayVo? GetVo() => Vo;

    public T? GetMeVoByType<T>() where T : DisplayVo => Vo as T;

    public T? GetMeByType<T>() where T : BaseDisplay => this as T;

    public ActionDisplay? GetActionDisplayType() => this as ActionDisplay;

    /// <summary>The record of the player at this client.</summary>
    protected bool IsMe => Vo == MeVo.instance;

    /// <summary>
    /// Shows another record. With a reset the body and all that it wears are loaded anew; what moves the actor goes only with its record.
    /// </summary>
    public virtual void SetVo(DisplayVo vo, bool reset)
    {
        if (reset)
        {
            if (vo != Vo) DropController();
            ResetWhileNew();
        }
        Vo = vo;
        if (GoBase.Exists) GoBase.Transform.Position = new(vo.X, 0, vo.Y);
        vo.UpdateWeaponFlow = UpdateWeaponGlow;
        if (reset)
        {
            CreateMode(vo.ClothUrl);
            CreateWeapon(vo.weaponUrl, vo.weaponEffectUrl);
            CreateWing(vo.wingModelUrl, vo.wingMapping);
            CreateMount(vo.mountUrl, vo.mountMapping);
            CreateMask(vo.maskModelUrl, vo.maskMapping);
        }
        CheckHide();
    }

    /// <summary>Makes the object ready for another body: nothing of the last one stays.</summary>
    public virtual void ResetWhileNew()
    {
        StopBuild();
        TakeOff();
        ParkBody();
        Vo = null;
        IsUsing = true;
    }

    /// <summary>The actor leaves the scene for good. Body and weapon are kept for others who look alike.</summary>
    public virtual void Dispose()
    {
        if (!GoBase.Exists) return;
        Vo?.ModelLoadCallBack = null;
        StopBuild();
        StopFlash();
        AppMap.Instance.remove(this, false);
        IsUsing = false;
        TakeOff();
        DropController();
        ParkBody();
        GoBase.Destroy();
    }

    public static void Dispose(SceneObject? target)
    {
        if (target.Exists) target.Destroy();
    }

    /// <summary>The actor rests as a whole until another of its kind is needed.</summary>
    public void AddMonCacheDispose()
    {
        Vo?.ModelLoadCallBack = null;
        StopBuild();
        StopFlash();
        IsUsing = false;
        (this as MonsterDisplay)?.HideMonsterNickName();
        Controller?.AddMonCacheDispose();
    }

    /// <summary>Gives the root what moves the actor. Called when the body is there, also for every later one, which it then moves.</summary>
    public virtual void AddScript(SceneObject go) => Control(go.GetOrAdd<BaseControler>());

    protected T Control<T>(T controler) where T : BaseControler
    {
        Controller = controler;
        controler.Me = this;
        return controler;
    }

    /// <summary>
    /// Ends what moved the actor. The root bears nothing else, but for the partner's seat, so whatever is left there goes too:
    /// the next body never finds a second set.
    /// </summary>
    protected virtual void DropController()
    {
        if (Controller == null) return;
        foreach (var part in GoBase.Components.ToArray())
            if (part is BaseControler controler) controler.Dispose();
        foreach (var part in GoBase.Components.ToArray())
            if (part is not FollowLovePlayer) part.Destroy();
        Controller = null;
    }

    /// <summary>Takes everything off that the body wears or rides.</summary>
    private void TakeOff()
    {
        DisposeFashionStrenEffect();
        DisposeWeaponStrenEffect();
        DropWeapon();
        DropWing();
        DropMask();
        DropMount();
        showWeapon = true;
    }

    /// <summary>A point of the actor that others follow. There is only one of each name.</summary>
    internal SceneObject PointAt(string name, float height)
    {
        var point = GoBase.Find(name) ?? new SceneObject(name, GoBase);
        point.Transform.LocalPosition = new(0, height, 0);
        return point;
    }

    /// <summary>Hangs an object below another; what its pose in the world was is now its pose there.</summary>
    public static void Relation(SceneObject child, SceneObject? parent)
    {
        if (!parent.Exists) return;
        var position = child.Transform.Position;
        var rotation = child.Transform.Rotation;
        var scale = child.Transform.WorldScale;
        child.SetParent(parent);
        child.Transform.LocalPosition = position;
        child.Transform.LocalRotation = rotation;
        child.Transform.LocalScale = scale;
    }

    /// <summary>Hangs a part on a bone, exactly there and on the bone's layer.</summary>
    private void HangOn(SceneObject bone, SceneObject part, Vector3 scale)
    {
        part.SetParent(bone);
        part.Transform.LocalPosition = Vector3.Zero;
        part.Transform.LocalRotation = Quaternion.Identity;
        part.Transform.LocalScale = scale;
        part.SetLayer(bone.Layer);
        Fade(part);
    }

    /// <summary>What is put on is seen as faintly as the actor is just now.</summary>
    private void Fade(SceneObject part)
    {
        if (Controller is { CurAlpha: < 1 and var alpha }) ModelEffectManager.ChangeAlpha(part, alpha);
    }

    /// <summary>Vectors are values here: the copy is the vector itself.</summary>
    public Vector3 Clone(Vector3 vector) => vector;

    // Steps that scripts may fill

    public virtual void SetAction(int actionType) { }
    public void InitSortingOrder() { }
    public void SetSortingOrder(bool isFirst) { }
    public void SetStandClothGoPosition() { }
}
