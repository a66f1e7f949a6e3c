namespace com.world.bases;

// Losses that the server tells of.
public sealed partial class DamageCheck
{
    public void OtherReduceHp(BaseRoleVo vo, ActionDisplay display, ulong cutHp)
    {
        if (cutHp > 0) vo.CurHp -= Math.Min(cutHp, vo.CurHp);
    }

    public void OtherDead(BaseRoleVo vo, ActionDisplay display, bool hasKiller)
    {
        (vo.CurHp, vo.isDie) = (0, true);
        display.Controller?.DoDeath();
    }
}

/// <summary>What an actor has dealt, for the lists after a fight.</summary>
public partial class CacheDamageVo
{
    public string Name { get; set; } = "";

    public void Clear() => Name = "";
}
