namespace Lanternvale.PracticeServer.Rules;

/// <summary>What the client asks to have kept for a hero, and the lines of a map, of which this small world has one.</summary>
public static class SettingRules
{
    private const uint OnlyLine = 1;

    public sealed class Settings { public Dictionary<uint, uint> ByKey = []; }

    public static object On(Hero hero, Request_11_1 _) =>
        new SettingGetAllMsg_11_1 { key = [.. hero.Record<Settings>().ByKey.Keys], val = [.. hero.Record<Settings>().ByKey.Values] };

    public static object On(Hero hero, Request_11_2 request)
    {
        hero.Record<Settings>().ByKey[request.key] = request.value;
        return new SettingSetOneSettingMsg_11_2 { key = request.key };
    }

    public static object On(Hero hero, Request_4_32 _) => new MapInstanceInfoMsg_4_32 { myInstance = OnlyLine, instanceList = [OnlyLine] };

    public static object On(Hero hero, Request_4_33 request) =>
        request.instance == OnlyLine ? new MapSwitchInstanceMsg_4_33 { instance = OnlyLine } : throw No.SuchThing;
}
