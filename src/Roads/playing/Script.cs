/*
 * Finds the playable roads by reflection, names them and runs them on a given trip. Of turns each
 * fitting method of a road class into a script, Roads lists these by name, and Named picks from a
 * list by a word. A script holds only the means to make its road, which is made when Play is
 * called.
 */
using System.Reflection;

namespace Lanternvale.Roads;

/// <summary>Something to be played, by its name: "rename/new_name" for the method <c>New_name</c> of <c>RenameRoads</c>.</summary>
public sealed class Script(string name, Func<Road> make, Action<Road> play)
{
    public const string First = "first/new_player", All = "all", AllRoads = "roads";

    public string Name => name;

    public static IEnumerable<Script> Roads => Classes.SelectMany(Of).OrderBy(static script => script.Name);

    /// <summary>
    /// Only exported types are taken, so a road class that is not public is not found.
    /// </summary>
    internal static Type[] Classes { get; } = [.. typeof(Road).Assembly.GetExportedTypes().Where(static type => type.IsSubclassOf(typeof(Road)) && !type.IsAbstract)];

    /// <summary>
    /// A method must be declared in a class derived from Road, which leaves out what Road itself
    /// and object declare.
    /// </summary>
    public static IEnumerable<Script> Of(Type roads) =>
        from method in roads.GetMethods(BindingFlags.Public | BindingFlags.Instance)
        where method.DeclaringType!.IsSubclassOf(typeof(Road)) && method.ReturnType == typeof(void) && method.GetParameters() is []
        let name = $"{roads.Name.Replace("Roads", "")}/{method.Name}".ToLowerInvariant()
        select new Script(name, () => (Road)Activator.CreateInstance(roads)!, road => method.Invoke(road, BindingFlags.DoNotWrapExceptions, null, null, null));

    /// <summary>Those of a feature or folder of that name; if there is none, those with the word anywhere in their names.</summary>
    public static List<Script> Named(string word, IReadOnlyList<Script> among) =>
        word == All ? [.. among]
        : word == AllRoads ? [.. among.Where(static script => !script.Name.StartsWith(Sweeps.Folder + "/", StringComparison.Ordinal))]
        : among.Where(script => $"{script.Name}/".StartsWith(word.TrimEnd('/') + "/", StringComparison.OrdinalIgnoreCase)).ToList() is { Count: > 0 } whole ? whole
        : [.. among.Where(script => script.Name.Contains(word, StringComparison.OrdinalIgnoreCase))];

    /// <summary>
    /// The cast holds because make returns a Sweep.
    /// </summary>
    internal static Script Of(string name, Func<Sweep> make) => new(name, make, static sweep => ((Sweep)sweep).Play());

    internal void Play(Trip trip)
    {
        // The trip is set after construction, so a road's constructor cannot use it yet.
        var road = make();
        road.Trip = trip;
        play(road);
        trip.Settle();
    }
}
