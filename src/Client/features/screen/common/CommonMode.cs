namespace com.game.Public.core;

/// <summary>What many panels need: the way to where an item comes from, and some looks that they share.</summary>
public sealed class CommonMode : BaseMode<CommonMode>
{
    /// <summary>The feature leads there in a way of its own, with the item and the source that the player chose.</summary>
    public delegate void SourceGuide(uint goodsId, GuideSourceItemVO vo, Action? openShopCallBack);

    /// <summary>Features whose panel opens on a certain page or for a certain item, by their guide id.</summary>
    public static Dictionary<int, SourceGuide> Sources { get; } = [];

    /// <summary>Guide ids that stand for a purchase on the spot: nothing else closes.</summary>
    public static Dictionary<int, Action> Purchases { get; } = [];

    /// <summary>Guide ids of shops: who asks for one opens it himself, on the right page.</summary>
    public static HashSet<int> Shops { get; } = [UIGuideConst.UI_GUIDE_SHANGCHENG_ITEM, UIGuideConst.UI_GUIDE_SHANGCHENG_LIMIT];

    public void OpenGoodsGuidePanel(int panelId, Action? openShopCallBack, uint goodsId, GuideSourceItemVO vo)
    {
        if (Sources.TryGetValue(panelId, out var lead)) lead(goodsId, vo, openShopCallBack);
        else OpenPanel(panelId);
    }

    public void OpenPanel(int panelId)
    {
        if (Purchases.TryGetValue(panelId, out var buy))
        {
            buy();
            return;
        }
        if (panelId == UIGuideConst.UI_GUIDE_GUARD_SHENGZONG && MeVo.instance.guildId == 0)
        {
            Lifetimes.Player.Tell(LanguageManager.GetWord("GoodsGuideToGetView_500"));
            return;
        }
        ViewManager.CloseAllView(force: false);
        ViewManager.ShowMainScreen();
        if (!Shops.Contains(panelId)) UIGuideConst.openByUIGuideID(panelId);
    }

    [Guide(UIGuideConst.UI_GUIDE_GOLD_BOX)]
    private static void BuyGold() => Instance.OpenPanel(UIGuideConst.UI_FAST_BUY);

    /// <summary>How tips come in.</summary>
    public TweenPlay GetOpenViewAlphaTween(SceneObject gameObject)
    {
        if (!gameObject.GetAllBelow<AlphaTween>(includeInactive: true).Any())
        {
            var tween = gameObject.Add<AlphaTween>();
            tween.Duration = 0.5f;
            tween.Easing = Easing.QuadEaseIn;
            tween.From = 0;
            tween.To = 1;
        }
        return gameObject.GetAllBelow<TweenPlay>(includeInactive: true).FirstOrDefault() ?? gameObject.Add<TweenPlay>();
    }

    /// <summary>A rate that is shown is never below one.</summary>
    public float GetfloatMinValue(float value) => Math.Max(value, 1);

    public static bool IsChild(SceneObject parent, SceneObject child) => child.IsUnder(parent);
}
