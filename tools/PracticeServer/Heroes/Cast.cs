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
    public const string NightReaders = "Night Readers", ThirdStep = "The Third Step", Mothcatchers = "Mothcatchers", KettleClub = "Kettle Club";
    private const uint Town = Hero.Town, Meadow = 10001, GullRock = 11111;

    /// <summary>Ids follow the order, so new ones go at the end.</summary>
    public static readonly IReadOnlyList<Persona> Personas =
    [
        new("Odette Quill", 2, 134, Town, NightReaders, Leads: true, Title: 20301, Fashion: 1002, Vip: 6),
        new("Corin Vale", 1, 127, Town, ThirdStep, Leads: true, Title: 10002, Vip: 2),
        new("Maeve Tallow", 3, 91, Town, NightReaders, Fashion: 1003, Wing: 3001),
        new("Pip Underhill", 1, 12, Town, Title: 10001),
        new("Linnet Marsh", 2, 59, Town, Wing: 3001),
        new("Tobias Wren", 3, 72, Town, ThirdStep),
        new("Hesper Lake", 2, 160, Town, KettleClub, Title: 10002, Vip: 9),
        new("Rusk", 1, 8, Town),
        new("Tamsin Rook", 3, 45, Meadow, Mothcatchers, Leads: true),
        new("Alder Finch", 1, 17, Meadow, Mothcatchers, Fashion: 1001),
        new("Isolde Fern", 2, 11, Meadow, Title: 10001),
        new("Barnaby Soot", 1, 155, Guild: ThirdStep, Fashion: 1001, Wing: 3001, Vip: 8),
        new("Juniper Ash", 3, 148, Guild: NightReaders, Fashion: 1003, Vip: 5),
        new("Wilmot Crane", 1, 141, GullRock, NightReaders, Vip: 4),
        new("Sorrel Dunn", 2, 118, Guild: Mothcatchers, Wing: 3001, Vip: 3),
        new("Edda Flint", 3, 105, Guild: ThirdStep, Vip: 1),
        new("Fenwick Moss", 1, 84, Guild: Mothcatchers),
        new("Clemency Bell", 2, 66, GullRock, KettleClub, Fashion: 1002),
        new("Nan Thistle", 3, 38),
        new("Osric Pell", 1, 25),
        new("Marigold Hay", 2, 99, Guild: NightReaders, IsAway: true),
        new("Dunstan Reed", 1, 52, Guild: ThirdStep, IsAway: true),
        new("Briar Holt", 3, 30, Guild: KettleClub, IsAway: true),
        new("Yarrow Finn", 2, 3),

        // Seldom here: they fill the rankings.
        new("Ambrose Teal", 1, 138, Vip: 4, IsAway: true),
        new("Philippa Gorse", 2, 131, Fashion: 1002, Vip: 3, IsAway: true),
        new("Lucan Sedge", 3, 122, IsAway: true),
        new("Hattie Plover", 2, 112, Vip: 2, IsAway: true),
        new("Gideon Burr", 1, 102, Fashion: 1001, IsAway: true),
        new("Verity Sloe", 3, 95, Vip: 1, IsAway: true),
        new("Jasper Comfrey", 1, 87, IsAway: true),
        new("Elspeth Yew", 2, 78, IsAway: true),
        new("Quentin Dock", 3, 69, Vip: 1, IsAway: true),
        new("Winnie Sallow", 2, 62, IsAway: true),
        new("Ivo Brack", 1, 55, IsAway: true),
        new("Lettie Vetch", 3, 48, Fashion: 1003, IsAway: true),
        new("Kit Hazel", 1, 41, IsAway: true),
        new("Cressida Pike", 2, 34, IsAway: true),
        new("Ned Whin", 3, 28, IsAway: true),
        new("Sukey Larch", 2, 21, IsAway: true),
    ];

    private bool _isMade;

    /// <summary>Whether one of the cast counts as signed in.</summary>
    public sealed class Presence
    {
        public bool IsAway;
    }

    public int Count => Personas.Count;
    public Hero this[int index] => All[index];

    /// <summary>By the first name.</summary>
    public Hero this[string name] => All.First(hero => hero.Name.StartsWith(name, StringComparison.Ordinal));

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
            (hero.World, hero.LastLogin, hero.LastSeen) = (world, world.Clock.Now - 5 * WorldClock.Hour, world.Clock.Now - 3 * WorldClock.Hour);
            hero.Note<Presence>().IsAway = persona.IsAway;
        }
        foreach (var hero in saved.Skip(known)) Newcomers.MakeInvented(hero, hero.Level);
    }
}
