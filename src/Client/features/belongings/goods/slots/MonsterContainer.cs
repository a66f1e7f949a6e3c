/*
 * Builds a background and a head sprite under the button, then fills them from a monster's row.
 * setMonster calls Init itself, so a caller needs Init first only to choose whether the button
 * gets a collider.
 */
using System.Numerics;

namespace com.game.module.Goods;

/// <summary>A monster's head in a frame, as dungeons and towers show whom one will meet.</summary>
public sealed class MonsterContainer : Button
{
    private const int BossQuality = 3;

    [NotStored] public SysMonsterVo? monsterVo;

    private Sprite? bgSprite;

    public Sprite SpriteIcon { get; set; } = null!;

    /// <param name="AddBox">Makes it touchable.</param>
    public MonsterContainer Init(bool AddBox = true)
    {
        // The background doubles as the mark that the parts exist. Only the first call counts:
        // after Init(false), the Init() inside setMonster adds no collider.
        if (bgSprite != null) return this;
        bgSprite = Part("background", AtlasManager.Common, depth: 88, size: 88);
        bgSprite.SpriteName = "frame_item4";
        SpriteIcon = Part("icon", AtlasManager.MonsterHeadAtlas, depth: 89, size: 68);
        // The size is read from the icon, so this has to follow the making of it.
        if (AddBox) Object.GetOrAdd<BoxCollider>().Size = new(SpriteIcon.Width, SpriteIcon.Height, 0);
        return this;
    }

    /// <param name="layerType">Where its tip opens.</param>
    /// <param name="bigDiemension">As large as a boss.</param>
    public void setMonster(uint monsterId, ViewLayer layerType, bool bigDiemension, bool showTips)
    {
        Init();
        var monster = BaseDataMgr.instance.getSysMonsterVo(monsterId);
        // An unknown monster gives an empty name, hence no head, and the small frame below.
        SpriteIcon.SpriteName = $"{monster?.icon}";
        if (showTips) TipsManager.Instance.openTipsByMonsterId(monsterId, this, PopupRule.A_AutoRule, layerType);
        // Quality 3 or the flag gives a frame of 88 with a head of 77; otherwise they are 68 and
        // 48.
        var (frame, head) = bigDiemension || monster?.quality == BossQuality ? (88, 77) : (68, 48);
        bgSprite!.Width = frame;
        bgSprite.Height = frame;
        SpriteIcon.Width = head;
        SpriteIcon.Height = head;
    }

    private Sprite Part(string name, string atlas, int depth, int size)
    {
        // A child of that name is reused, so a prefab that brings its own part does not get a
        // second one.
        var sprite = (Object.Find(name) ?? new SceneObject(name, Object)).GetOrAdd<Sprite>();
        sprite.Transform.LocalPosition = Vector3.Zero;
        sprite.Transform.LocalScale = Vector3.One;
        sprite.Atlas = AtlasManager.Instance.GetAtlas(atlas);
        sprite.Depth = depth;
        sprite.Width = size;
        sprite.Height = size;
        return sprite;
    }
}
