namespace com.game.module.Defence;

/// <summary>Hears the server about the defence of the hearth.</summary>
public sealed partial class GuardControl : BaseControl<GuardControl>
{
    private static GuardMode Mode => GuardMode.Instance;

    private void Fun_8_33(INetData data)
    {
        var message = data.Read<DungeonDefendGuildInfoMsg_8_33>();
        Mode.UpdateGuardCopyInfo(message.totalTimes, message.useTimes);
    }

    private void Fun_8_34(INetData data)
    {
        var message = data.Read<DungeonDefendGuildTeammateListMsg_8_34>();
        if (!Refused(message.code)) Mode.UpdateGuardTeammateInfo(message.page, message.pageSum, message.list);
        Mode.bApplying = false;
    }

    private void Fun_8_35(INetData data) => IfGranted(data.Read<DungeonDefendGuildEnterMsg_8_35>(), message => Mode.UpdateTeammateAttr(message.list));

    /// <summary>The trials count their waves with the same message.</summary>
    private void Fun_8_36(INetData data)
    {
        var message = data.Read<DungeonWaveMsg_8_36>();
        if (MapParser.Instance.IsGuardMap) Mode.UpdateWaveInfo(message.wave, message.waveSum);
        else FiveRefineMode.Instance.UpdateWaveInfo(message.wave, message.waveSum);
    }

    [At(SweepResult.Defence)]
    private static bool TakeSweep()
    {
        if (CopyControl.Instance.SweepReply is not { mapid: MapTypeConst.GuardGuild_MAP } reply) return false;
        Mode.UpdateSweep(reply);
        return true;
    }

    [At(WinMoment.Defence)]
    private static bool Win()
    {
        Mode.GuardSuccess();
        return false;
    }

    [At(Defeat.Defence)]
    private static bool Lose()
    {
        if (Mode.bGuardMap) Mode.GuardFail();
        return Mode.bGuardMap;
    }
}
