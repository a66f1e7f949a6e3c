namespace com.world.bases;

/// <summary>A buff that an actor has.</summary>
public partial class BuffData(PBuff buff)
{
    private const float Milliseconds = 1000;

    public uint id = buff.id;
    public byte type = buff.type;
    public PBuff pBuff = buff;
    public SysBuffVo? buffVo = BaseDataMgr.instance.GetSysBuffVo(buff.id, buff.lvl);

    /// <summary>Seconds since the program began.</summary>
    public float endTime = (float)Clock.RealTime + buff.val / Milliseconds;
    public float lastTriggerTime = (float)Clock.RealTime - buff.lastEffectTime;
}
