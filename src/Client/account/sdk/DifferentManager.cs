namespace com.game.account;

/// <summary>What differs between the editions: names, prices, shares.</summary>
public sealed partial class DifferentManager
{
    private static readonly string[][] EnglishNames = [["s"], ["t", "s"], ["s", "t"], ["t", "s", "t"]];
    private static readonly string[][] OtherNames =
    [
        ["s", "t", "d"], ["t", "s", "s", "d"], ["s", "s", "t", "d"], ["t", "s", "d", "t"], ["d", "t", "s"], ["d", "s", "s"],
        ["x", "s", "t"], ["x", "t", "d"], ["x", "s", "t", "s"],
    ];

    public static readonly DifferentManager instance = new();

    /// <summary>How names are put together: a letter for each part.</summary>
    public string[][] GetRandomRoleNameLayout() => GameConst.IsEnglishVer ? EnglishNames : OtherNames;

    /// <summary>Stamina bought at a time.</summary>
    public string GetBuyTiLiVal() => "40";

    /// <summary>The icon of the money that founding a guild costs, and how much.</summary>
    public string[] GetCreateGuildLingShi()
    {
        const int gold = 2;
        var price = BaseDataMgr.instance.GetDataById<SysPriceVo>(PriceConst.TypeGuild)
            ?? throw new InvalidOperationException($"SysPriceVo {PriceConst.TypeGuild} is missing: nobody knows what a guild costs");
        return price.money == gold ? ["icon_yb_1", $"{price.gold[0]}"] : ["icon_bz_1", $"{price.diam[0]}"];
    }

    /// <summary>From which VIP level on the wing's part of the goods-sending feature opens.</summary>
    public int WingGetLevel() => GameConst.IsFantiVer ? 2 : 5;

    public bool ShowHunxiaView() => GameConst.IsFantiVer || MeVo.instance.vip > 3;

    /// <summary>Seconds between two invented winners of the gift roulette.</summary>
    public int GiftLuckyRouletteRandomTime() => GameConst.IsFantiVer ? 600 : Randomizer.Range(5, 15);

    public string GetTeamCopyDoubleText() => LanguageManager.GetWord("DifferentManager_700");

    public string GetTeamCopyDoubleText2() => GetTeamCopyDoubleText();
}
