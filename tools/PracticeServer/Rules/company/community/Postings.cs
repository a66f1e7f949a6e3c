namespace Lanternvale.PracticeServer.Rules;

/// <summary>All moments of a world, the newest first. The cast has been posting for some days.</summary>
public static class Postings
{
    private const int Spacing = 9000;

    /// <summary>Somebody from another server.</summary>
    public static readonly ZoneInfoMsg_76_1 Traveller = new()
    {
        roleId = 77_000_001, name = "Wendeline", lvl = 88, job = 2, sex = 2, servId = 77,
        birthday = 11000 * 86400, city = 60603, note = "Only passing through. Since spring.",
    };

    private static readonly string[] Sayings =
    [
        "Lit forty lamps tonight and only one of them on purpose.", "The bridge troll takes turnips now. Tell everybody.", "Lost: one ladder. Found: a different ladder.",
        "Beat the cellar at last! /002 The cellar disagrees.", "Is it still a picnic if the moths outnumber us?", "New boots. They squeak in a minor key.",
        "The fountain has been singing again. Somebody give it a coin.",
        "Guild supper on Friday. Bring a spoon and low expectations. /001", "Today I did nothing, and I am not finished.",
    ];

    private sealed class Wall
    {
        public List<PZoneMoment>? All;
    }

    /// <summary>The cast counts as on the server of whoever looks first.</summary>
    public static List<PZoneMoment> In(Hero hero) => hero.World.Record<Wall>().All ??= Past(hero.World, (ushort)hero.Server);

    public static PZoneMoment Of(Hero hero, uint id) => In(hero).Find(moment => moment.id == id) ?? throw HomePageRules.NoSuchMoment;

    public static PZoneMomentRole RoleOf(Hero hero, uint server) => new() { id = hero.Id, name = hero.Name, servId = (ushort)server };

    public static PZoneMoment By(Hero hero, uint server, string words) => new()
    {
        id = (uint)hero.World.NewId(), roleId = hero.Id, name = hero.Name, sex = HomePageRules.SexOf(hero), job = hero.Job, servId = (ushort)server,
        customIcon = hero.Sheet().customIcon, birthday = hero.Record<HomePageRules.HomePage>().Birthday, content = words, time = hero.Clock.Now,
    };

    /// <summary>A forward quotes the first source, and carries what was said on the way.</summary>
    public static PZoneMoment Forward(PZoneMoment passed, PZoneMoment forward)
    {
        passed.forwardNum++;
        if (passed.forwardMoment.Count > 0)
        {
            forward.forwards =
                [new() { id = passed.id, roleId = passed.roleId, name = passed.name, servId = passed.servId, content = passed.content }, .. passed.forwards];
            forward.forwardMoment = passed.forwardMoment;
        }
        else forward.forwardMoment.Add(new()
        {
            id = passed.id, roleId = passed.roleId, name = passed.name, sex = passed.sex, job = passed.job, servId = passed.servId, customIcon = passed.customIcon,
            birthday = passed.birthday, content = passed.content, time = passed.time, pictures = passed.pictures,
        });
        return forward;
    }

    public static PZoneMomentComment Comment(World world, PZoneMoment moment, string words, params List<PZoneMomentRole> writerAndAnswered)
    {
        moment.commentNum++;
        moment.comments.Add(new() { id = (uint)world.NewId(), content = words, time = world.Clock.Now, roleName = writerAndAnswered });
        return moment.comments[^1];
    }

    public static void Like(PZoneMoment moment, PZoneMomentRole by)
    {
        moment.likeNum++;
        moment.like.Add(by);
    }

    /// <summary>Puts the hero's present name and picture to all that he has posted, said and liked.</summary>
    public static void Renew(Hero hero)
    {
        var picture = hero.Sheet().customIcon;
        foreach (var moment in In(hero))
        {
            if (moment.roleId == hero.Id)
            {
                moment.name = hero.Name;
                moment.customIcon = picture;
            }
            foreach (var quote in moment.forwardMoment.Where(quote => quote.roleId == hero.Id))
            {
                quote.name = hero.Name;
                quote.customIcon = picture;
            }
            foreach (var passed in moment.forwards.Where(passed => passed.roleId == hero.Id)) passed.name = hero.Name;
            foreach (var role in moment.like.Concat(moment.comments.SelectMany(static comment => comment.roleName)))
                if (role.id == hero.Id) role.name = hero.Name;
        }
    }

    private static List<PZoneMoment> Past(World world, ushort server)
    {
        var cast = world.Everybody.Where(static hero => hero.IsInvented).ToList();
        var odette = cast[0];
        var corin = cast[1];
        var maeve = cast[2];
        var view = By(odette, server, "Three evenings from my roof. I found the ladder, you see.");
        view.pictures = ["dusk", "midnight", "morning"];
        foreach (var admirer in cast[1..5]) Like(view, RoleOf(admirer, server));
        Comment(world, view, "That is my ladder.", RoleOf(corin, server));
        Comment(world, view, "And a lovely one it is. /006", RoleOf(odette, server), RoleOf(corin, server));
        var passed = Forward(view, By(corin, server, "Note the ladder."));
        var far = By(odette, Traveller.servId, "Greetings from over the hills! Your lamps are lovely from here.");
        far.roleId = Traveller.roleId;
        far.name = Traveller.name;
        far.birthday = Traveller.birthday;
        far.customIcon = "";
        foreach (var admirer in cast[5..11]) Like(far, RoleOf(admirer, server));

        List<PZoneMoment> all =
        [
            Forward(passed, By(maeve, server, "It would look better with a hat.")), passed, view, far,
            new() { id = (uint)world.NewId(), servId = server, job = 1, content = "Hear ye! The lantern fair is on. Moths are asked to queue." },
            .. Enumerable.Range(0, 25).Select(index => By(cast[index % 7], server, Sayings[index % Sayings.Length])),
        ];
        foreach (var (index, moment) in all.Index()) moment.time = world.Clock.Now - (uint)(index + 1) * Spacing;
        foreach (var quote in all.SelectMany(static moment => moment.forwardMoment)) quote.time = all.Find(source => source.id == quote.id)!.time;
        return all;
    }
}
