using System.Globalization;

namespace Lanternvale.Desktop;

/// <summary>What the command line asks for.</summary>
public sealed record Options
{
    public const string Help = """
        Lanternvale
          --panel NAME   open one panel, such as Bag/BagView
          --look NAME    open one of the small demonstration scenes
          --as NAME      sign in by itself, with a first hero if there is none
          --tour         play the first road of a new player by itself; with --shot FOLDER it saves a picture of every station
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
    public bool IsTour { get; private init; }
    public string? Services { get; private init; }
    public int? Frames { get; private init; }
    public (int Width, int Height) Size { get; private init; } = (1280, 720);

    public static Options Read(string[] arguments)
    {
        var options = new Options();
        for (var i = 0; i < arguments.Length; i += 2)
        {
            var name = arguments[i];
            if (name == "--tour")
            {
                options = options with { IsTour = true };
                i--; // it has no value
                continue;
            }
            var value = i + 1 < arguments.Length ? arguments[i + 1] : throw new ArgumentException($"{name} needs a value\n{Help}");
            options = name switch
            {
                "--panel" => options with { Panel = value },
                "--look" => options with { Look = value },
                "--as" => options with { Player = value },
                "--services" => options with { Services = value },
                "--shot" => options with { Shot = value },
                "--frames" => options with { Frames = Whole(name, value) },
                "--size" when value.Split('x') is [var width, var height] => options with { Size = (Whole(name, width), Whole(name, height)) },
                _ => throw new ArgumentException($"'{name} {value}' is not understood\n{Help}"),
            };
        }
        return options;
    }

    private static int Whole(string name, string text) =>
        int.TryParse(text, NumberStyles.None, CultureInfo.InvariantCulture, out var number) && number > 0
            ? number : throw new ArgumentException($"{name} takes whole numbers above 0, not '{text}'");
}
