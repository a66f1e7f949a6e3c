namespace com.game.module.Skill;

/// <summary>Learns skills. Its other parts see to refinements and potions, and replay what others do in a fight.</summary>
public sealed partial class SkillControl : BaseControl<SkillControl>
{
    private const string LearnedEffect = "30002", LearnedSound = "3005";

    /// <summary>The skill at each place of the list can be raised above this level.</summary>
    private static readonly int[] OpenAbove = [int.MinValue, 1, 7, 15, 23];

    private static SkillMode Mode => SkillMode.Instance;

    protected override void NetListener()
    {
        base.NetListener();
        SkillViewLogic.InitConfig();
    }

    [At(FirstEntry.Skills)]
    public void SendRequstForSKillsInfo() => Send(Module_13.write_13_4());

    public void LearnSkill(uint skillId)
    {
        if (BaseDataMgr.instance.GetSysSkillBaseVo(skillId) is { next: not 0 } skill) SendOnce(Module_13.write_13_5(skillId, (uint)skill.next));
    }

    public void LearnFirstSkill()
    {
        if (SkillViewLogic.GetDefaultSkill(Me.job) is { } first) LearnSkill((uint)first.id);
    }

    /// <summary>Raises a skill as far as it goes.</summary>
    public void OneKeyLearnSkill(uint skillId) => SendAndWait(Module_13.write_13_6(skillId));

    public void OnSkillAllUpClick() => SkillAllUp(Me.skills);

    public void SkillAllUp(List<uint> skills)
    {
        if (skills.Count > 0) Send(Module_13.write_13_35(Open(skills)));
    }

    public ulong PriceOfAllUp() => SkillViewLogic.PriceOfAll(Open(Me.skills));

    public bool isSkillOpen(int place) => place >= 0 && place < OpenAbove.Length && Me.Level > OpenAbove[place];

    /// <summary>Points are never given back. Scripts may offer it.</summary>
    public void ResetSkillPoint() { }

    private List<uint> Open(List<uint> skills) => [.. skills.Where((_, place) => isSkillOpen(place))];

    private void Fun_13_3(INetData data) => Mode.setSkillPoint(data.Read<SkillPointMsg_13_3>().restPoint);

    private void Fun_13_4(INetData data)
    {
        var message = data.Read<SkillInfoMsg_13_4>();
        Mode.setSkillIds(message.skillids, message.restPoint);
        if (message.skillids.Count == 0) LearnFirstSkill();
    }

    private void Fun_13_5(INetData data)
    {
        var message = data.Read<SkillStudyMsg_13_5>();
        if (Refused(message.code)) return;
        if (!Me.skills.Contains(message.nextId))
        {
            Me.skills.Remove(message.skillId);
            Me.skills.Add(message.nextId);
            Me.skills.Sort();
        }
        Celebrate(message.nextId);
    }

    /// <summary>The new skill comes in a list of its own.</summary>
    private void Fun_13_6(INetData data) => IfGranted(data.Read<SkillOneKeyStudyMsg_13_6>(), _ => Celebrate(null));
    private void Fun_13_35(INetData data) => Mode.DataUpdate(SkillMode.UpdateRoleSkill);

    private static void Celebrate(uint? learned)
    {
        Mode.UpdateSkillList();
        Mode.DataUpdateWithParam(SkillMode.UpdateSkillLevel, learned);
        EffectMgr.Instance.CreateUIEffect(LearnedEffect, default);
        SoundMgr.Instance.PlayUIAudio(LearnedSound);
    }
}
