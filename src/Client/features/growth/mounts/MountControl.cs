namespace com.game.module.Mount;

/// <summary>Asks for all that is done with the mounts of the collection, and for every ride.</summary>
[At(FirstConnect.MountControl)]
public sealed partial class MountControl : BaseControl<MountControl>
{
    private const int ByCard = GameConst.CHANGE_TRIGGER_CARD_BUFF;

    private static MountMode Mode => MountMode.Instance;

    [At(FirstEntry.Mounts)]
    public void GetMountInfo() => SendAndWait(Module_66.write_66_1(0));

    /// <summary>Makes a mount from its souls.</summary>
    public void GetMount(uint id) => SendOnce(Module_66.write_66_2(id));

    /// <summary>Asks to get on a mount, or off it with grade 0. In some shapes one cannot ride. An id without a row is a stage of the track.</summary>
    public void MountRide(uint id, byte grade)
    {
        var me = MeVo.instance;
        if (grade > 0 && me is { ChangedBody: true, ChangedTriggerType: ByCard })
        {
            MessageManager.Show(Word("MountControl_200"));
            return;
        }
        if (grade > 0 && me.FightSpirit != null) return;
        Mode.MountResetTime();
        if (MountMode.RowOf(id) != null) Send(Module_66.write_66_3(id, grade));
        else MountAdvanceControl.Instance.request9((byte)id, grade > 0 ? MountAdvanceControl.GetOn : MountAdvanceControl.GetOff);
    }

    /// <summary>Feeds it.</summary>
    public void request66_4(uint id, List<PKeyValue> listGoods) => Send(Module_66.write_66_4(id, listGoods));

    /// <summary>Trains it.</summary>
    public void request66_5(uint id, bool isAuto) => Send(Module_66.write_66_5(id, isAuto));

    /// <summary>Keeps what training has rolled.</summary>
    public void request66_6(uint id) => Send(Module_66.write_66_6(id));

    public void MountEvolv(uint id, bool autoBuy, bool isUseZqts) => Send(Module_66.write_66_7(id, Convert.ToByte(autoBuy), Convert.ToByte(isUseZqts)));

    [At(FirstEntry.MountRates)]
    public void getRateAddList() => Send(Module_66.write_66_9());

    public void Reborn(uint mountId) => SendAndWait(Module_66.write_66_10(mountId));

    private void Fun_66_1(INetData data) => Mode.OnMountList(data.Read<MountInfoMsg_66_1>().list);

    private void Fun_66_2(INetData data)
    {
        var reply = data.Read<MountGetMsg_66_2>();
        if (!Refused(reply.code) && reply.mount is [var made, ..]) Mode.OnGetMount(made);
    }

    private void Fun_66_3(INetData data)
    {
        var reply = data.Read<MountRideMsg_66_3>();
        if (Refused(reply.code)) Mode.OnRefused();
        else Mode.OnRide(reply.id, reply.grade, reply.oldId);
    }

    private void Fun_66_4(INetData data)
    {
        var reply = data.Read<MountFeedMsg_66_4>();
        if (Refused(reply.code)) return;
        Mode.OnFeed(reply.id, reply.lvl, reply.exp);
        MessageManager.Show(Word("MountControl_100"));
    }

    private void Fun_66_5(INetData data)
    {
        var reply = data.Read<MountTrainMsg_66_5>();
        if (!Refused(reply.code)) Mode.OnTrain(reply.id, reply.isAuto, reply.value, reply.talent);
    }

    private void Fun_66_6(INetData data) => IfGranted(data.Read<MountTrainSaveMsg_66_6>(), reply => Mode.OnTrainSave(reply.id, reply.value));

    private void Fun_66_7(INetData data)
    {
        var reply = data.Read<MountEvolveMsg_66_7>();
        if (Refused(reply.code))
        {
            MountEvolveView.Existing?.OnStopAuto();
            return;
        }
        Mode.UpdateAddRate(reply.id, reply.addRate);
        Mode.OnMountEvolve(reply.id, reply.star);
        MountEvolveView.Existing?.OnEvolved(reply.id);
    }

    private void Fun_66_8(INetData data)
    {
        var news = data.Read<MountAttrUpdateMsg_66_8>();
        Mode.OnAttrUpdate(news.id, news.fightPoint, news.attr);
    }

    private void Fun_66_9(INetData data) => Mode.UpdateAddRate(data.Read<MountEvolveAddRateMsg_66_9>().list);

    private void Fun_66_10(INetData data)
    {
        var reply = data.Read<MountTransMsg_66_10>();
        if (!Refused(reply.code)) Mode.UpdateReborn(reply.id, reply.transLvl, reply.talent);
    }
}
