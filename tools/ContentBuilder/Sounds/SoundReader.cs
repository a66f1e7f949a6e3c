namespace Lanternvale.ContentBuilder.Sounds;

/// <summary>
/// Reads a sound text:
/// <code>
/// ui|scene|skill|speech ID                   where the game finds it
/// volume 0.8     room 0.3     loop     tempo BEATS a minute
/// instrument NAME WAVE OPTION ...            sine triangle square saw pluck bell noise
/// note INSTRUMENT PITCH [to PITCH] [at SECONDS] [for SECONDS] [loud SHARE]
/// part INSTRUMENT [step BEATS] [times N] [loud SHARE] NOTE ...
/// </code>
/// In a part a note lasts one step, "-" holds it on, "." is silence, C4+E4 sound together, and "|" is only for the eye.
/// A further part of an instrument begins where its last one ended.
/// </summary>
public sealed class SoundReader
{
    private static readonly Dictionary<string, string> Folders = new(StringComparer.Ordinal)
    {
        ["ui"] = "Music/UI/", ["scene"] = "Music/Scene/", ["skill"] = "Music/Skill/", ["speech"] = "Music/Speech/",
    };

    private static readonly Dictionary<string, Wave> Waves = Enum.GetValues<Wave>().ToDictionary(wave => wave.ToString().ToLowerInvariant());

    private static readonly Dictionary<string, Action<Instrument, float>> Options = new(StringComparer.Ordinal)
    {
        ["loud"] = (instrument, value) => instrument.Loud = value,
        ["attack"] = (instrument, value) => instrument.Attack = value,
        ["fade"] = (instrument, value) => instrument.Fade = value,
        ["release"] = (instrument, value) => instrument.Release = value,
        ["low"] = (instrument, value) => instrument.Low = value,
        ["high"] = (instrument, value) => instrument.High = value,
        ["vibrato"] = (instrument, value) => instrument.Vibrato = value,
        ["beside"] = (instrument, value) => instrument.Beside = value,
    };

    private readonly SoundScript _sound = new();
    private readonly Dictionary<string, Instrument> _instruments = new(StringComparer.Ordinal);

    /// <summary>Where each instrument's parts have come to, and the line of its last one.</summary>
    private readonly Dictionary<string, (float At, Line Line)> _ends = new(StringComparer.Ordinal);
    private float _beat = 0.5f;

    public static SoundScript Read(IEnumerable<Line> lines)
    {
        var reader = new SoundReader();
        foreach (var line in lines)
        {
            reader.ReadLine(line);
            line.End();
        }
        if (reader._sound.Loops) reader.CheckParts();
        return reader._sound;
    }

    private void ReadLine(Line line)
    {
        var word = line.Word("the first word");
        if (Folders.TryGetValue(word, out var folder)) { _sound.Addresses.Add(folder + line.Word("the number") + ".assetbundle"); return; }
        switch (word)
        {
            case "loop": _sound.Loops = true; break;
            case "room": _sound.Room = line.Float("room"); break;
            case "volume": _sound.Volume = line.Float("volume"); break;
            case "tempo": _beat = 60 / line.Positive("tempo"); break;
            case "instrument": ReadInstrument(line); break;
            case "note": ReadNote(line); break;
            case "part": ReadPart(line); break;
            default: throw line.Error($"a line of a sound does not begin with '{word}'");
        }
    }

    private void ReadInstrument(Line line)
    {
        var name = line.Word("the name");
        var instrument = _instruments[name] = new(line.Choose("wave", Waves));
        while (line.More) line.Choose("option", Options)(instrument, line.Float("the value"));
    }

    private void ReadNote(Line line)
    {
        var instrument = line.Choose("instrument", _instruments);
        var pitch = ReadPitch(line, line.Word("the pitch"));
        var slide = pitch;
        var at = 0f;
        var length = 0.2f;
        var loud = 1f;
        while (line.More)
        {
            if (line.Take("to")) slide = ReadPitch(line, line.Word("the last pitch"));
            else if (line.Take("at")) at = line.Float("at");
            else if (line.Take("for")) length = line.Positive("for");
            else if (line.Take("loud")) loud = line.Float("loud");
            else line.End();
        }
        _sound.Notes.Add(new(instrument, pitch, slide, at, length, loud));
    }

    /// <summary>In a loop a part that ends early or late would drift against the others.</summary>
    private void CheckParts()
    {
        var longest = _ends.Values.Select(end => end.At).DefaultIfEmpty().Max();
        foreach (var (name, (at, line)) in _ends)
            if (longest - at > 0.001f) throw line.Error($"the part of '{name}' ends {(longest - at) / _beat:0.##} beats before the longest one");
    }

    private void ReadPart(Line line)
    {
        var name = line.Next;
        var instrument = line.Choose("instrument", _instruments);
        var step = 1f;
        var times = 1;
        var loud = 1f;
        while (true)
        {
            if (line.Take("step")) step = line.Positive("step");
            else if (line.Take("times")) times = (int)line.Float("times");
            else if (line.Take("loud")) loud = line.Float("loud");
            else break;
        }
        var played = new List<string>();
        while (line.More) if (line.Word("a note") is var note and not "|") played.Add(note);
        var at = _ends.GetValueOrDefault(name).At;
        for (; times > 0; times--, at += played.Count * step * _beat) Play(line, instrument, played, at, step * _beat, loud);
        _ends[name] = (at, line);
    }

    private void Play(Line line, Instrument instrument, List<string> played, float at, float step, float loud)
    {
        for (var i = 0; i < played.Count; i++, at += step)
        {
            if (played[i] is "." or "-") continue;
            var steps = 1;
            while (i + steps < played.Count && played[i + steps] == "-") steps++;
            foreach (var word in played[i].Split('+'))
            {
                var pitch = ReadPitch(line, word);
                _sound.Notes.Add(new(instrument, pitch, pitch, at, steps * step, loud));
            }
        }
    }

    private static float ReadPitch(Line line, string word) =>
        Pitch.TryParse(word, out var hertz) ? hertz : throw line.Error($"a pitch is a note such as C4 or F#5, or hertz, not '{word}'");
}
