using static com.game.module.OldTask.TaskConst;

namespace com.game.module.OldTask;

/// <summary>Something to be done so many times.</summary>
public sealed class TaskCondition
{
    public string sort = "", targetId = "", mapId = "", backupId = "", goodsId = "";
    public int index, count, value;

    /// <summary>Written as "index,sort,backup,map,target,goods,count".</summary>
    public static TaskCondition Parse(string text) => text.Split(',') is [var index, var sort, var backup, var map, var target, var goods, var count]
        ? new() { index = int.Parse(index), sort = sort, backupId = backup, mapId = map, targetId = target, goodsId = goods, count = int.Parse(count) }
        : throw new FormatException($"a condition has seven parts, not '{text}'");

    /// <summary>Counts an event of the game. Which of its ids matter depends on the sort; those of a backup or a card never do.</summary>
    public void match(string sort, string? id, int sum, string? mapId, string? backupId, string? cardId, string? goodsId)
    {
        var fits = sort == this.sort
            && (sort is C_7 or C_9 or C_10 || id == targetId)
            && (sort is not (C_4 or C_5 or C_6) || goodsId == this.goodsId)
            && (sort is not (C_3 or C_5 or C_9) || mapId == this.mapId);
        if (fits) value += sum;
    }

    public bool isFinish() => value >= Math.Max(1, count);
}
