/*
 * Completes a slot from its own template and a set of parts taken from ItemManager's pool.
 * initContainer first borrows what is missing, then binds the parts by name to the widget fields,
 * and last makes sure of a collider. Borrow records in temps where each part came from, and
 * OnDestroy uses those records to put the set together again, blank it and return it. tempItem is
 * set only if something was really borrowed.
 */
using System.Numerics;

namespace com.game.module.Goods;

// What a slot is made of. Parts that its template lacks are borrowed from the pool, and go back when the slot ends.
public sealed partial class ItemContainer
{
    public const string
        IC_BACKGROUND = SlotParts.Background,
        IC_EFFECT_BACKGROUND = SlotParts.Glow,
        IC_COLOR_BORDER = SlotParts.Border,
        IC_ICON = SlotParts.Icon,
        IC_HIGHTLIGHT = "hightlight",
        IC_NUM = SlotParts.Number,
        IC_LV_TAG = SlotParts.LevelTag,
        IC_Right_ICon = SlotParts.CornerIcon,
        IC_Right_Value = SlotParts.CornerValue,
        IC_Element = SlotParts.Element,
        IC_TRANS = "stren",
        IC_BIND = SlotParts.Bind,
        IC_CD = "spr_cd",
        IC_STAR = "stars",
        IC_TYPE_TAG = SlotParts.TypeTag,
        IC_DAY_TAG = SlotParts.DayTag;

    public const int IconSize = 64;

    /// <summary>
    /// These stay null until initContainer has run, so code that uses them has to call it first.
    /// </summary>
    [NotStored] public Sprite spriteBackground = null!, spriteEffectBackground = null!, spriteColorBorder = null!, spriteIcon = null!,
        spriteLevelTag = null!, spriteHightlight = null!, spriteBind = null!, spriteRIcon = null!, spriteElement = null!, spriteTypeTag = null!,
        spriteDayTag = null!;

    [NotStored] public Label labelNumber = null!, labelBroken = null!, labelRLab = null!, labelTrans = null!;
    [NotStored] public SceneObject stars = null!;

    private readonly List<Loan> temps = [];
    private SceneObject? tempItem;
    private bool _isInit;

    /// <summary>
    /// Position, scale and index are those in the pooled set, noted before the part is moved.
    /// </summary>
    private readonly record struct Loan(SceneObject Part, int Index, Vector3 Position, Vector3 Scale);

    /// <summary>The room of the icon.</summary>
    public Vector4 size => new(0, 0, IconSize, IconSize);

    /// <summary>Sets the slot up, once. Whatever fills it does so first.</summary>
    public ItemContainer initContainer()
    {
        if (_isInit) return this;
        // Binding looks parts up by name, so the borrowing has to come first. The flag is set
        // last, so nothing called in between may go through initContainer, or it would start over
        // without end.
        Borrow();
        BindParts();
        if (Get<BoxCollider>() == null) Object.Add<BoxCollider>().Size = new(100, 105, 0);
        _isInit = true;
        return this;
    }

    /// <summary>A click on the slot is one on what it lies on.</summary>
    public void LetClicksThrough() => initContainer().Get<BoxCollider>()!.Enabled = false;

    protected override void OnStart() => initContainer();

    protected override void OnDestroy()
    {
        CancelTips();
        // Without a living set there is nothing to give back, and parts still on loan end with the
        // slot.
        if (tempItem is not { IsDestroyed: false } set) return;
        // Done while the sprites still belong to this slot, so the next user does not receive them
        // grey.
        IsGray = false;
        foreach (var (part, index, position, scale) in temps)
        {
            if (part.IsDestroyed) continue;
            part.SetParent(set);
            // temps is in ascending order of index, so each part lands in its old place. If A and
            // C of a set A, B, C were lent, A returns to 0 before B, and then C to 2.
            part.SiblingIndex = index;
            part.Transform.LocalPosition = position;
            part.Transform.LocalScale = scale;
            part.Transform.LocalRotation = Quaternion.Identity;
        }
        new SlotParts(set).Blank();
        ItemManager.Instance.AddItemContainer(set);
    }

