using com.world.bases.consts;

namespace com.world.bases;

/// <summary>How an actor takes a hit. This one only flashes.</summary>
public partial class BeAttackedControllerBase : Component
{
    private const int CopyStiffens = 3000, SlowFrames = 25;
    private const float BeforeBody = 3, Chest = 0.55f;

    [NotStored] public ActionControler? meController;

    public virtual void BeAttacked(ActionVo actionVo) { }

    /// <summary>The flash, and the skill's sparks in front of the body. A slow machine does without.</summary>
    public virtual void ShowBeAttackedEffect(ActionVo actionVo)
    {
        var quality = SystemSettingMode.Instance.GameQuality;
        if (quality == SystemSettingMode.GAME_QUALITY_BAD || quality == SystemSettingMode.GAME_QUALITY_FILTER && Main.FPS < SlowFrames) return;
        if (meController?.Me is not { } me) return;
        me.StartShowModelBeAttackedEffect();
        if (me.GoCloth is not { IsDestroyed: false } body || MyCamera.Instance is not { IsDestroyed: false } eye) return;
        EffectMgr.Instance.ShowBeAttackedEffect(actionVo, body.Transform.Position - eye.Transform.Forward * BeforeBody, Transform.Rotation, Chest);
    }

    /// <summary>
    /// Whether a hit makes the actor flinch and holds it for a moment. Every such hit hardens it; when it is quite hard it shakes the next one off,
    /// is safe for a moment and begins anew.
    /// </summary>
    public bool CheckHurtStiff(uint skillId, bool isFollow)
    {
        if (BaseDataMgr.instance.GetSysSkillBaseVo(skillId) is not { } skill || meController is not { } me || me.GetMeVo() is not { } vo) return false;
        var (chance, now) = (isFollow ? CopyStiffens : skill.stiff_pro, (float)Clock.Time);
        if (chance == 0 || now <= me.StiffProtectEndTime) return false;

        var kind = vo is MonsterVo { Type: DisplayType.MONSTER } monster ? monster.MonsterVO : null;
        if (vo.stiffOpp >= Global.MAX_STIFF_OPP)
        {
            if (vo.Type == DisplayType.ROLE || kind != null) vo.stiffOpp = (uint)(kind?.stiff_opp ?? Global.ROLE_STIFF_OPP);
            me.StiffProtectEndTime = now + Global.STIFF_PROTECT_TIME;
            return false;
        }
        if (MathUtils.Random() > chance) return false;

        vo.stiffOpp += Global.ADD_STIFF_OPP;
        var milliseconds = kind?.stiff_time ?? (float)Global.ROLE_STIFF_TIME;
        me.ACTControler?.speed = milliseconds > 0 ? Global.HIT_CLIP_FRAME_TIME / milliseconds : 1;
        me.bStiff = true;
        me.StiffEndTime = now + milliseconds / 1000;
        return true;
    }
}
