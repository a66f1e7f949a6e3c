using static com.game.consts.PropertyConst;

namespace com.game.vo;

// What the actor is good at. An attribute that nobody has set is 0. Health has 64 bits, everything else is read with 32.
public partial class BaseRoleVo
{
    private const float TenThousandths = 10000;
    private const uint MostLuck = 100;

    public Dictionary<PropertyConst, ulong> AllAtts { get; } = new(capacity: 32); // as many as a monster has

    public AttType AttType { get; set; }

    public virtual ulong CurHp { get => GetAttrValueById(hp_cur); set => SetAttrById(hp_cur, value); }
    public virtual uint CurMp { get => Get(mp_cur); set => Set(mp_cur, value); }

    /// <summary>The most health that the actor can have; in another shape several times its own.</summary>
    public virtual ulong Hp { get => GetAttrValueById(hp) * (ChangedBody ? ChangeAttackRadio : 1); set => SetAttrById(hp, value); }

    public uint Mp { get => Get(mp); set => Set(mp, value); }
    public uint AttPMin { get => Get(att_p_min); set => Set(att_p_min, value); }
    public uint AttPMax { get => Get(att_p_max); set => Set(att_p_max, value); }
    public uint AttMMin { get => Get(att_m_min); set => Set(att_m_min, value); }
    public uint AttMMax { get => Get(att_m_max); set => Set(att_m_max, value); }
    public uint Luck { get => Get(luck); set => Set(luck, value); }
    public uint DefP { get => Get(def_p); set => Set(def_p, value); }
    public uint DefM { get => Get(def_m); set => Set(def_m, value); }
    public uint DefRe { get => Get(def_re); set => Set(def_re, value); }
    public uint Hit { get => Get(hit); set => Set(hit, value); }
    public uint Dodge { get => Get(dodge); set => Set(dodge, value); }
    public uint Crit { get => Get(crit); set => Set(crit, value); }
    public uint Flex { get => Get(flex); set => Set(flex, value); }
    public uint HurtReP { get => Get(hurt_re_p); set => Set(hurt_re_p, value); }
    public uint HurtReM { get => Get(hurt_re_m); set => Set(hurt_re_m, value); }
    public uint HurtRe { get => Get(hurt_re); set => Set(hurt_re, value); }
    public uint HurtP { get => Get(hurt_p); set => Set(hurt_p, value); }
    public uint HurtM { get => Get(hurt_m); set => Set(hurt_m, value); }
    public uint Hurt { get => Get(hurt); set => Set(hurt, value); }
    public uint HurtFinal { get => Get(hurt_final); set => Set(hurt_final, value); }
    public uint Speed { get => Get(speed); set => Set(speed, value); }
    public uint AttSpeed { get => Get(att_speed); set => Set(att_speed, value); }
    public uint RatioFireWall { get => Get(ratio_fire_wall); set => Set(ratio_fire_wall, value); }
    public uint RatioThunder { get => Get(ratio_thunder); set => Set(ratio_thunder, value); }
    public uint RatioIceFrost { get => Get(ratio_ice_frost); set => Set(ratio_ice_frost, value); }
    public uint HurtFireWall { get => Get(hurt_fire_wall); set => Set(hurt_fire_wall, value); }
    public uint HurtThunder { get => Get(hurt_thunder); set => Set(hurt_thunder, value); }
    public uint HurtIceFrost { get => Get(hurt_ice_frost); set => Set(hurt_ice_frost, value); }
    public uint Revenge { get => Get(revenge); set => Set(revenge, value); }
    public uint Combo { get => Get(combo); set => Set(combo, value); }
    public uint Skill1CdRe { get => Get(cd_reduce_1); set => Set(cd_reduce_1, value); }
    public uint Skill2CdRe { get => Get(cd_reduce_2); set => Set(cd_reduce_2, value); }
    public uint Skill3CdRe { get => Get(cd_reduce_3); set => Set(cd_reduce_3, value); }
    public uint Skill4CdRe { get => Get(cd_reduce_4); set => Set(cd_reduce_4, value); }
    public uint DefIgnore { get => Get(def_ignore); set => Set(def_ignore, value); }
    public uint MpRecover { get => Get(mp_feedback); set => Set(mp_feedback, value); }
    public uint MpBurn { get => Get(mp_burning); set => Set(mp_burning, value); }
    public uint SkillHurtRate { get => Get(skill_hurt_rate); set => Set(skill_hurt_rate, value); }
    public uint CritHurt { get => Get(crit_hurt); set => Set(crit_hurt, value); }
    public uint DefVertigo { get => Get(def_vertigo); set => Set(def_vertigo, value); }
    public uint DefFireWall { get => Get(def_fire_wall); set => Set(def_fire_wall, value); }
    public uint DefThunder { get => Get(def_thunder); set => Set(def_thunder, value); }
    public uint DefIceFrost { get => Get(def_ice_frost); set => Set(def_ice_frost, value); }
    public uint HurtAddPer { get => Get(hurt_add); set => Set(hurt_add, value); }
    public uint HurtAddPerP { get => Get(hurt_add_p); set => Set(hurt_add_p, value); }
    public uint HurtAddPerM { get => Get(hurt_add_m); set => Set(hurt_add_m, value); }
    public uint Vertigo { get => Get(vertigo); set => Set(vertigo, value); }
    public uint Silence { get => Get(silence_attr); set => Set(silence_attr, value); }
    public uint DefSilence { get => Get(def_silence); set => Set(def_silence, value); }
    public uint DefCharm { get => Get(def_charm); set => Set(def_charm, value); }
    public uint Freeze { get => Get(freeze); set => Set(freeze, value); }
    public uint DefFreeze { get => Get(def_freeze); set => Set(def_freeze, value); }
    public uint HurtReFireWall { get => Get(hurtReFireWall); set => Set(hurtReFireWall, value); }
    public uint HurtReThunder { get => Get(hurtReThunder); set => Set(hurtReThunder, value); }
    public uint HurtReIceFrost { get => Get(hurtReIceFrost); set => Set(hurtReIceFrost, value); }
    public uint Fatal { get => Get(fatal); set => Set(fatal, value); }
    public uint DefFatal { get => Get(defFatal); set => Set(defFatal, value); }
    public uint Charm { get => Get(charm); set => Set(charm, value); }

