using System.Globalization;

namespace Lanternvale.Desktop;

/// <summary>What the command line asks for.</summary>
public sealed record Options
{
    public const string Help = """
        Lanternvale
          --panel NAME   open one panel with a veteran's data, such as Bag/BagView
          --look NAME    open one of the small demonstration scenes
          --as NAME      sign in by itself, with a first hero if there is none
          --tour NAMES   play roads by themselves: those of a feature, one by a part of its name, "all", or "list" to name them;
                         without a name, the first road of a new player. With --shot FOLDER a picture of every station is saved
          --no-window    play them unseen, as fast as the machine can; --jobs N in so many processes
          --verbose      tell the terminal all that the log file gets
          --services URL the web services of another practice server
          --size WxH     size of the window, 960x640 or more
          --frames N     end after N frames
          --shot FILE    save a picture (PNG) of the last frame and end; with --panel Bag or --panel all
                         FILE is a folder that gets a picture of each panel
        """;

    public string? Panel { get; private init; }
    public string? Look { get; private init; }
    public string? Shot { get; private init; }
    public string? Player { get; private init; }
    public string[]? Tour { get; private init; }
    public bool HasWindow { get; private init; } = true;
    public int? Jobs { get; private init; }

    /// <summary>This process plays one of so many shares of the roads.</summary>
    public (int Part, int Parts)? Share { get; private init; }
    public bool IsVerbose { get; private init; }
    public string? Services { get; private init; }
    public int? Frames { get; private init; }
    public (int Width, int Height) Size { get; private init; } = (1280, 720);

    public static Options Read(string[] arguments)
    {
        var options = new Options();
        var left = new Queue<string>(arguments);
        while (left.TryDequeue(out var name))
        {
            if (Switch(options, name, left) is { } switched)
            {
                options = switched;
                continue;
            }
            var value = left.TryDequeue(out var next) ? next : throw new ArgumentException($"{name} needs a value\n{Help}");
            options = name switch
            {
                "--panel" => options with { Panel = value },
                "--look" => options with { Look = value },
                "--as" => options with { Player = value },
                "--services" => options with { Services = value },
                "--shot" => options with { Shot = value },
                "--jobs" => options with { Jobs = Whole(name, value) },
                "--share" when value.Split('/') is [var part, var parts] => options with { Share = (Whole(name, part), Whole(name, parts)) },
                "--frames" => options with { Frames = Whole(name, value) },
                "--size" when value.Split('x') is [var width, var height] => options with { Size = (Whole(name, width), Whole(name, height)) },
                _ => throw new ArgumentException($"'{name} {value}' is not understood\n{Help}"),
            };
        }
        return options;
    }

    /// <summary>The options that need no value.</summary>
    private static Options? Switch(Options options, string name, Queue<string> left) => name switch
    {
        "--tour" => options with { Tour = [.. Words(left)] },
        "--no-window" => options with { HasWindow = false },
        "--verbose" => options with { IsVerbose = true },
        _ => null,
    };

    private static IEnumerable<string> Words(Queue<string> left)
    {
        while (left.TryPeek(out var word) && !word.StartsWith("--", StringComparison.Ordinal)) yield return left.Dequeue();
    }

    private static int Whole(string name, string text) =>
        int.TryParse(text, NumberStyles.None, CultureInfo.InvariantCulture, out var number) && number > 0
            ? number : throw new ArgumentException($"{name} takes whole numbers above 0, not '{text}'");
}
