using System.Diagnostics.CodeAnalysis;
using System.Numerics;

namespace com.game.vo;

// The actor's buffs, in the order in which they came. One of them may change the size of its model.
public partial class BaseRoleVo
{
    private readonly List<BuffData> buffer = [];

    /// <summary>The present change of size, and the size from before the first one.</summary>
    private float modeScale = 1;
    private Vector3 modeOriginScale;

    /// <summary>What a monster begins with.</summary>
    public List<uint>? InitBuffList;

    // What buffs do over time; the fight reads it. Times are seconds since the program began.
    public float BuffSpreadEndTime, BuffReflectEndTime, BuffAbsorbEndTime, BuffSuckBloodEndTime, BuffDamageShareEndTime, buffHurtMonEndTime;
    public uint BuffSpreadId, BuffSpreadLvl, buffAbsortId, buffHurtMonId;
    public int BuffSpreadPercent, BuffReflectHurtValue, BuffAbsorbValue, BuffSuckBloodBuffLevel = 1;
    public bool BuffReflectHurtPercent;
    public float BuffSuckBloodRate, BuffDamageShareRate, buffHurtMon;
    public BaseRoleVo? BuffDamageShareRole;

    /// <summary>Setting them leaves those alone that stay.</summary>
    [AllowNull]
    public List<BuffData> Buffer
    {
        get => buffer;
        set
        {
            foreach (var buff in buffer.AsEnumerable().Reverse().ToArray())
                if (value?.Exists(other => other.id == buff.id) != true) removeBuff(buff.id);
            foreach (var buff in value?.ToArray() ?? []) AddBuff(buff);
            OnBuffsSet();
        }
    }

    public int BufferCount => buffer.Count;

    public BuffData? GetBuff(int index) => index >= 0 && index < buffer.Count ? buffer[index] : null;

    public BuffData? GetBuffForBuffId(uint buffId) => buffer.Find(buff => buff.id == buffId);

    public List<BuffData> FindtBuffAll(Predicate<BuffData> match) => buffer.FindAll(match);

    /// <summary>Adds a buff, or puts it in the place of the one that the actor has already.</summary>
    public void AddBuff(BuffData buff)
    {
        buff.pBuff.overlap = Math.Max(buff.pBuff.overlap, (byte)1);
        var isKnown = buffer.RemoveAll(other => other.id == buff.id) > 0;
        buffer.Add(buff);
        if (isKnown || Controller == null) return;
        if (SizeOf(Controller.SetBuffEffect(buff.id, state: true, clear: true)) is not { } size || modeScale != 1) return;
        modeScale = size;
        var body = Controller.Transform;
        if (modeOriginScale == Vector3.Zero) modeOriginScale = body.LocalScale;
        body.LocalScale *= modeScale;
    }

    public bool removeBuff(uint id)
    {
        var removed = buffer.RemoveAll(buff => buff.id == id) > 0;
        if (Controller != null && SizeOf(Controller.SetBuffEffect(id, state: false, clear: true)) != null && modeScale != 1)
        {
            Controller.Transform.LocalScale = modeOriginScale;
            modeScale = 1;
        }
        return removed;
    }

    public void SetBuffEffect(bool bVisible, bool clear)
    {
        if (Controller == null) return;
        foreach (var buff in buffer) Controller.SetBuffEffect(buff.id, bVisible, false);
    }

    /// <summary>The buffs have been replaced as a whole.</summary>
    protected virtual void OnBuffsSet() { }

    /// <summary>How large a buff makes its bearer, when it does that.</summary>
    private static float? SizeOf(SysBuffVo? buff) =>
        buff?.valueArray is [(int)PropertyConst.modeScale, _, var size, ..] ? size * 0.0001f : null;
}
