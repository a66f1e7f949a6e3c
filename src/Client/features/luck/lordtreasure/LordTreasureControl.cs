/*
 * Asks for the machines, their storage and the spins, and puts the answers into LordTreasureMode
 * before telling of them. A spin's result is queued in GambleList, from which the window takes it
 * when its reels are ready.
 */
namespace com.game.module.LordTreasure;

public sealed partial class LordTreasureControl : BaseControl<LordTreasureControl>
{
    /// <summary>No machine has been heard of yet.</summary>
    private bool init = true;

    private static LordTreasureMode Mode => LordTreasureMode.Instance;

    [At(RoleEntered.LordTreasure)]
    public void SendActivityInfo() => Send(Module_29.write_29_93());

    public void SendOpenRoulette(uint actID) => SendOnce(Module_29.write_29_94(actID));

    public void GetStorageList(uint id) => Send(Module_29.write_29_95(id));

    private void Fun_29_93(INetData data)
    {
        var machines = Mode.infoList = [.. data.Read<GiftGambleInfoMsg_29_93>().list.OrderBy(static machine => machine.id)];
        foreach (var machine in machines) Mode.timeExpire = Math.Max(Mode.timeExpire, (int)machine.expire);
        // Runs for the first list that is not empty; an empty one leaves init set for the next.
        if (init && machines is [var first, ..])
        {
            init = false;
            // If the first machine has expired, the second is taken; if there is no second,
            // nothing is asked.
            if ((first.expire < ServerTime.Instance.Timestamp ? machines.ElementAtOrDefault(1) : first) is { } running) GetStorageList(running.id);
        }
        Mode.DataUpdateWithParam(LordTreasureMode.INFO_LIST_UPDATE, machines);
    }

    private void Fun_29_94(INetData data)
    {
        var message = data.Read<GiftDoGambleMsg_29_94>();
        if (Refused(message.code)) return;
        // Must come before the update, whose listener takes the result out of this list.
        Mode.GambleList.Add(message);
        Mode.DataUpdateWithParam(LordTreasureMode.TREASURE_OPEN, message);
        Mode.DataUpdateWithParam(LordTreasureMode.UPDATE_TREASURE_GET, null);
        // Without an open window no reels will fetch the result, so it is told straight away.
        if (LordTreasureView.Existing is not { IsOpened: true }) Mode.TellTheRest();
    }

    /// <summary>
    /// The new list is stored before the update goes out, as the argument is evaluated first.
    /// </summary>
    private void Fun_29_95(INetData data) =>
        Mode.DataUpdateWithParam(LordTreasureMode.STORAGE_LIST_UPDATE, Mode.StorageList = data.Read<GiftGambleRewardStorageMsg_29_95>().list);
}

internal sealed class LordTreasureButton() : FeatureButton(BarButton.btn_LordTreasure)
{
    protected override bool IsWanted => LordTreasureMode.Instance.IsOpen;

    protected internal override void Tick() => LongCountDown(LordTreasureMode.Instance.timeExpire);
}
