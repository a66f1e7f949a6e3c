namespace com.game.module.Copy;

// The moment of the win. The hero has it in its own shape, so whatever it has become is undone first.
public sealed partial class AwardControl
{
    private const string WinSound = "1005";

    /// <summary>The moment waits for the hero's own body.</summary>
    public bool bWaitPlayWinAnim { get; set; }

    public void PlayWinAnim() => Moments.RunFirstMatch<WinMoment>();

    /// <summary>The others have won while the hero lay on the ground.</summary>
    [At(WinMoment.FallenAmongOthers)]
    private bool GetUp()
    {
        if (!TeamCopyMode.Instance.IsTeamCopyMap && !SurviveDungeonMode.Instance.IsInDungeon()) return false;
        if (AppMap.Instance.me?.Controller?.ACTControler is not { State: ActionState.DEATH } actions) return false;
        MeVo.instance.CurHp = MeVo.instance.Hp;
        actions.SetImmediately(ActionState.NAME_IDLE);
        winActionPlayOver();
        return true;
    }

    /// <summary>The wait ends as well, or every shape that a pet lends later would be taken back at once.</summary>
    [At(WinMoment.LeftMeanwhile)]
    private bool IsTooLate()
    {
        bWaitPlayWinAnim &= !HasLeft;
        return HasLeft;
    }

    [At(WinMoment.FightSpirit)]
    private bool DismissSpirit()
    {
        var me = MeVo.instance;
        if (me.FightSpirit == null || AppMap.Instance.me is not { } display) return false;
        me.FightSpirit = null;
        me.ModelLoadCallBack = _ =>
        {
            me.ModelLoadCallBack = null;
            Timers.After(0, PlayWinAnim);
        };
        display.ReLoad();
        return true;
    }

    /// <summary>The pet calls again when it has its shape back.</summary>
    [At(WinMoment.PetShape)]
    private bool ReturnPetShape()
    {
        if (!MeVo.instance.ChangedBody || AppMap.Instance.me?.ChangeBodyPet?.talentSkillController is not { } talent) return false;
        bWaitPlayWinAnim = true;
        talent.DoMyChangeBody();
        return true;
    }

    [At(WinMoment.OtherShape)]
    private bool DropOtherShape()
    {
        var me = MeVo.instance;
        if (me is not { ChangedBody: true, ChangedTargetType: not 0 } || AppMap.Instance.me is not { } display) return false;
        bWaitPlayWinAnim = true;
        DisplayCreater.SetMeVoNoChange(me, _ =>
        {
            if (bWaitPlayWinAnim) Timers.After(0, PlayWinAnim);
        });
        display.ChangeBody(me, false, -1, 1);
        return true;
    }

    [At(WinMoment.Cheer)]
    private void Cheer()
    {
        bWaitPlayWinAnim = false;
        SoundMgr.Instance.StopAll();
        SoundMgr.Instance.PlaySceneAudio(WinSound, false);
        EffectMgr.Instance.Clear();
        AppMap.Instance.dispose();
        winActionPlayOver();
    }
}
