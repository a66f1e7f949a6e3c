using System.Numerics;
using com.world.bases.consts;

namespace com.game.vo;

public partial class PlayerVo
{
    /// <summary>A follower at a place who looks and fights like its master, with full health.</summary>
    public static PlayerVo CopyOf(BaseRoleVo master, Vector3 place)
    {
        var copy = new PlayerVo
        {
            Type = DisplayType.FOLLOW, Id = SkillController.MinFollowId, followMasterId = master.Id,
            mapId = MapParser.Instance.MapId, X = place.X, Y = place.Z,
            job = master.job, AttType = master.AttType, Name = master.Name, Level = master.Level, Mapping = master.Mapping,
            WeaponId = master.WeaponId, WeaponStar = master.WeaponStar, fashionId = master.fashionId, FashionStar = master.FashionStar, WingId = master.WingId,
        };
        if (master is PlayerVo player)
        {
            copy.fightCamp = player.fightCamp;
            copy.campGroup = player.campGroup;
            copy.guildId = player.guildId;
            copy.servId = player.servId;
        }
        copy.setAttrWithDiv(master, 1, notHp: false);
        copy.resetHpMp();
        return copy;
    }
}
