namespace com.game.module.Relics;

public sealed partial class HalidomControl : BaseControl<HalidomControl>
{
    public const byte CastOnce = 1, CastAll = 2;

    private static HalidomMode Mode => HalidomMode.Instance;

    [At(FirstEntry.Relics)]
    public void GetInfo() => Send(Module_121.write_121_1());

    /// <summary>The server also tells unasked, and that is worth no toast.</summary>
    public void setPuton(uint id) => Lifetimes.Player.Ask<HolyPutonMsg_121_2>(Module_121.write_121_2((ushort)id), static reply =>
    {
        if (reply.putonId != 0) MessageManager.Show(Word("HolyView_400"));
    });

    public void SetTakeoff(uint id) => Send(Module_121.write_121_3((ushort)id));

    public void requestHolyActive(uint id) => Send(Module_121.write_121_4((ushort)id));

    [At(FirstEntry.RelicTime)]
    public void requestHolyActiveTime() => Send(Module_121.write_121_5());

    public void HolyCast(uint id, byte type) => SendAndWait(Module_121.write_121_6((ushort)id, type));

    private void Fun_121_1(INetData data) => Mode.Updateholylist(data.Read<HolyInfoMsg_121_1>().list);

    private void Fun_121_2(INetData data) => IfGranted(data.Read<HolyPutonMsg_121_2>(), _ => Mode.DataUpdate(HalidomMode.UPDATE_PUTON));
    private void Fun_121_3(INetData data) => IfGranted(data.Read<HolyTakeoffMsg_121_3>(), _ => Mode.DataUpdate(HalidomMode.UPDATE_TAKEOFF));
    private void Fun_121_4(INetData data) => IfGranted(data.Read<HolyActiveMsg_121_4>(), _ => Mode.DataUpdate(HalidomMode.UPDATE_ACTIVE));
    private void Fun_121_5(INetData data) => Mode.HolyActiveTime = data.Read<HolyActiveTimeMsg_121_5>().time;

    private void Fun_121_6(INetData data)
    {
        var reply = data.Read<HolyCastMsg_121_6>();
        if (Refused(reply.code)) return;
        MessageManager.Show(Word("HalidomControl_100"));
        Mode.lvl = reply.lvl;
        Mode.DataUpdate(HalidomMode.UPDATE_CAST);
    }
}
