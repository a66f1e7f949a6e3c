using System.Collections;

namespace Lanternvale.PracticeServer;

/// <summary>Who one of the cast is. Looks show until a feature gives the hero its own; the guild is the one it begins in.</summary>
public sealed record Persona(string Name, byte Job, int Level, uint Home = 0, string Guild = "", bool Leads = false, uint Title = 0,
    uint Fashion = 0, uint Wing = 0, byte Vip = 0, bool IsAway = false);

/// <summary>
/// The invented players. They are heroes like any other, with goods and records, but without a client: <see cref="Hero.Ask"/> makes
/// them act. They are made when somebody first asks for one.
/// </summary>
public sealed class Cast(World world, List<Hero> saved) : IReadOnlyList<Hero>
{
    public const ulong FirstId = 900_001;
    public const string NightReaders = "Readers", ThirdStep = "Stairs", Netters = "Netters", KettleClub = "Kettle";
    private const uint Town = Hero.Town, Meadow = 10001, GullRock = 11111;

    /// <summary>Ids follow the order, so new ones go at the end. A name has no more letters than a player's may have.</summary>
    public static readonly IReadOnlyList<Persona> Personas =
    [
        new("Odette", 2, 134, Town, NightReaders, Leads: true, Title: 20301, Fashion: 1002, Vip: 6),
        new("Corin", 1, 127, Town, ThirdStep, Leads: true, Title: 10002, Vip: 2),
        new("Maeve", 3, 91, Town, NightReaders, Fashion: 1003, Wing: 3001),
        new("Pip", 1, 12, Town, Title: 10001),
        new("Linnet", 2, 59, Town, Wing: 3001),
        new("Tobias", 3, 72, Town, ThirdStep),
        new("Hesper", 2, 160, Town, KettleClub, Title: 10002, Vip: 9),
        new("Rusk", 1, 8, Town),
        new("Tamsin", 3, 45, Meadow, Netters, Leads: true),
        new("Alder", 1, 17, Meadow, Netters, Fashion: 1001),
        new("Isolde", 2, 11, Meadow, Title: 10001),
        new("Barnaby", 1, 155, Guild: ThirdStep, Fashion: 1001, Wing: 3001, Vip: 8),
        new("Juniper", 3, 148, Guild: NightReaders, Fashion: 1003, Vip: 5),
        new("Wilmot", 1, 141, GullRock, NightReaders, Vip: 4),
        new("Sorrel", 2, 118, Guild: Netters, Wing: 3001, Vip: 3),
        new("Edda", 3, 105, Guild: ThirdStep, Vip: 1),
        new("Fenwick", 1, 84, Guild: Netters),
        new("Clem", 2, 66, GullRock, KettleClub, Fashion: 1002),
        new("Nan", 3, 38),
        new("Osric", 1, 25),
        new("Goldie", 2, 99, Guild: NightReaders, IsAway: true),
        new("Dunstan", 1, 52, Guild: ThirdStep, IsAway: true),
        new("Briar", 3, 30, Guild: KettleClub, IsAway: true),
        new("Yarrow", 2, 3),

        // Seldom here: they fill the rankings.
        new("Ambrose", 1, 138, Vip: 4, IsAway: true),
        new("Pippa", 2, 131, Fashion: 1002, Vip: 3, IsAway: true),
        new("Lucan", 3, 122, IsAway: true),
        new("Hattie", 2, 112, Vip: 2, IsAway: true),
        new("Gideon", 1, 102, Fashion: 1001, IsAway: true),
        new("Verity", 3, 95, Vip: 1, IsAway: true),
        new("Jasper", 1, 87, IsAway: true),
        new("Elspeth", 2, 78, IsAway: true),
        new("Quentin", 3, 69, Vip: 1, IsAway: true),
        new("Winnie", 2, 62, IsAway: true),
        new("Ivo", 1, 55, IsAway: true),
        new("Lettie", 3, 48, Fashion: 1003, IsAway: true),
        new("Kit", 1, 41, IsAway: true),
        new("Cress", 2, 34, IsAway: true),
        new("Ned", 3, 28, IsAway: true),
        new("Sukey", 2, 21, IsAway: true),
    ];

    private bool _isMade;

    /// <summary>Whether one of the cast counts as signed in.</summary>
    public sealed class Presence
    {
        public bool IsAway;
    }

    public int Count => Personas.Count;
    public Hero this[int index] => All[index];

    public Hero this[string name] => All.First(hero => hero.Name == name);

    public static bool Has(ulong id) => id - FirstId < (ulong)Personas.Count;

    public static Persona? PersonaOf(Hero hero) => Has(hero.Id) ? Personas[(int)(hero.Id - FirstId)] : null;

    /// <summary>Those who are here and closest to a hero in level: fit rivals, team mates and partners.</summary>
    public List<Hero> Near(Hero hero, int count) =>
        [.. All.Where(other => other != hero && other.IsOnline).OrderBy(other => Math.Abs(other.Level - hero.Level)).Take(count)];

    public IEnumerator<Hero> GetEnumerator() => All.GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();

    private List<Hero> All
    {
        get
        {
            if (!_isMade) Make();
            return saved;
        }
    }

    /// <summary>All stand before the first is outfitted, since a feature may tie one to another.</summary>
    private void Make()
    {
        _isMade = true;
        var known = saved.Count;
        saved.AddRange(Personas.Index().Skip(known).Select(static one => new Hero
        {
            Id = FirstId + (ulong)one.Index, Name = one.Item.Name, Job = one.Item.Job, Sex = (byte)(one.Item.Job == 1 ? 1 : 2), Server = 1,
            Level = (ushort)one.Item.Level, Vip = one.Item.Vip, Map = one.Item.Home == 0 ? Town : one.Item.Home,
        }));
        foreach (var (hero, persona) in saved.Zip(Personas))
        {
            hero.Name = persona.Name; // one that was saved may have had another
            hero.World = world;
            hero.LastLogin = world.Clock.Now - 5 * WorldClock.Hour;
            hero.LastSeen = world.Clock.Now - 3 * WorldClock.Hour;
            hero.Note<Presence>().IsAway = persona.IsAway;
        }
        foreach (var hero in saved.Skip(known)) Newcomers.MakeInvented(hero, hero.Level);
    }
}
