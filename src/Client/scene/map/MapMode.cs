namespace com.world.bases;

/// <summary>What the scene knows beyond the map itself.</summary>
public sealed partial class MapMode : BaseMode<MapMode>
{
    /// <summary>The player has come to another map.</summary>
    public const int CHANGE_MAP = 40000;

    /// <summary>The player's input is ignored: a story or the way into a dungeon moves the player.</summary>
    public static bool DisableInput { get; set; }

    /// <summary>A story plays.</summary>
    public static bool InStory { get; set; }

    /// <summary>The player is on the way to another scene.</summary>
    public static bool IsChangingScene { get; set; }

    /// <summary>Not 0 on maps where the main screen shows whom the player hits.</summary>
    public static uint isShowHead { get; set; }

    /// <summary>Brings the partner who rides along with a player, where there are mounts. The own player comes by itself.</summary>
    public void AddFllowLovePlayer(PlayerVo playerVo, PMapLove pl)
    {
        if (pl.id == MeVo.instance.Id || !MapParser.Instance.IsShowMount) return;
        PlayerMgr.Instance.addPlayer(new()
        {
            IsFollowLove = true,
            mapId = playerVo.mapId,
            Id = pl.id,
            Name = pl.name,
            Level = 1,
            CurHp = 100,
            Hp = 100,
            job = pl.job,
            fashionId = pl.fashion,
            WingId = pl.wing,
            WingStar = pl.wingAwakeLevel,
            vip = pl.vip,
            loveId = playerVo.Id,
            medalID = pl.medal,
            sex = GameConst.SEX_MAN,
            guardVO = pl.guard != 0 ? new() { guardID = pl.guard } : null,
        });
    }
}
