namespace com.game.module.FightAwake;

/// <summary>The fight spirit.</summary>
public sealed partial class FightAwakeControl : BaseControl<FightAwakeControl>
{
    private static FightAwakeMode Mode => FightAwakeMode.Instance;

    internal TrackRequests Requests => new(AdvanceInfo, Advance, GetAdvanceReward);

    [At(FirstEntry.FightSpirit)]
    public void AdvanceInfo() => SendAndWait(Module_108.write_108_1());

    [At(FirstEntry.FightSpiritCooldown)]
    public void RequestFightSpiritCd() => Send(Module_108.write_108_5());

    /// <summary>Calls the spirit into the fight.</summary>
    public void SetWork(byte opt)
    {
        MountMode.Instance.MountDown();
        Send(Module_108.write_108_3(opt));
    }

    public void SpiritChoose(byte fsId) => Send(Module_108.write_108_4(fsId));

    public void Advance(bool isAutoBuy) => Send(Module_108.write_108_6(isAutoBuy));

    /// <summary>There is nothing to ask for: the server has paid it with the stage.</summary>
    public void GetAdvanceReward(byte id) { }

    private void Fun_108_1(INetData data)
    {
        var info = data.Read<FightSpiritInfoMsg_108_1>();
        ImpressControl.Instance.GetImprintOn(info.lvl);
        Mode.UpdateFightSpiritInfo(info);
    }

    private void Fun_108_2(INetData data) => Mode.UpdateSpiritAnger(data.Read<FightSpiritAngerMsg_108_2>().value);

    private void Fun_108_3(INetData data)
    {
        var message = data.Read<FightSpiritWorkMsg_108_3>();
        if (Refused(message.code)) return;
        Mode.UpdateWork(message);
        RequestFightSpiritCd();
    }

    private void Fun_108_4(INetData data) => IfGranted(data.Read<FightSpiritChooseMsg_108_4>(), message => Mode.ChooseFightSpirit(message.lvl));
    private void Fun_108_5(INetData data) => Mode.UpdateFightSpiritCd(data.Read<FightSpiritCdMsg_108_5>().cd);

    private void Fun_108_6(INetData data)
    {
        var message = data.Read<FightSpiritAdvanceMsg_108_6>();
        Mode.UpdateSpellbookAdvance(isstop: Refused(message.code));
        TrackEffects.Doubled(message.isDouble);
    }
}
