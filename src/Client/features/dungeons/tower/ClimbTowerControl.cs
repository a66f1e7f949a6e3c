namespace com.game.module.ClimbTower;

/// <summary>Hears the server about the tower and its medal.</summary>
public sealed partial class ClimbTowerControl : BaseControl<ClimbTowerControl>
{
    private static ClimbTowerMode Mode => ClimbTowerMode.Instance;

    public void OpenBox() => SendAndWait(Module_8.write_8_29());

    /// <summary>The pages close with their window.</summary>
    public void CloseClimbTowerView() => ClimbTowerView.Existing?.CloseView();

    public void StartFight(SysThroughVo floor)
    {
        Mode.Layer = floor.layer;
        Enter((uint)floor.map_id);
        CloseClimbTowerView();
        StateLevelMenuView.Existing?.CloseView();
    }

    private static void Enter(uint mapId) => MapMode.Instance.SetOut(mapId, toX: 5, toY: 1.5f);

    private void Fun_8_20(INetData data) => Mode.UpdateTowerStatus(data.Read<DungeonTowerInfoMsg_8_20>());

    private void Fun_8_21(INetData data)
    {
        if (Refused(data.Read<DungeonGetTowerRewardMsg_8_21>().code)) return;
        MessageManager.Show(Word("ClimbTowerControl_100") + Mode.SpiritPointCanUse);
        MessageManager.Show(Word("ClimbTowerControl_200") + Mode.SpiritSoulCanUse);
        Mode.SpiritPointCanUse = 0;
        Mode.SpiritSoulCanUse = 0;
    }

    private void Fun_8_22(INetData data)
    {
        var message = data.Read<DungeonTowerResetMsg_8_22>();
        if (!Refused(message.code))
        {
            Mode.LastMapId = message.mapid;
            Mode.ResetTimes = message.resetTime;
            Mode.Price = message.price;
        }
    }

    private void Fun_8_23(INetData data) => Mode.CurSpiritSoul = data.Read<DungeonSpiritSoulMsg_8_23>().spiritSoul;
    private void Fun_8_27(INetData data) => IfGranted(data.Read<DungeonTowerMopupMsg_8_27>(), _ => Mode.UpdateSwept());

    private void Fun_8_29(INetData data)
    {
        Refused(data.Read<DungeonTowerOpenBoxMsg_8_29>().code);
    }

    private void Fun_28_1(INetData data) => MeVo.instance.medalID = data.Read<MedalInfoMsg_28_1>().medal;
}
