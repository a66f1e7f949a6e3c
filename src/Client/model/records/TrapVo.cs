namespace com.game.vo;

/// <summary>Something on the map that waits for whoever comes near: a trap, or a thing to gather.</summary>
public class TrapVo : BaseRoleVo
{
    public enum TrapVoIdType
    {
        TYPE_SOLID = 1, TYPE_LOCK, TYPE_THING, TYPE_BUFF, TYPE_CANDY, TYPE_COLLECTION, TYPE_SKYDROPITEM, TYPE_RESOURCE_FIGHT, TYPE_CRYSTA,
        TYPE_MTASK, TYPE_GUILDWAR, TYPE_STARWAR, TYPE_CAMP,
    }

    public uint TrapId;

    /// <summary>Seconds more than its kind waits.</summary>
    public float delay;

    /// <summary>Off for traps that are only looked at.</summary>
    public bool NeedControlScript = true;

    public SysTrapVo? SysTrapVo => field ??= BaseDataMgr.instance.GetDataById<SysTrapVo>(TrapId);
}
