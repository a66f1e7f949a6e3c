namespace com.game.module.Spellbook;

/// <summary>The spellbook.</summary>
public sealed partial class SpellbookControl : BaseControl<SpellbookControl>
{
    private static SpellbookMode Mode => SpellbookMode.Instance;

    internal TrackRequests Requests => new(AdvanceInfo, Advance, GetAdvanceReward, TalentUp, GrowUp, SkillUp, PutonEquip, PutonOutEquip);

    [At(RoleEntered.Spellbook)]
    public void AdvanceInfo() => Send(Module_125.write_125_1());

    /// <summary>Sends out the book of a stage; 0 calls it back.</summary>
    public void Active(uint lvl) => SendAndWait(Module_125.write_125_2(lvl));

    public void Advance(bool isAutoBuy) => Send(Module_125.write_125_3(isAutoBuy));
    public void TalentUp() => Send(Module_125.write_125_4());
    public void GrowUp() => Send(Module_125.write_125_5());
    public void GetAdvanceReward(byte lvl) => Send(Module_125.write_125_7(lvl));
    public void PutonEquip(uint id) => Send(Module_125.write_125_8(id));
    public void PutonOutEquip(uint id) => Send(Module_125.write_125_9(id));
    public void GetSpellbook() => Send(Module_125.write_125_10());
    public void SkillUp(byte pos) => Send(Module_125.write_125_11(pos));

    private void Fun_125_1(INetData data) => Mode.UpdateSpellbookAdvanceInfo(Awaited<SpellbookAdvanceInfoMsg_125_1>(data));

    private void Fun_125_2(INetData data)
    {
        var message = data.Read<SpellbookActiveMsg_125_2>();
        if (Refused(message.code)) Mode.UndoRecall();
        else Mode.UpdateSpellbookOut(message.lvl);
    }

    private void Fun_125_3(INetData data)
    {
        var message = data.Read<SpellbookAdvanceMsg_125_3>();
        Mode.UpdateSpellbookAdvance(isstop: Refused(message.code));
        TrackEffects.Doubled(message.isDouble);
    }

    private void Fun_125_4(INetData data) => IfGranted(data.Read<SpellbookTalentUpMsg_125_4>(), Mode.UpdateSpellbookAdvanceTalent);
    private void Fun_125_5(INetData data) => IfGranted(data.Read<SpellbookGrowUpMsg_125_5>(), Mode.UpdateSpellbookAdvanceGrowUp);
    private void Fun_125_7(INetData data) => IfGranted(Awaited<SpellbookGetAdvanceRewardMsg_125_7>(data), _ => Mode.UpdateGetAdvanceReward());
    private void Fun_125_8(INetData data) => IfGranted(Awaited<SpellbookPutonEquipMsg_125_8>(data), _ => Mode.UpdateSpellbookEquip());
    private void Fun_125_9(INetData data) => IfGranted(Awaited<SpellbookPutoffEquipMsg_125_9>(data), _ => Mode.UpdateSpellbookEquip());

    private void Fun_125_10(INetData data)
    {
        if (!Refused(data.Read<SpellbookGetSpellbookMsg_125_10>().code)) Mode.NeedReCheckTips = true;
    }

    private void Fun_125_11(INetData data) => IfGranted(data.Read<SpellbookSkillUpMsg_125_11>(), Mode.UpdateSkillUpMsg);
    private void Fun_125_12(INetData data) => Mode.UpdateActiveTime(data.Read<SpellbookActiveTimeMsg_125_12>().time);
}
