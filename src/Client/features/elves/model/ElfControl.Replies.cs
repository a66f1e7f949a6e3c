/*
 * Takes the incoming 110 messages about elves and passes each to ElfMode or to an elf view. Each
 * Fun_110_N reads the message type that ends in its own number. Replies with a code go through
 * Refused first, and the mode takes in the change only when that answers false; 110_1, 110_2,
 * 110_6 and 110_9 are handed over unchecked. Views are reached through Existing, so a reply acts
 * on a view only if there is one.
 */
namespace com.game.module.Elf;

public sealed partial class ElfControl
{
    private static ElfMode Mode => ElfMode.Instance;

    private void Fun_110_1(INetData data) => Mode.UpdateElfGroup(data.Read<ElfTeamInfoMsg_110_1>());

    /// <summary>
    /// The handlers for 110_6 and 110_9 end in UpdateElfStoreList too, each with its own message
    /// type, so a change to how the mode takes in the store touches three replies.
    /// </summary>
    private void Fun_110_2(INetData data) => Mode.UpdateElfStoreList(data.Read<ElfStoreInfoMsg_110_2>());

    private void Fun_110_3(INetData data)
    {
        var message = data.Read<ElfLvlUpMsg_110_3>();
        if (!Refused(message.code))
        {
            Mode.UpdateElfLvl(message);
            return;
        }
        // Reached only after a refusal, since the granted case has returned above.
        ElfStoreView.Existing?.OnStopClick();
        // The pattern fails on null as well, so without opened level-up tips the waiting view is
        // left alone.
        if (ElfUpLvlTips.Existing is { IsOpened: true }) WaitingView.Instance.CloseView();
    }

    private void Fun_110_4(INetData data)
    {
        var message = data.Read<ElfAdvanceMsg_110_4>();
        if (!Refused(message.code)) Mode.UpdateElfAdvance(message);
    }

    private void Fun_110_5(INetData data)
    {
        var message = data.Read<ElfUpgradeStarMsg_110_5>();
        if (!Refused(message.code)) Mode.UpdateElfStar(message);
    }

    private void Fun_110_6(INetData data) => Mode.UpdateElfStoreList(data.Read<ElfDeleteMsg_110_6>());

    private void Fun_110_7(INetData data)
    {
        var message = data.Read<ElfActiveMsg_110_7>();
        if (!Refused(message.code)) Mode.UpdateElfActive(message);
    }

    private void Fun_110_8(INetData data)
    {
        if (!Refused(Awaited<ElfGenerateMsg_110_8>(data).code)) Mode.UpdateElfGenerate();
    }

    private void Fun_110_9(INetData data) => Mode.UpdateElfStoreList(data.Read<ElfUpdateMsg_110_9>());

    /// <summary>
    /// The mode is not told here: a granted change just closes the equipment tip, if there is one.
    /// </summary>
    private void Fun_110_10(INetData data)
    {
        if (!Refused(data.Read<ElfPutonEquipMsg_110_10>().code)) ElfEquipTipView.Existing?.CloseView();
    }

    private void Fun_110_11(INetData data)
    {
        if (!Refused(data.Read<ElfPutoffEquipMsg_110_11>().code)) ElfEquipTipView.Existing?.CloseView();
    }

    private void Fun_110_12(INetData data)
    {
        if (!Refused(Awaited<ElfDestroyMsg_110_12>(data).code)) Mode.UpdateElfDestory();
    }

    private void Fun_110_13(INetData data)
    {
        if (!Refused(Awaited<ElfBatchActiveMsg_110_13>(data).code)) Mode.UpdateElfActive();
        else if (ElfGroupView.Existing is { IsOpened: true } page) page.UpdateElfList(); // or the refused change would go out with the next
    }

    private void Fun_110_14(INetData data)
    {
        var message = data.Read<ElfEarnListMsg_110_14>();
        if (!Refused(message.code)) Mode.UpdateEarnList(message);
    }

    private void Fun_110_15(INetData data)
    {
        // A refusal has work of its own here: the mode restores the figure instead of merely
        // skipping the update.
        if (Refused(data.Read<ElfFigureMsg_110_15>().code)) Mode.RestoreFigure();
        else Mode.UpdateElfFIGURE();
    }

    private void Fun_110_16(INetData data)
    {
        if (!Refused(data.Read<ElfSoulMsg_110_16>().code)) Mode.UpdateElfSOUL();
    }

    private void Fun_110_17(INetData data)
    {
        var message = data.Read<ElfCombineMsg_110_17>();
        if (!Refused(message.code)) Mode.UpdateElfCOMBINE(message);
    }

    private void Fun_110_18(INetData data)
    {
        var message = data.Read<ElfSkillListMsg_110_18>();
        if (!Refused(message.code)) Mode.UpdateSkillList(message);
    }

    private void Fun_110_19(INetData data)
    {
        var message = data.Read<ElfSkillOnMsg_110_19>();
        if (!Refused(message.code)) Mode.UpdateSkillOn(message);
    }
}
