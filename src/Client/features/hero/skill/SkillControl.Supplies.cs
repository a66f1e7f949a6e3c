namespace com.game.module.Skill;

// Refinements and their points, mana in reserve, and potions.
public sealed partial class SkillControl
{
    /// <summary>Its row says what a bottle restores: this kind and an amount, or another kind and ten-thousandths of all mana.</summary>
    public const uint ManaBottle = 100130;
    private const int FixedAmount = 1;

    public void RequestRefineSkill() => Send(Module_13.write_13_21());

    public void UpgradeRefineSkill(uint refineId, bool autoBuyPoint) => SendOnce(Module_13.write_13_22(refineId, autoBuyPoint));

    public void BuyRefinePoint() => Lifetimes.Map.Ask(Word("SkillControl_500"), () => ReqBuyRefinePoint(SkillMode.PointsAtOnce));

    public void ReqBuyRefinePoint(uint count) => SendOnce(Module_13.write_13_24(count));

    public void ReqUseMpBottle(int count) => Send(Module_13.write_13_26((byte)count));

    public void ReqBuyMpBottle(int count) => SendOnce(Module_13.write_13_27((byte)count));

    private void Fun_13_21(INetData data) => Me.refineSkills = data.Read<SkillRefineInfoMsg_13_21>().list;

    private void Fun_13_22(INetData data)
    {
        var message = data.Read<SkillUpgradeRefineMsg_13_22>();
        if (Refused(message.code)) return;
        Me.refineSkills = [.. Me.refineSkills.Where(id => id != message.refineId), message.newRefineId];
        Mode.DataUpdateWithParam(SkillMode.RefineSkillUpGrade, new Tuple_Old<uint, uint>(message.refineId, message.newRefineId));
    }

    private void Fun_13_23(INetData data)
    {
        var message = Awaited<SkillRefinePointMsg_13_23>(data);
        if (message.hint && message.point > Me.refinePoint)
            MessageManager.Show(Word("SkillControl_300") + (message.point - Me.refinePoint) + Word("SkillControl_400"));
        Me.refinePoint = message.point;
        Mode.DataUpdateWithParam(SkillMode.UpdateRefinePoint, message.point);
    }

    /// <summary>The points that were bought come by themselves.</summary>
    private void Fun_13_24(INetData data) => Refused(data.Read<SkillBuyRefinePointMsg_13_24>().code);

    private void Fun_13_25(INetData data) => Me.MpBottle = Awaited<SkillMpBottleInfoMsg_13_25>(data).num;

    private void Fun_13_26(INetData data)
    {
        var message = Awaited<SkillUseMpBottleMsg_13_26>(data);
        if (Refused(message.code)) return;
        Me.MpBottle = message.restNum;
        if (SkillMode.ValuesOf(ManaBottle) is not [var kind, var value, ..]) return;
        var mana = kind == FixedAmount ? value : (long)Me.Mp * value / 10000;
        MessageManager.Show(Word("SkillControl_600") + mana);
        ShowChange(AppMap.Instance.me, HeadInfoItemType.MP, mana);
        Me.CurMp += (uint)mana;
    }

    private void Fun_13_27(INetData data)
    {
        var message = data.Read<SkillBuyMpBottleMsg_13_27>();
        if (!Refused(message.code)) Me.MpBottle = message.restNum;
    }

    /// <summary>What the player has not asked for fails without a word.</summary>
    private void Fun_13_31(INetData data)
    {
        var message = data.Read<SkillUseRecoverDrugMsg_13_31>();
        if (message.code == 0) Mode.SetUseEatCDByGoodsID(message.goodsId);
        else if (!message.isAuto) ErrorCodeManager.ShowError(message.code);
        Mode.UpdateUseRecover(message.goodsId);
    }

    private void Fun_13_32(INetData data) => Mode.UpdateDeleteRecoverItem(data.Read<SkillDeleteRecoverDrugMsg_13_32>().list);

    private void Fun_13_33(INetData data) => Mode.UpdateRecoverInfo(data.Read<SkillRecoverDrugInfoMsg_13_33>().list);
}
