using System.Numerics;
using static com.game.consts.GameConst;

namespace com.game.vo;

// What the actor's state lets it do. The word is always set as a whole: by the server, or from the buffs.
public partial class BaseRoleVo
{
    private const int NameSize = 18;
    private static readonly Vector3 AboveName = new(0, 30, 0);

    /// <summary>The text over another player who gathers something.</summary>
    private SceneObject? goCollectTxt;

    private uint stateFlag;

    public uint StateFlag
    {
        get => stateFlag;
        set
        {
            stateFlag = value;
            CheckFlagLimit();
        }
    }

    /// <summary>Stunned by a hit.</summary>
    public bool IsVertigo { get; set; }

    /// <summary>Nobody can hurt the actor, for a reason of its own or by its state.</summary>
    public bool IsUnbeatable { get => field || isNoBeAttack(); set; }

    /// <summary>Whether a bit of the state is set.</summary>
    public bool isOther(int state) => (StateFlag >> state & 1) != 0;

    /// <summary>Whether the actor is held fast. The own player never is while the scene moves it.</summary>
    public bool IsNoMove() => isOther(STATE_POS_NO_MOVE) && !(IsMe && MapMode.DisableInput);

    public bool isNoUseSkill() => isOther(STATE_POS_NO_USE_SKILL);
    public bool isSleep() => isOther(STATE_POS_SLEEP);
    public bool isHide() => isOther(STATE_POS_HIDE);
    public bool isNoBeAttack() => isOther(STATE_POS_NOTBEATTACK);
    public bool IsCharm() => isOther(STATE_POS_AUTO_ATT_TARGET);
    public bool IsImmunity() => isOther(STATE_POS_IMMUNITY);
    public bool IsCollecting() => isOther(STATE_POS_COLLECTION);
    public bool IsMeditation() => isOther(STATE_POS_MEDITATION);
    public bool isNormalAttack() => isOther(STATE_POS_NORMALATTACK);
    public bool isNousepotion() => isOther(STATE_POS_NOUSEPOTION);
    public bool isNouseHp() => isOther(STATE_POS_NOUSEHP);
    public bool isNouseMp() => isOther(STATE_POS_NOUSEMP);
    public bool isPetCanAttack() => isOther(STATE_POS_PETCANATTACK);
    public bool isOnlineHook() => isOther(STATE_POS_ONLINE_HOOK);

    /// <summary>Makes the actor untouchable without showing anything.</summary>
    public void SetUnbeatFlag() => stateFlag |= 1u << STATE_POS_NOTBEATTACK;

    /// <summary>Lets the visible object follow the state; it also asks for that when its model has come.</summary>
    public void CheckFlagLimit()
    {
        if (Controller is not { Me: { } seen } controller) return;
        seen.CheckHide();
        controller.GetMeVo()?.DataUpdate(DATA_HP_UPDATE);
        if (IsNoMove()) controller.StopWalk(true);
        ShowCollecting(seen as PlayerDisplay);
        (seen as PlayerDisplay)?.SetMeditationEffect();
        (seen as PlayerDisplay)?.LightMeditation();
        OnLineHook(controller);
    }

    /// <summary>Sits the actor down when the game goes on without its player, and lets it rise again.</summary>
    public void OnLineHook(ActionControler controller)
    {
        if (controller.ACTControler is not { } actions) return;
        if (actions.State == ActionState.IDLE && controller.GetMeVo()?.isOnlineHook() == true) actions.SetImmediately("sit");
        else if (actions.State == ActionState.UIONLINEHOOK) actions.SetImmediately("idel");
    }

    internal bool IsMe => Id == MeVo.instance.Id;

    private void ShowCollecting(PlayerDisplay? player)
    {
        goCollectTxt?.Destroy();
        goCollectTxt = player != null && IsCollecting() && !IsMe && player.InitNameObj() is { } name
            ? HudView.Instance?.AddItem(LanguageManager.GetWord("BaseRoleVo_200"), name.Transform, HudView.Type.Text, NameSize, AboveName)
            : null;
    }
}
