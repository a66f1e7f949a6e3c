namespace com.game.consts;

public static partial class GameConst
{
    /// <summary>The band that a level falls into: the smallest one not below it, or the last.</summary>
    public static int GetLevelFromList(int level, List<int> lists)
    {
        if (lists[0] > level)
            return lists[0];
        for (var i = 0; i < lists.Count - 1; i++)
        {
            if (lists[i] == level)
                return lists[i];
            if (lists[i + 1] > level)
                return lists[i + 1];
        }
        return lists[^1];
    }
}
