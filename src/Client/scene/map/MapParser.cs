using static com.game.consts.MapTypeConst;

namespace com.world.bases;

/// <summary>The map that the player is on, and what kind it is.</summary>
public sealed partial class MapParser : Singleton<MapParser>
{
    public uint MapId { get; private set; }

    /// <summary>Nothing before the first map.</summary>
    public SysMapVo? MapVo
    {
        get;
        set
        {
            field = value;
            MapId = value?.unikey ?? 0;
            NeedSyn = value?.need_synchronization ?? false;
        }
    }

    /// <summary>The server follows every step here; some features turn it off for a while.</summary>
    public bool NeedSyn { get; set; }

    public bool IsShowMount => MapVo?.can_ride ?? false;
    public bool IsMarryMap => MapVo?.type == MARRY_MAP_TYPE;
    public bool IsSiege => MapId is SIEGE_BATTLE or SIEGE_KING;
    public bool IsLuanDou => MapVo is { type: CROSS, subtype: DALUANDOU } || IsLuanDouMini;
    public bool IsLuanDouMini => MapVo is { type: COPY_MAP, subtype: DALUANDOU_MINI };
    public bool IsZiFuFight => MapId == ZIFU_FIGHT;
}
