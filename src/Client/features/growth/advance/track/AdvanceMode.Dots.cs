namespace com.game.module.Advance;

// What is waiting for the player.
public abstract partial class AdvanceMode<T>
{
    /// <summary>Beyond this stage the player needs no reminding of attempts and skills.</summary>
    protected const int LastRemindedStage = 5;

    /// <summary>As fresh as the last look at <see cref="ShowTips"/>.</summary>
    public virtual bool ShowQiPao { get; private set; }

    protected bool HoldsAdvanceCost => Present is { } stage && StageAt(stage.Level + 1) != null && Holdings.Holds(stage.Goods);

    private TrackStage? Present => StageAt(Now.Stage);

    protected override bool HasReminder()
    {
        ShowQiPao = checkAdvancedQiPqoTips();
        return CheckShowTips();
    }

    public virtual bool CheckShowTips() => Present != null
        && (CheckAptitudeTips() || CheckGrowupTips() || CheckEquipTips() || Now.Stage <= LastRemindedStage && (CheckSkillTips() || HoldsAdvanceCost));

    public virtual bool checkAdvancedQiPqoTips() => Now.Stage <= LastRemindedStage && HoldsAdvanceCost;

    public bool CheckAptitudeTips() => CanTake(Present?.TalentPill, Now.Talent);

    public bool CheckGrowupTips() => CanTake(Present?.GrowthPill, Now.Grow);

    public bool CheckSkillTips() => Now.Skills.Any(static slot => Holdings.Holds(Row<SysSkillBaseVo>((int)slot.val)?.goods_need));

    public bool CheckEquipTips() => Enumerable.Range(1, Traits.Samples.Length).Any(pos => HasBetter((byte)pos));

    public bool HasBetter(byte pos)
    {
        var worn = Worn.Find(piece => piece.pos == pos);
        return Candidates(pos).Exists(piece => VoUtils.GetEquiptVo(piece)?.lvl <= Now.Stage && (worn == null || getAtt(piece) > getAtt(worn)));
    }

    protected static bool CanTake(int[]? pill, uint taken) => pill is [var item, var cap, ..] && taken < cap && Holdings.Count((uint)item) > 0;
}
