namespace com.world.bases;

// Records of whoever comes into sight.
public sealed partial class MapMode
{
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
