using System.Numerics;
using com.world.bases;

namespace Lanternvale.PracticeServer.Map;

// Who lives among monsters hunts them, with a pet at the heel. What a player is fighting, or might, is left to the player.
public sealed partial class Invented
{
    private const float HuntsWithin = 14, KeepsFromPlayers = 5, StrikesWithin = 2.4f;
    private const double BetweenBlows = 0.7;
    private const int BlowsToKill = 7;

    private Beast? _prey;
    private int _blows;
    private double _skillReadyAt;

    /// <summary>False when there is nothing to hunt.</summary>
    private bool Hunt(double now)
    {
        if (_prey is { IsAlive: false })
        {
            _prey = null;
            return true; // a breather
        }
        if (_prey == null && _place.IsSynchronised)
        {
            _prey = _place.Beasts.Where(IsFairGame).MinBy(beast => Beast.Apart(_at, beast.At));
            _blows = 0;
        }
        if (_prey is not { } prey) return false;
        _restsUntil = now + BetweenBlows;
        if (Beast.Apart(_at, prey.At) <= StrikesWithin) Strike(prey, now);
        else if (_place.Near(prey.At, 2) is not { } beside || !WalkTo(beside)) _prey = null;
        return true;
    }

    private bool IsFairGame(Beast beast) => beast is { IsAlive: true, Foe: null, Returns: true }
        && FindRow<SysMonsterVo>(beast.Kind) is { quality: MonsterConst.TypeMonster, must_kill: true } && Beast.Apart(_home, beast.At) <= HuntsWithin
        && _place.Visitors.All(player => Beast.Apart(beast.At, new(player.X, player.Y)) > KeepsFromPlayers);

    /// <summary>The chain of blows, and behind it the first skill if that is ready.</summary>
    private void Strike(Beast prey, double now)
    {
        var blows = Numbers(Row<SysRoleBaseInfoVo>(Hero.Job).SkillList).Where(static id => FindRow<SysSkillBaseVo>(id)?.is_normal_attack == true).ToList();
        var turn = _blows++;
        var skill = turn == blows.Count && now >= _skillReadyAt
            ? Hero.Skills.Select(static id => Row<SysSkillBaseVo>(id)).FirstOrDefault(static known => known.position == 1) : null;
        if (skill != null) _skillReadyAt = now + skill.cd / 1000.0;
        Show(SkillSynType.Player, skill?.unikey ?? blows[turn % blows.Count], _at, prey.At, 0);
        if (turn % 2 == 1 && Pet is { } pet && FindRow<SysTrumpVo>(pet)?.normal_skill is [var headbutt, ..])
            Show(SkillSynType.Pet, headbutt, PetsTile(_at), prey.At, pet);
        var share = Row<SysMonsterVo>(prey.Kind).hp / BlowsToKill + 1;
        if (_leader == null) prey.Hurt(Hero, share);
        else StrikeFor(_leader, prey, Math.Min(share, (ulong)Hero.Attributes.Blow));
    }

    /// <summary>The last blow, with the kill and its spoils, is the leader's.</summary>
    private void StrikeFor(Hero leader, Beast prey, ulong amount)
    {
        prey.Hurt(amount < prey.Hp ? Hero : leader, amount);
        prey.Foe = leader;
    }

    private void Show(SkillSynType who, uint skill, Vector2 from, Vector2 to, uint pet)
    {
        var at = Point(from);
        var target = Point(to);
        var way = to - from;
        _place.Tell(new SkillUseSyncMsg_13_11
        {
            id = Hero.Id, type = (byte)who, petId = pet, skillId = skill, x = at.x, y = at.y, targetX = target.x, targetY = target.y,
            angle = (ushort)((float.RadiansToDegrees(MathF.Atan2(way.X, way.Y)) + 360) % 360 * 100),
        });
    }

    private uint? Pet => Hero.Portrait().petList.FirstOrDefault()?.trumpId;

    private Vector2 PetsTile(Vector2 master) => _place.IsFree((int)master.X + 1, (int)master.Y - 1) ? master + new Vector2(1, -1) : master;

    private void LeadPet()
    {
        var spot = Point(PetsTile(_at));
        if (Pet != null) _place.Tell(new MapPetMoveMsg_4_23 { id = Hero.Id, x = spot.x, y = spot.y });
    }
}
