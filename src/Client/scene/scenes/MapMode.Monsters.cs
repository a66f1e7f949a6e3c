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
        (vo.robot, vo.isRobot) = (monster.robot.FirstOrDefault(), monster.robot.Count > 0);
        (vo.mapId, vo.Id, vo.monsterId, vo.Level) = (MeVo.instance.mapId, monster.id, monster.monid, monster.lvl);
        (vo.X, vo.Y) = (TileConstant.ToWorld(monster.x), TileConstant.ToWorld(monster.y));
        vo.InitBuffList = monster.buffList;
        if (vo.MonsterVO is { } kind) vo.stiffOpp = (uint)kind.stiff_opp;
        GetMonsterBaseAttr(vo);
        (vo.Hp, vo.CurHp) = (monster.hpFull, monster.hp);
        (vo.guildId, vo.servId) = (monster.guildId, monster.serverId);
        (vo.CurSheldDef, vo.MaxShielDef) = ((int)monster.shield, (int)monster.shieldFull);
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
        (enemyVo.Name, enemyVo.job, enemyVo.MoveRatio) = (kind.name, NoJob, kind.move_ratio * 0.001f);
        (enemyVo.AttPMin, enemyVo.AttPMax, enemyVo.AttMMin, enemyVo.AttMMax) =
            ((uint)kind.att_p_min, (uint)kind.att_p_max, (uint)kind.att_m_min, (uint)kind.att_m_max);
        enemyVo.AttType = kind.att_m_max == 0 ? AttType.phy : AttType.mag; // or one without magic would strike with nothing
        (enemyVo.DefP, enemyVo.DefM, enemyVo.DefRe) = ((uint)kind.def_p, (uint)kind.def_m, (uint)kind.def_re);
        (enemyVo.Hit, enemyVo.Dodge, enemyVo.Crit, enemyVo.Flex) = ((uint)kind.hit, (uint)kind.dodge, (uint)kind.crit, (uint)kind.flex);
        (enemyVo.HurtReP, enemyVo.HurtReM) = ((uint)kind.hurt_re_p, (uint)kind.hurt_re_m);
        (enemyVo.HurtP, enemyVo.HurtM, enemyVo.HurtFinal) = ((uint)kind.hurt_p, (uint)kind.hurt_m, (uint)kind.hurt_final);
        (enemyVo.DefFireWall, enemyVo.DefThunder, enemyVo.DefIceFrost) = ((uint)kind.def_fire_wall, (uint)kind.def_thunder, (uint)kind.def_ice_frost);
        (enemyVo.HurtAddPerP, enemyVo.HurtAddPerM) = ((uint)kind.hurt_add_p, (uint)kind.hurt_add_m);
        (enemyVo.HurtReFireWall, enemyVo.HurtReThunder, enemyVo.HurtReIceFrost) =
            ((uint)kind.hurt_re_fire_wall, (uint)kind.hurt_re_thunder, (uint)kind.hurt_re_ice_frost);
        (enemyVo.HurtResist, enemyVo.HurtDownResist) = ((uint)kind.hurt_resist, (uint)kind.hurt_down_resist);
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
