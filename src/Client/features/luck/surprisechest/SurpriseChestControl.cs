/*
 * Hands the answers of module 119 to the mode. The answers about a single slot change it only if
 * they are not refused and carry a box, of which the first entry is used.
 */
namespace com.game.module.SurpriseChest;

public sealed partial class SurpriseChestControl : BaseControl<SurpriseChestControl>
{
    private static SurpriseChestMode Mode => SurpriseChestMode.Instance;

    private void Fun_119_1(INetData data)
    {
        var info = data.Read<SurpriseChestInfoMsg_119_1>();
        Mode.UpdateChestInfo(info.box);
        Mode.UpdateChestLog(info.log);
    }

    private void Fun_119_2(INetData data)
    {
        var reply = data.Read<SurpriseChestOpenPosMsg_119_2>();
        // The refusal is tested first, so it is handled even when the box is empty.
        if (!Refused(reply.code) && reply.box is [var slot, ..]) Mode.UpdateOpen(slot);
    }

    private void Fun_119_3(INetData data)
    {
        var reply = data.Read<SurpriseChestRewardMsg_119_3>();
        if (!Refused(reply.code) && reply.box is [var slot, ..]) Mode.UpdateGetReward(slot);
    }

    private void Fun_119_4(INetData data)
    {
        var reply = data.Read<SurpriseChestUseMsg_119_4>();
        if (!Refused(reply.code) && reply.box is [var slot, ..]) Mode.UpdateUse(slot);
    }

    /// <summary>
    /// Only a refusal matters here; the mode is left as it is.
    /// </summary>
    private void Fun_119_5(INetData data) => Refused(data.Read<SurpriseChestHelpMsg_119_5>().code);
}
