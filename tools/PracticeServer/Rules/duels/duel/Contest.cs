namespace Lanternvale.PracticeServer.Rules;

/// <summary>A matched fight between heroes, on a map that nobody enters unasked. It has no waves, and its feature tells the result.</summary>
public abstract class Contest : Instance
{
    public const uint MeleeMap = 96211, BraveMap = 96212, QualifierMap = 96213, RoomMap = 96214;

    protected const byte Home = 1, Away = 2;

    private const int Count = 3, Lingers = 30;

    private static readonly uint[] ByMatchOnly =
    [
        MapTypeConst.PVP_MAP, MapTypeConst.KingWar_Rank, MapTypeConst.KingWar_Finals, MapTypeConst.CROSS_TEAM_DUEL, MapTypeConst.GUILD_BATTLE_PRE,
        MeleeMap, BraveMap, QualifierMap, RoomMap,
    ];

    private readonly Dictionary<Hero, byte> _camps = [];

    protected Contest(Hero player, uint map) : base(player.World, map)
    {
        Player = player;
        Waves = [];
    }

    /// <summary>Who has asked for it.</summary>
    public Hero Player { get; }

    /// <summary>Blows count.</summary>
    public bool IsFought { get; protected set; }

    public bool IsOver { get; private set; }

    public override bool IsDecided => IsOver || base.IsDecided;

    /// <summary>Who is gone has lost.</summary>
    public override bool OutlastsLink => false;

    /// <summary>All who are on the map.</summary>
    public IEnumerable<Hero> Fighters => Visitors.Concat(Folk.Select(static one => one.Hero));

    /// <summary>Those of the cast who are at leisure and nearest in level, the weaker first.</summary>
    public static List<Hero> RivalsFor(Hero hero, int count) =>
    [
        .. hero.World.Cast.Near(hero, hero.World.Cast.Count).Where(Teams.IsAtLeisure)
            .OrderBy(other => other.Level > hero.Level).Take(count),
    ];

    /// <summary>Nobody is fetched out of a dungeon, from the side of a fairy or from the own wedding.</summary>
    public static bool MayCall(Hero hero) => (hero.Destination ?? hero.Place) is not Instance
        && hero.Note<ConvoyRules.Escort>().Fairy == null && Wedding.In(hero.World)?.IsOf(hero) != true;

    public static void On(Hero hero, Journey journey) => Need(!ByMatchOnly.Contains(journey.Map), No.NotNow);

    public static void On(Hero hero, PMapRole portrait)
    {
        if (hero.Place is Contest contest) portrait.camp = contest.CampOf(hero);
    }

    /// <summary>Who leaves gets up first.</summary>
    public static void On(Hero hero, Request_8_4 _)
    {
        if (hero is { Place: Contest, IsFallen: true }) hero.Send(HealthRules.Raise(hero));
    }

    public override MapSightMsg_4_2 Receive(Hero hero)
    {
        var sight = base.Receive(hero);
        sight.camp = CampOf(hero);
        return sight;
    }

    public byte CampOf(Hero hero) => _camps.GetValueOrDefault(hero, Home);

    protected (ushort X, ushort Y) CornerOf(byte camp) => camp != Home && Data?.getEndPointVo() is { } far ? ((ushort)far.tx, (ushort)far.ty) : Arrival();

    /// <summary>Brings somebody to the corner of a camp. One of the cast then fights by itself.</summary>
    protected void Call(Hero fighter, byte camp, (ushort X, ushort Y)? spot = null)
    {
        var (x, y) = spot ?? CornerOf(camp);
        _camps[fighter] = camp;
        fighter.Recover();
        fighter.SendTo(this, x, y);
        Folk.Find(one => one.Hero == fighter)?.Foes = () => IsFought ? Fighters.Where(other => CampOf(other) != camp) : [];
    }

    /// <summary>Tells the seconds until the first blow: all of them, the last three, and none.</summary>
    protected void CountIn(Func<byte, object> message, byte seconds = Count)
    {
        if (IsOver) return;
        Tell(message(seconds));
        if (seconds == 0) IsFought = true;
        else After(seconds > Count ? seconds - Count : seconds, () => CountIn(message, (byte)(seconds > Count ? Count : 0)));
    }

    /// <summary>True the first time. Who is still here after a while is sent home.</summary>
    protected bool Finish()
    {
        if (IsOver) return false;
        IsOver = true;
        IsFought = false;
        After(Lingers, () =>
        {
            foreach (var hero in Visitors) hero.Try(new Request_8_4());
        });
        return true;
    }

    protected override void OnLeft(Hero hero)
    {
        if (Visitors.Count == 0) Folk.ForEach(static one => one.Hero.Recover());
    }
}
