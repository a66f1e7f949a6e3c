/*
 * Carries out the call that a bullet's order holds in callMonsterId: it buffs the caster, finds a
 * place to stand, may show an arrival effect, and then either splits off a double or creates a
 * monster.
 */
using System.Numerics;
using com.world.bases.consts;

namespace com.world.bases;

/// <summary>Some bullets call a monster, or a double of their caster, to where they are.</summary>
public static class Summoning
{
    private const int Double = 1, IdsOfAKind = 64, SlowFrames = 25;
    private const byte MonsterJob = 10;

    private static uint monsterCreatedNo = 10000;

    /// <summary>Where the server settles fights it also calls the monsters' helpers.</summary>
    public static void Call(Effect vo, Vector3 at)
    {
        var needSyn = MapParser.Instance.NeedSyn;
        if (vo is not { SkillController: { IsDestroyed: false, MeController.Me: ActionDisplay caster } skills, damage.skillVo: { } skill }) return;
        if (needSyn && caster.Type != DisplayType.ROLE) return;
        var kind = vo.callMonsterId;
        // Taken out of the order before the work starts, so the order no longer carries the call;
        // the returns above leave it in.
        vo.callMonsterId = 0;
        DamageCheck.Instance.DoSkillBuff(skill, caster, needSyn, SkillConst.BUFF_TARGET_SELF, caster);
        var point = Standable(at, skills.Transform.Position);
        if (ShowsArrival) EffectMgr.Instance.ShowBeAttackedEffect((uint)skill.id, 0, true, point, Quaternion.Identity, 0);
        if (kind == Double) skills.SplitFollow(skill, point);
        else CallMonster((uint)kind, point);
    }

    private static bool ShowsArrival => SystemSettingMode.Instance.GameQuality switch
    {
        SystemSettingMode.GAME_QUALITY_BAD => false,
        SystemSettingMode.GAME_QUALITY_FILTER => Main.FPS >= SlowFrames,
        _ => true,
    };

    /// <summary>
    /// Keeps the point if its tile can be walked on, else takes a free tile around the caster at
    /// the point's height. If there is none, the point is used as it is.
    /// </summary>
    private static Vector3 Standable(Vector3 point, Vector3 caster)
    {
        if (MapParser.Instance.isCanMoveByTile(TileConstant.ToTile(point.X), TileConstant.ToTile(point.Z))) return point;
        return AutoRoad.GetAstar().getArround(TileConstant.ToTile(caster.X), TileConstant.ToTile(caster.Z)) is { } free
            ? point with { X = TileConstant.ToWorld(free.x), Z = TileConstant.ToWorld(free.y) }
            : point;
    }

    private static void CallMonster(uint kind, Vector3 point)
    {
        var monster = new MonsterVo
        {
            job = MonsterJob, monsterId = kind, Id = unchecked(monsterCreatedNo++ + kind * IdsOfAKind), X = point.X, Y = point.Z,
            IsSummoned = true, ModelLoadCallBack = MonsterMgr.Instance.LoadMonsterCallBack,
        };
        MapMode.Instance.GetMonsterBaseAttr(monster);
        monster.Name = $"monster_{kind}";
        // Read after the base attributes are fetched; without a MonsterVO both values are 0.
        monster.CurHp = monster.Hp = monster.MonsterVO?.hp ?? 0;
        MonsterMgr.Instance.LiveMonsterNumber++;
        DisplayCreater.CreateMonster(monster);
    }
}
