namespace com.game.module.ElfAdventure;

/// <summary>A task is named by its slot in its owner's list. After a renewal the server sends the new list unasked.</summary>
public sealed partial class ElfAdventureControl : BaseControl<ElfAdventureControl>
{
    private static ElfAdventureMode Mode => ElfAdventureMode.Instance;

    /// <summary>The wait ends with the list of tasks, which is always asked for too.</summary>
    public void GetAdventureLvl() => SendAndWait(Module_110.write_110_30());

    public void GetAdventureTask() => SendAndWait(Module_110.write_110_31());

    public void Explore(byte id, List<uint> elfList) => Send(Module_110.write_110_32(id, elfList));

    public void RefreshTask() => SendOnce(Module_110.write_110_33());

    public void CancelExplore(byte id) => Send(Module_110.write_110_34(id));

    public void FinishExplore(byte id) => SendOnce(Module_110.write_110_35(id));

    public void GetRobTask() => Send(Module_110.write_110_36());

    public void Rob(ulong roleId, byte id, List<uint> elfList) => Send(Module_110.write_110_37(roleId, id, elfList));

    public void RobRefresh() => Send(Module_110.write_110_38());

    public void Reward(byte id) => Send(Module_110.write_110_39(id));

    public void UsedElf() => Send(Module_110.write_110_40());

    [At(RoleEntered.ElfAdventure)]
    private void AskForAll()
    {
        GetAdventureTask();
        GetAdventureLvl();
        GetRobTask();
    }

    /// <summary>There are other tasks and targets then, and all elves may rob again. Nobody has to wait for it.</summary>
    [At(Moment.NewDay)]
    private void AskForTheNewDay()
    {
        Send(Module_110.write_110_31());
        GetRobTask();
        UsedElf();
    }

    private void Fun_110_30(INetData data) => Mode.OnAdventureLvl(data.Read<ElfAdventureLvlMsg_110_30>());
    private void Fun_110_31(INetData data) => Mode.OnTask(data.Read<ElfAdventureTaskMsg_110_31>());
    private void Fun_110_32(INetData data) => IfGranted(data.Read<ElfAdventureMsg_110_32>(), Mode.OnExplore);
    private void Fun_110_33(INetData data) => Refused(data.Read<ElfAdventureTaskRefreshMsg_110_33>().code);
    private void Fun_110_34(INetData data) => IfGranted(data.Read<ElfAdventureCancelMsg_110_34>(), Mode.OnCancel);
    private void Fun_110_35(INetData data) => IfGranted(data.Read<ElfAdventureFinishMsg_110_35>(), Mode.OnFinish);
    private void Fun_110_36(INetData data) => Mode.OnRobTask(data.Read<ElfAdventureRobTaskMsg_110_36>());

    private void Fun_110_37(INetData data)
    {
        var message = data.Read<ElfAdventureRobMsg_110_37>();
        if (Refused(message.code)) UsedElf(); // the picker has counted its elves as used
        else Mode.OnRob(message);
    }

    private void Fun_110_38(INetData data) => Refused(data.Read<ElfAdventureRobRefreshMsg_110_38>().code);
    private void Fun_110_39(INetData data) => IfGranted(data.Read<ElfAdventureRewardMsg_110_39>(), _ => GetAdventureTask());
    private void Fun_110_40(INetData data) => Mode.UpdateUsedElf(data.Read<ElfAdventureRobElfMsg_110_40>());
}
