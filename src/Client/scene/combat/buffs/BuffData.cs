namespace com.world.bases;

/// <summary>What the giver adds to a buff.</summary>
public sealed class BuffParm
{
    /// <summary>The stars of the pet that gives it; some buffs last longer for each.</summary>
    public int petEvolution;
}

/// <summary>A buff that an actor has. Its times are real seconds since the program began.</summary>
public partial class BuffData(PBuff buff, ulong milliseconds)
{
    private const float Milliseconds = 1000;

    public uint id = buff.id;
    public byte type = buff.type;
    public PBuff pBuff = buff;
    public SysBuffVo? buffVo = BaseDataMgr.instance.GetSysBuffVo(buff.id, buff.lvl);

    public float endTime = (float)Clock.RealTime + milliseconds / Milliseconds;
    public float lastTriggerTime = (float)Clock.RealTime - buff.lastEffectTime;

    public BuffData(PBuff buff) : this(buff, buff.val) { }

    /// <summary>Other kinds stay until somebody takes them off.</summary>
    public static bool IsTimed(byte type) => type is BuffConst.SWEEPTYPE_EXPIRE_TIME or BuffConst.SWEEPTYPE_EXPIRE_TIME_ALL;

    /// <summary>Does what the buff does again and again, when the time for that has come.</summary>
    public void TriggerEvent(BaseRoleVo roleVo, ActionDisplay actionDisplay)
    {
        if (buffVo is not { last_interval: > 0 } || (float)Clock.RealTime - lastTriggerTime < buffVo.last_interval / Milliseconds) return;
        lastTriggerTime = (float)Clock.RealTime;
        BuffEffect.Instance.TriggerEvent(this, roleVo, actionDisplay);
    }
}
