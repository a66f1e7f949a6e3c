/*
 * Turns the command line into a record of settings. Read takes words from a queue: Switch handles
 * the options that need no value, and for the others the next word is the value. Each option makes
 * a changed copy, so a later one replaces an earlier one of the same name, and what is left out
 * keeps its default. Wrong input ends in an ArgumentException with a text for the user.
 */
using System.Globalization;

namespace Lanternvale.Desktop;

/// <summary>What the command line asks for.</summary>
public sealed record Options
{
    /// <summary>In a file, so that play.sh can show it before there is a program.</summary>
    public static string Help
    {
        get
        {
            // The ! holds only while help.txt is embedded in the assembly under exactly this name.
            using var text = new StreamReader(typeof(Options).Assembly.GetManifestResourceStream("help.txt")!);
            return text.ReadToEnd().TrimEnd();
        }
    }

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
            // Comes before a value is taken, because --tour reads from the same queue: in '--tour
            // a b --jobs 2' it takes a and b.
            if (Switch(options, name, left) is { } switched)
            {
                options = switched;
                continue;
            }
            var value = left.TryDequeue(out var next) ? next : throw new ArgumentException($"{name} needs a value\n{Help}");
            // '--size 1280' has the wrong shape, fails its when clause and falls to the last arm;
            // '--size 0x720' passes the clause and is refused by Whole.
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

    /// <summary>
    /// Only peeks at a word that begins with --, so that it stays in the queue for Read.
    /// </summary>
    private static IEnumerable<string> Words(Queue<string> left)
    {
        while (left.TryPeek(out var word) && !word.StartsWith("--", StringComparison.Ordinal)) yield return left.Dequeue();
    }

    /// <summary>
    /// NumberStyles.None admits digits alone: '007' gives 7, while '+7', ' 7', '0' and numbers too
    /// large for an int are refused.
    /// </summary>
    private static int Whole(string name, string text) =>
        int.TryParse(text, NumberStyles.None, CultureInfo.InvariantCulture, out var number) && number > 0
            ? number : throw new ArgumentException($"{name} takes whole numbers above 0, not '{text}'");
}
