namespace com.game.module.Chat;

/// <summary>How many lines are kept: of a channel, of a private talk, and in the strip of the main screen.</summary>
public static class ChatConfig
{
    public const int MSG_NUM_MAX = 100, MSG_NUM_MAX_PRIVATE = 30, MSG_NUM_MAX_MAINVIEW = 5;
}

public static class ChatConstant
{
    /// <summary>The places in a rumour's template.</summary>
    public const string
        intTag = "$int$",
        colorintTag = "$colorint$",
        stringTag = "$string$",
        roleTag = "$role$",
        role_none_color = "$role_none_color$",
        goodsTag = "$goods$",
        goodsListTag = "$goods_num$",
        monsterTag = "$mon$",
        polishTag = "$polish$",
        colorTag = "$color$",
        findPathTag = "$findPath$",
        skill = "$skill$";

    /// <summary>The kinds of link: "[url=kind#field#field]words[/url]".</summary>
    public const string
        LINK_TAG_ROLE = "roleName",
        LINK_TAG_SILK_ROAD = "silk_roads",
        LINK_TAG_GUILD_HIRING = "guild_hiring",
        LINK_TAG_LOVE_VIEW = "love_view",
        LINK_TAG_FINDPATH = "findPath",
        LINK_TAG_CONVOY_HELP = "LINK_TAG_CONVOY_HELP",
        LINK_TAG_ZONEMOMENT = "ZoneMoment",
        LINK_TAG_PKINVITE = "pk_invite",
        LINK_TAG_OPENVIEW = "openview",
        LINK_TAG_EQUIPT = "showEquipt",
        LINK_TAG_ITEM = "SHOWITEM",
        SURPRISE_TAG_HEFL = "surprise_chest",
        LINK_TAG_RED_PACKET_REPLAY = "LINK_TAG_RED_PACKET_REPLAY";

    public const string LinkStart = "[url=";
}
