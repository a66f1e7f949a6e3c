namespace com.game.module.Camp;

/// <summary>Something that is handed in for the camp war, with the number by which the request names it.</summary>
public readonly record struct WarGoods(uint Id, byte Type)
{
    public int Held => GoodsMode.Instance.getGoodsCountInBag(Id);
}

/// <summary>The two camps, and what tells them apart.</summary>
public static class Camps
{
    public const byte None = 0, Sugar = 1, Salt = 2;
    public const uint WarMap = 60010;

    public static byte Mine => MeVo.instance.campGroup;

    /// <summary>The goods of the player's camp as they stand on the two buttons, which mirror each other between the camps.</summary>
    public static (WarGoods Left, WarGoods Right) Goods => Mine == Sugar
        ? (new(GoodsConst.CAMP_GOODS_SUGAR1, 0), new(GoodsConst.CAMP_GOODS_SUGAR2, 1))
        : (new(GoodsConst.CAMP_GOODS_SALT2, 1), new(GoodsConst.CAMP_GOODS_SALT1, 0));

    public static Color OutlineOf(byte camp) => camp switch
    {
        Sugar => ColorUtils.GetColor(251, 97, 152),
        Salt => ColorUtils.GetColor(88, 118, 191),
        _ => ColorUtils.GetColor(179, 146, 110),
    };

    /// <summary>Whether the player belongs to a camp; if not, the player is told so.</summary>
    public static bool CheckMember()
    {
        if (Mine == None) MessageManager.Show(Word("CampMode_300"));
        return Mine != None;
    }

    public static void OpenStore() => MallShopView.Instance.OpenView(MallShopView.OpenType.Conversion, StoreShopConst.StoreType.SHOPTYPE_CAMP);

    public static void GoToWar() => MapMode.Instance.changeScene(WarMap);

    /// <summary>A camp that the list lacks keeps its label as it is.</summary>
    public static void ShowScores(List<PKeyValue> scores, Label sugar, Label salt)
    {
        foreach (var score in scores)
            (score.key switch { Sugar => sugar, Salt => salt, _ => null })?.Text = $"{score.val}";
    }

    internal static string Pick(byte camp, string none, string sugar, string salt, string other) =>
        Word(camp switch { None => none, Sugar => sugar, Salt => salt, _ => other });
}
