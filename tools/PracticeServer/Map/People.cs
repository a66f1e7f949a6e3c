namespace Lanternvale.PracticeServer.Map;

/// <summary>Who lives where.</summary>
internal static class People
{
    private const uint Town = 10000, Meadow = 10001;
    private const byte Master = 1, Member = 5;
    private static ulong _lastId = 900_000;

    public static IEnumerable<PMapRole> On(uint map) => map switch
    {
        Town =>
        [
            New("Odette Quill", 2, 34, title: 20301, fashion: 1002, guild: "Night Readers", rank: Master),
            New("Corin Vale", 1, 27, title: 10002, guild: "The Third Step", rank: Master),
            New("Maeve Tallow", 3, 31, fashion: 1003, wing: 3001, guild: "Night Readers"),
            New("Pip Underhill", 1, 12, title: 10001),
            New("Linnet Marsh", 2, 19, wing: 3001),
            New("Tobias Wren", 3, 22, guild: "The Third Step"),
            New("Hesper Lake", 2, 40, title: 10002, vip: 3),
            New("Rusk", 1, 8),
        ],
        Meadow =>
        [
            New("Tamsin Rook", 3, 15, guild: "Mothcatchers", rank: Master),
            New("Alder Finch", 1, 17, fashion: 1001, guild: "Mothcatchers"),
            New("Isolde Fern", 2, 11, title: 10001),
        ],
        _ => [],
    };

    private static PMapRole New(string name, byte job, ushort level, uint title = 0, uint fashion = 0, uint wing = 0, byte vip = 0, string guild = "", byte rank = Member) => new()
    {
        id = ++_lastId, name = name, job = job, sex = (byte)(job == 1 ? 1 : 2), level = level, fightPoint = level * 150u, titleList = title != 0 ? [title] : [],
        fashion = fashion, wing = wing, vip = vip, guildName = guild, guildId = (uint)guild.Length, guildPosition = guild == "" ? (byte)0 : rank,
    };
}
