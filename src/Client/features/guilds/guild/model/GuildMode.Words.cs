namespace com.game.module.Guild;

public enum OperLogType : byte
{
    TYPE_1 = 1, TYPE_2, TYPE_3, TYPE_4, TYPE_5, TYPE_6, TYPE_7, TYPE_8, TYPE_9, TYPE_10, TYPE_11, TYPE_12, TYPE_13, TYPE_14, TYPE_15, TYPE_16,
}

// Posts and the lines of the log in words.
public sealed partial class GuildMode
{
    public string GetPositionStr(GuildPosition p) => Word($"GuildMode_Pos{(int)p}");

    public string GetPositionStr(byte position) => GetPositionStr((GuildPosition)position);

    /// <summary>A post as outsiders see it: they are not told who is a trainee.</summary>
    public string GetJobName(byte jobId) => Word(jobId switch { 1 => "GuildMode_100", 2 => "GuildMode_200", 3 => "GuildMode_300", _ => "GuildMode_400" });

    public string GetLogoutTimeStr(TimeProp t) => Word(t.Days + t.Hours + t.Minutes + t.Seconds < 1 ? "Guild.OnLine" : "Guild.OffLine");

    public string GetLogContent(PGuildLog log)
    {
        var key = $"Guild.LogFormat_{log.type}";
        var who = Verbatim(log.name1);
        var whom = Verbatim(log.name2);
        return (OperLogType)log.type switch
        {
            OperLogType.TYPE_2 or OperLogType.TYPE_14 => Word(key, who, log.param1),
            OperLogType.TYPE_3 => Word(key, who, whom, NameOfGoods(log.param1), log.param2),
            OperLogType.TYPE_6 or OperLogType.TYPE_9 => Word(key, who, whom),
            OperLogType.TYPE_7 or OperLogType.TYPE_8 => Word(key, who, whom, GetPositionStr((GuildPosition)log.param1)),
            OperLogType.TYPE_10 or OperLogType.TYPE_11 or OperLogType.TYPE_12 => Word(key),
            OperLogType.TYPE_15 or OperLogType.TYPE_16 => Word(key, who, NameOfGoods(log.param1), log.param2),
            _ => Word(key, who),
        };
    }

    private static string NameOfGoods(uint id) => GoodsConst.GetNameColor(id, out var name, out string _) ? name : "";
}
