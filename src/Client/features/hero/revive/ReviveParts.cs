using static com.game.consts.UIGuideConst;

namespace com.game.module.Revive;

/// <summary>What all panels for the fallen have: the price of getting up, and some ways to grow stronger.</summary>
public static class ReviveParts
{
    private static readonly (string Button, int Guide)[] Ways =
        [("btn_lianbaolu", UI_GUIDE_REFINE), ("btn_jineng", UI_GUIDE_SKILL_NORMAl), ("btn_fabao", UI_GUIDE_TRUMP_MAIN), ("btn_mount", UI_GUIDE_MOUNT)];

    /// <summary>Wires the buttons of the piece "growth-ways".</summary>
    public static void OfferGrowth(Grid grid, VoidDelegate follow)
    {
        foreach (var (name, _) in Ways) grid.Object.Get<Button>(name)!.onClick = follow;
    }

    /// <summary>The feature to which one of these buttons leads.</summary>
    public static int GuideOf(SceneObject button) => Array.Find(Ways, way => way.Button == button.Name).Guide;

    /// <summary>Shows those of them whose features are open.</summary>
    public static void ShowGrowth(Grid grid)
    {
        foreach (var (name, guide) in Ways) grid.Object.Get<Button>(name)!.SetActive(OpenLevelLimitManager.CheckOpenState(guide, false));
        grid.Reposition();
    }

    /// <summary>Diamonds on the present map; its last price holds for all further times.</summary>
    public static uint PriceAt(int count) => MapParser.Instance.MapVo?.revive_cost is { Length: > 0 } costs ? costs[Math.Min(count, costs.Length - 1)] : 0;

    /// <summary>Whether the player, who has set it so and can pay, gets up by itself now, a while after the offer.</summary>
    /// <param name="since">When the offer was made; none once this is settled.</param>
    public static bool IsDue(ref double? since, int wicks, uint? diamonds)
    {
        if (since == null) return false;
        var canPay = wicks > 0 || MeVo.instance.GetMoneyByType(StoreShopConst.MoneyType.Diam_Bind_First) >= diamonds;
        if (canPay && Clock.Time - since <= SystemSettingMode.Auto_REVIVE_TIME) return false;
        since = null;
        return canPay;
    }

    public static void AskToPay(Lifetime asker, uint? diamonds, Action pay) => asker.Ask(Word("ReviveView_400", diamonds), pay, tick: ConfirmCommands.Revive_item);

    /// <summary>Shows one spare wick if the player has any, or else the diamonds. Tells how many wicks there are.</summary>
    public static int ShowPrice(Sprite icon, Label amount, uint diamonds)
    {
        var wicks = GoodsMode.Instance.GetPGoodsByGoodsId(GoodsConst.FUHUO_GOODS_ID)?.count ?? 0;
        icon.Atlas = AtlasManager.Instance.GetAtlas(AtlasUrl.CommonIcon);
        icon.SpriteName = GoodsConst.GetIcon(wicks > 0 ? GoodsConst.FUHUO_GOODS_ID : GoodsConst.DIAM_GOODS_ID);
        amount.Text = wicks > 0 ? "1" : $"{diamonds}";
        return wicks;
    }
}
