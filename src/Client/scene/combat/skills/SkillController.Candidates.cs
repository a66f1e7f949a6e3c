using System.Numerics;
using com.world.bases.consts;

namespace com.world.bases;

// Whom a skill may hit, or buff.
public partial class SkillController
{
    /// <summary>The camp of the monsters that are on the players' side.</summary>
    private const int Friendly = 1;

    private static AppMap Scene => AppMap.Instance;

    public static bool IsBuffSkill(SysSkillBaseVo? skill) =>
        skill is { type: 1, subtype: 14 } or { type: 2, active: true, spcID: SkillConst.TRUMP_SPECEFF_ADD_BUFF } or { type: 3, subtype: 4 };

    public bool CheckEmenyByFightMode(PlayerVo atk, PlayerVo beAtk) => SkillMode.Instance.CheckEmenyByFightMode(atk, beAtk);

    /// <summary>All whom a skill is meant for, wherever they stand; without a skill, the caster's enemies.</summary>
    /// <param name="excludeNMustKill">The hero leaves out the monsters that need not fall.</param>
    public List<ActionDisplay> GetEnemyDisplay(SysSkillBaseVo? skill, bool excludeNMustKill) => Gather([], skill, excludeNMustKill);

    /// <summary>All monsters, and the players of the other side: the hero against the rest.</summary>
    public static List<ActionDisplay> Opposing(bool isHero) => [.. Scene.monsterList, .. Scene.playerList.Where(player => player is MeDisplay != isHero)];

    /// <summary>Those of the other side whose left or right edge is near a place, along x alone.</summary>
    public List<ActionDisplay> GetEnemyDisplayByRange(float range, Vector3 point) => Opposing(IsHero).FindAll(other =>
        other.Controller != null && Math.Abs(Math.Abs(other.Place.X - point.X) - (other.BoxCollider?.Size.X ?? 0) / 2) < range);

    /// <summary><see cref="GetEnemyDisplay"/> into a list of the caller's.</summary>
    internal List<ActionDisplay> Gather(List<ActionDisplay> found, SysSkillBaseVo? skill, bool excludeNMustKill)
    {
        found.Clear();
        if (Record is not { } caster || IsBuffSkill(skill) && AddBuffed(found, skill!.buff_target)) return found;
        switch (caster)
        {
            case MonsterVo { Type: DisplayType.MONSTER, MonsterVO.camp: var camp }:
                if (camp != Friendly) AddPlayersSide(found);
                AddMonsters(found, camp, static (monster, camp) => monster.MonsterVO?.camp != camp);
                break;
            case TrumpVo { Type: DisplayType.PET, MasterVo: { } master }: AddForPet(found, master); break;
            default: AddForPlayer(found, caster, excludeNMustKill && IsHero); break;
        }
        found.RemoveAll(static other => !other.IsAlive || other.NoBeFind || other.IsBorning || other.Vo is BaseRoleVo vo && (vo.isHide() || vo.IsMeditation()));
        return found;
    }

    private void AddForPet(List<ActionDisplay> found, PlayerVo master)
    {
        if (MapParser.Instance.IsZiFuFight)
        {
            foreach (var pet in Scene.petList)
                if (pet.Vo is TrumpVo other && other.MasterVo != master) found.Add(pet);
        }
        else if (IsHerosPet)
        {
            AddFoes(found, Scene.playerList, master, mindsSafeGround: false);
            AddMonsters(found, master, static (monster, master) => monster.MonsterVO?.camp != Friendly && !monster.isMyGuildMonster(master));
        }
        else
        {
            found.AddRange(Scene.monsterList);
            if (Scene.me is { } hero && CheckEmenyByFightMode(master, MeVo.instance)) found.Add(hero);
        }
        AddCopies(found, master);
    }

    private void AddForPlayer(List<ActionDisplay> found, BaseRoleVo caster, bool onlyMustKill)
    {
        AddMonsters(found, (caster, onlyMustKill), static (monster, search) =>
            monster.MonsterVO is { camp: not Friendly } kind && !monster.isMyGuildMonster(search.caster) && (kind.must_kill || !search.onlyMustKill));
        if (caster is not PlayerVo player) return;
        if (!IsOnSafeGround(Transform)) AddFoes(found, Scene.playerList, player, mindsSafeGround: true);
        AddFoes(found, Scene.ElfList, player, mindsSafeGround: false);
        AddCopies(found, player);
    }

    /// <summary>False for a buff that is meant for enemies.</summary>
    private bool AddBuffed(List<ActionDisplay> found, int whom)
    {
        var master = Pet?.MasterDisplay;
        switch (whom)
        {
            case SkillConst.BUFF_TARGET_SELF: found.Add(Caster!); break;
            case SkillConst.BUFF_TARGET_MASTER or SkillConst.BUFF_TARGET_SELF_MASTER:
                if (whom == SkillConst.BUFF_TARGET_SELF_MASTER && Pet != null) found.Add(Caster!);
                if (master != null) found.Add(master);
                break;
            case SkillConst.BUFF_CAMP when Record is MonsterVo { MonsterVO.camp: var camp }:
                if (camp == Friendly) AddPlayersSide(found);
                if (camp == Friendly && Scene.me is { } hero) found.AddRange(hero.PetList);
                AddMonsters(found, camp, static (monster, camp) => monster.MonsterVO?.camp == camp);
                break;
            case SkillConst.BUFF_CAMP:
                if (master != null) found.AddRange([master, .. master.PetList]);
                break;
            case SkillConst.BUFF_MONSTER_2: AddOfQuality(found, MonsterConst.TypeElite); break;
            case SkillConst.BUFF_MONSTER_3: AddOfQuality(found, MonsterConst.TypeBoss); break;
            default: return false;
        }
        return true;
    }

    private static void AddOfQuality(List<ActionDisplay> found, int quality) =>
        found.AddRange(Scene.monsterList.Where(monster => monster.MonsterVo?.quality == quality));

    private static void AddMonsters<T>(List<ActionDisplay> found, T state, Func<MonsterVo, T, bool> counts)
    {
        foreach (var monster in Scene.monsterList)
            if (monster is { isTransparent: false, Monster: { } vo } && counts(vo, state)) found.Add(monster);
    }

    /// <summary>The players and their copies. The double of a fight spirit cannot be touched.</summary>
    private static void AddPlayersSide(List<ActionDisplay> found)
    {
        if (Scene.me is not { } hero) return;
        found.AddRange(Scene.playerList);
        if (!Scene.playerList.Contains(hero)) found.Add(hero);
        foreach (var copy in Scene.followList)
            if (copy.playerVo is { FightSpirit: null }) found.Add(copy);
    }

    private void AddFoes<T>(List<ActionDisplay> found, List<T> others, PlayerVo attacker, bool mindsSafeGround) where T : ActionDisplay
    {
        foreach (var other in others)
            if (other.Vo is PlayerVo vo && vo != attacker && CheckEmenyByFightMode(attacker, vo) && !(mindsSafeGround && IsOnSafeGround(other.GoBase.Transform)))
                found.Add(other);
    }

    private void AddCopies(List<ActionDisplay> found, PlayerVo attacker)
    {
        foreach (var copy in Scene.followList)
            if (copy.playerVo is { FightSpirit: null } vo && vo.followMasterId != attacker.Id && CheckEmenyByFightMode(attacker, vo)) found.Add(copy);
    }

    private static bool IsOnSafeGround(Transform actor) => MapParser.Instance.isHalf_Safe(actor.Position.X, actor.Position.Z);
}