    public uint AttMin => AttType == AttType.phy ? AttPMin : AttMMin;
    public uint AttMax => AttType == AttType.phy ? AttPMax : AttMMax;

    /// <summary>An attack as it falls out this time: luck lifts the least that it can be.</summary>
    public virtual uint Att
    {
        get
        {
            var (least, most) = (AttMin, AttMax);
            var lucky = ((long)most - least) * Math.Min(Luck, MostLuck) / 100f + least;
            var rolled = MathUtils.Random(Math.Min((uint)MathF.Round(lucky), most), most);
            return ChangedBody ? rolled * ChangeAttackRadio : rolled;
        }
    }

    /// <summary>What each skill's cooldown is shorter by, in milliseconds; the places are those of the skill buttons.</summary>
    public uint[] SkillCdRes => [0, Skill1CdRe, Skill2CdRe, Skill3CdRe, Skill4CdRe];

    public uint GetHurtByType(int attType) => attType == (int)AttType.phy ? HurtP : HurtM;
    public uint GetHurtReByType(int attType) => attType == (int)AttType.phy ? HurtReP : HurtReM;
    public uint GetHurtAddPerByType(int attType) => attType == (int)AttType.phy ? HurtAddPerP : HurtAddPerM;

    public ulong GetAttrValueById(PropertyConst id) => AllAtts.GetValueOrDefault(id);
    public ulong GetAttrValueById(int id) => GetAttrValueById((PropertyConst)id);
    public void SetAttrById(int id, ulong value) => SetAttrById((PropertyConst)id, value);

    public void SetAttrById(PropertyConst id, ulong value)
    {
        var isNews = !IsCurrent(id) && GetAttrValueById(id) != value;
        AllAtts[id] = value;
        if (isNews) OnWritten();
    }

    public void AddAttrById(int id, int data_per, int data_fixed) => SetAttrById(id, AddAndMul(GetAttrValueById(id), data_fixed, data_per));

    /// <summary>Adds a number and then a share in ten-thousandths. Nothing falls below 0.</summary>
    public static ulong AddAndMul(ulong val, int add, int percent)
    {
        var sum = add >= 0 ? val + (ulong)add : val - Math.Min(val, (ulong)-(long)add);
        return percent == 0 ? sum : (ulong)Math.Max((percent / TenThousandths + 1) * sum, 0);
    }

    private uint Get(PropertyConst id) => (uint)GetAttrValueById(id);

    private void Set(PropertyConst id, uint value) => SetAttrById(id, value);
}
