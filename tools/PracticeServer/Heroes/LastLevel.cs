namespace Lanternvale.PracticeServer;

/// <summary>Raised to ask how far a hero can grow for now.</summary>
public sealed class LastLevel
{
    public int Value { get; set; } = Hero.TopLevel;
}
