/*
 * Sets the marks drawn over a slot's icon, from stars and binding to the cooldown shade and the
 * soul star's bar. Setters that use bound widgets call initContainer first, since those fields are
 * null until then; SetNumStroke instead keeps its value for BindParts. The shade and the bar are
 * made when first needed and reused afterwards.
 */
using System.Numerics;

namespace com.game.module.Goods;

// The small signs on a slot.
public sealed partial class ItemContainer
{
    private const string SoulBar = "SoulStar";
    private const int MostSoulStars = 8;

    private (TextEffect Style, Color Color)? numStroke;
    private Sprite? spr_CD;

    /// <summary>
    /// OnDestroy sets this to false before borrowed sprites return to the pool, so that they do not
    /// carry the grey along.
    /// </summary>
    public bool IsGray
    {
        get;
        set
        {
            initContainer();
            field = value;
            foreach (var sprite in (ReadOnlySpan<Sprite>)[spriteBackground, spriteEffectBackground, spriteColorBorder, spriteIcon, spriteLevelTag,
                spriteHightlight])
                sprite.Grey = value;
        }
    }

    public void SetStar(int count)
    {
        initContainer();
        // The holder is only ever switched on here; a count of 0 turns off each star inside it
        // instead.
        if (count > 0) stars.SetActive(true);
        foreach (var (i, star) in stars.Children.Index()) star.SetActive(i < count);
    }

    /// <summary>
    /// The raw byte is kept in isBind, but only the value 1 shows the mark.
    /// </summary>
    public void SetBind(byte isbind) => SetBind((isBind = isbind) == 1);

    public void SetBind(bool isbind) => initContainer().spriteBind.Object.SetActive(isbind);

    /// <summary>
    /// 0 clears the picture, and any value other than 0, 1 and 2 gives "sx_bing".
    /// </summary>
    public void SetElement(byte type) => initContainer().spriteElement.SpriteName = type switch { 0 => "", 1 => "sx_huo", 2 => "sx_lei", _ => "sx_bing" };

    public void SetNumStroke(TextEffect style, Color color)
    {
        numStroke = (style, color);
        if (_isInit)
        {
            labelNumber.Effect = style;
            labelNumber.EffectColor = color;
        }
    }

    public void setMaskColor(Color color) => new SlotParts(initContainer().Object).Tint(color);

    /// <summary>Shades so much of the slot, from 0 to 1, like the hand of a clock.</summary>
    public void SetCD(float v)
    {
        // A shade that was never needed is not created just to be empty. Once made it stays, and 0
        // merely empties it.
        if (v == 0 && spr_CD == null) return;
        if (spr_CD == null)
        {
            spr_CD = AddSprite(Object, IC_CD, "CD_shade", 65, 65, initContainer().spriteBind.Depth + 100);
            spr_CD.Kind = SpriteKind.Filled;
            spr_CD.FillStyle = FillStyle.Radial360;
        }
        spr_CD.FillAmount = v;
    }

    /// <summary>A soul star shows its rank in a bar of small stars.</summary>
    public void updateSoulStar()
    {
        if (ItemVo is not { type: (int)GoodsMode.GoodsType.SoulStar } row)
        {
            clearSoulStar();
            return;
        }
        var bar = Object.Find(SoulBar) ?? AddSprite(Object, SoulBar, "andi", 365, 72, 1006, new(0, -27, 0)).Object;
        bar.Transform.LocalScale = new(0.2f);
        bar.SetActive(true);
        // The row's value must be a whole number, or the parse throws. Counts above eight show
        // eight stars.
        var count = int.Parse(row.value);
        for (var i = 0; i < MostSoulStars; i++)
        {
            // Stars are made only up to the count and hidden when it drops: going from 3 to 5 adds
            // Star3 and Star4, and going back hides them. Star2 lies at -126 + 59 * 2 = -8.
            if (bar.Find($"Star{i}") is { } star) star.SetActive(i < count);
            else if (i < count) AddSprite(bar, $"Star{i}", "star30", 72, 71, 1007, new(-126 + 59 * i, 0, 0));
        }
    }

    public void clearSoulStar() => Object.Find(SoulBar)?.SetActive(false);

    private static Sprite AddSprite(SceneObject parent, string name, string picture, int width, int height, int depth, Vector3 at = default)
    {
        var sprite = new SceneObject(name, parent).Add<Sprite>();
        sprite.Atlas = AtlasManager.Instance.GetAtlas(AtlasManager.Common);
        sprite.SpriteName = picture;
        sprite.Width = width;
        sprite.Height = height;
        sprite.Depth = depth;
        sprite.Transform.LocalPosition = at;
        return sprite;
    }
}
