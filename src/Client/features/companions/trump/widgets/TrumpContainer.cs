namespace com.game.module.Trump;

/// <summary>The slot of one treasure. Holding it shows the treasure's tip. All parts but the four pictures may be missing.</summary>
public sealed class TrumpContainer : Button
{
    public const float UsualHold = 0.5f;

    private const int Stars = 7;

    private Sprite spriteIcon = null!, spriteColorBorder = null!;
    private SimpleRepeatButton? repeatBtn;
    private bool _tipsActive = true;

    public TrumpVo? trumpVo { get; private set; }

    public Label? lab_dragDesc => Object.Get<Label>("dragDesc");

    /// <summary>A chosen slot is marked and grey.</summary>
    public bool selected
    {
        get;
        set
        {
            field = value;
            Show("select", value);
            Object.Get<Label>("lv/lv")?.Color = value ? ColorConst.GRAY_COLOR : ColorConst.WHITE_COLOR;
            SetSpriteGray(value);
        }
    }

    /// <summary>Only the first call counts.</summary>
    public TrumpContainer initContainer(float tipsHoldTime)
    {
        if (repeatBtn != null) return this;
        Picture(SlotParts.Background, 2000, 90, "frame_item").Object.SetActive(true);
        spriteIcon = Picture(SlotParts.Icon, 2002, 80);
        spriteColorBorder = Picture(SlotParts.Border, 2005, 90);
        highLight = Picture("hightlight", 2007, 75, "frame_item_Selected");
        highLight.Object.SetActive(false);
        Object.Get<Sprite>("five")?.Depth = 2050;
        setOtherActive(icon: false, other: false);
        if (Get<BoxCollider>() == null) Object.Add<BoxCollider>().Size = new(100, 100, 0);
        repeatBtn = Object.GetOrAdd<SimpleRepeatButton>();
        repeatBtn.holdTime = tipsHoldTime;
        repeatBtn.onRepeatPress = OnTrumpRepeatePress;
        repeatBtn.onRelease = OnTrumpRelease;
        return this;
    }

    /// <param name="showOther">The health bar and the mark of death stay as they are.</param>
    public void setTrumpVO(TrumpVo? trumpVo, bool showOther)
    {
        this.trumpVo = trumpVo;
        setOtherActive(trumpVo != null, showOther);
        if (trumpVo != null) Draw(trumpVo.trumpId);
        setTipsData(trumpVo);
    }

    public void setTrumpId(uint trumpID)
    {
        setOtherActive(trumpID != 0, false);
        if (trumpID != 0) Draw(trumpID);
        setTipsData(trumpID != 0 ? trumpID : null);
    }

    public void setTipsData(object? data) => repeatBtn?.SetData(data);

    public void setTipsActive(bool value) => _tipsActive = value;

    public void setHpRate(float val)
    {
        if (Object.Get<ProgressBar>("sld_hp") is not { } bar) return;
        bar.Object.SetActive(true);
        Show("dead", val == 0);
        bar.Get<BoxCollider>()?.Destroy(); // it would take the slot's touches
        bar.Value = val;
    }

    public void setEnabled(bool enabled) => SetSpriteGray(!enabled);

    public void SetSpriteGray(bool val) => spriteIcon.Grey = val;

    public void setStars(SceneObject go, uint star)
    {
        for (var i = 0; i < Stars; i++)
        {
            go.Get<Sprite>($"star{i}")?.Depth = 2060;
            go.Find($"star{i}")?.SetActive(i < star);
        }
    }

    public void setOtherActive(bool icon, bool other)
    {
        spriteIcon.Object.SetActive(icon);
        spriteColorBorder.Object.SetActive(icon);
        Show("five", icon && other);
        Show("lv", icon && other);
        Show("stars", false);
        Show("dragDesc", !icon);
        if (icon && other) return;
        Show("sld_hp", false);
        Show("dead", false);
    }

    public void OnTrumpRepeatePress(SceneObject go, object? data)
    {
        if (data != null && _tipsActive) TipsManager.Instance.openTrumpTips(data, this, PopupRule.A_AutoRule);
    }

    public void OnTrumpRelease(SceneObject go, object? data) => TrumpTipsView.Existing?.CloseView();

    private void Draw(uint trumpId)
    {
        ItemManager.Instance.InitItemToObj(Object, trumpId, TrumpWords.AsTreasure);
        Show("lv", false);
        Show("five", false);
    }

    private void Show(string part, bool isShown) => Object.Find(part)?.SetActive(isShown);

    /// <summary>The template's own, or one that is made in its place.</summary>
    private Sprite Picture(string name, int depth, int side, string sprite = "")
    {
        var part = Object.Find(name) ?? new(name, Object) { Layer = Object.Layer };
        if (part.Get<Sprite>() is { } own) return own;
        var made = part.Add<Sprite>();
        made.Atlas = AtlasManager.Instance.GetAtlas(AtlasManager.Common);
        made.SpriteName = sprite;
        made.Depth = depth;
        made.Width = side;
        made.Height = side;
        if (name != SlotParts.Icon) made.Kind = SpriteKind.Sliced;
        return made;
    }
}
