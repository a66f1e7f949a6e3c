using com.world.bases.consts;

namespace com.game.consts;

/// <summary>General numbers of the game, the edition that this program is, and the addresses of its services.</summary>
public static partial class GameConst
{
    /// <summary>What the server calls a kind of display; 0 for those it has no word for.</summary>
    public static int GetObjType(int type) => type switch
    {
        DisplayType.ROLE => OBJ_TYPE_ROLE,
        DisplayType.MONSTER => OBJ_TYPE_MONSTER,
        DisplayType.PET => OBJ_TYPE_PET,
        DisplayType.FOLLOW => OBJ_TYPE_FOLLOW,
        _ => 0,
    };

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
