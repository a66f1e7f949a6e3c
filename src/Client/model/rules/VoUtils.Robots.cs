/*
 * Copies a PRobot record into a new PlayerVo, or into a MonsterVo that the caller supplies. Both
 * paths go through Dress for equipment, skills and refinement, then pass the attributes to
 * setAttrByPBase, the player with true and the monster with false. Only the player receives the
 * record's id and position.
 */
using com.game.module.Trump;

namespace com.game.utils;

// Opponents made from a player's record: as another player, or as a monster.
public static partial class VoUtils
{
    /// <summary>
    /// Scales the record's x and y: 100 becomes about 62.2.
    /// </summary>
    private const float UnitsPerTile = 0.62225395f;

    public static PlayerVo? ToPlayerVo(PRobot? vo)
    {
        if (vo == null) return null;
        var player = new PlayerVo
        {
            Id = vo.userid,
            Name = vo.name,
            job = vo.job,
            Level = vo.lvl,
            vip = vo.vip,
            sex = vo.sex,
            X = vo.x * UnitsPerTile,
            Y = vo.y * UnitsPerTile,
        };
        Dress(player, vo, vo.weapon);
        player.setAttrByPBase(vo.attr, true);
        // Only the first entry is read; a null or empty list skips both assignments.
        if (vo.fightSpirit is [var spirit, ..])
        {
            player.NeedCreateFightSpirit = spirit;
            player.isHaveFightSpirit = true;
        }
        TrumpLogic.AddOtherTrumpList(player, vo.trumpList);
        return player;
    }

    /// <summary>Whoever places the monster gives it level and health.</summary>
    public static void SetMonsterRobot(MonsterVo pVo, PRobot vo)
    {
        var job = BaseDataMgr.instance.GetSysRoleBaseInfo(vo.job);
        pVo.Name = vo.name;
        pVo.job = vo.job;
        pVo.ModelID = job?.Model;
        pVo.ClothUrl = DisplayCreater.ModelUrl("Role", job?.Model ?? "");
        // The record's own weapon wins; 0 falls back to the job's row, and stays 0 when that row
        // is missing.
        Dress(pVo, vo, vo.weapon != 0 ? vo.weapon : (uint)(job?.weapon ?? 0));
        pVo.setAttrByPBase(vo.attr, false);
    }

    private static void Dress(BaseRoleVo actor, PRobot vo, uint weapon)
    {
        actor.FightPoint = vo.fightpoint;
        actor.WeaponId = weapon;
        actor.fashionId = vo.fashion;
        actor.WingId = vo.wing;
        actor.SetSkillList(vo.skills);
        actor.refineSkills = vo.skillRefine;
        actor.Refine = vo.suitRefine;
    }
}
