namespace com.world.bases;

/// <summary>What buffs do.</summary>
public sealed partial class BuffMode : BaseMode<BuffMode>
{
    public const int BUFF_ALL = 0;

    public void RemoveAllBuff(BaseRoleVo vo, int type, int rate)
    {
        foreach (var buff in vo.Buffer.ToArray()) vo.removeBuff(buff.id);
    }
}

public sealed partial class BuffControl : BaseControl<BuffControl>
{
    /// <summary>Tells the server of health or mana that were lost or won without a hit.</summary>
    public void BuffUpdateHpMp(byte type, ulong id, byte operation, uint value) { }
}
