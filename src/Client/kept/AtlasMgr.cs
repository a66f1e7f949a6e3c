namespace com.game.manager;

/// <summary>Describes a series of atlases: their folder, how many there are, and by how much their numbers grow.</summary>
public sealed class AtlasMgr(string dir, int count, int increment)
{
    public string dir = dir;
    public int count = count, increment = increment;
}
