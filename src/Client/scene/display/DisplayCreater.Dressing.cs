using com.world.bases.consts;

namespace com.world.bases;

// Where the looks of a record come from.
public static partial class DisplayCreater
{
    /// <summary>Gives a record the body of a monster, a companion or a thing.</summary>
    internal static void DressMonster(DisplayVo vo, object model, object print)
    {
        vo.ModelID = $"{model}";
        vo.ClothUrl = ModelUrl("Monster", model);
        vo.Mapping = TextureUrl("Monster", model, print);
    }

    /// <summary>Gives a player the body of the job, in the fashion that it wears; another shape stays.</summary>
    internal static void DressRole(PlayerVo vo)
    {
        vo.ModelID = vo.SysRoleBaseInfo?.Model;
        if (vo.ChangedBody) return;
        vo.ClothUrl = ModelUrl("Role", vo.ModelID ?? "");
        vo.fashionId = vo.fashionId;
    }

    internal static void DressNpc(DisplayVo vo, SysNpcVo row)
    {
        vo.ModelID = $"{row.model}";
        if (row is { is_job: true, change: [var fashion, var wing, var weapon, var mount, var grade, ..] })
        {
            vo.fashionId = ForJob(fashion);
            vo.WingId = ForJob(wing);
            vo.WeaponId = (uint)weapon;
            vo.MountId = (uint)mount;
            vo.MountGrade = (byte)grade;
            return;
        }
        vo.ClothUrl = UrlUtils.npcModeUrl(vo.ModelID, row.model_url);
        vo.Mapping = UrlUtils.npcMappingUrl(vo.ModelID, row.print, row.model_url);
    }

    /// <summary>Some NPCs dress for the job of the player who sees them: their things come in a row, one for each job.</summary>
    private static uint ForJob(int first) => first > 0 ? (uint)(first + MeVo.instance.job - 1) : 0;
}
