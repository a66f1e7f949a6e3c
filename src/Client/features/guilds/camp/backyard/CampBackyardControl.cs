namespace com.game.module.Camp;

/// <summary>It is made when the yard is first opened.</summary>
public sealed partial class CampBackyardControl : BaseControl<CampBackyardControl>
{
    private static CampBackyardMode Mode => CampBackyardMode.Instance;

    public void RequestElfCampHouseListMsg() => Send(Module_110.write_110_20());

    public void RequestElfCampHouseInfoMsg() => Send(Module_110.write_110_21());

    /// <param name="list">All who are to lodge from now on.</param>
    public void RequestElfCampHouseSelectMsg(List<uint> list) => Send(Module_110.write_110_22(list));

    public void RequestElfCampHouseRewardMsg() => Send(Module_110.write_110_23());

    private void Fun_110_20(INetData data) => Mode.UpdateElfCampHouseListMsg(data.Read<ElfCampHouseListMsg_110_20>());
    private void Fun_110_21(INetData data) => Mode.UpdateElfCampHouseInfoMsg(data.Read<ElfCampHouseInfoMsg_110_21>());
    private void Fun_110_22(INetData data) => IfGranted(data.Read<ElfCampHouseSelectMsg_110_22>(), _ => RequestElfCampHouseListMsg());
    private void Fun_110_23(INetData data) => IfGranted(data.Read<ElfCampHouseRewardMsg_110_23>(), _ => Mode.UpdateElfCampHouseRewardMsg());
}
