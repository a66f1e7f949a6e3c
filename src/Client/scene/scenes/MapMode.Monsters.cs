using System.Globalization;

namespace com.world.bases;

// Records of monsters that come into sight, fitted to their level and to the scene.
public sealed partial class MapMode
{
    private const byte NoJob = 10;

    /// <summary>A monster that this client does not know is skipped.</summary>
    public void AddMonInMap(List<PMapMon> monList)
    {
        var mapKey = MeVo.instance.mapId.ToString(CultureInfo.InvariantCulture);
        foreach (var monster in monList)
        {
            if (monster.robot.Count == 0 && BaseDataMgr.instance.getSysMonsterVo(monster.monid) == null)
            {
                Log.Error($"There is no monster {monster.monid}; {monster.id} does not come");
                continue;
            }
            var known = MonsterMgr.Instance.GetMonster(mapKey, $"{monster.id}");
            var vo = known ?? new MonsterVo();
            Fill(vo, monster);
            if (known == null) MonsterMgr.Instance.addMonster(mapKey, vo);
        }
    }

    /// <summary>The server's word on health and shield counts more than what the level would give.</summary>
    private void Fill(MonsterVo vo, PMapMon monster)
    {
        vo.robot = monster.robot.FirstOrDefault();
        vo.isRobot = monster.robot.Count > 0;
        vo.mapId = MeVo.instance.mapId;
        vo.Id = monster.id;
        vo.monsterId = monster.monid;
        vo.Level = monster.lvl;
        vo.X = TileConstant.ToWorld(monster.x);
        vo.Y = TileConstant.ToWorld(monster.y);
        vo.InitBuffList = monster.buffList;
        if (vo.MonsterVO is { } kind) vo.stiffOpp = (uint)kind.stiff_opp;
        GetMonsterBaseAttr(vo);
        vo.Hp = monster.hpFull;
        vo.CurHp = monster.hp;
        vo.guildId = monster.guildId;
        vo.servId = monster.serverId;
        vo.CurSheldDef = (int)monster.shield;
        vo.MaxShielDef = (int)monster.shieldFull;
    }

    /// <summary>Gives a monster the attributes of its kind and level, or those of the player that it stands for.</summary>
    public bool GetMonsterBaseAttr(MonsterVo enemyVo)
    {
        if (enemyVo is { isRobot: true, robot: { } robot })
        {
            VoUtils.SetMonsterRobot(enemyVo, robot);
            return true;
        }
        if (enemyVo.MonsterVO is not { } kind) return false;
        enemyVo.Name = kind.name;
        enemyVo.job = NoJob;
        enemyVo.MoveRatio = kind.move_ratio * 0.001f;
        enemyVo.AttPMin = (uint)kind.att_p_min;
        enemyVo.AttPMax = (uint)kind.att_p_max;
        enemyVo.AttMMin = (uint)kind.att_m_min;
        enemyVo.AttMMax = (uint)kind.att_m_max;
        enemyVo.AttType = kind.att_m_max == 0 ? AttType.phy : AttType.mag; // or one without magic would strike with nothing
        enemyVo.DefP = (uint)kind.def_p;
        enemyVo.DefM = (uint)kind.def_m;
        enemyVo.DefRe = (uint)kind.def_re;
        enemyVo.Hit = (uint)kind.hit;
        enemyVo.Dodge = (uint)kind.dodge;
        enemyVo.Crit = (uint)kind.crit;
        enemyVo.Flex = (uint)kind.flex;
        enemyVo.HurtReP = (uint)kind.hurt_re_p;
        enemyVo.HurtReM = (uint)kind.hurt_re_m;
        enemyVo.HurtP = (uint)kind.hurt_p;
        enemyVo.HurtM = (uint)kind.hurt_m;
        enemyVo.HurtFinal = (uint)kind.hurt_final;
        enemyVo.DefFireWall = (uint)kind.def_fire_wall;
        enemyVo.DefThunder = (uint)kind.def_thunder;
        enemyVo.DefIceFrost = (uint)kind.def_ice_frost;
        enemyVo.HurtAddPerP = (uint)kind.hurt_add_p;
        enemyVo.HurtAddPerM = (uint)kind.hurt_add_m;
        enemyVo.HurtReFireWall = (uint)kind.hurt_re_fire_wall;
        enemyVo.HurtReThunder = (uint)kind.hurt_re_thunder;
        enemyVo.HurtReIceFrost = (uint)kind.hurt_re_ice_frost;
        enemyVo.HurtResist = (uint)kind.hurt_resist;
        enemyVo.HurtDownResist = (uint)kind.hurt_down_resist;
        if ((uint)kind.id != MapTypeConst.GUARD_BOSS_MONSTER_ID) MonsterAdapt(enemyVo);
        return true;
    }

    public MonsterVo MonsterAdapt(MonsterVo enemyVo)
    {
        if (enemyVo.Level >= 1 && BaseDataMgr.instance.GetMonsterAdapt((uint)enemyVo.Level) is { } rule) enemyVo.setAttrByMonsterAdapt(rule);
        enemyVo.SetAdaptRatioList(MonAdaptRatioList);
        return enemyVo;
    }
}
