namespace com.game.module.Elf;

public sealed partial class ElfControl
{
    private static ElfMode Mode => ElfMode.Instance;

    private void Fun_110_1(INetData data) => Mode.UpdateElfGroup(data.Read<ElfTeamInfoMsg_110_1>());
    private void Fun_110_2(INetData data) => Mode.UpdateElfStoreList(data.Read<ElfStoreInfoMsg_110_2>());

    private void Fun_110_3(INetData data)
    {
        var message = data.Read<ElfLvlUpMsg_110_3>();
        if (Refused(message.code)) ElfStoreView.Existing?.OnStopClick();
        else Mode.UpdateElfLvl(message);
    }

    private void Fun_110_4(INetData data) => IfGranted(data.Read<ElfAdvanceMsg_110_4>(), Mode.UpdateElfAdvance);
    private void Fun_110_5(INetData data) => IfGranted(data.Read<ElfUpgradeStarMsg_110_5>(), Mode.UpdateElfStar);
    private void Fun_110_6(INetData data) => Mode.UpdateElfStoreList(data.Read<ElfDeleteMsg_110_6>());
    private void Fun_110_7(INetData data) => IfGranted(data.Read<ElfActiveMsg_110_7>(), Mode.UpdateElfActive);
    private void Fun_110_8(INetData data) => IfGranted(data.Read<ElfGenerateMsg_110_8>(), _ => Mode.UpdateElfGenerate());
    private void Fun_110_9(INetData data) => Mode.UpdateElfStoreList(data.Read<ElfUpdateMsg_110_9>());
    private void Fun_110_10(INetData data) => IfGranted(data.Read<ElfPutonEquipMsg_110_10>(), _ => ElfEquipTipView.Existing?.CloseView());
    private void Fun_110_11(INetData data) => IfGranted(data.Read<ElfPutoffEquipMsg_110_11>(), _ => ElfEquipTipView.Existing?.CloseView());
    private void Fun_110_12(INetData data) => IfGranted(data.Read<ElfDestroyMsg_110_12>(), _ => Mode.UpdateElfDestory());

    private void Fun_110_13(INetData data)
    {
        if (!Refused(data.Read<ElfBatchActiveMsg_110_13>().code)) Mode.UpdateElfActive();
        else if (ElfGroupView.Existing is { IsOpened: true } page) page.UpdateElfList(); // or the refused change would go out with the next
    }

    private void Fun_110_14(INetData data) => IfGranted(data.Read<ElfEarnListMsg_110_14>(), Mode.UpdateEarnList);

    private void Fun_110_15(INetData data)
    {
        if (Refused(data.Read<ElfFigureMsg_110_15>().code)) Mode.RestoreFigure();
        else Mode.UpdateElfFIGURE();
    }

    private void Fun_110_16(INetData data) => IfGranted(data.Read<ElfSoulMsg_110_16>(), _ => Mode.UpdateElfSOUL());
    private void Fun_110_17(INetData data) => IfGranted(data.Read<ElfCombineMsg_110_17>(), Mode.UpdateElfCOMBINE);
    private void Fun_110_18(INetData data) => IfGranted(data.Read<ElfSkillListMsg_110_18>(), Mode.UpdateSkillList);
    private void Fun_110_19(INetData data) => IfGranted(data.Read<ElfSkillOnMsg_110_19>(), Mode.UpdateSkillOn);
}
