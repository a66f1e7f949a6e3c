namespace Lanternvale.ContentBuilder.Sounds;

/// <summary>A sound as it was written down.</summary>
public sealed class SoundScript
{
    public List<string> Addresses { get; } = [];
    public List<Note> Notes { get; } = [];

    /// <summary>Its end runs on into its beginning: what still sounds there is heard at the start.</summary>
    public bool Loops { get; set; }

    /// <summary>How much the room answers, from 0 to 1.</summary>
    public float Room { get; set; }
    public float Volume { get; set; } = 1;

    /// <summary>Where the last note ends.</summary>
    public float Length => Notes.Count == 0 ? 0 : Notes.Max(note => note.At + note.Length);
}
