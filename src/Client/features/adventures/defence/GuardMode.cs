namespace com.game.module.Defence;

/// <summary>The dungeon in which the guild's hearth is defended, by the player and three others whom the client plays.</summary>
public sealed partial class GuardMode : BaseMode<GuardMode>
{
    public const int BroomsASweep = 10;
    public const int SweepsFrom = 100;
    public const int UPDATE_GUARD_HP_ENEMYNUM = 1, UPDATE_GUARD_COPY_INFO = 2, UPDATE_GUARD_TEAMMATE_INFO = 3, UPDATE_GUARD_SWEEP = 4;

    public byte maxTime { get; private set; } = 3;
    public byte useTime { get; private set; }
    public DungeonMopUpMsg_8_15? SweepMsg { get; private set; }

    public void ApplyGuradInfo() => Send(Module_8.write_8_33());

    public void ApplyStartChallenge()
    {
        Send(Module_8.write_8_35([.. selectTeammates.Select(static mate => mate?.roleId ?? 0)]));
        LingBaoGroupMode.Instance.clearTempVO();
    }

    public void UpdateGuardCopyInfo(byte max, byte use)
    {
        maxTime = max;
        useTime = use;
        DataUpdate(UPDATE_GUARD_COPY_INFO);
    }

    public void UpdateSweep(DungeonMopUpMsg_8_15 msg)
    {
        SweepMsg = msg;
        DataUpdate(UPDATE_GUARD_SWEEP);
    }

    /// <summary>Whether a try is left; if not, the player is told.</summary>
    public bool CheckEnterTime()
    {
        if (useTime >= maxTime) MessageManager.ShowError(Word("GuardMode_100"));
        return useTime < maxTime;
    }
}
