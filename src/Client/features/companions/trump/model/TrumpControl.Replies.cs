namespace com.game.module.Trump;

public sealed partial class TrumpControl
{
    // The client listens to none of these five: they answer requests that only a script can send, and that script registers them.

    /// <summary>For 38_4. A companion that has broken through is put into the scene anew.</summary>
    public void ReceiveUpQuality(INetData data)
    {
        var reply = data.Read<TrumpImproveQualityMsg_38_4>();
        if (Refused(reply.code)) return;
        if (MeVo.instance.GetLingBaoVO(reply.id) is { } companion) AppMap.Instance.me?.ResetPet(companion);
        StatisLog.SendNewbieStep(StatisLog.S_10380);
    }

    [AddedLater]
    public void Fun_38_35(INetData data) => Refused(data.Read<TrumpInlayEquipMsg_38_35>().code);

    [AddedLater]
    public void Fun_38_36(INetData data) => Refused(data.Read<TrumpRemoveEquipMsg_38_36>().code);

    [AddedLater]
    public void Fun_38_37(INetData data) => Refused(data.Read<TrumpOneKeyInlayMsg_38_37>().code);

    [AddedLater]
    public void Fun_38_38(INetData data) => Refused(data.Read<TrumpEquipUpgradeMsg_38_38>().code);

    private void Fun_38_1(INetData data)
    {
        var reply = data.Read<TrumpInfoMsg_38_1>();
        Log.Info($"38_1:{reply.list.Count}");
        Mode.SetTrumpList(reply.list, reply.isUpdate);
    }

    /// <summary>The treasure itself comes with the list.</summary>
    private void Fun_38_2(INetData data)
    {
        var reply = Awaited<TrumpGenerateMsg_38_2>(data);
        Log.Info($"38_2:{reply.trumpId}");
        Refused(reply.code);
        StatisLog.SendNewbieStep(StatisLog.S_10370);
    }

    private void Fun_38_3(INetData data)
    {
        var reply = Awaited<TrumpEvolveMsg_38_3>(data);
        Log.Info($"Fun38_3:{reply.trumpId}");
        Mode.UpdateEvolve(reply);
        if (!Refused(reply.code)) StatisLog.SendNewbieStep(StatisLog.S_10390);
    }

    private void Fun_38_5(INetData data) => IfGranted(Awaited<TrumpTrainMsg_38_5>(data), Mode.UpdateTrain);

    private void Fun_38_6(INetData data)
    {
        var reply = Awaited<TrumpTrainSaveMsg_38_6>(data);
        Log.Info($"Fun38_6{reply.trumpId}");
        if (!Refused(reply.code)) Mode.UpdateTrainSave(reply);
    }

    private void Fun_38_7(INetData data)
    {
        var reply = Awaited<TrumpTransMsg_38_7>(data);
        if (!Refused(reply.code)) Mode.UpdateReborn(reply.trumpId, reply.transLvl, reply.talent);
    }

    private void Fun_38_21(INetData data)
    {
        var show = data.Read<TrumpShowMsg_38_21>();
        if (Refused(show.code)) return;
        if (show.roleId == MeVo.instance.Id) MessageManager.Show(Word("TrumpControl_100", Word("TrumpControl_200")));
        var words = Word("Trump.Shown", $"[url=trump_show#{show.roleId}#{show.trumpId}][u]{TrumpLogic.GetPetName(show.trumpId)}[/u][/url]");
        ChatMode.Instance.AddMsg(show.roleId, show.name, show.sex, show.job, show.lvl, show.vip, words, show.chatType, show.customIcon, true,
            show.chatBeautify, show.photoFrame, show.chatBubble);
    }

    private void Fun_38_22(INetData data) => Refused(data.Read<TrumpGetShowMsg_38_22>().code);
    private void Fun_21_8(INetData data) => Refused(data.Read<PetActivateMsg_21_8>().code);
    private void Fun_38_49(INetData data) => Mode.UpdateTrumpAdvanceInfo(Awaited<TrumpAdvanceInfoMsg_38_49>(data));

    private void Fun_38_50(INetData data)
    {
        var message = Awaited<TrumpAdvanceMsg_38_50>(data);
        Mode.UpdateTrumpAdvance(isstop: Refused(message.code));
        TrackEffects.Doubled(message.isDouble);
    }

    private void Fun_38_51(INetData data) => IfGranted(Awaited<TrumpTalentUpMsg_38_51>(data), Mode.UpdateTrumpAdvanceTalent);
    private void Fun_38_52(INetData data) => IfGranted(Awaited<TrumpGrowUpMsg_38_52>(data), Mode.UpdateTrumpAdvanceGrowUp);
    private void Fun_38_54(INetData data) => IfGranted(Awaited<TrumpGetAdvanceRewardMsg_38_54>(data), _ => Mode.UpdateGetAdvanceReward());
    private void Fun_38_55(INetData data) => IfGranted(Awaited<TrumpPutonEquipMsg_38_55>(data), _ => Mode.UpdateTrumpEquip());
    private void Fun_38_56(INetData data) => IfGranted(Awaited<TrumpPutoffEquipMsg_38_56>(data), _ => Mode.UpdateTrumpEquip());
}
