using com.game.module.Copy;
using com.world.bases.consts;

namespace com.world.bases;

/// <summary>
/// Takes what happens during the clips to whom it concerns. It sits on the model; the action tables call its methods by their names. What
/// follows the end of a death is in the other part of the class.
/// </summary>
public partial class ActionEventController : Component
{
    private int loopNum;

    /// <summary>What the actor casts with. From then on the body stands and runs as town and shape ask for.</summary>
    public SkillController? SkillController
    {
        get;
        set
        {
            field = value;
            MeControler = value?.MeController;
            if (MeControler?.Me?.Vo is { } vo) ChooseClips(vo);
        }
    }

    /// <summary>What moves the actor.</summary>
    public ActionControler? MeControler { get; private set; }

    private void ChooseClips(DisplayVo vo)
    {
        var kind = vo is { Type: DisplayType.NPC, NpcUseRoleMode: true } ? DisplayType.ROLE : vo.Type;
        var isOther = vo is { ChangedBody: true, ChangedTargetType: not 0 } or PlayerVo { FightSpirit: not null };
        Get<ActionMgr>()?.CheckIsShowCityState(kind, MapParser.Instance.MapVo?.type ?? MapTypeConst.NONE_MAP, true, isOther ? 2 : 0);
    }

    // ---- called from clips -------------------------------------------------------------------------------------------

    /// <summary>A blow lands; the number counts the blows of the skill.</summary>
    public void CheckDamanage(int attNum)
    {
        if (SkillController is { CanExeCheckDamage: true } skills) skills.CheckDamage(attNum);
    }

    /// <summary>The skill is let go.</summary>
    public void ShowActionEffect(int value) => SkillController?.ShowEffect();

    public void ShowFootShadow(int show)
    {
        MeControler?.Me?.ShowFootShadow(show != 0);
        MeControler?.Me?.SetFashionEffectVisible(show != 0);
    }

    /// <summary>With 1 nobody finds the actor, as during a leap; with anything else it can be seen again.</summary>
    public void NoBeFind(int NoBefind)
    {
        if (MeControler?.Me is not { } seen) return;
        seen.NoBeFind = NoBefind == 1;
        if (!seen.NoBeFind) seen.CheckHide();
    }

    /// <summary>The victory has been enjoyed.</summary>
    public void WinCallBack()
    {
        if (MapParser.Instance.MapVo is { type: not MapTypeConst.CITY_MAP }) AwardControl.Instance.winActionPlayOver();
        Get<ActionMgr>()?.SetImmediately(ActionState.NAME_IDLE);
    }

    /// <summary>The clip has come to its end once more. After so many times the actor is done; before, the skill begins another round.</summary>
    public void LoopStop(int num)
    {
        if (++loopNum < num) SkillController?.ResetData();
        else Get<ActionMgr>()?.SetImmediately(ActionState.NAME_IDLE);
    }

    /// <summary>Another clip begins.</summary>
    public void InitLoopNum() => loopNum = 0;
}

/// <summary>Takes events that models of other makers call, and lets them be.</summary>
public partial class AnimationEventEmptyController : Component
{
    public void checkDamanage() { }
    public void showEffect() { }
    public void ScaleCamera() { }
}
