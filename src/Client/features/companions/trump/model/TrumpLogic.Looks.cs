namespace com.game.module.Trump;

// Names, frames and skill cells.
public static partial class TrumpLogic
{
    /// <summary>The bands of quality, each from its lowest grade on.</summary>
    private static readonly (int From, string Color, string Frame)[] Bands =
        [(0, "00d124", "G"), (2, "009CED", "B"), (5, "dc36ff", "P"), (8, "FF6600", "O"), (12, "fffc01", "Y")];

    public static string GetPetName(int quality, string? name, bool showNum)
    {
        if (quality < 0) return name ?? "";
        var (from, color, _) = BandOf(quality);
        return $"[{color}]{name}{(quality > from ? $"+{quality - from}" : "")}[-]";
    }

    public static string GetPetName(uint trumpID) =>
        Data.GetSysTrump(trumpID) is { } row ? Mode.GetTrumpColorName(trumpID, row.name) : Data.GetSysTrumpAdvance(trumpID)?.name ?? "";

    public static string GetTrumpColorBorder(int quality) => "frame_item_" + BandOf(quality).Frame;

    public static string GetPetQualityDesc(byte title) => title switch
    {
        1 => $"[09C600]{Word("TrumpLogic_1000")}[-]",
        2 => $"[009CED]{Word("TrumpLogic_1100")}[-]",
        3 => $"[dc36ff]{Word("TrumpLogic_1200")}[-]",
        4 => $"[FF6600]{Word("TrumpLogic_1300")}[-]",
        _ => "",
    };

    public static string GetPetTypeDesc(byte type) => type switch { 1 => Word("TrumpLogic_800"), 2 => Word("TrumpLogic_900"), _ => "" };

    public static string GetPropertyDes(int attrbuteType, int attrbuteValue) => $"{VoUtils.GetRoleAttr(attrbuteType)}+{attrbuteValue}";

    /// <param name="index">From 1.</param>
    public static string GetNormalSkillOpenCondition(int index) => Word("TrumpLogic_1400", NormalSkillOpenQuality[index - 1] * 10 + Word("TrumpLogic_1500"));

    public static void setSkillItem(SysSkillBaseVo? skill, SceneObject go, bool isGray, bool isLock)
    {
        var icon = go.Get<Sprite>("icon")!;
        go.Find("lock")?.SetActive(skill == null && isLock);
        icon.Atlas = AtlasManager.Instance.GetAtlas("SkillIcon");
        icon.Grey = isGray;
        icon.SpriteName = $"{skill?.icon}";
        go.Get<Sprite>("pzk")!.SpriteName = skill == null ? "" : UIUtils.getItemFrameNameByColor(skill.color);
    }

    private static (int From, string Color, string Frame) BandOf(int quality) => Bands.LastOrDefault(band => band.From <= quality, Bands[0]);
}
