/*
 * Reflects over the game's assembly and turns its panels and controls into named scripts. Built
 * holds the candidate classes, Panels and IsSweptControl pick from them, FeatureOf supplies the
 * feature for a script's name and DoorsOf the panels that a script opens. All and OnDemand join
 * the groups and sort them by name; IsOnDemand tells from a name's first part which of the two it
 * belongs to. Each script gets a name and a factory, so listing them needs no more than the types,
 * the marks on Script.Classes and the source folders.
 */
using System.Reflection;

namespace Lanternvale.Roads;

/// <summary>Finds all panels and controls of the game, and makes the sweeps' cases of them: "sweep/rename/press-ChangeNameView-veteran".</summary>
public static class Sweeps
{
    public const string Folder = "sweep";

    /// <summary>
    /// HeldKeys.Maps is cut into scripts of this many maps, the last taking what remains: 16 maps
    /// would give 7, 7 and 2, each script named after its first map.
    /// </summary>
    private const int MapsAGame = 7;
    /// <summary>
    /// The short walk goes with the scripts of several maps in All, the long one with the scripts
    /// of a single map in OnDemand.
    /// </summary>
    private const float ShortWalk = 15, LongWalk = 300;

    /// <summary>
    /// Abstract classes, which include static ones and interfaces, and open generics are left out,
    /// as no object can be made of them.
    /// </summary>
    private static readonly Type[] Built = [.. typeof(Main).Assembly.GetTypes()
        .Where(static type => type is { IsAbstract: false, ContainsGenericParameters: false })];

    /// <summary>
    /// Holds class names without their namespace, so one mark spares every class of that name.
    /// </summary>
    private static readonly HashSet<string> Spared = [.. Told<SparedAttribute>().SelectMany(static mark => mark.Names)];
    private static readonly HashSet<string> Quiet = [.. Told<QuietAttribute>().SelectMany(static mark => mark.Messages)];

    /// <summary>The folder of each source file, by the class that it is named after: that is the class's feature.</summary>
    private static readonly Lazy<ILookup<string, string>> Features = new(ReadFeatures);

    public static IEnumerable<Script> All() => Panels.SelectMany(Pressing).Concat(Staying()).Concat(Built.Where(IsSweptControl).SelectMany(Rude))
        .Concat(HeldKeys.Maps.Chunk(MapsAGame)
            .Select(static maps => Script.Of($"{Folder}/scene/{HeldKeys.Folder}-held-from-{maps[0]}", () => new HeldKeys(maps, ShortWalk))))
        .Concat(SentAbout.TellingPairs())
        .Append(Script.Of($"{Folder}/mainscreen/a-round-among-veterans", static () => new VeteransRound()))
        .Append(Script.Of($"{Folder}/login/another-account", static () => new AnotherAccount())).OrderBy(static script => script.Name);

    /// <summary>
    /// No part of <see cref="All"/>: "gallery/rename/ChangeNameView", for pictures, "open/rename/Midnight-ChangeNameView", "keys/10001",
    /// "ends/rename/new_name/SignOut-1", "late/rename/ChangeNameView" and "orders/hunting/a-tap".
    /// </summary>
    public static IEnumerable<Script> OnDemand() =>
        Panels.Select(static panel => Script.Of($"{Gallery.Folder}/{FeatureOf(panel)}/{panel.Name}", () => new Gallery(new(panel))))
            .Concat(HeldKeys.Maps.Select(static map => Script.Of($"{HeldKeys.Folder}/{map}", () => new HeldKeys([map], LongWalk))))
            .Concat(StayingAlone(StayingOpen.Folder, Before.Looking)).Concat(StayingAlone($"{StayingOpen.Folder}/tabs", Before.Turning))
            .Concat(StayingAlone($"{StayingOpen.Folder}/busy", Before.Pressing)).Concat(LosingAnswers())
            .Concat(TakenAway()).Concat(Late()).Concat(SentAbout.Pairs()).OrderBy(static script => script.Name);

