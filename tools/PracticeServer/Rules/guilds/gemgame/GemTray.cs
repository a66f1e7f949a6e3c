using com.game.module.GemGame;

namespace Lanternvale.PracticeServer.Rules;

/// <summary>One position of the gem game. A move makes a new one.</summary>
public sealed class GemTray
{
    private const int Cells = GemBoard.Side * GemBoard.Side, Finest = 11;

    public List<byte> Gems = [.. new byte[Cells]];
    public uint Score;

    public byte Best() => Gems.Max();

    public bool IsOver() => Best() >= Finest || Best() > 0 && Enum.GetValues<Swipe>().All(way => Slid(way) == null);

    /// <summary>None if nothing moves that way.</summary>
    public GemTray? Slid(Swipe way)
    {
        var next = new GemTray { Score = Score };
        foreach (var (from, to) in GemBoard.Landings(Gems, way))
        {
            if (next.Gems[to] == 0) next.Gems[to] = Gems[from];
            else next.Score += 1u << ++next.Gems[to];
        }
        return next.Gems.SequenceEqual(Gems) ? null : next;
    }

    /// <summary>A pebble falls into a free cell; one time in ten, a bead.</summary>
    public GemTray WithNewGem(Random chance)
    {
        Gems[chance.Pick([.. Enumerable.Range(0, Cells).Where(cell => Gems[cell] == 0)])] = chance.Next(10) == 0 ? (byte)2 : (byte)1;
        return this;
    }
}
