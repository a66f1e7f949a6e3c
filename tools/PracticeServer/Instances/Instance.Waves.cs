using System.Numerics;

namespace Lanternvale.PracticeServer.Map;

// Waves and phases, and what clears the instance.
public partial class Instance
{
    /// <summary>Conditions of a map's row; any other means all monsters.</summary>
    private const int KillSome = 2, CollectSome = 5, HoldOut = 6;

    private const int HeroesCamp = 1;

    private readonly Dictionary<uint, long> _progress = [];
    private List<Beast>? _present;
    private bool _isWaveOn, _mayGoOn;

    /// <summary>Those of the present phase; the map's own unless a feature says otherwise. With none, only the feature ends the fight.</summary>
    public IReadOnlyList<Wave> Waves { get => field ??= Wave.Of(Data); set; }

    /// <summary>In a dungeon the client asks for each wave, when its story is told and its gate reached.
    /// Elsewhere, and without a gate, they come by themselves.</summary>
    public bool WaitsToBeAsked { get; init; } = FindRow<SysMapVo>(map)?.type == MapTypeConst.COPY_MAP;

    /// <summary>The last wave that was called, from 1.</summary>
    public int WaveNumber { get; private set; }

    public int Phase { get; private set; } = 1;
    public int Kills { get; private set; }

    private MapSwitchNextPhaseMsg_4_19 WayOn => new() { nextPhase = (byte)(Phase + 1) };

    private bool IsLastPhase => GameContent.Map(Map, Phase + 1) == null;

    public override MapSightMsg_4_2 Receive(Hero hero)
    {
        if (hero.Place != this) // everybody begins at the beginning
        {
            hero.X = 0;
            hero.Y = 0;
        }
        var sight = base.Receive(hero);
        sight.phase = (ushort)Phase;
        sight.lastMonWave = (byte)(_isWaveOn ? WaveNumber - 1 : WaveNumber);
        return sight;
    }

    /// <summary>Calls the next wave, unless one is being fought.</summary>
    public void CallWave()
    {
        if (_isWaveOn || Result != null || WaveNumber >= Waves.Count) return;
        _isWaveOn = true;
        var wave = Waves[WaveNumber++];
        if (wave.Rest > 0) After(wave.Rest, () => Release(wave));
        else Release(wave);
    }

    /// <summary>The player has walked to the way out of a cleared phase: all go on to the next.</summary>
    public void GoOn()
    {
        if (!_mayGoOn) return;
        Beasts.Clear();
        Lay(GameContent.Map(Map, ++Phase));
        _mayGoOn = false;
        WaveNumber = 0;
        Waves = Wave.Of(Data);
        foreach (var hero in Visitors)
        {
            hero.X = 0;
            hero.Y = 0;
            hero.Send(Receive(hero));
        }
    }

    public override void Fell(Beast beast, Hero killer)
    {
        base.Fell(beast, killer);
        if (Result != null) return;
        Kills++;
        OnSlain(beast, killer);
        Count(KillSome, beast.Kind, 1);
        if (_isWaveOn && Result == null && _present is { } present && !present.Exists(StandsInTheWay)) PassWave();
    }

    internal void Gathered(uint item, long count) => Count(CollectSome, item, count);

    /// <summary>A wave has appeared.</summary>
    protected virtual void OnWave() { }

    protected virtual void OnSlain(Beast beast, Hero killer) { }

    /// <summary>Tells the client, which opens the next gate.</summary>
    protected virtual void OnWavePassed() => Tell(new DungeonPassMonWaveMsg_8_45 { wave = (ushort)WaveNumber });

    /// <summary>The last wave of the last phase is beaten.</summary>
    protected virtual void OnCleared()
    {
        if (Row?.through_con is not (CollectSome or HoldOut)) Win();
    }

    /// <summary>Allies and scenery need not fall, nor anybody else in a wave that has some who must.</summary>
    private bool StandsInTheWay(Beast beast) =>
        beast.IsAlive && Row<SysMonsterVo>(beast.Kind) is { camp: not HeroesCamp } kind
        && (kind.must_kill || !_present!.Exists(static other => Row<SysMonsterVo>(other.Kind) is { must_kill: true, camp: not HeroesCamp }));

    private void Release(Wave wave)
    {
        if (Result != null) return;
        var spots = Spots();
        _present = [];
        foreach (var pack in wave.Packs)
        {
            var spot = pack.At ?? World.Chance.Pick(spots);
            for (var i = 0; i < pack.Count; i++) _present.Add(Spawn(pack.Kind, pack is { Count: 1, At: not null } ? spot : Near(spot, 3) ?? spot));
        }
        OnWave();
    }

    /// <summary>Where monsters come that have no place of their own. Between gates that is the room of the present wave: the others are closed.</summary>
    private Vector2[] Spots()
    {
        var marks = Wave.Marks(Data);
        if (Data?.barriers is { } gates)
        {
            var room = Math.Min(WaveNumber, gates.Length + 1);
            marks = marks.Where(mark => mark.monsterGroup == room);
        }
        var (x, y) = Arrival();
        return [.. marks.Select(static mark => new Vector2(mark.tx, mark.ty)).DefaultIfEmpty(new(x, y))];
    }

    private void PassWave()
    {
        _isWaveOn = false;
        _present = null;
        if (WaveNumber < Waves.Count)
        {
            OnWavePassed();
            if (!WaitsToBeAsked || Data?.barriers?.Any(gate => gate.monsterBarrierGroup == WaveNumber) != true) CallWave();
        }
        else if (IsLastPhase) OnCleared();
        else
        {
            _mayGoOn = true;
            Tell(WayOn);
        }
    }

    private void Count(int condition, uint id, long count)
    {
        if (Row?.through_con != condition || !IsLastPhase) return;
        _progress[id] = _progress.GetValueOrDefault(id) + count;
        if (Items(Row.through_data) is { Count: > 0 } targets && targets.TrueForAll(target => _progress.GetValueOrDefault(target.id) >= target.count)) Win();
    }
}