    /// <summary>
    /// Only the part before the first slash counts, so "keys/10001" and plain "keys" give the same
    /// answer. A new group in OnDemand with a folder of its own must be added here too.
    /// </summary>
    public static bool IsOnDemand(string word) =>
        word.Split('/')[0] is Gallery.Folder or StayingOpen.Folder or HeldKeys.Folder or BreakingOff.Folder or LateAnswers.Folder
        or SentAbout.Folder;

    /// <summary>
    /// A panel that comes before the world has no veteran to show, so it yields the beginner's
    /// script alone; others yield two.
    /// </summary>
    public static IEnumerable<Script> Pressing(Type panel) =>
        from isVeteran in new Door(panel).IsBeforeTheWorld ? [false] : (bool[])[false, true]
        select Script.Of($"{Folder}/{FeatureOf(panel)}/press-{panel.Name}-{(isVeteran ? "veteran" : "beginner")}", () => new PressEverything(new(panel), isVeteran));

    /// <summary>Of a feature's panels one after the other, as most of the time would go into new games; and only what happens to every player.</summary>
    private static IEnumerable<Script> Staying() =>
        from feature in Panels.Select(FeatureOf).Distinct()
        where DoorsOf(feature) is not []
        from what in (Event[])[Event.Midnight, Event.LostLink, Event.NewLevel]
        select Script.Of($"{Folder}/{feature}/open-over-{what}", () => new StayingOpen(DoorsOf(feature), what));

    /// <summary>
    /// One script for each panel and event, where Staying shares a game among a feature's panels.
    /// The two lost messages are left to LosingAnswers, which files them under "paying" and
    /// "asking".
    /// </summary>
    private static IEnumerable<Script> StayingAlone(string folder, Before before) =>
        from panel in Panels where !new Door(panel).IsBeforeTheWorld
        from what in Enum.GetValues<Event>()
        where what is not (Event.LostAnswer or Event.LostQuestion)
        select Script.Of($"{folder}/{FeatureOf(panel)}/{what}-{panel.Name}", () => new StayingOpen([new(panel)], what, before));

    private static IEnumerable<Script> LosingAnswers() =>
        from panel in Panels
        where !new Door(panel).IsBeforeTheWorld
        from lost in ((string Folder, Event What)[])[("paying", Event.LostAnswer), ("asking", Event.LostQuestion)]
        select Script.Of($"{StayingOpen.Folder}/{lost.Folder}/{FeatureOf(panel)}/{panel.Name}", () => new StayingOpen([new(panel)], lost.What));

    /// <summary>
    /// Every road is crossed with every end and every station, counted from 1: with 2 ends and 5
    /// stations a road would give 10 scripts.
    /// </summary>
    private static IEnumerable<Script> TakenAway() =>
        from road in Script.Roads
        from how in Enum.GetValues<End>()
        from station in Enumerable.Range(1, BreakingOff.Stations)
        select Script.Of($"{BreakingOff.Folder}/{road.Name}/{how}-{station}", () => new BreakingOff(road, how, station));

    private static IEnumerable<Script> Late() =>
        from panel in Panels where !new Door(panel).IsBeforeTheWorld
        select Script.Of($"{LateAnswers.Folder}/{FeatureOf(panel)}/{panel.Name}", () => new LateAnswers(new(panel)));

    public static IEnumerable<Script> Rude(Type control)
    {
        var name = $"{Folder}/{FeatureOf(control)}/rude-{control.Name}";
        var doors = DoorsOf(FeatureOf(control));
        yield return Script.Of(name + "-closed", () => new RudeServer(control, []));
        // Without a door this would be the same run as the closed one under a second name.
        if (doors.Length > 0) yield return Script.Of(name + "-open", () => new RudeServer(control, doors));
    }

