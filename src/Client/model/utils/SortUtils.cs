/*
 * Orders both kinds of attribute list in place, lowest type first, through comparers that look at
 * the type alone.
 */
namespace com.game.utils;

/// <summary>Sorts attributes by their type.</summary>
public static class SortUtils
{
    /// <summary>
    /// List.Sort is unstable, so entries of equal type may change places.
    /// </summary>
    public static void sortPRingAttrList(List<PRingAttr> list) => list.Sort(compareAttr);

    public static int compareAttr(PRingAttr a, PRingAttr b) => Math.Sign(a.type - b.type);

    public static void sortProperty(List<KeyValuePair<string, PEquipAppraise>> list) => list.Sort(compareProperty);

    public static int compareProperty(KeyValuePair<string, PEquipAppraise> a, KeyValuePair<string, PEquipAppraise> b) =>
        Math.Sign(a.Value.type - b.Value.type);
}
