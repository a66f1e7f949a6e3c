namespace com.game.vo;

/// <summary>Told the present and the greatest shield when either changes.</summary>
public delegate void SheldDefChange(int curShelDef, int MaxShelDef);

/// <summary>Says which kind of monster was hurt.</summary>
public class MonsterParamStruct
{
    public uint MonsterId;
}

/// <summary>A monster, and whatever else stands in the scene as one: robots, NPCs of stories, NPCs that are escorted.</summary>
public partial class MonsterVo : BaseRoleVo
{
    public const int MONSTER_DATA_HP_UPDATE = DATA_HP_UPDATE;

    private const uint StandIn = 900000;
    private const int StrongQuality = 3;

    /// <summary>Its kind, a row of the monster table.</summary>
    public uint monsterId;

    public bool isStoryNpc, isProtectTaskNpc;

    /// <summary>Scripts may mark monsters with these.</summary>
    public bool isFadeEffect, SheldLock;

    /// <summary>A skill has called it at this client. The server knows nothing of it, so it thinks for itself on any map.</summary>
    public bool IsSummoned;

    /// <summary>A model in a panel: it stands still.</summary>
    public bool NoAi;

    /// <summary>The player that the monster stands for; name, looks and attributes come from there when it is a robot.</summary>
    public PRobot? robot;
    public bool isRobot;

    /// <summary>Which buffs it resists; known once the kind has been looked up.</summary>
    public int[]? buff_resist;

    public SheldDefChange? OnSheldDefChange;

    /// <summary>The monster's kind. All NPCs that stand in as monsters share one.</summary>
    public SysMonsterVo? MonsterVO
    {
        get
        {
            if (field != null) return field;
            field = BaseDataMgr.instance.getSysMonsterVo(isStoryNpc || isProtectTaskNpc ? StandIn : monsterId);
            if (field != null) buff_resist = StringUtils.GetStringToInt(field.buff_resist);
            return field;
        }
    }

    /// <summary>Of the monster's kind: setting one changes all of them.</summary>
    public int Icon
    {
        get => MonsterVO?.icon ?? 0;
        set { if (MonsterVO is { } kind) kind.icon = value; }
    }

    public int lvl
    {
        get => MonsterVO?.lvl ?? 0;
        set { if (MonsterVO is { } kind) kind.lvl = value; }
    }

    public int CurSheldDef
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            OnSheldDefChange?.Invoke(CurSheldDef, MaxShielDef);
        }
    }

    public int MaxShielDef
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            OnSheldDefChange?.Invoke(CurSheldDef, MaxShielDef);
        }
    }

    public bool isMyGuildMonster(BaseRoleVo vo) => guildId != 0 && guildId == vo.guildId && servId == vo.servId;

    public static uint long2int(ulong id) => (uint)id;

    /// <summary>Fits a monster to its level: every column is a share in ten-thousandths.</summary>
    public void setAttrByMonsterAdapt(SysMonsterAdaptRuleVo adapt)
    {
        AttPMin = Part(AttPMin, adapt.att_p_min);
        AttPMax = Part(AttPMax, adapt.att_p_max);
        AttMMin = Part(AttMMin, adapt.att_m_min);
        AttMMax = Part(AttMMax, adapt.att_m_max);
        DefP = Part(DefP, adapt.def_p);
        DefM = Part(DefM, adapt.def_m);
        HurtP = Part(HurtP, adapt.hurt_p);
        HurtM = Part(HurtM, adapt.hurt_m);
        HurtFinal = Part(HurtFinal, adapt.hurt_final);
        DefFireWall = Part(DefFireWall, adapt.def_fire_wall);
        DefThunder = Part(DefThunder, adapt.def_thunder);
        DefIceFrost = Part(DefIceFrost, adapt.def_ice_frost);

        static uint Part(uint value, int share) => (uint)((float)(value * (long)share) / GameConst.PROB_FULL_F);
    }

    /// <summary>Fits a monster to its scene: 10000 leaves an attribute as it is.</summary>
    public void SetAdaptRatioList(List<PKeyValue> ratioList)
    {
        foreach (var ratio in ratioList) AddAttrById((int)ratio.key, (int)ratio.val - GameConst.PROB_FULL_I, 0);
    }
}
