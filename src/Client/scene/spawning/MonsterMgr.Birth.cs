using System.Globalization;

namespace com.world.bases;

public sealed partial class MonsterMgr
{
    /// <summary>Monsters may think; a story stops them.</summary>
    public static bool CanSetAi { get; set; } = true;

    public void RemoveMonster(string id)
    {
        var gone = AppMap.Instance.monsterList.Find(monster => monster.Vo?.Id.ToString(CultureInfo.InvariantCulture) == id);
        AppMap.Instance.remove(gone, true);
    }
}