    /// <summary>Those with a template of their own.</summary>
    internal static IEnumerable<Type> Panels => Built.Where(static type => type.IsAssignableTo(typeof(IPanel)) && !IsSpared(type.Name)
        && type != typeof(TemplateBaseView) && type.GetProperty(nameof(IView.url))?.DeclaringType is { } owner && !IsBase(owner, typeof(BaseView<>)));

    /// <summary>The handlers that other controls have for the same message.</summary>
    internal static IEnumerable<Handler> Beside(Handler handler) =>
        handler.Method.ReflectedType!.Assembly.GetTypes().Where(type => type != handler.Method.ReflectedType && Built.Contains(type) && IsSweptControl(type))
            .SelectMany(Handler.Of).Where(other => other.Code == handler.Code);

    internal static bool IsSpared(string name) => Spared.Contains(name);

    internal static bool IsQuiet(string message) => Quiet.Contains(message);

    internal static IEnumerable<string> Excuses => Told<ExcusedAttribute>().SelectMany(static mark => mark.Words);

    /// <summary>The one object of a singleton class.</summary>
    internal static object? Single(Type type, string property = nameof(Singleton<>.Instance)) =>
        type.GetProperty(property, BindingFlags.Static | BindingFlags.Public | BindingFlags.FlattenHierarchy)?.GetValue(null);

    /// <summary>
    /// Empty when a feature has no panels or only such as come before the world; Staying and Rude
    /// both check for that.
    /// </summary>
    private static Door[] DoorsOf(string feature) =>
        [.. Panels.Where(panel => FeatureOf(panel) == feature).Select(static panel => new Door(panel)).Where(static door => !door.IsBeforeTheWorld)];

    /// <summary>
    /// The direct base must be BaseControl&lt;&gt;, so a class that inherits from another control
    /// is not swept, nor is one without handlers.
    /// </summary>
    private static bool IsSweptControl(Type type) => type.BaseType is { } above && IsBase(above, typeof(BaseControl<>)) && !IsSpared(type.Name) && Handler.Of(type).Any();

    /// <summary>
    /// Compares the open form, so that BaseControl&lt;&gt; matches whatever its type argument is.
    /// IsGenericType has to be asked first, as GetGenericTypeDefinition throws for other types.
    /// </summary>
    private static bool IsBase(Type type, Type generic) => type.IsGenericType && type.GetGenericTypeDefinition() == generic;

    private static IEnumerable<T> Told<T>() where T : Attribute => Script.Classes.SelectMany(static roads => roads.GetCustomAttributes<T>());

    /// <summary>
    /// A lookup answers an unknown name with an empty sequence, and then the last part of the
    /// namespace serves: com.game.module.Chat gives "chat".
    /// </summary>
    private static string FeatureOf(Type type) => Features.Value[type.Name].FirstOrDefault() ?? type.Namespace!.Split('.')[^1].ToLowerInvariant();

    private static ILookup<string, string> ReadFeatures()
    {
        // Climbs from the folder of the running program until one holds src/Client. Past the root
        // the project is null, the lookup stays empty and FeatureOf falls back on namespaces.
        var project = new DirectoryInfo(AppContext.BaseDirectory);
        while (project != null && !Directory.Exists(Path.Combine(project.FullName, "src", "Client"))) project = project.Parent;
        var client = Path.Combine(project?.FullName ?? "", "src", "Client");
        // Files are keyed by their name up to the first dot, so X.cs and X.Part.cs share the key
        // X; sorting by length puts X.cs first, which is the one FeatureOf takes. A path
        // features/a/rename/X.cs gives "rename", any other its first part.
        return (project == null ? [] : Directory.GetFiles(client, "*.cs", SearchOption.AllDirectories))
            .Select(file => Path.GetRelativePath(client, file).Split(Path.DirectorySeparatorChar)).OrderBy(static path => path[^1].Length)
            .ToLookup(static path => path[^1].Split('.')[0], static path => path is ["features", _, var feature, _, ..] ? feature : path[0]);
    }
}
