using System.Globalization;

namespace com.world.bases;

/// <summary>The player's buffs that help at the workbench rather than in a fight. Rates are in percent.</summary>
public sealed class GlobalBuffMode : BaseMode<GlobalBuffMode>
{
    public const int UPDATE_BUFF = 1000;

    public float GetStrengthenRateAdd(float baseRate) => Sum(BuffConst.BUFF_TYPE_STREN, int.MinValue, baseRate);

    public float GetRefineRateAdd(PEquipPos pos, float baseRate) => Sum(BuffConst.BUFF_TYPE_REFINE, pos.refine, baseRate);

    public float GetMountEvolveRateAdd(int star, float baseRate) => Sum(BuffConst.BUFF_TYPE_MOUNT_STEP, star, baseRate);

    public bool HavStrengStoneBuff() => MeVo.instance.Buffer.Exists(static buff => buff.buffVo?.type == BuffConst.BUFF_TYPE_STRENSTONE);

    public string ToAddString(float value) =>
        value > 0 ? ColorUtils.GetColorText("[09C600]", string.Create(CultureInfo.InvariantCulture, $" +{value}%")) : "";

    /// <summary>A buff helps up to some level: by a share of the rate, or by whole points.</summary>
    private static float Sum(int type, int level, float baseRate) => MeVo.instance.Buffer.Sum(buff =>
        buff.buffVo is { valueArray: [var upTo, var isShare, var bonus, ..] } row && row.type == type && upTo >= level
            ? isShare != 0 ? bonus / GameConst.PROB_FULL_F * baseRate : bonus / 100
            : 0f);
}
