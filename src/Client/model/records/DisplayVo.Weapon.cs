namespace com.game.vo;

// The weapon.
public partial class DisplayVo
{
    private const byte GlowFromStar = 12;

    public string? weaponUrl { get; set; }
    public string? weaponEffectUrl { get; set; }
    public string? WeaponStrenEffectId { get; set; }

    /// <summary>The weapon's special effect and its numbers. 34 steals life: chance, share and limit.</summary>
    public int WeaponSpcID { get; set; }
    public int[]? WeaponSpcArg { get; set; }

    /// <summary>Set by the visible object to hear when the weapon's glow comes or goes.</summary>
    public Action? UpdateWeaponFlow;

    public uint WeaponId
    {
        get;
        set
        {
            Write(ref field, value);
            WeaponSpcID = 0;
            WeaponSpcArg = null;
            if (TakesPlayerLooks || this is MonsterVo { isRobot: true })
            {
                weaponUrl = DisplayCreater.getWeaponUrl(value, job);
                weaponEffectUrl = DisplayCreater.getWeaponEffectUrl(value);
            }
            else weaponUrl = DisplayCreater.WeaponUrl(value);
        }
    }

    public byte WeaponStar
    {
        get;
        set
        {
            Write(ref field, value);
            if (TakesPlayerLooks) WeaponFlowVisible = value >= GlowFromStar;
        }
    }

    public bool WeaponFlowVisible
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            UpdateWeaponFlow?.Invoke();
        }
    } = true;
}
