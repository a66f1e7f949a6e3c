using Sums = System.Collections.Generic.Dictionary<com.game.consts.PropertyConst, int>;

namespace com.game.module.Trump;

// A treasure's attributes come from the server. The four sources that the client would add up are empty, unless a script fills them.
public static partial class TrumpLogic
{
    public static void DicAddValue(Sums dic, PropertyConst key, int value) => dic[key] = dic.GetValueOrDefault(key) + value;

    public static Sums getTrumpBasePropertyDic(TrumpVo trump) => [];
    public static Sums getTrumpEquipPropertyDic(TrumpVo trump) => [];
    public static Sums getTrumpMarkPropertyDic(TrumpVo trump) => [];

    public static Sums getTrumpSkillPropertyDic(TrumpVo trump, out Sums percentAttrDic)
    {
        percentAttrDic = [];
        return [];
    }

    /// <summary>The record takes the sum on.</summary>
    public static Sums calcTrumpAllProperty(TrumpVo trump)
    {
        var sum = Merged([getTrumpBasePropertyDic(trump), getTrumpEquipPropertyDic(trump)]);
        trump.setAttrByDict(sum);
        return sum;
    }

    public static Sums GetTrumpSetPropertyDic(PTrumpSet set) => Merged([.. MembersOf(set).Select(calcTrumpAllProperty)]);

    /// <summary>The leader and the assists, as far as the player owns them.</summary>
    internal static IEnumerable<TrumpVo> MembersOf(PTrumpSet set) =>
        set.assistList.Select(static place => place.val).Prepend(set.mainId).Select(Mode.GetTrumpById).OfType<TrumpVo>();

    public static void AddTrumpPropertyByType(TrumpVo vo, int type, int data_per, int data_fixed) => vo.AddAttrById(type, data_per, data_fixed);

    public static void AddTrumpProperty(TrumpVo result, TrumpVo item)
    {
        result.setAttrByAdd(item);
        result.resetHpMp();
    }

    /// <summary>The first entry of each source, then the second of each, and so on: in that order panels list them.</summary>
    private static Sums Merged(Sums[] sources)
    {
        var sum = new Sums();
        foreach (var (_, entry) in sources.SelectMany(static source => source.Index()).OrderBy(static one => one.Index)) DicAddValue(sum, entry.Key, entry.Value);
        return sum;
    }
}