    /// <summary>Borrowed parts keep their order among the slot's own, and lie below whatever else the template has put there.</summary>
    private void Borrow()
    {
        // With an empty pool the template must have all the parts itself, or BindParts throws.
        if (ItemManager.Instance.GetItemContainer() is not { } set) return;
        var next = 0;
        // Loops over a copy, because moving a part to the slot changes the set's children.
        foreach (var (index, part) in set.Children.ToArray().Index())
        {
            if (Object.Find(part.Name) is { } own)
            {
                // Borrowed parts go in behind the slot's own part that came before them. Say the
                // slot has background and icon, and the set has background, border and icon: the
                // background makes next 1, the border goes in at 1, and the icon, pushed to 2,
                // makes next 3. The maximum keeps next from stepping back if the template has
                // another order.
                next = Math.Max(next, own.SiblingIndex + 1);
                continue;
            }
            temps.Add(new(part, index, part.Transform.LocalPosition, part.Transform.LocalScale));
            part.SetLayer(Object.Layer);
            part.SetParent(Object);
            part.SiblingIndex = next++;
        }
        // If nothing was lent the set returns at once, and tempItem stays null so that OnDestroy
        // does not return it a second time.
        if (temps.Count > 0) tempItem = set;
        else ItemManager.Instance.AddItemContainer(set);
    }

    private void BindParts()
    {
        spriteBackground = Bare(IC_BACKGROUND, 72, 72);
        spriteEffectBackground = Bare(IC_EFFECT_BACKGROUND, 66, 66);
        spriteColorBorder = Bare(IC_COLOR_BORDER, 70, 70);
        spriteIcon = Part<Sprite>(IC_ICON);
        spriteBind = Bare(IC_BIND, 18, 22);
        spriteLevelTag = Part<Sprite>(IC_LV_TAG);
        // The icon takes this size whatever the template says, unlike the parts bound through
        // Bare.
        spriteIcon.Width = IconSize;
        spriteIcon.Height = IconSize;
        highLight = spriteHightlight = Part<Sprite>(IC_HIGHTLIGHT);
        spriteRIcon = Part<Sprite>(IC_Right_ICon);
        labelRLab = Part<Label>(IC_Right_Value);
        spriteElement = Part<Sprite>(IC_Element);
        // The two tags are emptied before Bare sees them, so they take the sizes given below even
        // if the template had a picture there.
        spriteElement.SpriteName = Part<Sprite>(IC_TYPE_TAG).SpriteName = Part<Sprite>(IC_DAY_TAG).SpriteName = "";
        spriteTypeTag = Bare(IC_TYPE_TAG, 20, 20);
        spriteDayTag = Bare(IC_DAY_TAG, 54, 32);
        labelNumber = Part<Label>(IC_NUM);
        labelBroken = Part<Label>("broken");
        labelTrans = Part<Label>(IC_TRANS);
        stars = Object.Find(IC_STAR) ?? throw Lacks(IC_STAR);
        // Applies a stroke that was asked for before the label was bound. None leaves the label's
        // own effect alone.
        if (numStroke is var (style, color) && style != TextEffect.None)
        {
            labelNumber.Effect = style;
            labelNumber.EffectColor = color;
        }

        // Borrowed parts may arrive switched on or off, so both groups are put into a known state.
        foreach (var part in (ReadOnlySpan<SceneObject>)[spriteBind.Object, spriteHightlight.Object, stars, labelBroken.Object, labelTrans.Object])
            part.SetActive(false);
        foreach (var part in (ReadOnlySpan<Widget>)[spriteBackground, spriteColorBorder, spriteIcon, labelNumber]) part.Object.SetActive(true);
    }

    /// <summary>A sprite that takes this size unless the template has given it a picture.</summary>
    private Sprite Bare(string name, int width, int height)
    {
        var sprite = Part<Sprite>(name);
        if (sprite.SpriteName == "")
        {
            sprite.Width = width;
            sprite.Height = height;
        }
        return sprite;
    }

    /// <summary>
    /// Finds the slot's own part or a borrowed one alike, since both are its children by now. A
    /// missing part stops the setup here instead of leaving a null field behind.
    /// </summary>
    private T Part<T>(string name) where T : Widget => Object.Get<T>(name) ?? throw Lacks(name);

    private InvalidOperationException Lacks(string part) => new($"the slot '{Name}' has no usable part '{part}', and the pool could not lend one");
}
