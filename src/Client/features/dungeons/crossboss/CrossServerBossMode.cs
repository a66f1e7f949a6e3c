namespace com.game.module.CrossBoss;

/// <summary>The bosses that several servers share.</summary>
public sealed class CrossServerBossMode : BaseMode<CrossServerBossMode>
{
    public const int UPDATE_CODE_CROSSBOSSINFO = 1;

    /// <summary>Unlike everywhere else, this is the state of one that waits for its hour.</summary>
    public const byte Dead = 0;

    /// <summary>By boss id. One that has been told of once stays, in its place.</summary>
    public OrderedDictionary<uint, PCrossBoss> BossInfoList { get; } = [];

    /// <summary>The boss that the player has looked at last; 0 for none.</summary>
    public uint Chosen { get; set; }

    public void UpdateBossInfo(List<PCrossBoss> list)
    {
        foreach (var boss in list.OrderBy(static boss => boss.id)) BossInfoList[boss.id] = boss;
        DataUpdate(UPDATE_CODE_CROSSBOSSINFO);
    }
}
