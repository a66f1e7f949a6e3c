using System.Globalization;

namespace com.game.account;

/// <summary>One game server of the list.</summary>
public sealed class ServerInfo
{
    public const int
        SERVER_STATE_NEW = 1,
        SERVER_STATE_REC = 2,
        SERVER_STATE_BUSY = 3,
        SERVER_STATE_CLOSE = 4,
        SERVER_STATE_NORMAL = 5,
        SERVER_STATE_PREPARE_OPEN = 6;

    private sealed record StateLook(string Word, string Color, string HighColor, string Icon);

    private static readonly StateLook Unknown = new("", "[FF6600]{0}[-]", "[FF6600]{0}[-]", "icon_page_2");
    private static readonly Dictionary<int, StateLook> Looks = new()
    {
        [SERVER_STATE_NEW] = new("ServerInfo_100", "[FF6600]{0}[-]", "[FF49BD]{0}[-]", "icon_page_2"),
        [SERVER_STATE_REC] = new("ServerInfo_200", "[09C600]{0}[-]", "[00d124]{0}[-]", "frame_icon_page_3"),
        [SERVER_STATE_BUSY] = new("ServerInfo_300", "[FF0001]{0}[-]", "[FF0001]{0}[-]", "frame_icon_page_4"),
        [SERVER_STATE_CLOSE] = new("ServerInfo_400", "[7c7c7c]{0}[-]", "[7c7c7c]{0}[-]", "icon_page_4"),
        [SERVER_STATE_NORMAL] = new("ServerInfo_500", "[09C600]{0}[-]", "[00d124]{0}[-]", "frame_icon_page_3"),
        [SERVER_STATE_PREPARE_OPEN] = new("ServerInfo_600", "[7c7c7c]{0}[-]", "[7c7c7c]{0}[-]", "icon_page_2"),
    };

    public int Id { get; set; }

    /// <summary>The number that players know it by.</summary>
    public int ShowId { get; set; }
    public string Name { get; set; } = "";
    public string IP { get; set; } = "";
    public int Port { get; set; }
    public int State { get; set; }

    /// <summary>Why it is closed.</summary>
    public string StateDesc { get; set; } = "";

    /// <summary>When it opens, in words.</summary>
    public string OpenTime { get; set; } = "";

    /// <summary>1 puts it behind all others.</summary>
    public int ToLast { get; set; }

    /// <summary>The tab that it is found on.</summary>
    public int areaId { get; set; }

    public string Icon => Look.Icon;

    /// <summary>What to tell who wants to enter; nothing when it is open.</summary>
    public string? WhyClosed => State switch
    {
        SERVER_STATE_CLOSE => StateDesc == "" ? LanguageManager.GetWord("LoginView_2000") : StateDesc,
        SERVER_STATE_PREPARE_OPEN => StringUtils.Format(LanguageManager.GetWord("LoginView_2100"), OpenTime),
        _ => null,
    };

    private StateLook Look => Looks.GetValueOrDefault(State, Unknown);

    /// <summary>Reads an entry of the list; nothing when it lacks a number or the server's host.</summary>
    public static ServerInfo? Read(XMLNode node)
    {
        if (Number("id") is not { } id || Number("show_id") is not { } showId || Number("port") is not { } port
            || Number("state") is not { } state || Number("to_last") is not { } toLast || Text("ip") is not { Length: > 0 } ip)
            return null;
        return new()
        {
            Id = id, ShowId = showId, Port = port, State = state, ToLast = toLast, IP = ip,
            Name = Text("name") ?? "", StateDesc = Text("state_desc") ?? "", OpenTime = Text("open_time") ?? "",
        };

        string? Text(string name) => node.GetValue("@" + name);

        int? Number(string name) => int.TryParse(Text(name), NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out var number) ? number : null;
    }

    public string GetStateColor(bool needHigh) => needHigh ? Look.HighColor : Look.Color;

    /// <param name="color">A format for the word; "" for the state's own.</param>
    public string ServerStateStr(string color, bool needHigh) =>
        string.Format(CultureInfo.InvariantCulture, color == "" ? GetStateColor(needHigh) : color, Look.Word == "" ? "" : LanguageManager.GetWord(Look.Word));
}
