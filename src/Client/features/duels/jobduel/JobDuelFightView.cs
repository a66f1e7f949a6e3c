namespace com.game.module.JobDuel;

/// <summary>The opponent in the callings' tournament, and in its finals the bouts that each has won.</summary>
[InBattle(BattleNode.JobDuel), InTemplate(BattleView.Template, "BattleView/" + BattleNodes.Rival)]
public sealed partial class JobDuelFightView : DuelPanel<JobDuelFightView>
{
    private const uint Won = 1;

    [Child] private Label score;

    protected override bool IsItsMap => MapParser.Instance.IsJobDuel;
    protected override bool IsWaiting => true;

    public override void RegisterUpdateHandler()
    {
        base.RegisterUpdateHandler();
        WhileOpen.Listen<uint>(JobDuelMode.Instance, JobDuelMode.UPDATE_VS_RESULT, ReciveChallengeResult);
        WhileOpen.Listen<JobDuelVsBattleScoreMsg_102_20>(JobDuelMode.Instance, JobDuelMode.UPDATE_VS_SCORE, ShowBouts);
    }

    /// <summary>A winner in a pet's shape takes its own again.</summary>
    public void ReciveChallengeResult(uint result)
    {
        EffectMgr.Instance.CreateUIEffect(result == Won ? EffectId.UI_Success : EffectId.UI_Failed, default);
        if (result == Won && MeVo.instance.ChangedBody) AppMap.Instance.me?.ChangeBodyPet?.talentSkillController?.DoMyChangeBody();
    }

    protected override string HealthText(ulong left, ulong whole) => $"{left}/{whole}";

    protected override void OnFightLeft()
    {
        score.Object.SetActive(false);
        JobDuelReadyView.Existing?.CloseView();
    }

    private void ShowBouts(JobDuelVsBattleScoreMsg_102_20 bouts)
    {
        score.Text = $"{bouts.self}:{bouts.other}";
        score.Object.SetActive(bouts.type <= JobDuelControl.LastStageInBouts);
    }
}
