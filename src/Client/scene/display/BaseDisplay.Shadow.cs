/*
 * Lays a copy of a shadow template under the actor. AddFootShadow shows the present shadow again,
 * or lays one under GoBase for the types that HasShadow admits, while AddBossFootEffect replaces
 * it with a larger one under GoCloth. Both rely on LayShadow, which sizes and places the copy and
 * records its scale.
 */
using System.Numerics;
using com.world.bases.consts;

namespace com.world.bases;

// The shadow under the feet.
public partial class BaseDisplay
{
    private const float BesideBody = 1.2f, BesideBoss = 1.5f;

    public SceneObject? _footShadowObject { get; private set; }

    public WorldSprite? _footShadowSpriteRender => _footShadowObject?.Get<WorldSprite>();

    /// <summary>The size of the shadow of an actor on the ground; it shrinks while the actor is in the air.</summary>
    public float _footShadowScaleX { get; private set; }
    public float _footShadowScaleY { get; private set; }

    private bool HasShadow => Type switch
    {
        DisplayType.ROLE or DisplayType.MONSTER or DisplayType.NPC or DisplayType.PET or DisplayType.Monument or DisplayType.DANCER => true,
        DisplayType.Trap => Vo is TrapVo { SysTrapVo.show_name: true },
        _ => IsDrop,
    };

    private bool IsDrop => Type is DisplayType.SUBTYPE_HP or DisplayType.SUBTYPE_MP or DisplayType.SUBTYPE_BAOXIANG
        or DisplayType.SUBTYPE_BAOXIANGKAI or DisplayType.SUBTYPE_MONEY;

    public void AddFootShadow()
    {
        // Drops get twice the factor, 2.4 instead of 1.2, and players keep the template's size.
        if (_footShadowObject.Exists) _footShadowObject.SetActive(true);
        else if (HasShadow) LayShadow(GoBase, BesideBody * (IsDrop ? 2 : 1), keepsSize: Type == DisplayType.ROLE);
    }

    /// <summary>The larger shadow of a boss, which turns with its body.</summary>
    public void AddBossFootEffect()
    {
        if (Type is not (DisplayType.MONSTER or DisplayType.NPC) || GoCloth == null) return;
        // LayShadow overwrites the field without disposing of what it held, so the old shadow has
        // to go first.
        Dispose(_footShadowObject);
        LayShadow(GoCloth, BesideBoss, keepsSize: false);
    }

    public virtual void ShowFootShadow(bool isShow)
    {
        if (_footShadowObject.Exists) _footShadowObject.SetActive(isShow);
    }

    /// <summary>The template's own height keeps the shadow just above the ground.</summary>
    private void LayShadow(SceneObject below, float size, bool keepsSize)
    {
        if (CommonModelAssetManager.Instance.GetFootShadowObject() is not { } template) return;
        _footShadowObject = SceneObject.Copy(template);
        var shadow = _footShadowObject.Transform;
        var place = shadow.Position;
        // Without a collider or a body to measure, the template's own size and place are kept.
        if ((this as ActionDisplay)?.BoxCollider is { } box && !keepsSize && GoCloth != null)
        {
            var body = GoCloth.Transform.LocalScale;
            // The body's depth goes into the shadow's Y, and Z stays 1. A body scale of 2, a box
            // width of 0.5 and a factor of 1.2 give a width of 1.2.
            shadow.LocalScale = new(body.X * box.Size.X * size, body.Z * box.Size.Z * size, 1);
            place = place with { X = body.X * box.Center.X, Z = body.Z * box.Center.Z };
        }
        Relation(_footShadowObject, below);
        shadow.LocalPosition = place;
        _footShadowObject.SetLayer(below.Layer);
        _footShadowScaleX = shadow.LocalScale.X;
        _footShadowScaleY = shadow.LocalScale.Y;
    }
}
