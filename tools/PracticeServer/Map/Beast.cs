using System.Numerics;
using com.world.bases;
using com.world.bases.consts;

namespace Lanternvale.PracticeServer.Map;

/// <summary>A monster: it roams about its spot, and comes back some time after it has been struck down.</summary>
public sealed partial class Beast
{
    private const int Company = 3, ReturnsAfter = 12;
    private readonly Place _place;
    private readonly SysMonsterVo _kind;
    private readonly Vector2 _home;
    private Vector2 _at;
    private double _restsUntil;

    internal Beast(Place place, SysMonsterVo kind, Vector2 home, IBody? body = null)
    {
        _place = place;
        _kind = kind;
        _home = home;
        _at = home;
        _body = body ?? new Own();
        Id = place.World.NewId();
    }

    public uint Id { get; private set; }
    public bool IsAlive { get; private set; } = true;

    /// <summary>One that was called for an occasion stays dead.</summary>
    public bool Returns { get; init; } = true;

    /// <summary>Members of the guild that holds it do not strike it.</summary>
    public (uint Id, uint Server) Guild { get; init; }

    public uint Kind => (uint)_kind.id;
    public (ushort X, ushort Y) Tile => ((ushort)_at.X, (ushort)_at.Y);

    /// <summary>Common ones come in small groups. Of those that a task wants caught the first waits where the task leads.</summary>
    public static IEnumerable<Beast> For(Place place)
    {
        foreach (var mark in place.Data!.elements.Where(static element => element.itemType == ItemTypeConstant.MONSTER))
        {
            if (GameContent.Row<SysMonsterVo>((uint)mark.id) is not { } kind) continue;
            var spot = new Vector2(mark.tx, mark.ty);
            for (var i = kind.quality == 1 && mark.monsterGroup == 0 ? Company : 1; i > 0; i--)
            {
                var nearby = place.Clearing(spot, 3) ?? spot;
                yield return new(place, kind, i == Company && kind.type == MonsterType.COLLECTION_MONSTER_MISSION ? spot : nearby);
            }
        }
    }

    public PMapMon Describe() => new()
    {
        id = Id, monid = Kind, x = Tile.X, y = Tile.Y, lvl = (ushort)_kind.lvl, hp = Hp, hpFull = HpFull, speed = Speed,
        buffList = Buffs.Pairs(), shield = ShieldFull - _dents, shieldFull = ShieldFull, guildId = Guild.Id, serverId = Guild.Server,
    };

    public void Live(double now)
    {
        if (!_place.IsSynchronised) return;
        if (IsAlive) CatchUp();
        if (IsAlive) Think(now);
        else if (Returns && now >= _restsUntil)
        {
            IsAlive = true;
            Id = _place.World.NewId();
            _at = _home;
            Forget();
            Wounds.Clear();
            _place.Tell(new MapMonEnterMsg_4_7 { mons = [Describe()] });
        }
    }

    public void Die(ulong killer, double now)
    {
        IsAlive = false;
        _restsUntil = now + ReturnsAfter;
        Mend();
        _place.Tell(new MapMultiBattleMonDeadMsg_4_20 { id = Id, killer = killer });
    }

    private ushort Speed => (ushort)(_kind.speed is [var walk, ..] ? walk : 2500);
}
