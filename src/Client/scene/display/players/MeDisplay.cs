using com.game.module.Collect;
using com.game.module.Role;

namespace com.world.bases;

/// <summary>The player at this client. Taps never find it, and it stays when the scene changes.</summary>
public partial class MeDisplay : PlayerDisplay
{
    private const string FootLight = "20022", Dust = "20058", Replaced = "Replace";

    /// <summary>The dust behind the runner's feet.</summary>
    private static SceneObject? effectRun;
    private SceneObject? _footEffect;
    private bool wantsFootEffect;

    private bool IsOnFoot => !GoMount.Exists;

    /// <summary>Every record is shown from the beginning.</summary>
    public override void SetVo(DisplayVo vo, bool reset) => base.SetVo(vo, true);

    public override void AddScript(SceneObject root)
    {
        if (GoesOnIn(touchable: false)) return;
        Equip<MeControler, MeAiController>(touchable: false);
        Listen(GetVo(), MyDataUpdate);
    }

    public void ResetSkillController()
    {
        if (!GoBase.Exists || Controller == null) return;
        AddSkills(Controller);
        Controller.ActionEventController?.SkillController = Controller.SkillController;
    }

    /// <summary>A story begins: the player stands still.</summary>
    public void StopAI()
    {
        if (Controller == null) return;
        Controller.AiController?.SetAi(false);
        (Controller.AiController as MeAiController)?.SetHalfAi2(value: false, updateValue: false);
        Controller.ACTControler?.SetState(ActionState.IDLE);
    }

    public void ClearController() => (Controller as MeControler)?.Clear();

    public override void ChangeDire(int dire)
    {
        var before = CurDire;
        base.ChangeDire(dire);
        if (CurDire != before && MapParser.Instance.NeedSyn) RoleMode.Instance.SendStatuChange();
    }

    public override void Death()
    {
        base.Death();
        if (CollectMode.Instance.IsCollecting()) CollectMode.Instance.CollectOut();
    }

    public override SceneObject? InitNameObj()
    {
        if (effectRun.Exists) effectRun.SetActive(IsOnFoot);
        return base.InitNameObj();
    }

    /// <summary>Puts the player's own things back on where a scene had swapped them for others.</summary>
    public void ResetReplaceSkin()
    {
        if (Controller == null || Vo is not { } vo || !Controller.Object.Children.Any(static part => part.Tag == Replaced)) return;
        ChangeFashion(vo.fashionId, vo.FashionStar, resetReplace: true);
        ChangeWeapon(vo.WeaponId, vo.WeaponStar, resetReplace: true);
        ChangeWing(vo.WingId, vo.WingStar, resetReplace: true);
        ChangeMount(vo.MountId, vo.MountGrade, resetReplace: true);
        ChangeMask(vo.MaskId, resetReplace: true);
    }

    // ---- at the feet --------------------------------------------------------------------------------------------------

    public void ShowFootEffect()
    {
        wantsFootEffect = true;
        if (_footEffect.Exists) _footEffect.SetActive(true);
        else AssetManager.Instance.LoadAsset<SceneObject>(UrlUtils.GetMainEffectUrl(FootLight), LoadFootEffectBack);
    }

    /// <summary>The light may have been put out, or lit by an earlier load, before this one came.</summary>
    public void LoadFootEffectBack(SceneObject? footObject)
    {
        if (footObject == null || !GoBase.Exists || _footEffect.Exists) return;
        _footEffect = SceneObject.Copy(footObject, GoBase);
        _footEffect.SetActive(wantsFootEffect);
    }

    public void HiddenFootEffect()
    {
        wantsFootEffect = false;
        if (_footEffect.Exists) _footEffect.SetActive(false);
    }

    public void SetEffectRun() =>
        AssetManager.Instance.LoadAsset<SceneObject>(UrlUtils.GetMainEffectUrl(Dust), loaded => effectLoadComplete(loaded, this));

    public static void effectLoadComplete(SceneObject? go, MeDisplay? me)
    {
        if (go == null || me is not { GoBase.IsDestroyed: false }) return;
        Dispose(effectRun);
        effectRun = SceneObject.Copy(go, me.GoBase);
        CommonEffectControler.DoGameObject(effectRun, UrlUtils.GetMainEffectUrl(Dust));
        effectRun.SetActive(me.IsOnFoot);
    }

    /// <summary>Gets off the mount without waiting for the server's word.</summary>
    public void Dismount()
    {
        if (Vo is not { MountId: not 0 and var mount }) return;
        MountControl.Instance.MountRide(mount, 0);
        ChangeMount(0, 0);
    }
}
