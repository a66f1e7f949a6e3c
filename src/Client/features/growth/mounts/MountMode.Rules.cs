using static com.game.consts.PropertyConst;

namespace com.game.module.Mount;

// What the tables say of mounts, and the power that follows from it.
public sealed partial class MountMode
{
    private const uint StarsAMount = 100, HealthATalent = 5;

    private static readonly string[] LifeColors = ["", "[09C600]", "[009CED]", "[dc36ff]", "[FF6600]", "[FF0001]"];

    /// <summary>The mounts for one rider.</summary>
    public List<SysMount> smList => field ??= BaseDataMgr.instance.GetDataListByType<SysMount>().FindAll(static row => !row.isDouble);

    /// <summary>Those that the server has not closed, owned or not.</summary>
    public IEnumerable<MountData> Collection =>
        smList.Where(static row => !GameConfig.IsDisplayClose(row.id, DisplayCloseType.Mount)).Select(static row => new MountData(row));

    public static SysMount? RowOf(uint mountId) => BaseDataMgr.instance.Find<SysMount>(mountId);

    public static SysMountStar? StarRow(uint mountId, int star) => BaseDataMgr.instance.Find<SysMountStar>(mountId * StarsAMount + (uint)star);

    /// <summary>The look that a mount has at a star, from 1.</summary>
    public static byte GetGradeFromStar(uint mountId, byte star) => (byte)(StarRow(mountId, star)?.grade ?? 1);

    public static string GetMountGradeName(int index) =>
        Word(index switch { 0 => "SingleMountView_400", 1 => "SingleMountView_500", _ => "SingleMountView_600" });

    public static Color GetMountGradeColor(int index) => index switch { 0 => ColorConst.GREEN_COLOR, 1 => ColorConst.PURPLE_COLOR, _ => ColorConst.ORANGE_COLOR };

    public static uint DefFightPoint(uint mountId) => (uint)(RowOf(mountId)?.att.Sum(static row => row[1]) ?? 0);

    public static int talentToAttr(uint property, uint talent) => (int)((PropertyConst)property == hp ? talent * HealthATalent : talent);

    public static int GetMountAttrToTalentAndLvl(uint property, uint talent, uint lvl) => (int)lvl * talentToAttr(property, talent);

    /// <summary>The talents, raised by the whole percent of the star's bonus.</summary>
    public static uint GetMountFightPoint(MountData data)
    {
        var percent = (StarRow(data.mountId, data.star)?.plus ?? 0) / 100;
        return (uint)((1 + percent / 100f) * data.AllTalent);
    }

    public uint GetMountFightPoint() => (uint)Collection.Where(static mount => mount.hav).Sum(static mount => GetMountFightPoint(mount));

    public uint GetAttr(uint type, PBaseAttr attr) => (PropertyConst)type switch
    {
        hp => (uint)attr.hpFull, mp => attr.mpFull, hp_cur => (uint)attr.hpCur, mp_cur => attr.mpCur,
        att_p_min => attr.attPMin, att_p_max => attr.attPMax, att_m_min => attr.attMMin, att_m_max => attr.attMMax, luck => attr.luck,
        def_p => attr.defP, def_m => attr.defM, def_re => attr.defRe, hit => attr.hit, dodge => attr.dodge, crit => attr.crit, flex => attr.flex,
        hurt_re_p => attr.hurtReP, hurt_re_m => attr.hurtReM, hurt_re => attr.hurtRe,
        hurt_p => attr.hurtP, hurt_m => attr.hurtM, hurt => attr.hurt, hurt_final => attr.hurtFinal, speed => attr.speed, att_speed => attr.attSpeed,
        hurt_fire_wall => attr.hurtFireWall, hurt_thunder => attr.hurtThunder, hurt_ice_frost => attr.hurtIceFrost,
        fatal => attr.fatal, defFatal => attr.defFatal,
        _ => 0,
    };

    /// <summary>Attribute, first value and cap of each talent after so many rebirths; none beyond the last.</summary>
    public uint[][]? GetAtt(uint mountId, byte reborn) => RowOf(mountId) is { } row && reborn <= row.rebirth_limit.Length
        ? [.. row.att.Select((one, i) => (uint[])[one[0], one[1], reborn == 0 ? one[2] : row.rebirth_limit[reborn - 1][i]])]
        : null;

    public string GetRebornString(byte reborn, bool withColor)
    {
        var text = reborn + Word("MountMode_100");
        return withColor ? ColorUtils.GetColorText(LifeColors.ElementAtOrDefault(reborn) ?? "", text) : text;
    }

    /// <summary>Two mounts are too large for any panel, and are shown at a percentage.</summary>
    public void DoMountRadio(uint mountId, DisplayVo vo) => vo.MountRatio = mountId switch { 10008 => 50, 10007 => 60, _ => 0 };
}
