namespace com.game.module.ResourceFight;

public sealed partial class ResourceFightControl : BaseControl<ResourceFightControl>
{
    private static ResourceFightMode Mode => ResourceFightMode.Instance;

    /// <summary>The answer opens the lottery.</summary>
    public void GetInfo() => SendAndWait(Module_80.write_80_1());

    public void GetTreasureRobInfo()
    {
        if (Mode.IsTreasureRobOpen) SendAndWait(Module_80.write_80_5(Mode.TreasureRobID));
        else TreasureRobView.Instance.OpenView(UIGuideConst.UI_TREASURE_ROB, mapId: 0);
    }

    public void Draw(byte id, ResourceFightMode.DrawType type)
    {
        Mode.drawType = type;
        SendAndWait(Module_80.write_80_2(id, (byte)type));
    }

    /// <summary>The wheel has stopped.</summary>
    public void DrawOver() => Send(Module_80.write_80_3());

    public void GetSkyDropItemTimes() => Send(Module_80.write_80_13());

    private void Fun_80_1(INetData data)
    {
        Mode.UpdateInfo(data.Read<ResourceRobInfoMsg_80_1>().list);
        if (Mode.InfoVo != null && !ResourceFightView.Instance.IsOpened) ResourceFightView.Instance.OpenView();
    }

    private void Fun_80_2(INetData data) => IfGranted(data.Read<ResourceRobDrawMsg_80_2>(), draw => Mode.UpdateDraw(draw.reward, draw.count));
    private void Fun_80_4(INetData data) => Mode.OnResourceRobItemState(data.Read<ResourceRobItemStateMsg_80_4>());
    private void Fun_80_5(INetData data) => TreasureRobView.Instance.OpenView(UIGuideConst.UI_TREASURE_ROB, data.Read<ResourceRobMapInfoMsg_80_5>().mapid);
    private void Fun_80_6(INetData data) => Mode.OnCrystal(data.Read<ResourceRobCrystalCountMsg_80_6>());
    private void Fun_80_7(INetData data) => Mode.OnCrystalOpen(data.Read<ResourceRobCrystalDoubleMsg_80_7>());
    private void Fun_80_10(INetData data) => Mode.OnResourceRobStart(data.Read<ResourceRobStartMsg_80_10>());
    private void Fun_80_11(INetData data) => Mode.OnResourceRobStop(data.Read<ResourceRobStopMsg_80_11>());
    private void Fun_80_12(INetData data) => Mode.UpdateSkyDropItem(data.Read<ResourceRobTreasureActivityMsg_80_12>());
    private void Fun_80_13(INetData data) => Mode.UpdateSkyDropItemTimes(data.Read<ResourceRobTreasureActivityCountMsg_80_13>());
}
