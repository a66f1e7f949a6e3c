/*
 * Turns the server's answers about treasures into changes of the mode, chat lines and views. A
 * handler reads its message, lets Refused judge the code where it checks one, and hands the rest
 * to TrumpMode. A refused reply usually stops there, but evolving and advancing tell the mode of
 * refusals as well.
 */
namespace com.game.module.Trump;

public sealed partial class TrumpControl
{
    private const ushort StepMade = 10370, StepEvolved = 10390;

    private void Fun_38_1(INetData data)
    {
        var reply = data.Read<TrumpInfoMsg_38_1>();
        Mode.SetTrumpList(reply.list, reply.isUpdate);
    }

    /// <summary>The treasure itself comes with the list.</summary>
    private void Fun_38_2(INetData data)
    {
        Refused(data.ReadAwaited<TrumpGenerateMsg_38_2>().code);
        StatisLog.SendNewbieStep(StepMade);
    }

    private void Fun_38_3(INetData data)
    {
        var reply = data.ReadAwaited<TrumpEvolveMsg_38_3>();
        // The mode gets the reply before the code is judged, so UpdateEvolve also receives refused
        // replies. A refusal holds back only the newbie step.
        Mode.UpdateEvolve(reply);
        if (!Refused(reply.code)) StatisLog.SendNewbieStep(StepEvolved);
    }

    private void Fun_38_5(INetData data)
    {
        var reply = data.ReadAwaited<TrumpTrainMsg_38_5>();
        if (!Refused(reply.code)) Mode.UpdateTrain(reply);
    }

    private void Fun_38_6(INetData data)
    {
        var reply = data.ReadAwaited<TrumpTrainSaveMsg_38_6>();
        if (!Refused(reply.code)) Mode.UpdateTrainSave(reply);
    }

    private void Fun_38_7(INetData data)
    {
        var reply = data.ReadAwaited<TrumpTransMsg_38_7>();
        if (!Refused(reply.code)) Mode.UpdateReborn(reply.trumpId, reply.transLvl, reply.talent);
    }

    private void Fun_38_21(INetData data)
    {
        var show = data.Read<TrumpShowMsg_38_21>();
        if (Refused(show.code)) return;
        if (show.roleId == MeVo.instance.Id) MessageManager.Show(Word("TrumpControl_100", Word("TrumpControl_200")));
        // The link carries the owner and the treasure, split by #: role 7 showing treasure 12
        // gives trump_show#7#12. Whatever reads the link depends on this order.
        var words = Word("Trump.Shown", $"[url=trump_show#{show.roleId}#{show.trumpId}][u]{TrumpLogic.GetPetName(show.trumpId)}[/u][/url]");
        ChatMode.Instance.AddMsg(show.roleId, show.name, show.sex, show.job, show.lvl, show.vip, words, show.chatType, show.customIcon, true,
            show.chatBeautify, show.photoFrame, show.chatBubble);
    }

    private void Fun_38_22(INetData data)
    {
        var reply = data.Read<TrumpGetShowMsg_38_22>();
        // The owner comes from ChatMode, not from the reply, so ShowRoleId must still name the
        // role whose treasure was asked for when the answer arrives.
        if (!Refused(reply.code)) TrumpChatShowView.Instance.OpenView(reply.trumpInfo, ChatMode.Instance.ShowRoleId);
    }

    private void Fun_21_8(INetData data) => Refused(data.Read<PetActivateMsg_21_8>().code);

    private void Fun_38_49(INetData data) => Mode.UpdateTrumpAdvanceInfo(data.ReadAwaited<TrumpAdvanceInfoMsg_38_49>());

    private void Fun_38_50(INetData data)
    {
        var reply = data.ReadAwaited<TrumpAdvanceMsg_38_50>();
        // Kept in a variable because the mode is told of the outcome either way, after the effect
        // for a doubled result.
        var isRefused = Refused(reply.code);
        TrackEffects.Doubled(reply.isDouble);
        Mode.UpdateTrumpAdvance(isRefused);
    }

    private void Fun_38_51(INetData data)
    {
        var reply = data.ReadAwaited<TrumpTalentUpMsg_38_51>();
        if (!Refused(reply.code)) Mode.UpdateTrumpAdvanceTalent(reply);
    }

    private void Fun_38_52(INetData data)
    {
        var reply = data.ReadAwaited<TrumpGrowUpMsg_38_52>();
        if (!Refused(reply.code)) Mode.UpdateTrumpAdvanceGrowUp(reply);
    }

    private void Fun_38_54(INetData data)
    {
        // Nothing but the code is used, so the mode gets no details of the reward.
        if (!Refused(data.ReadAwaited<TrumpGetAdvanceRewardMsg_38_54>().code)) Mode.UpdateGetAdvanceReward();
    }

    private void Fun_38_55(INetData data)
    {
        // Putting on and taking off end in the same parameterless update; the reply passes on no
        // word of which piece changed.
        if (!Refused(data.ReadAwaited<TrumpPutonEquipMsg_38_55>().code)) Mode.UpdateTrumpEquip();
    }

    private void Fun_38_56(INetData data)
    {
        if (!Refused(data.ReadAwaited<TrumpPutoffEquipMsg_38_56>().code)) Mode.UpdateTrumpEquip();
    }
}
