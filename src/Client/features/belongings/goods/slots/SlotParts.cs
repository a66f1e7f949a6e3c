using System.Numerics;

namespace com.game.module.Goods;

/// <summary>The parts of one slot, by their names. A slot may lack any of them: what would be shown there is left out.</summary>
public readonly struct SlotParts(SceneObject slot)
{
    public const string
        Background = "background",
        Glow = "effect_background",
        Border = "pzk",
        Icon = "icon",
        LevelTag = "lv_tag",
        CornerIcon = "r_icon",
        CornerValue = "r_value",
        Element = "element",
        Bind = "bind",
        TypeTag = "type_tag",
        DayTag = "day_tag",
        Number = "num",
        Colour = "color";

    /// <summary>It stands for an item without an icon.</summary>
    public const string Placeholder = "100000";

    public SceneObject Object => slot;

    public void Reset(bool keepsDay = false)
    {
        if (Part(Icon) is { } icon)
        {
            icon.Transform.LocalScale = Vector3.One;
            icon.Color = Color.White;
        }
        Part(CornerIcon)?.Color = Color.White;
        slot.Get<Label>(CornerValue)?.Text = "";
        foreach (var tag in (ReadOnlySpan<string>)[LevelTag, CornerIcon, TypeTag]) Clear(tag);
        if (!keepsDay) Clear(DayTag);
        Show(Glow, AtlasUrl.CommonIcon, "0");
    }

    /// <summary>Takes off all that an item has left, for whoever gets these parts next.</summary>
    public void Blank()
    {
        Reset();
        ShowNothing("");
        Part(Glow)?.Color = Color.White;
    }

    /// <summary>A sprite of an atlas. Marks take the sprite's own size; the icon fills its place.</summary>
    public void Show(string part, Atlas? atlas, string name) => Show(part, atlas, name, keepsSize: part == Icon);

    public void Show(string part, string atlas, string name) =>
        Show(part, name == "" ? null : AtlasManager.Instance.GetAtlas(atlas), name, keepsSize: part is Icon or TypeTag);

    /// <summary>An icon that no atlas has shows what stands for all of them.</summary>
    public void ShowIcon(string name, Atlas? atlas)
    {
        if (atlas != null || name == "") Show(Icon, atlas, name);
        else Show(Icon, AtlasUrl.CommonIcon, Placeholder);
    }

    public void HideColour() => slot.Find(Colour)?.SetActive(false);

    public void ShowFrame(int quality, bool hasGlow = true)
    {
        Show(Border, AtlasManager.Common, UIUtils.getItemFrameNameByColor(quality));
        if (hasGlow) Show(Glow, AtlasManager.Common, UIUtils.getItemFrameNameByColor2(quality));
    }

    public void ShowCorner(string icon, int value)
    {
        Show(CornerIcon, AtlasUrl.CommonIcon, icon);
        slot.Get<Label>(CornerValue)?.Text = $"{value}";
    }

    /// <summary>A sign instead of a thing.</summary>
    public void ShowSign(string background, string sign, string border = "")
    {
        Show(Background, AtlasManager.Common, background);
        Show(Icon, AtlasManager.Common, sign);
        Show(Border, AtlasManager.Common, border);
        slot.Find(Bind)?.SetActive(false);
    }

    public void ShowNothing(string background)
    {
        ShowSign(background, "");
        Clear(Element);
        slot.Get<Label>(Number)?.Text = "";
    }

    /// <summary>A picture below the icon, which becomes small when it is a treasure's.</summary>
    public void ShowBelow(string name, bool isSmall)
    {
        if (isSmall) Part(Icon)?.Transform.LocalScale = new(0.5f);
        Show(Glow, AtlasUrl.CommonIcon, name);
    }

    /// <summary>
    /// Keeps the icon above its coloured ground. Parts lie in the order of the template, so that frame, count and a panel's own marks stay on
    /// top.
    /// </summary>
    public void RaiseIcon()
    {
        if (Part(Glow) is not { } glow || Part(Icon) is not { } icon) return;
        icon.Depth = Math.Max(icon.Depth, glow.Depth);
        if (icon.Object.SiblingIndex < glow.Object.SiblingIndex) icon.Object.SiblingIndex = glow.Object.SiblingIndex;
    }

    public void Tint(Color color)
    {
        Part(Icon)?.Color = color;
        Part(CornerIcon)?.Color = color;
    }

    private void Show(string part, Atlas? atlas, string name, bool keepsSize)
    {
        if (Part(part) is not { } sprite || part == Background && sprite.SpriteName != "") return;
        keepsSize |= part == Glow && sprite.SpriteName != "";
        sprite.Atlas = name == "" ? null : atlas;
        sprite.SpriteName = name;
        if (!keepsSize) sprite.MakePixelPerfect();
    }

    private void Clear(string part) => Part(part)?.SpriteName = "";

    private Sprite? Part(string name) => slot.Get<Sprite>(name);
}
