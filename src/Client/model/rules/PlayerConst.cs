using static com.game.consts.PropertyConst;

namespace com.game.consts;

/// <summary>Jobs, and what attributes are called.</summary>
public static class PlayerConst
{
    public enum PlayerJobConst { JOB_NONE, JOB_JIANZUN, JOB_YAOHU, JOB_MOYING, JOB_MAX }

    /// <summary>The names in the language that was loaded when the first one was asked for.</summary>
    public static readonly Dictionary<PropertyConst, string> properties = new Dictionary<PropertyConst, string>
    {
        [hp] = "PlayerConst_400", [mp] = "PlayerConst_500", [att_p_min] = "PlayerConst_4000", [att_p_max] = "PlayerConst_4100",
        [att_m_min] = "PlayerConst_4200", [att_m_max] = "PlayerConst_4300", [luck] = "PlayerConst_4400", [def_p] = "PlayerConst_4500",
        [def_m] = "PlayerConst_4600", [def_re] = "PlayerConst_1300", [hit] = "PlayerConst_800", [dodge] = "PlayerConst_900",
        [crit] = "PlayerConst_1000", [flex] = "PlayerConst_1100", [hurt_re_p] = "PlayerConst_4700", [hurt_re_m] = "PlayerConst_4800",
        [hurt_re] = "PlayerConst_1200", [hurt_p] = "PlayerConst_4900", [hurt_m] = "PlayerConst_5000", [hurt] = "PlayerConst_1400",
        [hurt_final] = "PlayerConst_5100", [speed] = "PlayerConst_2500", [att_speed] = "PlayerConst_2600",
        [ratio_fire_wall] = "PlayerConst_5400", [ratio_thunder] = "PlayerConst_5500", [ratio_ice_frost] = "PlayerConst_5600",
        [hurt_fire_wall] = "PlayerConst_5700", [hurt_thunder] = "PlayerConst_5800", [hurt_ice_frost] = "PlayerConst_5900",
        [hp_cur] = "PlayerConst_2700", [mp_cur] = "PlayerConst_2800", [att_min] = "PlayerConst_5200", [att_max] = "PlayerConst_5300",
        [def] = "Equip.Attr24", [att] = "Equip.Attr23", [cd_reduce_1] = "PlayerConst_6000", [cd_reduce_2] = "PlayerConst_6100",
        [cd_reduce_3] = "PlayerConst_6200", [cd_reduce_4] = "PlayerConst_6300", [def_ignore] = "PlayerConst_6400",
        [mp_feedback] = "PlayerConst_6500", [mp_burning] = "PlayerConst_6600", [crit_hurt] = "Equip.Attr46",
        [hurt_element] = "PlayerConst_7000", [def_fire_wall] = "Role.Attr49", [def_thunder] = "Role.Attr50",
        [def_ice_frost] = "Role.Attr51", [def_element] = "PlayerConst_7100", [hurt_add] = "Role.Attr53", [hurt_add_p] = "Role.Attr54",
        [hurt_add_m] = "Role.Attr55", [vertigo] = "PlayerConst_9000", [silence_attr] = "PlayerConst_9100",
        [def_silence] = "PlayerConst_9200", [charm_attr] = "PlayerConst_9300", [def_charm] = "PlayerConst_9400",
        [freeze] = "PlayerConst_9500", [def_freeze] = "PlayerConst_9600", [ratio_element] = "PlayerConst_6900",
        [slow] = "PlayerConst_9700", [weak] = "PlayerConst_9900", [armorBreak] = "PlayerConst_10002", [restrain] = "PlayerConst_10004",
        [blind] = "PlayerConst_10006", [chain] = "PlayerConst_10008", [distube] = "PlayerConst_10010", [pierce] = "PlayerConst_10012",
        [paralyze] = "PlayerConst_10014", [sleep] = "PlayerConst_10016", [immobilize] = "PlayerConst_10018",
        [disarm] = "PlayerConst_10020", [suppress] = "PlayerConst_10022", [curse] = "PlayerConst_10024", [noHeal] = "PlayerConst_10026",
        [wound] = "PlayerConst_10028", [spellBreak] = "PlayerConst_10030", [seal] = "PlayerConst_10032", [cut] = "PlayerConst_10034",
        [burn] = "PlayerConst_10036", [poison] = "PlayerConst_10038", [fatal] = "PlayerConst_10040", [slow_def] = "PlayerConst_9800",
        [weak_def] = "PlayerConst_10001", [armorBreak_def] = "PlayerConst_10003", [restrain_def] = "PlayerConst_10005",
        [blind_def] = "PlayerConst_10007", [chain_def] = "PlayerConst_10009", [distube_def] = "PlayerConst_10011",
        [pierce_def] = "PlayerConst_10013", [paralyze_def] = "PlayerConst_10015", [sleep_def] = "PlayerConst_10017",
        [immobilize_def] = "PlayerConst_10019", [disarm_def] = "PlayerConst_10021", [suppress_def] = "PlayerConst_10023",
        [curse_def] = "PlayerConst_10025", [noHeal_def] = "PlayerConst_10027", [wound_def] = "PlayerConst_10029",
        [spellBreak_def] = "PlayerConst_10031", [seal_def] = "PlayerConst_10033", [cut_def] = "PlayerConst_10035",
        [burn_def] = "PlayerConst_10037", [poison_def] = "PlayerConst_10039", [defFatal] = "PlayerConst_10041",
        [dizzy] = "PlayerConst_2900", [silence] = "PlayerConst_3000", [sleep_bf] = "PlayerConst_3100", [petrifact] = "PlayerConst_3200",
        [hurt_reflect] = "PlayerConst_3300", [hidden] = "PlayerConst_3400", [god] = "PlayerConst_3500", [bondage] = "PlayerConst_3600",
        [pasv_shield] = "PlayerConst_3700", [auto_shield] = "PlayerConst_3800", [charm] = "PlayerConst_3900",
    }.ToDictionary(name => name.Key, name => LanguageManager.GetWord(name.Value));

    public static string getJobNameById(PlayerJobConst job) => job switch
    {
        PlayerJobConst.JOB_JIANZUN => LanguageManager.GetWord("PlayerConst_100"),
        PlayerJobConst.JOB_YAOHU => LanguageManager.GetWord("PlayerConst_200"),
        PlayerJobConst.JOB_MOYING => LanguageManager.GetWord("PlayerConst_300"),
        _ => "",
    };

    public static int getSexByJob(PlayerJobConst job) => job == PlayerJobConst.JOB_YAOHU ? GameConst.SEX_WUMAN : GameConst.SEX_MAN;

    /// <summary>"" for an attribute without a name. The least and the greatest attack can share one.</summary>
    public static string getPropertyNameById(PropertyConst propertyId, bool isMergeAtkName) => propertyId switch
    {
        att_p_min or att_p_max when isMergeAtkName => LanguageManager.GetWord("PlayerConst_6700"),
        att_m_min or att_m_max when isMergeAtkName => LanguageManager.GetWord("PlayerConst_6800"),
        att_min or att_max when isMergeAtkName => LanguageManager.GetWord("PlayerConst_7200"),
        _ => properties.GetValueOrDefault(propertyId, ""),
    };
}
