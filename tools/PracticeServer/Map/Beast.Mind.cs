using System.Numerics;
using com.world.bases;
using com.world.bases.consts;
using Lanternvale.PracticeServer.Rules;

namespace Lanternvale.PracticeServer.Map;

// What a monster does where the server leads it: it strolls, goes for whoever hurts it or, if it is fierce, comes too near, and goes home when
// that one is gone. Its blows are only ordered here: the client that is struck tells what they cost.
public sealed partial class Beast
{
    private const int StrollRange = 5;
    private const double LeastPause = 1, Waking = 2, Thousandth = 0.001;

    private readonly Dictionary<uint, double> _readyAt = [];
    private readonly Queue<Vector2> _way = [];
    private double _lastLived, _busyUntil;
    private bool _isGoingHome;

    /// <summary>A great blow of which it has given early warning, and at which tile.</summary>
    private (SysSkillBaseVo Skill, Vector2 Target)? _threat;

    /// <summary>Its tile, with the part of a step that it has gone.</summary>
    public Vector2 At => _at;

    private float Size => _kind.model_radio * 0.01f;

    private IEnumerable<SysSkillBaseVo> Skills =>
        Numbers(_kind.skill_ids).Where((_, place) => _kind.ai != 2 || place % 2 == 0).Select(static id => FindRow<SysSkillBaseVo>(id)).OfType<SysSkillBaseVo>();

    /// <summary>World units between two tiles.</summary>
    public static float Apart(Vector2 a, Vector2 b) => Vector2.Distance(a, b) * TileConstant.TILE_SIZE;

    private static Vector2 TileOf(Hero hero) => new(hero.X, hero.Y);

    private void Think(double now)
    {
        if (IsHeld) _way.Clear();
        WalkOn((float)(Math.Min(now - _lastLived, LeastPause) * Speed * Buffs.Pace() * Thousandth));
        if (now - _lastLived > LeastPause) _busyUntil = now + Waking; // it has just come, or somebody has: the client shows it first
        _lastLived = now;
        if (now < _busyUntil || _kind.type == MonsterType.NOAI_MONSTER) return;
        if (IsSilenced) _threat = null;
        if (_threat is var (skill, target)) Cast(skill, target, now);
        else if (_isGoingHome) _isGoingHome = _way.Count > 0;
        else if ((Foe ??= Noticed()) is not { } foe) Stroll(now);
        else if (CanPursue(foe)) Fight(TileOf(foe), now);
        else GoHome();
    }

    private void Forget()
    {
        Foe = null;
        _threat = null;
        _isGoingHome = false;
        _way.Clear();
    }

    private Hero? Noticed() =>
        _kind.active ? _place.Visitors.FirstOrDefault(hero => Apart(_at, TileOf(hero)) <= _kind.sight_range / 100f && CanPursue(hero)) : null;

    private bool CanPursue(Hero hero) =>
        hero.Place == _place && !hero.IsFallen && !IsUnseen(hero) && !hero.IsInStory()
        && !_place.IsSafe(hero.X, hero.Y) && Apart(_home, TileOf(hero)) <= _kind.track_range / 100f;

    private static bool IsUnseen(Hero hero) => (hero.Buffs.State() >> GameConst.STATE_POS_HIDE & 1) != 0;

    private void Stroll(double now)
    {
        if (now < _restsUntil) return;
        _restsUntil = now + 4 + _place.World.Chance.NextDouble() * 8;
        if (_place.Clearing(_home, StrollRange) is { } goal) SetOut(goal);
    }

    private void GoHome()
    {
        Foe = null;
        _isGoingHome = SetOut(_home);
    }

    /// <summary>The slowest skill that is ready and reaches, or else some steps nearer.</summary>
    private void Fight(Vector2 foe, double now)
    {
        if (!Skills.Any()) return;
        var ready = Skills.Where(skill => now >= _readyAt.GetValueOrDefault(skill.unikey) && Apart(_at, foe) <= ReachOf(skill)).MaxBy(static skill => skill.cd);
        if (ready != null && !IsSilenced) WindUp(ready, foe, now);
        else if (Skills.Min(ReachOf) is var reach && Apart(_way.Count > 0 ? _way.Last() : _at, foe) > reach) CloseIn(foe, reach);
    }

    private float ReachOf(SysSkillBaseVo skill) => (float)(skill.mon_spacing * Thousandth * Size) + TileConstant.TILE_SIZE / 2;

    /// <summary>A little to one side, so that a pack does not stand on one spot.</summary>
    private void CloseIn(Vector2 foe, float reach)
    {
        var angle = MathF.Atan2(_at.Y - foe.Y, _at.X - foe.X) + _place.World.Chance.NextSingle() * 1.6f - 0.8f;
        var goal = Vector2.Round(foe + new Vector2(MathF.Cos(angle), MathF.Sin(angle)) * (reach * 0.7f / TileConstant.TILE_SIZE));
        SetOut(_place.IsFree((int)goal.X, (int)goal.Y) ? goal : foe);
    }

    /// <summary>Every cast shows its skill's mark first. One with a longer wind-up shows it once more, ahead of that.</summary>
    private void WindUp(SysSkillBaseVo skill, Vector2 foe, double now)
    {
        _way.Clear();
        _at = Vector2.Round(_at);
        var earlier = skill.warn_time * Thousandth - MarkTime(skill);
        if (earlier <= 0 || MarkTime(skill) == 0)
        {
            Cast(skill, foe, now);
            return;
        }
        _place.Tell(new SkillWarnMsg_13_8 { type = (byte)SkillSynType.Monster, actId = Id, skillId = skill.unikey });
        _threat = (skill, foe);
        _busyUntil = now + earlier;
    }

    private void Cast(SysSkillBaseVo skill, Vector2 target, double now)
    {
        _place.Tell(new SkillMonUseMsg_13_9 { id = Id, skillId = skill.unikey, x = Tile.X, y = Tile.Y, targetX = (ushort)target.X, targetY = (ushort)target.Y });
        _threat = null;
        _busyUntil = now + MarkTime(skill) + Math.Max(skill.cd_public * Thousandth, LeastPause);
        _readyAt[skill.unikey] = now + MarkTime(skill) + skill.cd * Thousandth;
    }

    private static double MarkTime(SysSkillBaseVo skill) => SkillWarnData.Of(FindRow<SysSkillActionVo>(skill.skill_group))?.warnTime ?? 0;

    private bool SetOut(Vector2 goal)
    {
        if (Speed == 0 || IsHeld || _place.Way(_at, goal) is not [.., var end] way) return false;
        _way.Clear();
        way.ForEach(_way.Enqueue);
        _place.Tell(new MapMonMoveMsg_4_9 { id = Id, x = (ushort)end.X, y = (ushort)end.Y, speed = Speed });
        return true;
    }

    private void WalkOn(float far)
    {
        for (; _way.TryPeek(out var next) && far > 0; _way.Dequeue())
        {
            var left = Apart(_at, next);
            if (left > far)
            {
                _at = Vector2.Lerp(_at, next, far / left);
                return;
            }
            _at = next;
            far -= left;
        }
    }
}
