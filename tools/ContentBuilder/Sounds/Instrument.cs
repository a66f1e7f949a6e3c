namespace Lanternvale.ContentBuilder.Sounds;

public enum Wave { Sine, Triangle, Square, Saw, Pluck, Bell, Noise }

/// <summary>How a note sounds. Times are seconds, filters are in hertz and 0 when there is none.</summary>
public sealed record Instrument(Wave Wave)
{
    public float Loud { get; set; } = 0.5f;
    public float Attack { get; set; } = 0.003f;

    /// <summary>After this time a note has faded to a third; 0 holds it as long as it is played.</summary>
    public float Fade { get; set; }
    public float Release { get; set; } = 0.04f;
    public float Low { get; set; }
    public float High { get; set; }

    /// <summary>How far the pitch sways, in half tones.</summary>
    public float Vibrato { get; set; }

    /// <summary>A second voice, this many half tones beside the first.</summary>
    public float Beside { get; set; }
}

/// <summary>One sound of an instrument. The pitch, in hertz, may slide to another.</summary>
public sealed record Note(Instrument Instrument, float Pitch, float SlideTo, float At, float Length, float Loud);
