namespace com.game.module.Guild;

// What goes on upon the guild's own map: robbers, the mine task and the beast.
public sealed partial class GuildMode
{
    public const int MineTask = UIGuideConst.UI_MTASK;

    private readonly Dictionary<uint, GuildRobberMapInfoMsg_31_56> robberInfos = [];

    public bool RobberIsOpen { get; set; }

    public bool IsMTaskOpened { get; private set; }

    /// <summary>When it ends, by the server's clock.</summary>
    public int MTaskTime { get; private set; }
    public uint MTaskScore { get; private set; }
    public bool IsMTaskMatch => IsMTaskOpened && OpenLevelLimitManager.CheckOpenState(MineTask, false);

    public GuildAnimalMsg_31_63? GuildAnimalInfo { get; private set; }

    /// <summary>So many runs of a dungeon have their experience doubled by the beast.</summary>
    public ushort AnimalPrayCount { get; private set; }

    public string GetRobberStr(uint npcId) =>
        robberInfos.TryGetValue(npcId, out var robber) ? Word("GuildMode_500", robber.num, robber.maxNum) : Word("GuildMode_600");

    public void UpdateRobberInfo(GuildRobberMapInfoMsg_31_56 m)
    {
        robberInfos[m.npc] = m;
        NpcDialogView.Instance.npcFunctionView.UpdateRobberButtonInfo();
    }

    public void UpdateMTaskState(byte state, uint restTime)
    {
        IsMTaskOpened = state == 1;
        MTaskTime = (int)restTime + ServerTime.Instance.Timestamp;
        DataUpdate(UPDATE_MTASK_INFO);
        ExperienceMode.Instance.Watch(MineTask, () => IsMTaskMatch);
    }

    public void UpdateMTaskScore(uint score)
    {
        MTaskScore = score;
        DataUpdate(UPDATE_MTASK_SCORE);
    }

    public void UpdateAnimalInfo(GuildAnimalMsg_31_63 m)
    {
        GuildAnimalInfo = m;
        if (MapParser.Instance.IsGuildMap && m.lvl != 0) DisplayCreater.CreateGuildTemperanceDisplay(m.lvl);
        DataUpdate(UPDATE_GUILD_ANIMAL_INFO);
    }

    /// <summary>A place for scripts, which may open a panel.</summary>
    [Guide(UIGuideConst.UI_GUILD_ANIMAL)]
    private static void MeetBeast() =>
        MessageManager.Show(Word("GuildMode.Beast", Word("GuildTemperanceDisplay_100"), Instance.GuildAnimalInfo?.lvl ?? 0));

    /// <summary>A place for scripts: nothing is kept of a meal.</summary>
    public void UpdateFeedAnimal() { }

    public void UpdateGuildPrayInfo(ushort count)
    {
        AnimalPrayCount = count;
        DataUpdate(UPDATE_GUILD_DUNGE_GRAY);
    }
}
