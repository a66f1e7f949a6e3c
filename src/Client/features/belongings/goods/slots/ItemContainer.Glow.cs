namespace com.game.module.Goods;

// The glow round what is precious. The panel chooses it.
public sealed partial class ItemContainer
{
    private const int FirstGlow = 30045, LastGlow = 30050, FirstGlowingGrade = 4;
    private const float GlowScale = 0.7f;

    /// <summary>Counts the glows asked for: of several on their way, only the last one is shown.</summary>
    private int glowOrder;

    /// <summary>The glow that is shown or on its way.</summary>
    public string strenEffectId { get; private set; } = "";

    public SceneObject? effect { get; private set; }

    public void setEffect(string? effectId)
    {
        if (effectId == strenEffectId) return;
        clearStrenEffect();
        if (string.IsNullOrEmpty(effectId)) return;
        strenEffectId = effectId;
        var (url, order) = (UrlUtils.GetUIEffectUrl(effectId), glowOrder);
        AssetManager.Instance.LoadAsset<SceneObject>(url, template =>
        {
            if (order != glowOrder) return;
            if (template == null || IsDestroyed || GoodsId == 0) strenEffectId = "";
            else ShowGlow(template, url);
        });
    }

    public void clearStrenEffect()
    {
        effect?.Destroy();
        effect = null;
        strenEffectId = "";
        glowOrder++;
    }

    /// <summary>Every second grade of strengthening brings the next glow.</summary>
    public void setEquipEffect(PEquipPos? equipPos) =>
        setEffect(equipPos is { grade: >= FirstGlowingGrade } ? $"{Math.Min(FirstGlow + (equipPos.grade - FirstGlowingGrade) / 2, LastGlow)}" : "");

    /// <summary>Anything but a gem leaves the glow as it is.</summary>
    public void setGemEffect(uint goodsId)
    {
        if (BaseDataMgr.instance.getGoodsVo(goodsId) is { type: (int)GoodsMode.GoodsType.Gem } gem) setEffect(GlowOfRank(gem.goods_price));
    }

    public void setGemEffect(PGoods? goods)
    {
        if (goods == null) clearStrenEffect();
        else setGemEffect(goods.goodsId);
    }

    public void setSoulEffect(byte color) => setEffect(GlowOfRank(color));

    private static string GlowOfRank(int rank) => rank switch { < 1 => "", 2 => "30046", 3 => "30047", 4 => "30048", _ => "30045" };

    private void ShowGlow(SceneObject template, string url)
    {
        var front = Object.GetAllBelow<Sprite>().Select(static sprite => sprite.Depth).DefaultIfEmpty().Max();
        effect = SceneObject.Copy(template, Object);
        CommonEffectControler.DoGameObject(effect, url);
        effect.SetLayer(Object.Layer == Layers.UI ? Layers.Viewport : Layers.TopUI);
        effect.Name = "effect";
        effect.Transform.LocalScale = new(GlowScale);
        effect.SetActive(true);
        effect.GetBelow<Sprite>()?.Depth = front + 1;
    }
}
