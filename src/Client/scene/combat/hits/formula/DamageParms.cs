namespace com.world.bases;

/// <summary>What the formula makes of one hit.</summary>
public sealed class DamageParms
{
    public long damageVal;

    /// <summary>One of GameConst's DAMAGE_TYPE, and one of its SKILL_DAMAGE_STATE.</summary>
    public uint damageType, stateType;

    public bool isFatal;

    /// <summary>The part that an element has added, in all and by element, and which one is to be shown.</summary>
    public long elementDamageVal, elementDamageFire, elementDamageThunder, elementDamageFrost;
    public bool showDamageFire, showDamageThunder, showDamageFrost;
}

/// <summary>What an actor has dealt, by element, for the lists after a fight.</summary>
public partial class CacheDamageVo
{
    public double DamageNormal { get; set; }
    public double DamageFire { get; set; }
    public double DamageThunder { get; set; }
    public double DamageIce { get; set; }

    /// <summary>Without what went beyond the victims' health.</summary>
    public double DamageReal { get; set; }

    public double DamageAll => DamageNormal + DamageFire + DamageThunder + DamageIce;

    public ulong Id { get; set; }

    /// <summary>It has been given to somebody.</summary>
    public bool IsBeUse { get; set; }

    public string Name
    {
        get;
        set
        {
            field = value;
            IsBeUse = true;
        }
    } = "";

    public void AddValue(CacheDamageVo other)
    {
        AddValue(other.DamageNormal, other.DamageFire, other.DamageThunder, other.DamageIce);
        DamageReal += other.DamageReal;
    }

    public void AddValue(double normal, double fire, double thunder, double frost)
    {
        DamageNormal += normal;
        DamageFire += fire;
        DamageThunder += thunder;
        DamageIce += frost;
    }

    public void Scale(double factor)
    {
        DamageNormal *= factor;
        DamageFire *= factor;
        DamageThunder *= factor;
        DamageIce *= factor;
        DamageReal *= factor;
    }

    /// <summary>Whose it is stays.</summary>
    public void Clear() => Scale(0);
}
