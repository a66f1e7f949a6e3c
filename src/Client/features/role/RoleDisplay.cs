using com.world.bases.consts;

namespace com.game.module.Role;

/// <summary>A player's look in a panel. The panel owns it.</summary>
public partial class RoleDisplay : BaseDisplay
{
    /// <summary>Dresses a role of a job and tells when it can be seen.</summary>
    public void CreateRole(
        byte roleType, uint weaponId, byte weaponStar, uint fashionId, byte fashionStar, uint wingId, byte wingStar,
        Action<BaseDisplay>? loadInitCallBack, uint maskId = 0)
    {
        var vo = new DisplayVo { Type = DisplayType.ROLE_MODE, job = roleType, ModelID = BaseDataMgr.instance.GetSysRoleBaseInfo(roleType)?.Model };
        (vo.fashionId, vo.FashionStar, vo.WeaponId, vo.WeaponStar) = (fashionId, fashionStar, weaponId, weaponStar);
        (vo.WingId, vo.WingStar, vo.MaskId, vo.ModelLoadCallBack) = (wingId, wingStar, maskId, loadInitCallBack);
        SetVo(vo, true);
    }
}
