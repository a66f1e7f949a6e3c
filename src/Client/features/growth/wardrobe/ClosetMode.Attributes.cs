namespace com.game.module.Wardrobe;

// What the looks give, in numbers and in words.
public sealed partial class ClosetMode
{
    public static IEnumerable<SysWardrobeSuit> MySuits =>
        BaseDataMgr.instance.GetDataListByType<SysWardrobeSuit>().Where(static suit => suit.job == MeVo.instance.job);

    public static string NameOf(uint attribute) => PlayerConst.getPropertyNameById((PropertyConst)attribute, false);

    public uint GetClosetBaseAttr(uint id, byte strenLv) => RowOf(id)?.BaseAt(strenLv) ?? 0;

    public uint GetClosetBaseAttr(uint id) => GetClosetBaseAttr(id, getMyWardrobe(id)?.strenLvl ?? 0);

    /// <summary>Adds what a look gives.</summary>
    public Dictionary<PropertyConst, int>? GetAttrDic(Dictionary<PropertyConst, int>? dic, PWardrobe? look)
    {
        if (look == null) return null;
        dic ??= [];
        foreach (var pair in RowOf(look.id)?.AttributesOf(look) ?? []) DicAddValue(dic, pair[0], pair[1]);
        return dic;
    }

    /// <summary>A suit's percentage is counted like a plain number.</summary>
    public Dictionary<PropertyConst, int> GetTotalAttrDic()
    {
        Dictionary<PropertyConst, int> total = [];
        foreach (var look in Looks.Where(look => !IsOutDate(look))) GetAttrDic(total, look);
        foreach (var suit in GetActiveSuit()) DicAddValue(total, suit.effect[0], suit.effect[2]);
        return total;
    }

    public List<SysWardrobeSuit> GetActiveSuit() => [.. MySuits.Where(suit => suit.form.All(id => getMyWardrobe(id) is { } look && !IsOutDate(look)))];

    public uint GetFightPoint(PWardrobe? look) => GetAttrDic(null, look) is { } attributes ? GoodsConst.CalcFightPoint(attributes, true) : 0;

    public string GetClosetTimeDesc(uint id) => getMyWardrobe(id) switch
    {
        null => Word("ClosetMode_700"),
        { expire: 0 } => Word("ClosetMode_500"),
        var look when IsOutDate(look) => Word("ClosetMode_600"),
        var look => TimeUtil.GetTimeDdHhmmss2((int)SecondsLeft(look)),
    };

    public string GetClosetName(string name) => $"[5b3818]{name}[-]";

    public string GetFumoAttrDesc(PWardrobeEnchant e) => ColorUtils.GetEquipColor(e.color, Line(e.type, e.isPerc, e.val));

    public string GetSuitEffectDesc(SysWardrobeSuit s) => Line(s.effect[0], s.effect[1] == 1, s.effect[2]);

    private static string Line(uint attribute, bool isShare, uint value) => VoUtils.RoleAttrFormat1((int)attribute, isShare ? $"{value / 100}%" : $"{value}");

    private static void DicAddValue(Dictionary<PropertyConst, int> dic, uint attribute, uint value) =>
        dic[(PropertyConst)attribute] = dic.GetValueOrDefault((PropertyConst)attribute) + (int)value;
}
